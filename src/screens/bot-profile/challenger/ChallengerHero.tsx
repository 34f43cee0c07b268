/*
 * Draws the challenger's picture across the column in the upper half of the window, with a fade
 * and the name over it. The picture's proportions are known only after it loads; until then it
 * fills the hero's box, and afterwards it may grow taller and be clipped at the bottom.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FontFamily } from '@/theme/typography';

/** A tall picture shows its upper part, a wide one its middle. */
export function ChallengerHero({ picture, name }: { picture?: string; name?: string }) {
  const width = useColumnWidth();
  const height = useWindowHeight() / 2;
  const [aspectRatio, setAspectRatio] = useState<number | null>(null);

  return (
    <View style={[styles.hero, { height }]}>
      <OptimizedImage
        uri={picture}
        priority="high"
        onLoad={({ source }) => {
          // Zero sizes are ignored, since dividing by them would give a useless ratio. With a
          // width of 400 and a hero of 400, a ratio of 0.5 makes the image 800 tall and the lower
          // 400 are cut off; a ratio of 2 would give 200, so the hero's 400 is kept.
          if (source.width > 0 && source.height > 0) setAspectRatio(source.width / source.height);
        }}
        style={{ width, height: Math.max(height, aspectRatio ? width / aspectRatio : 0) }}
      />
      <View style={styles.fade} />
      {name ? (
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { overflow: 'hidden', backgroundColor: palette.background },
  fade: {
    ...StyleSheet.absoluteFill,
    top: '50%',
    pointerEvents: 'none',
    ...gradientBackground('linear-gradient(transparent 50%, rgba(0,0,0,0.6) 75%, #000000)'),
  },
  name: {
    position: 'absolute',
    left: S(16),
    right: S(16),
    bottom: S(16),
    fontFamily: FontFamily.archivo.bold,
    fontSize: S(20),
    color: palette.white,
  },
});
