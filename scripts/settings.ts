import { randomBytes } from 'node:crypto';
import { appendFileSync, existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const projectRoot = join(__dirname, '..');
const settingsFile = join(projectRoot, '.env.local');

const KEY_SETTING = /^EXPO_PUBLIC_STORAGE_KEY=(.+)/m;

const readSettings = () => (existsSync(settingsFile) ? readFileSync(settingsFile, 'utf8') : '');

/** The key that a build of this checkout has. */
export function builtStorageKey(): string {
  return process.env.EXPO_PUBLIC_STORAGE_KEY ?? KEY_SETTING.exec(readSettings())?.[1] ?? '';
}

/**
 * The key of the app's encrypted store is a build setting. It is made once per checkout, in an
 * untracked file that the bundler reads too.
 */
export function ensureBuildSettings(): void {
  const settings = readSettings();
  if (KEY_SETTING.test(settings)) return;
  const lineBreak = settings && !settings.endsWith('\n') ? '\n' : '';
  appendFileSync(
    settingsFile,
    `${lineBreak}EXPO_PUBLIC_STORAGE_KEY=${randomBytes(14).toString('hex')}\n`,
    { mode: 0o600 },
  );
}
