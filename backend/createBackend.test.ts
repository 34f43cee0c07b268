/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { sampleUser } from './content/sampleAccounts';
import { type Backend, type BackendOptions, createBackend } from './createBackend';

/**
 * What the running test has opened, in order of opening. Anything that has a close method can be
 * added, and afterEach closes it even when the test fails.
 */
const open: { close(): unknown }[] = [];

afterEach(async () => {
  // splice empties the list as it hands it over, so the next test starts with none. What was
  // opened last is closed first: a backend has to let go of its files before the folder below it
  // is removed.
  for (const resource of open.splice(0).reverse()) await resource.close();
});

async function start(options?: BackendOptions): Promise<Backend> {
  const backend = await createBackend(options);
  // Added once the backend is up, so a start that fails leaves nothing to close.
  open.push(backend);
  return backend;
}

function temporaryFolder(): string {
  // mkdtempSync adds random characters to the prefix, so tests that run side by side do not share
  // a folder.
  const folder = mkdtempSync(path.join(tmpdir(), 'mirelo-backend-'));
  open.push({ close: () => rmSync(folder, { recursive: true }) });
  return folder;
}

/**
 * Takes a token straight from the backend's own issuer, without a call to sign in. The function
 * that it returns sends a GET without a body and a POST with one, and reads every answer as JSON,
 * refusals included.
 */
