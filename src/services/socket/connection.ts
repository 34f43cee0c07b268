/*
 * Opens, recovers and renews the socket connection of the signed-in user. The start, the recovery
 * and the explicit refresh all end in performConnection, which takes the token from the auth
 * store, checks the build parameters and waits for the socket client. The start and the refresh
 * report a failure and swallow it, while a recovery hands it to its callers. A recovery in flight
 * is kept at module level, so that overlapping calls get the same promise.
 */
import { appIdentifier } from '@/config/buildConfig';
import { logger, socketLogger } from '@/platform/diagnostics/logger';
import { getAppVersion } from '@/services/api/requestHeaders';
import { logError } from '@/services/crashReporting';
import { AUTH_ERROR_CODES, useAuthStore } from '@/services/session/authStore';
import { formatSocketFailure, getRecentSocketFailure } from './attemptDiagnostics';
import { socketClient } from './socketClient';
import { SocketConnectionCancelledError, toError } from './socketErrors';

interface ConnectionRequest {
  /**
   * When true, an open connection is left as it is and ensureConnected is not called.
   */
  skipIfConnected?: boolean;
  /** Also send the older "socket_connect_start" event. */
  trackAnalytics?: boolean;
  source?: string;
}

/**
 * Null unless a recovery is in flight.
 */
let lifecycleRecovery: Promise<void> | null = null;

/** Connects the signed-in user after the start. Always resolves. */
export async function initializeSocketConnection(): Promise<void> {
  try {
    await performConnection({ source: 'initialization' });
  } catch (error) {
    // A cancellation is an expected end, so it is logged but kept out of crash reporting.
    if (error instanceof SocketConnectionCancelledError) {
      socketLogger.info('Socket connection cancelled during initialization');
      return;
    }
    reportFailure('Socket connection error:', error, 'initializeSocketConnection');
  }
}

/**
 * For the return to the foreground and of the network: resumes a repair that was put off, else
 * connects unless connected. Callers share one attempt, and see its failure.
 */
export function recoverSocketConnectionIfNeeded(): Promise<void> {
  // Asked before the connection state, so a repair that was put off resumes even if the socket
  // counts as connected.
  const pendingRepair = socketClient.resumePendingAuthRecovery();
  if (pendingRepair) return pendingRepair;
  if (socketClient.isConnected()) return Promise.resolve();
  if (lifecycleRecovery) return lifecycleRecovery;

  const recovery = performConnection({ trackAnalytics: false, source: 'lifecycle_recovery' });
  const forget = () => {
    // The comparison keeps a recovery that ends late from clearing the slot of a newer one.
    if (lifecycleRecovery === recovery) lifecycleRecovery = null;
  };
  lifecycleRecovery = recovery;
  // Passing the handler twice frees the slot after a failure too; otherwise later calls would get
  // the same rejected promise again.
  recovery.then(forget, forget);
  return recovery;
}

/** Closes the connection and opens a new one. Always resolves. */
export async function refreshSocketConnection(): Promise<void> {
  logger.log('[SOCKET]: Refreshing socket connection');
  // Happens before the token is looked up, so without a session the refresh just closes the
  // connection.
  socketClient.disconnect();
  try {
    await performConnection({
      skipIfConnected: false,
      trackAnalytics: false,
      source: 'explicit_refresh',
    });
  } catch (error) {
    if (error instanceof SocketConnectionCancelledError) {
      socketLogger.info('Socket connection cancelled during refresh');
      return;
    }
    reportFailure('Socket refresh connection error:', error, 'refreshSocketConnection');
  }
}

async function performConnection({
  skipIfConnected = true,
  trackAnalytics = true,
  source = 'direct',
}: ConnectionRequest): Promise<void> {
  const token = getActiveAuthToken();
  if (!token) {
    socketLogger.log('No authenticated user or token found, skipping socket connection');
    return;
  }
  // Runs before the check for an open connection, so it is reached even when nothing has to be
  // opened.
  socketClient.beginAuthenticatedSession();
  if (skipIfConnected && socketClient.isConnected()) {
    socketLogger.log('Socket already connected');
    return;
  }

  const appVersion = getAppVersion();
  const identifier = appIdentifier.android;
  // An empty value counts as missing. The error goes through the same reporting as a failed
  // connection.
  if (!appVersion || !identifier) {
    socketLogger.error('Cannot connect to socket: missing required parameters', {
      hasAppVersion: Boolean(appVersion),
      hasIdentifier: Boolean(identifier),
    });
    throw new Error('Missing required socket connection parameters');
  }
  socketLogger.log('Connecting to socket', { hasToken: true, appVersion, identifier });
  await socketClient.ensureConnected(token, appVersion, identifier, {
    source,
    trackLegacyStart: trackAnalytics,
  });
  socketLogger.log('Socket connected successfully');
}

/**
 * A sign-out under way or a refused session gives null even while a token is still stored. Errors
 * with other codes do not block the connection.
 */
function getActiveAuthToken(): string | null {
  const { isSigningOut, error, isAuthenticated, token } = useAuthStore.getState();
  if (isSigningOut || error?.code === AUTH_ERROR_CODES.AUTH_FAILED) return null;
  return isAuthenticated ? token : null;
}

function reportFailure(label: string, reason: unknown, entryPoint: string): void {
  const socketId = socketClient.getSocketId();
  socketLogger.error(label, reason, { context: `socketID-${socketId}` });
  logSocketConnectionError(toError(reason), entryPoint, socketId);
}

/** A failure that ended just now tells more than the error that it surfaced as. */
function logSocketConnectionError(error: Error, context: string, socketId: string | null): void {
  const recent = getRecentSocketFailure(socketClient.getLastConnectionResult());
  // For example, "Socket connection timed out" becomes "Socket connection timed out
  // (connect_errors=0; category=timeout)".
  const reported = recent ? new Error(formatSocketFailure(error.message, recent)) : error;
  // Without this the stack would lead to the line above instead of the place of the failure.
  reported.stack = error.stack;
  // The last two fields follow the spread, so they win over fields of the same name in the recent
  // result.
  logError(reported, { ...recent, context, socketId });
}
