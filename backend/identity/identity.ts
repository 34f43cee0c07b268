/*
 * Serves the endpoints that turn a proof of identity into a session. A phone code or a Truecaller
 * consent ends in a custom token, and the choice of a Google account in a Google token. The
 * sign-in route takes either one and gives an ID token with a refresh token. The latter renews the
 * ID token until a sign-out ends it. Accounts, tokens and the custom tokens come from the caller,
 * while the stores of codes, messages and the other vouchers are created with the routes.
 */
import { Hono } from 'hono';
import { SAMPLE_ACCOUNTS } from '../content/sampleAccounts';
import type { BackendDeps } from '../deps';
import { ApiError, invalidParameter, readForm, readJsonObject } from '../http/errors';
import { type Account, identityProfileOf, type Profile } from './identityAccounts';
import { createOneTimeCodes } from './oneTimeCodes';
import { createTextMessages } from './textMessages';
import { ID_TOKEN_LIFETIME_SECONDS } from './tokens';
import { createVouchers, randomToken, type Vouchers } from './vouchers';

/**
 * Sample accounts without an email address yield an empty list and so drop out.
 */
const GOOGLE_ACCOUNTS = Object.entries(SAMPLE_ACCOUNTS).flatMap(([id, { identity, holds }]) =>
  'email' in identity ? [{ id, ...identity, holds }] : [],
);

/** The person whose phone this browser plays. */
const TRUECALLER_PROFILE = SAMPLE_ACCOUNTS.ishaan.identity;

/**
 * Sign-in as the app finds it outside: our own endpoints that check a phone number, and the
 * identity provider with the sign-in windows of its partners under /v1/identity.
 */
