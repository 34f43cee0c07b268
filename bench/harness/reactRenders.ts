import type { Render } from './probeTypes';

// React reports every commit to the hook of its developer tools, in release builds too.

type Named = { displayName?: string; name?: string };

/** What is read here of a node of React's tree. */
interface Fiber {
  tag: number;
  key: string | null;
  flags: number;
  type: (Named & { render?: Named }) | null;
  child: Fiber | null;
  sibling: Fiber | null;
  /** The same node at the commit before. */
  alternate: Fiber | null;
}

/** Function, class, `forwardRef` and `memo` components. */
const COMPONENT_TAGS = [0, 1, 11, 15];
const PERFORMED_WORK = 1;

let renders: Render[] | undefined;
let hasReact = false;
const afterCommit = new Set<() => void>();

Object.assign(window, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    renderers: new Map(),
    supportsFiber: true,
    inject() {
      hasReact = true;
      return 1;
    },
    onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
      if (renders) collect(root.current, [], renders);
      for (const look of afterCommit) look();
    },
  },
});

/** Notes every render until the returned function is called. */
export function followRenders(): () => Render[] {
  if (!hasReact) throw new Error('React does not report to this page.');
  const noted: Render[] = [];
  renders = noted;
  return () => {
    renders = undefined;
    return noted;
  };
}

/** When React puts such an element into the page: before its effects run, and before any frame. */
export function timeOfMount(selector: string): Promise<number> {
  return new Promise((resolve) => {
    afterCommit.add(function look() {
      if (!document.querySelector(selector)) return;
      afterCommit.delete(look);
      resolve(performance.now());
    });
  });
}

function collect(fiber: Fiber, outerKeys: string[], into: Render[]): void {
  const keys = fiber.key === null ? outerKeys : [fiber.key, ...outerKeys];
  if (COMPONENT_TAGS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) {
    const { type, alternate } = fiber;
    const name = type?.displayName || type?.name || type?.render?.name || '(no name)';
    into.push({ name, keys, isMount: alternate === null });
  }
  // A part that React has skipped keeps its nodes, and they keep the marks of earlier commits.
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) collect(child, keys, into);
}
