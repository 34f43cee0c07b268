/*
 * Lays out the streak banner as two nested moving layers: the outer one clips, the inner one holds
 * the backdrop and the band with its row of content. `motion` brings the styles that move both
 * layers and the row, while `config` picks the gradient, the decoration and the texts. A tap on
 * the band goes to `onPress`, one on the claim button to `onClaim`, and a swipe up or down to
 * `onDismiss`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { bannerHeight, CARD_OVERLAP, PUSH_OVERSHOOT } from '@/screens/home/chrome/bannerMotion';
import type { StreakBannerMotion } from '../motion/useStreakBanner';
import {
  GRADIENT_END_DEFAULT,
  GRADIENT_START_DEFAULT,
  type StreakBannerVariantConfig,
} from '../offer/variants';
import { BannerMessage } from './BannerMessage';
import { ClaimButton } from './ClaimButton';
import { StreakBannerDecoration } from './StreakBannerDecoration';
import { StreakBannerLattice } from './StreakBannerLattice';
import { streakBannerStyles as styles } from './streakBannerStyles';
import { useSwipeToDismiss } from './useSwipeToDismiss';

export interface StreakBannerProps {
  /**
   * `pending` blocks the tap, the swipe and the claim button; `claimed` blocks the tap on the band
   * but leaves the swipe on, so a finished banner can still be dismissed.
   */
  presentation: { config: StreakBannerVariantConfig; claimed: boolean; pending: boolean };
  topInset: number;
  /**
   * The three layer styles may be left out, and the banner then stays where its own layout puts
   * it. The push and the focus are required because the lattice depends on them.
   */
  motion: Pick<StreakBannerMotion, 'bannerVisual' | 'focused'> &
    Partial<Pick<StreakBannerMotion, 'bannerStyle' | 'tailStyle' | 'contentStyle'>>;
  onPress: () => void;
  onClaim: () => void;
  onDismiss: () => void;
}

/** A strip that waits above the screen's top edge until `motion` moves it down. */
export function StreakBanner({
  presentation: { config, claimed, pending },
  topInset,
  motion: { bannerStyle, tailStyle, contentStyle, bannerVisual, focused },
  onPress,
  onClaim,
  onDismiss,
}: StreakBannerProps) {
  const swipe = useSwipeToDismiss(!pending, onDismiss);
  // Both layers take this height, and the outer one starts at `CARD_OVERLAP - height`. Its bottom
  // edge therefore rests `CARD_OVERLAP` below the parent's top edge, whatever the inset is.
  const height = bannerHeight(topInset);
  // Stays undefined until the claim has gone through, and also if the variant has no such label;
  // the row then keeps its message. An empty label counts as missing, since the row tests it for
  // truth.
  const successLabel = claimed ? config.successLabel : undefined;

  // With `box-none` the moving views take no touches themselves, so a touch on an empty part of
  // the row reaches the Pressable beneath it. `collapsable={false}` keeps the band as a native
  // view on Android, which the gesture detector needs to attach to.
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.clip, { top: CARD_OVERLAP - height, height }, bannerStyle]}
    >
      <Animated.View
        pointerEvents="box-none"
        style={[styles.root, { height, paddingTop: PUSH_OVERSHOOT + topInset }, tailStyle]}
      >
        <View aria-hidden style={styles.backdrop}>
          <LinearGradient
            colors={config.gradient}
            start={config.gradientStart ?? GRADIENT_START_DEFAULT}
            end={config.gradientEnd ?? GRADIENT_END_DEFAULT}
            style={styles.fill}
          />
          {config.decoration === 'seigaiha' && (
            <StreakBannerDecoration topInset={topInset} paint={config.decorationPaint} />
          )}
          {config.decoration === 'lattice' && (
            <StreakBannerLattice
              topInset={topInset}
              bannerVisual={bannerVisual}
              isFocused={focused}
            />
          )}
        </View>
        <GestureDetector gesture={swipe} touchAction="none" userSelect="none">
          <View testID="streak_banner" collapsable={false} style={styles.band}>
            {/* Under the row and not around it, since a button may not hold the claim button. */}
            <Pressable
              aria-label={`${config.title}. ${config.subtitle}`}
              disabled={pending || claimed}
              onPress={onPress}
              style={styles.fill}
            />
            <Animated.View
              pointerEvents="box-none"
              style={[styles.row, successLabel ? styles.successRow : styles.content, contentStyle]}
            >
              {successLabel ? (
                <Text aria-live="polite" numberOfLines={1} style={styles.successLabel}>
                  {successLabel}
                </Text>
              ) : (
                <>
                  <BannerMessage config={config} />
                  {config.claimLabel && (
                    <ClaimButton label={config.claimLabel} pending={pending} onPress={onClaim} />
                  )}
                </>
              )}
            </Animated.View>
          </View>
        </GestureDetector>
      </Animated.View>
    </Animated.View>
  );
}
