import { restartModule } from '@/platform/lifecycle/restartModule';
import { persistedStorage } from '@/platform/storage/persistedStore';
import { type AuthState, useAuthStore } from '@/services/session/authStore';
import { type OnboardingState, useOnboardingStore } from '@/services/session/onboardingStore';

/**
 * Tabs share what is stored, but each has its user in memory. When another tab signs somebody in or
 * out, this one starts afresh, or it would store one user's data for the next. So it does when
 * another has created the profile that this one still asks for.
 */
export function followOtherTabs(): void {
  addEventListener('storage', async () => {
    if ((await hasOtherUser()) || (await hasGotProfile())) restartModule.restart();
  });
}

async function hasOtherUser(): Promise<boolean> {
  const stored = await storedState<AuthState>(useAuthStore.persist.getOptions());
  return stored?.user?.uid !== useAuthStore.getState().user?.uid;
}

async function hasGotProfile(): Promise<boolean> {
  if (useOnboardingStore.getState().isOnboardingComplete !== false) return false;
  const stored = await storedState<OnboardingState>(useOnboardingStore.persist.getOptions());
  return stored?.isOnboardingComplete === true;
}

async function storedState<State>({ name = '' }: { name?: string }) {
  return (await persistedStorage<Partial<State>>().getItem(name))?.state;
}
