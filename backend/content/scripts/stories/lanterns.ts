/*
 * Tells an evening with Lian as one constant of script data, built once when the module loads.
 * Three opening ways lead into eight beats, and the list order is the plot order, because a way
 * names no beat to jump to. So the three replies within a beat must all fit the same next text:
 * whether you build, laugh or take her hand, each reply ends with a bridge to be built, and the
 * boats come next. The last beat has an empty choices list, which leaves the story nowhere further
 * to go. Around that spine stand lines for talk off the plot, and these move nothing forward.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Clock times must agree across beats: nine o'clock plus three hours gives midnight, with twenty
 * past eleven and one minute to midnight between. Topics are tied to no beat, so their answers
 * must suit any moment; those about the handwriting therefore dodge, and the fifth beat confesses.
 * Keywords are lower case without apostrophes, as in "cant tell", and new ones should match. The
 * fifth text on ways in the first, second and sixth beats looks back from after the ending, so
 * shown early it would give the ending away. The bridges field holds waiting lines, not places.
 * Keep {thing} and {name} literal; plain quotes fill in nothing.
 */
export const LANTERNS: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'An answer',
      'I wished that somebody would answer.',
      'answer, reply, friend, love, girlfriend, boyfriend, not to be alone, company, marks, exam, success, money, happiness, peace, a job',
      'Lian turns the lantern round twice. "Well," she says. "A year. The post is slower."',
    ),
    way(
      'A secret',
      'If I tell you, it will not come true.',
      'secret, cant tell, wont tell, not telling, private, forgot, dont remember, come true',
      '"It has come *down*," says Lian. "I think that we are past that."',
    ),
    way(
      'Courage',
      'For the courage to talk to somebody.',
      'courage, brave, confidence, strength, talk to somebody',
      '"To whom?" says Lian. You find that it has not been delivered yet.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The River', "Nine o'clock. Three hours.", picture('lanterns')),
        '"There are *eight* bridges," says Lian. "I have lived here all my life. I have fallen off most of them." She puts the lantern into your arms. "But nobody writes on my work and just walks off. We shall go over every one."\n\nThe first is the Bread Bridge, where you may not cross without eating something.',
      ],
      choices: [
        way(
          'One bun',
          'I buy one bun, and break it in two.',
          'bun, share, break it, bread, sweet, samosa, cookie',
          'She takes the smaller half, looks at it, and changes it for the larger. "I am helping you," she says. "I need my strength."',
          'You still break every bun in two. There is always somebody there for the other half.',
        ),
        way(
          'Let her choose',
          'You choose. You know what is good here.',
          'you choose, lian chooses, her choice, choose, whatever you like, you pick, up to you, same as you, what is good',
          'She chooses the kind that cannot be eaten with dignity. You look at each other over the syrup, and neither of you has any.',
          'There is syrup on your good coat. You have never had it cleaned.',
        ),
        way(
          'Everything',
          'One of everything, please.',
          'all of it, dumplings, hungry, momos, lots, one of each, noodles',
          '"It is a long way to eight," says Lian approvingly, and carries the dumplings. She does not carry them far.',
          'The dumpling seller has named a price after you. It is a low one.',
        ),
      ],
    },
    {
      say: 'The third is the Bridge of Quarrels. Couples go there to get the first one over with. An old pair have the bench.\n\n"Off you go, then," says the old lady.\n\n"We are not..." you say, and "We are only looking for..." says Lian.\n\n"*Everybody* must," says the old lady. "Begin with umbrellas. It is easy."',
      choices: [
        way(
          'Umbrellas',
          'You never bring an umbrella.',
          'umbrella, rain',
          '"I always bring *one*," says Lian. "One is enough for two, if people would only stand..." She stops. "People in general," she says.',
          'You own one umbrella between you. It is enough, if people stand properly.',
        ),
        way(
          'The knots',
          'You tie your knots too tight.',
          'knot, tight, lanterns, string',
          '"So that they will find their way back," says Lian. Then she looks as if she would like to have that sentence back, too.',
          'Your shoelaces have been tied by a professional ever since. They do not come undone.',
        ),
        way(
          'Nothing',
          'I have nothing to complain of.',
          'nothing, perfect, no complaint, cant think, dont want to fight, no fight, you are nice',
          '"That is what *he* said," says the old lady. "Forty-six years!" Her husband nods. He has thought of nothing yet.',
          'The old pair have left you their bench on the Bridge of Quarrels, for Tuesdays. You sit there, and cannot think of anything.',
        ),
      ],
    },
    {
      say: 'On the fifth bridge sits Uncle Fen, who writes letters for people. He reads the five words on your lantern. He looks at Lian over his glasses, and then at you.\n\n"I know this hand," he says. "I *taught* it. Left-handed. Presses too hard."\n\n"It is getting late," says Lian.',
      choices: [
        way(
          'Ask him',
          'Whose is it?',
          'ask him, ask fen, ask uncle, who wrote, whose, who is it, tell me who, tell me uncle',
          '"I am paid to write letters," says Uncle Fen, "not to deliver them." But he gives you a clean sheet of paper, for later, and will not take money for it.',
        ),
        way(
          'Ask her',
          'You know everybody here, Lian. Who is left-handed?',
          'ask her, ask lian, left handed, you know everybody, was it you, is it you',
          '"Plenty of people," says Lian, and drops the pen that she was holding. It was in her left hand.',
        ),
        way(
          'Leave it',
          'Thank you, Uncle. Some things should come by themselves.',
          'leave it, thank you, thanks, no need, let it come, go on, walk on, next bridge, dont tell me',
          'He bows, which he does not do for customers. Lian walks beside you without a word, all the way to the sixth.',
        ),
      ],
    },
    {
      say: [
        scene('Under the Seventh Bridge', 'Twenty past eleven. It has started to rain.'),
        'You stand close, because it is a small bridge. Out on the water the lanterns are coming down, hissing. She holds yours inside her coat to keep it dry. There is ink on her thumb: old ink, the kind for lanterns, that does not wash off for a year.',
      ],
      choices: [
        way(
          'The ink',
          '*I look at the ink, and then at her.*',
          'ink, thumb, her hand, look at her, stare',
          'She looks at it, too. She tries to put the hand in her pocket. There is a lantern in the way.',
        ),
        way(
          'The wish',
          'You never asked again what I wished for.',
          'wish, never asked, you know my, you read it, how do you know',
          '"No," says Lian. "Well. You write so very small." It is quiet for a moment. You had not shown her how you write.',
        ),
        way(
          'Nothing',
          'I say nothing, and move so that she is out of the rain.',
          'rain, move, dry, shelter, say nothing, silence, closer, coat, jacket, cover her, umbrella',
          'It runs down your neck instead. She watches it do that. "Oh, all *right*," says Lian, to nobody.',
        ),
      ],
    },
    {
      say: '"It came down the same night," says Lian. "Last year. In the reeds, behind my shop. I am not supposed to read them. I wrote five words underneath, and sent it up again, and then I lost my nerve. I hoped that it would land in the sea."\n\n"But there is no ninth bridge," you say.\n\n"No," she says. "I wanted a place where we should be sure not to meet anybody."',
      choices: [
        way(
          'Build one',
          'Then we shall have to build one.',
          'build, make one, make a bridge, construct, ninth',
          'She stares at you. Then she begins to tuck up her sleeves. "In *half an hour*," she says, as though it were the nicest thing that anybody had ever asked of her.',
        ),
        way(
          'Laugh',
          '*I laugh until I have to hold on to the bridge.*',
          'laugh, funny, giggle, smile',
          'She is cross for as long as she can manage, which is four seconds. "We had better build it," you say, when you can. "It has your name on it."',
        ),
        way(
          'My hand',
          '*I take the hand with the ink on it.*',
          'hand, hug, kiss, closer, touch',
          'It is cold, and then it is not. "We could build one," you say after a while. "People do."',
        ),
      ],
    },
    {
      say: 'The river is full of boats, on their way home from the festival. Every one of them has a lamp, and a person who has somewhere to be.',
      choices: [
        way(
          'Ask',
          'I stand on the steps and ask them, simply.',
          'ask, shout, please, for love, steps, stop the boats, everybody',
          'It takes a good deal of courage. It has arrived. "For *love*?" shouts a fisherman. You look at Lian. "Yes!" you shout. The boats begin to turn.',
          'The fisherman tells it at every wedding. By now, you had to fight a crocodile.',
        ),
        way(
          'Her string',
          'How much lantern string have you got?',
          'string, rope, tie, knot, lanterns',
          '"Nine miles," says Lian. She throws, you catch, and she ties. The knots are too tight. They are exactly right.',
          'Nobody has ever managed to undo the last of those knots. There are two boats on that river that go everywhere together.',
        ),
        way(
          'The old lady',
          'I fetch the old lady from the bench.',
          'old lady, bench, old pair, couple, grandma, granny, fetch',
          'She has a voice like a ferry. "You, with the eels! *Sideways!*" Forty-six years of practice, and nobody answers back.',
          'The old lady has been made harbour master. Nobody asked her to, and nobody has dared to mention it.',
        ),
      ],
    },
    {
      say: 'One minute to midnight. From bank to bank the boats lie side by side, and they rock a little, like somebody trying to stand still. Nobody has ever crossed this bridge.\n\nLian is at one end. You have been put at the other.',
      choices: [
        way(
          'Walk',
          'I walk, and do not take my eyes off her.',
          'walk, slowly, look at her, eyes',
          "You step on a net, a drum and somebody's supper. Nobody minds.",
        ),
        way(
          'Run',
          'I run.',
          'run, fast, hurry, jump, race',
          'The boats ring under your feet like a xylophone. She is running, too. It is a short tune.',
        ),
        way(
          'The lantern',
          'I carry the lantern, so that she can see me coming.',
          'lantern, light, lamp, carry, wave',
          'It has been up twice, and down twice. It is burning better than any of the new ones.',
        ),
      ],
    },
    {
      say: [
        scene('The Ninth Bridge', 'Midnight.', picture('lanterns')),
        'You meet in the middle, on a boat that smells of fish. A thousand lanterns are coming down round you, and not one goes out before it touches the water.\n\nBy breakfast the boats have gone to work, and there are eight bridges again. But on the new map of the town there is a dotted line across the river. *Ninth Bridge*, it says. *Midnight only. Bring somebody.*',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Lian stops. "It is quieter here," she says, and leans on the railing next to you.',
    '"There was a firework just then," says Lian. "I would like to hear it without one."',
    '*The river waits, which rivers hardly ever do. It goes on when you do.*',
    '"I can read paper, and not always people," says Lian. "You may write it larger for me."',
    '*Lian ties the lantern to the railing, so that both her hands are free.*',
    '"The bridges stay where they are," says Lian. "We can, too, for a while."',
    '*Lian looks at you, and lets three lanterns go by without counting them.*',
  ],
  rating: {
    title: 'Did it light up your evening?',
    subtitle: 'Rate this episode of A Thousand Lanterns.',
  },
  recall: {
    person: [
      '"I have painted a small one for {thing}," says Lian. "It may fly a bit to the left."',
    ],
    work: ['"After a day of {thing}, do your hands smell of it?" says Lian, and looks at her own.'],
    event: [
      '"There is one up there for {thing}," says Lian. "It went up straight. That is a good sign."',
    ],
  },
  leftOpen: [
    '"Nobody knows," says Lian. "Some lanterns come down on the far bank, and that was one."',
  ],
  epilogue: [
    'The last lantern is down. **Replay**, in the menu, sends it up again.',
    '"There are seven bridges that you hardly looked at," says Lian. "Choose **Replay**, and look."',
    '*On a windowsill, two cups, and a lantern that is too old to fly.*',
    '*The river is dark, and very pleased with itself.*',
  ],
  topics: [
    asked(
      'fen, uncle',
      '"He writes letters for people," says Lian. "He has proposed to half the town, and never once for himself."',
    ),
    asked(
      'festival, lantern festival, why lanterns',
      '"One night a year everybody tells the sky what they would never tell each other," says Lian. "It is very good for business."',
    ),
    asked(
      'who wrote, who wrote it, whose handwriting, who answered, did lian, was it her, her the whole time, hiding something',
      '*Lian holds the lantern up to the light, and then a little further from yours.* "It could be anybody\'s hand," she says. "People do write."',
    ),
    asked(
      'ninth bridge, where is the ninth, nine bridges',
      '"I can count," says Lian. "There are eight. I count them every morning, on my way to work, and it has never been a problem until tonight."',
    ),
    asked(
      'my wish, what did i wish, my wish was',
      '"I do not read them," says Lian. "I only tie them shut." She ties something that was already tied.',
    ),
    asked(
      'how do you make, make lanterns, make a lantern, how are the lanterns',
      '"Rice paper, bamboo, and one breath to see if it holds," says Lian. "I like the breath best. It goes up with them."',
    ),
    asked(
      'do you like me, love me, boyfriend, girlfriend, kiss',
      '*Lian studies a firework that has not gone off yet.* "The river is very high this year," she says.',
    ),
    asked(
      'what is your wish, your wish, did you wish',
      '"I send one up each year," says Lian. "I make them all day, I am allowed one. It is not your turn to ask."',
    ),
    asked(
      'who is lian, how did you become, always make, learn to make, who taught you',
      '"My grandmother," says Lian. "She said that I had thumbs for it. I thought that everybody had thumbs."',
    ),
    asked(
      'who is that, old lady, old couple, the old pair, who are they',
      '"They have had that bench since before the bridge," says Lian. "One gets used to it. One even salutes."',
    ),
    asked(
      'how many bridges, which bridge, name of this bridge, the bridges, why eight, bridge of quarrels, bread bridge, couples',
      '"Eight," says Lian. "There is one for bread, one for quarrels, and one that is only there because two cousins would not share."',
    ),
    asked(
      'how far, is it far, how long, how much time, what time, midnight',
      '"Until midnight," says Lian. "If we do not stop to eat. So, nearly until midnight."',
    ),
    asked(
      'do you know who, is it you, did you write, was it you, you wrote',
      '*Lian ties a knot, and there is no string in it.* "I write prices," she says. "Anybody will tell you that."',
    ),
    asked(
      'what if nobody, what if no one, nobody comes, will somebody be there, who will be there, who is waiting, meet',
      '"Then you will have had a nice walk," says Lian. She has answered rather quickly.',
    ),
    asked(
      'why did it come down, how did it come down, how do they fly, do they fly, why do lanterns',
      '"They go up while they are warm," says Lian. "Then they look for somewhere to be cold. Most of them choose my roof."',
    ),
    asked(
      'do you eat, food, hungry, favourite food, what should i eat, what is good here, khana, khate, khati',
      '"The plum buns," says Lian. "The other kind are also good, but nobody has ever written to his brother about them."',
    ),
    asked(
      'do you sleep, ever sleep, tired, sote, soti, neend',
      '"After the festival, for two days," says Lian. "People come and knock, and I say that I am a lantern."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, nervous, darr',
      '"Of blank paper, no," says Lian. "Of paper with something on it, a little."',
    ),
    asked(
      'are you married, single, in love, ever love, husband, do you love',
      '"I tie other people\'s wishes shut all year," says Lian. "One does begin to wonder what they have that one has not."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone, family, parents, siblings',
      '"The man with the drums, and a duck," says Lian. "The duck is there in all weathers."',
    ),
    asked(
      'what music, song, sing, hum, drums, dance',
      '"You hum the same four notes," says Lian. "I have had them in my head for a year. I would like to know how it goes on."',
    ),
    asked(
      'is it magic, magic, do wishes come true, come true, do they work',
      '"I only sell the paper," says Lian. "But nobody has ever brought one back and asked for the money."',
    ),
    asked(
      'is it safe, dangerous, fire, burn, can you swim, fall in, deep, sink, fall between, fallen',
      '"I have fallen off seven of the eight," says Lian. "The water is warmer on the left."',
    ),
    asked(
      'what will you do, your dream, what do you want, leave town, ever leave',
      '"I would like to make one that stays up," says Lian. "Just one. And know who is under it."',
    ),
    asked(
      'will we find it, will we make it, in time, how does it end, happy ending, will it work',
      '"The lanterns always go where the river goes," says Lian. "I have never known that river to miss anything."',
    ),
    asked(
      'ink, the ink, ink for, on your hand, on her hand',
      'Lian looks at her thumb as if it belonged to a customer. "It is for the lanterns," she says. "It stays for a year."',
    ),
  ],
  asides: {
    who: [
      '"Lian. I make the lanterns," she says. "If one comes down on your roof, I am also the complaints department."',
      '"The third stall from the steps," says Lian. "You bought from me last year. You were humming."',
    ],
    where: [
      '"By the river," says Lian. "Everything here is by the river. It is a very long town, and quite thin."',
      '"Somewhere between the first bridge and midnight," says Lian.',
    ],
    whatNow: [
      '"First the paper, and then the string," says Lian. "One thing at a time. What is next?"',
      '"I heard you, over the drums," says Lian. "Which way now?"',
      '"Where would you like to be at midnight?" says Lian. "Let us go towards that."',
      '*Lian holds up the lantern, so that its light falls on all the ways.*',
    ],
    parting: [
      '"I will keep your lantern dry," says Lian. "Good night. Mind the steps, they are mostly river."',
    ],
    howAreYou: [
      '"I have glue up to my elbows," says Lian, "so I am either well or stuck."',
      '"Steadier than the lanterns," says Lian. "They are all a bit up and down tonight."',
    ],
    told: [
      '"I did not know that," says Lian. "All this time I knew only what you hum."',
      '*Lian lets a lantern go by without looking up, to hear the rest.*',
    ],
    fond: [
      '*Lian drops the string, the scissors, and the thread of the conversation.*',
      '"That was kind," says Lian, and reads the price on her own lantern for quite a long time.',
    ],
    cross: [
      '"That is how they all sound, on the Bridge of Quarrels," says Lian. "You are early." She hands you something sweet. "Shall we walk?"',
      '"I do talk about paper too much," says Lian. "It is safer than other things. Come on, which way?"',
    ],
    other: [
      '"I do not know that," says Lian. "I know paper, and glue."',
      'Lian shakes her head. "It was never on any lantern that came down here."',
      '"I would only be talking to fill the quiet," says Lian, "because I do not know."',
      '"Where the wind will be in an hour, I could tell you," says Lian. "Not that."',
      '"My grandmother had a saying for most things," says Lian, "and none for that."',
      '"I have been looking for an answer, and there is none in me," says Lian.',
    ],
  },
  comfort: [
    '*Lian puts the lantern down and turns to you.* "I am sorry, {name}. The bridges will be there tomorrow. Will you tell me?"',
    '*Lian leads you to a quiet step by the water.* "You need not be cheerful because it is a festival," she says. "Is somebody at home for you tonight?"',
    '*Lian lights a small lantern and sets it between you.* "We can just sit here," she says, "until it feels a little less."',
    '*Lian writes nothing on the next lantern, and lets it go up.* "Some people send them empty," she says. "I always think that those are the fullest."',
    '"You can lean on me," says Lian. "I hold up wet paper for a living, I am stronger than I look. Who else is there to lean on?"',
  ],
  voice: {
    short: ['*The drums are too loud. Write it, or pick a way.*'],
    long: [
      '"I could only see your lips," says Lian, and looks away from them. "Perhaps you could write it down."',
    ],
  },
  unasked: ['*A lantern taps at your window, like something that has remembered the address.*'],
};
