/*
 * Names the components and hooks that the React Compiler leaves as they are written, and why:
 * npm run uncompiled -- [folders or files]
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { transformFileSync } from '@babel/core';
import reactCompiler, { type LoggerEvent } from 'babel-plugin-react-compiler';

const paths = process.argv.length > 2 ? process.argv.slice(2) : ['src'];
const findings = paths.flatMap(sourcesUnder).flatMap(findingsIn);
console.log(findings.join('\n') || 'Every component and hook is compiled.');

function sourcesUnder(path: string): string[] {
  const files = statSync(path).isDirectory()
    ? readdirSync(path, { recursive: true, encoding: 'utf8' }).map((name) => join(path, name))
    : [path];
  // The lookbehind drops `a.test.ts` and `a.d.ts` and keeps `a.tsx`. It applies to files named on
  // the command line too.
  return files.filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file)).sort();
}

function findingsIn(file: string): string[] {
  // A set, so that a finding logged twice for the same line is printed once.
  const found = new Set<string>();
  const logEvent = (_: unknown, event: LoggerEvent) => {
    if (event.kind === 'PipelineError') found.add(`${file}  ${event.data}`);
    if (event.kind !== 'CompileError') return;
    const place = event.detail.primaryLocation();
    const line = (typeof place === 'object' ? place : event.fnLoc)?.start.line ?? 1;
    found.add(`${file}:${line}  ${event.detail.reason}`);
  };
  // Runs only for the events that the plug-in logs, so no code is generated, and the project's own
  // Babel configuration stays out. JSX is enabled just for `.tsx`, because in a `.ts` file
  // `<T>value` is a type assertion.
  transformFileSync(file, {
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [[reactCompiler, { logger: { logEvent } }]],
  });
  return [...found];
}
