import { APP_LINKS } from '@/config/links';
import { chatLogger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';
import type { ChatBot } from '@/services/chat/chatBot';

const INVITATION = `Come and chat with the characters of Mirelo : ${APP_LINKS.PLAY_STORE}`;

export function shareBot({ share_text }: ChatBot): void {
  shareOnce({
    message: share_text || INVITATION,
    url: APP_LINKS.PLAY_STORE,
    title: 'Share Mirelo',
  }).catch((error) => chatLogger.error('Error sharing the bot:', error));
}
