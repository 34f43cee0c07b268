import type { GoogleAccount, GoogleSignIn, GoogleSignInResult } from './googleSignIn';
import { element, openVendorDialog, vendorRequest } from './vendorDialog';

interface ListedAccount {
  id: string;
  name: string;
  email: string;
  /** What the sample account holds, in a line. */
  holds: string;
}

let current: GoogleAccount | null = null;

/** An account chooser over the sample accounts of the local backend. */
export const googleSignIn: GoogleSignIn = {
  configure() {},
  hasPlayServices: async () => true,

  async signIn(): Promise<GoogleSignInResult> {
    const { accounts } = await vendorRequest<{ accounts: ListedAccount[] }>('google/accounts');
    const chosen = await chooseAccount(accounts);
    if (!chosen) return { idToken: null, account: null };

    const reply = await vendorRequest<{ id_token: string }>('google/choose', {
      account_id: chosen.id,
    });
    current = { name: chosen.name, email: chosen.email, photo: null };
    return { idToken: reply.id_token, account: current };
  },

  currentAccount: () => current,

  async signOut() {
    current = null;
  },
};

function chooseAccount(accounts: ListedAccount[]): Promise<ListedAccount | null> {
  return openVendorDialog<ListedAccount | null>({
    label: 'Choose a Google account',
    css: CSS,
    dismissed: null,
    content: (close) => [
      element('h2', {}, 'Choose an account'),
      element('p', {}, 'to continue to Mirelo'),
      ...accounts.map((account, index) =>
        element(
          'button',
          { className: 'google-account', type: 'button', onclick: () => close(account) },
          avatar(account, index),
          element(
            'span',
            {},
            element('b', {}, account.name),
            account.email,
            element('small', {}, account.holds),
          ),
        ),
      ),
      element(
        'button',
        { className: 'google-cancel', type: 'button', onclick: () => close(null) },
        'Cancel',
      ),
    ],
  });
}

const AVATAR_COLORS = ['#7b4fd6', '#0b8067', '#c2410c'];

function avatar({ name }: ListedAccount, index: number): HTMLElement {
  const initial = element('i', { ariaHidden: 'true' }, name.slice(0, 1));
  initial.style.background = AVATAR_COLORS[index % AVATAR_COLORS.length] ?? '';
  return initial;
}

const CSS = `
  .vendor-dialog-panel { margin: 16px; padding: 28px 12px 12px; border-radius: 24px;
    background: #fff; }
  .vendor-dialog h2 { margin: 0 16px; font-size: 22px; line-height: 28px; font-weight: 500; }
  .vendor-dialog p { margin: 4px 16px 16px; color: #5f6368; }
  .google-account { display: flex; align-items: center; gap: 14px; width: 100%;
    padding: 12px 16px; border-radius: 16px; text-align: left; }
  .google-account:hover { background: #f1f3f4; }
  .google-account i { flex: none; display: grid; place-items: center; width: 36px; height: 36px;
    border-radius: 50%; color: #fff; font: 500 16px/1 system-ui, sans-serif; }
  .google-account span { min-width: 0; overflow-wrap: anywhere; color: #5f6368; }
  .google-account b { display: block; font-weight: 500; color: #1f1f1f; }
  .google-account small { display: block; font-size: 12px; }
  .vendor-dialog .google-cancel { display: block; margin: 8px 0 0 auto; padding: 10px 16px;
    border-radius: 20px; font-weight: 500; color: #1a73e8; }
  @media (max-width: 350px) {
    .vendor-dialog-panel { padding-inline: 0; }
    .vendor-dialog .google-cancel { margin-right: 12px; }
  }
`;
