import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { ensureBuildSettings, projectRoot } from './settings';

// The developer build: the bundler on a port of its own, and the backend in front of it, so that
// the app, its API and its socket share one address. Options are the backend's own.
void main();

async function main(): Promise<void> {
  ensureBuildSettings();
  const bundlerPort = await freePort();
  const bundler = run(
    [
      join('node_modules', 'expo', 'bin', 'cli'),
      'start',
      '--localhost',
      '--port',
      String(bundlerPort),
    ],
    { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', BROWSER: 'none' },
  );
  const backend = run([
    '--import',
    'tsx',
    join('backend', 'main.ts'),
    '--dev-server',
    `http://localhost:${bundlerPort}`,
    ...process.argv.slice(2),
  ]);
  const stop = () => {
    bundler.kill();
    backend.kill();
  };
  bundler.on('exit', stop);
  backend.on('exit', stop);
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
}

function run(args: string[], settings: Record<string, string> = {}) {
  return spawn(process.execPath, args, {
    cwd: projectRoot,
    env: { ...process.env, ...settings },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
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
