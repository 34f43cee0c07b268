/*
 * Holds one interactive comic story as plain data: two flatmates, a mistaken superhero and a
 * lonely villain, told from breakfast until the Sunday after the duel. The plot runs through an
 * ordered list of beats, where narration is followed by choices that pair a player's line and its
 * trigger phrases with a reply. Around that spine sit pools of lines for talk outside the plot,
 * such as questions about the characters, small talk, sadness, voice messages and the time after
 * the ending. The helper calls run once, when the module loads, and their results become part of
 * the single exported constant.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Beat order matters, because narration relies on earlier narration and must fit whichever choice
 * came before. For example, the rope, the curtain and plain trust all lead to "That leaves the
 * sky", so a new choice there must also leave Priti rescued. Choices at Priti's visit and the
 * rooftop meeting carry a fifth text, a lasting result told in the present tense; the others stop
 * at the reply. The last beat has an empty choice list, since nothing follows it. Trigger phrases
 * are comma-separated and written without apostrophes, as in "dont look down". Keep {thing} intact
 * in the recall lines: it marks the gap for a remembered subject.
 */
export const HERO: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Falling',
      'Falling on people. It has worked so far.',
      'fall, falling, drop, landing, trip, jump',
      'Sunny writes it on the back of his hand, so as not to forget. The pen is not washable.',
    ),
    way(
      'A secret',
      'We never say. It is much more frightening.',
      'secret, never say, dont tell, mysterious, mystery, silent',
      '"*Mysterious*," says Sunny. He goes mysteriously to put on the kettle, and walks into the door.',
    ),
    way(
      'None',
      'You have none. So we had better cheat.',
      'none, no powers, nothing, cheat, fake, pretend, lie to, smart, flying, fly, laser, strength, invisible, super strength, luck',
      '"This is why you are the clever one," says Sunny, with such trust that you have to look away.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Breakfast', 'Every channel. Four hours until noon.'),
        'The villain is on all of them, in a cape the colour of old lettuce.\n\n"I am Doctor Mildew! At noon, on the roof of the City Bank, Captain Comet shall face my **Weather Engine**! Bring an umbrella. *It will not help.*" He comes closer to the camera. "It *is* noon that suits you? You will come? Please?"',
      ],
      choices: [
        way(
          'Please?',
          'Did a villain just say please?',
          'please, polite, say please, strange, weird, rewind, lonely',
          'You play it again. He did. And behind him, on a small table, somebody has put out napkins.',
        ),
        way(
          'Look him up',
          'I look him up.',
          'look him up, search, internet, research, who is he, phone, check',
          'He has had four heroes in his time. All of them have retired. Since the last one moved to the seaside he has sent out thirty-one challenges. Nobody came.',
        ),
        way(
          'Train',
          'We train. Fall off the sofa.',
          'train, practice, practise, sofa, exercise, workout, fight, push ups',
          'Sunny falls off the sofa forty times, with growing style. The neighbours below send up their respects, with a broom.',
        ),
      ],
    },
    {
      say: 'The doorbell rings. It is Priti from the second floor. She is six, and she has a list.\n\n"Is Captain Comet in? One: does he eat his greens? Two: is he ever scared?" Sunny stands there in a bicycle helmet and a shower curtain, and looks at you for help.',
      choices: [
        way(
          'The truth',
          'He is scared at this very moment.',
          'truth, scared, honest, yes he is, afraid',
          '"But he is going anyway," says Priti, and writes it down. It is quiet in the kitchen. Sunny stands up a bit straighter.',
          'Priti has the list on her wall. Under *Is he ever scared* it says: *YES. GOES ANYWAY.*',
        ),
        way(
          'Greens',
          'He eats all of them.',
          'greens, vegetables, eats, cabbage, broccoli, spinach, healthy',
          'Sunny has to eat a raw cabbage, at the door, under observation. Priti ticks a box.',
          'Captain Comet is on the poster for National Cabbage Week. Sunny cannot walk past it.',
        ),
        way(
          'A job',
          'He needs a helper. Can you hold a cape?',
          'job, helper, help us, cape, sidekick, hold, join, assistant',
          'She can. She has brought her own. It used to be a tablecloth, and it is better than his.',
          'On the door of the second floor there is a sign: *PRITI. HEROES MENDED WHILE YOU WAIT.* There is a queue.',
        ),
      ],
    },
    {
      say: 'The helicopter cannot land on your roof, so it lets down a rope. Sunny turns the colour of milk.\n\n"I never told you," he says. "I am afraid of heights. I sleep in the bottom bunk. There *is* no top bunk."',
      choices: [
        way(
          'The bus',
          'Heroes take the bus.',
          'bus',
          'The whole bus comes to a stop when he says thank you to the driver. Somebody gives him a seat. He gives it to a lady with a parrot.',
        ),
        way(
          'Close your eyes',
          'Shut your eyes. I will tell you what I see.',
          'eyes, blindfold, dont look down, meadow, hold my hand, hold on to me, helicopter, i will tell you, climb, rope',
          '"A meadow," you say, nine hundred feet above the traffic. "Cows." "They sound like taxis," says Sunny, holding on to you with both arms and one leg.',
        ),
        way(
          'The stairs',
          'Then we take the stairs. All sixty floors.',
          'stair, walk, floors, on foot',
          'By the fortieth, half the bank is walking up behind you, carrying your sandwiches.',
        ),
      ],
    },
    {
      say: [
        scene('Noon', 'The roof of the City Bank.'),
        'Doctor Mildew is about seventy, thin, and polished to a shine, and so is the Weather Engine. There are two folding chairs, and sandwiches with the crusts off.\n\n"You came," he says. Then he remembers, and throws back his cape. "You *fool*!"',
      ],
      choices: [
        way(
          'Banter',
          'Your cape is out of date, Mildew!',
          'cape, rude, insult, tease, roast, joke, ugly, banter, villain',
          'He puts a hand to his heart. "Nine years," he whispers, "since anybody was rude to me." And louder: "You will *rue* that remark!"',
          'Doctor Mildew has had your remark about his cape embroidered, on the cape.',
        ),
        way(
          'Sandwiches',
          'First, the sandwiches.',
          'sandwich, eat, food, lunch, cucumber, hungry, sit, tea, snack',
          'They are cucumber. He has made far too many. He watches you both eat, and forgets twice to laugh horribly.',
          'The sandwiches are on the programme now: *Interval, with cucumber.*',
        ),
        way(
          'Begin',
          'Captain Comet, show him.',
          'begin, fight, attack, show him, punch, kick, lets go, duel',
          'Sunny steps forward, treads on the shower curtain, and takes out the tripod, the flag and one of the chairs. "*Magnificent*," breathes Doctor Mildew.',
          'The broken chair was sold at auction. It bought a school bus.',
        ),
      ],
    },
    {
      say: 'It is a lovely duel. There is a cloud the size of a cow that rains only on Sunny. There is a small, rude wind. On the street they are cheering.\n\nThen the lever comes off in Doctor Mildew\'s hand. "Oh dear," he says, in quite another voice. The sky goes black from one end of the city to the other. It was never meant to work *this* well.',
      choices: [
        way(
          'Ask him',
          'How do you switch it off?',
          'ask him, switch it off, turn it off, stop it, how do you',
          '"With the lever," he says, and shows you the lever.',
        ),
        way(
          'Hold on',
          'Everybody hold on to something!',
          'hold, grab, hang on, everybody',
          'Sunny holds on to Doctor Mildew, who weighs nothing at all, and is already leaving.',
        ),
        way(
          'The book',
          'Where is the manual?',
          'manual, book, instructions, read',
          '"It is up there," says Doctor Mildew. You all watch it flap away over the river.',
        ),
      ],
    },
    {
      say: 'Somebody screams in the street. Priti has followed you, to see how it ended. Her cape has filled like a sail, and she is going up past the ninth floor, with a pencil behind her ear.\n\nYou turn to tell Sunny. Sunny, who sleeps in the bottom bunk, is already running for the edge.',
      choices: [
        way(
          'The rope',
          'I throw him the flag rope.',
          'rope, flag, tie, catch, pull',
          'He has it round him before he jumps. He does not look down. He looks at her. He falls better than anybody has ever fallen.',
        ),
        way(
          'The curtain',
          'Open the shower curtain!',
          'curtain, parachute, float, cape, shower',
          'It goes up over his head like a great blue jellyfish. He floats out across the city, with ducks on.',
        ),
        way(
          'Trust him',
          'Fall, Sunny! You are good at it!',
          'trust, fall, jump, go sunny, you can do it, save her, save priti, believe, fly',
          'He falls off the roof, off a flagpole, off an awning and on to a balloon seller, and comes up with one small girl under his arm. "You *went anyway*," says Priti.',
        ),
      ],
    },
    {
      say: 'That leaves the sky. The Engine is howling, the chimneys have started to lean, and Doctor Mildew stands before it with his hands hanging down.\n\n"I never wanted to hurt anybody," he says. "I only wanted somebody to turn up."',
      choices: [
        way(
          'Together',
          'Then help us. Villains know where to hit things.',
          'together, help us, all three, hit, left, kick, punch, mildew, team, hug, smash, chair',
          '"On the left," says Doctor Mildew, rolling up his sleeves. "It has always been weak on the left." It takes all three of you, and a chair.',
        ),
        way(
          'Cucumber',
          'The sandwiches! Into the fan!',
          'sandwich, cucumber, fan, food, throw, mayonnaise, block',
          'You feed it a hundred and twenty cucumber sandwiches. It coughs. It hiccups. It rains, quite gently, mayonnaise.',
        ),
        way(
          'The plug',
          'Is it plugged in?',
          'plug, unplug, cable, power, electricity, socket, switch, wire, battery',
          'There is a long silence. All three of you follow the cable with your eyes. "I should like it to be known," says Doctor Mildew, "that it is a very *sinister* plug."',
        ),
      ],
    },
    {
      say: [
        scene('Sunday', 'At noon. Bring an umbrella.', picture('comic')),
        "They fight every other Sunday now. It is sold out until spring, and pays for the children's hospital. Doctor Mildew has put on weight. Sunny has bought a bunk bed, and sleeps on top.\n\nBeside your cereal this morning there was a parcel: a mask, in your size. *For the clever one*, said the card.\n\nOutside, a helicopter is calling. It is not calling for Captain Comet.",
      ],
      choices: [],
    },
  ],
  bridges: [
    'Sunny pushes up the mask. "Sorry, I had this on," he says. "Now I can hear you."',
    '"It is hard to hear in this thing," says Sunny, and takes off the helmet as well.',
    '*The city holds on for a moment. It can, if it has to. The next move is yours.*',
    '"I do not want to say the wrong thing, and I often do," says Sunny. "So I will just listen."',
    '*Sunny sits down on the edge of the bath, or whatever is nearest, and looks at you.*',
    '"The cape can wait," says Sunny. "You are the one I live with."',
    '*Sunny turns off the television. He is on it, but he turns it off.*',
  ],
  rating: { title: 'Did we save the day?', subtitle: 'Rate this episode of Hero by Accident.' },
  recall: {
    person: ['"Does {thing} know that you know me?" says Sunny. "You could let it slip."'],
    work: [
      '"You and {thing}," says Sunny. "I have thought about that. *That* is what I call a superpower."',
    ],
    event: [
      '"I could fly you to {thing}," says Sunny. "That is, I could walk beside you with the cape on."',
    ],
  },
  leftOpen: ['"They never told me how that went," says Sunny. "I only do the falling."'],
  epilogue: [
    'The city is safe. **Replay**, in the menu, puts it in danger again.',
    '"Same time next Sunday?" says Doctor Mildew. "Or there is **Replay**. I would be *very* wicked."',
    '*A six-year-old is going over the whole adventure with a red pencil.*',
    '*Somewhere above the traffic, somebody is practising how to fall.*',
  ],
  topics: [
    asked(
      'priti',
      '"From the second floor," says Sunny. "She writes everything down. I think that she may be my manager."',
    ),
    asked('be the hero, can i be', '"*Please*," says Sunny, and is already half out of the cape.'),
    asked(
      'what are your powers, what powers, powers, superpower*, can you fly, actually fly, can he fly, sunny fly',
      '"I can fall," says Sunny, "and I can be hungry. I do not think that either of them needs a cape."',
    ),
    asked(
      'villain, who is the villain, doctor mildew, mildew',
      '"He has a cape with a *lining*," says Sunny. "Mine has ducks on it."',
    ),
    asked(
      'why are you, costume, the party, cape, mask',
      '"It was a fancy dress party," says Sunny. "I went as Captain Comet, because the shop had run out of carrots."',
    ),
    asked(
      'my name, who am i, what am i, my powers, sidekick',
      '"You are the clever one," says Sunny. "It is the best power. You even remember where we park."',
    ),
    asked(
      'bank robber, the robber, robber',
      '"I said sorry to him," says Sunny. "He said, no, no, it was a fair fall."',
    ),
    asked(
      'run away, tell the truth, tell them the truth, not a hero',
      '"I tried to tell them," says Sunny. "I said, \'I am nobody.\' Now it is on T-shirts."',
    ),
    asked(
      'who is sunny, are you a hero, are you really a hero, are you captain comet, real hero',
      '"I am a hero in the way that somebody is a pancake," says Sunny. "I landed like that."',
    ),
    asked(
      'did it hurt, are you hurt, are you ok, are you okay, bruise',
      '"Only when I sit," says Sunny. "And when I stand. I have worked out a sort of lean."',
    ),
    asked(
      'is he evil, is he dangerous, evil, why does he want, what does he want, what does the villain, why a duel, real villain, arrested, jail, just lonely',
      '"He wants a duel at noon," says Sunny. "He gave the address, and the bus lines. I have never met anybody so evil and so organised."',
    ),
    asked(
      'weather engine, the engine, what does it do, machine',
      '"It makes weather," says Sunny. "We have weather already. So I do not quite see the *point* of it."',
    ),
    asked(
      'is it dangerous, dangerous, will you die, are we safe, get hurt, die, fall off, hit us, poisoned, lightning, explode',
      '"I have put on two pairs of trousers," says Sunny. "I do not know what else one does."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, nervous, heights, darr',
      '"My knees are," says Sunny. "I have told them that they need not come, but they are attached."',
    ),
    asked(
      'how much time, how long, what time, when is the duel, noon',
      '"Until noon," says Sunny. "Heroes never have things at four. I am good at four."',
    ),
    asked(
      'do you eat, food, hungry, breakfast, toast, favourite food, khana, khate, khati',
      '"Toast," says Sunny. "I can do it on both sides now."',
    ),
    asked(
      'do you sleep, ever sleep, tired, sote, soti, neend',
      '"Like a log," says Sunny. "I also fall like one. There is a pattern."',
    ),
    asked(
      'are you single, girlfriend, boyfriend, married, in love, crush',
      '"There is somebody at the bakery," says Sunny. "I say *one roll, please*. I have said it every day for a year. We have a lot of rolls."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, family, your mother, your mom, your mum, your parents',
      '"My mother rang," says Sunny. "She saw me on television, and said that I should stand up straight."',
    ),

    asked(
      'why me, why am i the clever, why am i clever, how am i clever',
      '"You read the instructions," says Sunny. "*Before*. I have never seen anybody else do that."',
    ),
    asked(
      'helicopter, police, who is in the helicopter, can we call, fire brigade, call someone',
      '"They want a word with Captain Comet," says Sunny. "They keep shouting *well done*. It is very frightening."',
    ),

    asked(
      'teach me, how do you fall, how do i fall',
      '"You stop trying not to," says Sunny. "It is really the whole secret."',
    ),
    asked(
      'will we win, can we win, will it work, will we make it, happy ending, how does it end, can you beat',
      '"I have told everybody that we will," says Sunny. "It was on live television, so I think that it counts."',
    ),
    asked(
      'insurance, who pays, pay for',
      '"I looked under *falling*," says Sunny. "It said: *see ladders*."',
    ),
    asked(
      'is she floating, floating, how high, is priti ok, is she ok',
      'Sunny does not look down. "She is still writing," he says. "If she is writing, she is all right."',
    ),
  ],
  asides: {
    who: [
      '"Sunny! From the other bedroom!" says Sunny, lifting the mask. "It is a good disguise, then?"',
      '"I am Captain Comet," says Sunny in a deep voice. "Was that too deep? It hurts a bit."',
    ],
    where: [
      '"In trouble," says Sunny. "It is just past the shops."',
      '"The same city as yesterday," says Sunny, "but with more helicopters."',
    ],
    whatNow: [
      '"What would a hero do?" says Sunny. "And is there something a bit lower down?"',
      '"You say where," says Sunny, "and I will fall on it."',
      '"I heard that, even in this thing," says Sunny. "What is our next move?"',
      '*Sunny puts the cape straight, and looks at you.*',
    ],
    parting: ['"I will leave the window open," says Sunny. "It is how I come in now."'],
    howAreYou: [
      '"Good!" says Sunny. "The cape itches, though. Nobody tells you that."',
      '"I flew into the post office," says Sunny. "They saw me coming. They only could not move."',
    ],
    told: [
      '"We have lived together for two years, and I did not know that," says Sunny.',
      '*Sunny sits down on the nearest thing, to hear the rest.*',
    ],
    fond: [
      '*Sunny turns red, right through the mask.* "You are only saying that because we share a fridge," he says.',
      '"I do not have a hero face for that," says Sunny. "I have only this one. Thank you."',
    ],
    cross: [
      '"That is what the villain said," says Sunny. "But from you it stings. Shall I make toast? And then we go on?"',
      '"I would change the channel," says Sunny, "but I am on all of them. What do we do now?"',
    ],
    other: [
      '"I do not know," says Sunny. "I know the rota, and where the toast is."',
      'Sunny thinks so hard that the mask slips. "No," he says. "I really do not know."',
      '"Captain Comet would say something," says Sunny. "I just do not know."',
      '"They have never explained that on television," says Sunny, "and I get most things from there."',
      '"I could look as if I knew," says Sunny, "but that does not help you."',
      '"It is not on our fridge," says Sunny, "and all that I know is on our fridge."',
    ],
  },
  comfort: [
    '*Sunny takes off the mask.* "Hey. I am so sorry. Forget the city for a minute. Do you want to tell me?"',
    '*Sunny sits down on the floor beside you.* "You do not have to be the clever one just now," he says. "Who else knows about this?"',
    '"I cannot fix it," says Sunny. "But I can stay. I am staying."',
    '*Sunny makes you toast, and cuts it into triangles, because that is how his mother does it.* "You do not have to eat it," he says. "It is only there."',
    '"Everybody thinks that I can catch people," says Sunny. "I would, if I knew how. Who catches you, when it is bad?"',
  ],
  voice: {
    short: ['*The helicopter drowns it. Write it, or pick a way.*'],
    long: ['"Was that a speech?" says Sunny. "It was great! Could I have it in writing?"'],
  },
  unasked: ['*The red telephone rings. You do not have a red telephone.*'],
};
