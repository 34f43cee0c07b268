/*
 * Turns the floating video store into one mounted video with controls that depend on the mode. The
 * store supplies the url, mode, sound and pause state; button presses go back to it as actions,
 * which render the host again. The window hook supplies the gesture, the animated style and the
 * visibility of the small window's controls. Full screen is additionally registered as a layer, so
 * that back can act on it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayer } from '@/components/dialogs/useLayer';
import { S } from '@/platform/display/scaling';
import { useTrackGivesWay } from '@/services/audio/useTrackGivesWay';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FloatingVideoSurface } from './FloatingVideoSurface';
import { FullscreenVideoSurface } from './FullscreenVideoSurface';
import { useFloatingVideoPlayerStore } from './floatingVideoPlayerStore';
import { PlayerVideo } from './PlayerVideo';
import { useFloatingWindow } from './useFloatingWindow';
import { FLOATING_VIDEO_HEIGHT, FLOATING_VIDEO_WIDTH } from './videoConstants';

/**
 * Draws the app's one floating video as its store says. The player stays the same view in every
 * mode, so that the video plays on while its frame changes.
 */
export function FloatingVideoPlayerHost() {
  const { top } = useSafeAreaInsets();
  const player = useFloatingVideoPlayerStore();
  const { mode, url, isMuted, isPaused, close, toggleMute, minimize } = player;
  // Shared by the window hook, the layer and the animated view, so all three deal with the same
  // element.
  const frame = useRef<View>(null);
  const { gesture, style, areControlsShown, showControls } = useFloatingWindow(frame);

  // Active in full screen alone. Back shrinks the video to its window; closing takes the close
  // button.
  useLayer(mode === 'fullscreen', { onBack: minimize, view: frame });
  useTrackGivesWay(mode === 'fullscreen');

  // Must stay below the hooks, which have to run in the same order on every render. A closed video
  // keeps its url, so the player then stays mounted in the hidden frame.
  if (!url) return null;
  // `PlayerVideo` keeps the same place in the tree whatever the mode, and the controls come after
  // it as siblings. Moving it into a branch for one mode would mount it anew and lose the
  // position. It repeats except in the small window, where its end closes the player.
  return (
    <View style={styles.host}>
      <GestureDetector gesture={gesture}>
        <Animated.View
          ref={frame}
          testID="floating_video"
          role={mode === 'fullscreen' ? 'dialog' : 'group'}
          aria-label="Video"
          tabIndex={-1}
          style={[frames[mode], style]}
        >
          <PlayerVideo
            url={url}
            isMuted={isMuted}
            isPaused={isPaused}
            restartToken={player.restartToken}
            repeat={mode !== 'floating'}
            onEnd={close}
            style={[styles.video, mode === 'floating' && styles.rounded]}
          />
          {mode === 'floating' && (
            // Reaches the hidden controls with a keyboard.
            <View style={[styles.video, styles.rounded]} onFocus={showControls}>
              <FloatingVideoSurface
                isMuted={isMuted}
                showControls={areControlsShown}
                onClose={close}
                onToggleMute={toggleMute}
                onMaximize={player.maximize}
              />
            </View>
          )}
          {mode === 'fullscreen' && (
            <FullscreenVideoSurface
              isMuted={isMuted}
              isPaused={isPaused}
              topInset={top}
              onClose={close}
              onToggleMute={toggleMute}
              onTogglePause={player.togglePause}
              onMinimize={minimize}
            />
          )}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * Used by the window's frame and by the clipped content inside it, so that their corners coincide.
 */
const RADIUS = S(18);

/**
 * `box-none` lets touches beside the video reach the screens below, although the host covers the
 * whole area.
 */
const styles = StyleSheet.create({
  /** Above the screens, which come after it, and under the sheets. */
  host: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  video: StyleSheet.absoluteFill,
  rounded: {
    overflow: 'hidden',
    borderRadius: RADIUS,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.ctaOutlineBorder,
  },
});

/**
 * Gives the hidden frame the size of the small window, so hiding the window changes only its
 * place.
 */
const windowFrame = {
  position: 'absolute',
  width: FLOATING_VIDEO_WIDTH,
  height: FLOATING_VIDEO_HEIGHT,
} as const;

/**
 * Keyed by the store's `mode`, so a new mode needs an entry here. The window hook's style is
 * applied after the frame and can override it, for instance its zero `top` and `left`.
 */
const frames = StyleSheet.create({
  floating: {
    ...windowFrame,
    top: 0,
    left: 0,
    borderRadius: RADIUS,
    backgroundColor: palette.black,
    ...theme.shadows.lg,
  },
  fullscreen: { ...StyleSheet.absoluteFill, outlineWidth: 0, backgroundColor: palette.black },
  /** Out of sight, where the video keeps its place. */
  hidden: { ...windowFrame, top: -2000, left: -2000 },
});
