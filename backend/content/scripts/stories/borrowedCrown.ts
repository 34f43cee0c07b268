import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Each beat must read correctly after any of the previous beat's three replies, so facts needed
 * later belong in `say`: only the "Wait" reply has the cook confess, yet the next beat names him
 * regardless. Counts carry across beats too: six generals behind the envoy plus the Marshal make
 * the seven named later. Where `way` gets a fifth string, it tells a lasting result of that
 * choice; the throne room, Marshal and treaty beats give one for all three choices. Phrase lists
 * are lower case, comma-separated and without apostrophes ("didnt bite"), so a comma cannot sit
 * inside a phrase. Keep `{thing}` in the `recall` lines.
 */
export const BORROWED_CROWN: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Walk',
      'Walk as if the floor were lucky to have you.',
      'walk, posture, shoulders, stand straight, steps, heels, chin up, move, floor, back straight',
      'She tries it. At the third step a footman bows without meaning to.',
    ),
    way(
      'Speak',
      'Say half of what you think, and say it slowly.',
      'speak, talk, voice, slowly, words, accent',
      '"I," says Leela. She waits so long that you bow yourself. "Oh," she says. "That *is* good."',
    ),
    way(
      'Be bored',
      'Look bored. Nothing has ever impressed her.',
      'bored, rude, attitude, proud, ignore, roll your eyes, dont smile, never impressed, snob, face',
      'Leela looks at the crown jewels as one looks at rain. It is uncanny.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Throne Room', 'Ten minutes later.', picture('palace')),
        'The doors open on the envoy of Varuna: young, splendid, and pale. Behind him walk six generals, who look as though they had been promised a war for their birthday.\n\nHe bows to the wrong throne. "Highness," he tells a curtain, "we have met before. You bit me. You were four."',
      ],
      choices: [
        way(
          'Deny it',
          '*I whisper:* You never bite. You were provoked.',
          'deny, provoked, lie to, not me, didnt bite, wasnt me',
          '"I was provoked," says Leela. The envoy looks so relieved to have an answer at all that you begin to wonder.',
          'The bite is in the history books now. It is known as the First Exchange of Views.',
        ),
        way(
          'Own it',
          '*I whisper:* Ask whether it left a mark.',
          'own it, mark, scar, sorry, apologise, apologize, admit, did it hurt',
          '"Did it leave a mark?" He rolls up one sleeve, then the other, and does not seem to know which arm it was.',
          'The envoy tells everybody about the mark. He has settled on the left arm.',
        ),
        way(
          'Distract',
          'I drop the royal tray.',
          'drop, tray, distract, cups, faint, trip, scream, fall, break something',
          'Twelve cups go down the marble steps one by one. The envoy is on his knees picking them up before any servant has moved.',
          'Eleven of the twelve cups were mended. The twelfth is under glass, with a plaque that calls it a diplomat.',
        ),
      ],
    },
    {
      say: 'At the banquet Marshal Rao takes the seat opposite. He is yours, and no better than the other six: he has already had the war maps framed.\n\n"Her Highness hates aubergine," he remarks. Leela has just eaten three helpings.',
      choices: [
        way(
          'Growing up',
          'One grows up, Marshal. You might try it.',
          'grow up, grown up, people change, tastes change, taste changed, changed',
          'There is an awful silence. Then the envoy laughs, all by himself, and the Marshal counts the spoons.',
        ),
        way(
          'Diplomacy',
          'She eats it for the sake of peace.',
          'peace, politics, polite, diplomacy, for the guests, respect',
          '"For *peace*," says Leela bravely, and takes a fourth. The envoy is gazing at her as if she were a sunrise.',
        ),
        way(
          'The cook',
          'Then it must be a remarkable aubergine.',
          'cook, delicious, chef, tasty, recipe, remarkable, good food, this one is good, aubergine',
          '"You should salt it an hour before," says the envoy. "It takes the bitterness out." He hears himself, and turns scarlet.',
        ),
      ],
    },
    {
      say: [
        scene('The Garden', 'Midnight. The generals are measuring the lawn for tents.'),
        "They have to dance, so you walk behind them with the lamp. In the light you can see his hands. They are covered with small old burns, and there is flour under one nail.\n\nLeela has seen it too. She does people's hair. She looks at people for a living.",
      ],
      choices: [
        way(
          'Ask him',
          'When did you last bake, Excellency?',
          'ask him, bake, baker, flour, bread, burns, hands, are you a cook, cooking',
          '"This morning," he says, before he can stop himself. "I could not sleep."',
        ),
        way(
          'Ask her',
          '*I whisper:* What do you make of him?',
          'ask leela, ask her, whisper, what do you think, his collar, what does she',
          '"That collar was buttoned by somebody who has always buttoned other people\'s," she whispers back.',
        ),
        way(
          'Wait',
          'I say nothing, and hold the lamp a little higher.',
          'wait, silence, say nothing, quiet, lamp, light, higher, let him talk, watch',
          'It is very hard not to speak in a silence like that. He lasts until the fountain. "I am not the envoy," he says.',
        ),
      ],
    },
    {
      say: "He is called Matteo, and he is the envoy's cook. The envoy left a note yesterday, and took the fast coach.\n\nLeela puts her note beside his. Both of them say: *We have been writing to each other for three years. Do not wait up.*",
      choices: [
        way(
          'Laugh',
          'I start to laugh, and cannot stop.',
          'laugh, giggle, funny',
          'It spreads. The future of two kingdoms sits down on the grass and weeps with laughter, with its crown over one ear.',
        ),
        way(
          'Think',
          'So nobody who wants this war is even here.',
          'war, who wants, generals, nobody wants, cancel',
          '"Seven generals," says Leela. "And they are not allowed to sign anything." You all three look at the lit windows.',
        ),
        way(
          'Advise',
          'Then carry on. You are better at it than they were.',
          'carry on, keep going, continue, pretend, stay princess, stay, you are better, better than',
          '"I have only been a princess since supper," says Leela. But she has sat up straighter.',
        ),
      ],
    },
    {
      say: [
        scene('The Marshal', 'Two hours until dawn.', picture('keep')),
        'Marshal Rao is waiting on the stairs, with a lamp and a hairbrush.\n\n"The princess has dropped a great many things on me," he says. "She has never once said thank you. You did. Twice. Now, shall we call the guard, or shall we have my war?"',
      ],
      choices: [
        way(
          'Bargain',
          'What would you do on the day after you won it?',
          'bargain, deal, after the war, day after, what would you do, retire, fishing, talk to him, reason, convince',
          'He opens his mouth. Nobody has ever asked him about the day after. "I suppose," he says slowly, "I would go fishing."',
          'Marshal Rao has gone fishing. He writes to the ministry about the trout.',
        ),
        way(
          'Call them',
          'Call the guard. Let them choose whom to serve.',
          'guard, guards, soldiers, call them, shout, let them choose',
          'The guard comes running. Leela did all their hair for their weddings. They look at her, and then at him, and ask whether the Marshal is lost.',
          'The palace guard has the best hair in the region. It is thought to be a deterrent.',
        ),
        way(
          'The brush',
          'Is that your own hairbrush, Marshal?',
          'brush, hairbrush, his hair, hair, haircut, style',
          'He has not let anybody touch his hair since his wife died. Leela holds out her hand for the brush. After ten minutes he is a different man, and it is not only the hair.',
          'On the first of each month an old soldier comes to have his hair cut. He brings his own brush, and stays for tea.',
        ),
      ],
    },
    {
      say: 'Dawn is in the windows. On the table lies the treaty, forty pages, written by generals. Article one is about cannon. So are the other ninety.\n\n"We cannot sign *that*," says Matteo. He turns it over. The back is perfectly clean.',
      choices: [
        way(
          'Bread',
          'Begin with bread. Everybody eats.',
          'bread, food, hungry, eat, children, kitchen, rice, baker, eats, biryani',
          '*Article one. No child on either side of the river goes to bed hungry.* It takes one line. You all look at it for some time.',
          'Thanks to article one, the border is now chiefly a bakery.',
        ),
        way(
          'The river',
          'Begin with the river. You both drink from it.',
          'river, water, drink, fishing, share the water, bridge',
          '*Article one. The river belongs to whoever is thirsty.* The cannon were for the river. That takes care of ninety articles.',
          'There are two new bridges over the river, and an argument about who may build the third.',
        ),
        way(
          'The letters',
          'Put in that people may write to each other.',
          'letter, write, post, mail, messages, free',
          '*Article one. Letters go free.* "It would have saved those two a fortune," says Leela.',
          'Letters cross the border free of charge. There have been eleven weddings, and one very long game of chess.',
        ),
      ],
    },
    {
      say: 'The doors open. Seven generals, two courts, one treaty on the back of another. The herald asks, as heralds must: "**In whose name?**"\n\nA false name would make it worthless. The true ones might get them hanged. They both look at you.',
      choices: [
        way(
          'Their own',
          'Sign your own names. You wrote it.',
          'own names, real names, their names, truth, honest, leela and matteo, true names, your names',
          '*Leela, who does hair. Matteo, who cooks.* Nobody breathes. Then an old washerwoman at the back begins to clap.',
        ),
        way(
          "Everybody's",
          'In the name of everybody who would have had to fight.',
          'everybody, everyone, soldiers, all of us, the people, would have had',
          'There is a shuffling. A groom comes forward to sign, then a drummer, then both armies, in a queue.',
        ),
        way(
          'My name',
          'Put mine first. I taught her to walk.',
          'my name, sign it myself, i sign, put my',
          'Your hand does not shake until afterwards. The herald reads out three names that nobody has ever heard of, and it sounds like a bell.',
        ),
      ],
    },
    {
      say: [
        scene('The Morning After', 'No war.', picture('sunrise-land')),
        'The fast horse is back by noon, with two people on it, sunburnt and married. The princess reads the treaty from end to end. She takes off her travelling hat, and does not ask for her crown.\n\n"Keep it on," she tells Leela. "It suits you. And who *did* your hair?"',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Leela lowers the fan. "Never mind the court," she says, in her own voice.',
    '"There was a trumpet," whispers Leela, and waits until it has finished. "Now."',
    '*Leela keeps still, and so the whole court keeps still. The next step is yours.*',
    '"People talk to me all day with their eyes shut," says Leela. "You may do it like that, too."',
    '*Leela sends away the page with the cushion, and moves up to make room for you.*',
    '"A princess may not ask twice," whispers Leela. "I may. Tell me again, if you like."',
    '*Leela takes out one pin, and then another, and sets the crown down beside her.*',
  ],
  rating: { title: 'Was it a good reign?', subtitle: 'Rate this episode of The Borrowed Crown.' },
  recall: {
    person: ['"I could make {thing} a duchess," whispers Leela. "It takes only a hat."'],
    work: ['"After {thing}, a court must be quite restful," whispers Leela.'],
    event: [
      '"By royal command, {thing} goes well," says Leela. "I had better use it while I have got it."',
    ],
  },
  leftOpen: [
    '"The histories do not say," says Leela. "I did the historian\'s hair, and he would not tell me, either."',
  ],
  epilogue: [
    'The crown is back on its cushion. **Replay**, in the menu, lends it out again.',
    '"I could teach you to be bored," says Leela. "Or choose **Replay**, and teach me."',
    '*In the kitchen, two kingdoms are sharing an aubergine.*',
    '*The war maps have been made into very handsome lampshades.*',
  ],
  topics: [
    asked(
      'marshal, rao',
      '"Marshal Rao counts everything," whispers Leela. "Spoons, soldiers, hairpins. I have begun to count him back."',
    ),
    asked(
      'matteo, the cook',
      '"He smells of thyme, and says what he thinks," whispers Leela. "In here one forgets that people do."',
    ),
    asked(
      'where is the princess, the princess, why did she run, real princess',
      '"Her note says *gone riding*," whispers Leela. "She took four hats. Nobody rides in four hats."',
    ),
    asked(
      'envoy, who is the envoy, varuna',
      '"He has come to be offended," whispers Leela. "They say that he is very good at it. We must give him nothing to work with."',
    ),
    asked(
      'war, will there be a war, why war, anyone died',
      '"It was about a river," says Leela. "Then it was about a letter. By now it is chiefly about who shouted first."',
    ),
    asked(
      'who am i, what am i, my role, my job',
      '"You know which spoon, and which uncle," says Leela. "You have stood behind that throne for years. Today you stand a bit closer."',
    ),
    asked(
      'if they find out, find out, get caught, hang us, executed, caught, hang, heads, kill, hang the cook, they hang the',
      '"Then I shall do the headsman\'s hair," whispers Leela, "and we shall see who cries first."',
    ),
    asked(
      'hair, my hair, your hair, do my hair',
      '"Yours wants an inch off, and somebody to be kind to it," says Leela. "After the war. Before it, if there is time."',
    ),
    asked(
      'who are you, whats your job, are you a princess, are you really',
      '"I am Leela, and I do hair," she whispers. "Since this morning I also do kingdoms."',
    ),
    asked(
      'why did the envoy, why is he here, what does he want, what do they want, envoy want',
      '"He has come to see a princess," whispers Leela. "Then he can go home, and say that there is no reason to shoot. It is the least that a country can do for a visitor."',
    ),
    asked(
      'is he handsome, handsome, cute, do you like him, like the envoy, crush, in love, love him',
      '"I look at him as the court looks at him," whispers Leela. "Only for longer."',
    ),
    asked(
      'are you married, single, boyfriend, husband',
      '"I have held the pins at two hundred weddings," whispers Leela. "I am always the one who says *sit still*."',
    ),
    asked(
      'do you want to be, want to be queen, want to be a princess, like being a princess, like being, keep the crown',
      '"The food comes by itself, and nobody lets you carry anything," whispers Leela. "By noon I had carried a chair round the room, in secret."',
    ),
    asked(
      'is it heavy, the crown, crown heavy, is it gold, jewels',
      '"Four pounds, and all of them at the front," whispers Leela. "You can tell a good queen by her neck."',
    ),
    asked(
      'why did she leave a note, the note, where did she go, when will she come back, is she coming back',
      '"The fast horse is gone, and so are her walking boots," whispers Leela. "She has left her slippers. So she did not go to a ball."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, nervous, darr',
      '"My knees are knocking," whispers Leela. "It is a mercy that a gown goes down to the floor."',
    ),
    asked(
      'your family, your mother, your mom, your mum, parents, siblings',
      '"My mother sells combs by the gate," whispers Leela. "She curtsied to me this morning. I nearly got down and helped her up."',
    ),
    asked(
      'do you eat, food, hungry, banquet, aubergine, favourite food, khana, khate, khati',
      '"I have had aubergine three times," whispers Leela. "Nobody told me that one may stop."',
    ),
    asked(
      'how do you bow, how do i bow, how do you curtsy, which spoon, etiquette, rules',
      '"From the outside in, like a haircut," whispers Leela. "If you are lost, look at what the oldest duchess is doing."',
    ),
    asked(
      'the generals, generals, six generals, seven generals',
      '"They have had the uniforms made," whispers Leela. "I think that it is half of the trouble."',
    ),
    asked(
      'how much time, how long, what time, until dawn',
      '"Until somebody asks me a question about my own childhood," whispers Leela. "So, not long."',
    ),

    asked(
      'the curtain, why did he bow to the curtain, is he blind',
      '"He bowed to the curtain first," whispers Leela. "The curtain took it very well. I have been copying it."',
    ),
    asked(
      'will it work, will we make it, stop the war, going to be ok, how does it end, happy ending',
      '"I have got bridesmaids through thunderstorms," whispers Leela. "It is all pins and a calm voice."',
    ),
    asked(
      'bite, bit him, did she bite, really bite, princess really bite, princess bite him',
      '"I have looked at his arm," whispers Leela. "It is a nice arm. It says nothing."',
    ),
    asked(
      'burnt, burns, his hands, flour',
      '"Those are not the hands of somebody who signs things," whispers Leela.',
    ),
  ],
  asides: {
    who: [
      '"I am Leela. I do hair," she says behind her fan. "As far as they know, I am Her Highness, and I do not."',
      '"The one under the crown," whispers Leela. "It is heavier than it looks, and it pinches."',
    ],
    where: [
      '"In the palace," whispers Leela. "Do stop looking up. We are supposed to be used to the ceiling."',
      '"At the very middle of the kingdom, with everybody watching," says Leela. "I would have started somewhere smaller."',
    ],
    whatNow: [
      '"Whatever it is, we do it with our chins up."',
      '"You know this palace better than I do," whispers Leela. "You choose."',
      '"I listened, though I did not look it," whispers Leela. "Where to now?"',
      '*Leela lifts one finger, and the whole court waits for you.*',
    ],
    parting: [
      '"The court may withdraw," says Leela, and squeezes your hand. "Come back. I cannot do this without you."',
    ],
    howAreYou: [
      '"Upright," whispers Leela. "The rest of me is held by pins."',
      '"Her Highness is very well," whispers Leela. "I would like to sit down."',
    ],
    told: [
      '"Now I know something true about somebody in this palace," whispers Leela.',
      '*Leela turns away from the court, so as to hear the rest.*',
    ],
    fond: [
      '*Leela forgets to look bored.* "You must not say such things," she whispers. "My crown slips."',
      '"Nobody says that to somebody who holds the pins," says Leela. "Thank you. I mean it in both of my voices."',
    ],
    cross: [
      '"Was that for me, or for the crown?" whispers Leela. "It has been a long day in either case. What would you rather do?"',
      '"Something pinches," whispers Leela. "With me it is the crown. Shall we move along before anybody notices?"',
    ],
    other: [
      '"I do not know," whispers Leela. "I know hair, and what people say while it is being done."',
      'Leela shakes her head, carefully, because of the crown. "I really do not know," she whispers.',
      '"A princess would invent something," says Leela. "I only tell you that I do not know."',
      '"They do not say that on either side of the palace door," whispers Leela. "So I never heard it."',
      '"How to hold up a crown with three pins, I could tell you," says Leela. "Not that."',
      '"I have no answer as Her Highness, and none as Leela," she whispers.',
    ],
  },
  comfort: [
    '*Leela lifts off the crown and takes both your hands.* "Never mind the court. I am so sorry. Do you want to tell me?"',
    '"You have been holding that all this time?" says Leela softly. "Sit down. Is there somebody who could be with you tonight?"',
    '*Leela sends everybody out and shuts the door.* "There. Now nobody needs you to be anything at all."',
    '*Leela stands behind you and does your hair, slowly, as one does for somebody who is not well.* "You need not say anything," she says.',
    '"I have seen queens cry," says Leela. "They do it just like everybody. Who is it that holds your hand, at home?"',
  ],
  voice: {
    short: ['*A fanfare drowns it. Write it, or pick a way.*'],
    long: ['"The walls have ears," whispers Leela. "Write it on my fan."'],
  },
  unasked: ['*Somewhere in the palace, a general is practising his victory speech.*'],
};
