import { socketLogger } from '@/platform/diagnostics/logger';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import type { SocketConnectionResult, SocketErrorEvent } from './attemptDiagnostics';
import { AuthRecovery } from './authRecovery';
import { EmissionQueue, type QueuedEmission } from './emissionQueue';
import * as responses from './responseRouting';
import { type ConnectOptions, SocketConnection } from './socketConnection';
import { isSocketAuthError, SocketConnectionCancelledError, toError } from './socketErrors';
import { SOCKET_EVENTS } from './socketEvents';

/** Why a connection is refreshed. Only a refused token calls for a newly issued one. */
export const SocketAuthRecoveryReason = {
  Generic: 'generic',
  Chat: 'chat',
  Connectivity: 'connectivity',
  AuthRejection: 'auth_rejection',
} as const;
export type SocketAuthRecoveryReason =
  (typeof SocketAuthRecoveryReason)[keyof typeof SocketAuthRecoveryReason];

/** Server events carry outside data: the listener checks what it gets. */
export type SocketListener = (payload: unknown) => void;

type EmissionBlockReason = 'logged_out' | 'terminal_auth';

const MAX_QUEUED_EMISSIONS = 49;
/** A resend has a place kept for it. */
const MAX_QUEUED_WITH_RESENDS = 50;
const LEGACY_CHAT_CONSUMER = 'legacy-chat-response';

/** The app's one realtime connection. Nobody else creates or owns one. */
class SocketClient {
  private readonly connection = new SocketConnection({
    connecting: (options) => this.recovery.advance({ type: 'connecting', options }),
    connected: () => this.handleConnected(),
    disconnected: (reason) => this.handleDisconnected(reason),
    failed: (event, error) => this.handleError(event, error),
    received: (frame) => this.handleChatResponseEvent(frame),
  });
  private readonly recovery = new AuthRecovery(this.connection, {
    repaired: (outcome) => this.handleRepaired(outcome),
    abandoned: (error) => this.handleRepairAbandoned(error),
    sessionRefused: (error) => this.handleSessionRefused(error),
  });
  private readonly eventListeners = new Map<string, SocketListener>();
  private readonly connectedSubscribers = new Set<() => void>();
  private readonly queue = new EmissionQueue();
  private isRejectingQueuedEmissions = false;
  private routing = responses.NO_RESPONSES;

  isConnected(): boolean {
    return this.connection.isConnected;
  }

  getSocketId(): string | null {
    return this.connection.id;
  }

  getLastConnectionResult(): SocketConnectionResult | null {
    return this.connection.lastConnectionResult;
  }

  /** Every `disconnect` begins a new lifecycle; work of an older one must not go on. */
  getLifecycleVersion(): number {
    return this.recovery.state.lifecycleVersion;
  }

  isLifecycleVersionCurrent(version: number): boolean {
    return version === this.recovery.state.lifecycleVersion;
  }

  connect(
    token: string,
    appVersion: string,
    identifier: string,
    options: ConnectOptions = {},
  ): Promise<void> {
    return this.recovery.state.isLoggedOut
      ? Promise.reject(new SocketConnectionCancelledError())
      : this.connection.open({ token, appVersion, appIdentifier: identifier }, options);
  }

  /** Connects, or waits for the recovery that is already about to. */
  ensureConnected(
    token: string,
    appVersion: string,
    identifier: string,
    options: ConnectOptions = {},
  ): Promise<void> {
    return this.recovery.running ?? this.connect(token, appVersion, identifier, options);
  }

  /** Closes the connection. Listeners and waiting emissions stay for the next one. */
  disconnect(): void {
    this.recovery.advance({ type: 'disconnected' });
    socketLogger.log('disconnecting socket');
    this.connection.drop();
  }

  /** Forgets all that belongs to the user; connects again only after `beginAuthenticatedSession`. */
  handleLogout(): void {
    this.recovery.advance({ type: 'loggedOut' });
    this.queue.takeQueuedEmissions();
    this.forgetAwaitedAnswers();
    this.disconnect();
    this.eventListeners.clear();
  }

