import type { KaraokeAudioData } from '@/screens/chat/ChatContext';
import { type ChatFlags, mapChatFlags } from '@/screens/chat/messages/chatFlags';
import {
  checkSequentialProcessing,
  markAnimationBlock,
  willIntroOverflowViewport,
} from '@/screens/chat/messages/intro';
import {
  lastTurnHasUserMessage,
  updateMessagesWithPlayButton,
} from '@/screens/chat/messages/turns';
import { API_GENERIC_ERROR_MESSAGE, ApiError } from '@/services/api/ApiError';
import { isChallengerBot } from '@/services/chat/botTypes';
import { type ChatBot, normalizeHistoryBot, readChatBot } from '@/services/chat/chatBot';
import { type ChatMessage, deduplicateMessages } from '@/services/chat/chatMessage';
import { isUnavailableConversationBody } from '@/services/chat/unavailableBot';
import { mapApiMessageToMessage, readWireMessages } from '@/services/chat/wireMessage';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';

/** One page of a history as it came. Whoever reads a field checks it. */
export type ConversationPage = Readonly<Record<string, unknown>>;

/** Throws for what is no page, such as a hotel's: a history that cannot be read is not empty. */
export function readConversationPage(body: unknown): ConversationPage {
  const page = asRecord(body);
  if (Array.isArray(page.messages) || isUnavailableConversationBody(page)) return page;
  throw new ApiError(API_GENERIC_ERROR_MESSAGE, 0);
}

/** Newest first, where the page has them oldest first. */
export function rowsOf(page: ConversationPage): ChatMessage[] {
  return deduplicateMessages(readWireMessages(page.messages).map(mapApiMessageToMessage)).reverse();
}

export function botOf(page: ConversationPage): Partial<ChatBot> | undefined {
  const bot = readChatBot(page.bot);
  return (
    bot && normalizeHistoryBot(bot, optionalText(page.bot_type), optionalText(page.bot_status))
  );
}

export function flagsOf(page: ConversationPage): ChatFlags {
  return mapChatFlags(page, botTypeOf(page));
}

/** The rows of a first page with their buttons and, in a fresh chat, the opening as one block. */
export function openingRowsOf(page: ConversationPage, flags: ChatFlags): readonly ChatMessage[] {
  const plain = rowsOf(page);
  const wasAsked = lastTurnHasUserMessage(plain);
  const rows = updateMessagesWithPlayButton(
    plain,
    flags.storyForwardEnabled,
    flags.regenerateMessageEnabled && wasAsked,
    flags.deleteMessageEnabled && wasAsked,
    flags.readAloudEnabled,
  );
  const { needsSequential, sequentialSceneIndice } = checkSequentialProcessing(rows);
  if (flags.botNMessage !== 0 || !needsSequential) return rows;

  // An opening taller than the screen would run away from its reader, so it shows at once.
  const hasPlayGuide = flags.showChatPlayGuide && flags.playGuideDoc !== undefined;
  const shouldAnimate =
    isChallengerBot(botTypeOf(page)) || !willIntroOverflowViewport(rows, { hasPlayGuide });
  return markAnimationBlock(rows, sequentialSceneIndice, shouldAnimate);
}

export function reportOptionsOf({ report_options }: ConversationPage): string[] | undefined {
  if (!Array.isArray(report_options)) return undefined;
  return report_options.filter((reason) => typeof reason === 'string');
}

export function karaokeAudioOf(page: ConversationPage): KaraokeAudioData | undefined {
  const audioUrl = optionalText(page.audio_url);
  if (!audioUrl) return undefined;
  return {
    audioUrl,
    audioSrtUrl: optionalText(page.audio_srt_url) ?? '',
    audioDuration: Number(page.audio_duration) || 0,
    audioDescription: optionalText(page.audio_description) ?? '',
    // Spelled so on the wire.
    audioSkippable: Boolean(page.audio_skipable_enabled),
  };
}

function botTypeOf(page: ConversationPage): string | undefined {
  return botOf(page)?.bot_type ?? optionalText(page.bot_type);
}
