/** @jest-environment node */
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { dependencies } from '../package.json';
import { run } from './run';
import { projectRoot } from './settings';

// Libraries and their plug-ins ask for permissions by themselves. What a new one adds shows here.

const MANIFEST = 'src/main/AndroidManifest.xml';
/**
 * Each run gets a folder of its own, so the prebuild writes its native projects here and leaves
 * the checkout alone.
 */
const folder = mkdtempSync(join(tmpdir(), 'mirelo-prebuild-'));

beforeAll(async () => {
  for (const name of ['app.json', 'package.json', 'src/assets/app']) {
    cpSync(join(projectRoot, name), join(folder, name), { recursive: true });
  }
  // A link is enough, since the copied package.json and app.json find their packages and plug-ins
  // through it.
  symlinkSync(join(projectRoot, 'node_modules'), join(folder, 'node_modules'));
  const { code, output } = await run('expo/bin/cli', ['prebuild', '--no-install'], {
    folder,
    settings: { CI: 'true', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  // `run` resolves whatever the exit code is, so a failed prebuild has to be thrown here, with the
  // tool's output as the message. A null code, after a signal, counts as failed too.
  if (code !== 0) throw new Error(output);
}, 300_000);

// Removal takes away the link to node_modules itself and does not follow it, so the installed
// packages stay.
afterAll(() => rmSync(folder, { recursive: true, force: true }));

test('the Android app asks for what it uses and nothing else', () => {
  // The generated manifest is read beside those of the direct dependencies. A dependency without
  // an Android manifest drops out at `existsSync`.
  const requests = [
    join(folder, 'android/app', MANIFEST),
    ...Object.keys(dependencies).map((name) =>
      join(projectRoot, 'node_modules', name, 'android', MANIFEST),
    ),
  ]
    .filter(existsSync)
    .flatMap((file) => readFileSync(file, 'utf8').match(/<uses-permission[^>]+>/g) ?? []);
  // Only the word after "permission." counts, so `android.permission.CAMERA` gives CAMERA. A
  // request without that part gives undefined, which the expected set lacks, so the test fails.
  const nameOf = (request: string) => request.match(/permission\.(\w+)/)?.[1];
  // A "remove" entry in one manifest cancels that name in all of them, its own line included.
  const removed = requests.filter((request) => request.includes('"remove"')).map(nameOf);

  expect(new Set(requests.map(nameOf).filter((name) => !removed.includes(name)))).toEqual(
    new Set([
      ...['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE'],
      ...['RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS'],
      ...['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
      ...['POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED', 'WAKE_LOCK', 'VIBRATE'],
      // A narration goes on in the background.
      ...['FOREGROUND_SERVICE', 'FOREGROUND_SERVICE_MEDIA_PLAYBACK'],
      'AD_ID',
    ]),
  );
});

test('the iOS app says in its own words why it asks', () => {
  const info = readFileSync(join(folder, 'ios/Mirelo/Info.plist'), 'utf8');
  const usages = info.matchAll(/<key>NS(\w+)UsageDescription<\/key>\s*<string>([^<]*)/g);

  // `toEqual` compares the whole object, so a usage text that a library adds fails as surely as
  // one that is missing.
  expect(Object.fromEntries([...usages].map(([, facility, text]) => [facility, text]))).toEqual({
    Camera: expect.stringContaining('take a photo'),
    Microphone: expect.stringContaining('voice messages'),
    PhotoLibrary: expect.stringContaining('avatar'),
    SpeechRecognition: expect.stringContaining('dictate'),
  });
});
