/* "Why?", "Really?" and "And then?" ask for more of what a companion has just said. */
import type { Variants } from '../../content/scripts/format/lines';
import type { CompanionScript } from '../../content/scripts/format/script';
import { everydayQuestionIn } from './everydayQuestions';
import { asksToGoOn, isQuestion, isRequest } from './listening';
import { type Reaction, reactionTo } from './reactions';
import type { Speaker } from './Speaker';
import type { ChatState } from './state';
import { mentions, wordsOf } from './words';

const DOUBT =
  /^((oh|wow|no|but|wait) )*(really|what|who|and|like what|which one|truly|another|another one|one more|again)( though| please)?$/;

/** Null where the line is none, or asks for the tale. */
export function followUpTo(
  script: CompanionScript,
  state: ChatState,
  lines: readonly string[],
  speaker: Speaker,
): Reaction | null {
  const [line = ''] = lines;
  if (lines.length !== 1) return null;
  const asked = everydayQuestionIn(line);
  const words = wordsOf(line);
  const isDoubt = DOUBT.test(words.join(' ')) || isAboutThem(script, line);
  if (asked !== 'why' && asked !== 'puzzled' && !isDoubt && !asksToGoOn(line)) return null;

  // "How?" asks for more than a joke here.
  if (state.isConsoling) {
    return asked === 'why' ? { variants: script.smallTalk.advice, smallTalk: 'advice' } : null;
  }
  const { thread } = state;
  const before = thread === undefined ? null : reactionTo(script, state, thread);
  const more = before && unsaid(before.variants, speaker);
  // Only what is told in order explains itself further.
  const holds = before?.isInOrder || asked === 'why' || isDoubt;
  if (more && holds) return { ...before, variants: more, isInOrder: true, thread };
  return asked === 'why' ? { variants: script.smallTalk.why, smallTalk: 'why' } : null;
}

/** "Is he nice?" means whoever was spoken of. */
const isAboutThem = (script: CompanionScript, line: string) =>
  (isQuestion(line) || isRequest(line)) &&
  wordsOf(line).length <= 6 &&
  mentions(line, ['he', 'she', 'they', 'him', 'her', 'them']) &&
  everydayQuestionIn(line) === null &&
  !script.topics.some(({ words }) => mentions(line, words));

function unsaid(variants: Variants, speaker: Speaker): Variants | null {
  const left = variants.filter((say) => speaker.fresh([say]));
  return left.length > 0 ? left : null;
}
