import { io, type Socket } from 'socket.io-client';
import { socketUrl } from '@/config/buildConfig';
import { socketLogger } from '@/platform/diagnostics/logger';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { uuidv7 } from '@/services/clientEvents/uuidv7';
import { useAuthStore } from '@/services/session/authStore';
import {
  hasUsableRefreshToken,
  refreshAuthToken,
  shouldRefreshToken,
} from '@/services/session/tokens';
import {
  describeSocketError,
  markSocketOpening,
  recordSocketError,
  type SocketConnectionResult,
  type SocketErrorEvent,
} from './attemptDiagnostics';
import { AttemptTelemetry, ConnectionAttempt, trackSocketEvent } from './connectionAttempt';
import type { SocketCredentials } from './credentials';
import { captureSocketEvent, isSocketLoggerEligible } from './eventLog';
import { handshakeOptions } from './handshake';
import { SocketConnectionCancelledError, toError } from './socketErrors';
import { SOCKET_EVENTS } from './socketEvents';

export interface ConnectOptions {
  /** Who asks, as the telemetry names it. */
  source?: string;
  /** The connection proves a newly issued token. */
  validateFreshAuthToken?: boolean;
  /** Also send the older "socket_connect_start" event. */
  trackLegacyStart?: boolean;
}

/** What the owner of the connection hears of it, always about its current socket. */
export interface ConnectionObserver {
  connecting(options: ConnectOptions): void;
  connected(): void;
  disconnected(reason: string): void;
  failed(event: SocketErrorEvent, error: unknown): void;
  received(frame: unknown): void;
}

/** Counted from the moment the token is known. */
const CONNECTION_TIMEOUT = 10_000;
const RECONNECTION_ATTEMPTS = 10;

/** Owns the one socket: opens, measures and closes it, and knows nothing of what it carries. */
export class SocketConnection {
  private socket: Socket | null = null;
  private connectionAttempt: ConnectionAttempt | null = null;
  /** One of Socket.IO's own reconnections. */
  private managerReconnectAttempt: AttemptTelemetry | null = null;
  private managerRetryStartedAt: number | null = null;
  private lastResult: SocketConnectionResult | null = null;
  /** Tells the server which connections are this app's, so that an answer can follow it. */
  private appSession: string | null = null;

  constructor(private readonly observer: ConnectionObserver) {}

  get isConnected(): boolean {
    return this.socket?.connected === true;
  }

  get id(): string | null {
    return this.socket?.id ?? null;
  }

  get lastConnectionResult(): SocketConnectionResult | null {
    return this.lastResult;
  }

  /** Resolves once connected. Callers during an attempt share it, whatever they ask for. */
  open(credentials: SocketCredentials, options: ConnectOptions): Promise<void> {
    if (this.isConnected) return Promise.resolve();
    if (this.connectionAttempt) return this.connectionAttempt.promise;
    this.drop();

    const attempt = new ConnectionAttempt(new AttemptTelemetry(options.source ?? 'direct'));
    this.connectionAttempt = attempt;
    if (options.trackLegacyStart) trackSocketEvent(ANALYTICS_EVENTS.SOCKET_CONNECT_START);
    this.start(attempt, credentials, options).catch((error: unknown) => {
      if (this.isCurrent(attempt)) this.settle(toError(error));
    });
    return attempt.promise;
  }

  /** Ends the attempt in flight with an error; with a source only when it has that source. */
  fail(error: Error, source?: string): void {
    if (source && this.connectionAttempt?.telemetry.params.source !== source) return;
    this.settle(error);
  }

  /** Closes the socket and everything that was under way on it. */
  drop(): void {
    this.settle(new SocketConnectionCancelledError());
    this.finishManagerAttempt(new SocketConnectionCancelledError());
    this.managerRetryStartedAt = null;
    this.socket?.off().offAny().offAnyOutgoing().disconnect();
    this.socket = null;
  }

  /** Later connections get none of the answers that are still owed. */
  endAppSession(): void {
    this.appSession = null;
  }

  /** False when the connection is gone, also when only this emission brings that to light. */
  emit(event: string, data: unknown): boolean {
    const { socket } = this;
    if (!socket?.connected) return false;
    const buffered = socket.sendBuffer.length;
    socket.emit(event, data);
    if (socket.sendBuffer.length === buffered) return true;
    // After a sleep Socket.IO finds the connection expired and keeps the packet for this very
    // socket, which may be replaced before it reconnects. Our own queue outlives it.
    socket.sendBuffer.pop();
    return false;
  }

  async emitWithAck(event: string, data: unknown, timeoutMs: number): Promise<unknown> {
    return this.socket?.timeout(timeoutMs).emitWithAck(event, data);
  }

  /** Makes the callback the only handler of the event on the connected socket. */
  attach(event: string, callback: (payload: unknown) => void): void {
    if (this.isConnected) this.socket?.off(event).on(event, callback);
  }

  detach(event: string): void {
    this.socket?.off(event);
  }

