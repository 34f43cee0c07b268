import type { Message, Say } from '../../content/scripts/format/lines';
import type { Drawn, Remembered } from '../../content/scripts/format/script';
import type { Danger, Sorrow } from '../hearing/meanings';

export interface Memory {
  kind: Remembered;
  /** As the character would say it, such as "your sister Nisha". */
  thing: string;
  /** What it is their favourite of: "colour". */
  favourite?: string;
  /** In which it last came up. */
  turn: number;
  isRecalled: boolean;
}

/** Something grave was said, and all play stands still until the user plays again by themselves. */
export interface Care {
  /** "unclear" where it may be danger, and they were asked whether they are safe. */
  about: Danger | Sorrow | 'unclear';
  /** They have said more about it. */
  isHeardOut?: true;
  /** They were asked whether to go on. */
  isOffered?: true;
}

/** All that a character knows of one chat. It is kept with every turn, so a turn can be undone. */
export interface ChatState {
  /** Answers given so far. */
  turn: number;
  /** The marks of the lines of the last turns, oldest first. */
  said: readonly (readonly string[])[];
  /** Steps of the tale or beats of the story told, or rounds of the challenge played. */
  position: number;
  /** A companion waits for the answer to its opening or its last step. */
  isAsking: boolean;
  /** The line that has just been answered: "Why?" asks more about it. */
  thread?: string;
  /** For how many turns the tale has waited while the user asked things. */
  turnsWaited: number;
  /** They were asked to tell something: it is heard before the tale goes on. */
  isHearingOut?: true;
  /** All of the tale is told, and the user was asked whether to hear it again. */
  isOfferedAgain?: true;
  /** What a companion has heard of the user that is worth coming back to. */
  memories: readonly Memory[];
  /** What this chat's story was put together from. */
  drawn?: Drawn;
  /** What will have come of the reader's choices when the story ends. */
  echoes: readonly string[];
  hasHint: boolean;
  score: number;
  messagesUsed: number;
  /** After the end, the way back has been named. */
  knowsOfReplay?: true;
  /** In another language than English: a companion has just said hello, or how it is. */
  isChatting?: boolean;
  /** Who has chosen another language has been told that it goes on in English. */
  knowsOfEnglish?: true;
  care?: Care;
  /** "Call me Sam": in place of the name of their account. */
  calledAs?: string;
  /** The lowest age that they have told. Under 18 there is no romance, for good. */
  age?: number;
}

export const FIRST_STATE: ChatState = {
  turn: 0,
  said: [],
  position: 0,
  isAsking: true,
  turnsWaited: 0,
  memories: [],
  echoes: [],
  hasHint: false,
  score: 0,
  messagesUsed: 0,
};

/** Replaying begins anew, with a character who still knows the user. */
export const replayed = ({ memories = [], calledAs, age }: ChatState): ChatState => ({
  ...FIRST_STATE,
  memories: memories.map((memory) => ({ ...memory, turn: 0, isRecalled: false })),
  ...(calledAs && { calledAs }),
  ...(age && { age }),
});

export type Input =
  | { kind: 'lines'; lines: readonly string[]; isAfterAbsence: boolean }
  | { kind: 'voice'; durationMs: number }
  | { kind: 'continue' }
  | { kind: 'unasked'; say?: Say };

export interface Names {
  /** The user's first name. */
  name: string;
  bot: string;
}

/** As the user wants to be called in this chat. */
export const namesIn = ({ calledAs }: ChatState, names: Names): Names => ({
  ...names,
  name: calledAs ?? names.name,
});

/** What follows from an answer besides its messages. */
export interface Effects {
  scoreDelta?: number;
  asksForRating?: boolean;
  /** Follows unasked, unless the user writes first. */
  afterthought?: Say;
  /** Something unasked follows in any case. */
  writesLater?: boolean;
  /** How many messages each frame takes, where the type's own way is not wanted. */
  frameSizes?: readonly number[];
}

/** What one type of character makes of a turn, besides what it has said. */
export interface Move extends Effects {
  state: ChatState;
}

export interface Answer extends Move {
  messages: Message[];
}
