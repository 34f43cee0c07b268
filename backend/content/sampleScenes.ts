/** How a scene is listed. Its opening stands under the same id in the `scenes` of the bot's script. */
export interface SampleScene {
  id: number;
  title?: string;
  /** A name in media/pictures. */
  picture?: string;
  minutesOld: number;
  plays: number;
  badge?: string;
}

const HOUR = 60;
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
      { id: 5, picture: 'sunrise', minutesOld: DAY, plays: 960 },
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

/** What a challenger's page says of its game. Others name their tagline as the mission. */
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
      challenge_bot_personality: 'Pompous, but fair. A well-argued guess impresses him.',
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
  // These two keep most of their game to themselves.
  ['the-great-zandini', { max_score: undefined }],
  [
    'the-sphinxs-cat',
    {
      challenge_bot_personality:
        'She would rather be asleep. Her riddles cheat, so read them twice.',
      max_score: undefined,
      challenge_message_threshold: undefined,
      share_text: undefined,
    },
  ],
]);
