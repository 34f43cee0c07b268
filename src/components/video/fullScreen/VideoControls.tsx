/*
 * Lays the header, the play button or failure message, the seek row and an optional button over
 * the video. Whether they show is decided in `useFullScreenPlayer`; here that becomes a fade,
 * through which the views stay rendered until it has ended. Presses go back to the player, whose
 * pause and seek methods also start the hiding delay again.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { fade } from '@/components/dialogs/dialogMotion';
import { setFocusable } from '@/components/dialogs/focus';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { Icon } from '@/components/icons/Icon';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { SeekRow } from './SeekRow';
import type { FullScreenPlayer } from './useFullScreenPlayer';

interface VideoControlsProps {
  player: FullScreenPlayer;
  /**
   * Rendered inside the fading layer, so it comes and goes with the controls.
   */
  header: ReactNode;
  /** Without it there is no such button. */
  onStartTalking?: () => void;
}

const MOTION = fade(280);
/**
 * Darkens downwards, so that white text stays readable on a bright picture.
 */
const SHADE = gradientBackground('linear-gradient(transparent, rgba(0, 0, 0, 0.8))');

export function VideoControls({ player, header, onStartTalking }: VideoControlsProps) {
  // Also true for as long as the video has failed, so hiding the controls has no effect then.
  const { areControlsShown: isShown, isPaused, controlsRef } = player;
  const { bottom } = useSafeAreaInsets();
  const { isRendered, progress } = useOpenProgress(isShown, MOTION);
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  // The button rises as the controls appear: it stands 8 lower at progress 0, 4 at 0.5 and in its
  // place at 1.
  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: 8 * (1 - progress.get()) }],
  }));
  // A layout effect runs before the next paint, so the focus setting changes together with what is
  // seen. The ref is null while nothing is rendered.
  useLayoutEffect(() => setFocusable(controlsRef.current, isShown), [isShown, controlsRef]);

  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!isRendered) return null;
  // While the controls fade out they take no touches, so a tap reaches the surface below and
  // brings them back. The "Hide controls" area comes first to lie behind the others: it gets only
  // the taps that miss them, and the Tab key skips it.
  return (
    <View ref={controlsRef} style={[StyleSheet.absoluteFill, !isShown && styles.leaving]}>
      <Animated.View style={[styles.layout, fading]}>
        <Pressable
          aria-label="Hide controls"
          tabIndex={-1}
          onPress={player.hideControls}
          style={styles.beside}
        />
        {header}
        {player.status === 'failed' ? (
          <LoadFailure message="This video cannot be played." onRetry={player.retry} />
        ) : (
          <Pressable
            aria-label={isPaused ? 'Play' : 'Pause'}
            activeOpacity={0.7}
            onPress={player.togglePause}
            style={styles.centre}
          >
            <Icon name={isPaused ? 'play' : 'pause'} size={S(40)} color={palette.white} />
          </Pressable>
        )}
        <View style={[styles.bottomBar, SHADE, { marginBottom: bottom }]}>
          <SeekRow
            isLoaded={player.status === 'loaded'}
            elapsed={player.elapsed}
            duration={player.duration}
            onSeek={player.seek}
          />
          {onStartTalking && (
            <Animated.View style={[styles.talkGround, rising]}>
              <Pressable activeOpacity={0.7} onPress={onStartTalking} style={styles.talk}>
                <Text style={styles.talkLabel}>Start talking</Text>
                <Icon name="arrow-forward" size={S(18)} color={palette.white} />
              </Pressable>
            </Animated.View>
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * `top: '50%'` puts the button's upper edge on the middle, and a negative margin of half its size,
 * 35 of 70 before scaling, centres it. The same half as radius makes it a circle.
 */
const CENTRE_SIZE = S(70);

/**
 * The layout pushes header and bottom bar to opposite ends; the button in the centre is positioned
 * absolutely and takes no part in that.
 */
const styles = StyleSheet.create({
  beside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  leaving: { pointerEvents: 'none' },
  layout: { flex: 1, justifyContent: 'space-between' },
  centre: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: CENTRE_SIZE,
    height: CENTRE_SIZE,
    marginTop: -CENTRE_SIZE / 2,
    borderRadius: CENTRE_SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  bottomBar: { gap: spacing.sm, padding: spacing.md, paddingTop: spacing.xl },
  talkGround: { borderRadius: theme.borderRadius.lg, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  talk: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: S(14),
    borderRadius: theme.borderRadius.lg,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  talkLabel: { ...typographyTokens.body3Strong, color: palette.white },
});
