/*
 * Connects an `IntroAnchor` to React: its store tells which token has settled, and an effect
 * starts it while the list is hidden and stops it afterwards.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import type { FollowedList } from '../scroll/followedList';
import { IntroAnchor } from './IntroAnchor';

interface IntroAnchorInputs {
  enabled: boolean;
  armToken: number;
  onAnchored: (offset: number) => void;
}

/** Positions the list once for each `armToken`, the seed of its rows. */
export function useIntroReaderAnchor(list: FollowedList, inputs: IntroAnchorInputs) {
  const { enabled, armToken, onAnchored } = inputs;
  // Created once per mount, so a later `list` or `onAnchored` is ignored.
  const [anchor] = useState(() => new IntroAnchor(list, onAnchored));
  // Comparing tokens hides the list in the very render that brings a new seed, with no reset
  // needed.
  const isSettled = useStore(anchor.store, (state) => state.settledFor === armToken);
  const isChipArmed = useStore(anchor.store, (state) => state.chipArmedFor === armToken);
  const isRevealed = !enabled || isSettled;

  useEffect(() => {
    if (isRevealed) return;
    anchor.start(armToken);
    return () => anchor.stop();
  }, [anchor, isRevealed, armToken]);

  // Handed out detached from the object, so these functions must work without `this`.
  const { isPositioning, reportListHeight, reportContentHeight, disarmChip } = anchor;
  return {
    isRevealed,
    isChipArmed,
    isPositioning,
    reportListHeight,
    reportContentHeight,
    disarmChip,
  };
}
