export interface GoogleSignIn {
  configure(options: {
    webClientId: string;
    iosClientId: string;
    offlineAccess: boolean;
    forceCodeForRefreshToken: boolean;
  }): void;
  /** Rejects where sign-in cannot work; may offer the person an update of the services first. */
  hasPlayServices(options: { showPlayServicesUpdateDialog: boolean }): Promise<boolean>;
  /** Lets the person choose an account. Nothing in the result means that they chose none. */
  signIn(): Promise<GoogleSignInResult>;
  currentAccount(): GoogleAccount | null;
  signOut(): Promise<void>;
}

export interface GoogleAccount {
  name: string | null;
  email: string | null;
  photo: string | null;
}

export interface GoogleSignInResult {
  idToken: string | null;
  account: GoogleAccount | null;
}

/** Phone builds carry no Google library: signing in ends as if the person had chosen no account. */
export const googleSignIn: GoogleSignIn = {
  configure() {},
  hasPlayServices: async () => true,
  signIn: async () => ({ idToken: null, account: null }),
  currentAccount: () => null,
  async signOut() {},
};
