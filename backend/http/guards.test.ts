/** @jest-environment node */
import { type Backend, createBackend } from '../createBackend';
import { invitation } from './invitation';

const lines: string[] = [];
let backend: Backend;
beforeAll(async () => {
  backend = await createBackend({ log: (line) => lines.push(line) });
});
afterAll(() => backend.close());

test('what a stranger calls can neither steer the terminal nor forge a line', async () => {
  // The path carries an escape sequence that clears the screen, the control U+009B, the direction
  // override U+202E and a line break. In the log each has to appear as visible text, so that "Text
  // message" stays on the line of its call.
  await fetch(`${backend.url}/v1/%1b%5b2J%c2%9b%e2%80%ae%0aText%20message`);
  expect(lines.at(-1)).toMatch(/^GET \/v1\/\\u\{1b\}\[2J\\u\{9b\}\\u\{202e\}\\nText message 404 /);
});

test.each(['/faq', '/web-studio', '/web-sign-in', '/v1/config/app/', '/media/nothing', '/nowhere'])(
  'only our own pages can frame %s',
  async (path) => {
    const { headers } = await fetch(backend.url + path);
    expect(headers.get('x-frame-options')).toBe('SAMEORIGIN');
  },
);

test('a call can have 1 MB, and only an upload more', async () => {
  const token = backend.deps.tokens.issueIdToken('uid');
  const post = async (path: string, body: FormData | string) => {
    const headers = { Authorization: `Bearer ${token}` };
    const { status } = await fetch(backend.url + path, { method: 'POST', headers, body });
    return status;
  };
  // Four bytes that mark an Ogg file, then 2 MiB of zeros: well over the usual limit, yet
  // recognizable as sound for the upload route.
  const sound = Buffer.concat([Buffer.from('OggS'), Buffer.alloc(2 ** 21)]);
  const upload = new FormData();
  upload.set('raw_file', new Blob([sound]));
  expect(await post('/v1/bots/upload-media-file/', upload)).toBe(200);
  expect(await post('/v1/users/register-fcm/', upload)).toBe(413);
  // The text alone is 1,048,576 characters, and the JSON around it adds 15, so this body lies just
  // above 1 MiB.
  expect(await post('/v1/users/language/', JSON.stringify({ language: 'x'.repeat(2 ** 20) }))).toBe(
    413,
  );
});

describe('what a host opens', () => {
  const on = (address: string, internal = false) => ({
    address,
    internal,
    family: 'IPv4' as const,
    netmask: '',
    mac: '',
    cidr: null,
  });
  // Made-up interfaces keep the result independent of the network of the machine that runs the
  // test.
  const interfaces = { lo: [on('127.0.0.1', true)], wlan: [on('192.168.1.20')] };
  const told = (host: string, hasSource = false) =>
    invitation({ host, port: 4100, hasSource }, interfaces).join('\n');

  test.each(['127.0.0.1', 'localhost', '::1'])('%s opens nothing', (host) => {
    expect(told(host)).toBe('');
  });

  test('the network learns of its address and its risk', () => {
    // The pattern is tied to the end of the text, so it also proves that no line about the source
    // follows.
    expect(told('0.0.0.0')).toMatch(
      /http:\/\/192\.168\.1\.20:4100\nEverybody in this network can sign in as any sample account\.$/,
    );
    // A host with a name is told as it stands, without a look at the interfaces.
    expect(told('desk.local', true)).toMatch(/desk\.local:4100\n.*\n.*source/);
  });
});
