import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { StrangerCheck } from '../http/strangers';
import { bearerToken, type IdTokenClaims, type Tokens } from '../identity/tokens';
import type { User, Users } from '../users/users';
import { Mailboxes } from './mailboxes';
import { ignoreRepeatedPosts } from './repeatedPosts';

export interface RealtimeDeps {
  tokens: Tokens;
  users: Users;
  isStranger: StrangerCheck;
  log(line: string): void;
}

export interface RealtimeClient {
  user: User;
  /** The address under which this app reaches the server. */
  origin: string;
  /**
   * Reaches the running app and sign-in that asked, and no other, in order: on its next connection,
   * should this one be gone by then and the next come within a few minutes.
   */
  emit(event: string, payload: unknown): void;
}

/** Its result acknowledges the event, where the app asked for that; a failure leaves it unanswered. */
export type ClientEventHandler = (payload: unknown, client: RealtimeClient) => unknown;

export interface RealtimeFaults {
  /** Refuses every token, also those of open connections. */
  rejectTokens: boolean;
  /** Holds back everything that the server sends. */
  answerDelayMs: number;
}

export interface Realtime {
  /** Registers the one handler of an event that apps send. */
  onClientEvent(event: string, handler: ClientEventHandler): void;
  /** Reaches every connected device of the user with this identity-provider id. */
  emitToUser(uid: string, event: string, payload: unknown): void;
  /**
   * Likewise, and also an app of theirs that connects soon after, while `isStillTrue`: one that has
   * just started calls the API before it has a connection. Only the user's latest offer stands.
   */
  offerToUser(uid: string, event: string, payload: unknown, isStillTrue: () => boolean): void;
  emitToAll(event: string, payload: unknown): void;
  /** Trouble on demand, for tests and developers. */
  setFaults(faults: Partial<RealtimeFaults>): void;
  /** Cuts every connection as a lost network does. */
  dropConnections(): void;
  /** Ends all connections; the HTTP server stays with its owner. */
  close(): void;
}

interface SocketData {
  claims: IdTokenClaims;
  /** The same for all connections of one running app during one sign-in. */
  address: string;
  /** The app was told that its token is over, and is about to connect anew. */
  isRefused: boolean;
}

type ClientSocket = Socket<EventsMap, EventsMap, EventsMap, SocketData>;
type EventsMap = Record<string, (...args: unknown[]) => void>;

const OFFER_MS = 30_000;
const LONGEST_TIMER_MS = 2 ** 31 - 1;
/** How long a connection whose token is over still takes what was on the wire. */
export const CLOSING_MS = 10_000;

