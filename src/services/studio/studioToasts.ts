import { keyboard } from '@/platform/input/keyboard';
import { emitToastEvent } from '@/services/appEvents';
import { AccountLeftError } from '@/services/session/accountScope';
import { studioErrorToastMessage } from './studioErrors';

export const STUDIO_TOAST_DURATION_MS = 3000;

export function showStudioErrorToastMessage(message: string): void {
  // The toast stands where the keyboard does.
  void keyboard.dismiss();
  emitToastEvent({ message, durationMs: STUDIO_TOAST_DURATION_MS });
}

export function showStudioErrorToast(error: unknown): void {
  if (error instanceof AccountLeftError) return;
  showStudioErrorToastMessage(studioErrorToastMessage(error));
}

let lastEject: { message: string; time: number } | null = null;

/** Tells why the wizard sends its author away, unless the same words are still on the screen. */
export function showStudioEjectToastMessage(message: string): void {
  const time = Date.now();
  if (lastEject?.message === message && time - lastEject.time < STUDIO_TOAST_DURATION_MS) return;
  lastEject = { message, time };
  showStudioErrorToastMessage(message);
}
