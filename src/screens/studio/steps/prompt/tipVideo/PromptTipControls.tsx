/*
 * Lays the play and mute buttons over a tip video, above a surface that fills the whole frame. A
 * press on that surface only brings the play button back; it does not pause. The parent owns the
 * paused and muted states, and the auto-hide control decides whether the play button is mounted
 * and how it fades.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { Icon } from '@/components/icons/Icon';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { SEEK_ZONE_HEIGHT } from './PromptTipSeekBar';
import type { AutoHideControl } from './useAutoHideControl';

interface PromptTipControlsProps {
  paused: boolean;
  isMuted: boolean;
  control: AutoHideControl;
  onTogglePaused: () => void;
  onToggleMuted: () => void;
}

export function PromptTipControls({
  paused,
  isMuted,
  control: { rendered, fadeStyle, handles },
  onTogglePaused,
  onToggleMuted,
}: PromptTipControlsProps) {
  // A keyboard has no other way to bring the pause button back.
  const revealedByKeys: object = { onKeyUp: handles.reveal };

  // The surface comes first so that the buttons lie over it and take their own presses. It is kept
  // out of the tab order and hidden from screen readers, as it has no label. Only focus that came
  // from a key holds the play button in view: a press can focus it too, and a hold would then last
  // until blur and keep the button over the playing video.
  return (
    <View style={styles.controls}>
      <Pressable
        role="none"
        aria-hidden
        tabIndex={-1}
        testID="prompt_tip_video_surface"
        style={StyleSheet.absoluteFill}
        onPress={handles.reveal}
      />
      {rendered && (
        <Animated.View style={fadeStyle}>
          <Pressable
            aria-label={paused ? 'Play tip video' : 'Pause tip video'}
            activeOpacity={0.7}
            style={styles.play}
            onPress={onTogglePaused}
            onFocus={() => fieldHabits.isKeyPress() && handles.hold()}
            onBlur={handles.release}
          >
            <Icon name={paused ? 'play' : 'pause'} size={M(26)} color={palette.white} />
          </Pressable>
        </Animated.View>
      )}
      <Pressable
        aria-label={isMuted ? 'Unmute tip video' : 'Mute tip video'}
        activeOpacity={0.7}
        hitSlop={spacing.sm}
        style={styles.mute}
        onPress={onToggleMuted}
        {...revealedByKeys}
      >
        <Icon name={isMuted ? 'volume-off' : 'volume-high'} size={M(16)} color={palette.white} />
      </Pressable>
    </View>
  );
}

/**
 * Half the size as radius makes a circle: a size of 44 gets a radius of 22. Without `as const`,
 * 'center' would widen to string and no longer fit the style types.
 */
const disc = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.thumbBadgeBackground,
  }) as const;

/**
 * The mute button stands on the upper edge of the seek zone, so the two do not compete for
 * presses.
 */
const styles = StyleSheet.create({
  controls: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: disc(M(44)),
  mute: { ...disc(M(28)), position: 'absolute', right: spacing.sm, bottom: SEEK_ZONE_HEIGHT },
});
