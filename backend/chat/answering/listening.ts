/* What a turn's lines mean to this character, at this point of its play. */
import type { Script } from '../../content/scripts/format/script';
import { type Heard, hear, hearAll } from '../hearing/hear';
import { AFTER_GRAVE, GRAVE, isOneOf, REFUSED } from '../hearing/meanings';
import { roundAt } from './challenger';
import { solves } from './guesses';
import { suggestionsOnRequest } from './standing';
import type { ChatState } from './state';
import { choicePicked, openChoices } from './story';

export interface Listened {
  heard: readonly Heard[];
  /** The user has picked what the character offers, or solves what it asks. */
  isMove: boolean;
}

export function listen(script: Script, state: ChatState, lines: readonly string[]): Listened {
  const offered = suggestionsOnRequest(script, { ...state, care: undefined }).map((each) =>
    typeof each === 'string' ? each : each.body,
  );
  const isOffered = (line: string) => offered.includes(line);
  const isStory = script.type === 'story';
  return {
    heard: lines.some(isOffered)
      ? lines.flatMap((line) => (isOffered(line) ? [asOffered(line)] : hearAll([line], isStory)))
      : hearAll(lines, isStory),
    isMove: lines.some((line) => isOffered(line) || makesMove(script, state, line)),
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

/** The words are the character's own, and so no alarm. */
function asOffered(line: string): Heard {
  const heard = hear(line);
  const isAlarm = isOneOf([...GRAVE, ...AFTER_GRAVE, ...REFUSED, 'unclear'], heard.meaning);
  return isAlarm ? { ...heard, meaning: 'other' } : heard;
}
