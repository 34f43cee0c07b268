/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

/**
 * `name` may be a list or hold an alias, as it goes between the braces unchanged.
 */
const fromNative = (name: string) => `import { ${name} } from 'react-native';`;

/** A pattern that no longer matches reports nothing, so each rule is shown something to refuse. */
const CASES: [file: string, source: string, isRefused: boolean][] = [
  ['theme/up.ts', "import '@/services/api/apiFetch';", true],
  ['theme/lazy.ts', "import('@/app/App');", true],
  ['values/up.ts', "import '@/config/buildConfig';", true],
  ['config/down.ts', "import '@/values/text';", false],
  ['app/helper.ts', "import '@/testing/recordingServer';", true],
  ['app/server.ts', "import '../../backend/createBackend';", true],
  ['theme/up.test.ts', "import '@/testing/recordingServer';", false],
  ['screens/chat/other.ts', "import '@/screens/home/feed';", true],
  ['screens/chat/sideways.ts', "import '../home/feed';", true],
  ['screens/chat/list/own.ts', "import '@/screens/chat/rows';", false],
  ['app/words.ts', fromNative('View, Text as Words'), true],
  ['app/touch.ts', fromNative('TouchableOpacity'), true],
  ['components/text/Text.tsx', fromNative('Text'), false],
  ['app/modal.ts', fromNative('Modal'), true],
  ['app/keys.ts', fromNative('Keyboard'), true],
  ['platform/feedback/systemToast.android.ts', fromNative('ToastAndroid'), false],
  ['app/film.ts', "import 'expo-video';", true],
  ['app/moving.tsx', '<Animated.Text />;', true],
  ['app/label.tsx', '<View accessibilityLabel="Close" />;', true],
  ['app/state.tsx', '<View accessibilityState={state} />;', true],
  ['app/drawing.tsx', '<Svg accessibilityLabel="Logo" />;', false],
  ['app/displaced.ts', "import 'react';\n('worklet');", true],
];

// Writes every case as a real file, lints them all in one run and compares the files reported with
// those marked as refused.
test('the rules in lint/ refuse what they should, and nothing else', () => {
  // A folder outside the project keeps the cases away from its own sources.
  const folder = mkdtempSync(join(tmpdir(), 'mirelo-lint-'));
  try {
    // Both keep their places relative to each other, as in the project.
    for (const name of ['biome.json', 'lint']) {
      cpSync(join(__dirname, '..', name), join(folder, name), { recursive: true });
    }
    for (const [file, source] of CASES) {
      // The case's path matters as much as its source, since the same import may be allowed in one
      // folder and refused in another. Each path must be used once, or a later case would
      // overwrite an earlier one.
      const path = join(folder, 'src', file);
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, source);
    }
    const biome = require.resolve('@biomejs/biome/bin/biome');
    // The folder is no repository, so version control is off. The github reporter writes the title
    // and file that the pattern below reads, and without a limit no finding is dropped.
    const flags = ['--vcs-enabled=false', '--reporter=github', '--max-diagnostics=none'];
    // The exit status is not looked at, because refusals are expected here; the output decides.
    const { stdout } = spawnSync(process.execPath, [biome, 'lint', ...flags], {
      cwd: folder,
      encoding: 'utf8',
    });

    // Takes findings of plugins alone, so Biome's built-in rules do not count, and captures the
    // path after src/, such as theme/up.ts.
    const refused = [...stdout.matchAll(/title=plugin,file=[^,]*src\/([^,]+),/g)];
    const expected = CASES.filter(([, , isRefused]) => isRefused);
    // Sorted, as the order of reports does not matter. Repeats do: a refused case must cause
    // exactly one finding.
    expect(refused.map(([, file]) => file).sort()).toEqual(expected.map(([file]) => file).sort());
  } finally {
    // Runs after a failed expectation as well, so no folder is left behind.
    rmSync(folder, { recursive: true });
  }
});
