import { NativeModules } from 'react-native';

/** The one-tap sign-in of the caller-identity app on the same phone. */
export interface TruecallerAuth {
  isUsable(): Promise<boolean>;
  /** Rejects with a `TruecallerFailure`; its code is "TC_DENIED" when the person declined. */
  signIn(): Promise<TruecallerGrant>;
}

export interface TruecallerGrant {
  authorizationCode: string;
  codeVerifier: string;
}

export interface TruecallerFailure extends Error {
  code?: string;
  errorCode?: number;
}

export const truecallerAuth: TruecallerAuth | null = NativeModules.TruecallerAuth ?? null;
