import { randomUUID } from 'node:crypto';
import type { PushMessage, PushMessages } from './pushMessages';

/** A notification that the system shows by itself, unlike a chat message. */
export interface Notice {
  title: string;
  body: string;
  /** What a tap opens. */
  link?: string;
  image?: string;
}

export function noticeMessage({ title, body, link, image }: Notice): PushMessage {
  const messageId = randomUUID();
  return {
    messageId,
    sentTime: Date.now(),
    data: { intent_id: messageId, ...(link && { uri: link }), ...(image && { image }) },
    notification: { title, body },
  };
}

/** Reaches every device of the user. */
export function sendNotice(pushMessages: PushMessages, userId: number, notice: Notice): void {
  for (const { pushToken } of pushMessages.devices(userId)) {
    pushMessages.send(pushToken, noticeMessage(notice));
  }
}
