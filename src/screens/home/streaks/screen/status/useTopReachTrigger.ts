/*
 * Keeps one `TopReach` for the life of the component, resets it when the screen gains or loses
 * focus, and has it check again when one of the listed options changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { TopReach, type TopReachOptions } from './TopReach';

export function useTopReachTrigger(options: TopReachOptions): TopReach {
  const optionsRef = useLatest(options);
  // The initializer runs once, so newer options reach the instance through the ref.
  const [trigger] = useState(() => new TopReach(optionsRef));

  useFocusEffect(() => {
    trigger.reset();
    return () => trigger.reset();
  });

  const { onPull, hasMore, isReady, isBlocked } = options;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each may let a held pull through
  useEffect(() => trigger.check(), [trigger, onPull, hasMore, isReady, isBlocked]);

  return trigger;
}
