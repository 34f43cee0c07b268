/** @jest-environment node */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import type { User } from '../users/users';

/**
 * A real picture, as the upload refuses markup with 415. The Blob names no type, so the
 * `image/jpeg` expected further down cannot stem from the upload itself.
 */
const JPEG = new Blob([
  readFileSync(path.join(__dirname, '../content/media/tips/three-moves.jpg')),
]);

/**
 * One backend serves all tests here, so what a test changes, such as the writer's avatar, is still
 * there for the next.
 */
let backend: Backend;
let writer: User;
let reader: User;
beforeAll(async () => {
  // Without options it takes a free port and an in-memory database, so test files can run side by
  // side.
  backend = await createBackend();
  writer = sampleUser(backend.deps, 'staff');
  reader = sampleUser(backend.deps, 'kabir');
});
afterAll(() => backend.close());
// Gives back the real `Date.now` after the case with the old signature. Otherwise later tokens
// would be issued at the mocked time.
afterEach(() => jest.restoreAllMocks());

/**
 * Signs in by uid alone, so a test needs no full user. A body makes the call a POST; without one
 * `JSON.stringify` returns undefined and the GET goes out bare, as `fetch` demands.
 */
function call({ uid }: { uid: string }, path: string, body?: object) {
  const token = backend.deps.tokens.issueIdToken(uid, { profile: {}, lifetimeSeconds: 3600 });
  return fetch(backend.url + path, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
}
const read = async (user: User, path: string) => (await call(user, path)).json();
/**
 * `change` is spread last and may replace the defaults, as the empty `full_name` does below.
 */
const changeProfile = (user: { uid: string }, change: object) =>
  call(user, '/v1.1/users/onboarding/', { full_name: '.', gender: '', ...change });

describe('a creator', () => {
  test('shows others the published stories only, whatever they ask for', async () => {
    const drafts = `/v1/users/${writer.uid}/bots/?status=draft`;
    const statuses = async (user: User) =>
      (await read(user, drafts)).items.map(({ status }: { status: string }) => status);
    // The same address gives the writer two drafts and the reader the four live stories.
    expect(await statuses(writer)).toEqual(['draft', 'draft']);
    expect(await statuses(reader)).toEqual(['live', 'live', 'live', 'live']);

    const seen = await read(reader, `/v1/users/${writer.uid}/detail/`);
    expect(seen).toMatchObject({ is_notify_enabled: false, user_doc: { n_bots: 4 } });
    // Searches the whole answer as text, so a telling word fails the test however deep it is
    // nested.
    expect(JSON.stringify(seen)).not.toMatch(/draft|private|email/i);
  });

  test('is oneself by the real uuid too, with the counts of the configuration', async () => {
    const detail = await read(writer, `/v1/users/${writer.uid}/detail/`);
    expect(detail).not.toHaveProperty('is_notify_enabled');
    // The 8 are 4 live, 2 private and 2 drafts, where others are told of 4.
    expect(detail.user_doc).toMatchObject({ n_bots: 8, n_draft_bots: 2 });
    expect((await read(writer, '/v1/config/app/')).user).toMatchObject(detail.user_doc);
  });

  // The reader is signed in, so these refusals come from the handlers. `creator-dev` has to exist:
  // the creator is looked up before `is_active` is checked, and an unknown one would give 404.
  test.each([
    ['/v1/users/nobody/detail/', undefined, 404],
    ['/v1/users/me/bots/?page=0', undefined, 400],
    ['/v1/users/me/notify/', { is_active: true }, 400],
    ['/v1/users/creator-dev/notify/', { is_active: 'yes' }, 400],
  ])('refuses %s', async (path, body, status) => {
    expect((await call(reader, path, body)).status).toBe(status);
  });

  test('without a name can edit the rest of the profile', async () => {
    const edit = { full_name: '', age: 30 };
    // The outcome hangs on who asks: the nameless creator may leave the name empty, the reader may
    // not.
    expect((await changeProfile({ uid: 'creator-nameless' }, edit)).status).toBe(200);
    expect((await changeProfile(reader, edit)).status).toBe(400);
  });
});

describe('an avatar', () => {
  type Fields = Record<string, string>;
  // The file name contains a step out of its folder, so each test with a form covers such a name
  // too.
  const signedForm = (user: User) => read(user, '/v1/users/avatar/upload-url/?filename=../x.jpg');
  // Appends the parts in the order of the object's keys, which the case with a field after the
  // file relies on.
  async function post(url: string, parts: Record<string, string | Blob>) {
    const body = new FormData();
    for (const [name, value] of Object.entries(parts)) body.append(name, value);
    return (await fetch(url, { method: 'POST', body })).status;
  }

  test('is uploaded once, and serves its owner alone', async () => {
    const { upload_presigned_url: form, s3_key, avatar } = await signedForm(writer);
    // The key is reserved by now, but nothing has been uploaded under it.
    expect((await changeProfile(writer, { avatar: s3_key })).status).toBe(400);
    expect(await post(form.url, { ...form.fields, file: JPEG })).toBe(204);
    // The unchanged form is refused the second time: it is good for one upload.
    expect(await post(form.url, { ...form.fields, file: JPEG })).toBe(403);

    // The file exists now, yet its key is of no use to anybody but the writer.
    expect((await changeProfile(reader, { avatar: s3_key })).status).toBe(400);
    expect((await changeProfile(reader, { avatar: 'https://else.example/a' })).status).toBe(400);
    const { user } = await (await changeProfile(writer, { avatar: s3_key })).json();
    // The address handed out along with the form is the one the picture ends up at.
    expect(user.avatar).toBe(avatar);
    expect((await fetch(avatar)).headers.get('content-type')).toBe('image/jpeg');
  });

  // Each case builds its parts from validly signed fields. In an object literal the later key
  // wins, so `expires` or `key` after the spread replaces the signed value.
  test.each<[string, number, (fields: Fields) => Record<string, string | Blob>]>([
    ['a field after the file', 400, (fields) => ({ file: JPEG, ...fields })],
    ['a later end', 403, (fields) => ({ ...fields, expires: '9999999999999', file: JPEG })],
    [
      "somebody else's key",
      403,
      (fields) => ({ ...fields, key: backend.deps.files.reserve(1, 'picture'), file: JPEG }),
    ],
    ['no picture', 415, (fields) => ({ ...fields, file: new Blob(['<svg onload="x"/>']) })],
    [
      'an old signature',
      403,
      (fields) => {
        // One millisecond past the end. The form was fetched before this runs, so only the upload
        // sees the later time.
        jest.spyOn(Date, 'now').mockReturnValue(Number(fields.expires) + 1);
        return { ...fields, file: JPEG };
      },
    ],
  ])('is refused with %s', async (_case, status, partsOf) => {
    const { url, fields } = (await signedForm(reader)).upload_presigned_url;
    expect(await post(url, partsOf(fields))).toBe(status);
  });
});
