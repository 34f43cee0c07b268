/*
 * Draws a story card at whatever width it is given: poster, message count, title and genre. The
 * poster's measures are fractions of that width, and the chip, which has a size of its own, is
 * scaled down to fit. The texts keep their theme sizes and may grow only a little with the
 * system's font size.
 */
import { StyleSheet, View } from 'react-native';
import { MessageCountChip } from '@/components/cards/MessageCountChip';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { V } from '@/platform/display/scaling';
import { PREVIEW_MAX_FONT_SCALE } from '@/screens/studio/draft/constants';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

const CHIP_HEIGHT = V(20);
/**
 * Spread onto each of the card's own texts, so that one limit holds for them all.
 */
const FONT_SCALE = { maxFontSizeMultiplier: PREVIEW_MAX_FONT_SCALE };

interface PreviewStoryCardProps {
  width: number;
  posterUri?: string;
  title: string;
  genre: string;
  messageCount: string;
}

/** A feed's card in small. */
export function PreviewStoryCard({
  width,
  posterUri,
  title,
  genre,
  messageCount,
}: PreviewStoryCardProps) {
  // At a width of 100 the poster is 125 high, a 4:5 shape, with corners of 7.3 and a gap of 10
  // between the placeholder's icon and text.
  const poster = { height: 1.25 * width, borderRadius: 0.073 * width, gap: 0.1 * width };
  // Brings the chip to 11% of the card's width and no further up than its natural size. If
  // CHIP_HEIGHT is 20, a card of 100 gives 11 / 20 = 0.55, and from about 182 on the scale stays
  // at 1.
  const chipScale = Math.min(1, (0.11 * width) / CHIP_HEIGHT);

  // A missing or empty posterUri shows the placeholder. The chip's layer comes after either one,
  // so it lies on top.
  return (
    <View style={{ width }}>
      <View style={[styles.poster, poster]}>
        {posterUri ? (
          <OptimizedImage uri={posterUri} style={StyleSheet.absoluteFill} />
        ) : (
          <>
            <Icon name="image-outline" size={0.21 * width} color={palette.neutral[600]} />
            <Text numberOfLines={2} style={styles.placeholder} {...FONT_SCALE}>
              Cover Image
            </Text>
          </>
        )}
        <View style={[styles.chipLayer, { transform: [{ scale: chipScale }] }]}>
          <MessageCountChip label={messageCount} />
        </View>
      </View>
      <Text numberOfLines={1} style={styles.title} {...FONT_SCALE}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.genre} {...FONT_SCALE}>
        {genre}
      </Text>
    </View>
  );
}

/**
 * Scaling about the lower right corner keeps that corner of the chip's layer on the poster's own.
 * The layer covers the whole poster, so it lets touches through.
 */
const styles = StyleSheet.create({
  poster: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.background,
  },
  placeholder: { ...typographyTokens.body4, color: palette.neutral[600], textAlign: 'center' },
  chipLayer: { ...StyleSheet.absoluteFill, transformOrigin: 'right bottom', pointerEvents: 'none' },
  title: { ...typographyTokens.body4Demi, marginTop: spacing.xs, color: palette.white },
  genre: { ...typographyTokens.body5, marginTop: spacing.xxs, color: palette.neutral[400] },
});
