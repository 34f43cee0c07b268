import { createServer } from 'node:net';
import { ensureBuildSettings } from './settings';
import { endTogether, start } from './together';

// The developer build: the bundler on a port of its own, and the backend in front of it, so that
// the app, its API and its socket share one address. The backend begins anew when one of its files
// changes. Options are its own.
void main();

async function main(): Promise<void> {
  ensureBuildSettings();
  const bundlerPort = await freePort();
  const bundler = start(
    ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(bundlerPort)],
    { EXPO_OFFLINE: '1', BROWSER: 'none' },
  );
  const backend = start([
    'node_modules/tsx/dist/cli.mjs',
    'watch',
    '--clear-screen=false',
    'backend/main.ts',
    '--dev-server',
    `http://localhost:${bundlerPort}`,
    ...process.argv.slice(2),
  ]);
  endTogether(bundler, backend);
}

function freePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.on('error', reject);
    probe.listen(0, '127.0.0.1', () => {
      const address = probe.address();
      const port = typeof address === 'object' && address ? address.port : 0;
      probe.close(() => resolve(port));
    });
  });
}
