import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

export interface Connection {
  app: Socket;
  server: Socket;
  /** The network is gone, and neither end has noticed. */
  isSilent: boolean;
}

const TURN_MS = 10;
const QUIET_TURNS = 3;
const LONGEST_WAIT_MS = 2000;

interface Trap {
  pattern: RegExp;
  spring(connection: Connection, data: Buffer): void;
}

/** The network between one browser and its backend. */
export class Wire {
  /** No new connection comes about. */
  isDown = false;
  private readonly connections = new Set<Connection>();
  private readonly server = createServer((app) => this.carry(app));
  private trap: Trap | null = null;
  /** Grows with everything that passes. */
  private traffic = 0;

  constructor(private readonly backendPort: () => number) {}

  async open(): Promise<number> {
    await new Promise<void>((resolve) => this.server.listen(0, '127.0.0.1', resolve));
    return (this.server.address() as AddressInfo).port;
  }

  /** What the app sends next and matches is given to `spring`, and goes no further by itself. */
  catchNext(pattern: RegExp, spring: Trap['spring']): void {
    this.trap = { pattern, spring };
  }

  /** Everything is lost from now on, and the connections break a moment later. */
  fade(ms: number): void {
    for (const connection of this.connections) fade(connection, ms);
  }

  /** Mended, it carries everything again. */
  mend(): void {
    this.isDown = false;
    this.trap = null;
  }

  /**
   * Waits until nothing is under way, but not for what never ends. It counts turns, not time: a busy
   * machine reads late what has long arrived.
   */
  async quiet(): Promise<void> {
    const start = Date.now();
    for (let turns = 0; turns < QUIET_TURNS && Date.now() - start < LONGEST_WAIT_MS; ) {
      const { traffic } = this;
      await sleep(TURN_MS);
      turns = traffic === this.traffic ? turns + 1 : 0;
    }
  }

  close(): void {
    this.server.close();
    this.fade(0);
  }

  private carry(app: Socket): void {
    if (this.isDown) return void app.destroy();
    const connection = { app, server: connect(this.backendPort(), '127.0.0.1'), isSilent: false };
    const { server } = connection;
    this.connections.add(connection);
    app.on('data', (data) => {
      this.traffic += 1;
      if (connection.isSilent) return;
      const { trap } = this;
      if (!trap?.pattern.test(textOf(data))) return void server.write(data);
      this.trap = null;
      trap.spring(connection, data);
    });
    server.on('data', (data) => {
      this.traffic += 1;
      if (!connection.isSilent) app.write(withRarePings(data));
    });
    for (const end of [app, server]) {
      end.on('error', () => {});
      end.on('close', () => {
        this.connections.delete(connection);
        app.destroy();
        server.destroy();
      });
    }
  }
}

export function fade(connection: Connection, ms: number): void {
  connection.isSilent = true;
  setTimeout(() => connection.app.destroy(), ms);
}

/** A browser masks each frame that it writes into a WebSocket. */
function textOf(data: Buffer): string {
  let text = '';
  let rest = data;
  while (rest.length > 6 && rest.readUInt8() === 0x81) {
    const short = rest.readUInt8(1) & 0x7f;
    const start = short < 126 ? 2 : 4;
    const end = start + 4 + (short < 126 ? short : rest.readUInt16BE(2));
    const mask = rest.subarray(start, start + 4);
    const masked = rest.subarray(start + 4, end);
    text += masked.map((byte, index) => byte ^ (mask[index % 4] ?? 0));
    rest = rest.subarray(end);
  }
  return text + rest.toString('latin1');
}

/** The page's clock jumps, and would find the server's pings overdue. */
function withRarePings(data: Buffer): Buffer {
  const at = data.indexOf('"pingInterval":25000');
  if (at >= 0) data.write('99999', at + '"pingInterval":'.length);
  return data;
}
