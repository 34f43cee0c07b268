/** A promise that its owner settles: with an error, or with null for success. */
export interface Deferred {
  promise: Promise<void>;
  settle(error: Error | null): void;
}

export function createDeferred(): Deferred {
  let settle: Deferred['settle'] = () => {};
  const promise = new Promise<void>((resolve, reject) => {
    settle = (error) => (error ? reject(error) : resolve());
  });
  // Often nobody waits for it; a failure is logged where it arises.
  promise.catch(() => {});
  return { promise, settle };
}
