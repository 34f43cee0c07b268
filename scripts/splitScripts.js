const { createHash } = require('node:crypto');
const { basename } = require('node:path');
const { planScripts } = require('./planScripts');

const FOLDER = '_expo/static/js/web';
/** The global in which the first script says where the others are. */
const ADDRESSES = '__lazyScripts';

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
  const plan = planScripts(entryFile, (path) => importsOf(modules.get(path)));
  const define = (paths) => paths.map((path) => definition(modules.get(path), createModuleId));

  const lazy = [...plan]
    .filter(([root, paths]) => root !== entryFile && paths.length > 0)
    .map(([root, paths]) => script(root, define(paths), true));
  const addresses = lazy.map(({ originFilename, filename }) => [
    createModuleId(originFilename),
    `/${filename}`,
  ]);
  const started = [...runBeforeMainModule.filter((path) => modules.has(path)), entryFile];
  const first = [
    `var ${ADDRESSES}=${JSON.stringify(Object.fromEntries(addresses))};`,
    ...preModules.map(codeOf),
    ...define(plan.get(entryFile)),
    ...started.map((path) => getRunModuleStatement(createModuleId(path), '')),
  ];
  return [script(entryFile, first, false), ...lazy];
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

function script(root, lines, isAsync) {
  const source = lines.join('\n');
  const hash = createHash('md5').update(source).digest('hex');
  const filename = `${FOLDER}/${basename(root).split('.')[0]}-${hash}.js`;
  return {
    type: 'js',
    filename,
    originFilename: root,
    source,
    metadata: { isAsync, requires: [] },
  };
}

module.exports = { withSplitScripts };
