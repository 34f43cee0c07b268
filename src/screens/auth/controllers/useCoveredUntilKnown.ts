import { useLayoutEffect, useState } from 'react';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { keepLaunchScreen } from '@/platform/launchScreen/firstView';
import { hasConfirmedPreAppConfig, usePreAppConfigStore } from '@/session/preAppConfig';

/** How long a first start may wait to learn how one signs in. */
const LONGEST_WAIT_MS = 4000;

/**
 * Later starts know how one signs in. On the first one buttons would change under the finger, so the
 * launch screen covers them until the answer has been drawn.
 */
export function useCoveredUntilKnown(): void {
  const isAsking = usePreAppConfigStore(({ isLoading }) => isLoading && !hasConfirmedPreAppConfig);
  const [isOverdue, setIsOverdue] = useState(false);
  const isCovered = isAsking && !isOverdue;
  useTimeout(isCovered ? LONGEST_WAIT_MS : null, () => setIsOverdue(true));
  useLayoutEffect(() => (isCovered ? keepLaunchScreen() : undefined), [isCovered]);
}
