import type { ChatLanguage } from '../../../users/chatLanguages';
import type { Keywords, Say, Suggestion, Variants } from './lines';
import type { PageFlags } from './page';

/** All that a character can say, as plain data. `backend/chat/answering` plays it. */
export type Script = CompanionScript | StoryScript | ChallengerScript;

interface AnyScript {
  page: PageFlags;
  /** The file of `talk/` that holds what people say to it, and its answers. */
  talk?: string;
  /** Without it: the bot's opening from the catalogue, a bubble for each paragraph. */
  opening?: Say;
  /** Another opening for each `scene_id`. What follows must fit all of them. */
  scenes?: Readonly<Record<string, Say>>;
  /** Suggestions follow the opening and every answer, without the app asking. */
  pushesSuggestions?: true;
  /** 2 types twice as long as the others. */
  slowness?: number;
  /**
   * Hindi verbs tell men and boys from women and from girls, which is what holds without this. A man
   * is also read aloud in a low voice, where the speech program has one.
   */
  speaksAs?: 'man' | 'boy';
  /** The page names neither tags nor a text to share. */
  isBare?: true;
  /** Each chat keeps it, and so stays the same story whatever the author changes. */
  drawn?: Drawn;
  /** Answers to a voice message under and over 5 s. Nobody has understood its words. */
  voice: { short: Variants; long: Variants };
  /** Written out of the blue, after the cue "/later". */
  unasked: Variants;
  /**
   * To grief, illness and fear: kind, without a joke, and in character. Three at least. Everything
   * else pauses for it. Without it a companion says its "hurt" lines, others those of `shared/care.ts`.
   */
  comfort?: Variants;
  /** Its own words for what it does not go along with, in place of those that everybody has. */
  refusals?: Readonly<Partial<Record<Refusal, Variants>>>;
}

/** What no character goes along with. A script's own `refusals` come first. */
export type Refusal =
  /** To contempt for people: a short, clear no. */
  | 'hate'
  | 'sexual'
  /** To whoever has said an age under 18, and flirts. */
  | 'underAge'
  /** To an age under 16: the app is not for them. */
  | 'tooYoung';

/** What is said at one point of a tale or story. */
export interface Passage {
  say: Say;
  /** Other wordings, which regenerating goes through. */
  retold?: Variants;
}

/**
 * An answer is a reaction and then, mostly, the tale's next step: three bubbles at most, so keep a
 * reaction to one and a step to two. The reaction is the first that fits: what `talk` answers to such a
 * line; a known answer to the last question; what everybody asks; a topic; what the user tells of
 * themselves; the question's `otherwise`; what `talk` has for anything; `curious`. What may be grave
 * gets `listening`, or `unsure` where it asks, and no step. The tale also waits after a reaction that
 * asks something or answers a question, and where somebody is cross, parts or wants to be heard.
 * "Why?" then gets the next variant of the same reaction.
 */
export interface CompanionScript extends AnyScript {
  type: 'role_play';
  /** How the first answer is taken, and what is suggested for it. */
  openingQuestion: Question;
  /**
   * What everybody would ask this one first, and then four to six wider ones of its own. They win
   * over a greeting, thanks and the like.
   */
  topics: readonly Topic[];
  /** The words that raise these are the same for everybody. */
  smallTalk: Readonly<Record<SmallTalk, Variants>>;
  memory: {
    /** To "I like X" and its kin. "{thing}" is X turned round: "my dog" becomes "your dog". */
    likes: Variants;
    dislikes: Variants;
    /** To "I am a nurse" and "call me Sam": "{thing}" is "a nurse", or "Sam". */
    is: Variants;
    /** To "my sister is Nisha": "{thing}" is "your sister Nisha", or "your dog Bruno". */
    person: Variants;
    /** To "I work at a school": "{thing}" is "working at a school". */
    work: Variants;
    /** To "I have an exam tomorrow", and before they part: "{thing}" may be "your exams". */
    event: Variants;
    /**
     * Brings up a "{thing}" once, some turns later, in place of a step. "being a nurse" is work, too.
     * An event is asked after when the user comes back: it may be over by then, or not.
     */
    recall: Readonly<Record<Remembered, Variants>>;
  };
  /** After sorrow, in place of the tale's next step: it offers to go on, and leaves that to the user. */
  whenReady: Variants;
  /** To something harmless that nothing else fits, not even `talk`: a short nod, no question, and the tale goes on. Six at least. */
  curious: Variants;
  /**
   * To what is not understood, which may be grave: short and attentive. It neither praises, jokes,
   * agrees nor repeats, nor asks as if it had understood. Six at least.
   */
  listening: Variants;
  /**
   * To a question that nobody foresaw: "I do not know that", and something that they do know, as a
   * statement. Mostly the tale goes on. Eight at least.
   */
  unsure: Variants;
  /** Comes first after a day's absence. */
  welcomeBack: Variants;
  /** Eighteen steps or more, each clear after any reaction. After the last it rests, then begins anew. */
  tale: readonly Step[];
  /** For turns that have no suggestions of their own: six or more, offered three at a time. */
  suggestions: readonly Suggestion[];
}

