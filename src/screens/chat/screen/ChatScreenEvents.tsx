import { useEffect, useState } from 'react';
import type { MessageParams } from '@/navigation/routes';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { recordClientEvent } from '@/services/clientEvents/recorder';

/** Reports that a chat was opened, and from where. It draws nothing. */
export function ChatScreenEvents({ bot, entry_point = 'unknown' }: MessageParams): null {
  const [firstBotId] = useState(bot.id);
  // A link's query gives its id as a text.
  const bot_id = Number(bot.id) ? String(bot.id) : bot.slug || '';

  useEffect(() => {
    trackEvent(ANALYTICS_EVENTS.CHAT_SCREEN_VIEWED, { bot_id: firstBotId });
  }, [firstBotId]);

  useEffect(() => {
    recordClientEvent('chat.opened', { bot_id, entry_point });
  }, [bot_id, entry_point]);
  return null;
}
