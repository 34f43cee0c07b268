/*
 * Fills its parent, measures the width it got and hands that to the preview chosen by the variant.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IntroCaptionPreview } from './IntroCaptionPreview';
import { IntroOpeningPreview } from './IntroOpeningPreview';
import { IntroPlayGuidePreview } from './IntroPlayGuidePreview';
import type { IntroPreviewVariant } from './previewGeometry';

/**
 * Needs an entry for each IntroPreviewVariant, as the lookup below is indexed by it.
 */
const PREVIEWS = {
  opening: IntroOpeningPreview,
  'play-guide': IntroPlayGuidePreview,
  'short-description': IntroCaptionPreview,
};

export function IntroPreviewFrame({ variant }: { variant: IntroPreviewVariant }) {
  // Stays 0 until the first onLayout, so a preview must cope with a width of 0.
  const [frameWidth, setFrameWidth] = useState(0);
  const Preview = PREVIEWS[variant];

  return (
    <View
      testID={`intro_preview_${variant}`}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setFrameWidth(nativeEvent.layout.width)}
    >
      <Preview frameWidth={frameWidth} />
    </View>
  );
}