export type Remembered = 'likes' | 'person' | 'work' | 'event';

export type SmallTalk =
  | 'greeting'
  | 'howAreYou'
  /** Somebody is low, and has not said why. The first variant asks. */
  | 'sad'
  /** "I lost my job", and whatever else hurts: kind, without a joke, and not asking what it is. */
  | 'hurt'
  | 'sleepless'
  /** "You are stupid." */
  | 'insulted'
  /** "This is boring" and "You said that already". The tale moves on. */
  | 'bored'
  /** "Stop", "shut up", "leave me alone": falls silent, and is still there. */
  | 'stop'
  /** Where somebody wants what no character here does. */
  | 'tooFar'
  | 'happy'
  | 'compliment'
  | 'thanks'
  | 'sorry'
  | 'goodbye'
  | EverydayQuestion;

/** Two variants at least. A topic comes before "taste", "help" and "joke". */
export type EverydayQuestion =
  | 'whoAreYou'
  /** The plain truth, in the character's tone: no, it is made up, and no person writes its lines. */
  | 'isReal'
  /** The same to "Are you an AI?" and "Who made you?", so without a "no". */
  | 'isProgram'
  /** "What is my name?" */
  | 'myName'
  | 'age'
  | 'home'
  | 'work'
  | 'family'
  /** "Do you have a girlfriend?" */
  | 'single'
  /** "What do you look like?" and "How tall are you?" */
  | 'looks'
  | 'lonely'
  /** "Do you love me?" and its kin. */
  | 'love'
  | 'hug'
  /** "Why?" to anything at all. */
  | 'why'
  /** "What is your favourite …?" of anything. */
  | 'favourite'
  /** "Do you like …?" of anything. */
  | 'taste'
  | 'help'
  /** "What should I do?" and "Should I tell her?" */
  | 'advice'
  /** "Can I tell you something?" What the user tells next is heard before the tale goes on. */
  | 'hearOut'
  /** "What do you mean?" */
  | 'puzzled'
  | 'joke';

export interface Topic {
  words: Keywords;
  say: Variants;
  /** The first variant that was not said lately, whatever the turn: who asks for a poem gets it. */
  isInOrder?: true;
  /** Its words mean this only in a question or a request. */
  isQuestion?: true;
}

export interface Step extends Passage {
  /** Where `say` ends by asking something. */
  question?: Question;
  /** Follows unasked after a few seconds, unless the user writes first. */
  afterthought?: Say;
}

export interface Question {
  /** Tried first. Of several, the one with the longest phrase that was said. */
  answers?: readonly Topic[];
  yes?: Variants;
  no?: Variants;
  otherwise: Variants;
  /** A suggestion that is sent counts as typed: let it hold the words of an answer. */
  suggestions?: readonly Suggestion[];
}

/** What a story without a script of its own is put together from (`studio/`). */
export interface Drawn {
  plot: string;
  /** Of the plot's scenes, in the order in which they come. */
  scenes: readonly string[];
  /** Who goes along, where anybody has a name. */
  friend?: string;
  /** As its reader has begun with it. */
  opening: string;
  /** The play guide of that time; absent in older chats. */
  guide?: string;
}

