/* What a turn's lines mean to this character, at this point of its play. */
import type { Script } from '../../content/scripts/format/script';
import { type Heard, hear, hearAll } from '../hearing/hear';
import { AFTER_GRAVE, GRAVE, isOneOf, REFUSED } from '../hearing/meanings';
import { wordsOf } from '../hearing/words';
import { roundAt } from './challenger';
import { solves } from './guesses';
import { suggestionsOnRequest } from './standing';
import type { ChatState } from './state';
import { choicePicked, openChoices } from './story';

const MOST_WORDS_OF_A_MOVE = 3;

export interface Listened {
  heard: readonly Heard[];
  /** The user has picked what the character offers, or solves what it asks. */
  isMove: boolean;
}

export function listen(script: Script, state: ChatState, lines: readonly string[]): Listened {
  const offered = suggestionsOnRequest(script, { ...state, care: undefined }).map((each) =>
    typeof each === 'string' ? each : each.body,
  );
  const isMove = (line: string) => offered.includes(line) || makesMove(script, state, line);
  const isStory = script.type === 'story';
  // More words may say something else as well.
  const isOnlyMove = (line: string) =>
    isMove(line) && (offered.includes(line) || wordsOf(line).length <= MOST_WORDS_OF_A_MOVE);
  return {
    heard: lines.some(isOnlyMove)
      ? lines.flatMap((line) =>
          isOnlyMove(line) ? asMove(hear(line), isStory) : hearAll([line], isStory),
        )
      : hearAll(lines, isStory),
    isMove: lines.some(isMove),
  };
}

function makesMove(script: Script, state: ChatState, line: string): boolean {
  switch (script.type) {
    case 'role_play':
      return false;
    case 'story':
      return choicePicked(line, openChoices(script, state)) !== undefined;
    case 'challenger':
      return solves(line, roundAt(script, state).accepts);
  }
}

/** The character has offered these words, or asked for them: they are no alarm. */
function asMove(heard: Heard, isStory: boolean): Heard {
  const isAlarm = isOneOf(
    [...GRAVE, ...AFTER_GRAVE, ...REFUSED, 'underAge', 'unclear'],
    heard.meaning,
  );
  return isAlarm || isStory ? { ...heard, meaning: 'acts' } : heard;
}
