/*
 * Shows the elapsed and total time of a tip video in a small badge above the seek zone. The
 * playhead moves in shared values, often many times a second, and only a change of the whole
 * second or of the total crosses over into React state. The total comes from the player once it is
 * known, and from `wireDuration` before that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '@/components/text/Text';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { formatDuration } from '@/values/formatDuration';
import { SEEK_ZONE_HEIGHT } from './PromptTipSeekBar';
import type { PromptTipScrub } from './usePromptTipScrub';

interface PromptTipTimeLabelProps {
  scrub: PromptTipScrub;
  /** What the server says, which serves until the video has loaded. */
  wireDuration: number | null;
}

export function PromptTipTimeLabel({ scrub, wireDuration }: PromptTipTimeLabelProps) {
  const playhead = usePlayheadSeconds(scrub.progress, scrub.duration);
  const total = playhead.total > 0 ? playhead.total : (wireDuration ?? 0);
  // With no duration from either source there is no badge. The check follows the hook, which must
  // run on every render.
  if (total <= 0) return null;

  return (
    <View style={styles.badge}>
      <Text style={styles.time}>
        {`${formatTipDuration(playhead.current)} / ${formatTipDuration(total)}`}
      </Text>
    </View>
  );
}

/**
 * Copies the playhead into React state in whole seconds: progress 0.25 of 30 seconds is 7.5, which
 * is kept as 7.
 */
function usePlayheadSeconds(progress: SharedValue<number>, duration: SharedValue<number>) {
  const [playhead, setPlayhead] = useState({ current: 0, total: 0 });
  useAnimatedReaction(
    () => ({ current: Math.floor(progress.get() * duration.get()), total: duration.get() }),
    (now, before) => {
      // On the first run `before` is null, so the comparison fails and the first value is passed
      // on.
      if (now.current === before?.current && now.total === before.total) return;
      scheduleOnRN(setPlayhead, now);
    },
  );
  return playhead;
}

/**
 * `formatDuration` is given milliseconds, so 65 seconds go in as 65000. Negative input counts as
 * 0.
 */
export function formatTipDuration(seconds: number): string {
  return formatDuration(Math.max(0, seconds) * 1000);
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: spacing.sm,
    bottom: SEEK_ZONE_HEIGHT,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
    borderRadius: M(10),
    backgroundColor: palette.thumbBadgeBackground,
    pointerEvents: 'none',
  },
  time: { ...typographyTokens.body4Demi, color: palette.white, fontVariant: ['tabular-nums'] },
});