export function attachRealtime(
  httpServer: HttpServer,
  { tokens, users, isStranger, log }: RealtimeDeps,
): Realtime {
  const io = new Server<EventsMap, EventsMap, EventsMap, SocketData>(httpServer, {
    serveClient: false,
    // Other upgrades on this server, such as hot reload, have their own listeners.
    destroyUpgrade: false,
    allowRequest: ({ headers }, decide) => decide(null, !isStranger(headers)),
  });
  ignoreRepeatedPosts(io);
  const handlers = new Map<string, ClientEventHandler>();
  const faults: RealtimeFaults = { rejectTokens: false, answerDelayMs: 0 };
  const mailboxes = new Mailboxes();
  /** By user: what is done with each new connection. */
  const offers = new Map<string, (socket: ClientSocket) => void>();

  /** Answers that are held back, oldest first. */
  const held = new Set<() => void>();

  const answer = (send: () => void) => {
    if (faults.answerDelayMs === 0) return send();
    const release = () => {
      if (held.delete(release)) send();
    };
    held.add(release);
    setTimeout(release, faults.answerDelayMs).unref();
  };

  io.use((socket, next) => {
    const { headers, auth } = socket.handshake;
    // Browsers cannot set headers on a WebSocket, so the same values may come in the `auth` record.
    const token = bearerToken(headers.authorization ?? auth.Authorization);
    const claims = token && !faults.rejectTokens ? tokens.verifyIdToken(token) : null;
    if (!claims || users.isDeleted(claims.sub)) return next(refusal('INVALID_TOKEN'));
    const appSession = headers['app-session'] ?? auth['app-session'];
    const address = `${claims.sub} ${typeof appSession === 'string' ? appSession : socket.id}`;
    socket.data = { claims, address, isRefused: false };
    next();
  });

  io.on('connection', (socket) => {
    const { claims, address } = socket.data;
    const client: RealtimeClient = {
      // Looked up each time: a profile may change while its owner is connected.
      get user() {
        return users.ofClaims(claims);
      },
      origin: `http://${socket.handshake.headers.host}`,
      emit: (event, payload) => answer(() => mailboxes.send(address, event, payload)),
    };
    void socket.join(claims.sub);
    mailboxes.connect(address, {
      isOpen: () => socket.connected && socket.conn.readyState === 'open' && !socket.data.isRefused,
      send: (event, payload) => socket.emit(event, payload),
    });
    offers.get(claims.sub)?.(socket);

    const lifetimeMs = claims.exp * 1000 - Date.now();
    const expiry = setTimeout(refuseOpenConnection, Math.min(lifetimeMs, LONGEST_TIMER_MS), socket);
    socket.on('disconnect', () => clearTimeout(expiry));

    socket.onAny(async (event: string, ...args: unknown[]) => {
      if (users.isDeleted(claims.sub)) return refuseOpenConnection(socket);
      const last = args.at(-1);
      const acknowledge = typeof last === 'function' ? last : null;
      const handler = handlers.get(event);
      if (!handler) return log(`socket: nothing handles ${event}`);
      try {
        const result = await handler(args[0], client);
        if (acknowledge) answer(() => acknowledge(result));
      } catch (error) {
        log(`socket: ${event} failed: ${error instanceof Error ? error.stack : String(error)}`);
      }
    });
  });

  return {
    onClientEvent(event, handler) {
      handlers.set(event, handler);
    },
    emitToUser(uid, event, payload) {
      answer(() => io.to(uid).emit(event, payload));
    },
    offerToUser(uid, event, payload, isStillTrue) {
      const reached = new Set<string>();
      const offer = (socket: ClientSocket) => {
        const { claims, address } = socket.data;
        if (claims.sub !== uid || reached.has(address) || !isStillTrue()) return;
        reached.add(address);
        answer(() => mailboxes.send(address, event, payload));
      };
      io.sockets.sockets.forEach(offer);
      offers.set(uid, offer);
      setTimeout(() => offers.get(uid) === offer && offers.delete(uid), OFFER_MS).unref();
    },
    emitToAll(event, payload) {
      answer(() => io.emit(event, payload));
    },
    setFaults(change) {
      Object.assign(faults, change);
      // A shorter delay must not let an answer overtake those before it.
      if (change.answerDelayMs !== undefined) for (const release of held) release();
      if (change.rejectTokens) io.sockets.sockets.forEach(refuseOpenConnection);
    },
    dropConnections() {
      for (const socket of io.sockets.sockets.values()) socket.conn.close();
    },
    close() {
      io.engine.close();
    },
  };
}

/**
 * Closing at once would lose the lines that the app sent before it heard of this. It hangs up by
 * itself when it has a new token; answers wait for its next connection.
 */
function refuseOpenConnection(socket: ClientSocket): void {
  if (socket.data.isRefused) return;
  socket.data.isRefused = true;
  const { message, data } = refusal('TOKEN_EXPIRED');
  socket.emit('error', { message, ...data });
  const closing = setTimeout(() => socket.disconnect(true), CLOSING_MS);
  socket.on('disconnect', () => clearTimeout(closing));
}

function refusal(code: string) {
  return Object.assign(new Error('Authentication failed'), { data: { status: 401, code } });
}
