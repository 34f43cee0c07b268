/*
 * Builds and runs a complete backend in one process. `createBackend` opens the database, creates
 * the stores on top of it, fills them with sample content and only then starts to listen, so that
 * the first request finds everything in place. The stores travel in one `deps` object, which the
 * routes, the exchange and the reminders share. `createApp` puts middleware, route groups and
 * fallbacks into one Hono application, where the order of registration decides who answers. The
 * handle that comes back tells the address and takes the whole backend down again through `close`.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { createAdaptorServer } from '@hono/node-server';
import { Hono } from 'hono';
import { erasureRoutes } from './account/erasure';
import { messageHistoryRoutes } from './account/messageHistory';
import { webStudioRoutes } from './account/webStudio';
import { botProfileRoutes } from './botProfiles/botProfiles';
import { documentViewerRoutes } from './botProfiles/documentViewer';
import { createCatalogue } from './bots/catalogue';
import { chatRoutes } from './chat/chatRoutes';
import { createChatStore } from './chat/chatStore';
import { Clock } from './chat/exchange/Clock';
import { Exchange } from './chat/exchange/Exchange';
import { feedbackRoutes } from './chat/feedbackRoutes';
import { createHelplines } from './chat/helplines';
import { answerReadAloud } from './chat/readAloud/readAloud';
import { createScriptFor } from './chat/scriptFor';
import { seedingRoutes } from './chat/seeding';
import { commentRoutes } from './comments/commentRoutes';
import { createCommentStore } from './comments/commentStore';
import { type ConfigOverrides, configRoutes } from './config/config';
import { addSampleProfiles } from './content/sampleAccounts';
import { addSampleBots } from './content/sampleBots';
import { addSampleChats } from './content/sampleChats';
import { addSampleComments } from './content/sampleComments';
import { addSampleHistory } from './content/sampleHistory';
import { addSampleShelves } from './content/sampleShelves';
import { creatorRoutes } from './creators/creatorRoutes';
import type { BackendDeps } from './deps';
import { homeRoutes } from './home/home';
import { bodyLimits } from './http/bodyLimits';
import { devServerRequests, forwardUpgrades } from './http/devServer';
import { ApiError, errorResponse } from './http/errors';
import { onlyOwnFrames } from './http/framing';
import { printable } from './http/printable';
import { requestLog } from './http/requestLog';
import { createRequireUser } from './http/requireUser';
import { builtApp, mediaFiles } from './http/staticFiles';
import { createStrangerCheck, refuseStrangers, type StrangerCheck } from './http/strangers';
import { identityRoutes } from './identity/identity';
import { type Account, createAccounts } from './identity/identityAccounts';
import { createTokens } from './identity/tokens';
import { createVouchers } from './identity/vouchers';
import { webSignInRoutes } from './identity/webSignIn';
import { createPushMessages } from './notifications/pushMessages';
import { pushRoutes } from './notifications/pushRoutes';
import { novelRoutes } from './novels/novels';
import { clientEventRoutes } from './realtime/clientEvents';
import { attachRealtime } from './realtime/realtime';
import { realtimeControlRoutes } from './realtime/realtimeControls';
import { StartError } from './StartError';
import { sceneRoutes } from './scenes/scenes';
import { searchRoutes } from './search/search';
import { siteRoutes } from './site/site';
import { IN_MEMORY, openDatabase } from './storage/database';
import { createFileStore } from './storage/fileStore';
import { signedUploadRoutes } from './storage/signedUploads';
import { storedFileRoutes } from './storage/storedFileRoutes';
import { watchReminders } from './streaks/reminders';
import { addSampleStreak, streakControlRoutes } from './streaks/streakControls';
import { streakRoutes } from './streaks/streakRoutes';
import { createStreakStore } from './streaks/streakStore';
import { coverRoutes } from './studio/covers';
import { draftRoutes } from './studio/draftRoutes';
import { answerGeneration } from './studio/generation';
import { publishRoutes } from './studio/publishRoutes';
import { avatarRoutes } from './users/avatars';
import { createChatLanguages } from './users/chatLanguages';
import { onboardingRoutes } from './users/onboarding';
import { preferenceRoutes } from './users/preferences';
import { createUsers } from './users/users';
import { vendorRoutes } from './vendors/vendors';

export interface BackendOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** The default reaches this machine only. */
  host?: string;
  /** The database file; without one everything is forgotten at the end. */
  databasePath?: string;
  /** The folder of the built browser app. */
  staticDir?: string;
  /** The address of a running Metro server, which then serves the app. */
  devServerUrl?: string;
  /** Fields that replace those of the server documents, to try what they steer. */
  overrides?: ConfigOverrides;
  /** Scales how long typing and generating take: 1, the default, is natural, 0 answers at once. */
  pace?: number;
  /**
   * Gets each line after `printable` has treated it. Without this function the lines are dropped.
   */
  log?: (line: string) => void;
}

