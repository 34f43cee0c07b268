let emptyViews = 0;
const waiting = new Set<() => void>();

/** For a view that has nothing to show yet: the launch screen covers it to the end. */
export function keepLaunchScreen(): () => void {
  emptyViews += 1;
  return () => {
    emptyViews -= 1;
    endWaiting();
  };
}

/** Resolves when the view below the launch screen has something to show, before that is painted. */
export function firstViewReady(): Promise<void> {
  return new Promise((resolve) => {
    waiting.add(resolve);
    endWaiting();
  });
}

/** Not at once: one empty view may be making way for the next. */
function endWaiting(): void {
  void Promise.resolve().then(() => {
    if (emptyViews > 0) return;
    for (const resolve of waiting) resolve();
    waiting.clear();
  });
}
