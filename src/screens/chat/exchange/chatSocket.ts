import { wait } from '@/platform/lifecycle/Timer';
import { SocketAuthRecoveryReason, socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import { asRecord } from '@/values/records';

interface ChatAddress {
  slug: string;
  scene_id?: string | number;
}

/** A batch of lines, a request to go on with a story, or a voice message. */
export interface ChatMessagePayload extends ChatAddress {
  user_messages?: readonly string[];
  story_forward_counter?: number;
  s3_key?: string;
  modality?: string;
  duration?: number;
}

const CONNECTION_POLL_MS = 500;
const CONNECTION_POLLS = 10;

/** What the chat says over the socket. */
export const chatSocket = {
  /** False: refused, and no callback will come. `onEmitted` may run before this returns. */
  sendMessageWhenConnected(
    payload: ChatMessagePayload,
    onEmitted?: (admissionId?: number) => void,
    onRejected?: (error: Error) => void,
  ): boolean {
    const event = SOCKET_EVENTS.sendMessage;
    return socketClient.emitWhenConnected(event, payload, onEmitted, onRejected);
  },

  /** What waits for a connection would bring a deleted chat back. */
  withdrawMessages(slug: string): void {
    socketClient.withdrawEmissions(
      (event, data) => event === SOCKET_EVENTS.sendMessage && asRecord(data).slug === slug,
    );
  },

  /** Sends now or not at all. */
  sendMessage: (payload: ChatMessagePayload): void =>
    socketClient.emit(SOCKET_EVENTS.sendMessage, payload),

  /** Keeps the admission of the first sending. */
  resendMessageAfterAuthRecovery: (
    payload: ChatMessagePayload,
    onRejected?: (error: Error) => void,
  ): boolean =>
    socketClient.emitAuthRetryWhenConnected(SOCKET_EVENTS.sendMessage, payload, onRejected),

  claimResponseAdmission: (admissionId: number, consumerId: string) =>
    socketClient.claimResponseAdmission(admissionId, consumerId),
  releaseResponseAdmission: (admissionId: number) =>
    socketClient.releaseResponseAdmission(admissionId),
  cancelResponseAdmission: (admissionId: number) =>
    socketClient.cancelResponseAdmission(admissionId),

  generateReplies: (payload: ChatAddress) =>
    socketClient.emit(SOCKET_EVENTS.generateReplies, payload),

  /** Sends now or not at all, and tells which. */
  regenerateMessage(payload: { slug: string }): boolean {
    const isConnected = socketClient.isConnected();
    socketClient.emit(SOCKET_EVENTS.regenerateMessage, payload);
    return isConnected;
  },

  readAloudMessage(
    payload: { slug: string; message_id: string },
    onError?: (error: Error) => void,
  ): boolean {
    try {
      if (!socketClient.isConnected()) throw new Error('Socket is not connected');
      socketClient.emit(SOCKET_EVENTS.readAloudMessage, payload);
      return true;
    } catch (error) {
      onError?.(error instanceof Error ? error : new Error('Socket emission failed'));
      return false;
    }
  },

  isConnected: () => socketClient.isConnected(),
  refreshConnection: () => socketClient.refreshConnection(SocketAuthRecoveryReason.Chat),
  refreshAfterAuthRejection: () =>
    socketClient.refreshConnection(SocketAuthRecoveryReason.AuthRejection),
};

/** Waits up to five seconds for a connection, and no longer than the caller's chat is open. */
export async function ensureSocketConnected(isOpen: () => boolean): Promise<boolean> {
  if (chatSocket.isConnected()) return true;
  await chatSocket.refreshConnection();
  for (let poll = 0; poll < CONNECTION_POLLS; poll += 1) {
    if (chatSocket.isConnected() || !isOpen()) break;
    await wait(CONNECTION_POLL_MS);
  }
  return chatSocket.isConnected();
}