export function identityRoutes(
  { accounts, tokens, log }: BackendDeps,
  customTokens: Vouchers<Account>,
): Hono {
  const codes = createOneTimeCodes();
  const textMessages = createTextMessages();
  const googleTokens = createVouchers<Profile>();
  const truecallerGrants = createVouchers<string>();

  const app = new Hono();

  app.post('/v1/users/auth/send-otp/', async (c) => {
    const { phoneNumber } = readPhoneForm(await readForm(c));
    // Creating a code throws while the number is locked after too many wrong attempts, so nothing
    // is logged or sent then.
    const message = `${codes.create(phoneNumber)} is your Mirelo sign-in code.`;
    // The code is logged for the developer, but of the number only its last four digits:
    // +919000000042 appears as …0042.
    log(`Text message to …${phoneNumber.slice(-4)}: ${message}`);
    // The context goes along because the message is meant for the browser that made this request.
    textMessages.send(c, message);
    return c.json({ success: true });
  });

  app.post('/v1/users/auth/verify-otp/', async (c) => {
    const { phoneNumber, otp } = readPhoneForm(await readForm(c));
    // Throws for a wrong, used or expired code, so the sign-in below is reached only with a good
    // one.
    codes.redeem(phoneNumber, otp);
    const { account, isNew } = accounts.signIn({ phoneNumber });
    return c.json({ success: true, token: customTokens.issue(account), is_new_user: isNew });
  });

  app.post('/v1/users/auth/truecaller/', async (c) => {
    const body = await readJsonObject(c);
    // The code is redeemed before the verifiers are compared, so an attempt with a wrong verifier
    // spends it too.
    const verifier = truecallerGrants.redeem(body.authorization_code);
    if (!verifier || verifier !== body.code_verifier) {
      // A refusal is an ordinary answer with a flag and not an ApiError, unlike in the other
      // routes.
      return c.json({ success: false, fallback: true });
    }
    const { account, isNew } = accounts.signIn(TRUECALLER_PROFILE);
    return c.json({
      success: true,
      token: customTokens.issue(account),
      is_new_user: isNew,
      fallback: false,
    });
  });

  app.get('/v1/identity/text-messages', (c) => textMessages.inbox(c));

  app.get('/v1/identity/google/accounts', (c) => c.json({ accounts: GOOGLE_ACCOUNTS }));

  app.post('/v1/identity/google/choose', async (c) => {
    const { account_id: id } = await readJsonObject(c);
    // The id can be any JSON value. One that is missing or not a string equals no account and
    // leads to the 400 below.
    const chosen = GOOGLE_ACCOUNTS.find((account) => account.id === id);
    if (!chosen) throw invalidParameter('There is no such account.');
    const { name, email } = chosen;
    // Only name and email go into the voucher, as these are what the later sign-in needs. No
    // account is touched yet.
    return c.json({ id_token: googleTokens.issue({ name, email }) });
  });

  app.get('/v1/identity/truecaller/profile', (c) =>
    c.json({ name: TRUECALLER_PROFILE.name, phone_number: TRUECALLER_PROFILE.phoneNumber }),
  );

  app.post('/v1/identity/truecaller/consent', (c) => {
    // The verifier is both the content of the voucher and a part of the answer. The Truecaller
    // route wants the two back together.
    const verifier = randomToken();
    return c.json({
      authorization_code: truecallerGrants.issue(verifier),
      code_verifier: verifier,
    });
  });

  app.post('/v1/identity/sign-in', async (c) => {
    const body = await readJsonObject(c);
    // A Google token takes precedence if both are sent. Without either, the redeeming of an
    // undefined token finds nothing, and the answer is 401.
    const account = body.google_id_token
      ? accountOfGoogle(body.google_id_token)
      : customTokens.redeem(body.custom_token);
    if (!account) throw new ApiError(401, 'INVALID_CREDENTIAL', 'This credential is not valid.');
    return c.json({
      ...idToken(account),
      refresh_token: accounts.issueRefreshToken(account.uid),
      user: {
        uid: account.uid,
        display_name: account.name,
        email: account.email,
        photo_url: account.picture,
        phone_number: account.phoneNumber,
        created_at: account.createdAt,
      },
    });
  });

  app.post('/v1/identity/refresh', async (c) => {
    const { refresh_token: token } = await readJsonObject(c);
    // A token that is no string is treated like an unknown one: 401, not 400.
    const account = typeof token === 'string' ? accounts.ofRefreshToken(token) : null;
    if (!account) throw new ApiError(401, 'SESSION_ENDED', 'This sign-in is no longer valid.');
    // Only the ID token is new. The app keeps using the refresh token it has.
    return c.json(idToken(account));
  });

  app.post('/v1/identity/sign-out', async (c) => {
    const { refresh_token: token } = await readJsonObject(c);
    // Without a usable token there is nothing to end, and the answer is still a success.
    if (typeof token === 'string') accounts.endRefreshToken(token);
    return c.json({ success: true });
  });

  function accountOfGoogle(googleIdToken: unknown): Account | null {
    const profile = googleTokens.redeem(googleIdToken);
    // A token that cannot be redeemed gives null, which passes through and becomes the 401 of the
    // sign-in route.
    return profile && accounts.signIn(profile).account;
  }

  function idToken(account: Account) {
    return {
      id_token: tokens.issueIdToken(account.uid, { profile: identityProfileOf(account) }),
      expires_in: ID_TOKEN_LIFETIME_SECONDS,
    };
  }

  return app;
}

/**
 * Serves both phone routes. When a code is requested there is no otp yet, so it defaults to an
 * empty text instead of being refused.
 */
function readPhoneForm(form: Record<string, unknown>): { phoneNumber: string; otp: string } {
  const { phone_number: phoneNumber, otp = '' } = form;
  // A plus sign and 8 to 15 digits, without blanks: +919000000042 has 12 and passes, "+91
  // 9000000042" does not.
  if (typeof phoneNumber !== 'string' || !/^\+\d{8,15}$/.test(phoneNumber)) {
    throw invalidParameter('Please enter a valid phone number.');
  }
  return { phoneNumber, otp: String(otp) };
}
