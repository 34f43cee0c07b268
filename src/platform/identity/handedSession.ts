/** The session that another device has let this browser into. */
export interface HandedSession {
  uid: string;
  customToken: string;
}

/** Gives it once. Phones approve sign-ins, and are never let in like that. */
export const takeHandedSession = (): HandedSession | null => null;
