/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { createContext, Script } from 'node:vm';
import { parseSync, types } from '@babel/core';
import { isSlugOf } from '../backend/bots/catalogue';
import { answer } from '../backend/chat/answering/answer';
import { FIRST_STATE } from '../backend/chat/answering/state';
import { asks } from '../backend/chat/hearing/asks';
import { formOf } from '../backend/chat/hearing/forms';
import { withoutDeclined } from '../backend/chat/hearing/words';
import { OWN_SCRIPTS } from '../backend/content/scripts/scripts';
import { drawFor } from '../backend/content/scripts/studio/drawn';
import { studioStory } from '../backend/content/scripts/studio/studioStory';
import { parseMarkdown } from '../src/components/markdown/parseMarkdown';

/* Whoever sends a text may have made it to be slow. Every pattern of the project is tried here. */

const ROOT = path.join(__dirname, '..');
const LENGTH = 20_000;
/** Far above what a pattern takes whose time grows with the length only. */
const SLOW_MS = 100;

/** What these meet is short by then, or our own. */
const SHELTERED: readonly (readonly [file: string, why: string])[] = [
  ['backend/content/art/', 'is run by hand'],
  ['src/screens/bot-profile/comments/engine/cachedProfile.ts', 'meets a safe integer'],
  ['src/services/clientEvents/database.ts', 'meets a folder of this device'],
];

/** Patterns that are put together at run time or belong to a package are tried by what uses them. */
const BUILT: Readonly<Record<string, (text: string) => unknown>> = {
  'backend/bots/catalogue.ts': (text) => isSlugOf(text, 'a'),
  'backend/chat/answering/replies.ts': talkToMeera,
  'backend/chat/hearing/asks.ts': (text) => asks(text),
  'backend/chat/hearing/forms.ts': (text) => formOf(text, true),
  'backend/chat/hearing/words.ts': (text) => withoutDeclined(text),
  'backend/content/scripts/studio/authorsWords.ts': (text) =>
    studioStory(drawFor({ id: 1, name: 'A', tagline: '', tags: [], opening: text, prompt: text })),
};
/** What is written to a character passes through many hands. */
function talkToMeera(text: string) {
  const input = { kind: 'lines', lines: [text], isAfterAbsence: false } as const;
  const meera = OWN_SCRIPTS.get('meera-stargazer');
  return meera && answer(meera, FIRST_STATE, input, { name: 'Asha', bot: 'Meera' });
}
const PACKAGED = {
  marked(text: string) {
    try {
      parseMarkdown(text);
    } catch {
      // Lists in thousands of lists: the view then shows the text as it is written.
    }
  },
};
/** On a busy machine. What grows with the square of the length takes many times as long. */
const LONGEST_MS = 2000;
const PUMPS = [
  'ha',
  'Ha ',
  'a-',
  'in a ',
  'hm',
  'my ',
  'i am ',
  'i like my ',
  ' ',
  '\n',
  '- ',
  '> ',
  '1. ',
  '*a ',
  '~a',
  '[',
  '![',
  '`a',
  '<',
];

interface Pattern {
  file: string;
  source: string;
  flags: string;
}

const { literals, builtIn } = patternsIn('src', 'backend');

test('no pattern is held up by a text', () => {
  expect(literals.length).toBeGreaterThan(200);
  const slow = literals.filter((pattern) => {
    const isSheltered = SHELTERED.some(([file]) => pattern.file.startsWith(file));
    return !isSheltered && isSlow(pattern);
  });
  expect(slow).toEqual([]);
});

test('nor is one that is put together at run time', () => {
  expect([...builtIn].sort()).toEqual(Object.keys(BUILT));
  for (const [name, use] of Object.entries({ ...BUILT, ...PACKAGED, talkToMeera })) {
    // Markdown is read up to 10,000 characters.
    const texts = PUMPS.flatMap((pump) =>
      [9990, 100_000].map((length) => `${pump.repeat(length / pump.length)}x`),
    );
    const slow = texts.filter((text) => isSlowWith(() => use(text)));
    expect([name, slow.map((text) => text.slice(0, 20))]).toEqual([name, []]);
  }
});

/** A busy machine may hold up a fast call, but hardly three times. */
const isSlowWith = (call: () => void) =>
  [1, 2, 3].every(() => {
    const start = performance.now();
    call();
    return performance.now() - start > LONGEST_MS;
  });

function patternsIn(...folders: string[]) {
  const files = execFileSync('git', ['ls-files', ...folders], { cwd: ROOT, encoding: 'utf8' })
    .split('\n')
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\/testing\//.test(file));
  const literals: Pattern[] = [];
  const builtIn = new Set<string>();
  for (const file of files) {
    const tree = parseSync(readFileSync(path.join(ROOT, file), 'utf8'), {
      configFile: false,
      parserOpts: { plugins: ['typescript', ...(file.endsWith('x') ? (['jsx'] as const) : [])] },
    });
    types.traverseFast(tree, (node) => {
      if (node.type === 'RegExpLiteral') {
        literals.push({ file, source: node.pattern, flags: node.flags });
      }
      const isBuilt = node.type === 'NewExpression' || node.type === 'CallExpression';
      if (isBuilt && types.isIdentifier(node.callee, { name: 'RegExp' })) builtIn.add(file);
    });
  }
  return { literals, builtIn };
}

/** Stops what would take minutes, which a call of our own could not. */
const ATTACK = new Script(`
  pumps.some((pump) => {
    const long = pump.repeat(length / pump.length);
    return ['', 'x'].some((before) => ['x\\nx', '\\0', 'x'].some((after) => {
      const text = before + long + after;
      return [1, 2, 3].every(() => {
        const start = now();
        text.replace(pattern, '');
        return now() - start > slowMs;
      });
    }));
  });
`);

function isSlow({ source, flags }: Pattern): boolean {
  const context = createContext({
    pattern: new RegExp(source, flags.includes('g') ? flags : `${flags}g`),
    pumps: pumpsOf(source),
    length: LENGTH,
    slowMs: SLOW_MS,
    now: () => performance.now(),
  });
  try {
    return ATTACK.runInContext(context, { timeout: 10_000 });
  } catch {
    return true;
  }
}

/** What the pattern looks for, each part to be repeated: its signs and words, blanks and digits. */
function pumpsOf(source: string): string[] {
  const written = source.replace(/\\([^a-z\d])/gi, '$1');
  const signs = written.replace(/[a-z\d]/gi, '');
  const runs = written.match(/[^\\()|*+?{}^$]{2,}/g) ?? [];
  return [...new Set([...signs, ...runs, ...runs.map((run) => `${run} `), ' ', '\n', 'a', '0'])];
}