/**
 * A backend that is already listening. Whoever created it must call `close`, or the server and its
 * database stay open.
 */
export interface Backend {
  url: string;
  /**
   * The port in real use, which differs from the requested one when that was 0.
   */
  port: number;
  /**
   * The very object the routes work on, so a test can issue a token or add a story here and see it
   * in the next call.
   */
  deps: BackendDeps;
  /** Every call that has an answer, as "GET /v1/…". */
  endpoints: readonly string[];
  /**
   * Resolves once the server has closed and the database after it.
   */
  close(): Promise<void>;
}

/**
 * Calls under these patterns are logged, have their bodies limited and end in a 404 when no route
 * takes them. A route under a new version prefix needs its pattern here to get the same.
 */
const API_PATHS = ['/v1/*', '/v1.1/*', '/v1.2/*'];
const MEDIA_FOLDER = path.join(__dirname, 'content', 'media');

/** With Node's five seconds, a stall of that length closes a connection under its next request. */
const KEEP_ALIVE_MS = 600_000;

/**
 * Rejects when the server cannot listen, with a `StartError` if the port is taken. Every option
 * may be left out: the result is then an in-memory backend on a free local port.
 */
export async function createBackend(options: BackendOptions = {}): Promise<Backend> {
  const { port = 0, host = '127.0.0.1', pace = 1 } = options;
  const log = (line: string) => options.log?.(printable(line));
  const database = openDatabase(options.databasePath ?? IN_MEMORY);
  const tokens = createTokens(database);
  const users = createUsers(database);
  // The realtime socket joins the server before the routes, which may send through it, exist.
  let app = new Hono();
  // The arrow looks `app` up anew on each request, so the full application assigned further down
  // takes effect. Passing `app.fetch` itself would bind the server to the empty one for good.
  const server = createAdaptorServer({ fetch: (...call) => app.fetch(...call) }) as Server;
  server.keepAliveTimeout = KEEP_ALIVE_MS;
  // One check, made from the host, serves the realtime socket, the routes and the forwarded
  // upgrades, so all three judge a caller alike.
  const isStranger = createStrangerCheck(host);
  const realtime = attachRealtime(server, { tokens, users, isStranger, log });
  // Files and bots get their own constants because other entries of `deps` are built from them:
  // the chat store takes the files, `scriptFor` the bots.
  const files = createFileStore(database);
  const bots = createCatalogue(database);
  const deps: BackendDeps = {
    database,
    tokens,
    accounts: createAccounts(database),
    users,
    bots,
    files,
    chats: createChatStore(database, files),
    chatLanguages: createChatLanguages(database),
    helpFor: createHelplines(options.overrides),
    scriptFor: createScriptFor({ bots, database }),
    comments: createCommentStore(database),
    streaks: createStreakStore(database, options.overrides?.streaksForAll ?? true),
    requireUser: createRequireUser(tokens, users),
    realtime,
    pushMessages: createPushMessages(database),
    log,
  };
  // The samples go in on every start, also into a database file that holds them from an earlier
  // run, so whatever is added here must cope with its own leftovers.
  addSampleBots(deps);
  addSampleProfiles(deps);
  addSampleChats(deps);
  addSampleComments(deps);
  addSampleHistory(deps);
  addSampleShelves(deps);
  addSampleStreak(deps);
  const exchange = new Exchange(deps, pace);
  answerReadAloud(deps);
  // Generating has a clock of its own beside the exchange, which gets the same pace. `close`
  // therefore has to stop both.
  const writingClock = new Clock(pace);
  answerGeneration(deps, writingClock, options.overrides);
  // From here on the server answers with the real routes. The exchange must exist by now, since
  // the chat routes take it.
  app = createApp(deps, exchange, isStranger, options);
  forwardUpgrades(server, isStranger, options.devServerUrl);

  // When listening fails, the caller gets no handle and could never call `close`. The socket and
  // the database are open already, so they are closed here before the error goes on.
  try {
    await listen(server, port, host);
  } catch (error) {
    realtime.close();
    database.close();
    throw error;
  }

  // Starts only after listening has succeeded, so the failure path above has no reminders to stop.
  const stopReminders = watchReminders(deps);
  // With port 0 the system chooses, so the number can be read only now. A server that listens on a
  // host and port reports an `AddressInfo`, which makes the cast hold.
  const actualPort = (server.address() as AddressInfo).port;
  return {
    url: `http://${host === '127.0.0.1' || host === '0.0.0.0' ? 'localhost' : host}:${actualPort}`,
    port: actualPort,
    deps,
    endpoints: endpointsOf(app),
    // Takes things down from the top: first what starts work by itself, then the connections, and
    // last the database, which the others may use until then.
    async close() {
      stopReminders();
      exchange.close();
      writingClock.stop();
      realtime.close();
      // `server.close` waits for open connections, and an idle one may be kept for ten minutes, so
      // they are cut first.
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
      database.close();
    },
  };
}

