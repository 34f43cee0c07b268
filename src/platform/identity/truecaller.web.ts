/*
 * Plays the one-tap sign-in in a browser. A profile is fetched and shown in a dialog, and the
 * button pressed there decides between an error and a second request, which brings the grant. The
 * dialog resolves with an answer even for a refusal or a failure; only `signIn` turns these into
 * rejections.
 */
import type { TruecallerAuth, TruecallerGrant } from './truecaller';
import { element, openVendorDialog, vendorRequest } from './vendorDialog';

type Answer = 'accepted' | 'another-number' | 'dismissed' | 'failed';

const DISMISSED = 14;
const ANOTHER_NUMBER = 11;

/**
 * The code tells a refusal, "TC_DENIED", from a failure, "TC_ERROR". The number is set for
 * refusals alone and tells the two kinds apart.
 */
class TruecallerError extends Error {
  constructor(
    message: string,
    readonly code: string,
    readonly errorCode?: number,
  ) {
    super(message);
  }
}

/** A consent sheet over the sample profile of the local backend. */
export const truecallerAuth: TruecallerAuth | null = {
  isUsable: async () => true,

  async signIn(): Promise<TruecallerGrant> {
    // This comes before the sheet, so if it fails nothing is shown, and the caller gets the
    // request's own error with an 'auth/' code instead of a `TruecallerError`.
    const profile = await vendorRequest<Profile>('truecaller/profile');
    const answer = await askForConsent(profile);
    if (answer === 'dismissed') {
      throw new TruecallerError('The sheet was dismissed', 'TC_DENIED', DISMISSED);
    }
    if (answer === 'another-number') {
      throw new TruecallerError('Another number was preferred', 'TC_DENIED', ANOTHER_NUMBER);
    }
    if (answer === 'failed') throw new TruecallerError('The sheet failed', 'TC_ERROR');

    // Reached only with 'accepted'. The empty object still counts as a body and makes this a POST,
    // where the profile's request, having none, is a GET.
    const grant = await vendorRequest<{ authorization_code: string; code_verifier: string }>(
      'truecaller/consent',
      {},
    );
    return { authorizationCode: grant.authorization_code, codeVerifier: grant.code_verifier };
  },
};

interface Profile {
  name: string;
  phone_number: string;
}

/**
 * Escape, the back button and a press beside the sheet give the same answer as its Close button.
 * The number is spaced only if it is +91 and ten digits: '+911234567890' is shown as '+91 12345
 * 67890', and other shapes stay as they are.
 */
function askForConsent({ name, phone_number: phoneNumber }: Profile): Promise<Answer> {
  return openVendorDialog<Answer>({
    label: 'Continue with Truecaller',
    css: CSS,
    dismissed: 'dismissed',
    content: (close) => {
      const button = (className: string, answer: Answer, text: string) =>
        element('button', { className, type: 'button', onclick: () => close(answer) }, text);
      return [
        element('header', {}, 'truecaller', button('truecaller-close', 'dismissed', 'Close')),
        element('h2', {}, name),
        element('p', {}, phoneNumber.replace(/^(\+91)(\d{5})(\d{5})$/, '$1 $2 $3')),
        button('truecaller-accept', 'accepted', 'Continue'),
        button('truecaller-other', 'another-number', 'Use another mobile number'),
        element(
          'small',
          {},
          'Sample profile on this machine. ',
          button('', 'failed', 'Let it fail'),
        ),
      ];
    },
  });
}

/**
 * Read only when a sheet opens, after the whole module has run, so it may stand below its use.
 * With no margin at the bottom, the dialog sits on the lower edge of the screen.
 */
const CSS = `
  .vendor-dialog { margin-bottom: 0; }
  .vendor-dialog-panel { display: flex; flex-direction: column; padding: 20px 24px 24px;
    border-radius: 24px 24px 0 0; background: #fff; text-align: center; }
  .vendor-dialog header { display: flex; justify-content: space-between; align-items: center;
    margin-bottom: 20px; font-weight: 700; font-size: 17px; color: #0a6ee0; }
  .vendor-dialog .truecaller-close { padding: 8px 0; font-size: 14px;
    font-weight: 500; color: #5f6368; }
  .vendor-dialog h2 { margin: 0; font-size: 22px; line-height: 28px; font-weight: 600; }
  .vendor-dialog p { margin: 4px 0 24px; font-size: 16px; color: #5f6368; }
  .vendor-dialog .truecaller-accept { padding: 14px; border-radius: 14px; font-weight: 600;
    font-size: 16px; background: #0a6ee0; color: #fff; }
  .vendor-dialog .truecaller-other { padding: 14px; font-weight: 500; color: #0a6ee0; }
  .vendor-dialog small { margin-top: 8px; font-size: 12px; color: #6b7075; }
  .vendor-dialog small button { padding: 0; text-decoration: underline; }
`;
