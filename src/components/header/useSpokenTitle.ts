import { useWhileScreenShown } from '@/components/dialogs/useLayer';
import { announceScreen } from '@/platform/feedback/announce';

/** Has a screen reader say which screen has come up. */
export function useSpokenTitle(title: string | undefined): void {
  useWhileScreenShown(() => {
    if (title) announceScreen(title);
  });
}
