/*
 * Puts a finished recording into the chat as a row, uploads its audio, sends the resulting key
 * over the chat socket and writes the outcome back to the row. A first send and a retry meet in
 * one private delivery routine, which arms the response cycle, raises the store's uploading flag
 * and lowers it again however the attempt ends. The row carries what a retry needs: the local
 * path, the uploaded key once there is one, the duration and the count of retries. After each wait
 * the account is checked again, so a delivery stops when its user has left.
 */
import { createStore } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { listChat, tellOfFailure } from '@/screens/chat/exchange/announce';
import type { ChatExchange } from '@/screens/chat/exchange/ChatExchange';
import { chatSocket, ensureSocketConnected } from '@/screens/chat/exchange/chatSocket';
import { removePlayButtons } from '@/screens/chat/messages/turns';
import { userRow } from '@/screens/chat/messages/userRow';
import type { ChatSuggestions } from '@/screens/chat/replies/ChatSuggestions';
import type { ResponseCycles } from '@/screens/chat/replies/ResponseCycles';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { deleteAudioFile } from '@/services/audio/recordings';
import { chatApi } from '@/services/chat/chatApi';
import { type ChatMessage, MAX_VOICE_RETRIES, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { messageForAssetType } from '@/services/chat/messagePreview';

interface VoicePartners {
  cycles: ResponseCycles;
  suggestions: Pick<ChatSuggestions, 'resetSuggestions'>;
  exchange: Pick<ChatExchange, 'registerSentVoiceMessage' | 'changeOwnRow'>;
}

interface Recording {
  id: string;
  path: string;
  /** In milliseconds. */
  duration: number;
  /**
   * Set when an earlier attempt got through its upload. The delivery then starts at the sending,
   * since the local file has already been given up for deletion.
   */
  uploadedAs?: string;
}

const UPLOADING = { isUploading: true, uploadProgress: 0 };
const SENT = { isUploading: false, uploadProgress: 100, uploadError: false, isNotSent: false };
/**
 * The uploadError mark is what lets a later retry through; without it the tap is ignored.
 */
const FAILED = { isUploading: false, uploadProgress: 0, uploadError: true };

const FAILURES = {
  send: { log: 'Error sending voice message:', toast: 'Failed to send voice message' },
  retry: { log: 'Error retrying voice message:', toast: 'Failed to retry voice message' },
};

/** Shows a recording at once, uploads it and sends it. It still leaves when its chat has closed. */
export class ChatVoice {
  readonly store = createStore(() => ({ isUploadingVoiceMessage: false }));

  constructor(
    private readonly chat: ChatContext,
    private readonly partners: VoicePartners,
  ) {}

  readonly handleSendVoiceMessage = async (path: string, duration: number): Promise<void> => {
    const row: ChatMessage = {
      ...userRow(''),
      ...UPLOADING,
      modality: MODALITY_TYPES.audio,
      media_url: path,
      localFilePath: path,
      duration,
      retryCount: 0,
    };
    // The list runs newest first, so the new row goes to the front.
    this.chat.setMessages((rows) => [row, ...removePlayButtons(rows)]);
    await this.deliver({ id: row.id, path, duration }, FAILURES.send);
  };

  readonly handleRetryVoiceMessage = async (id: string): Promise<void> => {
    const row = this.chat.messages.find((other) => other.id === id);
    // A retry needs something to send, either the local file or the uploaded key, and a duration
    // other than zero.
    if (!(row?.localFilePath || row?.uploadedAs) || !row.duration) {
      return chatLogger.error('Cannot retry: message not found or missing required data');
    }
    // The second of two quick taps would send the message twice.
    if (!row.uploadError) return;
    // A row without a local path got here by its uploadedAs, and with that the delivery does not
    // read the path.
    const { retryCount = 0, localFilePath: path = '', duration, uploadedAs } = row;
    if (retryCount >= MAX_VOICE_RETRIES) {
      chatLogger.log('Max retry attempts reached for message:', id);
      return tellOfFailure(this.chat, 'Max retry attempts reached');
    }
    // This runs before the first await, so a second tap already finds uploadError cleared. The
    // count rises at the start of an attempt: with a limit of 3, rows at 0, 1 and 2 go on and a
    // row at 3 is refused.
    this.partners.exchange.changeOwnRow(id, {
      ...UPLOADING,
      uploadError: false,
      retryCount: retryCount + 1,
    });
    const wasSent = await this.deliver({ id, path, duration, uploadedAs }, FAILURES.retry);
    if (wasSent) chatLogger.log('Voice message retry successful');
  };

  /** Frees the composer. The upload goes on, and its row shows how it ends. */
  readonly handleCancelVoiceUpload = (): void => {
    this.store.setState({ isUploadingVoiceMessage: false });
    chatLogger.log('Voice message upload cancelled');
  };

  private async deliver(recording: Recording, failure: { log: string; toast: string }) {
    const { chat } = this;
    const { cycles, suggestions, exchange } = this.partners;
    const { id } = recording;
    // Armed before the upload, so the cycle also spans the time the upload takes. A failure has to
    // settle it again, or the chat would go on waiting for a reply to a message that never left.
    cycles.armResponseCycle();
    this.store.setState({ isUploadingVoiceMessage: true });
    useStorySuggestionsStore.getState().clear();
    suggestions.resetSuggestions();
    try {
      const uploadedAs = recording.uploadedAs ?? (await this.upload(recording));
      const payload = await sendVoice(chat, uploadedAs, recording.duration);
      exchange.changeOwnRow(id, SENT);
      exchange.registerSentVoiceMessage(id, payload);
      listChat(chat, { last_message: messageForAssetType(MODALITY_TYPES.audio) });
      return true;
    } catch (error) {
      // With another account in place, the failure is neither logged nor shown, and the rows are
      // left alone.
      if (!chat.account.isCurrent()) return false;
      cycles.settleResponseCycle();
      chatLogger.error(failure.log, error);
      exchange.changeOwnRow(id, FAILED);
      tellOfFailure(chat, failure.toast);
      return false;
    } finally {
      this.store.setState({ isUploadingVoiceMessage: false });
    }
  }

  /** Gives the key of the copy, from which the row plays afterwards. */
  private async upload({ id, path }: Recording): Promise<string> {
    const { s3_key, cdn } = await chatApi.uploadMediaFile(path);
    // Ends the attempt before the row or the file is touched if the account changed during the
    // upload.
    this.chat.account.assertCurrent();
    // Without a cdn the result is the bare key, with no slash in front.
    const media_url = [cdn, s3_key].filter(Boolean).join('/');
    // The row is pointed at the copy before the local file goes, so it does not refer to a deleted
    // recording. Keeping the key here also spares a retry the upload when only the sending fails.
    this.partners.exchange.changeOwnRow(id, { media_url, uploadedAs: s3_key });
    void deleteAudioFile(path);
    return s3_key;
  }
}

/** Sends nothing once the account has left. */
async function sendVoice({ account, slug, bot }: ChatContext, s3_key: string, duration: number) {
  // Connecting can take a while, so the account is checked once more before anything is sent.
  const isConnected = await ensureSocketConnected(account.isCurrent);
  account.assertCurrent();
  if (!isConnected) throw new Error('Socket connection failed');

  const modality = MODALITY_TYPES.audio;
  const payload = { s3_key, modality, slug, scene_id: bot.sceneId ?? '', duration };
  chatSocket.sendMessage(payload);
  chatLogger.log('Voice message sent:', s3_key);
  return payload;
}
