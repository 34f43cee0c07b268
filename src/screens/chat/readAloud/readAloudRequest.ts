import { Timer } from '@/platform/lifecycle/Timer';
import { chatSocket } from '@/screens/chat/exchange/chatSocket';
import { accountScope } from '@/services/session/accountScope';
import { socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import { classifyReadAloudFrame } from './readAloudFrames';
import { type ReadAloudResult, rememberReadAloudResult } from './readAloudResults';

interface ReadAloudRequest {
  botSlug: string;
  messageId: string;
  /** One of the two is called, once; after a sign-out neither. */
  onSpoken(result: ReadAloudResult): void;
  onFailed(): void;
}

const ANSWER_TIMEOUT_MS = 60_000;

/** Ends the one request that all chats share. */
let releaseReadAloudRequest: (() => void) | null = null;

export function isReadAloudRequestInFlight(): boolean {
  return releaseReadAloudRequest !== null;
}

/**
 * Has the server speak a message. The request outlives its chat, and its result is kept for whoever
 * opens it next. False when it could not be sent, after `onFailed`.
 */
export function startReadAloudRequest(request: ReadAloudRequest): boolean {
  const { botSlug, messageId, onSpoken, onFailed } = request;
  const account = accountScope();
  if (!account.isCurrent()) return false;
  releaseReadAloudRequest?.();

  const timeout = new Timer();
  const stopWatchingAccount = account.onLeave(release);

  function release(): void {
    releaseReadAloudRequest = null;
    timeout.stop();
    stopWatchingAccount();
    socketClient.removeListener(SOCKET_EVENTS.readAloudResponse, onFrame);
  }

  function fail(): void {
    release();
    onFailed();
  }

  function onFrame(frame: unknown): void {
    const verdict = classifyReadAloudFrame(frame, messageId);
    if (verdict.type === 'failure') fail();
    if (verdict.type !== 'success') return;
    release();
    rememberReadAloudResult(account, botSlug, messageId, verdict.response);
    onSpoken(verdict.response);
  }

  releaseReadAloudRequest = release;
  socketClient.on(SOCKET_EVENTS.readAloudResponse, onFrame);
  timeout.start(ANSWER_TIMEOUT_MS, fail);
  return chatSocket.readAloudMessage({ slug: botSlug, message_id: messageId }, fail);
}