  beginAuthenticatedSession(): void {
    this.recovery.advance({ type: 'sessionBegan' });
  }

  /** Calls back after every connection, automatic ones included. Returns how to stop that. */
  onConnected(callback: () => void): () => void {
    this.connectedSubscribers.add(callback);
    return () => {
      this.connectedSubscribers.delete(callback);
    };
  }

  /** Makes the callback the one listener of a server event, now and after each reconnection. */
  on(event: string, callback: SocketListener): void {
    if (event === SOCKET_EVENTS.getMessageResponse) {
      this.registerResponseConsumer(LEGACY_CHAT_CONSUMER, '', callback);
      this.setResponseConsumerFocused(LEGACY_CHAT_CONSUMER, true);
      return;
    }
    socketLogger.log('registering listener for event:', event);
    this.eventListeners.set(event, callback);
    this.connection.attach(event, callback);
  }

  registerListener(event: string, callback: SocketListener): void {
    this.on(event, callback);
  }

  /** With a callback, removes it only if no newer listener has taken its place. */
  removeListener(event: string, callback?: SocketListener): void {
    if (event === SOCKET_EVENTS.getMessageResponse) {
      this.unregisterResponseConsumer(LEGACY_CHAT_CONSUMER);
      return;
    }
    if (callback && this.eventListeners.get(event) !== callback) {
      socketLogger.log('skipped removing listener — not the current owner:', event);
      return;
    }
    socketLogger.log('removing listener for event:', event);
    this.connection.detach(event);
    this.eventListeners.delete(event);
  }

  /** Sends now or not at all. */
  emit(event: string, data: unknown): void {
    if (this.connection.emit(event, data)) return;
    socketLogger.warn('Socket not connected, cannot emit event:', event);
  }

  /** Sends as soon as there is a usable connection. False: refused, and no callback will come. */
  emitWhenConnected(
    event: string,
    data: unknown,
    onEmitted?: QueuedEmission['onEmitted'],
    onRejected?: QueuedEmission['onRejected'],
  ): boolean {
    const blockReason = this.getEmissionBlockReason();
    if (blockReason) {
      socketLogger.error(EMISSION_REFUSALS[blockReason], event);
      return false;
    }
    const tracksResponseAdmission = responses.shouldTrackResponseAdmission(event, data);
    const emission = { event, data, onEmitted, onRejected, tracksResponseAdmission };
    if (!this.recovery.state.isGatePending && this.connection.emit(event, data)) {
      this.completeEmission(emission);
      return true;
    }
    if (this.queue.length >= MAX_QUEUED_EMISSIONS) {
      socketLogger.error('Socket emission queue is full; rejecting event:', event);
      return false;
    }
    this.queue.add(emission);
    return true;
  }

  /**
   * Sends again what the server refused for its token, before everything that waits. The answer
   * still belongs to the admission of the first sending.
   */
  emitAuthRetryWhenConnected(
    event: string,
    data: unknown,
    onRejected?: QueuedEmission['onRejected'],
  ): boolean {
    const blockReason = this.getEmissionBlockReason();
    if (blockReason) {
      socketLogger.error(RESEND_REFUSALS[blockReason], event);
      return false;
    }
    if (this.connection.emit(event, data)) return true;
    if (this.queue.length >= MAX_QUEUED_WITH_RESENDS) {
      socketLogger.error('Socket emission queue is full; rejecting auth retry:', event);
      return false;
    }
    this.queue.addPriority({ event, data, onRejected });
    return true;
  }

  /** Takes back what still waits for a connection. No callback will come. */
  withdrawEmissions(isUnwanted: (event: string, data: unknown) => boolean): void {
    this.queue.remove(({ event, data }) => isUnwanted(event, data));
  }

