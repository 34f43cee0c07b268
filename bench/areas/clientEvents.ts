import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'esbuild';
import { projectRoot } from '../../scripts/settings';

const bundle = join(projectRoot, 'node_modules', '.cache', 'mirelo', 'clientEventsBench.cjs');

/** What recording and leasing cost, measured with the app's own code on a real SQLite file. */
export async function run(): Promise<void> {
  await build({
    entryPoints: [join(__dirname, 'clientEvents', 'inApp.ts')],
    outfile: bundle,
    bundle: true,
    platform: 'node',
    external: ['better-sqlite3'],
    // Node takes the place of the browser, with files for its databases.
    resolveExtensions: ['.node.ts', '.web.ts', '.web.js', '.ts', '.tsx', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    define: {
      __DEV__: 'false',
      'process.env.EXPO_PUBLIC_STORAGE_KEY': '"key-of-the-stores-in-the-bench"',
    },
    logLevel: 'error',
  });
  const inApp = require(bundle) as typeof import('./clientEvents/inApp');
  process.env.DATABASE_DIRECTORY = mkdtempSync(join(tmpdir(), 'mirelo-bench-'));
  inApp.run();
  rmSync(process.env.DATABASE_DIRECTORY, { recursive: true });
}
