/** How a scene is listed. Its opening stands under the same id in the `scenes` of the bot's script. */
export interface SampleScene {
  /**
   * Counts up with time, so the list runs from 7 down to 1. It is the link to the opening in the
   * bot's script: change it in one place only and the listed scene no longer finds its text.
   */
  id: number;
  /**
   * May be missing, as on scene 5, so whatever shows a scene has to manage without it. Scene 3 has
   * a very long one.
   */
  title?: string;
  /** A name in media/pictures. */
  picture?: string;
  /**
   * An age and not a date, so the entry itself never gets older: scene 7 says 12 minutes whenever
   * it is read. Nothing here sorts by it. To keep the newest first, a new scene goes to the front
   * of its list with the smallest age.
   */
  minutesOld: number;
  /**
   * A written figure, not a count of anything stored here. It grows with the age of the scene,
   * from 38 for the newest to 15,230 for the oldest, and a new entry should fit in between its
   * neighbours.
   */
  plays: number;
  /**
   * Written by hand and not derived from the age. Only the newest scene has one, so putting
   * another in front of it means moving the badge as well.
   */
  badge?: string;
}

/**
 * In minutes, to match `minutesOld`, unlike the `HOUR_MS` of sampleComments.ts, which is in
 * milliseconds. 5 * HOUR is 300.
 */
const HOUR = 60;
/**
 * 1,440 minutes, so 16 * DAY is 23,040. The map below is built while the module loads, so both
 * constants have to stay above it.
 */
const DAY = 24 * HOUR;

/** By the bot's slug, the newest first. */
export const SAMPLE_SCENES: ReadonlyMap<string, readonly SampleScene[]> = new Map([
  [
    'noor-map-of-dunes',
    [
      {
        id: 7,
        title: 'Ships in the Sand',
        picture: 'airship',
        minutesOld: 12,
        plays: 38,
        badge: 'New',
      },
      {
        id: 6,
        title: 'The Mirage That Stayed',
        picture: 'palace',
        minutesOld: 5 * HOUR,
        plays: 412,
      },
      { id: 5, picture: 'sunrise-dunes', minutesOld: DAY, plays: 960 },
      { id: 4, title: 'A Page Is Missing', minutesOld: 16 * DAY, plays: 2304 },
      {
        id: 3,
        title: 'The Night Train to Nowhere, Which Is on the Map and Runs on No Rails',
        picture: 'night-train',
        minutesOld: 95 * DAY,
        plays: 5120,
      },
      {
        id: 2,
        title: 'After the Sandstorm',
        picture: 'full-moon',
        minutesOld: 400 * DAY,
        plays: 8846,
      },
      { id: 1, title: 'The Last Bazaar', picture: 'bazaar', minutesOld: 800 * DAY, plays: 15_230 },
    ],
  ],
]);

/** What a challenger's page says of its game. One without an entry names its tagline. */
export const SAMPLE_MISSIONS: ReadonlyMap<string, object> = new Map([
  [
    'fennick-riddle-fox',
    {
      challenge_label: 'Get out of the woods',
      challenge_description:
        'Answer three riddles before nightfall, and Fennick shows you the way.',
      challenge_bot_personality: 'Vain and quick. He cannot resist giving a hint when asked.',
    },
  ],
  [
    'professor-hoot',
    {
      challenge_label: 'Pass the examination',
      challenge_description: 'Answer his questions until he has to admit that you know something.',
      challenge_bot_personality: 'Pompous, but fair. His hints are better than his manners.',
    },
  ],
  [
    'chef-ishaan',
    {
      challenge_label: 'Stay out of the sink',
      challenge_description: 'Talk him through a dish from the basket that beats his own menu.',
      challenge_bot_personality: 'Proud and easily bored. Bold ideas count more than neat ones.',
    },
  ],
  [
    'grandmaster-irina',
    {
      challenge_label: 'Beat her clock',
      challenge_description: 'Solve five of her puzzles with ten messages.',
      challenge_bot_personality: 'Cool and exact. Her hints are short, and always enough.',
    },
  ],
  [
    'the-sphinxs-cat',
    {
      challenge_label: 'Wake the deputy',
      challenge_description:
        'Answer five riddles that cheat. You have nine messages, one for each life.',
      challenge_bot_personality: 'She would rather be asleep. Read everything twice.',
    },
  ],
  [
    'outsmart-glitch',
    {
      challenge_label: 'Unlock the arcade',
      challenge_description: 'Crack five codes, and the doors and the high scores are yours.',
      challenge_bot_personality: 'He gloats, and so his hints give away more than he thinks.',
    },
  ],
  [
    'haggle-with-farooq',
    {
      challenge_label: 'Bring the price down to 800',
      challenge_description:
        'Find five holes in his praise of the lamp. Each of them takes off 820.',
      challenge_bot_personality: 'He talks a little too much, and that is your chance.',
    },
  ],
  [
    'the-great-zandini',
    {
      challenge_label: 'Make his tricks work',
      challenge_description:
        'Think of a number, do his sums, and see whether he has written down what comes out.',
      challenge_bot_personality: 'Hopeful and clumsy. One of you has to stay calm.',
    },
  ],
  [
    'miss-fernandes-pop-quiz',
    {
      challenge_label: 'Send the class home early',
      challenge_description: 'Say beforehand how five experiments end.',
      challenge_bot_personality: 'Strict, and secretly proud of you.',
    },
  ],
  [
    'get-past-sir-odo',
    {
      challenge_label: 'Get in without a seal',
      challenge_description: 'Find out five times what the book of regulations allows.',
      challenge_bot_personality: 'Patient and dutiful. He would let you in, if only the book did.',
    },
  ],
  [
    'the-alibi',
    {
      challenge_label: 'Keep your story straight',
      challenge_description:
        'She reads your statement back to you, and not quite as you gave it. Catch her five times.',
      challenge_bot_personality: 'She misses nothing, and underlines most of it.',
    },
  ],
  [
    'antakshari-with-dolly',
    {
      challenge_label: 'Win the microphone',
      challenge_description:
        'Sing the word that she leaves out. It begins with the letter on which the last one ended.',
      challenge_bot_personality: 'Loud and warm. Nobody leaves her tent hungry.',
    },
  ],
]);
