import { type ChildProcess, spawn } from 'node:child_process';
import { projectRoot } from './settings';

/** Runs a program of Node's beside this one, with the same output. */
export function start(args: string[], settings: Record<string, string> = {}): ChildProcess {
  return spawn(process.execPath, args, {
    cwd: projectRoot,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...settings },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
}

/** When one of them ends, or this program is told to, all do. A failure of the first is that of all. */
export function endTogether(...programs: ChildProcess[]): void {
  const stop = (code: number | null) => {
    process.exitCode ??= code ?? 0;
    for (const program of programs) program.kill();
  };
  for (const program of programs) program.on('exit', stop);
  process.on('SIGINT', () => stop(0));
  process.on('SIGTERM', () => stop(0));
}
