/** @jest-environment node */
import { type Backend, createBackend } from '../createBackend';
import { createOneTimeCodes } from './oneTimeCodes';

const PHONE = '+919000000042';
const MINUTE = 60_000;

describe('one-time codes', () => {
  // A code that is sure to differ from the given one.
  const wrong = (code: string) => (code === '0000' ? '1111' : '0000');

  test('a code works once, for its number, for five minutes', () => {
    // The codes read the time from this variable, so the test moves the clock by assigning to it.
    let now = 0;
    const codes = createOneTimeCodes(() => now);
    const code = codes.create(PHONE);
    // The attempt under another number must not use up the code, which the next line still
    // redeems.
    expect(() => codes.redeem('+919000000043', code)).toThrow('wrong or has expired');
    codes.redeem(PHONE, code);
    expect(() => codes.redeem(PHONE, code)).toThrow('wrong or has expired');

    const late = codes.create(PHONE);
    // The limit itself is already too late: at exactly five minutes the code is refused.
    now = 5 * MINUTE;
    expect(() => codes.redeem(PHONE, late)).toThrow('wrong or has expired');
  });

  test('five wrong attempts lock the number for a while, and a new code does not help', () => {
    let now = 0;
    const codes = createOneTimeCodes(() => now);
    // Each round asks for a new code and gets it wrong once. The lock at the end shows that
    // failures are counted for the number and not for the code.
    for (let attempt = 0; attempt < 5; attempt += 1) {
      const code = codes.create(PHONE);
      expect(() => codes.redeem(PHONE, wrong(code))).toThrow('wrong or has expired');
    }
    expect(() => codes.create(PHONE)).toThrow('Too many attempts');

    // Ten minutes after the failures the number can get a code and redeem it again.
    now = 10 * MINUTE;
    codes.redeem(PHONE, codes.create(PHONE));
  });
});

describe('over HTTP', () => {
  // The tests below share this backend with its accounts, so their order matters where a number
  // must be new.
  let backend: Backend;
  const log: string[] = [];

  beforeAll(async () => {
    backend = await createBackend({ log: (line) => log.push(line) });
  });
  afterAll(() => backend.close());

  const post = async (path: string, body: object, headers = {}) => {
    const isForm = body instanceof FormData;
    // For a form, fetch sets the content type itself, because it has to name the boundary between
    // the parts.
    const response = await fetch(`${backend.url}/v1/${path}`, {
      method: 'POST',
      headers: isForm ? headers : { ...headers, 'Content-Type': 'application/json' },
      body: isForm ? body : JSON.stringify(body),
    });
    return { status: response.status, ...(await response.json()) };
  };

  const form = (fields: Record<string, string>) => {
    const data = new FormData();
    for (const [name, value] of Object.entries(fields)) data.set(name, value);
    return data;
  };

  const openInbox = async () => {
    const response = await fetch(`${backend.url}/v1/identity/text-messages`);
    const stream = response.body?.pipeThrough(new TextDecoderStream()).getReader();
    // Only the name and value of the cookie are sent back, without attributes such as its path.
    return { cookie: response.headers.get('set-cookie')?.split(';')[0] ?? '', stream };
  };

  test('the code reaches the browser that asked for it, and no other', async () => {
    const [own, other] = await Promise.all([openInbox(), openInbox()]);
    const otherMessage = jest.fn();
    // This read stays pending during the test. The second callback takes the failure when the
    // stream breaks off.
    other.stream?.read().then(otherMessage, () => undefined);

    await post('users/auth/send-otp/', form({ phone_number: PHONE }), { cookie: own.cookie });
    const message = await own.stream?.read();
    const code = /data: (\d{4}) is your/.exec(message?.value ?? '')?.[1] ?? '';

    expect(log.join('\n')).toContain(code);
    // The log may show the end of the number, but not the whole of it.
    expect(log.join('\n')).not.toContain(PHONE);
    expect(otherMessage).not.toHaveBeenCalled();
    // No cookie is sent here: the code is bound to the number, while the cookie only decides which
    // inbox shows it. The account is new only as long as no earlier test has signed in with this
    // number.
    await expect(
      post('users/auth/verify-otp/', form({ phone_number: PHONE, otp: code })),
    ).resolves.toMatchObject({ success: true, is_new_user: true });
  });

  test('a sign-out ends its refresh token, and no other', async () => {
    const { accounts } = backend.deps;
    const { uid } = accounts.signIn({ phoneNumber: PHONE }).account;
    // Two refresh tokens of one account, as if it were signed in on two devices.
    const [left, kept] = [accounts.issueRefreshToken(uid), accounts.issueRefreshToken(uid)];
    expect(await post('identity/sign-out', { refresh_token: left })).toMatchObject({ status: 200 });
    const refresh = (refresh_token: string) => post('identity/refresh', { refresh_token });
    expect(await refresh(left)).toMatchObject({ status: 401 });
    expect(await refresh(kept)).toMatchObject({ status: 200 });
  });

  test('credentials are taken once, and made-up ones never', async () => {
    // The path of a Google sign-in: the choice gives a token, and the sign-in exchanges it for a
    // session.
    const { id_token } = await post('identity/google/choose', { account_id: 'asha' });
    const session = await post('identity/sign-in', { google_id_token: id_token });
    expect(backend.deps.tokens.verifyIdToken(session.id_token)).toMatchObject({
      sub: session.user.uid,
      email: 'asha.verma@example.com',
    });
    const renewed = await post('identity/refresh', { refresh_token: session.refresh_token });
    expect(backend.deps.tokens.verifyIdToken(renewed.id_token)?.sub).toBe(session.user.uid);

    // The first credential is genuine but was spent above. The others are made up or absent, and
    // all must end in a 401.
    for (const [path, body] of [
      ['identity/sign-in', { google_id_token: id_token }],
      ['identity/sign-in', { custom_token: 'made-up' }],
      ['identity/sign-in', {}],
      ['identity/refresh', { refresh_token: 'made-up' }],
    ] as const) {
      await expect(post(path, body)).resolves.toMatchObject({ status: 401 });
    }
    // Here the authorization code is genuine and only the verifier is wrong. The refusal is told
    // in the body, so the test looks there and not at the status.
    const { authorization_code } = await post('identity/truecaller/consent', {});
    await expect(
      post('users/auth/truecaller/', { authorization_code, code_verifier: 'made-up' }),
    ).resolves.toMatchObject({ success: false, fallback: true });
  });
});
