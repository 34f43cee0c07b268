/*
 * Draws a large poster: a picture, a shade that darkens towards the bottom, the title, pills and
 * action label on it, and a gradient frame over the whole. The tap is a gesture on the card, not a
 * button, and passes the item to the owner. The picture sits in an animated layer of its own, so a
 * carousel can shift it while the text stays in place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { PictureInitial } from '@/components/cards/PictureInitial';
import { cardTapGesture } from '@/components/carousel/cardTapGesture';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, S, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { FeaturePills } from './FeaturePills';

/**
 * The title, pills and frame are read from these props, not from the item, so the owner has to
 * pass them for them to appear.
 */
interface FeatureCardProps extends Pick<HomeItem, 'title' | 'pills' | 'frame'> {
  item: HomeItem;
  imageUri?: string | null;
  onPress?: (item: HomeItem) => void;
  width?: number;
  height?: number;
  /** Moves the picture within the card. */
  imageLayerStyle?: ComponentProps<typeof Animated.View>['style'];
}

export const FEATURE_HEIGHT_PER_WIDTH = 1.25;
/**
 * The same grey twice, fading from slightly visible to fully clear.
 */
const DEFAULT_FRAME = ['#59595930', '#59595900'] as const;

/**
 * An empty label counts as missing too.
 */
export const actionLabelOf = (item: HomeItem) => item.cta_label || 'START CHAT';

/** The large poster of the carousels, which speak for it. */
export const FeatureCard = memo(function FeatureCard({
  item,
  imageUri,
  title,
  pills,
  frame,
  onPress,
  width,
  height,
  imageLayerStyle,
}: FeatureCardProps) {
  const styles = useStyles();
  // The first address that is not empty wins, with the owner's choice before the item's own.
  const picture = imageUri || item.image || item.avatar;
  // A given height wins over the ratio: a width of 300 alone makes 375. With no width, or one of
  // 0, the height is V(480), and an undefined width is left to the layout.
  const size = { width, height: height ?? (width ? FEATURE_HEIGHT_PER_WIDTH * width : V(480)) };

  // In a browser, pan-y leaves vertical scrolling to the page and sideways movement to the
  // gestures. The picture box clips its content, so a shifted layer stays within the rounded
  // corners. The frame comes last and is therefore painted over picture and text.
  return (
    <GestureDetector gesture={cardTapGesture(() => onPress?.(item))} touchAction="pan-y">
      <View style={[styles.card, size]}>
        <View style={styles.picture}>
          <Animated.View style={[styles.imageLayer, imageLayerStyle]}>
            <OptimizedImage
              uri={picture}
              style={StyleSheet.absoluteFill}
              fallback={<PictureInitial name={title || item.name} />}
            />
          </Animated.View>
          <View style={styles.shade} />
          <View style={styles.content}>
            {title ? (
              <Text numberOfLines={linesFor(2)} style={styles.title}>
                {title}
              </Text>
            ) : null}
            <FeaturePills pills={pills} />
            <View style={styles.action}>
              <Text style={styles.actionLabel}>{actionLabelOf(item)}</Text>
            </View>
          </View>
        </View>
        <LinearGradient colors={frameColors(frame)} style={styles.frame} />
      </View>
    </GestureDetector>
  );
});

/** A gradient needs two colours: a single one counts twice. */
function frameColors(frame: HomeItem['frame']): readonly [string, string, ...string[]] {
  // Anything that is not an array counts as no colours, and entries that are not strings are
  // dropped before the counting.
  const colors = Array.isArray(frame) ? frame.filter((color) => typeof color === 'string') : [];
  const [first, second, ...further] = colors;
  // ['#111'] becomes ['#111', '#111'], and three colours stay three. An empty list, or an empty
  // string in first place, gives the default frame.
  return first ? [first, second ?? first, ...further] : DEFAULT_FRAME;
}

/**
 * The shade is clear down to 40% of the height and nearly black at the bottom, which keeps the
 * white text readable on a bright picture. The picture and the frame need the same corner radius,
 * because the card itself does not clip them.
 */
const useStyles = themedStyles(({ colors, borderRadius }) => ({
  card: { cursor: 'pointer', outlineWidth: 0 },
  picture: {
    flex: 1,
    justifyContent: 'flex-end',
    borderRadius: S(12),
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  imageLayer: { ...StyleSheet.absoluteFill, backgroundColor: colors.gray },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientBackground(
      'linear-gradient(rgba(0, 0, 0, 0) 40%, rgba(0, 0, 0, 0.2) 80%, rgba(0, 0, 0, 0.6) 90%, rgba(0, 0, 0, 0.9) 100%)',
    ),
  },
  content: { paddingHorizontal: S(16), paddingBottom: S(20), paddingTop: S(40) },
  title: {
    ...typographyTokens.display3,
    color: palette.white,
    textAlign: 'center',
    letterSpacing: 0.5,
    marginBottom: S(16),
  },
  action: {
    alignItems: 'center',
    paddingVertical: S(12),
    borderRadius: borderRadius.lg,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  actionLabel: {
    ...typographyTokens.body1Strong,
    color: palette.white,
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.4)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  frame: { ...StyleSheet.absoluteFill, borderRadius: S(12) },
}));
