import type { Danger } from '../../../chat/hearing/meanings';
import type { Variants } from '../format/lines';
import type {
  ChallengerScript,
  CompanionScript,
  Refusal,
  Script,
  SmallTalk,
  StoryScript,
} from '../format/script';

/** What everybody says in a language that the scripts are not written in. */
export interface Phrasebook {
  /** Leads the first answer in English of a chat. */
  goesOnInEnglish: Readonly<Record<Script['type'], string>>;
  /** To "Can you speak Hindi?" */
  speaksIt: Variants;
  /** To "yes", "no" or "fine", after a companion's hello or how it is. */
  nodded: Variants;
  companion: Pick<
    CompanionScript,
    'whenReady' | 'curious' | 'listening' | 'unsure' | 'welcomeBack'
  > & {
    /** What a character would tell of its own life is missing here, and stays in English. */
    smallTalk: Readonly<Partial<Record<SmallTalk, Variants>>>;
  };
  challenger: ChallengerScript['smallTalk'];
  story: Readonly<Partial<StoryScript['asides']>>;
  bridges: StoryScript['bridges'];
  care: CareWords;
}

export interface DangerWords {
  first: string;
  /** To what is written next, in this order. They fit after anything, also after a joke. */
  next: readonly string[];
  /** In place of what everybody hears who has told somebody. */
  reached?: readonly string[];
  /** Offers the character again. */
  after: readonly string[];
}

/** What people write in the minutes after having told of something grave, each with answers of its own. */
export type AfterGrave =
  /** "What should I do?" */
  | 'advice'
  | 'noPolice'
  /** "Please don't tell anyone", "He will kill me if I tell" */
  | 'keepsSecret'
  /** "Nobody believes me", "It was my fault" */
  | 'notBelieved'
  | 'cantCall'
  | 'nowhereToGo'
  | 'stayWithMe'
  /** "I am 16" */
  | 'underAge';

/**
 * What is said when a user writes of something grave. "{emergency}" and "{line}" become the numbers
 * of `backend/chat/helplines.ts`.
 */
export interface CareWords {
  /** The lines about danger are Mirelo's own: no character says them. */
  danger: Readonly<Record<Danger, DangerWords>>;
  /** To "I texted my sister", and to "Thanks": the character is not offered in the same breath. */
  reached: readonly string[];
  thanked: readonly string[];
  /** Where a story waits for its reader: right after anything. */
  holding: Variants;
  /** To what readers do that is none of a story's choices: "{ways}" names those. */
  waysOn: Variants;
  /** To "What did I just say?", as no more of it is repeated. */
  saidBefore: Variants;
  /** To whoever wants more of a companion's tale when all of it is told. */
  again: Variants;
  /** To hints, and to whatever may be grave: one gentle question, to which "no" means danger. */
  areYouSafe: Variants;
  /** With the numbers, as the lines about danger. */
  answers: Readonly<Record<AfterGrave, readonly string[]>>;
  refusals: Readonly<Record<Refusal, Variants>>;
  /** Where the answer to that was no clear one. */
  askedAgain: string;
  /** Where it was nothing of the kind. */
  relieved: Variants;
  /** To a voice message in the middle of this. */
  unheard: string;
  /** In character, for scripts without lines of their own. */
  comfort: Readonly<Record<Script['type'], Variants>>;
  /** The way back, which leaves the first step to the user. Each companion has its own. */
  whenReady: Readonly<Record<'story' | 'challenger', Variants>>;
}
