import { type Render, type Sought, STAGE_EVENT } from './probeTypes';
import { followRenders, timeOfMount } from './reactRenders';

// Runs in the page, before the app. It costs nothing until it is asked to record.

const PATIENCE_MS = 20_000;

/** The browser's own, which tells when a frame was due. The app's tells when it has begun. */
const requestDueFrame = requestAnimationFrame.bind(window);

let frames: number[] = [];
let frameRequest = 0;
let stopFollowing = (): Render[] => [];
let shown = Promise.resolve(Number.NaN);

window.probe = {
  startFrames() {
    frames = [];
    let last: number | undefined;
    frameRequest = requestDueFrame(function count(dueAt) {
      if (last !== undefined) frames.push(dueAt - last);
      last = dueAt;
      frameRequest = requestDueFrame(count);
    });
  },
  stopFrames() {
    cancelAnimationFrame(frameRequest);
    return frames;
  },
  startRenders() {
    stopFollowing = followRenders();
  },
  async stopRenders() {
    // What the action has set in motion, and what the effects of that have.
    await nextFrame();
    await nextFrame();
    await paint();
    return stopFollowing();
  },
  timeOfMount,
  async nextPaint() {
    await nextFrame();
    await paint();
  },
  watchFor(sought) {
    if (isShown(sought)) throw new Error(`${JSON.stringify(sought)} shows before the action.`);
    shown = timeUntil(sought);
  },
  watchStart(sought) {
    shown = timeOfStart(sought);
  },
  timeUntilShown: () => shown,
};

async function timeUntil(sought: Sought): Promise<number> {
  let start = performance.now();
  const begun = new AbortController();
  const begin = ({ timeStamp }: Event) => {
    start = timeStamp;
    begun.abort();
  };
  for (const input of ['pointerdown', 'keydown', 'wheel', STAGE_EVENT]) {
    addEventListener(input, begin, { capture: true, passive: true, signal: begun.signal });
  }

  do {
    if (performance.now() - start > PATIENCE_MS)
      throw new Error(`${JSON.stringify(sought)} never showed.`);
    await nextFrame();
  } while (!isShown(sought));
  await paint();
  begun.abort();
  return performance.now() - start;
}

/** Until it is painted, and the launch screen has begun to fade and lets touches through. */
async function timeOfStart(sought: Sought): Promise<number> {
  const isCovered = () => document.getElementById('launch-screen')?.style.opacity === '';
  do {
    if (performance.now() > 3 * PATIENCE_MS)
      throw new Error(`${JSON.stringify(sought)} never showed.`);
    await nextFrame();
  } while (!document.body || isCovered() || !isShown(sought));
  await paint();
  return performance.now();
}

function isShown(sought: Sought): boolean {
  return elementsOf(sought).some((element) => {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const { top, right, bottom, left, height } = element.getBoundingClientRect();
    return height > 0 && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
  });
}

function elementsOf(sought: Sought): Element[] {
  if ('text' in sought) return elementsWithText(sought.text);
  const selector =
    'testID' in sought ? `[data-testid="${CSS.escape(sought.testID)}"]` : sought.selector;
  return [...document.querySelectorAll(selector)];
}

function elementsWithText(text: string): Element[] {
  const elements: Element[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    if (node.parentElement && node.nodeValue?.includes(text)) elements.push(node.parentElement);
  }
  return elements;
}

const nextFrame = () => new Promise(requestAnimationFrame);

/**
 * A task that is posted during a frame runs when that frame has been painted. At the usual priority
 * it would also wait for whatever the app does next.
 */
const paint = () => scheduler.postTask(() => {}, { priority: 'user-blocking' });
