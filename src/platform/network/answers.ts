/** Enough for a sound network. */
export const PATIENCE_MS = 4000;

/**
 * Whether a server answers, whatever it says. A browser asks on a connection apart from those of its
 * pictures, unless `onAll` has it ask on each of those, which closes the ones that stay silent.
 */
export function answers(address: string, onAll = false): Promise<boolean> {
  return new Promise((resolve) => {
    const control = new AbortController();
    const settle = (isAnswering: boolean) => {
      resolve(isAnswering);
      clearTimeout(deadline);
      control.abort();
    };
    const deadline = setTimeout(() => settle(false), PATIENCE_MS);
    const question: RequestInit = {
      method: 'HEAD',
      mode: 'no-cors',
      cache: 'no-store',
      credentials: onAll ? 'include' : 'omit',
      signal: control.signal,
    };
    for (let asked = 0; asked < (onAll ? MOST_CONNECTIONS : 1); asked += 1) {
      fetch(address, question).then(
        () => settle(true),
        () => settle(false),
      );
    }
  });
}

/** That a browser keeps to one server. */
const MOST_CONNECTIONS = 6;
