/*
 * Checks how the server's page becomes chat flags, and how a reply layout is settled when the
 * server names none or an unknown one.
 */
import { type ChatFlags, mapChatFlags, resolveReplyLayout } from './chatFlags';

// Null and absent differ by field: `show_timestamp` null becomes false but stays undefined when
// absent, while `stt_enabled` is true in both cases.
test.each<[Record<string, unknown>, Partial<ChatFlags>]>([
  [{}, { sttEnabled: true, showTimestamp: undefined, keyboardDismissOnMessageTurn: undefined }],
  [
    { show_timestamp: null, stt_enabled: null },
    { showTimestamp: false, sttEnabled: true },
  ],
  [
    { pretty_format_options: { bold: false } },
    { prettyFormatOptions: { bold: false, italic: true } },
  ],
  [{ bot_type: 'story' }, { keyboardDismissOnMessageTurn: true }],
  [
    { bot_type: 'story', keyboard_dimiss_on_message_turn: false },
    { keyboardDismissOnMessageTurn: false },
  ],
  [{ bot_type: 'challenger', regenerate_message_enabled: 1 }, { regenerateMessageEnabled: false }],
  [{ show_continue_reading_label: 5 }, { continueReadingLabel: 'continue reading' }],
  [{ show_continue_reading_label: ' read on ' }, { continueReadingLabel: 'read on' }],
])('the flags of %j', (page, flags) => {
  // Compares just the flags that a case names.
  expect(mapChatFlags(page)).toMatchObject(flags);
});

test.each([
  ['bottom', 'story', 'bottom'],
  [undefined, 'story', 'user-inline'],
  ['other', 'role_play', 'user-inline-message'],
  ['other', 'challenger', 'bottom'],
])('the layout %s of a %s bot is %s', (layout, botType, resolved) => {
  // 'other' is no known layout, so it is treated like undefined and the bot's type decides.
  expect(resolveReplyLayout(layout, botType)).toBe(resolved);
});
