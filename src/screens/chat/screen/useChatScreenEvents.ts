/*
 * Turns on the screen recording hook and sends two reports from separate effects, so each is sent
 * again just when its own values change. The analytics view is tied to the first bot, the client
 * event to the current bot and entry point.
 */
import { useEffect, useState } from 'react';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import type { MessageParams } from '@/navigation/routes';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { recordClientEvent } from '@/services/clientEvents/recorder';

/** Reports that a chat was opened, and from where. */
export function useChatScreenEvents({ bot, entry_point = 'unknown' }: MessageParams): void {
  // State keeps the id of the first render, so a later change of the bot does not count as another
  // view.
  const [firstBotId] = useState(bot.id);
  // A link's query gives its id as a text.
  const bot_id = Number(bot.id) ? String(bot.id) : bot.slug || '';

  useScreenRecording({ screenName: CHAT_STACK_SCREENS.MESSAGE });

  useEffect(() => {
    trackEvent(ANALYTICS_EVENTS.CHAT_SCREEN_VIEWED, { bot_id: firstBotId });
  }, [firstBotId]);

  // An id of 42 and one of '42' both give '42', so a change of type alone sends nothing new.
  useEffect(() => {
    recordClientEvent('chat.opened', { bot_id, entry_point });
  }, [bot_id, entry_point]);
}