  /** Resolves with the server's acknowledgement. Never waits for a connection. */
  async emitWithAck(event: string, data: unknown, timeoutMs: number): Promise<unknown> {
    const refusal =
      this.getEmissionBlockReason() ??
      (this.recovery.state.isGatePending ? 'auth_not_ready' : null) ??
      (this.isConnected() ? null : 'not_connected');
    if (refusal) throw new Error(`Socket ack emission rejected: ${refusal}`);
    return this.connection.emitWithAck(event, data, timeoutMs);
  }

  registerResponseConsumer(consumerId: string, slug: string, callback: SocketListener): void {
    const consumer = { slug, callback };
    this.routing = responses.registerResponseConsumer(this.routing, consumerId, consumer);
  }

  unregisterResponseConsumer(consumerId: string): void {
    this.routing = responses.unregisterResponseConsumer(this.routing, consumerId);
  }

  updateResponseConsumerSlug(consumerId: string, slug: string): void {
    this.routing = responses.updateResponseConsumerSlug(this.routing, consumerId, slug);
  }

  setResponseConsumerFocused(consumerId: string, focused: boolean): void {
    this.routing = responses.setResponseConsumerFocused(this.routing, consumerId, focused);
  }

  /** The answer to this sent batch goes to this consumer, wherever the user has gone meanwhile. */
  claimResponseAdmission(admissionId: number, consumerId: string): void {
    this.routing = responses.claimResponseAdmission(this.routing, admissionId, consumerId);
  }

  releaseResponseAdmission(admissionId: number): void {
    this.routing = responses.releaseResponseAdmission(this.routing, admissionId);
  }

  /** For a batch that will never be answered; left pending it would capture the next answer. */
  cancelResponseAdmission(admissionId: number): void {
    this.routing = responses.cancelResponseAdmission(this.routing, admissionId);
  }

  /**
   * Refreshes the token and, unless the connection is fine, connects anew. After a refused token it
   * resolves only when the server has accepted a connection with a newly issued one.
   */
  refreshConnection(
    reason: SocketAuthRecoveryReason = SocketAuthRecoveryReason.Generic,
  ): Promise<void> {
    return this.recovery.refresh({
      isTokenRefused: reason === SocketAuthRecoveryReason.AuthRejection,
    });
  }

  /** Starts a repair that was put off while the app was in the background; null when none is owed. */
  resumePendingAuthRecovery(): Promise<void> | null {
    return this.recovery.resume();
  }

  private handleConnected(): void {
    const isReady = !this.recovery.state.isGatePending;
    this.recovery.advance({ type: 'connected' });
    for (const [event, callback] of this.eventListeners) this.connection.attach(event, callback);
    if (!isReady) return;
    this.flushQueuedEmissions();
    this.notifyConnectedSubscribers();
  }

  private handleDisconnected(reason: string): void {
    const { isAuthenticated, token } = useAuthStore.getState();
    if (reason !== 'io server disconnect' || this.recovery.state.isLoggedOut) return;
    if (!isAuthenticated || !token) return;
    socketLogger.warn('Server disconnected authenticated socket, refreshing connection...');
    this.repairConnection('Failed to refresh connection after server disconnect:');
  }

  private handleError(event: SocketErrorEvent, error: unknown): void {
    if (!isSocketAuthError(error)) return;
    const [warning, failure] = AUTH_ERROR_LOGS[event];
    socketLogger.warn(warning);
    this.recovery.advance({ type: 'connectionRefused', error: toError(error) });
    this.repairConnection(failure);
  }

  private repairConnection(failureLog: string): void {
    this.refreshConnection(SocketAuthRecoveryReason.AuthRejection).catch((error: unknown) =>
      socketLogger.error(failureLog, error),
    );
  }

  private handleRepaired({ notifyConnected }: { notifyConnected: boolean }): void {
    if (notifyConnected && this.isConnected()) this.notifyConnectedSubscribers();
    // Those who waited for the repair itself go first.
    queueMicrotask(() => this.flushQueuedEmissions());
  }

