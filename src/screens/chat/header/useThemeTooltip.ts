/*
 * Decides when the theme tooltip is open, moving from idle to open to done and never back. One
 * focus effect waits 600 ms and opens it; the other closes it after 3000 ms and stores that it was
 * seen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { useIsAskedLayerOpen } from '@/components/dialogs/useLayer';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';

const OPENS_AFTER_MS = 600;
const STAYS_MS = 3000;
const SEEN = '1';

/** Opens the toggle's tooltip once on this device, when nothing else lies over the chat. */
export function useThemeTooltip(isWanted: boolean) {
  const [phase, setPhase] = useState<'idle' | 'open' | 'done'>('idle');
  const isVideoHidden = useFloatingVideoPlayerStore((state) => state.mode === 'hidden');
  const isUserElsewhere = useIsAskedLayerOpen();
  // When any of these conditions fails during the wait, the cleanup clears the timer, and the full
  // 600 ms start again once all of them hold.
  const isDue = phase === 'idle' && isWanted && isVideoHidden && !isUserElsewhere;
  const isOpen = phase === 'open';

  useFocusEffect(() => {
    if (!isDue || getItem(MMKV_KEYS.CHAT_THEME_TOOLTIP_SEEN) === SEEN) return;
    const timer = setTimeout(() => setPhase('open'), OPENS_AFTER_MS);
    return () => clearTimeout(timer);
  });

  // However it closes, leaving the screen included, it has been seen.
  useFocusEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setPhase('done'), STAYS_MS);
    // Storing in the cleanup covers the timer, a dismissal and a loss of focus alike. A tooltip
    // that never opened does not get here, so it may still show in a later chat.
    return () => {
      clearTimeout(timer);
      setItem(MMKV_KEYS.CHAT_THEME_TOOLTIP_SEEN, SEEN);
      setPhase('done');
    };
  });

  // The check keeps a tap during the idle phase from using up the tooltip before it was shown.
  const dismiss = () => setPhase((current) => (current === 'open' ? 'done' : current));
  return { isOpen, dismiss };
}
