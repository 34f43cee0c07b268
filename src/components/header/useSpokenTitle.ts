import { useWhileScreenShown } from '@/components/dialogs/useLayer';
import { enterScreen } from '@/platform/feedback/announce';

/** Has a screen reader say which screen has come up, and the browser's page bear its title. */
export function useSpokenTitle(title: string | undefined): void {
  useWhileScreenShown(() => (title ? enterScreen(title) : undefined));
}
