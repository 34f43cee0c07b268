/*
 * Lays a row with a pulsing dot, the running time and a waveform over its parent, fading and
 * sliding in as a shared value goes from 0 to 1. The data comes from the recorder's zustand store.
 * The outer component selects just isRecording, while the time and levels are read in a child of
 * their own, so the frequent reports of a running recording redraw that child and leave the fade
 * and the dot alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useStore } from 'zustand';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { Waveform } from '@/components/waveform/Waveform';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { formatDuration } from '@/values/formatDuration';
import type { VoiceRecorder } from './VoiceRecorder';

interface RecordingViewProps {
  recorder: VoiceRecorder;
  transition: SharedValue<number>;
  /** False while it fades out. */
  isShown: boolean;
}

/** Covers the field while the microphone is on. */
export function RecordingView({ recorder, transition, isShown }: RecordingViewProps) {
  const styles = useStyles();
  const isRecording = useStore(recorder.store, (state) => state.isRecording);
  // Runs as a worklet on each change of the transition, without a React render. Halfway, at 0.5,
  // the row is half opaque, 4 points below its place and scaled to 0.99.
  const entry = useAnimatedStyle(() => {
    const shown = transition.get();
    return {
      opacity: shown,
      transform: [{ translateY: 8 * (1 - shown) }, { scale: 0.98 + 0.02 * shown }],
    };
  });

  return (
    <Animated.View
      testID="voice_recording_view"
      style={[styles.view, !isShown && styles.untouchable, entry]}
    >
      <RecordingDot isPulsing={isRecording} />
      <TimeAndLevels recorder={recorder} />
    </Animated.View>
  );
}

function RecordingDot({ isPulsing }: { isPulsing: boolean }) {
  const styles = useStyles();
  const pulseAnimation = useSharedValue(1);
  useAnimationCleanup(pulseAnimation);
  useEffect(() => {
    // The count of -1 repeats without end, and true plays each second run backwards, so the value
    // swings between 1 and 2. Setting the plain 1 replaces a running pulse and puts the ring back
    // at rest.
    pulseAnimation.set(isPulsing ? withRepeat(withTiming(2, { duration: 800 }), -1, true) : 1);
  }, [isPulsing, pulseAnimation]);
  // At 1 the ring covers the dot exactly; at 2 it is twice as large and fully transparent.
  const ring = useAnimatedStyle(() => ({
    opacity: 2 - pulseAnimation.get(),
    transform: [{ scale: pulseAnimation.get() }],
  }));

  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.dot, ring]} />
    </View>
  );
}

function TimeAndLevels({ recorder }: Pick<RecordingViewProps, 'recorder'>) {
  const styles = useStyles();
  const { colors } = useTheme();
  const audioLevels = useStore(recorder.store, (state) => state.audioLevels);
  // Formatting inside the selector makes the store compare finished text, so a new duration that
  // reads the same causes no redraw from here.
  const formattedDuration = useStore(recorder.store, (state) =>
    formatDuration(state.recordingDuration),
  );

  return (
    <>
      <Text role="timer" style={styles.time}>
        {formattedDuration}
      </Text>
      <Waveform
        levels={audioLevels}
        width={S(110)}
        height={S(20)}
        color={colors.waveformUser}
        maxBars={28}
      />
    </>
  );
}

const useStyles = themedStyles(({ mode, colors, spacing, typography }) => ({
  view: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  untouchable: { pointerEvents: 'none' },
  dot: { width: S(6), height: S(6), borderRadius: S(3), backgroundColor: colors.error },
  time: {
    minWidth: S(30),
    color: mode === 'light' ? colors.text : colors.white,
    fontSize: typography.fontSize.sm,
    fontVariant: ['tabular-nums'],
  },
}));
