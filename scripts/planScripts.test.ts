/**
 * Checks `planScripts` on small module graphs written as strings, without a bundler. The helper
 * `plan` turns such a graph into the `importsOf` callback, starts at the module called entry and
 * gives back one sorted line of modules per script. Sorting keeps the order of discovery out of
 * the comparison.
 */
const { planScripts } = require('./planScripts');

/** Each module with what it imports; "~" marks an `import()`. */
function plan(modules: Record<string, string>): Record<string, string> {
  const importsOf = (path: string) =>
    (modules[path]?.split(' ') ?? []).map((name) => ({
      path: name.replace('~', ''),
      isLazy: name.startsWith('~'),
    }));
  const scripts: Map<string, string[]> = planScripts('entry', importsOf);
  return Object.fromEntries([...scripts].map(([root, paths]) => [root, paths.sort().join(' ')]));
}

test('what lazy screens share stays out of the scripts before them, and what those hold is not repeated', () => {
  expect(
    plan({
      entry: 'react ~tabs',
      tabs: 'react list ~chat ~reader',
      chat: 'react list markdown',
      reader: 'markdown',
    }),
  ).toEqual({
    entry: 'entry react',
    tabs: 'list tabs',
    chat: 'chat markdown',
    reader: 'markdown reader',
  });
});

test('a script counts only on what every way to it has loaded, also when a way is found late', () => {
  // By way of chat, player is planned with list already present. Then gallery reaches it without
  // list, so player is planned again and now holds list itself.
  expect(
    plan({
      entry: '~chat ~profile',
      chat: 'list ~player',
      player: 'list ~subtitles ~chat',
      subtitles: 'list',
      profile: '~gallery',
      gallery: '~player',
    }),
  ).toMatchObject({ chat: 'chat list', player: 'list player', subtitles: 'subtitles' });
});
