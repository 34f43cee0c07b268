/**
 * The modules of each script, by the module that it is loaded for: the entry, and every target of an
 * `import()`. A script holds all that its module needs, except what is there on every way to it. So
 * nothing is loaded before it is needed, and one request is enough; what two lazy screens share and
 * their opener lacks comes with both.
 *
 * @param {string} entry
 * @param {(path: string) => { path: string, isLazy: boolean }[]} importsOf
 * @returns {Map<string, string[]>}
 */
function planScripts(entry, importsOf) {
  const presentBefore = new Map([[entry, new Set()]]);
  const plan = new Map();
  const waiting = new Set([entry]);
  for (const root of waiting) {
    waiting.delete(root);
    const before = presentBefore.get(root);
    const { needed, lazyTargets } = reach(root, before, importsOf);
    plan.set(root, needed);

    const present = new Set([...before, ...needed]);
    for (const target of lazyTargets) {
      const known = presentBefore.get(target);
      const certain = known ? new Set([...known].filter((path) => present.has(path))) : present;
      if (certain.size === known?.size) continue;
      presentBefore.set(target, certain);
      waiting.add(target);
    }
  }
  return plan;
}

function reach(root, present, importsOf) {
  const needed = new Set(present.has(root) ? [] : [root]);
  const lazyTargets = new Set();
  for (const importer of needed) {
    for (const { path, isLazy } of importsOf(importer)) {
      if (isLazy) lazyTargets.add(path);
      else if (!present.has(path)) needed.add(path);
    }
  }
  return { needed: [...needed], lazyTargets };
}

module.exports = { planScripts };
