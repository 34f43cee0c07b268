import { type TruecallerGrant, truecallerAuth } from '@/platform/identity/truecaller';

let usableProbe: Promise<boolean> | null = null;

/** Asks the phone once; everybody shares the answer until the probe is reset. */
export function isTruecallerUsable(): Promise<boolean> {
  usableProbe ??= truecallerAuth
    ? truecallerAuth.isUsable().catch(() => false)
    : Promise.resolve(false);
  return usableProbe;
}

export function resetTruecallerUsableProbe(): void {
  usableProbe = null;
}

export async function truecallerNativeSignIn(): Promise<TruecallerGrant> {
  if (!truecallerAuth) throw new Error('TruecallerAuth native module is not available');
  return truecallerAuth.signIn();
}
