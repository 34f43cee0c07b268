import { serverTime } from '@/platform/lifecycle/serverTime';
import { type ChatMessage, nextDeviceId } from '@/services/chat/chatMessage';

/** What the user has just said, shown before it has left the device. */
export function userRow(text: string): ChatMessage {
  return {
    id: nextDeviceId(),
    text,
    fromBot: false,
    isUser: true,
    isSystem: false,
    isScene: false,
    timestamp: new Date(serverTime()).toISOString(),
    shouldAnimate: true,
    status: 'sent',
    storedAs: null,
  };
}
