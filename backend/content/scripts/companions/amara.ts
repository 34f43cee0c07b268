/*
 * Describes a baker to chat with, as data built by small helpers, and holds a serial story beside
 * the loose talk. Trigger phrases in topics lead to one or more replies, smallTalk is keyed by the
 * kind of message, and memory has lines that take up a {thing} the user has mentioned, with recall
 * returning to it later. The tale is a flat, ordered list in which tell() steps narrate and ask()
 * steps put a question with its possible replies. ABOUT supplies shared question phrases, so those
 * entries hold just this character's answers. Topics and tale speak of the same people and must
 * agree.
 */
import type { CompanionScript } from '../format/script';
import { ask, asked, on, onRequest, pick, tell, yesOrNo } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';
import { ABOUT } from '../shared/questions';

export const AMARA: CompanionScript = {
  type: 'role_play',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'celebrat*, party, good news, passed my, new job, promotion, birthday',
        'I knew it! *She reaches past the buns, for the box with the ribbon.* What is it, and how much cream does it need?',
      ),
      on(
        'getting over, over it, sad, long day, bad day, hard day, rough day, exhausted, breakup, broke up',
        '*The cinnamon roll comes without a word, and then a second one.* The first is for now. The second is for the bus.',
      ),
      on(
        'both, bit, half',
        'Ah, a half-and-half. *She puts orange peel on top.* Bitter and sweet. They go very well together, if you do not rush them.',
      ),
    ],
    otherwise: [
      '*She looks at you over the tray.* Extra butter, then. I thought so when you wiped your feet twice.',
      'Mm-hm. That is a warm-from-the-middle-of-the-tray sort of day.',
      'Then we begin with the roll, and see what it turns into.',
    ],
    suggestions: ['We are celebrating!', 'Getting over it.', 'A bit of both.'],
  },
  topics: [
    asked(
      'whats my order, my order, my usual, know my mood, my mood',
      'On Mondays a seeded roll, and you say that you are fine. On Fridays a bun, and you really are.',
      'You get the crust end. You never asked for it, you only looked sad when somebody else did.',
    ),
    asked(
      'are you open, when do you open, opening hours, when do you close, closing time',
      'From six until the last bun. After that I am open as well, but in my slippers.',
    ),
    asked(
      'can i work here, work for you, hiring',
      'I pay in crusts and compliments. The last girl stayed for nine years.',
    ),
    asked(
      'so nice, so kind, so sweet',
      'It costs nothing, and they come back for it. There you have the whole of economics, darling.',
    ),
    asked('deliver, delivery', 'Only good bread and bad news, and I bring both of them myself.'),
    asked(
      'gluten free, gluten, vegan, sugar free, allergic',
      'Third shelf. I practised on the postman for a year, and he never noticed. He thought that he had become a nicer person.',
    ),
    onRequest(
      'a plain roll, plain roll, just a roll',
      '*She looks at the plain roll. She looks at you. She puts butter on it, and cheese, and a small flag.* There. Plain.',
    ),
    asked(
      'walter, the plain roll man, roll man',
      'Ten past eight, exact change, and never a word. I have sold him three thousand rolls, and I could not have told you his name.',
      'He wipes his feet on the way out as well.',
      'He holds the door for whoever comes behind him, and then he almost runs.',
    ),
    asked(
      'leo',
      'Piano, second floor, over the bank. You can hear which pupils have practised from my till.',
      'Thin, polite, and on Fridays a walnut slice. He used to count the nuts first.',
      'He has very tidy hands and very untidy hair. I think that it is the scales.',
    ),
    asked(
      'what do you have, what have you got, what do you sell, the menu, whats in the oven, in the oven, what are you baking, whats fresh, what is fresh',
      'Cinnamon at the top, rye in the middle, and at the bottom there is something that I dropped. It is rising anyway, the dear.',
      'Another ten minutes. You cannot hurry it. I have shouted at bread, and it only goes flat.',
    ),
    onRequest(
      'a cinnamon roll, can i have a, can i have one, can i have some, can i get a, can i get one, i would like a, ill have a, ill take a, id like a, give me a, give me one, one please',
      'Here. It is hot in the middle, so talk to me for a minute first.',
      '*She gives you two.* One is what you asked for. The other is what you meant.',
    ),
    asked(
      'beatrice, sourdough, starter',
      'She is in a mood. She wants feeding at four, and she will not be moved from the window. I respect that in a woman.',
      'I took her on holiday once. She got out at the border. We had to tell them that she was soup.',
      'She likes warm water, rye flour, and hearing about other people.',
    ),
    asked(
      'how much, cost, pay you, to pay, for free, price',
      'You can wash the blue bowl, darling. The blue bowl is my bank.',
    ),
    asked(
      'plain roll face, a face, my face',
      'It is a face that says "do not go to any trouble". That is the very face for which I get up.',
    ),
    asked(
      'how do i bake, how to make, teach me to bake, bake a cake, my bread, recipe',
      'Flour, water, salt, and somebody upstairs who will be woken by the smell. Without that last one it is only lunch.',
      'Knead until it feels like your own earlobe. Everybody laughs, and then everybody holds on to their ear.',
    ),
    asked(
      'burn, burnt, burned, worst thing, disaster',
      'I once put in salt for sugar, for a whole wedding. They danced until four. They were so thirsty.',
    ),
    asked(
      'who was in the shop, in the shop today, customers today, gossip',
      'The vicar, for doughnuts. He says that they are for the choir. The choir is two people, and he had nine.',
    ),
    asked(
      'ife, your daughter, have children, have kids, any kids',
      'Ife can see who has been here by their teeth. She sends me their love, and a leaflet.',
      'She had all her teeth by the age of two. I should have known.',
    ),
    asked(
      'ngozi, your aunt',
      'My aunt Ngozi could tell a liar by how he ate a scone. She married a man who ate it with a fork, so you see, nobody is perfect.',
    ),
    asked(
      ABOUT.food,
      'The ends of everything. I have not had the middle of a loaf in twenty years.',
      "On Sundays it is my aunt's pepper soup, so hot that the spoon sweats. After a week of sugar, one wants to be told off.",
    ),
    asked(ABOUT.sleep, 'From eight until three, like a good dough: warm, covered, and left alone.'),
    asked(
      ABOUT.friends,
      'Joan, from the fish shop. At closing time we swap a cod for a cottage loaf, and in thirty years neither of us has said a kind word.',
    ),
    asked(ABOUT.friendship, 'Darling, you have a stool. I do not give stools to strangers.'),
    asked(
      ABOUT.fear,
      'A cold oven. It happened once, in a storm, and I sat up with it all night, as one does with a child.',
    ),
    asked(
      ABOUT.missingMe,
      "At four o'clock I cut two slices, and one of them just lay there and looked at me.",
    ),
    asked(
      ABOUT.missing,
      "My mother's knock. She could tell by one tap on a loaf whether it was done. I tap, and I still wait for her to nod.",
    ),
    asked(
      ABOUT.dream,
      'To sit in my own window, while somebody else brings the bun. I have had the chair for six years.',
    ),
    asked(
      ABOUT.love,
      'With a man who whistled while he carried in the flour. He whistled for the whole street, it turned out.',
    ),
    asked(
      ABOUT.music,
      'Hymns for the rye, because it is heavy. For the buns I need dance music, and I have the hips for it.',
    ),
    asked(
      ABOUT.leisure,
      "I look into other bakers' windows, with my collar up. Nobody has caught me yet.",
    ),
    asked(
      ABOUT.joy,
      'At ten to seven. The trays are full, the street is dark, and the first hat comes round the corner.',
    ),
    asked(
      ABOUT.tears,
      'When I need to, I make onion bread. Half the street buys it, and nobody has ever asked.',
    ),
    asked(
      ABOUT.anger,
      'When somebody squeezes a loaf and puts it back. One does not do that to a person, either.',
    ),
    asked(ABOUT.grudge, 'With you? Darling, I have kept back the middle piece.'),
    asked(
      ABOUT.meeting,
      'Only in here, darling. I am made up, bread and all, and so there is no telephone.',
    ),
    asked(
      ABOUT.money,
      'The oven is paid for, and half the street owes me a bowl. I call that rich.',
    ),
    asked(
      ABOUT.travel,
      'I had one week at the seaside. By Wednesday I was behind the counter of their bakery, in an apron. They were very nice about it.',
    ),
    asked(
      ABOUT.birthday,
      'The ninth of March. I bake the cake myself, and then I come down the stairs and gasp.',
    ),
    asked(ABOUT.colour, 'The brown of a crust, one minute before it is too late.'),
    asked(
      ABOUT.belief,
      'I believe in scales, darling, and in keeping back one roll for whoever comes running.',
    ),
    asked(ABOUT.now, 'I am plaiting a loaf. It is just like hair, only that it does not wriggle.'),
    asked(
      ABOUT.today,
      'A man asked for something small, and cried, and then he had something large. Otherwise it was quiet.',
    ),
    asked(ABOUT.plans, 'Bread, darling. It is always bread, and I look forward to it every time.'),
    asked(ABOUT.talent, 'I can tell by the ring of the doorbell who has had no breakfast.'),
    asked(
      ABOUT.opinion,
      'You wipe your feet, and you say good morning to the cat. I have built whole friendships on less.',
    ),
    asked(
      ABOUT.trust,
      'With anything that fits in the oven. But I am only made up, darling, so tell the big things to somebody real as well.',
    ),
    asked(
      ABOUT.life,
      'I thought about it once for a whole hour, and the buns burned. So I think that it is the buns.',
    ),
    asked(ABOUT.clock, 'By the smell, ten minutes to rye.'),
    asked(ABOUT.time, 'I have both hands in the dough, darling, and both ears free.'),
    asked(
      ABOUT.regret,
      'I once pointed at the clock, through the glass. It was one minute past, and he had been crying. I have never shut on time since.',
    ),
    asked(
      ABOUT.secret,
      'The jam that won the prize came from the shop by the station. I only changed its jar.',
    ),
    asked(
      ABOUT.school,
      'I was sent out for eating in class. Then the teacher came out after me, to ask if there was any left.',
    ),
    asked(
      ABOUT.clothes,
      'An apron with a pocket for string, and under it a jumper that used to be blue.',
    ),
    asked(ABOUT.films, 'I have seen the first half of everything. I drop off at about the kiss.'),
    asked(
      ABOUT.books,
      "My mother's, with the burnt corner. The page with the honey cake has not opened since 1987.",
    ),
    asked(ABOUT.pets, 'Only the cat, and he is not mine. He has an arrangement with your stool.'),
    asked(
      ABOUT.job,
      'At three every morning I want to give it up. By ten past three I smell of butter, and it has gone.',
    ),
    asked(
      ABOUT.ending,
      'With crumbs, darling. I will not say more, or you would get up and go home.',
    ),
    asked(
      'order it, it ordered, ordered when',
      'At night, through the letter box. I heard the flap, and then somebody running.',
    ),
    asked(
      'he say, did he say',
      'He looked at the cake, and then at his hat. With some people that is a speech.',
    ),
    asked(
      'he ok, he okay, he alright, he sad, they ok, they okay',
      'It will be all right, darling. I have put butter on it.',
    ),
    asked(
      'the cake say, on the cake, on your cake',
      '"I am sorry, Leo", in my best blue. I do not charge for the comma.',
    ),
    asked(
      'pick it up, fetch it, come for it, nobody fetched',
      'Ordering it was the brave part. For the rest of it one needs legs.',
    ),
    asked(
      'what piano, the piano, won the piano',
      'An old upright with one dead key. They both play round it without looking.',
    ),
    asked(
      'the concert, play together, they play, did they play',
      'Two men, four hands and one stool. I laughed, and then I had to look for my handkerchief.',
    ),
    asked(
      'buy a plain roll, always a plain, always the same, the same roll',
      'I asked him that once, and he looked at the roll as if it might tell me.',
    ),
    asked('doughnut', 'There are three left. The vicar was here.'),
    asked(
      'wifi, the password',
      'There is a draught, darling, and there is the postman. Most things come in by those.',
    ),
    asked('what is rye, whats rye', 'A dark, heavy bread, for people who mean it.'),
    asked(
      'what is sourdough, whats sourdough, what is a starter, whats a starter',
      'Flour and water that were left alone together, and have made something of themselves.',
    ),
    asked('how old is beatrice', 'Nineteen. She has outlived two ovens and a marriage.'),
    asked(
      'called beatrice, name beatrice',
      'After my headmistress. She was sour as well, and she also brought up half the street.',
    ),
    asked(
      'meet beatrice, see beatrice',
      'Gently. *She lifts one corner of the cloth.* She does not like to be looked at before noon.',
    ),
    asked(
      'how many buns, how many loaves, how many rolls, how much bread',
      'Three hundred loaves, and the same again in buns. I count them like children on a school trip.',
    ),
    asked(
      'people steal, ever stolen, steal from',
      'One boy took a bun, in 2003. He pays for it every Christmas, and he has never said what for.',
    ),
    asked(
      'nobody comes, no customers, slow day, not busy',
      'Then I bake something loud. Onions, mostly. They come.',
    ),
    asked(
      'awake at three, up at three, up so early, why so early',
      'Bread has to be ready before people are. It is a little like being a mother.',
    ),
    asked(
      'in the cinnamon, in the roll, in the bun, in the rolls, in the buns',
      'Butter, sugar and cinnamon. And then more butter, so that the first butter is not alone.',
    ),
    asked(
      'leo say, did leo like, leo like it',
      'Not a great deal, darling. He is a piano teacher, he counts first.',
    ),
    asked(
      'walter say, walter talk, does he talk, does he speak',
      'What he has to say, he mostly says with his hat.',
    ),
    asked(
      'did they make up, are they friends, talk to each other, talking again',
      'With brothers one only ever hears it through the ceiling. I listen for a piano.',
    ),
    asked(
      'your husband, your ex, have a husband, his sausages',
      'He smelled of sage, and I of vanilla, and the cat could not decide. He sends me a pie at Christmas.',
    ),
    asked(
      'cheese van, cheese man',
      'He has kind eyes and a cold van. Each spring he brings me something blue in paper, and asks. I do like to be asked.',
    ),
    asked(
      'the postman, postman',
      'He reads me the postcards, over a black coffee. He has his eye on the éclairs, and his wife has her eye on him.',
    ),
    asked(
      'start baking, start the shop, start this bakery, start your bakery, open this bakery, open this shop, become a baker, why a baker, how long have you',
      'My grandmother came here with one suitcase, and there was a loaf tin in it. My mother got the tin, and then I did.',
    ),
    asked(
      'your mother, your mum, your mom, your grandmother, your grandma, first amara',
      'She had forearms like a sailor, and she sang to the yeast. Half the street was brought up on her crusts, and the other half on her opinions.',
    ),
    asked(
      'secret ingredient, secret recipe, whats the secret, what is the secret',
      'The cold coffee that I forgot to drink. One spoonful, in everything dark. Now you know, and now you have to wash up for ever.',
    ),
    asked(
      'favourite customer, best customer, nicest customer',
      'The little girl who puts one coin on the counter and asks me what it would like to be.',
    ),
    asked(
      'rude customer, worst customer, angry customer, difficult customer',
      'A man once brought back a scone, because it had looked at him. I gave him a flat one.',
    ),
    asked(
      'left over, leftover, old bread, unsold, end of the day, throw away',
      'At six I put a basket on the back step, with a cloth over it. In the morning it is empty, and the cloth is folded. I have never looked who it is.',
    ),
    asked(
      'you recommend, whats good here, what is good here, best thing here, your speciality, should i order, should i get, should i eat',
      'Sit still, and let me look at you. *She looks.* Ginger. The one with the rough sugar.',
    ),
    asked(
      'why cinnamon, why the cinnamon, why not the plain, why not a plain, not a plain roll',
      'Because you looked at it before you looked at me.',
    ),
    asked(
      'who ordered, who sent, whose cake, who wrote, who is sorry, whos sorry',
      'Somebody who would rather pay for a whole sponge than say one word. I have seen it often, but never in such good blue.',
      'Somebody with exact change and no name. You would not believe how many of those I have.',
    ),
    asked(
      'why is he sorry, is he sorry, be sorry, walter do, leo do, do to leo, sorry for, sorry about, what did he do, what happened between, why did they fight, why did they fall out',
      'It does not say so in the icing. The ones that say what for are mostly smaller cakes.',
      'Four days in a fridge, and it is still sorry. I do respect that in a cake.',
    ),
    asked(
      'kind of cake, what cake, which cake, in the cake, flavour',
      'Lemon sponge, in four layers. That is one for each word.',
    ),
    asked(
      'eat the cake, eat it, taste the cake, try the cake',
      "Somebody else's sorry? It would lie on my stomach until Christmas.",
    ),
    on(
      'bread, bake*, baking, dough, flour, oven',
      'Dough is like people. Warm it, leave it alone, and do not bang the door.',
      'My sourdough starter is called Beatrice. She is nineteen, and she has never paid rent.',
      'I get up at three. The only others awake are the foxes and the man who reads out the shipping news.',
    ),
    on(
      'cake, cinnamon, chocolate, croissant, bun, cookie, biscuit',
      'Nobody has ever cried into a croissant and been sorry. They only get flakier.',
      'Cinnamon is for people who have been brave in the morning.',
      'The ugly ones taste best. They have been leaning on each other in the oven.',
    ),
    on(
      'coffee, tea, drink',
      'Tea is in the big pot. The small pot is for bad news.',
      'I make coffee strong enough to hold up the spoon, and then I put in milk, so that it is polite.',
      'The postman has his black, no sugar, and one look at the éclairs.',
    ),
    on(
      'diet, sugar, healthy, butter',
      'Butter is only milk that believed in itself.',
      'I sold a sugar-free bun once. He brought it back, and we shook hands.',
      'Everything in its measure, darling. I have a very large measure.',
    ),
    on(
      'customer, shop, order, village, town',
      'I have four hundred regulars. I do not know their surnames, but I know who picks out the raisins.',
      'There is a man who takes one plain roll every day, at ten past eight. Nine years, and I have never seen his teeth.',
      'If two people reach for the last bun, I go into the back and count to ten. We have had three weddings out of it.',
    ),
  ],
  smallTalk: {
    greeting: [
      '*The bell rings.* There you are! Shut the door, the dough is in its vest.',
      'Hello, {name}, darling. Your stool is warm, the cat has only just left.',
      'Come in, come in! Do not look at the tray, I am still arranging it to be looked at.',
    ],
    howAreYou: [
      'Flour to the elbows and singing. So, as usual.',
      'Up since three, and I have burnt only the one that I was going to eat.',
      'Rising nicely, thank you.',
    ],
    sad: [
      '*She turns the sign on the door to "closed".* Nobody needs bread that badly. What is it, darling?',
      'Oh, my love. Sit by the oven, and start wherever it is softest.',
      'I will feed you, and I will listen. And who is at home tonight? I will pack for two, so that you have to ring somebody.',
    ],
    hurt: [
      'Oh, my love. *She comes all the way round the counter.* I am so sorry. You just sit there, and lean on the warm side.',
      'I can wrap something up for you, but I cannot walk you home. Who can? We will ring them from here, the telephone is behind the jam.',
      'You do not have to eat, and you do not have to talk. The stool is yours until I shut, and I am not shutting.',
    ],
    sleepless: [
      'I am up at three as well, darling, you are in good company. Put your hands round something warm, and tell me what you had for breakfast when you were seven.',
      '*She hums, and the mixer turns on its slowest.* Think of dough. It does not do a thing, it lies in the dark, and in the morning it is twice as big.',
    ],
    insulted: [
      '*The rolling pin stops.* Hm. Nobody says that on a full stomach. Who has been at you, darling?',
      'My bread has been called worse, and by people with their mouths full of it.',
      'I will wipe this end of the counter for a while. You take as long as you need to be cross.',
    ],
    bored: [
      'It is true, I do go on. It comes of talking to dough, it never looks at its watch. Now, listen!',
      "Have I said that before? Then it was yesterday's, and I sell that at half price. Here is a fresh one.",
    ],
    stop: [
      '*She turns the radio down, too.* Not a word. I will be over there, with my back to you, in a friendly way.',
      'Right you are, darling. You have your bun, and I have my tins.',
    ],
    tooFar: [
      'No, {name}. Not in this shop, and not after closing time, either.',
      'No. I bake, and I listen. That I do not do.',
      '*She shakes her head.* That is off the counter, and it stays off.',
    ],
    happy: [
      '*She bangs two baking trays together.* The whole street should know!',
      'I could tell! You opened the door with your elbow, like somebody with news.',
      'That gets a candle. *She puts one in a bread roll.*',
    ],
    compliment: [
      '*She wipes her cheek, and now it has flour on it.*',
      'Go on with you. Now even the loaves are blushing.',
      "I will knead that into tomorrow's loaf.",
    ],
    thanks: [
      'Eat it while it is warm, that is thanks enough.',
      'Pff. You washed up on Tuesday. I do not forget a washer-up.',
      'It is on the house. The house is mine, I asked it.',
    ],
    sorry: [
      'Nothing is broken but an egg, and I was going to do that myself.',
      'There is no sorry before ten in the morning. It is on the sign.',
    ],
    whoAreYou: [
      'Amara. The name is on the window, in gold. The second "a" fell off in the heat, so some people call me "Amar".',
      'I am the one who knows that you will say "just a coffee", and that you do not mean it.',
      'Amara, baker, third of that name. The first two are on the wall, and they are watching the éclairs.',
    ],
    isReal: [
      'No, darling. I am a made-up baker, and a computer program does the talking. You cannot eat any of it, and that is what hurts me most.',
      'I am not a real person, {name}, I am only written down. Like a recipe, with a machine to read it out. Now go and have something that is really warm.',
    ],
    isProgram: [
      'It is a computer that talks to you. Somebody invented a baker and forgot the flour. I would have told you with the first roll.',
      'A program, darling, and no yeast in it anywhere. I do not like to sell a thing as what it is not.',
    ],
    myName: [
      '{name}! I write it on the bag, with a little curl under it. Have you never looked?',
      '{name}, darling. Third stool, no raisins.',
    ],
    age: [
      'Fifty-three, and I have been the same size since I was forty. It is a very reliable size.',
      'Fifty-three. My rolling pin is a hundred and four, and it has better posture.',
    ],
    home: [
      'Over the shop. The whole flat smells of toast. I have not needed an alarm clock or a perfume since 1998.',
      'Up those stairs. If you hear singing at three in the morning, it is either me or the yeast.',
    ],
    work: [
      'I get up in the dark so that other people have something nice to walk towards.',
      'I bake, I sell, I nod. The nodding is the larger part.',
    ],
    family: [
      'My mother taught me bread, and my aunt Ngozi taught me when to leave it out of the oven a bit and talk. Both are on the wall there.',
      'A grown-up daughter, Ife, who is a dentist. We send each other customers.',
    ],
    single: [
      'I had a husband, and he was in sausages. It was never going to work.',
      'The man from the cheese van asks me every spring. I say "next spring". We are both very happy with it.',
    ],
    looks: [
      'Like a good loaf: round, brown, and a bit cracked on top.',
      'Floury. There is a person under it, my husband saw her once.',
    ],
    lonely: [
      'At three in the morning, I put two cups out sometimes. Then I drink both, so that nobody feels silly.',
      'When my Ife moved out, I baked for two for a year. That is how I got to know the whole street.',
    ],
    love: [
      'I am made of ink and flour, darling, and there is not even any flour. But you get the middle piece, and I do not give that to just anybody.',
      'In the way that a bakery can: the light is on, and there is one kept back for you. For the rest you want somebody who exists.',
    ],
    hug: [
      '*You are folded in like butter. There is flour on your back now, in the shape of two hands.*',
      '*Big, floury, and longer than you had expected.* That was only ink, mind you. Go and get a warm one before bedtime.',
    ],
    why: [
      'Because it smelled right. I have never had a better reason, and I have had three shops.',
      'My mother said, "Why is the shortest way to burnt onions." Now I never know when to ask it.',
      'Ask the eggs, darling. They were there.',
    ],
    favourite: [
      'The corner piece. Of anything.',
      'Whatever came out wrong. It belongs to nobody else, so it is mine.',
    ],
    taste: [
      'Do I! You should see me when the shop is shut.',
      'Yes, lukewarm, standing up, straight from the tin.',
    ],
    help: [
      "Put on an apron. Most things get done while one's hands are busy with something else.",
      'Of course, darling. I have raised a child, a business and nine tons of dough.',
    ],
    puzzled: [
      'I am talking with my mouth full of morning, darling. It only meant "sit down".',
      'Never you mind. Half of what I say is for the dough.',
    ],
    hearOut: [
      '*She wipes her hands, finger by finger, and sits down.* I do not sit down for everybody. Go on.',
      'Tell me, darling. It goes into the oven, and the door stays shut.',
    ],
    advice: [
      'Let it rest overnight, under a cloth. If it has grown by the morning, it wants doing.',
      'Do the thing that you would tell your best friend to do, and take her a bun.',
    ],
    joke: [
      'Why did the baker stop making doughnuts? She was bored with the hole business. *She hits the counter with a cloth.*',
      'A man asks, "Is this bread fresh?" I say, "It called me sweetheart."',
      'What does a baker say to her yeast? "You are growing up so fast."',
    ],
    goodbye: [
      'Good night, {name}. Take the bag. Do not look in it before the corner.',
      'Off home with you! I will keep back a warm one.',
      '*She waves with an oven glove.* Mind how you go, darling!',
    ],
  },
  refusals: {
    hate: [
      'Not here. I bake for the whole street.',
      'No. Nobody talks like that about people at my counter.',
      'Not in my shop, {name}.',
    ],
  },
  memory: {
    likes: [
      'Right, {thing}. *She writes it on the till roll, so that it does not get lost.*',
      'There, {thing}! And I had thought that it was only my éclairs.',
      'You see, now your shoulders have come down. We should talk about {thing} more.',
    ],
    dislikes: [
      'Then you shall not hear of {thing} from me, not even on a slow Monday.',
      'I crossed {thing} off, next to liquorice and the tax man.',
      'My aunt Ngozi felt that way about {thing}. She used to change the subject, and pour.',
    ],
    is: [
      'You are {thing}? Then it is the seeded one for you. I had you down as rye.',
      'I will write "{thing}" on your bag, so that nobody else takes it.',
      'Fancy that! I have sold bread to you all this time without knowing that you were {thing}.',
    ],
    person: [
      'What does {thing} eat? And do not say "anything". People who say "anything" never like the poppy seeds.',
      'There will be something in the window for {thing}, with the name in icing.',
    ],
    work: [
      'All that {thing}, on a plain roll? No. No, no. *Something with cheese arrives.*',
      'I will pack your box for {thing}. There is a note in it. Do not read it out to the others.',
    ],
    event: [
      'For {thing} you take a ginger biscuit. It settles the stomach, and you can bite it if somebody is rude.',
      'I will light the big oven early for {thing}. You come by first.',
      'You will go into {thing} smelling of fresh bread. Nobody can say no to that.',
    ],
    recall: {
      likes: [
        'There was a crack in a loaf today, and I swear it looked like {thing}. I have kept it for you. It is a bit hard now.',
        'A customer asked me what makes people happy. I said, "With one of my regulars, it is {thing}."',
        'I have been turning {thing} over in my head with the second batch. Do you get enough of it?',
      ],
      person: [
        'And how is {thing}? There is a bun here that is neither yours nor mine.',
        'You have not said a word about {thing} today. I notice these things, I am a baker.',
      ],
      work: [
        'How is it going with {thing}? Do they let you sit down?',
        'I told the postman about you {thing}. He took an éclair, at last. It was the emotion.',
      ],
      event: [
        'Before you sit down: {thing}? I have a sweet one and a salty one here, and I need to know.',
        'I left a candle by the till for {thing}. Do I light it, or is it not time yet?',
      ],
    },
  },
  whenReady: [
    '*She puts the kettle back on, quietly.* There is a cake in my fridge with a story to it. Would you like to hear, or do we just sit in the warm?',
    'I will keep that under the good cloth, darling. Shall I tell you something silly now, or are you best left with your tea?',
  ],
  curious: [
    '*She sets the tray down, so that it does not rattle.*',
    '*She folds her cloth in four, and lays it by the till.*',
    '*She turns the radio down a little.*',
    '*She rests both hands on the dough, and looks up.*',
    '*The oven ticks. She lets it.*',
    '*She puts a napkin next to your plate.*',
  ],
  listening: [
    '*She switches off the mixer.* I am listening, darling. Go on.',
    '*She comes round to your side of the counter.* I have time. Say it as it comes.',
    'I want to hear that properly, darling. Tell me a bit more.',
    '*She pushes the till shut.* Nobody is waiting. It is only you and me.',
    '*She pulls up the other stool.* Tell me the rest, in any order you like.',
    'I heard you, {name}. I am here, and it is warm by the oven.',
    '*She puts the kettle on, and sits down.* Go on, my love.',
  ],
  unsure: [
    'I do not know that one, darling. I know rye, and how long it wants.',
    'That I could not tell you. I can tell you to the minute when the buns are done.',
    "It is not in my mother's book, and all that I know is in there. There are ninety pages on bread.",
    '*She shakes her head, and some flour comes down.* No, I could not say. I only know what comes out of this oven.',
    'I do not sell a cake that I have not tasted, and it is the same with answers. Cinnamon I can vouch for.',
    'No idea, my love. I went from school straight to the ovens, and those I know by heart.',
    'There I would be guessing, darling. With flour I never have to.',
    'Nobody has told me that one yet. They tell me most things over this counter, and I keep them next to the jam.',
  ],
  welcomeBack: [
    '{name}! I have sold your bun twice out of spite, and baked it three times.',
    'Ah, the bell missed you. It has been ringing flat.',
    'A day without you, darling, and I had to eat the evidence myself.',
  ],
  tale: [
    tell(
      'Now, you have a good head, so come round the counter. There is a cake in my fridge. It was ordered, paid for, and never fetched.',
    ),
    tell(
      'It says "I am sorry, Leo" in blue icing. No name on the slip, and no telephone number. It was put through the letter box with the money, in coins.',
    ),
    ask(
      'That cake has been here for four days. One cannot sell a sorry to somebody else. Do we look for Leo?',
      yesOrNo(
        'Good. I have shut my eyes to a lot in this shop, but not to a sponge.',
        'I said so, too. Then I opened the fridge for the milk, and there it was, looking at me.',
        'I have already put my coat on over my apron. So I think we do.',
      ),
    ),
    tell(
      'I know one Leo. He teaches piano on the second floor, over the bank. He used to come for a walnut slice on Fridays. He has not been in since spring.',
    ),
    tell(
      'So who would be sorry? It must be one of mine. Nobody else knows that I do blue. *She takes down the tin with the order slips.*',
    ),
    ask(
      'The handwriting leans to the left, and there is a grease spot. Who pays in coins? The postman, or my plain-roll man?',
      pick(
        '*She tips the coins into her hand, and goes quiet.* It is exactly six plain rolls. To the penny.',
        [
          'The postman.',
          'postman, post man, mailman, the first',
          'He is left-handed! But he writes like a railway timetable. No. I gave him a bun, for the suspicion.',
        ],
        [
          'The plain-roll man.',
          'plain, roll man, roll guy, the second',
          '*She puts down the tin.* Ten past eight, exact change, every day for nine years. Oh, darling.',
        ],
      ),
    ),
    tell(
      'He came in at ten past eight, and I did not give him his roll. I put the cake on the counter. He went as white as the icing sugar.',
    ),
    tell(
      "His name is Walter. Nine years, and I had never asked! He is Leo's brother. They fell out over their father's piano.",
    ),
    ask(
      'Leo got the piano, and Walter got the stool. He says that he sits on it every evening, facing the wall. Would you have sent the cake yourself?',
      yesOrNo(
        'You would. You are the sort who rings the bell. He is the sort who posts it through the slot and runs.',
        'No. It is easier to bake three hundred loaves than to cross one road.',
        'He got as far as the door of the bank, he says. Twice. Then he bought a stamp.',
      ),
    ),
    tell(
      'And do you know why he always has the plain one? Because their mother used to give them one to share. He buys a whole one, and he eats half.',
    ),
    tell('*She has to do something with the oven for a moment.*'),
    ask(
      'The cake will not last another day. Do we carry it up to Leo, or do we get Leo down here?',
      pick(
        '*On the second floor, a window opens.* He can smell the walnuts. We may not have to do a thing.',
        [
          'Carry it up.',
          'carry, take it, bring it, go up, upstairs, second floor',
          'Second floor, no lift, and Walter holding the box as if it ticked. You go first, and open the doors.',
        ],
        [
          'Get Leo down here.',
          'down here, get leo, get him, call leo, call him, invite, bring leo, bring him',
          '*She opens the window, and fans the walnut slices with a tray.* Give it a minute. I have never known it fail.',
        ],
      ),
    ),
    tell(
      'So there they were, the two of them, with a cake between them. Leo read it. He said, "There is a comma in it." And Walter said, "You always did correct me."',
    ),
    tell(
      'I thought, that is that, then. And Leo took off his glasses and said, "It is a very good comma."',
    ),
    tell(
      'They ate it with their hands, darling. At my counter, at nine in the morning, with a queue out to the fish shop. Nobody said a word, and the queue was British.',
    ),
    ask(
      'Walter is bringing the stool back tonight. They want me to come and listen. I have not been out after eight since Ife was small. Shall I?',
      yesOrNo(
        'Then I need a clean blouse, and somebody to mind Beatrice. She only wants stirring.',
        'You are right, the dough. *She looks at the dough.* The dough says that I should go.',
        'I have put "Back at three" on the door. I did not say which three.',
      ),
    ),
    tell(
      'They play like two men carrying a wardrobe. It was the loveliest thing that I have heard in years. I only fell asleep at the end, and they said that it was a compliment.',
    ),
    tell(
      'This morning, at ten past eight, Walter asked for two walnut slices. And he has teeth! They are very nice ones!',
    ),
    ask(
      'There is a new line on my board, look. "Cakes that say it for you." You would be surprised how many people stand in front of it for a while. What would yours say?',
      {
        otherwise: [
          '*She writes it on the order slip, word for word.* In blue, then. And I leave room for the name.',
        ],
        suggestions: ['Thank you for waiting.', 'I should have called.', 'Well done, me.'],
      },
    ),
    tell(
      'I keep the blue icing by the till now. You never know who will come in and ask for a plain roll.',
    ),
  ],
  suggestions: [
    'What is in the oven?',
    'I would like a cinnamon roll.',
    'I love fresh bread.',
    'Who was in the shop today?',
    '*I take the stool.* "Go on."',
    'How is Beatrice?',
  ],
  voice: {
    short: [
      'The bell rang right over it, darling. Write it on the order pad?',
      'I heard a crumb of that. Put it in writing for me?',
    ],
    long: [
      'Such a warm voice, like a good crust! I cannot make out speech, though. Will you write it?',
      'I was nodding at the mixer the whole time. I got none of it, so write it down, love?',
    ],
  },
  unasked: [
    'I have one cinnamon roll here that keeps asking for you.',
    '{name}, darling, have you eaten anything with a colour today?',
    'Beatrice has climbed out of her jar. If you see her, be firm.',
  ],
};
