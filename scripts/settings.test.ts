/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { projectRoot } from './settings';

test('every setting of a build stands in the table', () => {
  const source = join(projectRoot, 'src');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' });
  // Files are searched as plain text, so a name in a comment or a test under src counts too.
  const named = files
    .filter((file) => /\.[jt]sx?$/.test(file))
    .flatMap(
      (file) => readFileSync(join(source, file), 'utf8').match(/EXPO_PUBLIC_[A-Z_]+/g) ?? [],
    );
  const table = readFileSync(join(projectRoot, 'docs/trying-things.md'), 'utf8');
  // The backquotes make the match exact: a row for a longer name does not cover a shorter one that
  // it begins with. A failure lists the missing names.
  expect([...new Set(named)].filter((name) => !table.includes(`\`${name}\``))).toEqual([]);
});
