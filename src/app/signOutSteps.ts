import { useRatingNudgeStore } from '@/screens/home/ratingNudgeStore';
import { addSignOutStep } from '@/session/signOut';

/** What the app's areas forget when a user leaves. */
export function registerSignOutSteps(): void {
  addSignOutStep('clear', () => useRatingNudgeStore.getState().reset());
}
