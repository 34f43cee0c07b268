const takers: (() => void)[] = [];

/** Takes the Escape key until the returned function is called; the latest taker gets it. */
export function takeBackPress(onBack: () => void): () => void {
  if (takers.length === 0) addEventListener('keydown', pressBack);
  takers.push(onBack);
  return () => {
    takers.splice(takers.indexOf(onBack), 1);
    if (takers.length === 0) removeEventListener('keydown', pressBack);
  };
}

function pressBack(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.defaultPrevented) takers.at(-1)?.();
}
