/*
 * Turns a day's data into a `CardView`, choosing between a plain card and one with motion and a
 * claim chip. The end and gold flags become the tracks above and below first, so both paths get
 * the same rail. A tap on the chip vibrates and then calls `onClaim`; the claim itself is the
 * owner's affair.
 */
import { type RefCallback, useState } from 'react';
import type { View } from 'react-native';
import { vibrate } from '@/platform/feedback/vibration';
import type { StreakDayItem } from '@/screens/home/streaks/api/streakRecords';
import { isClaimableState } from '@/screens/home/streaks/screen/status/timelineItems';
import { CardView, type CardViewProps, ClaimChip } from './CardView';
import { useDailyStreakCardAnimation } from './cardMotion';
import type { Track } from './Rail';

interface DayCardProps extends Pick<StreakDayItem, 'reward' | 'title' | 'state' | 'subtitle'> {
  claimLabel: string;
  railAboveGold: boolean;
  railBelowGold: boolean;
  railIsFirst: boolean;
  railIsLast: boolean;
  onClaim: () => void;
  isClaimLocked: boolean;
  coinAnchorRef?: RefCallback<View>;
}

const CLAIM_VIBRATION_MS = 25;

/** Most of a history was claimed long ago: such a row carries no animation and is hardly redrawn. */
export function DailyStreakTimelineCard(props: DayCardProps) {
  const { state, title, reward, coinAnchorRef } = props;
  // A latch: it starts false only for a card mounted as claimed, and never returns to false. A
  // card claimed while on screen thus stays an `AnimatedCard`, and its change to claimed can play
  // out instead of being lost in a remount.
  const [isAnimated, setIsAnimated] = useState(state !== 'claimed');
  // Setting state during render makes React render this component again at once, before its
  // children; the `!isAnimated` check ends that after one pass.
  if (!isAnimated && state !== 'claimed') setIsAnimated(true);

  const { coins } = reward;
  const above = trackOf(props.railIsFirst, props.railAboveGold);
  const below = trackOf(props.railIsLast, props.railBelowGold);
  if (isAnimated) return <AnimatedCard {...props} above={above} below={below} />;
  return (
    <CardView
      state="claimed"
      title={title}
      coins={coins}
      above={above}
      below={below}
      coinAnchorRef={coinAnchorRef}
    />
  );
}

function AnimatedCard({
  reward,
  state,
  title,
  subtitle,
  claimLabel,
  above,
  below,
  onClaim,
  isClaimLocked,
  coinAnchorRef,
}: DayCardProps & Pick<CardViewProps, 'above' | 'below'>) {
  const isClaimable = isClaimableState(state);
  const motion = useDailyStreakCardAnimation({
    state,
    isClaimable,
    aboveGold: above === 'gold',
    belowGold: below === 'gold',
  });

  const claim = () => {
    vibrate(CLAIM_VIBRATION_MS);
    onClaim();
  };

  return (
    <CardView
      state={state}
      title={title}
      subtitle={subtitle}
      coins={reward.coins}
      above={above}
      below={below}
      motion={motion}
      coinAnchorRef={coinAnchorRef}
    >
      {isClaimable && (
        <ClaimChip
          label={claimLabel}
          day={title}
          coins={reward.coins}
          disabled={isClaimLocked}
          onPress={claim}
        />
      )}
    </CardView>
  );
}

function trackOf(isEnd: boolean, isGold: boolean): Track {
  // An end wins over gold: the first row with `railAboveGold` set still has no track above.
  if (isEnd) return 'none';
  return isGold ? 'gold' : 'plain';
}