  private async start(
    attempt: ConnectionAttempt,
    credentials: SocketCredentials,
    options: ConnectOptions,
  ): Promise<void> {
    const token = await getConnectionToken(credentials.token);
    if (!this.isCurrent(attempt)) return;

    attempt.limitTime(CONNECTION_TIMEOUT, () => this.handleTimeout());
    attempt.telemetry.transportAttempted = true;
    markSocketOpening(attempt.telemetry.diagnostics, attempt.telemetry.params.started_at_ms);
    this.appSession ??= uuidv7();
    const socket = io(socketUrl, {
      forceNew: true,
      reconnectionAttempts: RECONNECTION_ATTEMPTS,
      reconnectionDelay: 1000,
      reconnectionDelayMax: 10_000,
      randomizationFactor: 0.5,
      transports: ['websocket', 'polling'],
      tryAllTransports: true,
      ...handshakeOptions({ ...credentials, token }, this.appSession),
    });
    this.socket = socket;
    this.managerRetryStartedAt = null;
    this.observer.connecting(options);
    this.observeManager(socket);
    this.observeSocket(socket, attempt);
  }

  private observeSocket(socket: Socket, attempt: ConnectionAttempt): void {
    socket.on('connect', () => {
      if (this.isCurrent(attempt)) this.settle(null);
      socketLogger.log('Socket connected');
      captureSocketEvent('in', 'connect', { id: this.id });
      trackSocketEvent(ANALYTICS_EVENTS.SOCKET_CONNECT_SUCCESS);
      this.finishManagerAttempt(null);
      this.managerRetryStartedAt = null;
      this.observer.connected();
    });

    socket.on('disconnect', (reason) => {
      socketLogger.log('Socket disconnected', reason);
      captureSocketEvent('in', 'disconnect', { reason });
      const diagnostics = this.activeTelemetry?.diagnostics;
      if (diagnostics) diagnostics.disconnectReason = reason;
      this.observer.disconnected(reason);
    });

    const handleError = (event: SocketErrorEvent, label: string) => (error: unknown) => {
      socketLogger.error(label, error);
      captureSocketEvent('in', event, { message: toError(error).message });
      recordSocketError(
        this.activeTelemetry?.diagnostics ?? null,
        describeSocketError(event, error),
      );
      this.observer.failed(event, error);
    };
    socket.on('error', handleError('error', 'Socket error:'));
    socket.on('connect_error', handleError('connect_error', 'Socket connect error:'));
    socket.on(SOCKET_EVENTS.getMessageResponse, (frame) => this.observer.received(frame));

    if (!isSocketLoggerEligible()) return;
    const capture =
      (direction: 'in' | 'out') =>
      (event: string, ...args: unknown[]) => {
        if (event === 'error') return; // Captured above.
        captureSocketEvent(direction, event, args.length > 1 ? args : args[0]);
      };
    socket.onAny(capture('in'));
    socket.onAnyOutgoing(capture('out'));
  }

  private observeManager(socket: Socket): void {
    const whileCurrent = (handle: () => void) => () => {
      if (this.socket === socket) handle();
    };
    socket.io.on(
      'reconnect_attempt',
      whileCurrent(() => {
        this.managerRetryStartedAt = Date.now();
        this.openManagerAttempt(this.managerRetryStartedAt);
        if (this.activeTelemetry) this.activeTelemetry.diagnostics.reconnectAttemptCount += 1;
      }),
    );
    socket.io.on(
      'reconnect_error',
      whileCurrent(() => {
        this.managerRetryStartedAt = null;
      }),
    );
    socket.io.on(
      'reconnect_failed',
      whileCurrent(() => {
        this.managerRetryStartedAt = null;
        this.finishManagerAttempt(
          new Error(`Socket.IO Manager reconnect failed after ${RECONNECTION_ATTEMPTS} attempts`),
        );
      }),
    );
  }

  /** Socket.IO goes on trying; from here on that counts as a reconnection of its own. */
  private handleTimeout(): void {
    this.settle(new Error('Socket connection timed out'));
    if (this.managerRetryStartedAt !== null) this.openManagerAttempt(this.managerRetryStartedAt);
  }

  private openManagerAttempt(startedAt: number): void {
    if (this.activeTelemetry) return;
    this.managerReconnectAttempt = new AttemptTelemetry('reconnect', startedAt);
  }

  private get activeTelemetry(): AttemptTelemetry | null {
    return this.connectionAttempt?.telemetry ?? this.managerReconnectAttempt;
  }

  private isCurrent(attempt: ConnectionAttempt): boolean {
    return this.connectionAttempt === attempt;
  }

  private settle(error: Error | null): void {
    const attempt = this.connectionAttempt;
    if (!attempt) return;
    this.connectionAttempt = null;
    this.finish(attempt.telemetry, error);
    attempt.settle(error);
  }

  private finishManagerAttempt(error: Error | null): void {
    const telemetry = this.managerReconnectAttempt;
    if (!telemetry) return;
    this.managerReconnectAttempt = null;
    this.finish(telemetry, error);
  }

  private finish(telemetry: AttemptTelemetry, error: Error | null): void {
    const transport = this.socket?.io.engine?.transport?.name;
    this.lastResult = telemetry.finish(error, transport);
  }
}

async function getConnectionToken(givenToken: string): Promise<string> {
  const { token, tokenExpiresAt } = useAuthStore.getState();
  if (!shouldRefreshToken(tokenExpiresAt)) return token ?? givenToken;

  socketLogger.log('Token near expiry, refreshing before socket connection...');
  const result = await refreshAuthToken();
  if (!hasUsableRefreshToken(result)) {
    throw new Error('Token refresh returned an expired or missing fallback');
  }
  socketLogger.log(
    result.status === 'refreshed'
      ? 'Using fresh token for socket connection'
      : 'Using unexpired cached token after refresh failure',
  );
  return result.token;
}
