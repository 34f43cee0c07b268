/*
 * Draws the short description as a caption over a picture of a phone screen, below a small chat
 * header. Positions are derived from the measured frame width, so the layers keep their place on
 * the picture at any size. Until that width is above zero only the background is drawn.
 */
import { StyleSheet, View } from 'react-native';
import captionFrame from '@/assets/studio/intro-caption-frame.webp';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { PhoneFrameBackground } from './PhoneFrameBackground';
import { PreviewChatHeader } from './PreviewChatHeader';
import { PreviewText } from './PreviewText';
import { type FrameWidth, INTRO_PREVIEW_ASPECT, unitsOf } from './previewGeometry';
import { usePreviewHeader, usePreviewText } from './usePreviewText';

/**
 * A share of the frame's width, not of its height: at a width of 118 the header starts at 13 and
 * the caption at 45.
 */
const CAPTION_HEADER_TOP_RATIO = 26 / 236;
/** The caption begins where the bright strip of the picture ends. */
const CAPTION_STRIP_BOTTOM_RATIO = 90 / 236;
/**
 * Longer descriptions are limited to two lines in the preview; the draft itself is not shortened.
 */
const INTRO_CAPTION_MAX_LINES = 2;

/** The short description, as the caption of a story's screen. */
export function IntroCaptionPreview({ frameWidth }: FrameWidth) {
  return (
    <>
      <PhoneFrameBackground
        source={captionFrame}
        aspectRatio={INTRO_PREVIEW_ASPECT['short-description']}
        width={frameWidth}
      />
      {frameWidth > 0 && (
        <>
          <CaptionHeader frameWidth={frameWidth} />
          <Caption frameWidth={frameWidth} />
        </>
      )}
    </>
  );
}

function CaptionHeader({ frameWidth }: FrameWidth) {
  const units = unitsOf(frameWidth);
  const header = usePreviewHeader();

  // The ground is placed before the header, so it lies beneath it and covers the picture there. It
  // has no height of its own: top and bottom are 0, so it grows with the header in the band.
  return (
    <View style={[styles.band, { top: frameWidth * CAPTION_HEADER_TOP_RATIO }]}>
      <View style={[styles.headerGround, { left: units(7), right: units(7.5) }]} />
      <PreviewChatHeader frameWidth={frameWidth} compact {...header} />
    </View>
  );
}

function Caption({ frameWidth }: FrameWidth) {
  const units = unitsOf(frameWidth);
  const text = usePreviewText('shortDescription');
  // Only the top and the side padding depend on the width, so they are computed here, and the
  // fixed part stays in the style sheet.
  const place = { top: frameWidth * CAPTION_STRIP_BOTTOM_RATIO, paddingHorizontal: units(19) };

  return (
    <View style={[styles.band, place]}>
      <PreviewText style={styles.caption} numberOfLines={INTRO_CAPTION_MAX_LINES}>
        {`**${text}**`}
      </PreviewText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0 },
  headerGround: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    backgroundColor: palette.bottomSheetBackground,
    pointerEvents: 'none',
  },
  caption: { ...typographyTokens.body4, color: palette.white, textAlign: 'center' },
});
