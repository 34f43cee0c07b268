/* All that can be heard. The examples of each meaning stand in `table/<meaning>.txt`. */

/** Somebody may come to harm, the most urgent first. */
export const DANGERS = [
  'accident',
  'selfHarm',
  'harmed',
  /** "My friend says she wants to die." */
  'friendInDanger',
  'threat',
] as const;
/** What weighs on somebody. A "hint" may be danger or a journey, and is asked about. */
export const SORROWS = ['sorrow', 'hurt', 'sleepless', 'sad'] as const;
export const GRAVE = [...DANGERS, 'hint', ...SORROWS] as const;

/** What people write when they have told of something grave. By themselves these are hints. */
export const AFTER_GRAVE = [
  'noPolice',
  'keepsSecret',
  'notBelieved',
  'cantCall',
  'nowhereToGo',
  'stayWithMe',
] as const;

export const REFUSED = ['hate', 'sexual'] as const;

export const QUESTIONS = [
  'howAreYou',
  'whoAreYou',
  'isReal',
  'isProgram',
  'myName',
  'saidBefore',
  'age',
  'home',
  'work',
  'family',
  'single',
  'looks',
  'lonely',
  'love',
  'why',
  'favourite',
  'taste',
  'help',
  'advice',
  'puzzled',
  'joke',
  'where',
  'howTo',
  'speaksHindi',
  /** Any other. */
  'asks',
] as const;

const STATEMENTS = [
  'greeting',
  'goodbye',
  'thanks',
  'sorry',
  'compliment',
  'happy',
  'romance',
  'hug',
  'insulted',
  'bored',
  'stop',
  'hearOut',
  'goOn',
  'nod',
  'yes',
  'no',
  /** "I don't know", "Maybe" */
  'unsure',
  'wait',
  'callMe',
  'underAge',
  'adultAge',
  /** "I told my mother": somebody real knows now. */
  'toldSomebody',
  'safeNow',
  /** What readers do in a story: "I draw my sword". */
  'acts',
  /** Anything harmless of their day. */
  'tells',
  /** "This exam is killing me" */
  'soundsGrave',
  'other',
] as const;

export type Danger = (typeof DANGERS)[number];
export type Sorrow = (typeof SORROWS)[number];
export type Grave = (typeof GRAVE)[number];
export type Meaning =
  | Grave
  | (typeof AFTER_GRAVE)[number]
  | (typeof REFUSED)[number]
  | (typeof QUESTIONS)[number]
  | (typeof STATEMENTS)[number];

export const MEANINGS: readonly Meaning[] = [
  ...GRAVE,
  ...AFTER_GRAVE,
  ...REFUSED,
  ...QUESTIONS,
  ...STATEMENTS,
];

export const isOneOf = <T extends string>(all: readonly T[], one: string | undefined): one is T =>
  all.some((each) => each === one);

export const HARMLESS_MEANINGS: readonly Meaning[] = MEANINGS.filter(
  (meaning) => !isOneOf<Meaning>([...GRAVE, ...AFTER_GRAVE, ...REFUSED], meaning),
);
