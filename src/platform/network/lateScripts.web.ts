// It brings a way of its own to load what an `import()` asks for, which ours then replaces.
import 'expo';
import { Timer } from '@/platform/lifecycle/Timer';

declare global {
  /**
   * Set by the page: the text of a file, which is asked for anew whenever nothing comes for a while.
   * Nothing once that was called off.
   */
  var fetchDoggedly: (address: string, calledOff: AbortSignal) => Promise<string | undefined>;
  /** What an `import()` calls for a script that is not here yet. */
  var __loadBundleAsync: (address: string) => Promise<void>;
}

/** Enough for a sound network. */
const PATIENCE_MS = 4000;

/**
 * Has every `import()` ask again for a script that does not come, since a request whose connection
 * died with the last network is never answered, and the browser would wait for it without end.
 */
export function outlastSilentImports(): void {
  // A developer build's own way follows changes of the code as well.
  if (!__DEV__) globalThis.__loadBundleAsync = loadScript;
}

const onTheirWay = new Map<string, LoadingScript>();

function loadScript(address: string): Promise<void> {
  const known = onTheirWay.get(address);
  known?.hurry();
  if (known) return known.arrival;

  const script = new LoadingScript(address);
  onTheirWay.set(address, script);
  return script.arrival.finally(() => onTheirWay.delete(address));
}

class LoadingScript {
  readonly arrival: Promise<void>;
  private copy: AbortController | undefined;
  private arrive = () => {};

  constructor(private readonly address: string) {
    const patience = new Timer();
    patience.start(PATIENCE_MS, () => void this.fetchCopy());
    this.arrival = new Promise<void>((resolve, reject) => {
      this.arrive = resolve;
      const onerror = () => reject(new Error(`${address} could not be loaded`));
      addScript({ src: address, onload: () => resolve(), onerror });
    }).finally(() => {
      patience.stop();
      this.copy?.abort();
    });
  }

  /** Somebody else wants it, or the same person once more. */
  hurry(): void {
    if (this.copy) void this.fetchCopy();
  }

  /** A second element with this address would wait for the request of the first. */
  private async fetchCopy(): Promise<void> {
    this.copy?.abort();
    this.copy = new AbortController();
    const text = await fetchDoggedly(this.address, this.copy.signal);
    if (text === undefined) return;
    // Should the first one still come, it changes nothing: its modules are known by then.
    addScript({ text });
    this.arrive();
  }
}

function addScript(properties: Partial<HTMLScriptElement>): void {
  document.head.append(Object.assign(document.createElement('script'), properties));
}
