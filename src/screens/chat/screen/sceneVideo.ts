import { type ChatMessage, MODALITY_TYPES } from '@/services/chat/chatMessage';

/** The video that opens the scene: that of the oldest row, else the newest one of the chat. */
export function pickSceneVideo(messages: readonly ChatMessage[]): string | undefined {
  return videoOf(messages.at(-1))?.url || videoOf(messages.find(videoOf))?.url || undefined;
}

function videoOf(row: ChatMessage | undefined) {
  return row?.assets?.find(({ type }) => type === MODALITY_TYPES.video);
}
