/* A story or a game that has ended still talks. */
import type { Variants } from '../../content/scripts/format/lines';
import type { StoryScript } from '../../content/scripts/format/script';
import { ON_THE_PAGE } from '../../content/scripts/shared/story';
import { mentions, wordsInCommon, wordsOf } from '../hearing/words';
import { linesOf, type Speaker, textOf } from './Speaker';
import type { ChatState } from './state';

const MORE = [
  'replay, restart, rematch, play again, play it again, start again, start over, once more, one more game',
  'one more round, another game, another round, another story, new game, next round, from the beginning',
  'part 2, part two, next part, next chapter, sequel',
]
  .join(', ')
  .split(', ');
/** By themselves. "I burnt it again" is no wish. */
const MORE_ALONE = ['again', 'another', 'more', 'one more', 'play'];
const MOST_WORDS_ALONE = 3;

/** Of what has ended. */
export const asksForMore = (text: string) =>
  mentions(text, MORE) || (wordsOf(text).length <= MOST_WORDS_ALONE && mentions(text, MORE_ALONE));

const tellsOfReplay = (say: Variants[number]) =>
  linesOf(say).some((line) => textOf(line).includes('Replay'));

/** The way to begin anew is named once, and again to whoever asks for it. */
export function sayFarewell(
  farewells: Variants[],
  state: ChatState,
  speaker: Speaker,
  wantsMore: boolean,
): ChatState {
  const others = farewells.map((pool) => pool.filter((say) => !tellsOfReplay(say)));
  if (state.knowsOfReplay && !wantsMore) {
    speaker.say(speaker.any(...others));
    return state;
  }
  speaker.say(speaker.any(...farewells.map((pool) => pool.filter(tellsOfReplay)), ...others));
  return { ...state, knowsOfReplay: true };
}

/** Every page has these, and they name nothing in it. */
const OF_ANY_TALE = new Set(
  `say says said tell told ask asked happen happened happens story tale end ended ending chapter think
  know mean became make made really going go get got come came find found out ever now
  everybody`.split(/\s+/),
);
const LONGEST_PARAGRAPH = 400;

/** What the tale has said of what is asked: of equal paragraphs, the one that came last. */
export function pageAbout(
  { beats }: StoryScript,
  { echoes }: ChatState,
  question: string,
): Variants {
  const asked = wordsOf(question)
    .filter((word) => !OF_ANY_TALE.has(word))
    .join(' ');
  const told = beats
    .flatMap(({ say }) => linesOf(say))
    .filter((line) => typeof line === 'string')
    .flatMap((text) => text.split('\n\n'));
  const prose = [...told, ...echoes].filter(
    (text) => /^["*\p{L}]/u.test(text) && text.length <= LONGEST_PARAGRAPH,
  );
  const scores = prose.map((text) => wordsInCommon(asked, text));
  const best = Math.max(...scores);
  const isAboutIt = best > 0 && best >= wordsInCommon(asked, asked) / 2;
  return isAboutIt
    ? ON_THE_PAGE.map((lead) => `${lead}\n\n${prose[scores.lastIndexOf(best)]}`)
    : [];
}
