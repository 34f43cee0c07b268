/*
 * Lays the full-screen controls over a video: a pause area as large as the screen, a play sign
 * while paused, and a row of buttons at the top. Everything shown follows from the props, and each
 * press only calls back, so the owner must change `isMuted` or `isPaused` for the display to
 * follow. Stacking order decides which control gets a touch.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';

import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FULLSCREEN_VIDEO_CONTROL_SIZE, FULLSCREEN_VIDEO_TOP_OFFSET } from './videoConstants';
import { CloseIcon, MinimizeIcon, SoundIcon } from './videoIcons';

interface FullscreenVideoSurfaceProps {
  isMuted: boolean;
  isPaused: boolean;
  /**
   * Space taken by the system at the top of the screen. The button row starts below it by a
   * further fixed offset; with an inset of 0 only that offset remains.
   */
  topInset: number;
  onClose: () => void;
  onToggleMute: () => void;
  onTogglePause: () => void;
  onMinimize: () => void;
  /**
   * Removes the divider together with the button, leaving close alone in the pill.
   */
  hideMinimize?: boolean;
}

/** The controls over a video that fills the screen; a touch anywhere else pauses it. */
export function FullscreenVideoSurface({
  isMuted,
  isPaused,
  topInset,
  onClose,
  onToggleMute,
  onTogglePause,
  onMinimize,
  hideMinimize = false,
}: FullscreenVideoSurfaceProps) {
  // The pause area comes first, so the buttons drawn after it lie on top and receive their own
  // presses. Placed last, it would cover them and turn each press into a pause.
  return (
    <View style={styles.surface}>
      <Pressable
        aria-label={isPaused ? 'Play' : 'Pause'}
        style={StyleSheet.absoluteFill}
        onPress={onTogglePause}
      />
      {isPaused && (
        <View style={styles.paused}>
          <Icon name="play" size={S(40)} color={palette.white} />
        </View>
      )}
      <View style={[styles.row, { top: topInset + FULLSCREEN_VIDEO_TOP_OFFSET }]}>
        <Pressable
          aria-label={isMuted ? 'Unmute' : 'Mute'}
          style={[styles.button, styles.dark]}
          onPress={onToggleMute}
        >
          <SoundIcon size={S(18)} isMuted={isMuted} />
        </Pressable>
        <View style={[styles.pill, styles.dark]}>
          {!hideMinimize && (
            <>
              <Pressable aria-label="Small window" style={styles.button} onPress={onMinimize}>
                <MinimizeIcon size={S(20)} />
              </Pressable>
              <View style={styles.divider} />
            </>
          )}
          <Pressable aria-label="Close video" style={styles.button} onPress={onClose}>
            <CloseIcon size={S(12)} />
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * Halved for the corner radius, which makes the square box a circle.
 */
const PAUSED_SIZE = S(70);

/**
 * The play sign ignores touches, so pressing it reaches the pause area beneath and resumes the
 * video. `box-none` on the row does the same for the gap between its buttons. The radius in `dark`
 * is half the control size: it makes the lone mute button round and gives the wider pill
 * half-round ends.
 */
const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  row: {
    position: 'absolute',
    left: S(14),
    right: S(14),
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  dark: { borderRadius: FULLSCREEN_VIDEO_CONTROL_SIZE / 2, backgroundColor: palette.modalBackdrop },
  pill: { flexDirection: 'row', alignItems: 'center' },
  button: {
    width: FULLSCREEN_VIDEO_CONTROL_SIZE,
    height: FULLSCREEN_VIDEO_CONTROL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  divider: { width: S(1), height: S(20), backgroundColor: palette.ctaOutlineBorder },
  paused: {
    width: PAUSED_SIZE,
    height: PAUSED_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PAUSED_SIZE / 2,
    backgroundColor: palette.modalBackdrop,
    pointerEvents: 'none',
  },
});