function signedIn(backend: Backend, uid = 'uid-asha') {
  const token = backend.deps.tokens.issueIdToken(uid, { profile: { name: 'Asha' } });
  return async (requestPath: string, body?: object | FormData) => {
    // A form is passed on as it is, because fetch then writes the multipart header with the right
    // boundary. Other bodies are turned into JSON text, and a GET keeps undefined, since fetch
    // refuses a GET with a body.
    const response = await fetch(backend.url + requestPath, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}` },
      body: body instanceof FormData ? body : body && JSON.stringify(body),
    });
    return { status: response.status, body: await response.json() };
  };
}

test('a signed-in call needs a token that was signed here and has not expired', async () => {
  const backend = await start();
  const { tokens } = backend.deps;
  const valid = tokens.issueIdToken('uid');
  // A token is three parts joined by dots: header, claims and signature. The claims are skipped
  // here, to be replaced by the forged ones.
  const [header, , signature] = valid.split('.');
  // They expire far in the future, so that the signature, which was made for other claims, is the
  // one reason left to refuse them.
  const forgedClaims = Buffer.from('{"sub":"other","iat":0,"exp":9999999999}').toString(
    'base64url',
  );
  const statusWith = async (authorization?: string) => {
    const response = await fetch(`${backend.url}/v1/config/app/`, {
      headers: authorization ? { Authorization: authorization } : {},
    });
    return response.status;
  };

  // Comes first, to show that the call works with a good token and that the refusals below are due
  // to the header.
  expect(await statusWith(`Bearer ${valid}`)).toBe(200);
  // In order: no header, a token without the word Bearer, something that is no token, changed
  // claims under an old signature, a token that had expired when it was issued, and one from
  // another backend.
  for (const refused of [
    undefined,
    valid,
    'Bearer x.y.z',
    `Bearer ${header}.${forgedClaims}.${signature}`,
    `Bearer ${tokens.issueIdToken('uid', { lifetimeSeconds: -1 })}`,
    `Bearer ${(await start()).deps.tokens.issueIdToken('uid')}`,
  ]) {
    expect(await statusWith(refused)).toBe(401);
  }
});

test('tokens and users outlive a restart on the same database', async () => {
  // The folder "deep" does not exist yet, so the backend has to create it.
  const databasePath = path.join(temporaryFolder(), 'deep', 'mirelo.db');
  // Opened without start, because the test itself has to close this backend before the second one
  // opens the same file.
  const first = await createBackend({ databasePath });
  const token = first.deps.tokens.issueIdToken('uid-asha');
  const { body } = await signedIn(first)('/v1/config/app/');
  await first.close();

  const second = await start({ databasePath });
  expect(second.deps.tokens.verifyIdToken(token)?.sub).toBe('uid-asha');
  // The same user_id shows that the user was found again and not created a second time.
  expect((await signedIn(second)('/v1/config/app/')).body.user.user_id).toBe(body.user.user_id);
});

test('a new profile completes onboarding, and a skipped question keeps what is known', async () => {
  const request = signedIn(await start());
  expect((await request('/v1/config/app/')).body.onboarding_completed).toBe(false);

  // The spaces around the name are cut off, and of the age range the lower end is kept: 25 to 34
  // is read back as 25.
  const profile = { full_name: ' Asha V ', gender: 'Female', age_lower: 25, age_upper: 34 };
  expect((await request('/v1.1/users/onboarding/', profile)).status).toBe(200);
  // A dot, an empty string and 0 are what skipped questions look like. They must not overwrite the
  // name, gender and age from before, while the new bio is saved.
  await request('/v1.1/users/onboarding/', { full_name: '.', gender: '', age: 0, bio: 'Hello' });

  const { body } = await request('/v1/config/app/');
  expect(body.onboarding_completed).toBe(true);
  expect(body.user).toMatchObject({ name: 'Asha V', gender: 'Female', age: 25, bio: 'Hello' });
});

test('refusals have the form that the app reads', async () => {
  const request = signedIn(await start());
  // A name that is not a string, and one of 51 letters, which is too long.
  const names = [7, 'A'.repeat(51)].map((full_name) => ({ full_name }));
  for (const wrong of [
    {},
    [],
    ...names,
    { full_name: '\u3164\u200B' },
    { full_name: 'Asha', age: 'ten' },
  ]) {
    const { status, body } = await request('/v1.1/users/onboarding/', wrong);
    expect(status).toBe(400);
    expect(body).toMatchObject({ error_code: 'INVALID_PARAM', error_message: expect.any(String) });
  }
  expect((await request('/v1/nowhere/')).body.error_code).toBe('NOT_FOUND');
});

test.each(['auth/send-otp', 'auth/verify-otp', 'register-fcm'])(
  "a broken form for %s is the caller's mistake",
  async (call) => {
    const { url, deps } = await start();
    // The boundary is announced, but the body breaks off in the first part, so reading the form
    // fails. That has to end in a 400 and not in a server error.
    const response = await fetch(`${url}/v1/users/${call}/`, {
      method: 'POST',
      headers: {
        Authorization: `Bearer ${deps.tokens.issueIdToken('uid-asha')}`,
        'Content-Type': 'multipart/form-data; boundary=edge',
      },
      body: '--edge\r\nno form',
    });
    expect(response.status).toBe(400);
  },
);

test('the log names calls without what identifies or authorises a person', async () => {
  const lines: string[] = [];
  const backend = await start({ log: (line) => lines.push(line) });
  await signedIn(backend)('/v1/users/auth/qr/details/?token=secret-token');
  // The pattern is anchored at both ends, so neither the query with its token nor the uid has room
  // in the line. The list also shows that one call writes one line. The 410 is the answer to a
  // token that was never issued.
  expect(lines).toEqual([
    expect.stringMatching(/^GET \/v1\/users\/auth\/qr\/details\/ 410 INVALID_TOKEN \d+ ms$/),
  ]);
});

test('every character has its pictures, and so has all that the configuration names', async () => {
  const backend = await start();
  const { body } = await signedIn(backend)('/v1/config/app/');
  const named = JSON.stringify(body).match(/http:[^"]+\/media\/[^"]+/g) ?? [];
  // Without this, a configuration that named no pictures would pass, as the loop would have less
  // to check.
  expect(named.length).toBeGreaterThan(10);
  // Avatars and covers are paths without a host, unlike the addresses in the configuration, so the
  // loop puts the backend's address in front of them.
  const drawn = backend.deps.bots.listed().flatMap(({ avatar, cover }) => [avatar, cover]);
  for (const file of [...named, ...drawn.map((picture) => backend.url + picture)]) {
    const response = await fetch(file);
    // The file is compared along with the status so that a failure tells which one is missing.
    expect([file, response.status]).toEqual([file, 200]);
    const type = file.endsWith('.mp4') ? /^video\// : /^image\//;
    expect(response.headers.get('content-type')).toMatch(type);
  }
});

/** A browser asks to be signed in. */
async function showSignInCode({ url }: Backend) {
  // The page holds two values: the token in the login link, which the phone sends back, and the
  // key with which the browser asks for the outcome. Each call of outcome asks the backend afresh.
  const page = await (await fetch(`${url}/web-sign-in`)).text();
  const token = /\/login\/([\w-]+)"/.exec(page)?.[1];
  const watchKey = /data-key="([\w-]+)"/.exec(page)?.[1];
  const outcome = async () => (await fetch(`${url}/web-sign-in/outcome?key=${watchKey}`)).json();
  return { token, outcome };
}

test('a phone approves the sign-in of a browser once, and the browser takes the session over', async () => {
  const backend = await start();
  const { token, outcome } = await showSignInCode(backend);
  const { uid } = sampleUser(backend.deps, 'asha');
  const request = signedIn(backend, uid);

  const details = await request(`/v1/users/auth/qr/details/?token=${token}`);
  expect(details.body).toMatchObject({
    status: 'pending',
    requested_from: { ip: expect.any(String), requested_at: expect.any(String) },
  });
  // Looking at the details is not an approval, so the browser still has to wait.
  expect(await outcome()).toEqual({ status: 'pending' });

  expect((await request('/v1/users/auth/qr/verify/', { token })).body.status).toBe('approved');
  // Asks for the outcome and trades the custom token in it for a session, as the browser would.
  const signIn = async () => {
    const { status, session } = await outcome();
    expect([status, session.uid]).toEqual(['approved', uid]);
    return fetch(`${backend.url}/v1/identity/sign-in`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ custom_token: session.custom_token }),
    });
  };
  // Asking for the outcome does not use up the approval: the sign-in after it still works.
  await outcome();
  expect((await (await signIn()).json()).user.uid).toBe(uid);
  // The outcome is still "approved" the second time, but its custom token has been used and is
  // refused. The phone cannot approve the same code again either, and gets a 409.
  expect((await signIn()).status).toBe(401);
  expect(await request('/v1/users/auth/qr/verify/', { token })).toMatchObject({
    status: 409,
    body: { error_code: 'INVALID_TOKEN' },
  });
});

test('a browser whose code nobody approved in time stays out', async () => {
  const backend = await start();
  const { token, outcome } = await showSignInCode(backend);
  const request = signedIn(backend);

  // Puts the time three minutes ahead and holds it there. This reaches the backend because it runs
  // in the same process as the test. The phone's own token is still valid then, so the answer is a
  // 410 for the code and not a 401.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 60_000);
  const answer = await request('/v1/users/auth/qr/verify/', { token });
  const seen = await outcome();
  // Restored before the expectations, so that a failing one does not leave the wrong time to later
  // tests.
  clock.mockRestore();
  expect(answer).toMatchObject({ status: 410, body: { error_code: 'INVALID_TOKEN' } });
  expect(seen).toEqual({ status: 'expired' });
});

describe('push messages', () => {
  const pushToken = 'device-0123456789abcdef';
  // The avatar is a path without a host. It goes out with the backend's address in front, as the
  // first load shows.
  const message = { messageId: 'm', sentTime: 1, data: { sender_avatar: '/media/a.webp' } };

  // Both tests register the same device token; the account comes from whoever sends the form.
  function registration() {
    const form = new FormData();
    form.set('fcm_token', pushToken);
    form.set('app_instance_id', 'instance');
    return form;
  }

  test('wait for the next load, then arrive as they are sent', async () => {
    const backend = await start();
    const { pushMessages } = backend.deps;
    await signedIn(backend)('/v1/users/register-fcm/', registration());
    const [device] = pushMessages.devices();
    expect(device?.pushToken).toBe(pushToken);

    pushMessages.send(pushToken, message);
    const load = async () =>
      (await fetch(`${backend.url}/v1/push/messages/?token=${pushToken}`)).json();
    expect(await load()).toEqual({
      messages: [{ ...message, data: { sender_avatar: `${backend.url}/media/a.webp` } }],
    });
    // Loading takes the messages out of the queue, so each one arrives once.
    expect(await load()).toEqual({ messages: [] });

    // fetch resolves when the headers are there, so the stream is open before the next message is
    // sent. That message goes out at once instead of waiting for a load.
    const stream = await fetch(`${backend.url}/v1/push/stream/?token=${pushToken}`);
    pushMessages.send(pushToken, { ...message, messageId: 'live' });
    const reader = stream.body?.getReader();
    const { value } = (await reader?.read()) ?? {};
    // The form of a server-sent event: "data: ", the message as JSON on one line, and an empty
    // line to end it.
    expect(new TextDecoder().decode(value)).toMatch(/^data: \{"messageId":"live".*\n\n$/);
    // Ends the connection, which would otherwise still be open when afterEach closes the backend.
    await reader?.cancel();
  });

  test('of one account never reach the next one on the same device', async () => {
    const backend = await start();
    await signedIn(backend, 'first')('/v1/users/register-fcm/', registration());
    backend.deps.pushMessages.send(pushToken, message);
    // The same device changes hands while a message for the first account is still waiting.
    // Registering the second account has to drop it.
    await signedIn(backend, 'second')('/v1/users/register-fcm/', registration());
    expect(backend.deps.pushMessages.take(pushToken)).toEqual([]);
  });
});

describe('the app on the same address', () => {
  test('comes compressed, keeps hashed files for good and opens at any address', async () => {
    const staticDir = temporaryFolder();
    // The long hexadecimal part marks a name that changes with the content, which is why this file
    // may be cached as immutable.
    const script = 'entry-0123456789abcdef0123456789abcdef.js';
    mkdirSync(path.join(staticDir, 'assets'));
    writeFileSync(path.join(staticDir, 'index.html'), '<title>Mirelo</title>');
    // Ten characters a thousand times: the 10 000 that are expected below, once fetch has unpacked
    // the answer.
    writeFileSync(path.join(staticDir, script), 'let x = 1;'.repeat(1000));
    writeFileSync(path.join(staticDir, 'assets', 'logo.png'), 'png');
    // Lies beside the static folder, where the address with ".." in the loop below would lead.
    writeFileSync(path.join(staticDir, '..', 'outside.txt'), 'secret');
    const { url } = await start({ staticDir });

    const answer = await fetch(`${url}/${script}`, { headers: { 'Accept-Encoding': 'br, gzip' } });
    expect(answer.headers.get('content-encoding')).toBe('br');
    expect(answer.headers.get('cache-control')).toContain('immutable');
    expect(await answer.text()).toHaveLength(10_000);

    // There is no such file, so the app's page comes back and the app can open the chat itself.
    // The page is marked no-cache because its name stays the same when its content changes; the
    // ETag then saves sending it again.
    const page = await fetch(`${url}/chat/meera-stargazer`);
    expect(await page.text()).toBe('<title>Mirelo</title>');
    expect(page.headers.get('cache-control')).toBe('no-cache');
    const etag = page.headers.get('etag') ?? '';
    expect((await fetch(url, { headers: { 'If-None-Match': etag } })).status).toBe(304);

    expect((await fetch(`${url}/assets/logo.png`)).headers.get('content-type')).toBe('image/png');
    // A missing picture has to be a 404. With the app's page in its place, the browser would get
    // HTML for an image.
    expect((await fetch(`${url}/assets/missing.png`)).status).toBe(404);
    const overlong = 'x'.repeat(300);
    // The slash is written as %2f because fetch would otherwise resolve the ".." before sending.
    // The other addresses make the file system itself complain, about a file used as a folder and
    // about a name of 300 characters, and these errors have to end as a 404 too.
    for (const nowhere of ['..%2foutside.txt', 'index.html/x', overlong, `media/${overlong}`]) {
      expect([nowhere, (await fetch(`${url}/${nowhere}`)).status]).toEqual([nowhere, 404]);
    }
  });

  test('comes from the Metro server in development, hot reload included', async () => {
    // Answers with the address that it was asked for, so the test can see that path and query are
    // passed on unchanged.
    const devServer = createServer((request, response) => response.end(`metro ${request.url}`));
    // Node leaves an upgrade to this handler, so it writes the 101 answer by hand. Piping the
    // socket into itself then sends back whatever arrives.
    devServer.on('upgrade', (_request, socket) => {
      socket.write('HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: x\r\n\r\n');
      socket.pipe(socket);
    });
    // Port 0 lets the system pick a free one, which is read from address() afterwards.
    await new Promise<void>((listening) => devServer.listen(0, '127.0.0.1', listening));
    // Added before the backend is started, so it is closed after it.
    open.push(devServer);
    const { port } = devServer.address() as AddressInfo;
    const backend = await start({ devServerUrl: `http://127.0.0.1:${port}` });

    expect(await (await fetch(`${backend.url}/app.bundle?dev=true`)).text()).toBe(
      'metro /app.bundle?dev=true',
    );
    // The backend's own calls must not go to the development server, which would answer with plain
    // text.
    expect((await fetch(`${backend.url}/v1/config/pre-app/`)).headers.get('content-type')).toMatch(
      'application/json',
    );
    expect(await echoOverUpgrade(backend.port)).toBe('hot');
  });
});

test('a taken port is told in one line', async () => {
  // The first backend holds its port until afterEach, so the second one cannot have it.
  const { port } = await start();
  await expect(createBackend({ port })).rejects.toThrow(
    `Port ${port} is taken: stop what uses it, or choose another port.`,
  );
});

/**
 * Uses Node's own request because fetch cannot switch protocols. It resolves with the first data
 * that comes back, which is "hot" if the upgrade is passed through in both directions.
 */
function echoOverUpgrade(port: number): Promise<string> {
  return new Promise((resolve, reject) => {
    const upgrade = request({
      port,
      host: '127.0.0.1',
      path: '/hot',
      headers: { Connection: 'Upgrade', Upgrade: 'x' },
    });
    upgrade.on('upgrade', (_answer, socket) => {
      socket.write('hot');
      socket.once('data', (data) => {
        // An upgraded socket stays open until one side ends it, so it is destroyed before the test
        // goes on.
        socket.destroy();
        resolve(data.toString());
      });
    });
    upgrade.on('error', reject);
    upgrade.end();
  });
}
