/*
 * Puts a small pill at the top of the chat with two buttons, one that jumps to the message being
 * read aloud and one that stops the reading. useNowPlayingPill decides whether it shows, which way
 * its arrow points and what the buttons do. The outer component slides it in and out, and the
 * inner one draws it with its glow.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import topography from '@/assets/streaks/topography.webp';
import { Pressable } from '@/components/controls/Pressable';
import { LineIcon } from '@/components/icons/lineIcons';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { RimGlowBand } from '@/components/messages/glow/RimGlowBand';
import { useRimGlowProgress } from '@/components/messages/glow/rimGlow';
import { useVisibilityTransition } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { type PillDirection, useNowPlayingPill } from './useNowPlayingPill';

/**
 * The slide, the clip and the pill itself all build on this height.
 */
const HEIGHT = S(37);
/**
 * The pill's lower edge rests at V(8) + HEIGHT, so the way up must be longer than that. Unscaled,
 * it moves by 53 and needs 45 to be out of sight.
 */
const SLIDE = { duration: 260, slideOffset: -(HEIGHT + S(16)) };
/**
 * The buttons stand two gaps of S(12) and a divider of 1 apart, so their enlarged touch areas meet
 * at the divider without overlapping. A greater reach would let one button take the other's
 * presses.
 */
const REACH = S(12);

interface NowPlayingPillProps {
  /** The list's rows. */
  messages: readonly ChatMessage[];
  /** Scrolls to the row with this index. */
  showRow: (index: number) => void;
}

/** Floats over the list while the message that is being read aloud is out of sight. */
export function NowPlayingPill({ messages, showRow }: NowPlayingPillProps) {
  const { visible, ...controls } = useNowPlayingPill(messages, showRow);
  const { rendered, slideStyle } = useVisibilityTransition(visible, SLIDE);
  // The decision hangs on rendered and not on visible, so that the pill can still slide out. The
  // return has to stay below both hooks, which must run in every render.
  if (!rendered) return null;

  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.slider, slideStyle]}>
        <Pill {...controls} />
      </Animated.View>
    </View>
  );
}

interface PillProps {
  direction: PillDirection;
  onJump: () => void;
  onStop: () => void;
}

/**
 * A component of its own, so that the glow's hook runs just while the pill is mounted. Both bands
 * share one progress and differ in their phase.
 */
function Pill({ direction, onJump, onStop }: PillProps) {
  const progress = useRimGlowProgress({ enabled: true });

  return (
    <View testID="now_playing_pill" style={styles.pill}>
      <OptimizedImage source={topography} style={styles.texture} />
      <RimGlowBand edge="top" thickness={S(9)} progress={progress} phase={0} />
      <RimGlowBand edge="bottom" thickness={S(9)} progress={progress} phase={1} />
      <Pressable
        aria-label="Scroll to the message being read aloud"
        activeOpacity={0.7}
        hitSlop={REACH}
        onPress={onJump}
      >
        <LineIcon size={S(18)} color={palette.white} width={2.4}>
          <Path d="M2.5 10v4M7.25 4v16M12 8.5v7M16.75 4v16M21.5 10v4" />
        </LineIcon>
        <View
          testID={`now_playing_${direction}`}
          style={[styles.badge, direction === 'down' && styles.turned]}
        >
          <LineIcon size={S(6)} color={palette.white} width={4.5}>
            <Path d="M12 21.5V3M3.5 11 12 2.5l8.5 8.5" />
          </LineIcon>
        </View>
      </Pressable>
      <View style={styles.divider} />
      <Pressable
        aria-label="Stop reading aloud"
        activeOpacity={0.7}
        hitSlop={REACH}
        style={styles.stop}
        onPress={onStop}
      >
        <LineIcon size={S(10)} color={palette.neutral[600]} width={4}>
          <Path d="m2.5 2.5 19 19m0-19-19 19" />
        </LineIcon>
      </Pressable>
    </View>
  );
}

const LINE = 'rgba(255,255,255,0.2)';

/**
 * The clip is as high as the gap above the pill, the pill and 1 more, unscaled 46, and cuts the
 * pill off while it slides. With box-none it lets touches beside the pill through to the list. The
 * badge's arrow is drawn pointing up, and turned rotates it for down.
 */
const styles = StyleSheet.create({
  clip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 49,
    overflow: 'hidden',
    height: V(8) + HEIGHT + 1,
    pointerEvents: 'box-none',
  },
  slider: { alignSelf: 'center', paddingTop: V(8) },
  pill: {
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    height: HEIGHT,
    paddingHorizontal: S(14),
    borderRadius: S(999),
    borderCurve: 'continuous',
    borderWidth: 0.8,
    borderColor: LINE,
    backgroundColor: 'rgba(31,31,31,1)',
  },
  texture: { ...StyleSheet.absoluteFill, opacity: 0.5, pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    right: -S(6),
    bottom: -S(3),
    alignItems: 'center',
    justifyContent: 'center',
    width: S(12),
    height: S(12),
    borderRadius: S(8),
    backgroundColor: palette.error[500],
  },
  turned: { transform: [{ rotate: '180deg' }] },
  divider: { width: 1, height: S(15), backgroundColor: LINE },
  stop: { paddingVertical: S(6) },
});
