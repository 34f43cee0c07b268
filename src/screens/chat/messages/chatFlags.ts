import type { PlayGuideDoc } from '@/navigation/routes';
import { type BotType, isChallengerBot, isRolePlayBot, isStoryBot } from '@/services/chat/botTypes';
import { asRecord, isRecord } from '@/values/records';
import { optionalText } from '@/values/text';

/** How the server steers one conversation. */
export interface ChatFlags {
  /** Bubbles draw bold and italic marks, each kind unless its option is off. */
  prettyFormat: boolean;
  prettyFormatOptions: { bold: boolean; italic: boolean };
  availableScene: boolean;
  storyForwardEnabled: boolean;
  autoReplyEnabled: boolean;
  /** Read through `resolveReplyLayout`. */
  replyGenerationLayout?: string;
  replyGenerationHeading?: string;
  disableInput: boolean;
  hideInput: boolean;
  placeholderText?: string;
  /** The microphone records voice messages; otherwise it dictates. */
  sttEnabled: boolean;
  /** Until the user has sent this many messages, they pick replies in place of typing. */
  initialSmartReplyLimit: number;
  /** How many messages the user had sent when the chat was loaded. */
  botNMessage: number;
  themeToggleEnabled: boolean;
  showThemeToggleTooltip: boolean;
  /** "all" puts a time on every row, anything else on the last row of a group. */
  showTimestampLayout: string;
  /** Absent leaves it to the bot's type. */
  showTimestamp?: boolean;
  /** Absent leaves it to the message list. */
  showMessageStatus?: boolean;
  keyboardDismissOnMessageTurn?: boolean;
  regenerateMessageEnabled: boolean;
  deleteMessageEnabled: boolean;
  readAloudEnabled: boolean;
  playGuideDoc?: PlayGuideDoc;
  showChatPlayGuide: boolean;
  showContinueReadingNudge: boolean;
  continueReadingLabel: string;
}

/** Chips above the composer, cards in the list, or messages in the list. */
export type ReplyLayout = 'bottom' | 'user-inline' | 'user-inline-message';

/** What holds until the first page has arrived. */
export const defaultChatFlags: ChatFlags = { ...mapChatFlags({}), sttEnabled: false };

export function mapChatFlags(
  page: Readonly<Record<string, unknown>>,
  botType: BotType = optionalText(page.bot_type),
): ChatFlags {
  const formats = asRecord(page.pretty_format_options);
  // Spelled so on the wire.
  const dismissesKeyboard = page.keyboard_dimiss_on_message_turn ?? undefined;
  return {
    prettyFormat: Boolean(page.pretty_format),
    prettyFormatOptions: {
      bold: Boolean(formats.bold ?? true),
      italic: Boolean(formats.italic ?? true),
    },
    availableScene: Boolean(page.available_scene),
    storyForwardEnabled: Boolean(page.story_forward_enabled),
    autoReplyEnabled: Boolean(page.reply_generation_enabled),
    replyGenerationLayout: optionalText(page.reply_generation_layout),
    replyGenerationHeading: optionalText(page.reply_generation_heading),
    disableInput: Boolean(page.disable_input),
    hideInput: Boolean(page.hide_input),
    placeholderText: optionalText(page.placeholder_text),
    sttEnabled: Boolean(page.stt_enabled ?? true),
    initialSmartReplyLimit: countOf(page.auto_reply_generation_limit),
    botNMessage: countOf(page.n_user_message),
    themeToggleEnabled: Boolean(page.theme_toggle_enabled),
    showThemeToggleTooltip: Boolean(page.show_theme_toggle_tooltip),
    showTimestampLayout: optionalText(page.show_timestamp_layout) ?? 'all',
    showTimestamp: optionalFlag(page.show_timestamp),
    showMessageStatus: optionalFlag(page.show_message_status),
    keyboardDismissOnMessageTurn:
      optionalFlag(dismissesKeyboard) ?? (botType ? isStoryBot(botType) : undefined),
    regenerateMessageEnabled:
      Boolean(page.regenerate_message_enabled) && !isChallengerBot(optionalText(page.bot_type)),
    deleteMessageEnabled: Boolean(page.delete_message_enabled),
    readAloudEnabled: Boolean(page.read_aloud_enabled),
    playGuideDoc: playGuideOf(page.play_guide_doc),
    showChatPlayGuide: Boolean(page.show_chat_play_guide),
    showContinueReadingNudge: Boolean(page.show_continue_reading_nudge ?? true),
    continueReadingLabel:
      optionalText(page.show_continue_reading_label)?.trim() || 'continue reading',
  };
}

export function resolveReplyLayout(layout: string | undefined, botType: BotType): ReplyLayout {
  if (layout === 'bottom' || isInlineLayout(layout)) return layout;
  if (isStoryBot(botType)) return 'user-inline';
  return isRolePlayBot(botType) ? 'user-inline-message' : 'bottom';
}

export function isInlineLayout(
  layout: string | undefined,
): layout is Exclude<ReplyLayout, 'bottom'> {
  return layout === 'user-inline' || layout === 'user-inline-message';
}

export function resolveKeyboardDismissOnMessageTurn(
  flag: boolean | undefined,
  botType: BotType,
): boolean {
  return flag ?? isStoryBot(botType);
}

/** Null counts as off. */
function optionalFlag(value: unknown): boolean | undefined {
  return value === undefined ? undefined : Boolean(value);
}

function countOf(value: unknown): number {
  return Number(value) || 0;
}

function playGuideOf(doc: unknown): PlayGuideDoc | undefined {
  if (!isRecord(doc)) return undefined;
  const { type, title, description } = asRecord(doc.content);
  return {
    header: { label: optionalText(asRecord(doc.header).label) },
    content: {
      type: optionalText(type),
      title: optionalText(title),
      description: optionalText(description),
    },
    cta_label: optionalText(doc.cta_label),
  };
}
