import type { ViewProps } from 'react-native';

/** A transition begins a frame or two after the screen that it brings was mounted. */
const SETTLE_MS = 32;

/** An end can get lost, with its view for instance. Waiting work must not wait for ever. */
const LONGEST_INTERACTION_MS = 5000;

const running = new Set<object>();
const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Runs `work` once, when no transition and no touch is under way. */
export function runAfterInteractions(work: () => void): { cancel(): void } {
  const task = () => work();
  waiting.add(task);
  settle();
  return {
    cancel: () => {
      waiting.delete(task);
    },
  };
}

/** Holds waiting work back until the returned function is called. */
export function beginInteraction(): () => void {
  const interaction = {};
  running.add(interaction);
  clearTimeout(timer);
  const end = () => {
    clearTimeout(limit);
    if (running.delete(interaction)) settle();
  };
  const limit = setTimeout(end, LONGEST_INTERACTION_MS);
  return end;
}

let endTouch: (() => void) | undefined;

/** For the root view: makes every touch on the screen an interaction. */
export const touchInteractionProps: ViewProps = {
  onTouchStart: () => {
    endTouch?.();
    endTouch = beginInteraction();
  },
  onTouchEnd: ({ nativeEvent }) => {
    if (nativeEvent.touches.length === 0) releaseTouch();
  },
  onTouchCancel: releaseTouch,
};

function releaseTouch(): void {
  endTouch?.();
  endTouch = undefined;
}

function settle(): void {
  clearTimeout(timer);
  if (running.size === 0 && waiting.size > 0) timer = setTimeout(runNext, SETTLE_MS);
}

/** One task a turn, so that a touch can come in between and a failure stops no other task. */
function runNext(): void {
  const [task] = waiting;
  if (!task) return;
  waiting.delete(task);
  timer = setTimeout(runNext, 0);
  task();
}
