/*
 * Tells a stormy night with Isla as one constant of script data, with its own page settings,
 * opening scene and eight beats in plot order. Each beat carries a second telling in retold beside
 * say, and both share one set of choices, so both must set up the same props and the same
 * question. Ways carry no target either: after the first beat all three replies put the logbook in
 * front of you, because the next text opens on its pages. Topics, asides and comfort lines answer
 * talk beside the plot and leave the night where it was. The final beat offers no choices and
 * closes the tale.
 */
import type { StoryScript } from '../format/script';
import { asked, FILMS, narration, picture, scene } from '../format/shorthand';
import { way } from './way';

/**
 * In page, key order matters: whatever narration() returns overrides equal keys above the spread,
 * while the two audio keys below it override the spread. The plot hangs on eleven minutes: the log
 * has the lamp dark at 00:20 and lit at 00:31, so tonight it fails at twenty past, "seven minutes
 * left" means 00:24, "one minute left" means 00:30, and the generator restarts at 00:31. Change
 * one time and the rest must follow, in retold too. Other repeated facts are five aboard and five
 * sets of footprints, and three short, one long, which the log writes as "... -" and unasked
 * repeats.
 */
export const LIGHTHOUSE: StoryScript = {
  type: 'story',
  page: {
    pretty_format: true,
    story_forward_enabled: true,
    reply_generation_enabled: true,
    regenerate_message_enabled: true,
    delete_message_enabled: true,
    read_aloud_enabled: true,
    ...narration('lighthouse-narration'),
    audio_description: 'The night the light answered',
    audio_skipable_enabled: true,
  },
  pushesSuggestions: true,
  opening: [
    scene('Chapter 1: The Signal', 'Skerry Rock, ten minutes to midnight.', picture('lighthouse')),
    '*The storm has taken the radio and the last boat. You climb the hundred and twelve steps and find Isla, the keeper, staring out to sea.*',
    '"Three short, one long. That is our own signal, and something out there is sending it back. **Do we answer?**"',
  ],
  openingChoices: [
    way(
      'Answer it',
      'I take the shutter and signal back.',
      'answer, reply, respond, send, flash, signal them, say hello, light back, signal back',
      'The brass handle is so cold that it burns. Three short, one long. Out in the dark the other light stops, like somebody who has been calling for so long that a reply frightens them.',
    ),
    way(
      'Watch',
      '*I lift the telescope.* "Let me see it first."',
      'telescope, see who, see what, wait, binoculars, check first, watch',
      'Between two waves you catch it: a wheelhouse, a stump of mast, a hand lamp. The rain is falling **upwards** around it.',
    ),
    way(
      'Ask Isla',
      'You have seen this before, have you not?',
      'ask isla, ask her, seen this, happened before, you know, what is it isla',
      '"Every ninth of November," she says. "I never had a witness. I was rather hoping you would see nothing."',
    ),
  ],
  beats: [
    {
      say: [
        scene('', 'Half a mile out, the light begins again.', FILMS.signal),
        'This time it spells. Isla reads it off without a pencil: **MARIGOLD. FIVE ABOARD. WHERE IS YOUR LIGHT.**\n\n"The *Marigold* was lost forty years ago tonight," she says. "My father was her skipper."',
      ],
      retold: [
        'The flashes turn into letters, and Isla goes white. **MARIGOLD ASKS FOR THE LIGHT.**\n\n"That is my father\'s boat. She has been forty years overdue since supper."',
      ],
      choices: [
        way(
          'The logbook',
          'Show me the log for that night.',
          'logbook, book, read, records, diary, what happened that night, the log, show me the log',
          'She does not need to search. The book falls open there by itself.',
        ),
        way(
          'Stay with her',
          '*I put my coat round her.* "Tell me about him."',
          'coat, hug, comfort, hold her, your father, your dad, about your father, warm',
          '"He whistled flat and smelled of oranges." She holds the collar shut with one hand, and with the other takes down a logbook.',
        ),
        way(
          'Doubt it',
          'Somebody is playing a cruel trick.',
          'trick, prank, joke, fake, lying, dont believe, not real, impossible, doubt, cruel',
          '"In a force eleven? I would like to shake his hand." She drops a logbook in front of you.',
        ),
      ],
    },
    {
      say: '# Keeper\'s log\n\n## 9 November\n\n### Middle watch\n\n> Wind north-west, violent. Keeper down with fever. **The child** has the lamp.\n\n1. Oil filled\n2. Clockwork wound\n3. ~~Light shown all night~~\n\n| Time | Lamp |\n| --- | --- |\n| 23:00 | burning |\n| 00:20 | *dark* |\n| 00:31 | burning |\n\n---\n\nTucked between the pages:\n\n- a slip marked `... -`\n- a leaflet on [signalling by lamp](https://en.wikipedia.org/wiki/Signal_lamp)\n- a photograph, stained by salt\n\n```\nELEVEN MINUTES\n```\n\n![The tower that winter](/media/pictures/lighthouse-tall.webp?slow)\n\n"I was twelve," says Isla. "I fell asleep."',
      retold: [
        'The entry is in round, careful, twelve-year-old letters:\n\n> 00:20, lamp dark. 00:31, lamp lit. **I only shut my eyes.**\n\n"Grandfather had a fever," says Isla. "So it was me."',
      ],
      choices: [
        way(
          'Comfort',
          'You were a child. It was not your fault.',
          'not your fault, only a child, just a kid, just a child, only twelve, forgive, its ok, its okay',
          '"People have said so." She looks at you. "None of them had climbed the stairs first."',
          'Isla sleeps through the night now. She says that somebody once told her a thing at the top of the stairs, and it finally went in.',
        ),
        way(
          'Look closer',
          'A sleeping child does not put out a lamp. What did?',
          'look closer, next page, valve, investigate, who put it out, frost, something else, turn the page',
          'On the next page is an order for one oil valve, *cracked by frost*. She has never once turned past that night. She reads it three times.',
          "The order for one oil valve hangs framed in Isla's kitchen. Forty years, and it was the frost.",
        ),
        way(
          'Look ahead',
          'Then tonight we give them those eleven minutes.',
          'eleven minutes, tonight, fix it, second chance, save them, make up for it, light it, give them light',
          'Something in her back straightens. "Aye," she says. "That we could do."',
          'Isla has rewritten one line of the old log. It reads: *Eleven minutes, repaid in full.*',
        ),
      ],
    },
    {
      say: [
        scene('Chapter 2: Eleven Minutes', 'Twenty past midnight.'),
        'The generator coughs twice and dies. The great lens slows, and stops. You have never been anywhere so dark.\n\n"The old oil burner is in the cellar," says Isla. "So, by now, is the sea."',
      ],
      retold: [
        'At twenty past twelve exactly, the lamp goes out.\n\n"Of course it does," says Isla. "There is an oil burner in the cellar, if there is still a cellar."',
      ],
      choices: [
        way(
          'Go down',
          'I run for the cellar alone.',
          'swim, dive, go alone, run down, i go, ill go, jump in, cellar',
          'You take the stairs three at a time and go into the water up to your ribs. Your hands find brass.',
        ),
        way(
          'Rope up',
          'We go together, tied with a rope.',
          'rope, both of us, hold on, hand in hand, tie us, rassi',
          'A wave knocks your legs away, and the rope snaps tight. "I have you," says Isla. You come up holding the burner.',
        ),
        way(
          'Use the hoist',
          'There must be a hoist for the oil.',
          'hoist, hook, pulley, crane, fish it, fishing, lift it, pull it up',
          '"Forty years I have carried my shopping past that thing." You fish with the hook, and on the third try it comes up heavy.',
        ),
      ],
    },
    {
      say: 'The burner is whole and there is a can of oil, but the wick has rotted to dust. Seven minutes left. You need something dry that will burn slowly.',
      retold: [
        'Burner, oil, matches. No wick. Out at sea the little lamp is drifting towards the rocks, and you look round for anything dry.',
      ],
      choices: [
        way(
          'Her scarf',
          'Isla, your scarf is cotton.',
          'scarf, her clothes, cotton, wool',
          '"It was his." She unwinds it, holds it to her face for one breath, and cuts it herself.',
          "On the gallery rail you found a scarf, whole and dry, tied in a skipper's knot. It smelled of oranges.",
        ),
        way(
          'The order',
          'I twist up my order to close the lighthouse.',
          'order, paper, document, letter, pages',
          'Twelve pages of the best government rag paper. It draws oil as though it had been made for nothing else.',
          'The Ministry cannot close a lighthouse without the signed order. You have reported, truthfully, that it was used in the course of duty.',
        ),
        way(
          'Your shirt',
          'I tear the sleeve off my shirt.',
          'my clothes, sleeve, my tshirt, cloth, rip, shirt, tear',
          '"That was a good shirt," says Isla, threading it. From her, this is a medal.',
          'A parcel came in spring: a hand-knitted jersey, with one sleeve a different colour, so that you would remember.',
        ),
      ],
    },
    {
      say: 'The flame stands up, and a thousand prisms catch it. But a light that does not turn is only a star, and no ship can steer by it. The lens weighs **three tons**.',
      retold: [
        'It burns! The beam leaps out and stands still, pointing at nothing. Somebody has to turn three tons of glass.',
      ],
      choices: [
        way(
          'Push',
          'I put my shoulder to the lens.',
          'shoulder, by hand, turn it, with my hands, muscle, shove, strong, pushes',
          'Nothing. Nothing. Then it glides, as lightly as a door, and you walk the beam round the sky.',
        ),
        way(
          'Mend',
          'I wind the old clockwork.',
          'clockwork, wind, crank, repair, gears, machine, fix, engine, mend',
          'Sixty turns of the crank, and a kick where Isla points. Deep in the tower, something starts to tick.',
        ),
        way(
          'Sing',
          'Sing, Isla, and we will push in time.',
          'song, in time, rhythm, together, shanty',
          'She sings a hauling song, flat, the way she learned it. By the second verse the lens is turning.',
        ),
      ],
    },
    {
      say: [
        scene(
          'Chapter 3: The Teeth',
          'Between the rock and the harbour lies a mile of reef.',
          picture('ships'),
          FILMS.signal,
          picture('reef'),
          picture('lighthouse-tall'),
        ),
        'The beam finds her: a small blue boat, heading for the north channel.\n\n"That was the safe way in his day," Isla whispers. "It silted up years ago. But is he sailing in our sea, or his?"',
      ],
      retold: [
        'There she is, blue and tiny, making for the north channel. It was deep water forty years ago. Today it is a sandbank. Which is it tonight?',
      ],
      choices: [
        way(
          'North',
          'Let him go north. It is his sea.',
          'north, his sea, old way, old channel, forty years ago',
          'You hold your breath as she reaches the sandbank, and she sails through it on forty-year-old water.',
        ),
        way(
          'South',
          'Signal south. We are bringing him into ours.',
          'south, our sea, our time, new way',
          'The boat hesitates, then heels over. As she clears the reef, the rain around her begins to fall the right way.',
        ),
        way(
          'Trust him',
          'Light the rocks and let the skipper choose.',
          'trust, captain, rocks, his choice, he decides, light up, warn them',
          'You lay the beam along the reef. He takes a gap that is on no chart. "Show-off," says Isla, crying.',
        ),
      ],
    },
    {
      say: "The *Marigold* passes right under the tower. A man steps out of the wheelhouse and lifts his lamp: **WHO KEEPS THE LIGHT.**\n\nIsla's hands are shaking too much for the shutter. There is time for one message.",
      retold: [
        'One minute left. From the deck below, a lamp asks: **IS THAT MY ISLA.**\n\n"I cannot," she says. "You send something."',
      ],
      choices: [
        way(
          'Her name',
          'I send: Isla does. Every night for forty years.',
          'every night, isla keeps, isla does it, isla is here, her name, tell him isla, its isla, yes isla, your daughter',
          'The answer comes slowly, so that she will not miss any of it. **THAT IS MY GIRL. NOW GO TO BED.**',
          'She has taken a holiday, her first. The postcard says only: *Went to bed. Marvellous.*',
        ),
        way(
          'Her sorrow',
          'I send: She is sorry.',
          'sorry, apologise, apologize, forgive, misses you, loves you, sorrow',
          '**WHAT FOR,** says the lamp. **BEST LIGHT I EVER SAW.**',
          'Over the lamp room door she has painted five words: *Best light I ever saw.*',
        ),
        way(
          'Her hands',
          'I put her hands on the shutter, under mine.',
          'her hands, let her, help her, hold her, together, she should, shutter',
          'She sends for a long time, and he answers. You look at the floor. It is not your letter.',
          'You have never asked what they said to each other. Every ninth of November, she sends you an orange.',
        ),
      ],
    },
    {
      say: [
        scene('Dawn', 'Wind light, sea calm.', picture('sunrise-sea')),
        'At thirty-one minutes past twelve the generator started by itself, and the sea was empty.\n\nIn the morning the radio works. The harbour master wants to know who has left five sets of wet footprints on his quay, all going **up** into the town.',
      ],
      retold: [
        'By morning the sea is flat and innocent. The harbour master calls: there is an old rope on his quay, made fast to nothing, and five sets of footprints going home.',
      ],
      choices: [],
    },
  ],
  bridges: [
    '"I lost some of that to the wind," says Isla, and turns her back on the sea. "Now I can hear you."',
    '*Isla waits. Nothing on this rock goes on without you.*',
    '*The gale drops for a breath or two, and Isla uses it to listen.*',
    '"I am not sure that I followed," says Isla. "You may say it again. I have all night."',
    'Isla puts down the oil can. "The sea can wait," she says. "It has had practice."',
    '"You can tell me more, or we can see to the light," says Isla. "I am here for both."',
    '*Isla pulls up the second of her four chairs, and sits down opposite you.*',
  ],
  rating: {
    title: 'How was your night on Skerry Rock?',
    subtitle: 'Rate this episode of The Last Lighthouse.',
  },
  recall: {
    person: [
      '"Does {thing} know that you are out here?" says Isla. "Somebody ought to leave a lamp on."',
    ],
    work: ['"Is it quieter than this, {thing}?" says Isla. The gale keeps the answer short.'],
    event: ['"I have put {thing} in the log," says Isla. "With *fair wind*."'],
  },
  leftOpen: [
    '"Some things never got into the log," says Isla. "I have left a line free for them."',
  ],
  epilogue: [
    'The light still turns. Choose **Replay** in the menu, and it is ten to midnight again.',
    '"There were other ways through that night," says Isla. **Replay** will show you.',
    '*The kettle is on at the top of the stairs. There are two cups out.*',
    '"Wind light, sea calm," Isla writes in the log. She looks at it for some time.',
  ],
  topics: [
    asked(
      'going to die, will we die, are we safe, dangerous, die, drown, sink, crash, doob*, hurt',
      '"Everybody dies, some day," says Isla. "But I do not allow it on a work night."',
    ),
    asked(
      'marigold, the boat',
      '"Blue, and five aboard," says Isla. "My father painted her every spring, and most of himself."',
    ),
    asked(
      'alone, live here, lonely, bored, crazy',
      '"There is the lamp, and there are nine hundred gulls," says Isla. "I have names for the quiet ones."',
    ),
    asked(
      'who is out there, out there, the light out there, what ship, whose ship, who is signalling, who is signaling, trap',
      '"That is what I have asked it," says Isla. "Every ninth of November. It has lovely manners, and it never gives its name first."',
      '"Whoever it is, they were taught by my family," says Isla. "We are the only ones who hurry the last dot."',
    ),
    asked(
      'is isla, whats isla, who isla',
      '"Three hundred and sixty-four days a year I am a sensible woman," says Isla. "You have come on the other one."',
    ),
    asked(
      'ghost, ghosts, haunted, ghost ship, bhoot',
      '"I do not believe in ghosts," says Isla. "I only leave the lamp on for them."',
    ),
    asked(
      'how do we get off, get off this, go home, boat, can we leave, leave here, leave the lighthouse, escape',
      '"When the wind has had enough," says Isla. "It is never as soon as one would like."',
    ),
    asked(
      'who am i, what am i, my job, why am i here',
      '"You are from the Ministry," says Isla. "You have come to count my chairs. There are four. That was your afternoon."',
    ),
    asked(
      'how did you become, always a keeper, how long have you, long have you been',
      '"The lamp was left to me, and so was the kettle," says Isla. "I was twelve. I have let neither of them go cold."',
    ),
    asked(
      'your father, your dad, skipper, who is your father, miss him, miss your father',
      '"He whistled flat, and he smelled of oranges," says Isla. "I buy them still. I do not much like oranges."',
    ),
    asked(
      'is it far, how far, how close, where is the boat, where is the ship',
      '"Half a mile," says Isla. "On a calm night one could hear them cough."',
    ),
    asked(
      'how much time, how long do we, how many minutes, what time is it, hurry',
      'Isla does not need to look at the clock. "I have known these minutes for forty years," she says. "They are quick ones."',
    ),
    asked(
      'what does it want, what do they want, what does the signal, what does it say, what does it mean, morse',
      '"Three short, one long," says Isla. "It means: *I see you. Do you see me?* It is all that a light can ever say."',
    ),

    asked(
      'can we call, call for help, coast guard, coastguard, radio, phone, wifi, signal on my phone, police',
      '"The radio went with the last boat," says Isla. "There is a flare, and it is damp. So they have got the two of us."',
    ),
    asked(
      'storm, waves, wind, how bad, when will it stop, weather, how high',
      '"Force eleven," says Isla. "Twelve is when I take in the washing."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Of the sea, no," says Isla. "Of the stairs, since last winter. And of being asked that, on this night."',
    ),
    asked(
      'do you eat, food, hungry, what do you eat, dinner, tea, khana, khate, khati',
      '"Kippers," says Isla. "In summer there is a man who brings a cabbage. We make rather a day of it."',
    ),
    asked(
      'married, husband, single, boyfriend, in love, ever love, been in love',
      '"There was a man on the supply boat," says Isla. "He was seasick every Thursday for six years. I ought to have noticed why he kept coming."',
    ),

    asked(
      'will we make it, going to make it, can we save, save them, will they survive, will it work',
      '"Ask me when it is light," says Isla. "Until then we keep the lamp going, and do not count."',
    ),

    asked(
      'what is that, that noise, that sound, did you hear, tower',
      '"It is the tower," says Isla. "She leans into the wind a little. It is when she is quiet that I get up."',
    ),
    asked(
      'are they dead, all dead, dead, are they alive, alive, five aboard, zinda',
      '"They were five when they sailed," says Isla. "I have never crossed one of them out."',
    ),
    asked(
      'why did the lamp, lamp go out, the lamp go off, eleven minutes, 11 minutes, what put out',
      '"I have gone through that night minute by minute, for forty years," says Isla. "There are eleven that I cannot find."',
    ),
    asked(
      'what do we burn, wick, what can we burn, what burns',
      '"It wants to be dry, and to burn slowly," says Isla. "That is nothing on this rock, and hardly anybody."',
    ),
    asked('how deep, cellar, flooded', '"Up to the third shelf," says Isla. "The jam is safe."'),
    asked(
      'did he forgive, forgive you, forgive',
      '"He was my father," says Isla. "He forgave me things before I had thought of them."',
    ),
  ],
  asides: {
    who: [
      '"Isla. I keep the light," she says. "It keeps me, too, after a fashion."',
      '"The last keeper on this coast," says Isla. "There were eleven of us. We used to wave."',
    ],
    where: [
      '"Skerry Rock," says Isla. "Nine miles from anywhere, and further tonight."',
      '"On the only dry spot for nine miles," says Isla. "Use the word *dry* loosely."',
    ],
    whatNow: [
      '"At sea you do the next thing," says Isla. "Which is it?"',
      '"You have young eyes," says Isla. "Tell me what they want to do."',
      '"I have heard you," says Isla. "The night is still where we left it, whenever you like."',
      '*Isla looks at each of the ways in turn, and leaves them all to you.*',
    ],
    parting: ['"Go to bed," says Isla. "I will leave the light on. It is what I do."'],
    howAreYou: [
      '"Dry above the knees," says Isla. "On this rock we call that very well."',
      '"I have been worse, and I have been drier," says Isla. "How is your own weather?"',
    ],
    told: [
      '"I did not know that about you," says Isla. "Now I do."',
      'Isla turns round, so as to hear the rest of it.',
    ],
    fond: [
      '*Isla looks at the sea, and goes a little pink.* "I have had only gulls to talk to. They are not so forthcoming."',
      '"You are good company, for somebody with a clipboard," says Isla. From her, that is a speech.',
    ],
    cross: [
      '"I have had worse from the weather," says Isla, "and it never said sorry, either." She gives you the warm cup. "What would you rather do?"',
      '"It is a long night, and I tell it slowly," says Isla. "Say the word, and we go on."',
    ],
    other: [
      '"That I do not know," says Isla. "I know lamps, and weather."',
      '"It is not in the log," says Isla, "and I have read all of it."',
      '"I will not guess at that," says Isla. "Out here a wrong answer is worse than none."',
      'Isla shakes her head. "How long a night is, I could tell you. Not that."',
      '"My father might have known," says Isla. "I never thought to ask him."',
      '"No boat has ever brought that out here," says Isla. "So I have no answer to it."',
    ],
  },
  comfort: [
    '*Isla turns from the window and gives you her whole attention.* "I am sorry, {name}. The sea has waited forty years. Sit, and tell me."',
    '*Isla puts a blanket round you and a cup into your hands.* "I know something of long nights," she says. "Is there anybody ashore who knows how you are?"',
    '"You need not say a word," says Isla. "I will keep the light, and I will keep you company."',
    '"I have never found the right word for it, and I have had forty years," says Isla. "So I will just sit here, on your side of the lamp."',
    '*Isla puts a small lamp between the two of you.* "Nobody should keep that watch alone," she says. "Whom could you wake tonight?"',
  ],
  voice: {
    short: ['*The gale snatches it away. Write it, or pick a way.*'],
    long: ['*Isla sees your lips move and shakes her head. In this wind, only writing will do.*'],
  },
  unasked: ['*Far out on the water: three short, one long.*', '"Are you still with me, {name}?"'],
};
