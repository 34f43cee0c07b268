/*
 * Builds the rows of one finished reading from a bot's script: the opening, then for a story the
 * outcome of one opening choice and each beat's lines with one choice made after them.
 */
import type { Bot } from '../bots/bot';
import { messagesOf, openingOf } from '../chat/answering/answer';
import { linesOf } from '../chat/answering/Speaker';
import type { NovelRow } from '../content/novels/novel';
import type { Say } from '../content/scripts/format/lines';
import type { Choice } from '../content/scripts/format/script';
import { scriptOf } from '../content/scripts/scripts';

/** A story as its creator played it. Stories that share a script take different ways through it. */
export function playedThrough(bot: Bot, playerName: string): NovelRow[] {
  const script = scriptOf(bot);
  const names = { name: playerName, bot: bot.name };
  const opening = openingOf(script, bot.opening, null, names);
  if (script.type !== 'story') return opening;

  const said = (say: Say) => messagesOf(script, linesOf(say), names);
  const chosen = (choices: readonly Choice[], turn: number): NovelRow[] => {
    // The id shifts the pick: with 3 choices, id 7 takes index 1 on turn 0 and index 2 on turn 1.
    // An empty list makes the index NaN, so no rows come of it.
    const choice = choices[(bot.id + turn) % choices.length];
    return choice ? [{ sender_type: 'user', content: choice.body }, ...said(choice.outcome)] : [];
  };
  return [
    ...opening,
    ...chosen(script.openingChoices, 0),
    ...script.beats.flatMap(({ say, choices }, turn) => [...said(say), ...chosen(choices, turn)]),
  ];
}