  private handleRepairAbandoned(error: Error): void {
    this.connection.drop();
    this.notifyQueuedEmissionRejections(this.queue.takeQueuedEmissions(), error);
  }

  private handleSessionRefused(error: Error): void {
    const emissions = this.queue.takeQueuedEmissions();
    this.forgetAwaitedAnswers();
    useAuthStore.setState({
      error: authError(
        AUTH_ERROR_CODES.AUTH_FAILED,
        'Your session could not be authenticated. Please sign in again.',
      ),
    });
    this.connection.fail(error);
    this.disconnect();
    this.notifyQueuedEmissionRejections(emissions, error);
  }

  private forgetAwaitedAnswers(): void {
    this.routing = responses.dropResponses(this.routing);
    this.connection.endAppSession();
  }

  private notifyConnectedSubscribers(): void {
    for (const notify of [...this.connectedSubscribers]) {
      try {
        notify();
      } catch (error) {
        socketLogger.error('Socket connect subscriber failed:', error);
      }
    }
  }

  private handleChatResponseEvent(received: unknown): void {
    const { routing, frame, receiver } = responses.routeResponse(this.routing, received);
    this.routing = routing;
    receiver?.callback(frame);
  }

  private getEmissionBlockReason(): EmissionBlockReason | null {
    if (this.recovery.state.isLoggedOut) return 'logged_out';
    const isBlocked = this.recovery.state.authRecoveryTerminal || this.isRejectingQueuedEmissions;
    return isBlocked ? 'terminal_auth' : null;
  }

  /** Registers the answer that is now awaited, and tells the sender. */
  private completeEmission({ data, onEmitted, tracksResponseAdmission }: QueuedEmission): void {
    let admissionId: number | undefined;
    if (tracksResponseAdmission) {
      admissionId = this.routing.nextResponseAdmissionId;
      this.routing = responses.admitResponse(this.routing, data);
    }
    try {
      onEmitted?.(admissionId);
    } catch (error) {
      socketLogger.error('Socket emission completion callback failed:', error);
    }
  }

  private flushQueuedEmissions(): void {
    for (let next = this.queue.first; next; next = this.queue.first) {
      try {
        if (!this.connection.emit(next.event, next.data)) return;
      } catch (error) {
        // What cannot be put into a message must not hold up the rest.
        socketLogger.error('Socket emission failed:', next.event, error);
        this.queue.removeFirst();
        this.notifyQueuedEmissionRejections([next], toError(error));
        continue;
      }
      this.queue.removeFirst();
      this.completeEmission(next);
    }
  }

  private notifyQueuedEmissionRejections(
    emissions: readonly QueuedEmission[],
    reason: Error,
  ): void {
    this.isRejectingQueuedEmissions = true;
    for (const { onRejected } of emissions) {
      try {
        onRejected?.(reason);
      } catch (error) {
        socketLogger.error('Socket emission rejection callback failed:', error);
      }
    }
    this.isRejectingQueuedEmissions = false;
  }
}

const EMISSION_REFUSALS: Record<EmissionBlockReason, string> = {
  logged_out: 'Socket emission rejected after logout:',
  terminal_auth: 'Socket emission rejected during terminal auth state:',
};

const RESEND_REFUSALS: Record<EmissionBlockReason, string> = {
  logged_out: 'Socket auth retry rejected after logout:',
  terminal_auth: 'Socket auth retry rejected during terminal auth state:',
};

const AUTH_ERROR_LOGS: Record<SocketErrorEvent, readonly [warning: string, failure: string]> = {
  error: [
    'Token expired during socket operation, refreshing connection...',
    'Failed to refresh connection after token expiry:',
  ],
  connect_error: [
    'Authentication error on connect, refreshing connection...',
    'Failed to refresh connection after authentication error:',
  ],
};

export const socketClient = new SocketClient();
