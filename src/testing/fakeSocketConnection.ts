interface ConnectionEvents {
  connected(): void;
  received(frame: unknown): void;
}

/**
 * Takes the place of the wire under the real socket client, whose queue and routing stay:
 * `jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'))`.
 */
export class SocketConnection {
  static current: SocketConnection;

  id: string | null = null;
  onEmit: (event: string, data: unknown) => void = () => {};
  private connections = 0;
  private readonly listeners = new Map<string, (payload: unknown) => void>();

  constructor(private readonly events: ConnectionEvents) {
    SocketConnection.current = this;
  }

  get isConnected(): boolean {
    return this.id !== null;
  }

  /** Makes a new connection. */
  connect(): void {
    this.connections += 1;
    this.id = `connection-${this.connections}`;
    this.events.connected();
  }

  /** What the server says. */
  deliver(event: string, payload: unknown): void {
    if (event === 'chat:response') this.events.received(payload);
    else this.listeners.get(event)?.(payload);
  }

  emit(event: string, data: unknown): boolean {
    if (this.isConnected) this.onEmit(event, data);
    return this.isConnected;
  }

  attach(event: string, listener: (payload: unknown) => void): void {
    this.listeners.set(event, listener);
  }

  detach(event: string): void {
    this.listeners.delete(event);
  }

  drop(): void {
    this.id = null;
  }

  endAppSession(): void {
    this.listeners.clear();
  }
}
