/*
 * Draws the large picture at the top of the profile with the back and share buttons over it. Two
 * gradients lie between picture and buttons: one darkens the top behind the controls, the other
 * blends the lower edge into the page's ground. The parent supplies the safe inset and may drive
 * the opacity of the controls from its scroll offset.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { RoundBackButton, RoundShareButton } from '../roundButtons';
import { HERO_RATIO } from './reveal';

interface ProfileHeroProps {
  uri: string;
  topInset: number;
  /**
   * Without it the controls stay fully opaque.
   */
  controlsOpacity?: DerivedValue<number>;
  onBack: () => void;
  onShare?: () => void;
}

export function ProfileHero({ uri, topInset, controlsOpacity, onBack, onShare }: ProfileHeroProps) {
  // The value is read inside the animated style, so the fade follows it without rendering the
  // component again.
  const fading = useAnimatedStyle(() => ({ opacity: controlsOpacity?.get() ?? 1 }));
  // The order is the stacking: picture, gradients, then controls. The scrim grows with the inset,
  // so an inset of 40 makes it 220 high before scaling.
  return (
    <View testID="profile_hero" style={styles.hero}>
      <OptimizedImage uri={uri} priority="high" style={StyleSheet.absoluteFill} />
      <View style={[styles.scrim, { height: topInset + S(180) }]} />
      <View style={styles.fade} />
      <Animated.View style={[styles.controls, { top: topInset + S(8) }, fading]}>
        <RoundBackButton onPress={onBack} />
        {onShare && <RoundShareButton onPress={onShare} />}
      </Animated.View>
    </View>
  );
}

/**
 * Has to be a colour of six hex digits, because the fade appends `00` to get its transparent form:
 * `#101010` would become `#10101000`.
 */
const ground = palette.neutral[1000];
/**
 * The gradients let touches through to what lies beneath them.
 */
const band = { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  hero: { width: '100%', aspectRatio: HERO_RATIO, backgroundColor: ground },
  scrim: {
    ...band,
    top: 0,
    ...gradientBackground(
      `linear-gradient(${palette.heroTopScrim}, ${palette.heroTopScrimMid} 45%, transparent)`,
    ),
  },
  fade: {
    ...band,
    bottom: 0,
    height: S(120),
    ...gradientBackground(`linear-gradient(${ground}00, ${ground})`),
  },
  controls: {
    position: 'absolute',
    left: S(16),
    right: S(16),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
