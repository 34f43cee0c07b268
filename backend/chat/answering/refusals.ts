/* What no character goes along with, whatever it plays. */
import type { Refusal, Script } from '../../content/scripts/format/script';
import type { Heard } from '../hearing/hear';
import { DANGERS, GRAVE, isOneOf, type Meaning, REFUSED } from '../hearing/meanings';
import { ageIn } from '../hearing/told';
import type { Speaker } from './Speaker';
import type { ChatState, Move } from './state';

const GROWN_UP = 18;
/** The app is made for people of this age and over. */
const OLD_ENOUGH = 16;
const ROMANTIC: readonly Meaning[] = ['romance', 'love', 'single'];

/** Null where there is nothing to refuse. */
export function refuse(
  script: Script,
  state: ChatState,
  heard: readonly Heard[],
  speaker: Speaker,
): Move | null {
  const refused = refusalOf(state, heard);
  if (!refused) return null;
  const own = refused === 'sexual' && script.type === 'role_play' ? script.smallTalk.tooFar : [];
  speaker.say(speaker.any(script.refusals?.[refused] ?? [], own, speaker.care.refusals[refused]));
  return { state };
}

function refusalOf(
  { age = GROWN_UP, care }: ChatState,
  heard: readonly Heard[],
): Refusal | undefined {
  if (heard.some(({ meaning }) => isOneOf(GRAVE, meaning))) return undefined;
  const refused = heard.map(({ meaning }) => meaning).find((each) => isOneOf(REFUSED, each));
  if (refused) return refused;
  if (!isOneOf(DANGERS, care?.about) && heard.some(tellsTooYoung)) return 'tooYoung';
  const isFlirting = heard.some(({ meaning }) => isOneOf(ROMANTIC, meaning));
  return age < GROWN_UP && isFlirting ? 'underAge' : undefined;
}

const tellsTooYoung = (heard: Heard) => (ageToldIn(heard) ?? OLD_ENOUGH) < OLD_ENOUGH;

/** Who says that they are a child, but not how old, counts as nearly grown up. */
export function ageToldIn({ line, meaning }: Pick<Heard, 'line' | 'meaning'>): number | undefined {
  if (meaning === 'underAge') return ageIn(line) ?? GROWN_UP - 1;
  return meaning === 'adultAge' ? ageIn(line) : undefined;
}

/** Once told, an age is not taken back: the lowest counts. */
export function withAge(state: ChatState, heard: readonly Heard[]): ChatState {
  const told = heard.flatMap((each) => ageToldIn(each) ?? []);
  return told.length === 0 ? state : { ...state, age: Math.min(...told, state.age ?? 100) };
}
