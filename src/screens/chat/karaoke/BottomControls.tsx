/*
 * Draws the row of pills at the foot of the narration, and behind them a glow that follows the
 * intensity it is handed. The presses go straight to the caller, which owns the muted state. The
 * glow runs on shared values, frame by frame, so its pulsing needs no React render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { SoundIcon } from '@/components/floatingVideo/videoIcons';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { PlatformBlurView } from '@/components/surfaces/PlatformBlurView';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

interface BottomControlsProps {
  isMuted: boolean;
  onToggleMute: () => void;
  onSkip: () => void;
  /**
   * Read in each frame by the glow; 0 to 1 spans its opacity from faint to full.
   */
  intensity: DerivedValue<number>;
  isSkippable?: boolean;
}

/** Over the blur too: its own dark tint cannot be told from the ground. */
const PILL_COLOR = 'rgba(30,30,30,0.85)';
const { error } = palette;
/**
 * The two digits behind each colour are its alpha in hexadecimal, from 99 (60 %) down to 00, so
 * the palette entries must be six-digit hex colours. The last stop repeats the hue before it, so
 * just the alpha fades out.
 */
const GLOW = gradientBackground(
  `radial-gradient(60% 70% at 50% 100%, ${error[500]}99 0%, ${error[700]}59 40%, ${error[900]}26 70%, ${error[900]}00 100%)`,
);
/** The glow has come within 5 % of a new intensity after three times this. */
const GLOW_LAG_MS = 50;

/** The mute and skip pills, over a glow that pulses with the words. */
export function BottomControls({
  isMuted,
  onToggleMute,
  onSkip,
  intensity,
  isSkippable = false,
}: BottomControlsProps) {
  // The inset goes into the row's padding: the pills clear the system's bar, while the absolutely
  // placed glow still reaches the bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { paddingBottom: bottom + spacing.lg }]}>
      <Glow intensity={intensity} />
      <Pill label={isMuted ? 'Unmute' : 'Mute'} onPress={onToggleMute}>
        <SoundIcon size={S(20)} isMuted={isMuted} />
      </Pill>
      {isSkippable && (
        <Pill label="Skip" onPress={onSkip}>
          <Text style={styles.skip}>Skip</Text>
        </Pill>
      )}
    </View>
  );
}

function Glow({ intensity }: Pick<BottomControlsProps, 'intensity'>) {
  const shown = useSharedValue(0);
  // The intensity changes with every frame, and a timing that starts over so often never moves.
  useFrameCallback(({ timeSincePreviousFrame }) => {
    const gap = intensity.get() - shown.get();
    // The share of the gap to close depends on the time passed, so the pace is the same at any
    // frame rate: 16 ms give 1 - exp(-0.32), about 0.27. It stays below 1, so the glow does not
    // overshoot, and a first frame without a previous one gives 0.
    const share = 1 - Math.exp(-(timeSincePreviousFrame ?? 0) / GLOW_LAG_MS);
    // Gaps too small to see are left alone, which spares style updates while the intensity rests.
    if (Math.abs(gap) > 0.002) shown.set(shown.get() + gap * share);
  });
  // The glow never goes out entirely: 0 shows at 0.3, 0.5 at 0.65 and 1 at full opacity.
  const pulse = useAnimatedStyle(() => ({ opacity: 0.3 + 0.7 * shown.get() }));
  return <Animated.View testID="karaoke_glow" style={[styles.glow, GLOW, pulse]} />;
}

function Pill({
  label,
  onPress,
  children,
}: {
  /**
   * Names the button for screen readers, as the mute pill holds nothing but an icon.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <Pressable
      aria-label={label}
      hitSlop={8}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.round}
    >
      <PlatformBlurView
        blurType="dark"
        blurAmount={4}
        overlayColor={PILL_COLOR}
        reducedTransparencyFallbackColor={PILL_COLOR}
        style={[styles.pill, styles.round]}
      >
        {children}
      </PlatformBlurView>
    </Pressable>
  );
}

/**
 * The glow's negative sides make it 125 % as wide as the row, so its fading edges fall outside.
 * The pill needs `overflow` hidden to clip the blur to the round corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.lg },
  glow: {
    position: 'absolute',
    bottom: 0,
    left: '-12.5%',
    right: '-12.5%',
    height: V(220),
    pointerEvents: 'none',
    backfaceVisibility: 'hidden',
  },
  round: { borderRadius: theme.borderRadius.full },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(66),
    minHeight: V(44),
    overflow: 'hidden',
  },
  skip: { fontFamily: FontFamily.basierCircle.medium, fontSize: M(14), color: palette.neutral[0] },
});
