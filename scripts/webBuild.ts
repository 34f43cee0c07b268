import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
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
export const scriptsFolder = join(webBuildFolder, '_expo', 'static', 'js', 'web');

/** A release build that differs from the one that is shipped, for the bench. */
interface Variant {
  /** Of its folder in `dist`. */
  name: string;
  keepsNames?: boolean;
  /** In place of the app's own. */
  entry?: string;
  /** What it is built from besides the app's sources. */
  sources?: string[];
}

/** Builds the browser app unless its folder, which it returns, holds the build of these sources. */
export async function buildWebApp(variant?: Variant): Promise<string> {
  ensureBuildSettings();
  const folder = variant ? join(projectRoot, 'dist', variant.name) : webBuildFolder;
  const stampFile = `${folder}.stamp`;
  const stamp = fingerprint([...SOURCES, ...(variant?.sources ?? [])]);
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return folder;
  console.log('Building the browser app …');
  const flags = variant?.keepsNames ? ['--no-minify'] : [];
  await bundle('web', folder, projectRoot, flags, variant?.entry);
  if (!variant) compressFirstScripts();
  writeFileSync(stampFile, stamp);
  return folder;
}

/** Every start waits for them, so they get the seconds that the backend cannot spend on a request. */
function compressFirstScripts(): void {
  for (const file of filesUnder(webBuildFolder).filter((name) => /entry-\w+\.js$/.test(name))) {
    writeFileSync(`${file}.br`, brotliCompressSync(readFileSync(file)));
  }
}

/**
 * Runs the bundler for one platform; rejects with its output when it fails. With '--dev' it makes a
 * developer build.
 */
export async function exportApp(
  platform: 'web' | 'android' | 'ios',
  outputFolder: string,
  projectFolder = projectRoot,
  ...flags: '--dev'[]
): Promise<void> {
  ensureBuildSettings();
  await bundle(platform, outputFolder, projectFolder, flags);
}

async function bundle(
  platform: string,
  outputFolder: string,
  projectFolder: string,
  flags: string[],
  entry = '',
): Promise<void> {
  const { code, output } = await run(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', outputFolder, ...flags],
    {
      folder: projectFolder,
      settings: { CI: 'true', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', MIRELO_ENTRY: entry },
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
