import { tapGuard } from '@/platform/input/tapGuard';

const TURN_ACTION_GAP_MS = 800;

/** Regenerating and deleting a turn each take one tap at a time. */
export const turnTapGuard = () => tapGuard(TURN_ACTION_GAP_MS);
