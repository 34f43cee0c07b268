import { type ChatMessage, isMediaOnlyMessage, mapMessagesDeep } from '@/services/chat/chatMessage';
import type { ChatFlags } from './chatFlags';

type Rows = readonly ChatMessage[];

/** The buttons under the newest row of the bot. */
export interface LastBotButtons {
  showPlayButton: boolean;
  showRegenerateButton: boolean;
  showDeleteButton: boolean;
  showReadAloudButton: boolean;
}

const NO_TURN_BUTTONS = {
  showPlayButton: false,
  showRegenerateButton: false,
  showDeleteButton: false,
};

export function updateMessagesWithPlayButton(
  messages: Rows,
  play = true,
  regenerate = true,
  canDelete = false,
  readAloud = false,
): Rows {
  const newest = messages.find(isBotRow);
  return messages.map((row) => ({
    ...row,
    showPlayButton: play && row === newest,
    showRegenerateButton: regenerate && row === newest,
    showDeleteButton: canDelete && row === newest,
    showReadAloudButton: readAloud && canBeReadAloud(row),
  }));
}

/** Takes continue, regenerate and delete off. Rows without them stay the same rows. */
export function removePlayButtons(messages: Rows): Rows {
  return mapMessagesDeep(messages, (row) =>
    hasTurnButtons(row) ? { ...row, ...NO_TURN_BUTTONS } : row,
  );
}

/** Gives the newest row the turn buttons of its copy. A row that others follow gets none. */
export function withTurnButtonsOf(messages: Rows, copy: ChatMessage): Rows {
  if (messages[0]?.id !== copy.id || !hasTurnButtons(copy)) return messages;
  const { showPlayButton, showRegenerateButton, showDeleteButton } = copy;
  return mapMessagesDeep(messages, (row) =>
    row.id === copy.id ? { ...row, showPlayButton, showRegenerateButton, showDeleteButton } : row,
  );
}

export function applyReadAloudButtons(messages: Rows): Rows {
  return mapMessagesDeep(messages, withReadAloudButton);
}

export function lastTurnHasUserMessage(messages: Rows): boolean {
  return lastTurn(messages).asked.some((row) => row.isUser);
}

export function captureLastBotButtons(messages: Rows): LastBotButtons {
  const newest = messages.find(isBotRow);
  return {
    showPlayButton: newest?.showPlayButton ?? false,
    showRegenerateButton: newest?.showRegenerateButton ?? false,
    showDeleteButton: newest?.showDeleteButton ?? false,
    showReadAloudButton: newest?.showReadAloudButton ?? false,
  };
}

/** After a deleted turn: hands its buttons to the turn before, as far as that one can use them. */
export function applyCarriedButtonsToLastBot(
  messages: Rows,
  carried: LastBotButtons,
  deleteMessageEnabled: boolean,
): Rows {
  const newest = messages.find(isBotRow);
  if (!newest) return messages;
  const wasAsked = lastTurnHasUserMessage(messages);
  const readAloud = carried.showReadAloudButton || Boolean(newest.showReadAloudButton);
  const buttons: LastBotButtons = {
    showPlayButton: carried.showPlayButton,
    showRegenerateButton: carried.showRegenerateButton && wasAsked,
    showDeleteButton: carried.showDeleteButton && deleteMessageEnabled && wasAsked,
    showReadAloudButton: readAloud && !isMediaOnlyMessage(newest),
  };
  // By id, since the head of a block is drawn through its copy among the block's members.
  return mapMessagesDeep(messages, (row) => (row.id === newest.id ? { ...row, ...buttons } : row));
}

/** Gives an answer that nothing follows the buttons that the chat offers, and takes them off others. */
export function withOfferedButtons(messages: Rows, flags: ChatFlags): Rows {
  const plain = removePlayButtons(messages);
  if (!plain[0]?.fromBot) return plain;
  const offered: LastBotButtons = {
    showPlayButton: flags.storyForwardEnabled,
    showRegenerateButton: flags.regenerateMessageEnabled,
    showDeleteButton: flags.deleteMessageEnabled,
    showReadAloudButton: flags.readAloudEnabled,
  };
  const rows = flags.readAloudEnabled ? applyReadAloudButtons(plain) : plain;
  return applyCarriedButtonsToLastBot(rows, offered, flags.deleteMessageEnabled);
}

export function getDeleteTurnMessageIds(messages: Rows): {
  botMessageIds: string[];
  allMessageIds: string[];
} {
  const { answer, asked } = lastTurn(messages);
  return { botMessageIds: idsOf(answer), allMessageIds: idsOf([...answer, ...asked]) };
}

export function getRegeneratingMessageIds(messages: Rows): Set<string> {
  return new Set(idsOf(lastTurn(messages).answer));
}

/** The rows from the start of the list for as long as they pass the test. */
export function takeWhile(messages: Rows, test: (row: ChatMessage) => boolean): Rows {
  const end = messages.findIndex((row) => !test(row));
  return end < 0 ? messages : messages.slice(0, end);
}

export function idsOf(messages: readonly { id: string }[]): string[] {
  return messages.map(({ id }) => id);
}

/** The newest run of the bot's rows, and what lies between it and the bot's row before. */
function lastTurn(messages: Rows): { answer: Rows; asked: Rows } {
  const answer = takeWhile(messages, (row) => row.fromBot);
  return { answer, asked: takeWhile(messages.slice(answer.length), (row) => !row.fromBot) };
}

function hasTurnButtons(row: ChatMessage): boolean {
  return Boolean(row.showPlayButton || row.showRegenerateButton || row.showDeleteButton);
}

function withReadAloudButton(row: ChatMessage): ChatMessage {
  const lacksButton = !row.showReadAloudButton && canBeReadAloud(row);
  return lacksButton ? { ...row, showReadAloudButton: true } : row;
}

function canBeReadAloud(row: ChatMessage): boolean {
  return isBotRow(row) && !isMediaOnlyMessage(row);
}

function isBotRow(row: ChatMessage): boolean {
  return row.fromBot && !row.isSystem;
}
