/*
 * Builds a bedtime story as a single data object: a rabbit fallen from the moon is brought home in
 * eight beats, between ten at night and morning. Control is a straight line, since a way holds a
 * reply and no target; choosing changes what is told, not where the story goes. The beats
 * therefore depend on their order, each picking up what all three replies before it have set up.
 * Topics, asides and comfort lines belong to no single beat, so their wording has to fit wherever
 * the reader is. The type annotation makes the compiler check the object's shape, but not the
 * story's continuity.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Each owl reply ends with something singing in the gutter, which is where the next beat finds the
 * star; each wish makes her shine, so she can rise after it; each window reply gives a way in
 * before the scene inside the moon. A new way must do the same. Four beats have a fifth string per
 * way, telling what remains afterwards: 3 x 3 x 3 x 3 = 81 mixes that must not contradict one
 * another. The empty choices list marks the last beat. Keep {name} and {thing} exactly as spelled,
 * and the sentence around them fit for whatever words stand there.
 */
export const MOON_RABBIT: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'A ladder',
      'A ladder. It reaches the gutter.',
      'ladder, tree, palm tree, pole, cupboard, wardrobe, almirah, fridge, shelf, bookshelf, curtain',
      'The rabbit looks up at the top of it, and then at the moon. "It is a start," he says kindly.',
    ),
    way(
      'My bed',
      'My bed, if we stand it on end.',
      'mattress, bunk, cot, bed',
      'You try it. It is exactly as tall as your bed. "But very soft," says the rabbit, "if we should fall off."',
    ),
    way(
      'The stairs',
      'The stairs. They go up to a little window in the roof.',
      'stair, staircase, roof, rooftop, terrace, water tank, tank, balcony, upstairs, top floor, building, chimney, house, lift, elevator',
      '"*Stairs*," says the rabbit. He goes up them by hopping, and down again, and up, because they are new to him.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Roof', "Ten o'clock, and all the lamps are going out.", picture('full-moon')),
        'From the roof the moon is further off than it looked. It is quite blank, like a plate after supper.\n\n"I pound the dreams," says the rabbit, whose name is Lop. "In a big stone bowl. If nobody pounds them they come out lumpy. And then they do not come out at all." He looks very small. The tips of his ears are cold.',
      ],
      choices: [
        way(
          'Socks',
          'I put a sock on each of his ears.',
          'sock, ear',
          'One is striped, and one is blue. He holds them up to the starlight and turns his head this way and that.',
          'Look closely, when the moon is full. One ear has stripes.',
        ),
        way(
          'Cocoa',
          'I fetch him some cocoa.',
          'hot chocolate, chocolate, something warm, hot drink, drink, mug, cocoa',
          'He has never had any. He drinks it with his eyes shut, and has a brown moustache for the rest of the night.',
          'There is a small brown ring on the moon. It was never there before. It is just the size of a cup.',
        ),
        way(
          'My pocket',
          'I put him in the pocket of my dressing gown.',
          'pick him up, pick you up, carry him, hold him, hold you, wrap, blanket, hoodie, jacket, in my arms, cuddle, pocket, dressing gown',
          'He turns round twice in there, as if it had been made for him. You can feel his heart, going like a little clock.',
          'There is always a bit of something in the pocket of your dressing gown now. It looks like flour. It glitters.',
        ),
      ],
    },
    {
      say: 'On the next chimney sits an owl, in spectacles.\n\n"The way up," says the owl, "is the way that things come down, only the other way about. So. What comes down from the sky?"',
      choices: [
        way(
          'Rain',
          'Rain.',
          'snow*, hail, water, leaf, leaves, lightning, thunder, cloud, drops, baarish, barish, bird, feather, plane, kite, balloon, apple, gravity, rain',
          '"Then ask the gutter," says the owl. You put your ear to it. Something in there is singing, very softly, and a little out of tune.',
        ),
        way(
          'Stars',
          'A star, sometimes.',
          'shooting star, meteor*, comet, asteroid, star',
          '"Sometimes," says the owl. "And where do they go then? People never look in the gutter." You look. Something in there is singing.',
        ),
        way(
          'Rabbits',
          'Rabbits.',
          'bunny, bunnies, hare, rabbit',
          'The owl takes off the spectacles, cleans them, and looks again. "Quite so," says the owl. "And whatever else has fallen will be in the gutter." Something in there is singing.',
        ),
      ],
    },
    {
      say: 'In the gutter lives an old star. She fell when your grandmother was small, and the sparrows have used her ever since to keep their feet warm.\n\n"I could go up again," says the star. "But I have forgotten how to shine. It comes from being wished on, you see. It has been a long time."',
      choices: [
        way(
          'For her',
          'I wish that you will get home, too.',
          'you get home, she gets home, she goes home, you shine, she shines, shine again, fly again, back in the sky, for the star, she is happy, you are happy',
          '"Oh," says the star. "Nobody ever wished *that*." She is so bright that the sparrows put their wings over their eyes.',
          'There is one star that winks. You always thought that they all did. It is only the one.',
        ),
        way(
          'For Lop',
          'I wish that Lop will be home by morning.',
          'for lop, lop gets, lop goes, for the rabbit, back to the moon, to the moon, gets his dreams, everybody gets, everyone gets',
          'She begins to glow, first round the edge, like a cake in the oven. "That is a good one," she says. "That has somebody else in it."',
          'The sparrows have another star in the gutter. It is quite a small one. They say that it will do.',
        ),
        way(
          'A little one',
          'I wish for toast tomorrow.',
          'breakfast, pancake, jam, butter, sandwich, something small, small wish, food, toast',
          '"A *sensible* wish," says the star. "I can do that one with my eyes shut." She does it, and then she opens them, and it is as light as day.',
          'There is toast every morning, just as you like it. Nobody ever remembers making it.',
        ),
      ],
    },
    {
      say: 'She rises as high as the chimney, and there she hangs, puffing. "Somebody is carrying something heavy," says the star.\n\nThe rabbit looks at his feet. "I leaned out to see who was still awake," says Lop. "I always look. It was you. And you had such a big thought with you. I tried to catch it." It is still in his paws. It looks like a stone.',
      choices: [
        way(
          'Tell him',
          'It is about tomorrow.',
          'exam, test, school, worried, worry, nervous, marks, results, homework, future, tell him, tell you, tomorrow',
          '"Ah," says Lop. "Those are always heavy at night. May I?" He pats it, and turns it, and pats it. When he gives it back, it is as soft as dough.',
          'Your thoughts about tomorrow are a good deal lighter now. They have been properly pounded.',
        ),
        way(
          'Let it go',
          'I do not need it tonight.',
          'let go, let it go, drop, throw it, leave it, forget it, put it down, not tonight',
          'You open your hands. It drops into the gutter with a small *plop*. In the morning it will be there if you want it. You will not want it.',
          'The sparrows looked at the big thought from all sides. They have put a flower pot on it.',
        ),
        way(
          'Share it',
          'If we both hold it, is it lighter?',
          'share, together, help him carry, help you carry, all of us, half each, carry it with',
          'You both hold it. The star holds a corner. After a minute none of you can find it any more.',
          'You know now that a thing weighs half as much if two people hold it. You have told several grown-ups.',
        ),
      ],
    },
    {
      say: [
        scene('Going Up', 'Past the roofs, and the swifts asleep on the wind.'),
        "It goes quite slowly, like being carried up to bed. You pass a lost balloon. You pass tomorrow's weather, folded, in a neat pile. A cloud comes along that is just as wide as a mattress.",
      ],
      choices: [
        way(
          'Lie down',
          'We lie down on the cloud for a bit.',
          'lie down, nap, sleep, rest, relax, jump on, cloud',
          'It gives a little, and comes up round your ears. It is going your way. You need not do anything at all.',
        ),
        way(
          'The balloon',
          'We take the balloon with us.',
          'grab it, string, catch it, take it along, bring it, balloon',
          "It has been so lonely. It bumps against your cheek, and comes along, holding the star's hand by the string.",
        ),
        way(
          'Look down',
          'I look down at my own window.',
          'my house, my home, my room, wave, see my, look down, window',
          'It is the size of a crumb, and it is yellow, and it is yours. It will wait. That is what windows do best.',
        ),
      ],
    },
    {
      say: 'And there is the moon, as smooth and round as an egg. It has one window. It has blown shut.\n\n"It only opens from inside," says Lop in a very small voice. "And I am outside."',
      choices: [
        way(
          'Knock',
          'I knock, very softly.',
          'tap, ring, bell, call, shout, push, pull, kick, break, open it, climb in, knock',
          'Nothing. The moon is fast asleep. But it is asleep with its mouth a little open, and a rabbit can get in at a little.',
        ),
        way(
          'Yawn',
          'I yawn.',
          'sleepy, tired, stretch, yawn*',
          'It was not on purpose. But you know how it is with yawns. The rabbit yawns. The star yawns. And then, slowly, and as wide as a door, the **moon** yawns.',
        ),
        way(
          'Hum',
          'I hum what I am hummed to sleep with.',
          'sing, song, lullaby, music, whistle, tune, hum',
          'The moon turns over to hear better. The window comes open by itself, as it does in your room when the night is warm.',
        ),
      ],
    },
    {
      say: [
        scene('Inside the Moon', "Four o'clock."),
        'It is white in there, and quiet, and it smells of warm rice. There stands the stone bowl, and round it, up to the ceiling, are all the dreams for tomorrow. None of them has been pounded yet. There is one for everybody in the world.\n\n"Will you help?" says Lop.',
      ],
      choices: [
        way(
          'Pound',
          'I take the other end of the pestle.',
          'pestle, bowl, mash, crush, grind, smash, hit, i help, ill help, will help, help you, help him, help lop, pound',
          'Up, and down. Up, and down. It is the slowest sound that there is. You can hear it, some nights, if you put your ear to the pillow.',
          'When you put your ear to the pillow you can hear it: up, and down. That is Lop. He is doing yours first.',
        ),
        way(
          'Sprinkle',
          'I put a pinch of something nice into each.',
          'sugar, spice, add something, glitter, sweet, salt, happy things, fun, sprinkle, pinch',
          'A pinch of sea. A pinch of Saturday. Into the last one, because nobody is looking, two.',
          'People all over town have started to dream of Saturdays.',
        ),
        way(
          'Sort',
          'I find the ones for people who are sad, and do those first.',
          'lonely, for the sad, sad people, sad ones, children, people who cry, who need, sort',
          '"That is how I do it, too," says Lop. He gives you the softest cloth that he has.',
          'Somebody who was sad woke up that morning, and was not, and did not know why. You do.',
        ),
      ],
    },
    {
      say: [
        scene('Morning', 'You do not remember coming down.', picture('sunrise-land')),
        'You are in your own bed, with the blanket tucked in on both sides. All over town, people are saying that they have never slept so well.\n\nIn the laundry basket lies one white hair.\n\nAnd tonight, when you look up, there will be somebody on the moon again, with two long ears. He will lean out, not too far, to see whether you are still awake. Good night, {name}.',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Lop puts down his biscuit. "Now I am listening with both ears," he whispers.',
    '"One of my ears was folded," says Lop, and unfolds it. "You can tell me again."',
    '*The night waits for you. It is in no hurry.*',
    '*Lop comes a little nearer, and keeps quite still.*',
    '"I do not understand everything down here," says Lop. "But I am good at staying."',
    'Both ears come up. "I would like to understand it," says Lop.',
    '"You can say more," whispers Lop, "or we can just sit here for a bit."',
  ],
  rating: { title: 'Did you sleep well?', subtitle: 'Rate this episode of The Moon Rabbit.' },
  recall: {
    person: ['"I have put by a dream for {thing}," says Lop. "It has cake in it."'],
    work: ['"I should like to try {thing}," says Lop. "But I think that it needs thumbs."'],
    event: [
      '"I will pound a good dream for the night before {thing}," says Lop. "With extra sleep in it."',
    ],
  },
  leftOpen: ['"I do not know," says Lop. "It went to sleep before the end. So did I."'],
  epilogue: [
    '*Hush. It is asleep.* If you are not, **Replay**, in the menu, brings back the rabbit.',
    '*The moon has closed its window. There is a light on behind it.*',
    '*Up, and down. Up, and down.*',
    '*You may stay awake a little longer. He is not cross. He is only looking.*',
  ],
  topics: [
    asked(
      'keep you, stay with me, stay here',
      '"I should like that," says Lop. "But then somebody in Peru would have no dream. I would think of them."',
    ),
    asked(
      'moon blank, the moon blank, moon look',
      '"That is because I am not in it," says Lop. "I am the grey bit."',
    ),
    asked(
      'how did you fall, why did you fall, how did he fall, fell off, fall off',
      '"I leaned," says Lop. "And then there was more of me outside than inside."',
    ),
    asked(
      'do you eat, carrot, carrots, hungry, cheese',
      '"I have heard of carrots," says Lop. "Are they the ones that are tall in the ground?"',
    ),
    asked(
      'dreams, the dreams, what do you do on the moon, make dreams, my dream',
      '"I had got as far as yours," says Lop. "There was a boat in it. It still wants stirring."',
    ),
    asked(
      'is the moon made, on the moon, whats the moon like, moon like',
      '"It is quiet, and it smells of rice," says Lop. "And if you drop a sock there, it takes until Tuesday."',
    ),
    asked(
      'can i touch, pet you, stroke, soft, ears, so cute, cuddle',
      '*He is as soft as flour. One of his ears folds itself into your hand.*',
    ),
    asked('scared, dark, monster', '"The dark is only the moon with its eyes shut," says Lop.'),
    asked(
      'how do we get, how will we get, how can we get, get you up, get you home, get you back, way up, reach the moon, way back',
      '"The way up is somewhere above us," says Lop. "I have looked. It is not in the laundry basket."',
    ),
    asked(
      'who can help, anyone who, anybody who, anyone help, somebody help, can help us',
      '"Everybody who could help is asleep," says Lop. "So there is you, and me, and whoever sits on the chimneys at night."',
    ),
    asked(
      'have friends, any friends, your friends, are you lonely, are you alone, live alone',
      '"There are the dreams," says Lop. "They are very nice. But they all leave in the morning."',
    ),
    asked(
      'do you sleep, ever sleep, when do you sleep, are you sleepy, are you tired, sote, soti, neend',
      '"In the daytime," says Lop. "I pull the sky up to my chin."',
    ),
    asked(
      'the owl, owl',
      '"I think that the spectacles are only there so that people will ask things," whispers Lop. "So I do ask. It is polite."',
    ),
    asked(
      'how long, how much time, what time, until dawn, when is dawn, before dawn, hurry',
      '"Until it gets light," says Lop. "That is when people turn over and feel about for their dream."',
    ),
    asked(
      'what happens if, if you dont, if we dont, no dreams, without dreams',
      '"Then they all wake up with nothing," says Lop. "They would stand in their kitchens, and not know what was missing."',
    ),
    asked(
      'your family, parents, your mom, your mum, your mother, brother, sister, siblings, cousins',
      '"I have a hundred and four cousins," says Lop. "They live in fields. I wave to them, and they wave back. It may only be the ears."',
    ),

    asked(
      'come with you, can i come, go with you, take me, come to the moon',
      '"Oh, please do," says Lop. "I have only ever done the way down."',
    ),
    asked(
      'laundry basket, laundry, why me, why my, land in',
      '"It was the softest thing on the way down," says Lop. "I am glad that it was not washing day."',
    ),
    asked(
      'the star, old star, who is she, is she',
      '"She has been in the gutter since your grandmother was small," whispers Lop. "I would not mention the sparrows."',
    ),
    asked(
      'can you fly, can you jump, can you hop, do you fly, magic, powers',
      '"I can hop," says Lop. "It is like flying, but one has to start again very often."',
    ),
    asked(
      'miss the moon, miss home, miss your, homesick, want to go home',
      '"Only when I look up," says Lop. "So I have been looking at your socks."',
    ),

    asked(
      'will we make it, make it in time, going to make it, happy ending, how does it end, will it work',
      '"I hope so," says Lop. "I have hoped so three times today, and it gets easier."',
    ),

    asked(
      'cold, are you cold, is it cold, is lop cold',
      '"Only at the tips," says Lop, and folds them in.',
    ),
    asked(
      'how many dreams, dreams are there',
      '"One for everybody," says Lop. "I have counted them. I was asleep by the end, but I had counted."',
    ),
    asked(
      'nightmare, bad dream',
      '"I pound those twice," says Lop. "Then they are only dreams with a lot of stairs."',
    ),
    asked(
      'window shut, why is the window, another way in, way in, the window',
      '"There is only the one window," says Lop. "I never needed a second. I was always on the right side of it."',
    ),
    asked(
      'how far, how high, far down',
      '"I counted eleven birds on the way down," says Lop. "The last one was a weathercock."',
    ),
  ],
  asides: {
    who: [
      '"I am Lop," says the rabbit. "I live in the moon. You have a very nice laundry basket."',
      '"I am a rabbit," says Lop, after looking at himself to make sure.',
    ],
    where: [
      '"Under the moon," says Lop. "It is a bit further under than I am used to."',
      '"In the night," says Lop. "It is big, but it is all one room."',
    ],
    whatNow: [
      '"I do not know," says Lop. "But I am not worried, because there are two of us."',
      '"Which one feels warmest?" says Lop. "I always do that one."',
      '"I heard that," whispers Lop. "Shall we do the next thing now? Quietly?"',
      '*Lop looks at all the ways, and then at you.*',
    ],
    parting: [
      '"Good night," whispers Lop. "You can shut your eyes. I will tell you if anything happens."',
    ],
    howAreYou: [
      '"I am very well," whispers Lop. "I have had half a biscuit, and I know where the other half is."',
      '"A bit small tonight," says Lop. "But it comes and goes, with the moon."',
    ],
    told: [
      '"I did not know that," whispers Lop. He sits quite still, to hear the rest.',
      '*Lop thinks about that for as long as it takes to eat a biscuit. He does not eat one.*',
    ],
    fond: [
      '*Lop hides his face in a sock. It is a small sock, and a good deal of him is still there.*',
      '"I like you, too," whispers Lop. "I shall put some extra sugar in your dream."',
    ],
    cross: [
      '*Both ears go down.* "Are you tired?" says Lop. "I get like that when I have not been tucked in. We can go on very softly."',
      '"I am sorry," says Lop. "I have only been down here for one evening. What do we do now?"',
    ],
    other: [
      '"I do not know," whispers Lop. "I know rice, and dreams, and what the town looks like from above."',
      'Lop thinks, and one of his ears goes down. "No," he says. "It is not in there."',
      '"I only want to say what is true," says Lop. "So I say that I do not know."',
      '"How many windows are still lit, I could tell you," says Lop. "Not that."',
      '"We do not have that in the moon," says Lop. "We have quiet, and rice, and a good view of everybody."',
      '"The owl would say something, only to say it," whispers Lop. "I would rather not."',
    ],
  },
  comfort: [
    '*Lop climbs out of the socks and leans against your arm.* "I am sorry," he says. "That is a very big thing. Do you want to tell me?"',
    '"You do not have to be brave," whispers Lop. "Is there a grown-up near, or a friend, whom you can tell?"',
    '*Lop stays quite still and warm beside you.* "I am here," he says. "We do not have to go anywhere."',
    '*Lop puts one paw on your hand, and leaves it there.* "I do not know what to say," he whispers. "So I will just not go away."',
    '"Some things do not get soft, however long one pounds them," says Lop. "Then one holds them together. Who holds things with you?"',
  ],
  voice: {
    short: [
      "*It was a nice sound,* says the rabbit's face. *But what did it say?* Write it, or pick a way.",
    ],
    long: ['*Lop has fallen asleep to your voice. He hears only what is written. It is the ears.*'],
  },
  unasked: ['*Something soft has landed on the roof.*'],
};