/**
 * Hono runs matching handlers in the order of their registration. Middleware must therefore come
 * before the routes, and the catch-alls after them.
 */
function createApp(
  deps: BackendDeps,
  exchange: Exchange,
  isStranger: StrangerCheck,
  { staticDir, devServerUrl, overrides = {} }: BackendOptions,
): Hono {
  const app = new Hono();
  // The log comes first, so that it wraps the checks below and sees the calls they refuse as well.
  for (const version of API_PATHS) app.use(version, requestLog(deps.log));
  app.use(onlyOwnFrames);
  app.use(refuseStrangers(isStranger));
  for (const version of API_PATHS) app.use(version, bodyLimits);

  // Goes to both the identity routes and the web sign-in, so that the two work with the same
  // vouchers.
  const customTokens = createVouchers<Account>();
  // Each group declares its full paths, version included, which is why all of them are mounted at
  // the root.
  app.route('/', identityRoutes(deps, customTokens));
  app.route('/', configRoutes(deps, overrides));
  app.route('/', onboardingRoutes(deps, overrides));
  app.route('/', avatarRoutes(deps));
  app.route('/', creatorRoutes(deps));
  app.route('/', draftRoutes(deps, overrides));
  app.route('/', publishRoutes(deps, overrides));
  app.route('/', coverRoutes(deps));
  app.route('/', preferenceRoutes(deps));
  app.route('/', homeRoutes(deps, overrides));
  app.route('/', searchRoutes(deps));
  app.route('/', novelRoutes(deps));
  app.route('/', sceneRoutes(deps));
  app.route('/', chatRoutes(deps, exchange));
  app.route('/', commentRoutes(deps));
  app.route('/', feedbackRoutes(deps));
  app.route('/', botProfileRoutes(deps));
  app.route('/', documentViewerRoutes());
  app.route('/', seedingRoutes(deps));
  app.route('/', messageHistoryRoutes(deps));
  app.route('/', streakRoutes(deps));
  app.route('/', streakControlRoutes(deps));
  app.route('/', erasureRoutes(deps));
  app.route('/', webStudioRoutes(deps));
  app.route('/', webSignInRoutes(deps, customTokens));
  app.route('/', pushRoutes(deps));
  app.route('/', clientEventRoutes(deps));
  app.route('/', realtimeControlRoutes(deps));
  app.route('/', vendorRoutes(overrides));
  app.route('/', siteRoutes());
  app.route('/', signedUploadRoutes(deps));
  app.route('/', storedFileRoutes(deps));
  // `GET /media/files/:key` belongs to a group above and so is tried before this wildcard.
  app.get('/media/*', mediaFiles('/media', MEDIA_FOLDER));
  // Ends unanswered calls under the backend's own prefixes. Without it a mistyped API path would
  // fall through to the browser app or the dev server below.
  for (const own of [...API_PATHS, '/media/*']) app.all(own, (c) => c.notFound());

  // A built app wins over a dev server when both are given. With neither, every other path gets
  // the 404 below.
  if (staticDir) app.get('*', builtApp(staticDir));
  else if (devServerUrl) app.all('*', devServerRequests(devServerUrl));

  app.notFound((c) => errorResponse(c, new ApiError(404, 'NOT_FOUND', 'There is nothing here.')));
  // An `ApiError` is an intended refusal and keeps its status and code. Anything else is logged
  // with its stack, while the caller learns only that something went wrong.
  app.onError((error, c) => {
    if (error instanceof ApiError) return errorResponse(c, error);
    deps.log(`${c.req.method} ${c.req.path} failed: ${error.stack ?? error.message}`);
    return errorResponse(c, new ApiError(500, 'SERVER_ERROR', 'Something went wrong.'));
  });
  return app;
}

/**
 * Reads the calls from Hono's route table. `use` and `all` register under the method ALL, so
 * middleware and catch-alls drop out. A route has one entry per handler: `requireUser` and the
 * handler behind it list `GET /v1/users/:uuid/detail/` twice, and the Set folds them into one.
 */
function endpointsOf({ routes }: Hono): string[] {
  const calls = routes.filter(({ method }) => method !== 'ALL');
  return [...new Set(calls.map(({ method, path: called }) => `${method} ${called}`))];
}

/**
 * Turns the server's events into a promise. A failure to listen arrives as an `error` event, not
 * as an exception, so the listener is set before the call. A taken port becomes a sentence for
 * whoever starts the backend; other errors pass unchanged.
 */
function listen(server: Server, port: number, host: string): Promise<void> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const taken = `Port ${port} is taken: stop what uses it, or choose another port.`;
      reject(error.code === 'EADDRINUSE' ? new StartError(taken) : error);
    });
    server.listen(port, host, resolve);
  });
}
