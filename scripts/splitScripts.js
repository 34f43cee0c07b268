const { createHash } = require('node:crypto');
const { basename } = require('node:path');
const { planScripts } = require('./planScripts');

const FOLDER = '_expo/static/js/web';
/** The global in which the first script says where the others are. */
const ADDRESSES = '__lazyScripts';

/**
 * A browser compiles a function at its first call, on the page's thread. A script that begins with
 * this it compiles whole, on another thread, while it arrives.
 */
const COMPILE_WHOLE = '//# allFunctionsCalledOnLoad';
/**
 * What the first screen waits for, and what every screen is drawn with. They are in a small script of
 * their own, which is compiled first, and run while the browser still compiles the others.
 */
const RUN_AHEAD =
  /\/(src\/app\/ahead\.ts|react-dom\/client\.js|react-native-web\/dist\/exports\/(AppRegistry|Image|Text)\/index\.js)$/;
/** So many scripts with the rest of the start are compiled side by side. More would compress worse. */
const COMPILED_PARTS = 3;
/** The lazy script that is fetched ahead of its use. */
const FETCHED_AHEAD = 'SignedInStart.tsx';

/**
 * Splits the browser's release build our way (see `planScripts`). The bundler would put all that any
 * two lazy screens share into one script, and make the first screen wait for it.
 */
function withSplitScripts(serializer) {
  const split = async (entryFile, preModules, graph, options) => {
    const output = await serializer(entryFile, preModules, graph, options);
    const isBrowserRelease = graph.transformOptions.platform === 'web' && !options.dev;
    // Source maps only fit the bundler's own scripts.
    if (!isBrowserRelease || options.serializerOptions?.includeSourceMaps) return output;

    const { artifacts, assets } = typeof output === 'string' ? JSON.parse(output) : output;
    const scripts = writeScripts(entryFile, preModules, graph.dependencies, options);
    const result = {
      artifacts: [...scripts, ...artifacts.filter(({ type }) => type !== 'js')],
      assets,
    };
    return typeof output === 'string' ? JSON.stringify(result) : result;
  };
  return Object.assign(split, serializer);
}

function writeScripts(
  entryFile,
  preModules,
  modules,
  { createModuleId, runBeforeMainModule, getRunModuleStatement },
) {
  const importsAt = (path) => importsOf(modules.get(path));
  const plan = planScripts(entryFile, importsAt);
  const define = (paths) => paths.map((path) => definition(modules.get(path), createModuleId));

  const lazy = [...plan]
    .filter(([root, paths]) => root !== entryFile && paths.length > 0)
    .map(([root, paths]) => {
      // Of a library much is never called, and a screen shows at once most that it has.
      const hints = root.includes('node_modules') ? [] : [COMPILE_WHOLE];
      return script(root, [...hints, ...define(paths)], true);
    });
  const addresses = lazy.map(({ originFilename, filename }) => [
    createModuleId(originFilename),
    `/${filename}`,
  ]);

  const signedIn = lazy.find(({ originFilename }) => basename(originFilename) === FETCHED_AHEAD);
  const run = (paths) => paths.map((path) => getRunModuleStatement(createModuleId(path), ''));
  const started = [...runBeforeMainModule.filter((path) => modules.has(path)), entryFile];
  const first = script(entryFile, [
    `var ${ADDRESSES}=${JSON.stringify(Object.fromEntries(addresses))};`,
    ...preModules.map(codeOf),
    preloadOnceSignedIn(signedIn),
    // Once all parts have run, and below no script's top level: an exception, even a caught one,
    // has the browser parse all that is on the stack again.
    "addEventListener('DOMContentLoaded',()=>{",
    ...run(started),
    '});',
  ]);
  const { roots, ahead, rest } = splitAhead(plan.get(entryFile), importsAt);
  const parts = [
    // Here, too, below no script's top level.
    [...define(ahead), 'queueMicrotask(()=>{', ...run(roots), '});'],
    ...inEqualParts(define(rest), COMPILED_PARTS),
  ].map((part) => script(entryFile, [COMPILE_WHOLE, ...part], false, [first.filename]));
  return [first, ...parts, ...lazy];
}

/** Sets the modules that run ahead, with all that they import, apart from the rest of the start. */
function splitAhead(paths, importsAt) {
  const roots = paths.filter((path) => RUN_AHEAD.test(path));
  const ahead = new Set(roots.flatMap((path) => planScripts(path, importsAt).get(path)));
  return { roots, ahead: [...ahead], rest: paths.filter((path) => !ahead.has(path)) };
}

/** Whoever has signed in here needs it: it travels while the first scripts run. */
function preloadOnceSignedIn({ filename }) {
  const isKnown = "Object.keys(localStorage).some((key)=>key.startsWith('identity-provider/'))";
  const link = `{rel:'preload',as:'script',href:'/${filename}'}`;
  const load = `document.head.append(Object.assign(document.createElement('link'),${link}))`;
  // A browser can refuse its storage.
  return `try{if(${isKnown})${load}}catch{}`;
}

function inEqualParts(lines, count) {
  const total = lines.reduce((sum, { length }) => sum + length, 0);
  const parts = Array.from({ length: count }, () => []);
  let before = 0;
  for (const line of lines) {
    parts[Math.floor(((before + line.length / 2) / total) * count)].push(line);
    before += line.length;
  }
  return parts;
}

function importsOf(module) {
  return [...module.dependencies.values()]
    .filter(({ absolutePath }) => absolutePath)
    .map(({ absolutePath, data }) => ({
      path: absolutePath,
      isLazy: Boolean(data.data.asyncType),
    }));
}

/** A module's code is a call that still lacks its last two arguments: its id and those it imports. */
function definition(module, createModuleId) {
  const ids = [...module.dependencies.values()].map(({ absolutePath }) =>
    absolutePath ? createModuleId(absolutePath) : null,
  );
  const imports = importsOf(module).some(({ isLazy }) => isLazy)
    ? `{...${JSON.stringify(ids)},paths:${ADDRESSES}}`
    : JSON.stringify(ids);
  const code = codeOf(module);
  return `${code.slice(0, code.lastIndexOf(')'))},${createModuleId(module.path)},${imports});`;
}

function codeOf(module) {
  return module.output.find(({ type }) => type.startsWith('js/')).data.code;
}

function script(root, lines, isAsync = false, requires = []) {
  const source = lines.join('\n');
  const hash = createHash('md5').update(source).digest('hex');
  const filename = `${FOLDER}/${basename(root).split('.')[0]}-${hash}.js`;
  return {
    type: 'js',
    filename,
    originFilename: root,
    source,
    metadata: { isAsync, requires },
  };
}

module.exports = { withSplitScripts };
