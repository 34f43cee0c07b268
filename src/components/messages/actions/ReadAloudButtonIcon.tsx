/*
 * Chooses the picture inside the read-aloud button: a spinner while speech is made, a wave while
 * it plays, a speaker otherwise. Until the message first plays, a plain speaker is drawn; from
 * then on speaker and wave lie over each other and one shared value fades between them. A second
 * value drives all the bars of the wave and runs only during playback. Two pieces of state,
 * adjusted while rendering, decide when the animated pair is mounted and whether the wave may fade
 * in.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useAnimationCleanup, usePausableRepeat } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { ReadyMark, SpeakerGlyph } from './actionGlyphs';

const CROSSFADE_MS = 220;
const PULSE_MS = 900;

const WAVE_SIZE = S(15);
/**
 * Bars and gaps are twentieths of the wave's size and fill it exactly: 5 bars of 2.6 and 4 gaps of
 * 1.75 make 20.
 */
const BAR_WIDTH = (WAVE_SIZE * 2.6) / 20;
/**
 * Bars 0, 2 and 4 are a third as high as bars 1 and 3. The phases mirror each other around the
 * middle, so the outer bars move as pairs.
 */
const BARS = [0, 0.18, 0.36, 0.18, 0].map((phase, place) => ({
  place,
  phase,
  height: place % 2 === 0 ? 0.33 * WAVE_SIZE : WAVE_SIZE,
}));

interface SpeakerProps {
  /** The message's speech has been made already. */
  hasAudio: boolean;
  color: string;
}

interface ReadAloudButtonIconProps extends SpeakerProps {
  isSynthesizing: boolean;
  isPlaying: boolean;
}

/** A spinner, a speaker or a wave. A message that was never read holds no animated value. */
export function ReadAloudButtonIcon({
  isSynthesizing,
  isPlaying,
  ...speaker
}: ReadAloudButtonIconProps) {
  // Turns true once and never back, so the pair stays mounted after a pause and the wave can fade
  // out.
  const [hasPlayed, setHasPlayed] = useState(isPlaying);
  if (isPlaying && !hasPlayed) setHasPlayed(true);
  // The wave fades in only over a speaker: it follows the spinner, or nothing, at once.
  const [isDirect, setIsDirect] = useState(isSynthesizing || isPlaying);
  // Speech made and then played at once keeps this true, and the wave appears without a fade. A
  // pause makes it false, and it stays false when play resumes, so that wave fades in.
  const staysDirect = isSynthesizing || (isPlaying && isDirect);
  if (staysDirect !== isDirect) setIsDirect(staysDirect);

  // Must come after the hooks above, which have to run on every render.
  if (isSynthesizing)
    return <ActivityIndicator aria-label="Loading" size="small" color={speaker.color} />;
  return (
    <View style={styles.slot}>
      {hasPlayed ? (
        <SpeakerOrWave {...speaker} isPlaying={isPlaying} isDirect={isDirect} />
      ) : (
        <Speaker {...speaker} />
      )}
    </View>
  );
}

function SpeakerOrWave({
  isPlaying,
  isDirect,
  ...speaker
}: SpeakerProps & { isPlaying: boolean; isDirect: boolean }) {
  // Over a speaker it begins at 0 even though playback is on, and the effect then fades it to 1.
  // When direct, it begins at 1, so the speaker never flashes up.
  const crossfade = useSharedValue(isDirect ? 1 : 0);
  useAnimationCleanup(crossfade);
  useEffect(() => {
    crossfade.set(isDirect ? 1 : withTiming(isPlaying ? 1 : 0, { duration: CROSSFADE_MS }));
  }, [isPlaying, isDirect, crossfade]);
  const speakerFade = useAnimatedStyle(() => ({ opacity: 1 - crossfade.get() }));
  const waveFade = useAnimatedStyle(() => ({ opacity: crossfade.get() }));

  const pulse = useSharedValue(0);
  // Runs from 0 to 1 and back without end. Turning round instead of starting over spares the bars
  // a jump, wherever the pulse began.
  const startPulse = () =>
    pulse.set(withRepeat(withTiming(1, { duration: PULSE_MS, easing: Easing.linear }), -1, true));
  usePausableRepeat(startPulse, [pulse], { enabled: isPlaying });

  return (
    <>
      <Animated.View style={speakerFade}>
        <Speaker {...speaker} />
      </Animated.View>
      <Animated.View testID="read_aloud_wave" style={[styles.wave, waveFade]}>
        {BARS.map(({ place, ...bar }) => (
          <WaveBar key={place} {...bar} color={speaker.color} pulse={pulse} />
        ))}
      </Animated.View>
    </>
  );
}

function Speaker({ hasAudio, color }: SpeakerProps) {
  return (
    <View>
      <SpeakerGlyph color={color} />
      {hasAudio && (
        <View testID="read_aloud_ready" style={styles.badge}>
          <ReadyMark />
        </View>
      )}
    </View>
  );
}

interface WaveBarProps {
  height: number;
  phase: number;
  color: string;
  pulse: SharedValue<number>;
}

function WaveBar({ height, phase, color, pulse }: WaveBarProps) {
  const swing = useAnimatedStyle(() => {
    // One run of the pulse takes a bar through a full swing. With phase 0, pulse 0 gives rise 0
    // and scale 0.45, and pulse 0.5 gives rise 1 and full height. A bar with phase 0.18 is that
    // much further along.
    const rise = 0.5 - 0.5 * Math.cos(2 * Math.PI * (pulse.get() + phase));
    return { transform: [{ scaleY: 0.45 + 0.55 * rise }] };
  });
  return <Animated.View style={[styles.bar, { height, backgroundColor: color }, swing]} />;
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  slot: { ...centred, width: S(16), height: S(16) },
  wave: {
    ...StyleSheet.absoluteFill,
    ...centred,
    flexDirection: 'row',
    // A layer of its own, so that a browser paints nothing else again when the bars move.
    backfaceVisibility: 'hidden',
    gap: (WAVE_SIZE * 1.75) / 20,
  },
  bar: { width: BAR_WIDTH, borderRadius: BAR_WIDTH / 2 },
  badge: {
    ...centred,
    position: 'absolute',
    right: -S(8),
    bottom: -S(4),
    width: S(9),
    height: S(9),
    borderRadius: S(4),
    backgroundColor: palette.success[500],
  },
});
