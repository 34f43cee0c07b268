/*
 * Holds the one browser sign-in that the user is asked about, from the arrival of its token until
 * it is approved, fails or is closed. A token is presented at once or, while the user cannot be
 * asked, kept until resumePendingIfAny is called. Presenting loads the details, and approve then
 * sends the verification. Both requests drop their answer or failure if another request has taken
 * their place in the meantime.
 */
import { create } from 'zustand';
import { logger } from '@/platform/diagnostics/logger';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { signOut } from '../signOut';
import {
  getQrDetails,
  type QrDetails,
  type QrVerification,
  type RequestedFrom,
  verifyQr,
} from './qrLoginApi';
import { mapQrError, type QrLoginFailure } from './qrLoginFailure';

export type QrLoginStatus = 'idle' | 'loading' | 'loaded' | 'verifying' | 'success' | 'error';

/** The sign-in of a browser that this user is asked to approve. */
export interface QrLoginState {
  status: QrLoginStatus;
  /** The sheet that asks the user is shown. */
  visible: boolean;
  /** One higher for every request that is presented. */
  openNonce: number;
  token: string | null;
  /** Waits until somebody is signed in and has a profile. */
  pendingToken: string | null;
  requestedFrom: RequestedFrom | null;
  errorMessage: string | null;

  handleIncomingToken(token: string): void;
  approve(): void;
  deny(): void;
  reset(): void;
  resumePendingIfAny(): void;
}

/**
 * openNonce is not among these. If closing put it back to 0, the same link opened again would get
 * number 1 again, and a late answer to its first request would pass as current.
 */
const CLOSED = {
  status: 'idle',
  visible: false,
  token: null,
  pendingToken: null,
  requestedFrom: null,
  errorMessage: null,
} satisfies Partial<QrLoginState>;

export const useQrLoginStore = create<QrLoginState>()((set, get) => {
  async function loadDetails(token: string): Promise<void> {
    // Has to be taken before the await and after token and openNonce are set; taken later, it
    // would compare a newer request with itself.
    const isCurrent = watchRequest();
    try {
      const requestedFrom = requesterOf(await getQrDetails(token));
      if (isCurrent()) set({ status: 'loaded', requestedFrom });
    } catch (error) {
      if (!isCurrent()) return;
      const failure = readFailure(error);
      if (!failure.reLogin) {
        set({ status: 'error', errorMessage: failure.message });
        return;
      }
      set(CLOSED);
      void signOut();
    }
  }

  async function verify(token: string): Promise<void> {
    const isCurrent = watchRequest();
    try {
      const requestedFrom = requesterOf(await verifyQr(token));
      if (!isCurrent()) return;
      // An approval that names no requester keeps the one shown from the details.
      set({ status: 'success', requestedFrom: requestedFrom ?? get().requestedFrom });
    } catch (error) {
      // A rejected session is only reported here, whereas loadDetails closes the sheet and signs
      // out.
      if (isCurrent()) set({ status: 'error', errorMessage: readFailure(error).message });
    }
  }

  /**
   * Tells later whether the request on hand is still the same. The token alone would not do: one
   * link can arrive twice.
   */
  function watchRequest(): () => boolean {
    const { token, openNonce } = get();
    return () => get().token === token && get().openNonce === openNonce;
  }

  const close = () => set(CLOSED);

  return {
    ...CLOSED,
    openNonce: 0,

    handleIncomingToken(token) {
      if (!canAskUser()) {
        set({ pendingToken: token });
        return;
      }
      const openNonce = get().openNonce + 1;
      // Spreading CLOSED first clears the requester and error of the request before, and a token
      // still waiting.
      set({ ...CLOSED, status: 'loading', visible: true, openNonce, token });
      void loadDetails(token);
    },

    approve() {
      const { status, token } = get();
      // After the first call the status is verifying, so a second tap sends nothing.
      if (status !== 'loaded' || !token) return;
      set({ status: 'verifying', errorMessage: null });
      void verify(token);
    },

    deny: close,
    reset: close,

    resumePendingIfAny() {
      const { pendingToken, handleIncomingToken } = get();
      if (!pendingToken || !canAskUser()) return;
      set({ pendingToken: null });
      handleIncomingToken(pendingToken);
    },
  };
});

function canAskUser(): boolean {
  return (
    useAuthStore.getState().isAuthenticated &&
    useOnboardingStore.getState().isOnboardingComplete === true
  );
}

/** Throws when the server answers in good order that it refuses. */
function requesterOf(reply: QrDetails | QrVerification): RequestedFrom | null {
  // Only an explicit false refuses. An empty reply or one without success passes, and this plain
  // Error ends up as the generic message.
  if (reply?.success === false) throw new Error('The server refused the sign-in request');
  return reply?.requested_from ?? null;
}

const qrLogger = logger.withPrefix('QrLogin');

function readFailure(error: unknown): QrLoginFailure {
  const failure = mapQrError(error);
  if (failure.logOnly) qrLogger.error('The app sent what the server cannot read', error);
  return failure;
}
