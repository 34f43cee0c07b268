/*
 * Holds a branching chat story as plain data: the reader flees a keep with Ember and a newly
 * hatched dragon, and ends by feeding or warming him back to life before a frightened king. Unlike
 * a story told purely in beats, it has its own opening, whose scene, aside and lines lead straight
 * into the three opening choices. From there the beats run in array order, and a choice changes
 * the reply but names no other beat to go to. Topics, asides, bridges and comfort sit outside that
 * order, so their lines must make sense at many points of the plot.
 */
import type { StoryScript } from '../format/script';
import { aside, asked, narration, picture, scene } from '../format/shorthand';
import { way } from './way';

/**
 * In page, the two audio keys after the narration spread win over any of the same name inside it,
 * so moving the spread below them could change the result. The first beat lets the reader name the
 * dragon, yet later beats say only "the dragon" or "he", which keeps them true for Turnip, Dawn or
 * Hic alike. Its third way also lists many pet names, and its "Hic" reply suits any of them. Seven
 * beats offer three ways each, and the eighth has none because it ends the tale. A fifth string on
 * a way tells what came of it later, so it must fit that ending.
 */
export const EMBER: StoryScript = {
  type: 'story',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
    story_forward_enabled: true,
    read_aloud_enabled: true,
    show_continue_reading_nudge: false,
    ...narration('ember-narration'),
    audio_description: 'The stone that sneezed',
    audio_skipable_enabled: false,
  },
  pushesSuggestions: true,
  opening: [
    scene('Chapter 1: The Keep', 'The morning the stone hatched.', picture('keep')),
    aside('Continue to turn the page'),
    'Boots ring on the stairs of the keep.',
    'Ember pushes something warm and scaly into your arms. It hiccups a spark.',
    '"He is the last one, and the king\'s men are a floor below us. The chimney! **Quickly!**"',
  ],
  openingChoices: [
    way(
      'The chimney',
      'Up the chimney!',
      'chimney, climb, fireplace',
      'You climb with a dragon down your shirt. He eats soot all the way, humming.',
    ),
    way(
      'The window',
      'Out of the window!',
      'window, ivy, jump, rope',
      'The ivy holds for exactly as long as it needs to.',
    ),
    way(
      'The laundry',
      'Into the laundry basket!',
      'laundry, basket, hide, sheets',
      'Two guards carry you out themselves, complaining of how warm the sheets are.',
    ),
  ],
  beats: [
    {
      say: 'By noon you are in a turnip cart, a mile from the walls. The dragon has eaten a horseshoe and your left bootlace.\n\n"He needs a name," says Ember. "They grow into them, so be careful."',
      choices: [
        way(
          'Turnip',
          'We call him Turnip.',
          'turnip, carrot, potato, vegetable, veggie, something funny, food name',
          '"The last of the great fire drakes," says Ember. "*Turnip.*" He looks up at once. It is too late.',
          'The royal histories call him Turnip the Magnificent. The historians fought it for years.',
        ),
        way(
          'Dawn',
          'We call him Dawn.',
          'dawn, sunrise, morning',
          'He sneezes a small pink flame, as though trying it on.',
          'Children in that country are told that Dawn is coming, and run to the window.',
        ),
        way(
          'Wait',
          'He can choose for himself.',
          'wait, he chooses, let him choose, his own name, ask him, hic, hiccup, no name, you choose, name him, blaze, momo, pakoda, spark, sparky, smokey, smoky, ash, fire, flame, drake, rex, bruno, tommy, coco, leo, max, buddy, puff, chilli, mirchi, ginger, ruby, star, rocky, tiger, sheru, moti, lucky, shadow, draco',
          'He thinks hard, and says, "Hic."',
          'He is called Hic to this day, and nobody laughs.',
        ),
      ],
    },
    {
      say: [
        scene('Chapter 2: The Mill', 'Autumn. He is the size of a calf.'),
        'You hide in a ruined mill, and learn things. Dragons purr. Dragons are afraid of geese. A dragon who has had a bad dream will get into your bed, whatever size he is.\n\nBut he will not fly. He has never seen it done.',
      ],
      choices: [
        way(
          'Show him',
          'I run down the hill, flapping.',
          'show him, flap, run, jump, teach him, demonstrate, i fly, arms',
          'You do it for nine days. On the tenth you trip and go over the bank, and something catches you by the belt, **from above**.',
        ),
        way(
          'A kite',
          'We build a dragon kite.',
          'kite, paper, toy, string, plane',
          'He falls in love with it. When the string breaks, he is over the trees before he has noticed.',
        ),
        way(
          'The geese',
          'I let the geese in.',
          'geese, goose, scare him, chase, birds, push him, scare',
          'It is not kind, but he reaches four hundred feet.',
        ),
      ],
    },
    {
      say: 'That winter is the worst in memory. From the loft you can see the village, and one by one its chimneys stop smoking.\n\n"If we help, they will know," says Ember. "And there are a thousand crowns on his head."',
      choices: [
        way(
          'Help',
          'We go from door to door.',
          'help them, help the village, door to door, yes help, warm them, light the fires, fire, save them, go there, every house',
          'He lights forty hearths, very carefully, with his eyes crossed. In the morning a soldier asks about tracks, and forty households say that it was a large duck.',
          'The village inn is now called The Large Duck.',
        ),
        way(
          'By night',
          'We leave hot stones on the doorsteps.',
          'at night, secretly, secret, hot stones, stones, quietly, nobody sees, hidden, sneak, doorstep',
          'Nobody sees you. But one morning there is a horseshoe on the mill step, tied with a ribbon.',
          'In that village they still leave horseshoes out on the coldest night.',
        ),
        way(
          'Invite them',
          'We bring the village to the mill.',
          'invite, bring them here, come here, mill, everybody sleeps, our place, shelter',
          'Ninety people sleep against one dragon. He does not move all night, for fear of waking the baby.',
          'Every midwinter, the whole village still sleeps at the mill.',
        ),
      ],
    },
    {
      say: 'It is the thaw that betrays you: one green hill in a white country. Captain Hale rides up alone, ahead of his men, and the river ice opens under his horse.',
      choices: [
        way(
          'Save him',
          'We pull him out.',
          'save, pull, help him, dragon gets him, rescue, grab, hand, swim, fish him, lie flat, crawl',
          'The dragon lands him like a trout and breathes him dry. "I have seen nothing," says Hale, steaming. "But the king is an hour behind me."',
          'Captain Hale left the army, and teaches swimming.',
        ),
        way(
          'Bargain',
          'A rope, in return for the truth.',
          'rope, bargain, deal, truth, trade, make him tell, question',
          '"The king is coming himself," he gasps. "He is not angry. He is *afraid*."',
        ),
        way(
          'Run',
          'I throw him a branch and we run.',
          'branch, run, escape, leave him, hide, fly away, go away',
          'From the trees you see him crawl out, look straight at you, and point his men the other way.',
        ),
      ],
    },
    {
      say: [
        scene('Chapter 3: The Mountain', 'Where the dragons used to live.', picture('pass')),
        'You fly north, three on a dragon built for none. The old nesting cave is empty, but low on its wall is a child\'s drawing: a boy in a crown, holding hands with a dragon.\n\nEmber touches it. "That is the king."',
      ],
      choices: [
        way(
          'Look',
          'I follow the drawings deeper.',
          'drawing, follow, deeper, picture, cave, wall',
          'The boy and the dragon play. The boy falls through ice. The dragon gives him all her fire, to the last spark. In the final picture he sits alone, beside an egg.',
        ),
        way(
          'Ask',
          'Ember, how did you know where the egg was?',
          'ask ember, where the egg, how did you, egg, ember knows',
          '"I dusted it. He came every night and told it that he was sorry. His own dragon spent her fire to save him, and went out."',
        ),
        way(
          'Listen',
          'I watch what the dragon does.',
          'watch, dragon does, wait, listen, see what he, let him, quiet',
          'He curls up in a hollow just his shape, but larger. Scratched beside it: *She gave me her fire and went out. Never again.*',
        ),
      ],
    },
    {
      say: 'The king comes at dusk, on foot, grey with cold. He has brought no sword. He has brought a cage lined with velvet.\n\n"They give," he says. "They cannot help it. They give until they go out. Locked up, he will at least *live*."',
      choices: [
        way(
          'Tell him',
          'He has been giving all winter. Look at the size of him.',
          'tell him, tell the king, explain, grown, giving, everybody fed, he is happy, we fed, look at him, love',
          '"We fed him, you see," says Ember. "Everybody did. It only puts them out if nobody gives back."',
        ),
        way(
          'Stand firm',
          'I stand between the king and the dragon.',
          'stand, protect, between, stop him, block, no cage, fight, dont take, refuse, over my dead body, smash, cage',
          'The dragon, who thinks it is a game, stands between you and the king. You go round twice. The king makes a rusty noise, and it is a laugh.',
        ),
        way(
          'Step aside',
          'I let the dragon decide.',
          'dragon decide, let him decide, he decides, his choice, step aside, ask the dragon, free, ask him',
          "He sniffs the cage, eats the lock, and lays his chin on the old man's frozen feet.",
        ),
      ],
    },
    {
      say: 'Then the storm closes the pass, with three hundred soldiers on the mountain and no wood. The dragon walks out among them and begins to glow. By midnight he is the colour of ash.',
      choices: [
        way(
          'Feed him',
          'Iron! Give him everything made of iron!',
          'iron, sword, feed, metal, eat, crown, horseshoe, armour, food',
          'Three hundred swords go down like breadsticks. Last of all the king holds out his crown. The glow comes back, gold.',
          'The kingdom has had no swords since, and has been too embarrassed to start a war.',
        ),
        way(
          'Warm him',
          'Everybody close in. It is our turn.',
          'warm, hug, close, cuddle, blanket, cloak, everyone together, hold him, lie down',
          'Three hundred cloaks, three hundred bodies, and a king. Towards morning, under all of it, something hiccups.',
        ),
        way(
          'Call out',
          'I signal to the valley for help.',
          'signal, call, village, valley, shout, help, wood, lantern, send for',
          'A thread of lanterns starts up the mountain. It is the village, and everybody is carrying a log.',
        ),
      ],
    },
    {
      say: [
        scene('Spring', 'The gates of the keep stand open.', picture('sunrise-land')),
        'The cage is a hen house now. On clear evenings an old man can be seen high above the towers, whooping.\n\nAnd this morning Ember came back from the cave with her apron full and a peculiar look on her face.\n\n"You know how he was the last one?" she says. The apron sneezes.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Ember stops, and the dragon stops, too. "We are both listening," she says.',
    '"I was listening for boots," says Ember, "and I missed some of that. Now it is quiet."',
    '*The dragon looks at you, and Ember does, too. Nobody is in a hurry.*',
    '*The dragon lies down across your feet. It seems that you are staying here for a moment.*',
    '"We can stand here for a bit," says Ember. "You need not say it well."',
    'Ember shifts the dragon to her other arm, so as to see your face. "Go on," she says.',
    '"I will not guess what you mean by that," says Ember. "I would rather hear it from you."',
  ],
  rating: { title: 'Did this tale warm you?', subtitle: 'Rate Ember and the Dragon.' },
  recall: {
    person: [
      '"Would {thing} like him, do you think?" says Ember. The dragon tries to look likeable.',
    ],
    work: ['"Is {thing} as hot as this?" says Ember, and pats out her sleeve.'],
    event: ['"He will breathe on you for {thing}," says Ember. "It is lucky. Stand back a bit."'],
  },
  leftOpen: ['"Nobody ever found out," says Ember. "He may have eaten it."'],
  epilogue: [
    'That is the last page. Choose **Replay** in the menu, and the stone sneezes again.',
    '*In the hen house that was once a cage, somebody very small has hiccupped.*',
    '"He is asleep," whispers Ember. "So is everybody else. He is lying on them."',
    '*There is a scorch mark on the last page. It is in the shape of a nose.*',
  ],
  topics: [
    asked(
      'hale, captain hale',
      '"The king\'s best captain," says Ember. "He has to catch us. I try not to hold it against him."',
    ),
    asked(
      'pet the dragon, touch him, pet him, hold him, cuddle',
      '*He leans into your hand. It is like stroking a warm kettle that purrs.*',
    ),
    asked('does he bite, bite, dangerous', '"Only iron," says Ember. "So mind your belt."'),
    asked(
      'can he talk, does he talk, understand',
      '"He can say *hic*," says Ember. "It is all in how he says it."',
    ),
    asked(
      'what kind of dragon, kind of dragon, the last dragon, what dragon',
      '"A great fire drake, according to the label," says Ember. "It also said *Do not touch*, and *Stone*."',
    ),
    asked(
      'what does he eat, what does it eat, feed him, hungry',
      '"Iron, soot, and one of my slippers," says Ember. "He does not like carrots. I found the carrots behind the stove."',
    ),
    asked(
      'can he fly, can i ride, ride him, ride the dragon, why cant he fly, why wont he fly, why does he not fly',
      '"He has wings," says Ember. "I am not sure that anybody has told him what for."',
    ),
    asked(
      'how big, will he grow, how old is he, baby dragon',
      '"They grow until somebody is afraid of them," says Ember. "I have read up on it. So we had better not be."',
    ),
    asked(
      'why does the king, the king, king want',
      '"He had all the treasures dusted every day," says Ember. "But that one he came to look at by himself, at night."',
    ),
    asked(
      'breathe fire, fire, burn',
      '"Only when he hiccups," says Ember. "Or laughs. Or sleeps on his back."',
    ),
    asked(
      'dragons name, his name, called',
      '"He answers to anything that you say with your hands full," says Ember.',
    ),
    asked(
      'who is ember, were you a servant, your job, dusting',
      '"I dusted the royal treasures for nine years," says Ember. "This is the first one that has followed me home."',
    ),
    asked(
      'where are we going, where do we go, where to, the plan, whats the plan',
      '"Away," says Ember. "It is a good plan. It has only the one word in it, so that I cannot forget any."',
    ),

    asked(
      'where is his mother, his mother, his mom, his mum, his parents, other dragons, any more dragons',
      '"Nobody has seen another dragon for sixty years," says Ember. "I tell him that they are on holiday. He looks at the sky a good deal."',
    ),
    asked(
      'how did you find, find the egg, where was the egg, the egg, steal him, why did you steal',
      '"He stood on a shelf, between a clock and a stuffed pike," says Ember. "I had just dusted him, and he sneezed."',
    ),
    asked(
      'will they catch, they catch us, soldiers, kings men, are they close, hunting, kill him, how many soldiers, crowns',
      '"They have horses, and we have a head start and a dragon with hiccups," says Ember. "So far it evens out."',
    ),
    asked(
      'is the king bad, is the king evil, evil, bad guy, hate the king',
      '"He never shouted," says Ember. "He used to say thank you for the dusting. It makes it harder to run from him properly."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"I am too busy," says Ember. "I shall be afraid on Sunday, when he has had his bath."',
    ),
    asked(
      'what do you eat, do you eat, our food, for dinner, for lunch',
      '"Bread, and whatever he leaves," says Ember. "He leaves the wooden parts."',
    ),
    asked(
      'do you sleep, where do we sleep, sleep, tired',
      '"On the side of him that is not snoring," says Ember. "It changes."',
    ),

    asked(
      'can i keep him, keep him, can we keep, mine, have one',
      '"I am afraid that he keeps *us*," says Ember. "He has counted us. He does it every night, with his tail."',
    ),
    asked(
      'is he ok, is he sick, is he hurt, is he cold, is he sad, is he happy, why is he grey, is he grey, dying, is he dying, is he hungry',
      'Ember puts her hand on his nose. "As long as it is warm, we have him," she says.',
    ),
    asked(
      'will he die, will he live, will we make it, going to be ok, happy ending, how does it end, go out, going to die',
      '"I have packed for a long time," says Ember. "I would not have taken three pairs of socks if I did not think that it would be all right."',
    ),
    asked(
      'more eggs, another egg, eggs',
      '"I dusted that whole treasury," says Ember. "One stone sneezed. I would have noticed two."',
    ),
    asked(
      'drawing, the drawing, the boy, who is the boy, who drew',
      '"Somebody drew that who could not do hands," says Ember, "and who loved a dragon."',
    ),
    asked(
      'nightmare, dream, geese, goose, what is he afraid of, is he afraid, is he scared',
      '"Geese," says Ember. "He dreams of them, and kicks. Mind the curtains."',
    ),
  ],
  asides: {
    who: [
      '"Ember," says Ember. "I dusted the royal treasures. One of them dusted back."',
      '"I am the one who stole him," says Ember. "You are the one who is holding him. I would not go into details."',
    ],
    where: [
      '"A long way from the front door," says Ember. "I have not liked front doors since I left by the chimney."',
      '"Just ahead of the king\'s men," says Ember. "I try to keep it that way round."',
    ],
    whatNow: [
      '"He is listening to you," says Ember. "So am I. Where to?"',
      '"You pick," says Ember. "I carry him, and he carries the smoke."',
      '*The dragon looks from one way to the other, and then at you.*',
      '"I would not know, either," says Ember. "Shall we take just one step?"',
    ],
    parting: ['"Sleep," says Ember. "He will keep your feet warm. He will also be on them."'],
    howAreYou: [
      '"Singed on one side," says Ember. "I turn round from time to time, so that it is even."',
      '"Tired, sooty, and followed about by a dragon," says Ember. "So, rather well."',
    ],
    told: [
      '"I did not know that," says Ember. "I knew only how fast you run."',
      'The dragon turns one ear to you. "He wants to hear the rest," says Ember.',
    ],
    fond: [
      '*The dragon goes pink to the tip of his tail, and something catches fire, but only a little.* "He says thank you," says Ember.',
      '"I would put my arms round you," says Ember, "but you can see that they are full."',
    ],
    cross: [
      '*The dragon hides his nose in your sleeve.* "He thinks that you mean him," says Ember. "I know that you are only tired. Shall we get on?"',
      '"Yes, well," says Ember. "I used to dust for a living, and I miss it, too. What would you rather do?"',
    ],
    other: [
      '"I do not know," says Ember. "I know dust, and a little about dragons."',
      'The dragon puts his head on one side. "He does not know, either," says Ember.',
      '"Nobody in the keep ever told me that," says Ember. "They told me where to dust."',
      '"I would only be guessing," says Ember, "and you have to be able to trust what I say."',
      'Ember thinks about it for a while, and shakes her head. "It is not in me," she says.',
      '"What a dragon likes for breakfast, I could tell you," says Ember. "Not that."',
    ],
  },
  comfort: [
    '*Ember stops running.* "I am so sorry," she says. "Nothing else matters just now. Do you want to tell me?"',
    '*The dragon puts his warm head in your lap and leaves it there.* "He means it," says Ember. "Is there somebody at home who would hold you, too?"',
    '"We are safe here for a while," says Ember softly. "You can let go."',
    '"He cries, too, sometimes," says Ember. "It comes out as steam. I never tell him to stop."',
    '*Ember puts the dragon into your arms, because he is warm.* "Somebody ought to hold on to you," she says. "Who does that at home?"',
  ],
  voice: {
    short: ['*The dragon tilts his head. He does not know words yet.*'],
    long: ['*The dragon falls asleep to your voice, without understanding any of it.*'],
  },
  unasked: ['*Somewhere close by, there is a smell of singed sock.*'],
};
