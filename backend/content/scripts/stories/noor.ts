/*
 * Builds one complete branching tale as a constant data object: opening scenes, a chain of beats
 * with choices, and spare lines for what falls outside that chain. Speech by two characters is
 * wrapped into messages by small local helpers, while narration stays as plain strings. The
 * imported helpers `scene`, `picture`, `way` and `asked` are called while the object is being
 * built, so all the content is assembled once, when the module loads. Nothing here picks a line or
 * tracks progress; the object holds just the material. Every importer receives the same object, so
 * a change made to it at run time would be seen by the others.
 */
import type { Message } from '../format/lines';
import type { StoryScript } from '../format/script';
import { asked, picture, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Curried so that the speaker is fixed once and the text is supplied at each use:
 * `actor(2)('"Ah."')` gives `{ actor_id: 2, modality: 'markdown', content: '"Ah."' }`. Each call
 * makes a new message object, and the content goes in untouched. That is why the quotation marks
 * around speech are written inside the strings, and why single asterisks can mark emphasis or a
 * gesture between two spoken parts. An empty string would be accepted as it is, since there is no
 * check. The return type makes the compiler test the three fields against `Message`.
 */
const actor =
  (actor_id: number) =>
  (content: string): Message => ({ actor_id, modality: 'markdown', content });
/**
 * Has to stand above `NOOR`, because that literal calls it while it is being evaluated; a `const`
 * cannot be read before its declaration has run, so moving it below would throw a ReferenceError
 * on import. It is used where a whole message is her speech. Where her words are mixed into
 * narration, as in `bridges`, `topics` and `asides`, the line is a plain string with the quotation
 * inside, and carries no `actor_id`.
 */
const noor = actor(1);
/**
 * The different id is what separates this voice from Noor's in the data, since both helpers build
 * the same shape of message. It speaks in the beat at the gate, in the beat about balancing the
 * books, and in some of the replies to their choices. Sami has no helper of his own: his words are
 * quoted inside narration strings. Giving him messages of his own would take another `actor` call
 * with an id that is not 1 or 2.
 */
const keeper = actor(2);

/**
 * The openings are interchangeable: `opening` and each entry in `scenes` put a city on the map and
 * end on the same question, which `openingChoices` answers. Beats follow one another whatever is
 * chosen, so all replies in a beat must lead to the same place: roofs, umbrellas and river each
 * get the party out before the morning beat. The last beat ends the chain with empty `choices`. A
 * fifth argument to `way`, used in the cup and bargain beats, tells what came of that choice long
 * afterwards. `{name}` and `{thing}` are literal text here, not template substitutions, so keep
 * their spelling.
 */
export const NOOR: StoryScript = {
  type: 'story',
  page: {
    pretty_format: true,
    available_scene: true,
    story_forward_enabled: true,
    reply_generation_enabled: true,
    delete_message_enabled: true,
    read_aloud_enabled: true,
  },
  pushesSuggestions: true,
  opening: [
    scene('Moonrise', 'Six days out, with water for two.', picture('caravan')),
    "The ink on Noor's map begins to crawl. The well you were making for slides off the edge, and a city appears in its place.",
    noor('"That city was buried a thousand years ago. Do we trust the map, or the stars?"'),
  ],
  scenes: {
    '1': [
      scene('The Last Bazaar', 'The evening before the sand.', picture('bazaar')),
      'Under the lamps, a woman is arguing with a map. As you pass, it draws a small figure with your hat on, and beside it a city.',
      noor(
        '"It wants you to come, and it wants us to go *there*. I am Noor. Do we trust the map, or the stars?"',
      ),
    ],
    '2': [
      scene('After the Sandstorm', 'The caravan is gone.', picture('full-moon')),
      'You dig each other out. There is one camel left, and one map, which has wiped itself clean of everything but a city.',
      noor('"Well, it has made up its mind. Do we trust the map, or the stars?"'),
    ],
    '3': [
      scene('The Night Train', 'It stops for nobody. It stopped for you.', picture('night-train')),
      'The train sets you down among the dunes with one camel, and leaves no rails behind. On the map, a city is drying.',
      noor('"Our tickets say only *there*. Do we trust the map, or the stars?"'),
    ],
    '4': [
      scene('A Page Is Missing', 'Somebody has been at the saddlebags.', picture('caravan')),
      'A corner of the map has been torn off in the night. The ink has crowded away from the wound, into the shape of a city.',
      noor('"The thief has our way home. Do we trust the map, or the stars?"'),
    ],
    '5': [
      scene('The Wrong Dawn', 'The sun has come up in the north.', picture('sunrise-dunes')),
      'You wait out the day under the camel. By dusk the map has turned itself round, and grown a city.',
      noor('"One of them is lying to us. Do we trust the map, or the stars?"'),
    ],
    '6': [
      scene('The Mirage That Stayed', 'Night fell, and it is still there.', picture('palace')),
      'All day a palace has floated over the sand. Now its lamps are being lit, and the map has drawn a city round it.',
      noor('"Mirages do not light lamps. Do we trust the map, or the stars?"'),
    ],
    '7': [
      scene('Ships in the Sand', 'There was a harbour here once.', picture('airship')),
      'The wind uncovers a fleet, every bow pointing the same way. Where they point, the map begins to draw a city.',
      noor('"They never arrived, you will notice. Do we trust the map, or the stars?"'),
    ],
  },
  openingChoices: [
    way(
      'The map',
      'We follow the map.',
      'ink, paper, follow it, city, trust it, map',
      'The ink gives a little shiver, like a dog that has been told it is good.',
    ),
    way(
      'The stars',
      'We steer by the stars.',
      'star, north, sky, moon, compass',
      'You walk due north all night. The map, politely, moves the city north.',
    ),
    way(
      'The camel',
      'Let the camel choose.',
      'animal, begum, she knows, let her choose, camel',
      'Begum has never been wrong about water. She sets off at once, straight towards the ink.',
    ),
  ],
  beats: [
    {
      say: [
        'Near dawn you come upon a man of sand, sitting by the way. The wind is wearing him down. He holds out a cup.',
        noor('"That would be half of what we have."'),
      ],
      choices: [
        way(
          'Share',
          'I fill his cup.',
          'share, water, fill, drink, cup, help him',
          'He drinks, darkens, and holds together. Then he points to a dune like any other.',
          'A man of sand walks behind your caravans now, and no storm has touched one since.',
        ),
        way(
          'Shelter',
          'I give him my cloak against the wind.',
          'cloak, shelter, wind, cover, blanket, protect, scarf, jacket',
          'He draws it close. From under it, one finger points to a dune.',
          'Travellers speak of a figure in your old cloak, who points the lost towards water.',
        ),
        way(
          'Pass by',
          'I am sorry. We cannot spare it.',
          'pass, cannot, sorry, ignore, keep going, keep walking, walk past, leave him, we need it, save our',
          'He nods, as one who has heard it before, and points the way regardless.',
          'You go back each year with a full cup. He has never reproached you, which is why.',
        ),
      ],
    },
    {
      say: [
        scene('The Buried City', 'The dune draws back like a sheet.', picture('palace')),
        'There is a gate, and in the gate a very old woman with a ring of keys.',
        keeper(
          '"This is Zarzura, where all lost things come. Nobody enters who has not lost something. What is yours?"',
        ),
      ],
      choices: [
        way(
          'The way',
          'We have lost our way.',
          'lost our way, path, road, direction, map',
          keeper('"Everybody says that. Still, it is here somewhere. Third street on the left."'),
        ),
        way(
          'A friend',
          'A friend. We just stopped writing.',
          'friend, best friend, somebody, a person, friendship, an ex, love',
          keeper('"Ah. We have a whole quarter for those." *She unlocks the gate gently.*'),
        ),
        way(
          'A sock',
          'About forty socks.',
          'sock, pen, umbrella, key, phone, charger, earphone, earbud, hairband, mind, marks, money, homework',
          keeper('"So *you* are the one. Come in and see what you have done."'),
        ),
      ],
    },
    {
      say: [
        'There is a street of keys and a square of umbrellas. Lost tempers buzz in jars. Noor walks through it all without turning her head, much too fast.',
        noor('"Do not dawdle. We are only here for water."'),
      ],
      choices: [
        way(
          'Ask',
          'Noor, what did you lose?',
          'ask noor, ask her, what did you lose, what did noor, talk to her, are you ok',
          noor(
            '"My brother. Sami drew this map. He went to find the edge of it, seven years ago."',
          ),
        ),
        way(
          'The map',
          'I look at the map over her shoulder.',
          'shoulder, look at it, read it, ink, see what it says, map',
          [
            'The ink has stopped being streets. It says, over and over, *this way, Noori*.',
            noor('"Only my brother called me that."'),
          ],
        ),
        way(
          'Follow',
          'I keep up, and say nothing.',
          'follow, keep up, say nothing, quiet, walk with her, hold her hand, silent, run after',
          noor(
            '"It is my brother\'s map," *she says at last.* "Seven years. Thank you for not asking."',
          ),
        ),
      ],
    },
    {
      say: [
        'He is in a room full of lost afternoons, drawing, not a day older. Every line he makes appears on the map in her hand.',
        '"I have been trying to draw you a way here," says Sami. "Has it been long?"',
      ],
      choices: [
        way(
          'The truth',
          'Seven years. She never stopped looking.',
          'truth, seven years, seven, tell him, very long, she looked for you, never stopped',
          'The pen rolls off the table. Noor hits him, quite hard, and then does not let go.',
        ),
        way(
          'Gently',
          'Long enough. She is the elder now.',
          'gently, long enough, a while, she is older, elder, quite long, a bit',
          '"She always acted it," he says, and then he sees her face, and understands.',
        ),
        way(
          'Leave them',
          'I go and water the camel.',
          'leave them, water, alone, give them time, privacy, go out, camel',
          'You take your time. When you come back, both have red eyes and are arguing about whose fault it was.',
        ),
      ],
    },
    {
      say: [
        keeper(
          '"Very touching. But the books must balance. If a lost thing leaves, something must be lost in its place. And the sand returns at moonset."',
        ),
      ],
      choices: [
        way(
          'The map',
          'We leave the map.',
          'give the map, leave it, drop the map, the map stays, paper',
          'Noor has slept with it for seven years. She lays it down, and her hand looks strange to her.',
          'Noor draws her own maps now. They stay still, and she finds that restful.',
        ),
        way(
          'My fear',
          'Take my fear of the dark.',
          'fear, dark, afraid, scared, anger, worries, sadness, memory, something of mine, bad habit, temper',
          'It comes away like a wet coat. The keeper hangs it with a great many others.',
          'You have taken to walking at night. You had no idea there was so much in it.',
        ),
        way(
          'A wager',
          'Play me at dice. I am sure to lose.',
          'dice, game, play, bet, cards, lose, gamble, trick, ludo, cheat, wager',
          keeper(
            '"One game, lost." *She enters it in the book, and her mouth twitches.* "A thousand years, and nobody thought of that."',
          ),
          'Once a year a pair of dice appears on your step. The keeper would like another game.',
        ),
      ],
    },
    {
      say: [
        scene('Moonset', 'The streets begin to fill.'),
        'Sand pours from every window. The gate is a mile off, and the streets have been changing places behind your back.',
        noor('"You choose. I have followed things long enough."'),
      ],
      choices: [
        way(
          'Roofs',
          'Over the roofs!',
          'roof, rooftop, climb, jump, top, run',
          'You run along the top of the city as it sinks, and step off the last dome as if off a stair.',
        ),
        way(
          'Umbrellas',
          'To the square of umbrellas!',
          'umbrella, fly, wind, float, parachute',
          'The wind takes three people and an outraged camel clean over the wall.',
        ),
        way(
          'The river',
          'A lost river must be here somewhere.',
          'river, boat, swim, water, bathtub, sail',
          'It is behind a small door, and has been waiting for ages. You leave the city at speed, in a bathtub.',
        ),
      ],
    },
    {
      say: [
        'Morning. Sand to every horizon, and nothing to say which way is home.',
        noor('"It is odd. I do not feel lost at all."'),
      ],
      choices: [
        way(
          'Dig',
          'The sand is damp here. I dig.',
          'dig, sand, hole, water, damp, wet',
          'At the depth of an arm, it shines. Something has followed you out.',
        ),
        way(
          'Birds',
          'I watch where the birds go.',
          'bird, sky, follow them, watch',
          'They come down not a hundred paces off, round a spring that was not there yesterday.',
        ),
        way(
          'Rest',
          'We sit and have breakfast first.',
          'breakfast, sit, eat, rest, food, tea, relax, camel, wait, sleep',
          'Begum kneels, sighs, and stamps once. Water wells up round her foot.',
        ),
      ],
    },
    {
      say: [
        scene('The New Well', 'It is on all the maps now.', picture('caravan')),
        'A caravan finds you there by noon. They ask what the place is called, and Sami already has his pen out.',
        noor('"Call it *{name}\'s Detour*. It was the shortest way home I ever took."'),
      ],
      choices: [],
    },
  ],
  bridges: [
    'Noor folds the map, and puts it away. "I can look at that later," she says.',
    '*The wind drops. There is only the sand, and Noor, and both of them wait for you.*',
    '"I have read maps wrongly, and people, too," says Noor. "You can tell me again."',
    'The camel turns her head to you, and so does Noor. "We are listening," she says.',
    '"We can rest here," says Noor, and sits down on the side from which the wind comes.',
    '*Noor fills one cup, and puts it down in front of you.*',
    '"There is a lot of quiet out here," says Noor. "You may put anything into it."',
  ],
  rating: { title: 'How was the journey?', subtitle: 'Rate this episode of Map of Dunes.' },
  recall: {
    person: ['*In a corner of the map somebody has drawn {thing}, waving.*'],
    work: ['"Does {thing} have dunes in it?" says Noor. "Most things have, after a while."'],
    event: [
      '*A small star has come up on the map. Beside it stands: {thing}.* "It is not far," says Noor.',
    ],
  },
  leftOpen: ['"The map stops there, and so did we," says Noor. "You may draw the rest."'],
  epilogue: [
    'The ink is dry. Choose **Replay** in the menu, and it begins to crawl again.',
    '*On the map, two figures and a camel have sat down for the night.*',
    '"I could draw you a shorter way," says Noor. "But where would you have been?"',
    '*The wind has turned the map over. There is something on the other side.*',
  ],
  topics: [
    asked(
      'sami, get older, not older',
      '"He drew this map," says Noor. "He never could leave a corner empty."',
    ),
    asked(
      'the map, your map, who made, who drew, how does the map, why does the map, magic map',
      '"It was drawn by somebody who could never sit still," says Noor. She folds it along a line that is worn nearly through.',
    ),
    asked(
      'water, thirsty, how much water, die of thirst, paani, run out',
      '"Two days," says Noor. "Three, if we do not talk. So, two."',
    ),
    asked(
      'camel, begum',
      '"Begum is a good camel," says Noor. "She has spat at two princes, and she was right about both."',
    ),
    asked(
      'the city, buried city, what city, zarzura, that city',
      '"My grandmother would not say its name indoors," says Noor. "She said that things get lost if you call them."',
    ),
    asked(
      'what are we looking for, looking for, treasure, why are we here',
      '"The others look for gold," says Noor. "I find that gold is only what people put down when their hands are needed for something else."',
    ),
    asked(
      'snake, scorpion, dangerous, danger',
      '"Shake out your boots in the morning," says Noor. "If something falls out, say good morning first."',
    ),
    asked(
      'who is the keeper, the keeper, old woman, old lady, keys',
      '"She has kept that gate since before there was a wall," says Noor. "Do not try to sell her anything."',
    ),
    asked(
      'man of sand, sand man, sandman, who is he, who is that, sand guy, sand dying, is he dying',
      '"Somebody who stayed out here too long," says Noor. "My grandmother always put out a cup for such people. I thought that it was for the cat."',
    ),
    asked(
      'how far, how long, are we there, is it far, when do we arrive',
      '"As far as the map likes," says Noor. "Yesterday it was three days. Then the map was in a better mood."',
    ),
    asked(
      'is there a way home, way home, how do we get home, get back, way back, are we lost',
      '"The map draws the way home last," says Noor. "It has always drawn it, so far. It likes to be asked."',
    ),
    asked(
      'why does it change, change every night, map change, ink move, moving ink',
      '"Somebody is still working on it," says Noor. "I have never caught them at it. I only find the ink wet."',
    ),
    asked(
      'brother, your family, your parents, have siblings',
      '"There were two of us," says Noor. "We shared one camel and one hat. I got the hat."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Of wells with a lid on," says Noor. "Everything else out here I can see coming for two days."',
    ),
    asked(
      'do you eat, food, hungry, what do we eat, dates, khana, khate, khati',
      '"Dates," says Noor. "In the evening we have them warm, and call it supper."',
    ),
    asked(
      'do you sleep, where do we sleep, sleep, cold at night',
      '"Against the camel," says Noor. "She is warm, and she does not talk. She does dream, so mind her knees."',
    ),
    asked(
      'are you married, single, boyfriend, husband, in love',
      '"A man in the bazaar asked me once," says Noor. "I said that I would be back on Thursday. The map had other ideas."',
    ),
    asked(
      'are you lonely, have friends, any friends, your friends, alone',
      '"I have walked alone for years," says Noor. "It is good for the thoughts, and bad for the cooking."',
    ),
    asked(
      'ghost, haunted, spirits, djinn, jinn, genie',
      '"My grandmother knew two," says Noor. "One was very particular about his tea."',
    ),
    asked(
      'what did you lose, did you lose, what have you lost, so fast',
      '"A good many hats," says Noor, and looks at the map for longer than one needs for hats.',
    ),
    asked(
      'is it real, mirage, am i dreaming, really there',
      '"Throw a date at it," says Noor. "If it goes through, it is a mirage. If somebody throws it back, it is a city."',
    ),
    asked(
      'wifi, phone, gps, signal, internet',
      '"There is a dune from which one can shout quite far," says Noor. "That is all the signal that we have."',
    ),
    asked(
      'will we make it, are we going to die, going to make it, will we survive, how does it end, die, bury us, buried alive, stuck, trapped',
      '"The map has drawn us both on the next fold," says Noor. "It has never yet wasted ink."',
    ),
    asked(
      'what will you do, your dream, what do you want, your wish',
      '"I would like to arrive somewhere, and have somebody there who says that I am late," says Noor.',
    ),
    asked(
      'lost things, my lost, do lost, where do lost, lost pets, lost marks, get my, get back my',
      '"It is all here, on a shelf," says Noor. "It does not always want to be found. I had a glove that looked away."',
    ),
  ],
  asides: {
    who: [
      '"Noor. I follow a map that nobody else can read," she says. "I am not certain that I can."',
      '"I am the one with the hat and the bad map," says Noor. "You are the one with the water. I am glad that we met."',
    ],
    where: [
      '"Somewhere between two folds," says Noor, and turns the map round.',
      '"In the sand," says Noor. "It is a good deal larger than the paper made out."',
    ],
    whatNow: [
      '"The map has stopped drawing," says Noor. "It does that when it is waiting for you."',
      '"In the desert one is lost only while one stands still," says Noor.',
      '"I have heard you," says Noor. "Which way do we take?"',
      '*The camel kneels down, and would like to know where to.*',
    ],
    parting: [
      '"Sleep with your boots on," says Noor. "I will draw your place on the map, so that it keeps."',
    ],
    howAreYou: [
      '"Sandy," says Noor. "I have stopped noticing where."',
      '"My hat is well," says Noor. "The rest of me is under it, so I cannot complain."',
    ],
    told: [
      '*The map draws a very small figure, and leaves room beside it.*',
      '"I did not know that," says Noor, and walks a little more slowly, to hear the rest.',
    ],
    fond: [
      '*Noor pulls her hat down, and the map draws a very small heart, and rubs it out.*',
      '"I have travelled with worse people," says Noor. "And with better singers. But I would not change."',
    ],
    cross: [
      '"The desert makes people cross," says Noor, and hands you the water first. "Shall we walk on?"',
      '"You may shout," says Noor. "There is room. When you have finished, the map would like to know where to."',
    ],
    other: [
      '"I do not know that," says Noor. "I know wells, and one camel."',
      '*The map stays blank.* "It does not know, either," says Noor.',
      'Noor shakes her head. "I do not guess in the desert," she says.',
      '"Which star is north, I could tell you," says Noor. "Not that."',
      '"That is not on any map of mine," says Noor. "I have looked on the back as well."',
      '"My brother might have had an answer," says Noor. "I have none."',
    ],
  },
  comfort: [
    '*Noor folds up the map and puts it away.* "I am sorry, {name}. We are not going anywhere until you are ready. Will you tell me?"',
    '*Noor makes a small fire and sits down on your side of it.* "I know what it is to miss somebody," she says. "Who is near you tonight?"',
    '"There is no road that you have to take today," says Noor. "Rest here. I will keep the fire."',
    '"One walks round such a thing for a long time," says Noor. "I will walk round it with you."',
    '*The camel lies down at your back, and stays there.* "She does it only when it is serious," says Noor. "Who sits beside you at home?"',
  ],
  voice: {
    short: ['*The dunes swallow the sound. Write it, or pick a way.*'],
    long: ['*The dunes sing it back without the words. Write them, or pick a way.*'],
  },
  unasked: ['*In the corner of the map, a small figure in your hat is tapping its foot.*'],
};
