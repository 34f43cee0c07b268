import { readOptions } from '../backend/options';
import { buildWebApp } from './webBuild';

/** `npm start`: builds the app and serves it. Options are the backend's own, as is their help. */
async function start(): Promise<void> {
  if (!readOptions().help) await buildWebApp();
  process.argv.push('--static', 'dist/web');
  await import('../backend/main');
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
