export class TimeoutError extends Error {
  constructor(label: string, ms: number) {
    super(`${label} timed out after ${ms}ms`);
    this.name = 'TimeoutError';
  }
}

/** Settles as the promise does, or resolves with no value after `ms`. The work itself goes on. */
export function withTimeout<T>(promise: Promise<T>, ms: number): Promise<T | undefined> {
  return race<T | undefined>(promise, ms, (resolve) => resolve(undefined));
}

/** Settles as the promise does, or rejects with a `TimeoutError` after `ms`. */
export function withTimeoutOrThrow<T>(promise: Promise<T>, ms: number, label: string): Promise<T> {
  return race(promise, ms, (_resolve, reject) => reject(new TimeoutError(label, ms)));
}

function race<T>(
  promise: Promise<T>,
  ms: number,
  onTimeout: (resolve: (value: T) => void, reject: (error: Error) => void) => void,
): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => onTimeout(resolve, reject), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
