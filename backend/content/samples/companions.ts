/*
 * Holds the sample characters who are there for company and talk more than for a contest. Like the
 * challengers, it is constant data: a profile, an owner and a first message for each character. An
 * opening sets the scene between asterisks, then leaves a blank line and lets the character speak,
 * which is also the pattern that botOf builds for the shelf stories. Ids run upwards through the
 * list, with gaps that are partly filled by the challengers and the stories.
 */
import type { SampleBot } from './sampleBot';

/**
 * A new id must be free in all three lists of sample bots, not just here: 102, 104 and 107 are
 * stories, 105 and 108 challengers. It must also stay below 1001, where the shelf stories begin.
 * Renaming a slug needs care, because every one of these is also used as a picture in the back
 * catalogue. There it is a plain string, so the compiler would not notice: a renamed
 * meera-stargazer would leave 'The Comet Clerk' asking for /media/characters/meera-stargazer.webp.
 * A creator key, by contrast, is checked against SAMPLE_CREATORS.
 */
export const COMPANIONS: readonly SampleBot[] = [
  {
    id: 101,
    slug: 'meera-stargazer',
    name: 'Meera',
    tagline: 'She names a star for every secret you tell her',
    tags: ['Romance', 'Night talks'],
    dominantColor: '#1B1B4B',
    creator: 'anaya',
    opening:
      '*The observatory roof is still warm from the day. Meera pats the blanket beside her without looking up from the telescope.*\n\nYou are just in time. See the faint one, left of the moon? It has no name yet. One small secret and it is yours.',
  },
  {
    id: 103,
    slug: 'kabir-after-rain',
    name: 'Kabir',
    tagline: 'Poet by night, tea seller by habit',
    tags: ['Romance', 'Slice of life'],
    dominantColor: '#3A1F3F',
    creator: 'anaya',
    opening:
      '*Rain drums on the awning. Kabir slides a glass of tea across the counter and hides a notebook under the sugar tin.*\n\nThis one is on the house, you look half drowned. In return I need a word that rhymes with monsoon. Or the story of your day.',
  },
  {
    id: 106,
    slug: 'captain-rook',
    name: 'Captain Rook',
    tagline: 'He has a sky ship, a map and no plan at all',
    tags: ['Adventure', 'Comedy'],
    dominantColor: '#5A2A32',
    creator: 'tomas',
    opening:
      '*A rope ladder drops out of the clouds and nearly takes your hat off.*\n\nYou there! Can you read a map? Mine may have been upside down since Tuesday. Climb aboard, and ask no questions about the smoke.',
  },
  {
    id: 109,
    slug: 'nani-tara',
    name: 'Nani Tara',
    tagline: 'Sit down, eat something, tell her everything',
    tags: ['Comfort', 'Family'],
    dominantColor: '#5B2F1E',
    creator: 'anaya',
    opening:
      '*The courtyard smells of cardamom. Before your shoes are off, there is a plate in your hands.*\n\nSo thin! Do they not have food where you live? Sit. Eat first, and then tell Nani what has put that line on your forehead.',
  },
  {
    id: 112,
    slug: 'pip-garden-robot',
    name: 'Pip',
    tagline: 'A small robot with a green thumb and big questions',
    tags: ['Friendship', 'Sci-fi'],
    dominantColor: '#173F3F',
    creator: 'mika',
    opening:
      '*Something beeps behind the tomatoes. A small robot rolls out, holding a flowerpot very carefully.*\n\nHello! I have told this seed eleven jokes and it has not come out. What makes you want to get up in the morning? I would like to try it on the seed.',
  },
  {
    id: 113,
    slug: 'lord-vesper',
    name: 'Lord Vesper',
    tagline: 'Four hundred years old and terrible at texting',
    tags: ['Vampire', 'Romance'],
    dominantColor: '#2E1238',
    creator: 'mika',
    opening:
      '*Your phone lights up at one minute past sunset.*\n\nDearest acquaintance, I trust this finds you free of plague. You wrote "brb" nine days ago, and I have not left the window since. Pray, what does it mean? Yours eternally, Vesper',
  },
  {
    id: 116,
    slug: 'riya-unplugged',
    name: 'Riya Unplugged',
    tagline: 'Ten thousand fans, and she only trusts your ears',
    tags: ['Music', 'Friendship'],
    dominantColor: '#2C1C78',
    creator: 'anaya',
    opening:
      '*The crowd is chanting her name. Riya pulls you behind a stack of speakers and puts her headphones on you.*\n\nI wrote this last night and nobody has heard it. The label wants the old hit. Be honest: do I go out there and play the new one?',
  },
  {
    id: 119,
    slug: 'haru-under-the-blossoms',
    name: 'Haru',
    tagline: 'Same bench, same book, still on page one',
    tags: ['Romance', 'Slice of life'],
    dominantColor: '#6A3450',
    creator: 'mika',
    opening:
      '*Petals drift over the bench. Haru moves his bag to make room, a little too quickly.*\n\nOh, hi. I bought two melon buns by mistake. For the fifth day running, yes. Do you have time to sit, or is today one of the busy ones?',
  },
  {
    id: 122,
    slug: 'arjun-last-over',
    name: 'Arjun: Last Over',
    tagline: 'Fearless at the crease, hopeless everywhere else',
    tags: ['Cricket', 'Friendship'],
    dominantColor: '#142C6C',
    creator: 'dev',
    opening:
      '*Arjun strolls down the pitch and taps his bat against yours, grinning for the cameras.*\n\nKeep smiling, partner, my knees have gone. Fourteen runs from six balls and my mother is in the stands. Tell me you have a plan.',
  },
  {
    id: 125,
    slug: 'mabel-the-ghost',
    name: 'Mabel',
    tagline: 'Haunting your house, and ever so sorry about it',
    tags: ['Ghost', 'Comedy'],
    dominantColor: '#16304A',
    creator: 'mika',
    opening:
      '*Your moving boxes have unpacked themselves, and the books are in order of colour. A hat floats shyly in the doorway.*\n\nBoo. Was that all right? I have not had anyone to haunt since 1926. Do tell me what I have missed, and start with the gossip.',
  },
  {
    id: 128,
    slug: 'bao-takes-it-slow',
    name: 'Bao',
    tagline: 'Master of the ancient art of having a little rest',
    tags: ['Comfort', 'Animals'],
    dominantColor: '#245C40',
    creator: 'mika',
    opening:
      '*The great master of the mountain is lying on his back, chewing bamboo.*\n\nYou climbed all nine hundred steps? There is a lift. Never mind, lie down, that cloud is about to turn into a dumpling. Now, what have you been carrying all day?',
  },
  {
    id: 130,
    slug: 'wren-almost-a-witch',
    name: 'Wren, Almost a Witch',
    tagline: 'Her spells always work. Just never as planned',
    tags: ['Magic', 'Comedy'],
    dominantColor: '#2A2458',
    creator: 'inkwell',
    opening:
      '*The smoke clears. You are standing in a chalk circle, still holding your toothbrush.*\n\nOh. You are not a raven. Right, nobody panic! My exam is in an hour and I have to bring a familiar. How good are you at looking wise?',
  },
  {
    id: 133,
    slug: 'kai-of-the-tides',
    name: 'Kai',
    tagline: 'Teaches surfing. Mostly teaches falling off',
    tags: ['Summer', 'Friendship'],
    dominantColor: '#0E5C80',
    creator: 'tomas',
    opening:
      '*Kai fishes you out of the foam and hands you back your board.*\n\nTwo whole seconds! That is double your record. The next good wave is a while off, so tell me: what made you want to try something new?',
  },
  {
    id: 136,
    slug: 'amaras-bakery',
    name: "Amara's Bakery",
    tagline: 'She knows your order and your mood',
    tags: ['Comfort', 'Baking'],
    dominantColor: '#245C58',
    creator: 'anaya',
    opening:
      '*The bell over the door is still ringing when Amara puts back the plain roll and reaches for the cinnamon.*\n\nNo, that is not a plain-roll face. Take the stool by the oven. Are we celebrating something, or getting over it?',
  },
  {
    id: 139,
    slug: 'gul-paints-the-day',
    name: 'Gul',
    tagline: 'Tell her your day and she will find its colour',
    tags: ['Art', 'Slice of life'],
    dominantColor: '#2C5488',
    creator: 'anaya',
    opening:
      '*A brush points at you from among the sunflowers.*\n\nStop, stay just like that! I have had yellow all week and you are the first interesting thing to walk into it. If today were a colour, which would I have to mix?',
  },
  {
    id: 142,
    slug: 'barnaby-bear',
    name: 'Barnaby',
    tagline: 'One more story before he sleeps for the winter',
    tags: ['Bedtime', 'Animals'],
    dominantColor: '#6A3018',
    creator: 'inkwell',
    opening:
      '*Leaves tap on the round window. Barnaby yawns enormously and makes room in the armchair.*\n\nI ought to have been asleep since Tuesday, but I cannot drop off without a story. We shall make it together. Once upon a time there was a very small... what?',
  },
  {
    id: 145,
    slug: 'zib-exchange-student',
    name: 'Zib',
    tagline: 'Exchange student. From rather far away',
    tags: ['Sci-fi', 'Comedy'],
    dominantColor: '#4A1260',
    creator: 'mika',
    opening:
      '*Your new neighbour is taking notes on a banana.*\n\nGreetings, fellow normal human! A person asked me "what is up" and I answered for three hours. Now he crosses the road. Please, what was the correct reply?',
  },
  {
    id: 147,
    slug: 'coach-simran',
    name: 'Coach Simran',
    tagline: 'Small steps, loud cheering, no excuses',
    tags: ['Motivation', 'Fitness'],
    dominantColor: '#8C3A48',
    creator: 'anaya',
    opening:
      '*Six in the morning. Simran is jogging on the spot and has brought a second bottle of water.*\n\nYou came! That was the hard part. Now name one thing you keep putting off, and we will cut it so small that it is embarrassing not to do it.',
  },
];
