type SheetPhase = 'closed' | 'opening' | 'open' | 'closing';

/**
 * Every opening has its number. What was started for an earlier one, such as the end of a close that
 * has been taken back since, carries the old number and changes nothing.
 */
export interface SheetState {
  phase: SheetPhase;
  opening: number;
}

export type SheetEvent =
  /** The host shows the sheet. */
  | { type: 'show' }
  /** The host asks for the opening to be played again, unless the sheet is fully open. */
  | { type: 'restartOpen' }
  /** The app is back in the foreground, where a half-played opening may have got stuck. */
  | { type: 'foreground' }
  | { type: 'opened'; opening: number }
  | { type: 'close' }
  | { type: 'closeAtOnce' }
  /** The user has thrown the sheet down; it is sliding out already. */
  | { type: 'throwAway' }
  | { type: 'closed'; opening: number };

export type SheetAction =
  'enterFromBelow' | 'enterFromHere' | 'reportOpen' | 'leave' | 'awaitEnd' | 'finish';

export const CLOSED_SHEET: SheetState = { phase: 'closed', opening: 0 };

export function nextSheetStep(
  state: SheetState,
  event: SheetEvent,
): { state: SheetState; action?: SheetAction } {
  const { phase, opening } = state;
  const enter = (action: SheetAction) => ({
    state: { phase: 'opening' as const, opening: opening + 1 },
    action,
  });
  const become = (next: SheetPhase, action: SheetAction) => ({
    state: { phase: next, opening },
    action,
  });

  switch (event.type) {
    case 'show':
      if (phase === 'closed') return enter('enterFromBelow');
      return phase === 'closing' ? enter('enterFromHere') : { state };
    case 'restartOpen':
      if (phase === 'open') return { state };
      return enter(phase === 'closing' ? 'enterFromHere' : 'enterFromBelow');
    case 'foreground':
      return phase === 'opening' ? enter('enterFromBelow') : { state };
    case 'opened':
      return phase === 'opening' && event.opening === opening
        ? become('open', 'reportOpen')
        : { state };
    case 'close':
      return isUp(phase) ? become('closing', 'leave') : { state };
    case 'throwAway':
      return isUp(phase) ? become('closing', 'awaitEnd') : { state };
    case 'closeAtOnce':
      return phase === 'closed' ? { state } : become('closed', 'finish');
    case 'closed':
      return phase === 'closing' && event.opening === opening
        ? become('closed', 'finish')
        : { state };
  }
}

const isUp = (phase: SheetPhase) => phase === 'opening' || phase === 'open';