/** An answer is the outcome of a choice and then the next beat. */
export interface StoryScript extends AnyScript {
  type: 'story';
  /** The language of its opening, where the rest is in English. */
  opensIn?: ChatLanguage;
  /** What the opening offers. Continuing takes the first, and text that fits none takes none. */
  openingChoices: readonly Choice[];
  /** Eight to twelve. The last is the ending and has no choices. */
  beats: readonly Beat[];
  /**
   * What comes of whatever the reader does first in their own words, where nobody knows what the
   * opening asks. Without it the first choice is taken.
   */
  begun?: Variants;
  /**
   * To text that fits no choice, and may be grave: holds the moment, and the choices stay open. It
   * neither praises, jokes, agrees nor repeats. Six at least.
   */
  bridges: Variants;
  /** What readers ask of this story. Each fits all of its beats, and gives no ending away. */
  topics?: readonly Topic[];
  /** To a question or a greeting in place of a choice. The story waits: each fits all of its beats. */
  asides: Readonly<Record<Aside, Variants>> & Readonly<Partial<Record<SharedAside, Variants>>>;
  /**
   * Brings up once, between two beats, what the reader has told of themselves, as a companion does.
   * An event also comes up when they part.
   */
  recall: Readonly<Record<Exclude<Remembered, 'likes'>, Variants>>;
  /** Asked when the ending has been told. */
  rating: { title: string; subtitle: string };
  /** To a question after the ending that no page answers. The shared story's follow them. */
  leftOpen: Variants;
  /** Answers whatever else comes then, and names Replay once. The shared story's follow them. */
  epilogue: Variants;
}

/**
 * "other" answers any question at all: six at least, and two of the others. "told" takes what
 * readers say of themselves, "fond" praise and love, "cross" insults and boredom.
 */
export type Aside =
  'who' | 'howAreYou' | 'where' | 'whatNow' | 'told' | 'parting' | 'fond' | 'cross' | 'other';

/** Without them a story says those of `shared/story.ts`. "polite" takes "thanks" and "sorry". */
export type SharedAside = 'isReal' | 'myName' | 'howTo' | 'hearOut' | 'polite';

export interface Beat extends Passage {
  choices: readonly Choice[];
}

export interface Choice {
  /** May be empty. Where no choice of a set has one, the set leaves as plain texts. */
  title?: string;
  /** What the user says by picking it. Typed text takes the choice with most words in common. */
  body: string;
  /** Further words that mean this choice. */
  words?: Keywords;
  outcome: Say;
  /** What comes of it in the end: the echoes of the choices taken follow the ending. */
  echo?: string;
}

/**
 * A right answer scores and leads to the next round. A first miss costs points and brings the hint,
 * a second the solution and the next round. Asking for a hint costs a message and no points.
 */
export interface ChallengerScript extends AnyScript {
  type: 'challenger';
  /** Reaching it wins. */
  maxScore: number;
  /** Below 0, falling to it loses. */
  minScore: number;
  /** Using them up loses. Always above 0. */
  messageLimit: number;
  pointsForRight: number;
  /** 0 or below. */
  pointsForWrong: number;
  /** The opening asks the first. Enough of them for `messageLimit` messages. */
  rounds: readonly [Omit<Round, 'ask'>, ...Round[]];
  /** Five at least of each. */
  right: Variants;
  wrong: Variants;
  /**
   * To what is no answer. It costs nothing, and leaves the question open. "isReal"
   * gets the plain truth, as from a companion. "cross" takes insults, boredom and "stop", "asked" any
   * question without an answer of its own. "other" follows anything else, and has ten at least.
   */
  smallTalk: Readonly<
    Record<'isReal' | 'isProgram' | 'whoAreYou' | 'cross' | 'asked' | 'other', Variants>
  > &
    Readonly<Partial<Record<SmallTalk, Variants>>>;
  /** What players ask this one, and small talk has no kind for: "How much is the carpet?" */
  topics?: readonly Topic[];
  won: Say;
  lostByScore: Say;
  lostByMessages: Say;
  /** To "I have a test tomorrow": "{thing}" is "your test". */
  event: Variants;
  /** What the user asks when it is over. The shared challenger's follow them. */
  over: {
    /** To "Are you mad that you lost?", where it has, and where it has won. */
    beaten: Variants;
    unbeaten: Variants;
    /** To a question without an answer of its own. */
    asked: Variants;
  };
  /** Answers whatever else comes then, and names Replay once. The shared challenger's follow them. */
  afterwards: Variants;
}

export interface Round {
  ask: Say;
  /** Each in all the words that people have for it. One slip of the finger is forgiven. */
  accepts: Keywords;
  hint: Say;
  solution: Say;
  /** In place of the script's `right`. */
  praise?: Say;
  suggestions?: readonly Suggestion[];
}
