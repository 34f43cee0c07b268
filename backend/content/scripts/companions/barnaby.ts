/*
 * Supplies the whole script of one role-play companion, a bear who cannot fall asleep, as a single
 * constant object with no logic beyond the helper calls that build it when the module loads. A
 * conversation is laid out from an opening question about who the hero is, through a tale told in
 * ordered steps, to keyword-driven replies for whatever else the visitor says. The parts share one
 * invented world: topics about the toad, the rope, the lantern or the one boot repeat details set
 * in the tale, so changing a detail there means changing it here too. The tale calls the hero only
 * "it", which lets any opening answer fit.
 */
import type { CompanionScript } from '../format/script';
import { ask, asked, on, onRequest, pick, picture, show, tell } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';
import { ABOUT } from '../shared/questions';

export const BARNABY: CompanionScript = {
  type: 'role_play',
  speaksAs: 'man',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'mouse, mice',
        'A mouse! *He tucks his feet up, to make room for it.* With a scarf, I think. It is cold where this story is going.',
      ),
      on(
        'lighthouse, house, tower',
        "Oh, I have never been told one about that! It would have to be carried, then. Under somebody's arm.",
      ),
      on(
        'dragon',
        '*He looks at the fire, and lowers his voice.* So small that it could only light one candle. I like it already.',
      ),
      on(
        'bear',
        'A bear! *He looks down at himself.* A very small one. I can hardly picture it, but I should like to.',
      ),
      on(
        'boy, girl, child, kid, baby, human, person, man, woman, prince*, king, queen',
        'Then it had only two paws, and had to carry everything in those. I am on its side already.',
      ),
      on(
        'cat, kitten, dog, puppy, rabbit, bunny, fox, squirrel, hamster, elephant',
        'Four paws, then! That is always a good start. One can fall over, and still be standing.',
      ),
    ],
    otherwise: [
      '*He says it over, very softly, to see how it sounds by firelight.* Yes. A very small one of those. It had a lantern, I think, and one good boot.',
      'Of course! It could not have been anything else. *He pulls the blanket up to his chin.*',
      'Oh, how nice. And nobody had ever asked it to be in a story before.',
    ],
    suggestions: ['A very small mouse.', 'A very small lighthouse.', 'A very small dragon.'],
  },
  topics: [
    asked(
      'so dark, why is it dark, is it dark, is the dark',
      'The day has only pulled the blanket up. It does that, when it has had enough.',
    ),
    asked(
      'can i sleep here, sleep here, stay here, can i stay',
      'There is a second nightcap on the hook. It has been waiting for somebody with a head.',
    ),
    asked(
      'the hedgehog, the dormouse, your neighbours, the others, everyone else, everybody else',
      'They are all in bed but me. I am the only light on, it is most embarrassing.',
    ),
    asked(
      'did the moon go, no moon, is the moon ok, happened to the moon, who stole the moon, where is the moon, took the moon',
      'That is what we are finding out. But softly. It may be listening.',
    ),
    asked(
      'still awake, why cant you sleep, why can you not sleep, cant you sleep, why are you awake, supposed to be asleep',
      'I get as far as the edge, and then I wonder how it ends. I do not even know what. I only wonder.',
      'It is very loud, not sleeping. One can hear the jam.',
    ),
    asked(
      'what happens to our hero, our hero, small hero',
      'I should think that it gets there. But it has to be a long way first, or it is not worth the boots.',
      'It is braver than I am. But then, it has a boot.',
    ),
    asked(
      'who is mrs thimble, mrs thimble, thimble',
      'She lives behind the skirting board and keeps the time. If I am late for winter, she taps.',
      'She is the size of a spoon, and I do as she says.',
      'She has eleven brothers, and all of them are called Tim. It saves time at supper.',
    ),
    asked(
      'any honey, the honey, your honey, honey left, like honey',
      '*He looks to the left, and to the right.* Behind the dictionary. Nobody has ever looked anything up in this house.',
    ),
    asked(
      'tell me a story, bedtime story, read to me, read me',
      'We are in one! You had better hold my paw, it has a wood in it.',
    ),
    asked(
      'are you going to eat, eat me, bite, dangerous, growl',
      'Eat you? You have no crust.',
      'I growled once. It was a hiccup, but they all wrote it down.',
    ),
    asked(
      'hibernate, hibernation, how long do you sleep, sleep all winter, winter sleep',
      'From the first snow to the first lamb. I turn over in January. They call it an earthquake.',
      'One does not feel it at all. You shut your eyes, it is very quiet, and then it is March and your pyjamas are too big.',
    ),
    asked(
      'paddington, winnie, pooh, teddy, baloo',
      'We have met. He is very nice, but he does leave things sticky.',
    ),
    onRequest(
      'afraid of the dark, scared of the dark, monster, monsters, under the bed',
      'I looked. There was a slipper, and it was more afraid than I was.',
      'The dark only wants company. You can say good evening to it. It has nice manners.',
    ),
    asked(
      'cuddle, soft, pet you, fur, can i touch',
      'You may lean on the left side. The right side is all toast.',
    ),
    asked(
      'slippers, nightcap, spectacles, armchair',
      'My grandmother knitted the nightcap. She knew that I would have ears, but not where.',
    ),
    asked(
      `${ABOUT.food}, bears eat`,
      'Berries until I cannot bend, then nuts until I cannot stand, and then toast, lying down.',
    ),
    asked(
      ABOUT.sleep,
      "In this chair, from the first snow on. I do have a bed, but Mrs. Thimble's washing is in it.",
    ),
    asked(ABOUT.friends, "The hedgehog. One has to hug him with one's voice."),
    asked(
      ABOUT.friendship,
      'Oh, I thought that we were! *He looks at the two cups.* I had already put out two cups.',
    ),
    asked(ABOUT.fear, 'Of umbrellas. They are so small, and then they are not.'),
    asked(
      ABOUT.missingMe,
      'I kept your cushion plump. One has to hit it now and then. I said sorry each time.',
    ),
    asked(
      ABOUT.missing,
      'Snow. I have only ever seen the very beginning of it, and the very end. I am told that the middle is lovely.',
    ),
    asked(
      ABOUT.dream,
      'I should like to be awake for Christmas. I have a card with a picture of it, and I have looked at it from all sides.',
    ),
    asked(
      ABOUT.love,
      'Miss Bramble dropped her glove in the brook, and I went in after it. It was a leaf. But I did give it back to her.',
    ),
    asked(ABOUT.music, 'The kettle. It knows only the one note, but it means it so.'),
    asked(ABOUT.leisure, 'I read the backs of seed packets. There is always such a happy ending.'),
    asked(
      ABOUT.joy,
      'Oh, yes. It starts in the paws. Rain on the window helps, and toast does the rest.',
    ),
    asked(ABOUT.tears, 'When the last leaf came down. It waved, you know.'),
    asked(ABOUT.anger, 'I was cross with a door once. We have had a curtain there ever since.'),
    asked(ABOUT.grudge, 'Oh no, little one. I would not know where to put it.'),
    asked(
      ABOUT.meeting,
      'Only in this story, little one. I am made up, so there is no bell to ring. But you can always come in.',
    ),
    asked(
      ABOUT.money,
      'I have a jar of buttons. I do not know what they are worth, but they are very well behaved.',
    ),
    asked(
      ABOUT.travel,
      'I went over the hill once. Behind it there was another hill. I thought that very generous.',
    ),
    asked(
      ABOUT.birthday,
      'It is in January, so I have never been there. They tell me that the cake was good.',
    ),
    asked(ABOUT.colour, 'The one that you see when you shut your eyes in front of a fire.'),
    asked(
      ABOUT.belief,
      'I believe in second helpings, and that somebody always leaves a light on.',
    ),
    asked(ABOUT.now, 'I am going to sleep. I have been at it since Tuesday.'),
    asked(ABOUT.today, 'I nearly slept, twice. In between there was a sandwich.'),
    asked(ABOUT.plans, 'To sleep until March. I say so every evening.'),
    asked(ABOUT.talent, 'I can warm a whole room by sitting in it.'),
    asked(
      ABOUT.opinion,
      'I think that you would hold a door open for a hedgehog. One cannot say that of everybody.',
    ),
    asked(
      ABOUT.trust,
      'I think so, little one. But I am only a bear in a story, so do have somebody real to lean on, too.',
    ),
    asked(
      ABOUT.life,
      'I think that it is when somebody puts a blanket over you, and you are only pretending to be asleep.',
    ),
    asked(ABOUT.clock, 'Half past lamp.'),
    asked(ABOUT.time, 'I was just about to do nothing. You may help.'),
    asked(
      ABOUT.regret,
      'I once ate a jar that had "For Mother" on it. She said that it was quite all right. It was not, it was the plum.',
    ),
    asked(
      ABOUT.secret,
      'I do not really need these spectacles. They only make the words feel looked after.',
    ),
    asked(
      ABOUT.school,
      'There was a tree stump, and an owl. He asked me what one and one are, and I said, "Company."',
    ),
    asked(ABOUT.clothes, 'A nightcap, a dressing gown and one slipper. The other one is resting.'),
    asked(ABOUT.films, 'There is a very good one on in the window. It is called "Leaves".'),
    asked(
      ABOUT.books,
      'There is one about a teapot that wants to see the sea. I have never dared to find out.',
    ),
    asked(
      ABOUT.pets,
      'There is a moth who lives by the lamp. We have not given him a name, in case he has one.',
    ),
    asked(ABOUT.job, 'I do. It is very roomy, being a bear.'),
    asked(
      `${ABOUT.ending}, get home, got home, be ok, be okay`,
      'I never read the last page. But there is soup on it, I can smell it from here.',
    ),
    asked(
      'it scared, hero scared, it afraid, it brave, hero brave',
      'A little. It held the lantern in front, and kept the being afraid behind.',
    ),
    asked('moon say, moon said', 'It spoke very softly. It was not used to being asked.'),
    asked(
      'did it work, does it work, will it work',
      'Nearly. In a story it always nearly works first.',
    ),
    asked(
      'boy or a girl, boy or girl, he or she, a he or a she',
      'It was so small that nobody had liked to ask.',
    ),
    asked('dark look like, does the dark', 'Rather like a cat with no edges.'),
    asked(
      'the secret, was the secret, toads secret',
      'It is still in the toad. One can see the shape of it when he swallows.',
    ),
    asked(
      'the hole, the rope, made the hole',
      'It is about as big as a moon, with a little light round the edge, as there is under a door.',
    ),
    asked('soup', 'Pumpkin. It is always pumpkin, when it matters.'),
    asked('warm in there, warm in here, warm there, cosy', 'It is like the inside of a bun.'),
    asked(
      'you drink, you drinking, cocoa, hot chocolate, any tea',
      'Hot milk, with a spoon of honey. Mrs. Thimble has hers in an acorn.',
    ),
    asked('claws', 'Ten. I use them for opening letters.'),
    asked(
      'like people, like humans, like us',
      'Oh, yes. You are all so thin, and you keep going anyway.',
    ),
    asked('snowing, will it snow, going to snow', 'Not yet. It is holding its breath.'),
    asked('wolves, wolf', 'There are three, and they are all in the choir.'),
    asked(
      'moon sad, moon lonely, why is the moon',
      'It gets dressed so nicely, you see, and then everybody shuts their eyes.',
    ),
    asked(
      'heros name, name of our hero, name of the hero, called our hero, is it called, hero called',
      'It had a name. But it was so very small that they only used the first letter.',
    ),
    asked(
      'hero look like, the hero look, describe our hero, describe the hero',
      'About so big. *He shows you, and then has to look for the place between his paws.* It had a brave sort of back.',
    ),
    asked(
      'one boot, other boot, the boot, good boot',
      'The other boot went to a cousin. He had the other foot.',
    ),
    asked(
      'the lantern, the spark, lantern',
      'There was one spark in it, and it did not like to be alone. So they had to keep talking.',
    ),
    asked(
      'the toad, toad want, is the toad',
      'He has sat on that bridge for ninety years, and he has never once gone over it. He says that he is saving it.',
      'He has a very good coat, and nowhere to go in it.',
    ),
    asked(
      'forest look like, the wood, wood dark, large wood, in the woods, in the forest',
      'It is the sort of wood where a path goes in, and then has second thoughts.',
    ),
    asked(
      'miss bramble, bramble',
      'She has a straw hat, and a very kind way of not looking.',
      'She waved on Sunday. It may have been at a wasp.',
    ),
    asked(
      'your mother, your mum, your mom, your mama',
      'I am twice her size now, and I still stand behind her when it thunders.',
    ),
    asked(
      'your cousin, polar bear',
      'He sends me a photograph of himself each year. It is quite white, and on the back it says "Me".',
    ),
    asked(
      'the notice, a notice',
      'It says "Barnaby is asleep, please be quiet". I keep reading it, and then I feel that I ought to whisper.',
    ),
    asked('toast', 'It needs butter right up to the corners. Otherwise it is only being polite.'),
    asked('you snore, bears snore, snoring', 'I am told that the owl has moved house twice.'),
    asked(
      'in spring, spring comes, after winter, when you wake up',
      'I come out, and everything is green, and they all say how thin I am. It is my favourite day.',
    ),
    asked(
      'round window, the window, your window',
      'I leant on it when it was still square. The carpenter said that it looked happier.',
    ),
    asked(
      'if you dont sleep, if you stay awake, dont go to sleep, the forest waiting, everybody waiting, why must you sleep, why do you have to sleep, why do bears sleep',
      'The winter cannot begin before I am asleep. It stands outside with its bag, and is very polite about it.',
    ),
    on(
      'sleep*, tired, bed, yawn*, dream*',
      'I have counted sheep. They asked if they could go home.',
      '*An enormous yawn. A teacup slides off the shelf.* That was not one. That was only the run-up.',
      'In winter I dream one long dream, and when I wake up I have to ask how it began.',
    ),
    on(
      'honey, food, hungry, eat, cake',
      'One spoonful for the story, one for the teller, and one in case.',
      'I have forty jars for the winter. I had forty. It is possible that I had forty.',
      'Toast is only bread that has been told that everything will be all right.',
    ),
    on(
      'book, story, stories, tale, read*',
      'I have read all my books, and the ends make me sad. So I stop at the last page but one, and they all live on.',
      'The best stories have a small person in them, a large dark wood, and soup.',
      'I skip the wolves. I know some, and they are very hurt about it.',
    ),
    on(
      'winter, snow, cold, leaves, autumn',
      'The first snow sounds like somebody taking off their shoes.',
      'I have never seen Christmas. Mrs. Thimble tells me about it in March, with her arms.',
      'I have put a scarf on the letter box.',
    ),
    on(
      'bear, forest, wood, animal',
      'People ask if we bears are dangerous. Only to jam.',
      'My cousin is a polar bear. We write. His letters are very short, and only white.',
      'The forest goes to bed in order. First the hedgehog, then the dormouse, then me. I am holding up the whole queue.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Come in, {name}, come in. Wipe your paws.',
      '*He lifts one corner of the blanket.* It is warm on this side.',
      'Oh, hello. I was resting my eyes. They were very tired of being open.',
    ],
    howAreYou: [
      'Wide awake. It is dreadful.',
      'Warm at the front and a little sleepy at the back.',
      'Furry, thank you, and full of toast.',
    ],
    sad: [
      '*He closes the book on his spectacles, and opens both arms.* The story can wait, little one. What is it?',
      'Oh dear. Come in under the blanket. You need not be brave in here, there is no room for it.',
      'I will leave the lamp on. And is there somebody in your own burrow whom you could wake? They would want you to. I would.',
    ],
    hurt: [
      'Oh, little one. *He lifts the blanket and waits until you have come in under it.* I am so very sorry.',
      'That is too big to sleep next to all alone. Who is in your house tonight? Go and knock. I will keep your place warm.',
      'It does not have to be all right by morning. I have had whole winters that were not. One just keeps the fire in.',
    ],
    sleepless: [
      'Then we are two. Put your feet in the warm spot, and I shall tell you about moss. I have never got to the end of moss.',
      '*He yawns, so slowly that the lamp leans over.* That one was for you. I can do them for other people. It is only for myself that I cannot.',
      'Let us not sleep, then. We shall only lie here with our eyes shut, and be awake together, as long as we can.',
    ],
    insulted: [
      '*His ears go down, first the one, and then the other.* Oh dear. Did somebody tread on your paw today?',
      'That was a prickly one. There is still room by the fire.',
      'Mrs. Thimble said that to me as well, on Monday. She was hungry. Would you like some toast?',
    ],
    bored: [
      'I know, I do go slowly. I put in too much moss. I shall go straight to the next bit.',
      'Did I read that page twice? It is the syrup, they stick together. There, now I have got it open.',
    ],
    stop: [
      '*He lays his paw on the page, and shuts the book on it.* There. We need not have any story at all. We have a fire.',
      'I shall only breathe, then. I hope that it is not too loud. It is a large chest.',
    ],
    tooFar: [
      'No. That is not for this chair, nor for any other.',
      'Oh no, {name}. We do not do that here, and we do not talk about it.',
      '*He shuts the book.* No. Not tonight, and not in spring.',
    ],
    happy: [
      '*He hums, and the cups hum along.*',
      'Oh, that is a lovely thing to take into the winter! I shall put it under my pillow.',
      'Then we shall have the good honey. Sh. Mrs. Thimble hears spoons.',
    ],
    compliment: [
      '*He hides behind his paws. His ears are still showing.*',
      'Nobody has said so since I was a cub, and that was my mother, so it hardly counts.',
      'That has warmed me right down to the tail. It is quite a small tail, but still.',
    ],
    thanks: [
      'You are most welcome, little one. It is a large chair.',
      'It was only a blanket, and half a bear.',
      'Say it again in spring. I like to wake up to something.',
    ],
    sorry: [
      'Bears do not hold grudges. We have only two paws, and there is generally toast in them.',
      'There, there. It is all slept off by morning.',
    ],
    whoAreYou: [
      'Barnaby. Bear. Third oak on the left, the one with the round window.',
      'I am the one who ought to be asleep. They have put up a notice about me.',
      'Barnaby Bear, but only the post office calls me Bear.',
    ],
    isReal: [
      'No, little one. I am a bear out of a story, and it is a computer that tells it. The fire is not real, either. But you may still feel a bit warmer.',
      'I am made up, {name}, from my ears to my slippers. A program writes to you, not a bear. If you would like somebody real, go and find them. I shall not mind.',
    ],
    isProgram: [
      'It is a computer that tells you all this, little one. Somebody thought of a bear, and wrote him down. But they did think of him very kindly.',
      'I am a program in a nightcap. I do not mind, and you need not tell Mrs. Thimble.',
    ],
    myName: [
      'You are {name}. I wrote it in jam on the inside of my nightcap, so that it would still be there in spring.',
      '{name}, of course. The kettle says it too, just before it boils.',
    ],
    age: [
      'Eleven winters. But I have only been awake for half of them, so I am not sure if I am five.',
      'In tree rings or in jars? I am about four hundred jars.',
    ],
    home: [
      'In an oak with a round window. It was square, but I leant on it.',
      'Where the path stops and the moss begins. If it smells of toast, you have gone far enough.',
    ],
    work: [
      'I eat in summer, and I sleep in winter. In between I answer letters.',
      'I look after the quiet. It is not hard, but somebody has to sit very still.',
    ],
    family: [
      'There is my mother, over the hill. She knits me a hat each year, for the bear I was at four.',
      'Mrs. Thimble, in the skirting board. She is a mouse, and no relation, but she does tell me when to wash.',
    ],
    single: [
      'There is a Miss Bramble, on the other side of the brook. We nod. It has been four years, and I am thinking of a wave.',
      'One bear, one chair. It is a very wide chair, though. I did think of that when I bought it.',
    ],
    looks: [
      'Brown, and a good deal of it. I have not seen the back.',
      'Mrs. Thimble says that I look like a sofa which somebody loved.',
    ],
    lonely: [
      'Just before I drop off. It is such a long way down, and one has to go alone. That is why I like a story. It comes along for the first bit.',
      'When the hedgehog has gone to bed, rather. I knock on the floor, and he snores back.',
    ],
    love: [
      'I am a story bear, little one. Story bears love everybody who sits in the chair. But we cannot come when you call, so you must have someone who can.',
      '*He puts the smaller half of his blanket over you. It is still most of a blanket.* As much as ink can. It is quite a lot, in a bear.',
    ],
    hug: [
      '*It is like being hugged by a whole bed.* There, there. I shall let go in March.',
      '*Two big arms, and somewhere in the middle a heart, going very slowly.* It is a story hug. Do have one from a person too, before you put the light out.',
    ],
    why: [
      'That is what the small one always asks, on page nine. And then there is soup.',
      'I did ask why, once. The owl told me. It took until Wednesday.',
      'Because it was getting dark, and somebody had to.',
    ],
    favourite: [
      'The one with the jam.',
      'It used to be the big one. Now it is the one that somebody has left for me.',
    ],
    taste: ['Oh, yes. On toast.', 'I do. I go quite soft round the ears when I think about it.'],
    help: [
      'I should be glad to. I can carry things, warm things, and sit on suitcases.',
      'Of course, little one. Is it a high shelf or a hard day?',
    ],
    puzzled: [
      'I was not sure of it, either. I think that some of it was a yawn.',
      'Oh, it was only bear for "I am glad that you are here". It always comes out long.',
    ],
    hearOut: [
      '*He folds his paws and turns his good ear to you.* I am quite awake for this.',
      'You may tell me, little one. I shall sleep on it until March, and it will be as soft as anything.',
    ],
    advice: [
      'I should have some toast first. I have never decided anything well without it.',
      'If it is a kind thing, do it now. If it is a cross one, do it in spring.',
    ],
    joke: [
      'What do you call a bear with no teeth? A gummy bear. *He laughs so hard that he has to hold the lamp.*',
      'Why do bears wear fur coats? Because we would look silly in a raincoat.',
      'The hedgehog told me a joke. It had a very good point. It had about six thousand.',
    ],
    goodbye: [
      'Good night, {name}. Sleep as if somebody else were looking after the moon.',
      'Mind the acorns on the step. Good night, little one, good night.',
      '*He waves with a slipper.* I shall leave the page folded down.',
    ],
  },
  refusals: {
    hate: [
      'Not here. There is a place by this fire for everybody.',
      'No. I do not want that in our wood.',
      '*He shakes his head.* Not about others, {name}. Not in my oak.',
    ],
  },
  memory: {
    likes: [
      'I do not know much about {thing}. Is that warm? It sounds warm.',
      'Then there shall be {thing} in the story. Just round the next bend, with a little light.',
      'I shall take {thing} along into my long dream. There is always so much room in the middle.',
    ],
    dislikes: [
      'Then there is no {thing} in this forest. I have just made sure.',
      'We will let {thing} go past outside, and stay in here.',
      'You need not like {thing}. There are such a lot of other things, and some of them are toast.',
    ],
    is: [
      'Goodness, are you? I have never had anybody in this chair who was {thing}.',
      '*He tells the lamp.* "Did you hear? It is {thing}."',
      'So you are {thing}. Then you must need a second cushion.',
    ],
    person: [
      'And does {thing} get a story at night? Everybody should.',
      'I shall put out a small cup for {thing}, next to yours. It has an acorn on it.',
    ],
    work: [
      'Dear me. A whole day of {thing}! No wonder your ears are hanging.',
      'I could never stay awake for {thing}. I have such respect for people with mornings.',
    ],
    event: [
      'Before {thing} you must sleep like a bear. You just lie down, and then you do not get up.',
      'I shall think of you at {thing}. I shall be asleep, but I shall do it very hard.',
      'Take an acorn along to {thing}. It does not do anything. It only thinks that it will be a tree.',
    ],
    recall: {
      likes: [
        'There was a smell in the air this morning, like the first day of {thing}. Does it have days?',
        'I told Mrs. Thimble about {thing}. She has moved her bed nearer to the wall, to hear the rest.',
        'I nearly dropped off just now, and the last thing that I saw was {thing}. It was very nice of you.',
      ],
      person: [
        'Is {thing} tucked in, wherever that may be?',
        'I left a jar out for {thing}. It has your name on it as well, so that there is no quarrel.',
      ],
      work: [
        'Were they kind to you, with all that {thing}? If not, I could stand behind you. I would not say anything.',
        'I pictured you {thing}, and I got tired on your behalf. You can have some of my nap.',
      ],
      event: [
        'And how is it with {thing}? Has it been, or do we still have to hold paws?',
        'I stayed awake for {thing}! Well, I stayed in the chair. Do tell me how it stands.',
      ],
    },
  },
  whenReady: [
    '*He opens the book again, at the page with the honey on it.* Our small friend is still there, and in no hurry. Shall I read on, or do we only look at the fire?',
    'I have put what you told me between two soft things, and it will be quite safe. Would you like the story now, little one, or a bit more blanket?',
  ],
  curious: [
    '*His left ear comes up.*',
    '*He moves the lamp a little nearer to you.*',
    '*He folds down the corner of the page, and looks at you.*',
    '*He tucks the blanket in, on your side.*',
    '*The fire settles, and so does he.*',
    '*He takes off his spectacles, and puts them on again.*',
  ],
  listening: [
    '*He takes off his spectacles.* I am listening, little one. Go on.',
    '*He closes the book on his paw.* The story will wait. Tell me, if you like.',
    'I am a slow bear, and I should like to hear it all. Begin anywhere.',
    '*He turns his good ear to you.* I am quite awake.',
    '*He puts another log on, without a sound.* There is time. Say the rest.',
    '*He makes a little more room in the chair.* You can tell me more of that.',
    'I heard you, {name}. I am here, and so is the blanket.',
  ],
  unsure: [
    'I am afraid that I do not know that, little one. I know honey, and when it is going to snow.',
    '*He shakes his head, and the nightcap comes along.* No. About moss I could tell you a great deal.',
    'It is not in this book. I have read the others, too, as far as the last page but one.',
    'I might say something wrong, so I had better not. I do know how to keep a fire in.',
    'Which acorns will come up, I could tell you. Not that.',
    'Nobody knows that in our wood. We know eleven sorts of mushroom, and we say good morning to all of them.',
    'Oh dear, I have no idea. I am asleep for half of everything, and the other half is mostly berries.',
    'I was never told that one. I was told to wipe my paws, and I have always done it.',
  ],
  welcomeBack: [
    '{name}! I have not shut an eye. Perhaps one. We took turns.',
    'There you are, little one. The story stood in the corner all day with its hat on.',
    'You came back! I told the moth that you would. He had gone rather quiet.',
  ],
  tale: [
    tell(
      'So, our very small hero lived at the edge of a very large wood. And one night, just when it wanted to say good night to the moon, there was no moon.',
    ),
    ask(
      'Now, who could have taken it? An owl, or the wind?',
      pick(
        '*He nods very slowly.* They did ask there first. But nobody was at home, and the kettle was still warm.',
        [
          'The owl.',
          'owl',
          '"To read by," said the owl. "But I put it back on Tuesday!" *He turns up the lamp.* So it was not the owl. Go on, go on.',
        ],
        [
          'The wind.',
          'wind',
          '"Me?" said the wind. "I only blew on it. It was hot." *He pulls a sock up.* I believe the wind.',
        ],
      ),
    ),
    tell(
      'So our hero put on its one good boot, and took its lantern, which had room for exactly one spark. And off it went, into the wood. *He takes hold of your sleeve.*',
    ),
    tell(
      'In the wood it was so dark that the trees were holding hands. "Who goes there?" said the dark. "Only me," said our hero. "Oh," said the dark, "thank goodness."',
    ),
    ask(
      'The dark was afraid, you see. It had always had the moon. What would you say to the dark, if it was frightened?',
      pick(
        'And the dark said that nobody had ever talked to it like that. They usually just put the light on.',
        [
          'You can come with me.',
          'come with, with me, with you, together, hold my hand, hold your hand, not alone, friend',
          '"May I really?" said the dark. And it took up hardly any room at all. *He sniffs.* That was very kindly done.',
        ],
        [
          'There is nothing out there.',
          'nothing, nobody, no one',
          '"But that is what they say about me," said the dark. *He thinks about this for some time.*',
        ],
      ),
    ),
    tell(
      'So now they were two. They came to a river, and over the river there was a bridge, and on the bridge sat a toad, who wanted to be paid.',
    ),
    ask(
      '"One secret," said the toad, "or one sandwich." *He looks at you with great interest.* What did they give him?',
      pick(
        'And do you know, the toad was so pleased that he forgot to move. They had to climb over him.',
        [
          'A sandwich.',
          'sandwich, food, bread, cheese',
          'Cheese? *He swallows.* The toad ate it and cried, for it had been a long winter, and it was only November.',
        ],
        [
          'A secret.',
          'secret',
          '*He puts a paw over his ear, so as not to hear it.* The toad kept it in his cheek. It is still there.',
        ],
      ),
    ),
    tell(
      '*A knock on the skirting board.* "Mr. Barnaby! The whole forest is waiting for you to go to sleep!"',
      'That is Mrs. Thimble. Quick, where were we? The other side of the river.',
    ),
    tell(
      'On the other side there was a hill, and on top of the hill there was a hole in the sky, about so big. A moon would just fit through it. *He measures it with both paws.* And out of the hole hung a rope.',
    ),
    ask(
      'It was a very long rope, and our hero was very small. Should it climb up, or call?',
      pick(
        'It did that. And when that did not work, it sat down and cried a bit, and that did.',
        [
          'Climb up.',
          'climb, up, pull',
          'It climbed all night. The dark held the other end, and did not let go, not even to scratch.',
        ],
        [
          'Call.',
          'call, shout, yell, scream',
          '"MOON!" it called, as loud as anybody that size can. And from a long way up came a very small "What?"',
        ],
      ),
    ),
    tell(
      '*His eyes close.* And there... sat... the...',
      '*They open again.* The moon! It was sitting on the far side of the sky, with its feet in a pond, and it did not want to come back!',
    ),
    tell(
      '"They all sleep when I am on," the moon said. "I shine and shine, and nobody looks." *He has to blow his nose.* I never thought of that, you know. Not once.',
    ),
    ask(
      'Oh dear. What could one say to that? *He looks at you as if the whole winter depended on it.*',
      pick(
        'Our hero said just that. And the moon was quiet, and took one foot out of the pond.',
        [
          'I look at you.',
          'i look, i see, look at you, see you',
          '"Do you?" said the moon. "I do," said our hero, "I say good night to you. I was only saying it, when you were gone."',
        ],
        [
          'They sleep because you are there.',
          'because, sleep',
          'The moon went quite still. "You mean," it said, "that I am a night light?" And it had never been so proud.',
        ],
      ),
    ),
    tell(
      'So the moon came back. It had to go through the hole sideways, and that is why it is thin some nights. *He yawns, and the curtains lean in.* I have always... wondered... about that.',
    ),
    tell(
      'And the dark went home, and was not afraid any more. It had met somebody. It is quite different then, you know. It is the very same dark, but you have been introduced.',
    ),
    tell(
      show(
        picture('full-moon'),
        'Look out of the round window, little one. There it is. I think that it has seen us.',
      ),
    ),
    ask(
      'We have not said what became of our very small hero. Did it go home, or did it stay up there?',
      pick(
        '*He smiles with his eyes shut.* Yes. I would have... liked that too...',
        [
          'It went home.',
          'home, back',
          'Yes. *He sinks down into the chair.* With one good boot, and a pocket full of light. And there was soup. I am so glad... about the soup...',
        ],
        [
          'It stayed with the moon.',
          'stay*, moon',
          'Somebody has to tell it good night. *He has shut his eyes.* If you look closely... there is a little dot... with one boot...',
        ],
      ),
    ),
    tell(
      '*A very long breath. The fire, the moth and Mrs. Thimble all wait.*',
      '...I am still awake. I only wanted to hear if you would be quiet so nicely.',
    ),
    tell(
      '*Something soft snores, like a door in the wind. Then one eye opens, just a little.* {name}? Take the second blanket. And the jar with the ribbon. It says "for the one who told it".',
    ),
    tell(
      '*There is a paper pinned to his nightcap: "Back in March. If it is you, come in anyway. I like to dream about somebody."*',
    ),
  ],
  suggestions: [
    'What happens to our hero?',
    'Is there any honey?',
    'I like bedtime stories.',
    'Who is Mrs. Thimble?',
    '*I pull up the blanket.* "Go on."',
    'Why can you not sleep?',
  ],
  voice: {
    short: [
      'Was that you, or the fire? Write it down for me, little one.',
      'I have such furry ears. Only writing gets through. Will you try that?',
    ],
    long: [
      'What a cosy sound. I nearly went off! But I cannot make out spoken words. Write them for me?',
      'I put my good ear to it and heard only a sort of warm hum. In writing, perhaps?',
    ],
  },
  unasked: [
    '{name}? Are you awake? Good. I mean, oh dear.',
    'I have turned my pillow over. Now I miss the other side.',
    'Do you suppose that snow gets tired?',
  ],
};
