/** One connection of a running app. */
export interface Line {
  /** False once what is sent over it may no longer be read. */
  isOpen(): boolean;
  send(event: string, payload: unknown): void;
}

/** How long an answer waits for the app that asked. History has it afterwards. */
export const KEPT_MS = 5 * 60_000;

interface Mailbox {
  line: Line | null;
  waiting: { event: string; payload: unknown; expiresAt: number }[];
}

/**
 * Brings answers to the one running app that asked for them, over whichever connection it has by
 * then. Any other app would take them for the answers to its own lines.
 */
export class Mailboxes {
  private readonly boxes = new Map<string, Mailbox>();

  /** The newest line takes over: an app may be back before its old line is known to be dead. */
  connect(address: string, line: Line): void {
    this.dropExpired();
    const waiting = this.boxes.get(address)?.waiting ?? [];
    this.boxes.set(address, { line, waiting: [] });
    for (const { event, payload } of waiting) line.send(event, payload);
  }

  send(address: string, event: string, payload: unknown): void {
    const line = this.boxes.get(address)?.line;
    if (line?.isOpen()) {
      line.send(event, payload);
      return;
    }
    this.dropExpired();
    const waiting = this.boxes.get(address)?.waiting ?? [];
    waiting.push({ event, payload, expiresAt: Date.now() + KEPT_MS });
    this.boxes.set(address, { line: null, waiting });
  }

  private dropExpired(): void {
    const now = Date.now();
    for (const [address, box] of this.boxes) {
      box.waiting = box.waiting.filter(({ expiresAt }) => expiresAt > now);
      if (box.waiting.length === 0 && !box.line?.isOpen()) this.boxes.delete(address);
    }
  }
}
