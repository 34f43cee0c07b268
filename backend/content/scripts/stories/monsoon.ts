/*
 * Holds a whole interactive sea tale as one typed constant, with no logic beyond the helper calls
 * that build its entries. A reader starts from one of three opening excuses and goes down a fixed
 * row of beats, each offering three ways on until the last, which offers none. A way carries its
 * own reply but names no next beat, so the branches meet again at once and every beat must read
 * well after any reply before it. Around that spine lie lines tied to no beat: answers to
 * questions, asides, comfort, voice replies and closing words. The helpers run once, when the
 * module loads.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Replies carry facts the next beat relies on. Three warships start astern and each reef reply
 * stops the first, so Day Three can say two; each humming reply names the monsoon, so the next
 * beat can open with "she". The pot's topic reply leaves that name out, as topics stand outside
 * the beats. Ways take label, spoken line, comma-separated phrases and reply; three beats add a
 * fifth string, a consequence set after the ending. One way per beat gives 3 x 3 x 3 = 27 mixes,
 * which must agree with each other. "let her out" occurs both in a way and in a topic, so change
 * them together.
 */
export const MONSOON: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'The boots',
      'There is a signal book in the left boot.',
      'boots, boot, signal, codes, book, secret, information',
      'She turns you upside down, to see what else is true, and a book falls out of your boot. "*Signals of the Fleet*," she reads. "Oh, *hello*."',
    ),
    way(
      'The reef',
      "I drew the navy's chart of that reef. It is wrong.",
      'reef, chart, map, way through, navigate, rocks',
      '"Four," says Rukmini, and stops. "Wrong on *purpose*?" She lifts you out of the barrel by the collar, quite gently.',
    ),
    way(
      'The pepper',
      'Your pepper is getting wet, and I can cook.',
      'pepper, cook, food, recipe, chef',
      'Forty pirates turn and look at a small man in an apron. "Thank the *sea*," says the ship\'s cook, and bursts into tears.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Laughing Heron', 'Three warships astern.', picture('ships')),
        'The reef opens ahead like a jaw with three teeth missing. Behind you, the navy clears its throats, all ninety of them.\n\n"Well, barrel?" says Rukmini. She takes your hand and puts it on the wheel.',
      ],
      choices: [
        way(
          'The narrow gap',
          'The narrow one. Breathe in.',
          'narrow, left, tight, squeeze, breathe',
          "The *Heron* goes through with a hand's breadth on each side. The first warship follows. It is wider. It is there still.",
        ),
        way(
          'The birds',
          'The one where the birds are sitting.',
          'bird, gull, seagulls',
          '"Birds sit on rocks," says the mate. "They *float*," you say. It is deep water, and full of offended gulls. The first warship trusts its chart, and stops very suddenly.',
        ),
        way(
          'The wide gap',
          'The wide one, but only until I shout.',
          'wide, right, trick, shout',
          'You shout. The *Heron* spins on her heel. The first warship does not, and learns why nobody uses the wide one.',
        ),
      ],
    },
    {
      say: 'That night you go below to look for a blanket, and find what the navy is after. It is not gold. It is a brass pot as big as a cow, tied down with eleven ropes. There are mushrooms growing round it.\n\nIt is **humming**.',
      choices: [
        way(
          'Listen',
          'I put my ear to it.',
          'listen, ear, put my ear, humming, hum',
          'Rain on a tin roof. Frogs. Somebody calling in the washing. "You have found my passenger," says Rukmini behind you. "That is the monsoon."',
        ),
        way(
          'Untie it',
          'I loosen the tightest rope a little.',
          'untie, open, loosen, rope, lid, look inside, peek',
          'It sighs, and your hair curls. "She likes you," says Rukmini behind you. "That is the monsoon. Kindly tie her up again."',
        ),
        way(
          'Ask',
          'What is in the pot?',
          'ask, what is in, what is inside, whats in, knock, hello, who is there, touch',
          '"The monsoon," says a small voice. It is the cabin girl, who sits with it when it cannot sleep. "You have to say good night to her," she says, "or she kicks."',
        ),
      ],
    },
    {
      say: '"Each spring she is born in the south, no bigger than a sneeze," says Rukmini, "and my family brings her up to the coast. No pot, no rain. No rain, no rice. The Company offered me a palace for her. They would like to sell her by the cup."\n\nShe sits down on a coil of rope. "So. Why were you in my barrel?"',
      choices: [
        way(
          'My village',
          'It has not rained in my village for two years.',
          'village, farmer, no rain, drought, family, rain, water',
          "She does not say anything. She takes the chart, and moves the end of the line by a thumb's breadth, to where your village is.",
          'Your village has a lake now. It has asked for a smaller one.',
        ),
        way(
          'An order',
          'They told me to fire on a rice boat. I climbed into a barrel.',
          'order, fire, shoot, rice boat, escape, ran away, run away, deserter, left the navy, hiding, refused',
          '"It was a good barrel," says Rukmini after a while. "It had pepper in it. You must have wanted very much not to."',
          'The crew of that rice boat named it after you. It is slow, and overloaded, and has never been sunk.',
        ),
        way(
          'To see you',
          'I wanted to see who the navy was so afraid of.',
          'see you, meet you, curious, adventure, famous, fan, pirate, join you, for you',
          '"And?" says Rukmini. There is pepper in her hair, and a kitten asleep in her hat. "I see it now," you say.',
          'You were asked to write down what the Queen of the Monsoon Sea is like. You wrote four hundred pages, and left out the kitten, at her request.',
        ),
      ],
    },
    {
      say: [
        scene('Day Three', 'Not a breath.'),
        'The wind dies. The sea is like a plate, and the *Heron* sits on it like something that nobody has ordered. Two warships are coming up behind, under oars. In the hold, the pot is kicking.',
      ],
      choices: [
        way(
          'A crack',
          'We lift the lid. Just a crack.',
          'crack, lid, open, pot, monsoon, let her out',
          'One small, damp, furious breath comes out, and you do nine knots for an hour. Everything on board smells of mangoes.',
        ),
        way(
          'Whistle',
          'I whistle. It is how you call a wind.',
          'whistle, wind, blow',
          '"It is bad luck!" cry forty pirates. It is. It is bad luck for the navy: what comes is a *headwind*, and only theirs.',
        ),
        way(
          'Row',
          "I teach them the navy's rowing song.",
          'row, oar, sing, song, paddle',
          'They put in words of their own. You have to write some of them down. The ship almost blushes, but she moves.',
        ),
      ],
    },
    {
      say: 'A boat comes over with a white flag and Commodore Pike, who smells of soap.\n\n"One of ours, I see," he says to your boots. "Open the hold, and you shall have a pardon, a ship and a pension. These people put you in a *barrel*."',
      choices: [
        way(
          'Say no',
          'I put myself in the barrel.',
          'say no, refuse, no thanks, i stay, stay, fight, no way, loyal',
          '"And she took me out of it," you say. The Commodore does not see the difference. Behind you, forty people do.',
          "Your barrel stands on the quarterdeck, with a cushion. It is the captain's guest chair.",
        ),
        way(
          'The boots',
          'I give him back his boots.',
          'boots, give back, barefoot, quit, resign',
          'He stands there with them in his hands. They are wet. The crew look at your bare feet on the deck, and the mate says, gruffly, that you had better have some of his socks.',
          "You have forty pairs of socks. None of them match, and each was somebody's second best.",
        ),
        way(
          'The stew',
          'Certainly, sir. It is in that pot.',
          'stew, trick, wrong pot, fake, lie to, yes sir, soup, fish',
          "He rows off in triumph with two days' worth of fish stew. He has signed for it.",
          'Commodore Pike presented the stew to the governor, in a glass case. It was a hot day.',
        ),
      ],
    },
    {
      say: "It was one day too many. In the night the brass begins to split. There is lightning in the hold and a cloud in the captain's cabin, and it is raining *upstairs*. If she gets out here, she will fall on the sea, which has no use for her.",
      choices: [
        way(
          'Hold it',
          'Everybody, sit on the lid!',
          'hold, sit on, lid, push, tie, rope, press',
          'Forty-two people sit on the monsoon until sunrise. It is warm, and it bucks. Friendships are made that will last for life.',
        ),
        way(
          'Sing',
          'Does she know any lullabies?',
          'sing, song, lullaby, music, hum, good night, goodnight',
          'The cabin girl knows one. The second verse is about frogs. The pot gives a long, wet sniff, and settles against your knee.',
        ),
        way(
          'Talk',
          'I tell her about the people who are waiting.',
          'talk, tell her, waiting, story, explain, calm, please',
          'You tell her of the brown fields, and the buckets, and the old men who look up. The humming changes. She holds *herself* together.',
        ),
      ],
    },
    {
      say: [
        scene('The Coast', 'Noon. Brown from end to end.'),
        'There are people along the whole beach, with buckets, with bowls, with umbrellas that they have kept oiled for two years. One last warship lies across the bay.\n\nRukmini puts the rope of the lid into your hand. "The passenger opens it," she says. "It is tradition." It is not. You can tell by how hard the mate is looking at the sky.',
      ],
      choices: [
        way(
          'Pull',
          'I pull.',
          'pull, open, rope, i do it',
          'There is a silence. Then somebody the size of a country stretches, and says *ah*.',
          'They say that the monsoon stops for a moment each year, above your house, and then goes on. You always wave.',
        ),
        way(
          'All of us',
          'All of us. Everybody take hold.',
          'all of us, together, everybody, everyone, crew',
          'Forty-two hands, and one small paw. The lid goes up like a cork, and has not come down yet.',
          'The lid came down in the next country. They have made it into a bandstand.',
        ),
        way(
          'The girl',
          'She should. She said good night to her every evening.',
          'girl, cabin girl, she should, kid, let her, child',
          'The cabin girl unties the knot, and whispers something. What comes out goes round her once, like a cat, before it fills the sky.',
          'The cabin girl has a ship of her own now. It has never once been becalmed.',
        ),
      ],
    },
    {
      say: [
        scene('Rain', 'From one end of the world to the other.', picture('ships')),
        'It falls on the just, the unjust and the navy. The last warship is carried nine miles inland, and makes a very good school.\n\nOn deck everybody is dancing, and nobody can hear the drum. Rukmini throws you a pair of boots. They are new, and they are dry, for about a second.\n\n"You have earned your passage," she says. "You have until I count to five to get off my ship."\n\nShe does not count.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Rukmini raises one hand, and the crew goes quiet. "Now," she says.',
    '"The sea was talking at the same time," says Rukmini, and turns her good ear to you.',
    '*The ship rocks where she is. She sails on when you say so.*',
    '"A captain who has not understood does not give orders," says Rukmini. "She listens."',
    '*Rukmini sends the watch to the other end of the ship, and stays.*',
    '"Sit on that rope," says Rukmini. "It is the place where people tell me things."',
    '*The mate looks up from his knot, and then, politely, out to sea. Rukmini looks at you.*',
  ],
  rating: {
    title: 'Have you found your sea legs?',
    subtitle: 'Rate this episode of Queen of the Monsoon Sea.',
  },
  recall: {
    person: ['"There is a hammock free for {thing}," says Rukmini. "If the parrot agrees."'],
    work: ['"Is there any money in {thing}?" says Rukmini. "I ask for the parrot."'],
    event: [
      '"Three cheers for {thing}!" says Rukmini. There are four. Nobody on this ship can count.',
    ],
  },
  leftOpen: ['"I sailed before I found out," says Rukmini. "It is how I like most stories."'],
  epilogue: [
    'You have landed. **Replay**, in the menu, puts the lid back on the barrel.',
    '"The barrel is free," says Rukmini. "Choose **Replay**, and mind the pepper."',
    '*It is still raining. Nobody has gone indoors.*',
    '*Far to the south, something no bigger than a sneeze has just been born.*',
  ],
  topics: [
    asked(
      'commodore, pike',
      '"Commodore Pike has chased me for years," says Rukmini. "One grows fond of a face in a telescope."',
    ),
    asked(
      'join your crew, join the crew, be a pirate, become a pirate',
      '"Can you cook, tie a knot, or lie to a governor?" says Rukmini. "Two of three will do. Nobody here can tie a knot."',
    ),
    asked(
      'why are you pirates, pirate, pirates, are you a pirate',
      '"The navy says *pirate*," says Rukmini. "The rice farmers say *auntie*. I answer to both."',
    ),
    asked(
      'why is the navy, navy, warships, chasing, chase us',
      '"They want what is in my hold," says Rukmini. "And I do not give away what is not mine."',
    ),
    asked(
      'treasure, gold, whats in the pot, what is in the pot, whats in the hold, what is in the hold, the hold, in the pot, monster, the pot',
      '"Something that you would not like to wake," says Rukmini. "It is also a little damp."',
    ),
    asked(
      'are you going to kill, kill me, throw me, plank, walk the plank, overboard, hang me',
      '"We had a plank," says Rukmini. "The cook made a shelf of it."',
    ),
    asked(
      'barrel, the barrel, why a barrel',
      '"You were between the pepper and the onions," says Rukmini. "It was the sneezing. And then it was the crying."',
    ),
    asked(
      'the crew, cook, how many pirates, parrot',
      '"Forty, and a parrot who thinks that it is forty-one," says Rukmini.',
    ),
    asked(
      'who is rukmini, how did you become, why are you a captain, become captain, always a captain',
      '"My grandmother was captain, and she went deaf from the thunder," says Rukmini. "She gave me the wheel, and told me to shout."',
    ),
    asked(
      'the cabin girl, cabin girl, who is the girl, that girl',
      '"She came aboard to sell us a goat," says Rukmini. "We have still got the goat. The goat has the good bunk."',
    ),

    asked(
      'humming, what is that sound, that noise, why is it humming, kicking',
      '"It does that before it rains," says Rukmini. "It always does that."',
    ),

    asked(
      'the kitten, kitten, cat',
      '"He is the ship\'s lion," says Rukmini. "Please do not tell him."',
    ),
    asked(
      'how far, is it far, how long, where are we going, where do we sail, which port, where are we headed',
      '"North, until the land is brown," says Rukmini. "Then we stop it being brown."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, will we sink, cannon, storm, sharks, shark, sink, sinking, shoot, hit the reef, explode, lightning, doob*, drown',
      '"The ship has been hit eleven times," says Rukmini. "She leaks in a friendly way."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Of still water," says Rukmini. "When the sea says nothing, I count my crew."',
    ),
    asked(
      'do you eat, food, hungry, whats for dinner, what do we eat, mango, khana, khate, khati',
      '"Fish stew," says Rukmini. "On Sundays the cook leaves the fish out, and it is a holiday."',
    ),
    asked(
      'do you sleep, ever sleep, tired, where do i sleep, sote, soti, neend',
      '"Standing, with one hand on the wheel," says Rukmini. "The parrot wakes me. He does the voice of my mother."',
    ),
    asked(
      'married, single, husband, boyfriend, in love, ever love',
      '"To a harbour master," says Rukmini. "He kept asking how long I meant to stay."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone, family, your mother, children',
      '"Forty of them," says Rukmini. "They snore, they steal my pencils, and they would come after me in a bathtub."',
    ),
    asked(
      'why is the sea, monsoon sea, why no rain, drought, when will it rain, does it rain',
      '"It has not rained on that coast for two years," says Rukmini. "The old men have stopped carrying umbrellas. I do not like to see that."',
    ),

    asked(
      'what will you do to me, what will happen to me, am i a prisoner, can i leave, let me go, prisoner',
      '"You are on my ship, so you get supper and a bucket," says Rukmini. "The bucket is for the deck."',
    ),
    asked(
      'song, sing, shanty, music',
      '"We have one song, and it has ninety verses," says Rukmini. "Eleven of them can be sung in port."',
    ),
    asked(
      'is there a way, how do we escape, can we outrun, how do we get away, lose them',
      '"They have more guns, more sails, and more rules," says Rukmini. "It is the rules that slow them down."',
    ),
    asked(
      'will we make it, going to make it, will it work, happy ending, how does it end',
      '"I have told the cook to keep something back for tomorrow," says Rukmini. "I do not waste fish on a bad feeling."',
    ),
    asked(
      'can you swim, captain swim, can she swim',
      '"No," says Rukmini. "It makes me steer better."',
    ),
    asked(
      'gets out, get out early, let her out',
      '"Then it rains on the sea," says Rukmini. "The sea has never asked for it."',
    ),
  ],
  asides: {
    who: [
      '"Rukmini," she says. "The navy has a longer name for me. They spell it with a reward."',
      '"I am captain of the *Laughing Heron*," says Rukmini. "And you are barrel number nine."',
    ],
    where: [
      '"On the *Laughing Heron*," says Rukmini, "and therefore exactly where the navy is not. I like to keep it so."',
      '"On the Monsoon Sea," says Rukmini. "You can tell by the way your socks feel."',
    ],
    whatNow: [
      '"You asked for a passage, barrel. This is what it is made of," says Rukmini, and waits.',
      '"On this ship the one who spoke last may steer," says Rukmini. "That was you."',
      '"I have heard you," says Rukmini. "What is the course?"',
      '*The whole crew looks at you, and so does the parrot.*',
    ],
    parting: ['"Take the hammock by the stove," says Rukmini. "We shall wake you if we sink."'],
    howAreYou: [
      '"Afloat," says Rukmini. "I do not ask for more before supper."',
      '"Wanted in four ports," says Rukmini. "So, rather flattered."',
    ],
    told: [
      '"I knew only which barrel you came in," says Rukmini, and waits for the rest.',
      '*Rukmini sends the parrot up the mast. It repeats things.*',
    ],
    fond: [
      '*Rukmini counts to three, and seems to have forgotten what for.* "Coil that rope," she says. The rope is coiled.',
      '"The navy has never put it like that," says Rukmini. "You have earned the dry hammock."',
    ],
    cross: [
      '*Forty pirates look at their feet.* "It is a small ship, and a long day," says Rukmini. "Have a mango. What do *you* say that we do?"',
      '"I have put men ashore for less," says Rukmini. "That is, I have thought about it, and then it was lunch. On we go?"',
    ],
    other: [
      '"I do not know," says Rukmini. "I know wind, and pepper."',
      'Rukmini looks round at the crew, and nobody knows.',
      '"I have told the navy a great deal that was not so," says Rukmini. "You I tell the truth: I do not know."',
      '"Where the rain is, I could tell you with my eyes shut," says Rukmini. "Not that."',
      '"It is on none of my charts," says Rukmini, "and they go a long way past the edge."',
      'The parrot says nothing, for once. "She does not know, either," says Rukmini.',
    ],
  },
  comfort: [
    '*Rukmini hands the wheel to the mate and comes to sit with you.* "I am sorry, {name}. The sea can wait. Tell me, if it helps."',
    '"Everybody on this ship has lost something," says Rukmini quietly. "Nobody carries it alone. Who carries it with you?"',
    '*Somebody puts a dry blanket round your shoulders.* "You have no watch tonight," says Rukmini. "Rest."',
    '"I have no order that helps with that," says Rukmini. "I can stand next to you at the rail. I do it for all of them."',
    '*The kitten is lifted out of the hat, and put into your lap.* "He is on duty," says Rukmini. "Who is there on land, that I could signal to?"',
  ],
  voice: {
    short: ['*The wind takes it. Write it, or pick a way.*'],
    long: [
      '"Fine voice for a storm," shouts Rukmini. "I did not catch a word. Chalk it on the deck!"',
    ],
  },
  unasked: ['*In the hold, something very large turns over in its sleep.*'],
};
