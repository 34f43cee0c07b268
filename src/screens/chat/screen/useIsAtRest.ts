import { useState } from 'react';
import { useStore } from 'zustand';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import type { Draft } from '../exchange/draft';

/** Longer than most people pause between two lines. */
const REST_MS = 2000;

interface Inputs {
  draft: Draft;
  isResponseGenerating: boolean;
}

/** Whether the answer is there and nobody is writing, so that something may come up by itself. */
export function useIsAtRest({ draft, isResponseGenerating }: Inputs): boolean {
  const isFieldEmpty = useStore(draft, ({ text }) => text === '');
  const isQuiet = isFieldEmpty && !isResponseGenerating;
  const [hasRested, setHasRested] = useState(false);
  useTimeout(isQuiet ? REST_MS : null, () => setHasRested(true));
  if (!isQuiet && hasRested) setHasRested(false);
  return isQuiet && hasRested;
}
