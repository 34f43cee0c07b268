/*
 * Lays mute, close and full-screen buttons over the small video and fades them in and out
 * together. It holds no visibility state of its own: `showControls` comes from the owner, and
 * presses are reported back through the callbacks. The buttons stay mounted while invisible, so
 * the keyboard can still reach them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FLOATING_VIDEO_CONTROL_SIZE } from './videoConstants';
import { CloseIcon, MaximizeIcon, SoundIcon } from './videoIcons';

interface FloatingVideoSurfaceProps {
  isMuted: boolean;
  showControls: boolean;
  onClose: () => void;
  onToggleMute: () => void;
  onMaximize: () => void;
}

/**
 * In milliseconds, for both directions.
 */
const FADING = { duration: 150 };

/** The controls of the small window. While they are hidden, touches go to the window itself. */
export function FloatingVideoSurface({
  isMuted,
  showControls,
  onClose,
  onToggleMute,
  onMaximize,
}: FloatingVideoSurfaceProps) {
  // Starts transparent, so controls that are wanted from the beginning also fade in.
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);
  // Runs when `showControls` changes. A reversal in the middle of a fade goes on from the opacity
  // reached so far.
  useEffect(() => {
    opacity.set(withTiming(showControls ? 1 : 0, FADING));
  }, [showControls, opacity]);
  // Reads the shared value inside the animated style, so the frames of a fade need no React
  // render.
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // `pointerEvents` switches at once while the opacity takes 150 ms. Controls that are fading out
  // therefore no longer take touches, and those fading in already do.
  return (
    <Animated.View
      style={[styles.surface, { pointerEvents: showControls ? 'auto' : 'none' }, fade]}
    >
      <View style={styles.row}>
        <Pressable
          aria-label={isMuted ? 'Unmute' : 'Mute'}
          style={[styles.button, styles.small]}
          onPress={onToggleMute}
        >
          <SoundIcon size={S(18)} isMuted={isMuted} />
        </Pressable>
        <Pressable aria-label="Close video" style={[styles.button, styles.small]} onPress={onClose}>
          <CloseIcon size={S(12)} />
        </Pressable>
      </View>
      <Pressable
        aria-label="Full screen"
        style={[styles.button, styles.large]}
        onPress={onMaximize}
      >
        <MaximizeIcon size={S(26)} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The surface covers the whole window and dims it slightly, which helps the buttons stand out from
 * a bright picture. The row of small buttons is pinned to the top, so the large one alone is
 * centred.
 */
const styles = StyleSheet.create({
  surface: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  row: {
    position: 'absolute',
    top: S(10),
    left: S(10),
    right: S(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: palette.modalBackdrop,
  },
  small: { width: FLOATING_VIDEO_CONTROL_SIZE, height: FLOATING_VIDEO_CONTROL_SIZE },
  large: { width: S(44), height: S(44) },
});
