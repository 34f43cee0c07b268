import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './run';
import { ensureBuildSettings, projectRoot } from './settings';

const SOURCES = [
  'src',
  'public',
  'app.json',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'scripts/splitScripts.js',
  'scripts/planScripts.js',
  '.env.local',
];

export const webBuildFolder = join(projectRoot, 'dist', 'web');
const stampFile = join(projectRoot, 'dist', 'web.stamp');

/** Builds the browser app unless the folder already holds the build of these sources. */
export async function buildWebApp(): Promise<void> {
  ensureBuildSettings();
  const stamp = fingerprint(SOURCES);
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return;
  console.log('Building the browser app …');
  await exportApp('web', webBuildFolder);
  writeFileSync(stampFile, stamp);
}

/**
 * Runs the bundler for one platform; rejects with its output when it fails. With '--dev' it makes a
 * developer build.
 */
export async function exportApp(
  platform: 'web' | 'android',
  outputFolder: string,
  projectFolder = projectRoot,
  ...flags: '--dev'[]
): Promise<void> {
  ensureBuildSettings();
  const { code, output } = await run(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', outputFolder, ...flags],
    {
      folder: projectFolder,
      settings: { CI: 'true', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    },
  );
  if (code !== 0) throw new Error(`The ${platform} build failed.\n${output}`);
}

function fingerprint(paths: string[]): string {
  const hash = createHash('sha256');
  for (const file of paths.flatMap((path) => filesUnder(join(projectRoot, path)))) {
    hash.update(file).update('\0').update(readFileSync(file));
  }
  return hash.digest('hex');
}

function filesUnder(path: string): string[] {
  if (!existsSync(path)) return [];
  if (!isFolder(path)) return [path];
  return readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

function isFolder(path: string): boolean {
  return statSync(path).isDirectory();
}
