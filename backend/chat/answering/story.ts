import type { Choice, StoryScript } from '../../content/scripts/format/script';
import { COMFORT } from '../../content/scripts/shared/care';
import { MADE_UP, SHARED_EPILOGUE } from '../../content/scripts/shared/story';
import { asideIn, onlyAsks } from './asides';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';
import { mentions, wordsInCommon, wordsOf } from './words';

const PLACES = [
  ['a', '1', 'first'],
  ['b', '2', 'second'],
  ['c', '3', 'third'],
];
/** A word that the script names for a choice outweighs one that happens to stand in it. */
const KEYWORD_WEIGHT = 2;

/** Without lines the reader has pressed continue. */
export function answerAsStory(
  script: StoryScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Move {
  const beat = script.beats[state.position];
  if (!beat) {
    speaker.say(speaker.any(script.epilogue, SHARED_EPILOGUE));
    return { state };
  }
  const choices = openChoices(script, state);
  const chosen = choiceIn(lines.join(' '), choices);
  const aside = chosen ? null : answerAside(script, lines, speaker);
  if (aside) {
    speaker.say(aside);
    return { state };
  }
  const [usual] = choices;
  if (!chosen && usual && lines.length > 0) {
    speaker.say(speaker.fresh(script.bridges));
    // The outcome answers these words, not those of the reader.
    speaker.say(`> ${usual.body}`);
  }
  const { outcome = null, echo } = chosen ?? usual ?? {};
  speaker.say(outcome);
  speaker.say(speaker.wordingOf(beat));

  const position = state.position + 1;
  const echoes = echo ? [...state.echoes, echo] : state.echoes;
  const isEnding = position === script.beats.length;
  if (isEnding && echoes.length > 0) speaker.say(echoes.join('\n\n'));
  return { state: { ...state, position, echoes }, asksForRating: isEnding };
}

/** Null also when nothing is left to say: who has asked so much is glad of a story that goes on. */
function answerAside(
  { asides, unasked, comfort = [] }: StoryScript,
  lines: readonly string[],
  speaker: Speaker,
) {
  const aside = asideIn(lines);
  switch (aside) {
    case undefined:
      return null;
    case 'isReal':
      return speaker.fresh(MADE_UP);
    case 'sad':
      return speaker.fresh(comfort, COMFORT.story);
    case 'parting':
      return speaker.fresh(asides.parting, unasked);
    default:
      return speaker.fresh(asides[aside], asides.other);
  }
}

export function openChoices(script: StoryScript, { position }: ChatState): readonly Choice[] {
  return position === 0 ? script.openingChoices : (script.beats[position - 1]?.choices ?? []);
}

function choiceIn(text: string, choices: readonly Choice[]): Choice | undefined {
  const typed = wordsOf(text).join(' ');
  const picked = choices.find(({ body }) => wordsOf(body).join(' ') === typed);
  const place = typed.replace(/^(the|option|choice) | one$/g, '');
  const named = choices[PLACES.findIndex((names) => names.includes(place))];
  const isOnlyAsking = onlyAsks(text);
  const scores = choices.map(({ title = '', body, words = [] }) => {
    // A question can still be the one that a choice asks.
    if (isOnlyAsking && !body.includes('?')) return 0;
    return wordsInCommon(text, `${title} ${body}`) + (mentions(text, words) ? KEYWORD_WEIGHT : 0);
  });
  const best = Math.max(...scores);
  return picked ?? named ?? (best > 0 ? choices[scores.indexOf(best)] : undefined);
}
