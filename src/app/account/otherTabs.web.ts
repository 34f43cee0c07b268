import { persistedStorage } from '@/platform/storage/persistedStore';
import { type AuthState, useAuthStore } from '@/services/session/authStore';

/**
 * Tabs share what is stored, but each has its user in memory. When another tab signs somebody in or
 * out, this one starts afresh, or it would store one user's data for the next.
 */
export function followOtherTabs(): void {
  const { name = '' } = useAuthStore.persist.getOptions();
  addEventListener('storage', async () => {
    const stored = await persistedStorage<Pick<AuthState, 'user'>>().getItem(name);
    const { user } = useAuthStore.getState();
    if (stored?.state.user?.uid !== user?.uid) location.reload();
  });
}
