import type { UpdateInfo } from '@/platform/appStore/inAppUpdates';

export type UpdateType = 'immediate' | 'flexible';

/** From here on a release is too important to wait for a moment that suits the user. */
const URGENT_PRIORITY = 4;

/** Which of the store's flows to start for an update: the server's wish, else its priority. */
export function chooseUpdateType(
  { updatePriority = 0, immediateAllowed, flexibleAllowed }: UpdateInfo,
  preferredType?: string | null,
): UpdateType | null {
  const allowed: Record<UpdateType, boolean> = {
    immediate: immediateAllowed,
    flexible: flexibleAllowed,
  };
  if (preferredType) {
    const order: UpdateType[] =
      preferredType === 'immediate' ? ['immediate', 'flexible'] : ['flexible', 'immediate'];
    return order.find((type) => allowed[type]) ?? null;
  }
  const type = updatePriority >= URGENT_PRIORITY ? 'immediate' : 'flexible';
  return allowed[type] ? type : null;
}
