/*
 * Opens sharing with the content built from a bot's share text; a failure is logged and does not
 * reach the caller.
 */
import { botShareContent } from '@/components/share/botShareContent';
import { chatLogger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';
import type { ChatBot } from '@/services/chat/chatBot';

export function shareBot({ share_text }: ChatBot): void {
  shareOnce(botShareContent(share_text)).catch((error) =>
    chatLogger.error('Error sharing the bot:', error),
  );
}
