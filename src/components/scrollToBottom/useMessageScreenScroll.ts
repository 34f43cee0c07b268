import { useState } from 'react';
import { useStore } from 'zustand';
import { ScrollTracker } from './ScrollTracker';

/** Scrolling renders the caller only when the button is to appear or go. */
export function useMessageScreenScroll() {
  const [tracker] = useState(() => new ScrollTracker());
  const showScrollToBottom = useStore(tracker.store, (state) => state.showScrollToBottom);
  return { tracker, showScrollToBottom };
}
