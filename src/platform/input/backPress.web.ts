const handlers: (() => boolean)[] = [];

export function onBackPress(handler: () => boolean): () => void {
  const own = () => handler();
  handlers.push(own);
  return () => {
    const index = handlers.indexOf(own);
    if (index >= 0) handlers.splice(index, 1);
  };
}

/** Whether a handler took the press. */
export function pressBack(): boolean {
  return handlers.toReversed().some((handler) => handler());
}
