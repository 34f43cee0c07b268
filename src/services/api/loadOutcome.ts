/** What went wrong when something was to be loaded, if anything. */
export interface LoadOutcome {
  readonly error?: unknown;
}

/** Of a call that came at the wrong time. */
export const NOT_ASKED: LoadOutcome = { error: 'not asked' };
