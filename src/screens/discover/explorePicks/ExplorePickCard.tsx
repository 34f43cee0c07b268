/*
 * Draws one pick as a picture that fades into the pick's own colour, with the name, tags,
 * description and action label at the bottom. The whole card is one tap target through a gesture,
 * and the action label is only text drawn like a button. An outer view carries the size and the
 * badge, while an inner one clips the picture, the shade and the glows to the rounded corners.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { TagChips } from '@/components/cards/TagChips';
import { cardTapGesture } from '@/components/carousel/cardTapGesture';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import type { ExplorePick } from './explorePicks';
import { hexToRgba } from './hexToRgba';

interface ExplorePickCardProps {
  item: ExplorePick;
  width: number;
  height: number;
  /**
   * Optional, since the card that peeks out in PickStack is drawn without it; a tap then does
   * nothing.
   */
  onPress?: (item: ExplorePick) => void;
}

const DEFAULT_DOMINANT_COLOR = '#0A0A0A';

/**
 * memo compares props shallowly. PickStack spreads its size into two numbers, so the new size
 * object it makes on each render does not redraw the cards; a new item or onPress does.
 */
export const ExplorePickCard = memo(function ExplorePickCard({
  item,
  width,
  height,
  onPress,
}: ExplorePickCardProps) {
  // Covers a colour that is missing or empty. Other text that is not six hexadecimal digits is
  // turned into black by hexToRgba.
  const tint = (alpha: number) => hexToRgba(item.dominant_color || DEFAULT_DOMINANT_COLOR, alpha);
  // The stops share one colour and differ only in alpha. For '#ff474b' the shade is
  // rgba(255,71,75,0) down to 30 percent of the height, 0.98 opaque at 76 percent and solid at the
  // bottom, which keeps the texts readable over a bright picture.
  const shade = `linear-gradient(${tint(0)} 30%, ${tint(0.98)} 76%, ${tint(1)} 100%)`;

  return (
    <GestureDetector gesture={cardTapGesture(() => onPress?.(item))} touchAction="pan-y">
      <View style={[styles.card, { width, height }]}>
        <View style={styles.clipped}>
          <OptimizedImage uri={item.image} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, gradientBackground(shade)]} />
          {item.badge_url ? (
            <>
              <View style={styles.leftGlow} />
              <View style={styles.topGlow} />
            </>
          ) : null}
          <View style={styles.texts}>
            <Text numberOfLines={linesFor(2)} style={styles.name}>
              {item.name}
            </Text>
            <TagChips tags={(item.tags ?? []).map(({ label }) => ({ label }))} look={styles} />
            <Text numberOfLines={linesFor(2)} style={styles.description}>
              {item.description}
            </Text>
            <View style={styles.action}>
              <Text numberOfLines={1} style={styles.actionLabel}>
                {item.cta_label}
              </Text>
            </View>
          </View>
        </View>
        <OptimizedImage uri={item.badge_url} resizeMode="contain" style={styles.badge} />
      </View>
    </GestureDetector>
  );
});

const RADIUS = S(18);
const GLOW = S(1.5);
/**
 * Both glows start in the top left corner, where the badge sits.
 */
const CORNER = { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } as const;

/**
 * Red at full strength up to fullUntil percent, then fading to nothing at goneAt. The left glow
 * uses 15 and 70, so it is solid for the top 15 percent of the card's height and gone at 70
 * percent.
 */
const glow = (towards: string, fullUntil: number, goneAt: number) =>
  gradientBackground(
    `linear-gradient(to ${towards}, #FF474B ${fullUntil}%, rgba(255,71,75,0) ${goneAt}%)`,
  );

/**
 * The whole sheet is also handed to TagChips as its look. The chips, chip and chipLabel entries
 * are used nowhere else here, so they look unused but must keep their names.
 */
const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, backgroundColor: theme.colors.gray, cursor: 'pointer' },
  clipped: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: RADIUS,
    backgroundColor: palette.black,
  },
  leftGlow: { ...CORNER, bottom: 0, width: GLOW, ...glow('bottom', 15, 70) },
  topGlow: { ...CORNER, right: 0, height: GLOW, ...glow('right', 30, 55) },
  texts: { gap: V(8), paddingHorizontal: S(18), paddingBottom: V(18) },
  name: {
    fontFamily: FontFamily.archivo.semiBold,
    fontSize: M(22),
    lineHeight: M(28),
    color: palette.white,
  },
  chips: { gap: S(6) },
  chip: {
    paddingHorizontal: S(10),
    paddingVertical: S(3),
    borderRadius: theme.borderRadius.full,
    backgroundColor: 'rgba(255, 255, 255, 0.14)',
  },
  chipLabel: { ...typographyTokens.body3Demi, color: palette.white },
  description: { ...typographyTokens.para2, color: palette.neutral[100] },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: V(46),
    marginTop: V(4),
    paddingHorizontal: S(12),
    borderRadius: S(12),
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  actionLabel: { ...typographyTokens.body1Strong, color: palette.white },
  badge: { position: 'absolute', top: 0, left: 0, width: S(96), aspectRatio: 48 / 29 },
});
