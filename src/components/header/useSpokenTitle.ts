import { useEffect } from 'react';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { announceScreen } from '@/platform/feedback/announce';

/** Has a screen reader say which screen has come up. */
export function useSpokenTitle(title: string | undefined): void {
  const isShown = useIsScreenShown();
  useEffect(() => {
    if (isShown && title) announceScreen(title);
  }, [isShown, title]);
}
