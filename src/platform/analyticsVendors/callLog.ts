/** One call that the app made to a vendor, as it was handed over. */
export interface VendorCall {
  call: string;
  args: readonly unknown[];
}

export interface CallLog {
  add(call: string, ...args: unknown[]): void;
  /** The latest calls, oldest first. */
  entries(): readonly VendorCall[];
  clear(): void;
}

const KEPT_CALLS = 500;

/** Keeps the latest calls for tests and developer screens. */
export function createCallLog(): CallLog {
  let calls: VendorCall[] = [];
  return {
    add(call, ...args) {
      calls.push({ call, args });
      if (calls.length > KEPT_CALLS) calls.shift();
    },
    entries: () => [...calls],
    clear() {
      calls = [];
    },
  };
}
