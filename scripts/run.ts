import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { projectRoot } from './settings';

export interface Ended {
  /** Null when a signal ended the tool. */
  code: number | null;
  output: string;
}

/** Runs a tool of node_modules to its end and collects what it says. */
export function run(
  tool: string,
  args: string[],
  {
    folder = projectRoot,
    settings = {},
  }: { folder?: string; settings?: Record<string, string> } = {},
): Promise<Ended> {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, [join(projectRoot, 'node_modules', tool), ...args], {
      cwd: folder,
      env: { ...process.env, ...settings },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = (chunk: Buffer) => {
      output += chunk;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => resolve({ code, output }));
  });
}
