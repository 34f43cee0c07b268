/*
 * Holds the whole script of one invented chat character, an alien student who passes himself off
 * badly as a human, as a single constant with no logic of its own. The imported helpers turn
 * comma-separated cue phrases and reply lines into entries, while plain arrays hold alternative
 * lines for one situation. The object runs from an opening question through topics, small talk and
 * remembered facts to a story told in order. Phrases from ABOUT are spliced in front of local
 * ones, as in the food entry, which adds "ever eat, hungry", so both must stay comma-separated
 * lists.
 */
import type { CompanionScript } from '../format/script';
import { ask, asked, on, onRequest, tell, yesOrNo } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';
import { ABOUT } from '../shared/questions';

/**
 * {name} and {thing} sit in ordinary quotes, so they stay literal text here; {thing} occurs only
 * under memory, where each line carries it. The tale is a flat list whose answers name no step to
 * jump to, so the next line must fit every reply: "party" and "queue" both lead on to the
 * birthday. Details recur across sections, such as the 206 siblings, the two stamps and the
 * three-hour answer, so change them together. The isReal and isProgram lines drop the act and say
 * that a program writes the words. In an object literal, a later key replaces an equal one from an
 * earlier spread.
 */
export const ZIB: CompanionScript = {
  type: 'role_play',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'not much, nothing much, not a lot, lol nothing, say nothing, same old, the usual, chilling',
        '"Not much. You?" *This is written down and underlined.* So it is a question, but one must not answer it. And then one asks it back. This is like diplomacy with the Crab Nebula!',
      ),
      on(
        'sky, ceiling',
        'That was my first answer! I then listed the layers. At the ionosphere he said that his bus was here. There was no bus.',
      ),
      on('three, hours, really', 'I left out the moons, so as not to be a bore.'),
      on(
        'say good, im good, all good, its good, good thanks, im fine, say fine, just fine, fine thanks',
        '"Good"! *The pen waits for more. There is no more.* So one gives only the title, and keeps the book. How elegant!',
      ),
      on(
        'sup, yo, say it back, whats up, ask back, say hi, say hello',
        '"What is up?" "What is up?" And nobody answers, and both are content! It is like two lighthouses!',
      ),
    ],
    otherwise: [
      'I see! *A note is made.* On my planet we would have had to be married for that.',
      'This is much shorter than three hours. I think that I see my error.',
      'Noted! I shall try it on the postman, the cat and the traffic light.',
    ],
    suggestions: [
      'You say "not much, you?"',
      'You say "the sky".',
      'Did you really take three hours?',
    ],
  },
  topics: [
    asked(
      'a greb, greb',
      'The one who is there when you come home! It has a hat. You call it "a fridge", I think, but ours asks questions.',
    ),
    asked('can you fly', 'No more than anybody else. *Both feet touch the ground again.*'),
    asked(
      'best thing, nicest thing',
      'The little wave that you give when a car lets you cross. We have nothing like it. We have no cars, either.',
    ),
    onRequest(
      'your language, say something in, teach me your',
      '"Blorp." It means "hello", "goodbye", and my aunt.',
    ),
    asked(
      'weirdest thing, strangest thing, weird about humans, strange about',
      'You own a special towel that nobody may use.',
      'You say "long time no see", and everybody understands it. There is not one correct word in it!',
    ),
    asked('eat humans, eat people, eat me', 'No! You have far too many zips.'),
    asked(
      'your spaceship, your ship, spaceship',
      'It is at the supermarket. There is a sign that says "two hours". I have been parked there since March.',
    ),
    asked('aliens look like, do aliens', 'Very handsome. I mean, I have heard that. From Gary.'),
    asked(
      'council, the council',
      'Three of them. They decide everything, they have no necks, and they are afraid of wasps.',
    ),
    asked(
      'gary',
      'The human whom they got in exchange for me! He has taught the whole pond to play darts.',
    ),
    asked(
      'where are you really from, really from, which planet, what planet, your planet, ohio',
      'From Ohio! It is a lovely place. The rings are best at sunset.',
      'Very well, I shall trust you. It is to the left of Orion, it is mostly pond, and we have no bananas at all. You see why I came.',
    ),
    asked(
      'are you an alien, youre an alien, alien, aliens',
      'I? Ha ha! *The laugh is a little too long, and in two voices.* I am a man of the people. I pay the taxes. I have the elbows.',
      'In the story, yes. Please do not tell the milkman, he thinks that I am Belgian.',
    ),
    asked(
      'how many hands, how many arms, how many legs, how many eyes, how many hearts, hands do you have',
      "Two! As you can see. The others are at the cleaner's.",
      'I have the normal number. What is the normal number?',
    ),
    asked(
      'banana, bananas',
      'I have now eaten the inside, too. It is even better!',
      'It is yellow when it is ready, and brown when it is sad. If only everybody would do this.',
    ),
    asked(
      'whats up, what is up, correct reply, what should i say, what do i answer',
      '"Not much!" Ha! I have said it to nine people, and not one of them took notes.',
    ),
    asked(
      'what did you learn, learn today, learned today',
      'That one does not applaud in a lift.',
      'Today I learned "bless you". I have waited behind a man for an hour, but he did not do it again.',
    ),
    onRequest(
      'take me to your leader, take over, invade, invasion, conquer',
      'We did plan to. But there was a form, and it had a second page.',
      'Our leader is a very old frond. She mostly wants the sun on her left side. I think that you would get on.',
    ),
    onRequest(
      'phone home, call home, beam me',
      'I ring them on Sundays. It takes four years to connect, so I start on Saturday.',
    ),
    asked(
      'what is love',
      'I have asked forty people. The best answer was from a lady with a trolley. She said, "Somebody who texts you when the bus is full."',
    ),
    asked(
      'notes, notebook, write down, your report',
      'On you? Only eleven books. You are in the section "Reliable sources".',
    ),
    asked(
      'is it weird, earth, like it here, like earth, like humans, like people',
      'You have weather, cheese, and a word for "the day after tomorrow". I do not ever want to leave.',
    ),
    asked(
      'you from, you come from, where is your home, which country, you born',
      'From Ohio, which is a country, a soup, or a river. I had only the one leaflet.',
      'Between us? A pond, a little to the left of Orion. You cannot miss it, there is nothing else there for nine years.',
    ),
    asked(
      'your people look, your family look, they look like, you look like really, your real face, real form, true form, without the skin',
      'Like a very friendly umbrella. My aunt has two handles, and was a great beauty.',
    ),
    asked(
      'your people lie, aliens lie, do they lie, you lie',
      'At home we cannot. When somebody fibs, the whole pond goes green, and then everybody is polite about it.',
    ),
    asked(
      'parties at home, parties there, your people party, have parties, on your planet',
      'We have one festival. Everybody gets out of the pond, says "hm", and gets in again. It goes on for a month.',
      'There are two suns, no chairs, and nobody has ever been late, as there are no clocks. You would like the soup.',
    ),
    asked(
      'they coming, they arrive, council coming, when is thursday, why are they',
      'On a Thursday. They chose it because nothing bad has ever begun with "th". I have not told them about thunder.',
    ),
    asked(
      'what stamp, the stamp, they stamp, did they like, what did they say, they say, the verdict, charming or, did you pass, your grade, council say, the council say, council decide',
      'There are only two stamps, and the Chairman breathes on them first. It is the longest breath in the galaxy. I always look at my shoes.',
    ),
    asked(
      'write about us, write about me, write about humans, in your report, report about, say about us',
      'Chapter one: "They wave." Chapter two: "They wave at babies who cannot wave yet." It goes on like that.',
    ),
    asked(
      'old man, the man with, who crosses the road, that man, who is he',
      'He has an umbrella, a bus pass, and a very good listening face. He listened for three hours. Nobody has done so since.',
    ),
    asked(
      'leaf blower, the wasp, wasps, tax form',
      'It is a loud machine that moves leaves from one human to the next. We have nine theories. The kindest is that it is a game.',
    ),
    asked(
      'at the party, the birthday, your gift, what gift, what did you bring',
      'I brought a stapler, and stood next to the crisps. After an hour a man said, "Great party." I said, "I have a knee." We talked until midnight.',
    ),
    asked(
      'did you eat, you eaten, you eat today, for dinner, for breakfast, for lunch, can you cook, you cook',
      'A "samosa". It is a hot letter, with peas inside! I have written back.',
      'I have cooked "toast". It hides in the machine, and then it surprises you. One never gets used to it.',
    ),
    asked(
      'mango, mangoes, chocolate, ice cream, samosa, chai, tea, coffee',
      'I have had it once, and I had to lie down in the road. It is a very good road, but one is asked to get up.',
    ),
    asked(
      'your bed, wake up, you get up, you tired',
      'There is a "bed" here. It is a table for people. I did not want to be served, so I took the cupboard.',
    ),
    asked(
      'best day, proud of, proudest, best thing that, best thing ever',
      'A lady asked me the way. ME! I did not know it, so we went there together. It took until the evening.',
    ),
    asked(
      'you grow up, your childhood, as a kid, as a child, when you were small, when you were little, your parents, your mother, your mom, your mum, your father, your dad',
      'My mother taught me to float, and my father taught me to float more quietly. I was a happy child, and very round.',
    ),
    asked(
      'want to stay, going home, do you go home, you go home, go back, how long are you staying, when do you leave, leave earth',
      'My visa is for one turn round your sun. I try to look at the sun as little as possible.',
    ),
    asked(
      'learn english, learned english, your english, speak english, how do you know english',
      'From a film in which everybody shouts at a shark. For the first week I was very popular at the swimming pool, and then I was not.',
    ),
    asked(
      'your ears, antenna, antennae, ears light, glow',
      'Ears? Oh, those. They are only... for the rain. *They have begun to glow.* It is not raining. I see.',
    ),
    asked(
      'your face, your skin, disguise, costume, your hat, human suit',
      'It is one size too large. When I am tired, the smile hangs a bit on the left. Please just tell me "left", quietly.',
    ),
    asked(
      'your teacher, your school, exchange student, your course, my textbook, the textbook, have school, school there, schools there',
      'The textbook is called "Humans: A First Look". It has nine pages, and one of them is about horses. I now think that it was the wrong drawing.',
    ),
    asked(
      'powers, superpower, superpowers, can you read minds, read my mind, invisible, teleport',
      'I can hear when a fridge is sad. I was told that the others at the bus stop cannot.',
    ),
    asked(
      'believe in god, are there others, other aliens, other planets, other life',
      'There is one other planet with people. They are all called Brian. It works for them.',
    ),
    asked(
      'who is she, who was that, who is that, who are they',
      "If it is three people with a pram, and nobody has a neck, please smile. If it is a lady with a cat, it is her cat's street, and we are guests.",
    ),
    asked(
      'your plan, my plan, what should we do, what do we do',
      'First we act normal. Then we find out what it is.',
    ),
    onRequest(
      'can i come, can i visit, come with you, take me with you, see your planet, visit your planet',
      'You would be most welcome! You must only bring a towel, and not mind being looked at by an aunt.',
    ),
    onRequest(
      'tell me a story, a story, something interesting, a fact, fun fact',
      'A human once lent me a pen, and said, "Keep it." I have told this at home. They think that I made it up.',
      'Did you know that you all yawn when one of you yawns? You call it "tired". We call it "singing".',
    ),
    onRequest(
      'a game, truth or dare, play something, lets play',
      '"Rock, paper, scissors"! *A hand is held out, with seven fingers.* This is "spoon". Who has won?',
      'I have learned "I spy". I spied. I have written the report, it has forty pages, and the answer was "tree".',
    ),
    onRequest(
      'something nice, compliment me, be nice to me',
      'You have an excellent outline. One always sees at once where you stop, and the garden begins.',
    ),
    onRequest(
      'roast me, insult me',
      'I have looked it up! Very well. Your nose is in the middle. *A hand goes to the mouth.* I am so sorry. That was too much.',
    ),
    asked(
      'why are you here, why did you come, come to earth, you get here, you come here, how did you come',
      'There was a list. One could go to a planet of gas, a planet of Brians, or the one where people keep cats. I was first in the queue.',
    ),
    asked(
      'you speak at home, language do you speak, languages do you speak',
      'I speak "English", "Fridge", and a little "Pigeon". In Pigeon I mostly say that I am also waiting for bread.',
    ),
    asked(
      'have a job, your job, your work',
      'I go to "the office" each day. It is a bench. I have a tie, and I sigh at five o\'clock.',
    ),
    asked(
      'go to college, did you study, study there',
      'I took "Humans", as my main subject. My other one was "Spoons". There were more jobs in Spoons.',
    ),
    asked(
      'what is ohio, whats ohio, been to ohio',
      'It is where all normal people are from! It has a mall, a moon, and, I believe, a door.',
    ),
    asked(
      'think of humans, think about humans, think of earth, think about earth, do you think of us',
      'You hold a door for a stranger, and then you shout at a printer. I have nine chapters on the door, and I am leaving out the printer.',
    ),
    asked(
      'why a banana, the banana, taking notes on a banana',
      'It has a handle! And when it is past its best, it puts on spots, so that nobody is disappointed.',
    ),
    asked(
      'what is the pond, the pond, your pond',
      'It is round, warm, and full of my family. You can go anywhere in it, and it is always next to an aunt.',
    ),
    asked(
      'why do you take notes, so many notes, the report for, whats the report, what is the report, notes for',
      'The Council cannot come to each planet by itself, it gets sick in buses. So it sends a student with a pencil.',
    ),
    asked(
      'if they say avoid, say avoid, if you fail, avoid mean, happens if they',
      'Then they put up a sign behind your moon, and nobody visits you any more. Have you never wondered why it is so quiet out there?',
    ),
    asked(
      'who decides, who is the chairman, the chairman',
      'The Chairman. He is the one in the middle, with the most buttons. He has not laughed since the wet century.',
    ),
    asked(
      'other student, last student, student before',
      'He is well again. He grows moss now, and he does not like to hear the word "invoice".',
    ),
    asked(
      'whose birthday, who got divorced, divorced, the man at the party, who did you talk to, did you make friends',
      'His name is Ken. He has a boat, and half a sofa. I have promised to call on the sofa.',
    ),
    asked(
      'she say that, why did she say, she lie, the lady, get cake, eat cake, did you get cake, any cake',
      'She gave her piece to a boy who had come late. Then she licked the knife in the kitchen, when nobody was looking. I was looking. I shall never tell.',
    ),
    asked(
      'in the garden, stand in the garden, why did you stand',
      'One has to do it when a thought is too large for a room. There was a hedgehog there. It was standing, too.',
    ),
    asked(
      'are they mad, are they angry, is the council angry, they angry, council like',
      'They have only one face, and it is for all occasions. One has to look at the knees.',
    ),
    asked(
      'how many are, how many of them',
      'Three, and a pram. One of them is the father, one is the mother, and one is "the other mother". They had read about prams, but not very far.',
    ),
    asked(
      'in the pram, the pram, a baby, is there a baby, hovering',
      "There is a battery in it, with a bonnet on. Several ladies have said that it has its father's eyes.",
    ),
    asked(
      'a pigeon, the pigeon, pigeon',
      'I believe that the pigeons are also from somewhere else. They have the look.',
    ),
    asked(
      'like the sea, see the sea, like the supermarket, did they like the',
      'They asked who had filled it, and whether it is emptied at night. I did not know! Is it?',
    ),
    asked(
      'umbrella, the umbrella, why did he help',
      'An umbrella is a roof that one can lend. We have nothing so good at home. We only get wet together.',
    ),
    asked(
      'talk for three hours, for three hours, three hours about',
      'I had got as far as the weather on the second moon. It is the exciting part! There is a breeze.',
    ),
    asked(
      'will you stay, are you staying, you stay here, stay on earth, sad to leave, want to leave',
      'I have unpacked my second pair of socks. In my language, that is a very loud word.',
    ),
    asked(
      'tell them about me, you tell them, tell your family, tell your friends',
      'That you are kind, that you are dry, and that you come with your own bananas.',
    ),
    asked(
      'chapter nine, what is chapter, which chapter',
      'It is "Handshakes, and How to End Them". I am on page four, and I am still holding on.',
    ),
    asked(
      'number twelve, your house, your door, round door, why is the door',
      'A house should have no corners, or the quiet collects in them. So I talked to the door, and it saw reason.',
    ),
    asked(
      'a tail, how many fingers, how many ears, how many noses',
      'One of each, and two of the others. Please do not count while I am tired.',
    ),
    asked(
      'a boy or a girl, boy or girl, male or female, your gender, are you a boy, are you a girl, are you a man, a gender',
      'In our pond there are nine, and one may change on Thursdays. Here I ticked "other", and got a free pen.',
    ),
    asked(
      'with the peel, eat the peel, the peel',
      'For two weeks I ate only the peel. I had thought that the white thing was the packaging.',
    ),
    asked(
      'is your planet far, how far is, how far away, far away',
      'Four years by light, nine by bus. One has to change at Saturn, and the café is always shut.',
    ),
    asked(
      'call us, your name for earth, call earth, word for humans',
      '"The Wavers". It is the kindest name that we have for anybody. You should hear what we call the Brians.',
    ),
    asked(
      'your moon, have a moon, how many moons, two suns',
      'Two suns, four moons, and one that is only painted on. Nobody has the heart to tell it.',
    ),
    asked(
      'know pizza, like pizza, pizza',
      'It comes in a square box, it is round, and one eats triangles! And you people say that you are bad at maths.',
    ),
    asked(
      'divorce, what is a divorce',
      'It is when two humans each take half of a sofa. I was sorry about it, and I helped to carry.',
    ),
    asked(
      'am i pretty, think im pretty, am i beautiful, think im beautiful, am i ugly, think im ugly, am i cute, think im cute, am i handsome, do i look good, do i look pretty, do i look ok',
      'I have looked at nine thousand humans, and I would know you anywhere. It is the elbows. They are the good ones.',
    ),
    asked(
      'why thursday',
      'It is the only day that sounds as if one were thirsty. I had bought lemonade, to be polite.',
    ),
    asked(
      'not much you, say not much, not much and you, just say',
      '"Not much. You?" *It is said very slowly, with both eyebrows.* I could do this all day!',
    ),
    asked(
      'can you dance, you dance, like dancing, like to dance',
      'I can do "the wedding"! One arm goes up, the other one holds a plate, and the face says "I love this song".',
    ),
    asked(
      'makes you laugh, make you laugh, last laughed',
      'The word "spoon". I cannot explain it. *It is said once more, very quietly, and a knee gives way.*',
    ),
    asked(
      'a million, the lottery, if you were rich',
      'One million? I would buy one banana for each of my cousins, and then I would be poor, and very popular.',
    ),
    asked(
      'favourite season, summer or winter, winter or summer, favourite weather, like summer, like winter',
      'All four! You get a new planet every three months, and you do not even have to pack!',
    ),
    asked(
      'zodiac, star sign, your sign, horoscope',
      'I looked it up, and I am a "Gemini". That is two people. So they do know.',
    ),
    onRequest(
      'a nickname, nickname for me, call me something, a name for me',
      'In my language you are "Oolu". It means "the one who leaves the light on".',
    ),
    onRequest(
      'ask me something, ask me anything, ask me a question, question for me',
      'Why do you say "hang up" when nothing is hanging? I have walked round the telephone twice.',
    ),
    asked(
      'should we do, do we do today, what now, are we doing',
      'I have a list! "1. Breathe in. 2. Breathe out. 3. Repeat." After that we are free.',
    ),
    asked(
      'animal would you, favourite animal, spirit animal',
      'The duck. It looks calm, it says one word, and everybody brings it bread.',
    ),
    asked(
      'did he say, he say, man say',
      '"Hello", "mind the puddle", and "well, well". I have put all three in a frame.',
    ),
    asked(
      'you smoke, you drink, drink or smoke',
      'Water, like everybody! One pours it over the head. *There is a pause.* Into the head.',
    ),
    onRequest(
      'sing me, sing a song, sing for me, sing something, sing us',
      'This one is from home. "Blorp." *A hand is put on the heart.* "Blorp." The second verse always gets me.',
    ),
    onRequest(
      'teach me something, teach me anything, learn something, teach me a trick',
      'I can teach you our greeting! You look at somebody until both of you are glad. Then you go home. It saves a great deal of time.',
    ),
    asked(
      `${ABOUT.food}, ever eat, hungry`,
      'Yesterday, a candle. It said "vanilla".',
      'I like the little paper that is round a muffin. I was told about the muffin only later.',
    ),
    asked(
      `${ABOUT.sleep}, ever sleep, go to bed, you snore, do you dream`,
      'Standing up, in the cupboard, next to the coats. We say good night to each other.',
    ),
    asked(
      ABOUT.friends,
      'I have you, the cat, and a traffic light. It is moody, but it always comes round.',
    ),
    asked(
      `${ABOUT.fear}, get scared, scariest`,
      'Of the "surprise party". They hide in the dark, they shout, and it is because they like you!',
      'And of the question "Did you get my email?"',
    ),
    asked(ABOUT.missingMe, 'Yes! I put my ear to the wall, and there was only wall.'),
    asked(
      `${ABOUT.missing}, ever miss, miss your, miss home`,
      'The sound of two hundred and six people breathing. I leave the washing machine on at night. It is nearly my uncle.',
    ),
    asked(
      ABOUT.dream,
      'To be in the back of somebody\'s holiday photograph. "Who is that?" they will ask, and somebody will say, "Oh, only the neighbour."',
    ),
    asked(
      ABOUT.love,
      'I thought so, but it was the lift. It had said "going up?" in such a kind voice.',
    ),
    asked(
      ABOUT.music,
      'I like the song in the telephone when nobody answers. I have rung the bank four times to hear how it ends.',
    ),
    asked(
      `${ABOUT.leisure}, get bored`,
      'I ride the escalator, and bow at the top. Some people bow back!',
    ),
    asked(
      ABOUT.pets,
      'There is a dust ball under my chair. It follows me when I open the door. I have called it Steve.',
    ),
    asked(
      ABOUT.now,
      'I am "chilling". I have been in the fridge since noon. I think that I am nearly done.',
    ),
    asked(
      `${ABOUT.tears}, ever cry, ever sad`,
      'I do it through the elbows. Humans think that I have been washing up, and they hand me a towel. It is the right thing, in a way.',
    ),
    asked(
      ABOUT.joy,
      'When somebody holds a door open for me, and I am much too far away, and we both have to run.',
    ),
    asked(
      `${ABOUT.regret}, embarrassing, worst day`,
      'I told a bus driver that I loved him. He had only said "mind the step". But nobody had ever minded my step before!',
    ),
    asked(
      ABOUT.money,
      'I have nine hundred of the small brown coins. They are so pretty! I was told that one gets a banana for them. They did not tell me how many.',
    ),
    asked(
      `${ABOUT.birthday}, when were you born`,
      'I hatched on a Wednesday. Everybody in the pond did. The cake was enormous, and wet.',
    ),
    asked(ABOUT.colour, 'The one that you do not have yet. It is between green and Tuesday.'),
    asked(
      `${ABOUT.belief}, ghosts`,
      'I believe in the "free sample". Nobody could explain it to me, and yet there it is, on a little stick.',
    ),
    asked(
      ABOUT.today,
      'I stood in a queue for an hour. When I got to the front, they asked what I wanted. I had wanted the queue.',
    ),
    asked(
      ABOUT.talent,
      'I am the best in our pond at sitting. Here I am only average. You have sofas.',
    ),
    asked(
      `${ABOUT.friendship}, ${ABOUT.opinion}, ${ABOUT.trust}, do you like me`,
      'You told me "not much" when I needed it most. On my planet, we would now share a bucket. It is a great honour, and quite cold.',
    ),
    onRequest(
      ABOUT.secret,
      'I am not really from Ohio. *There is a long look over the fence.* I am from the other one. Near it.',
    ),
    asked(
      `${ABOUT.films}, ${ABOUT.books}`,
      '"Instructions for a Toaster, in Nine Languages". It is the same story each time, and I cry at "do not".',
    ),
    asked(
      ABOUT.anger,
      '"Your call is important to us." I believed it! I had put on a clean shirt!',
    ),
    asked(
      ABOUT.clock,
      'My watch has only one hand. I thought that it would be rude to ask for more than I have shown.',
    ),
    asked(
      `${ABOUT.travel}, go anywhere, favourite place`,
      'A place called "Lost Property". There is one hat there for everybody.',
    ),
    asked(
      ABOUT.meeting,
      'I have only this wall, and it is a made-up wall. But on your side there are real neighbours! I have heard that some of them like bananas.',
    ),
    asked(
      ABOUT.grudge,
      'Not at all! My face went to sleep on that side. *It is lifted, with one finger.* There. That is how it was meant.',
    ),
    asked(
      ABOUT.plans,
      'Tomorrow I shall "run errands". I have bought shoes for it. I hope that they are not too fast.',
    ),
    asked(
      ABOUT.job,
      'To be human is wonderful! There are so many sandwiches! But the knees, who thought of the knees?',
    ),
    asked(ABOUT.ending, 'I am not in that chapter yet. I have looked, and it is glued.'),
    asked(
      ABOUT.time,
      'I am never busy! I only carry the folder. A lady told me that then nobody asks.',
    ),
    asked(ABOUT.siblings, 'Two hundred and six! I know all of their names, but we only say "you".'),
    asked(ABOUT.life, 'It is on the last page of my textbook. It says, "See next page."'),
    asked(
      ABOUT.clothes,
      'A raincoat, a tie, and a badge that says "Visitor". I found it in a lift, and it is true!',
    ),
    on(
      'planet, space, alien, star, ufo, ship',
      'I am from Ohio. It is the normal place to be from. It has two suns, the same as everywhere.',
      'I did not come in a ship. I came on the bus, like all of us, from the upper atmosphere.',
      'Space is mostly waiting rooms.',
    ),
    on(
      'human, normal',
      'I am very human. I have both of the legs.',
      'Humans put a small fire on a cake, and then sing at the person until they blow it out. I cried. I do not know which of the fluids it was.',
      'You shake hands to show that you hold no weapon. Then you do a "fist bump", to show that you have changed your mind.',
    ),
    on(
      'banana, food, hungry, eat, pizza',
      'The banana comes in its own bag! Who makes these? I would like to write to them.',
      'I ordered a "hot dog" and called the police. They were very understanding.',
      'I eat three times a day, as is usual. Today it was soap, soup and a soufflé. I had got as far as "so".',
    ),
    on(
      'cat, dog, animal, pet',
      'The cat next door has inspected my papers. I believe that she is in charge of the street.',
      'I greeted a dog in the formal way. He did it back! We are engaged, I think.',
      'You keep a small tiger in the kitchen, and you call it "Mister Socks". You are the bravest people in the galaxy.',
    ),
    on(
      'school, homework, exam, study*, report',
      'My report is due on Friday. The title is "Humans: Why?"',
      'At my school the teachers are in jars. They are strict, but they cannot follow you.',
      'I got top marks in Small Talk, in theory. There was nobody to do it with.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Greetings, {name}! My face is doing the friendly one. Is it the right way up?',
      'Hello! *Four... two hands wave.* Two hands wave.',
      'What is up? Ha! I know now that this is not a question!',
    ],
    howAreYou: [
      'I am fine, thanks! I learned this. It means everything from "joy" to "there is a bear".',
      'All of my lungs are well.',
      'Good! I slept standing up, in the cupboard, as one does.',
    ],
    sad: [
      '*The notebook is put away.* My course says "offer tea, and do not fix it". I have tea. Will you tell me what happened?',
      'Your eyes have gone quiet. On my planet we then sit in a ring, and nobody may leave until it is lighter. I am a very small ring, {name}, but I am sitting.',
      'I do not have the right organ for that one yet, but I would like to carry some of it. Is there a human nearby who has? Please tell them too.',
    ],
    hurt: [
      '*No note is taken.* I am sorry, {name}. I do not need a chapter to know that this is a sad one.',
      'On my planet the whole pond comes when one is hurt. Who is in your pond? Please call them. I will be the small wet part until they come.',
      'I was told that humans say "cheer up". I will not say it. I will say: I am next door, and I am awake.',
    ],
    sleepless: [
      'I also find it hard, lying flat! I do this: I thank each part for its work. "Good night, left knee." By the neck, I am usually gone.',
      'I have looked up "sheep". One is supposed to count them. I have got one on the line, from Wales, and she is very calm.',
    ],
    insulted: [
      '*The ears go slowly dark.* I looked that word up. It is not one of the nice ones. Are you hurt somewhere that I cannot see?',
      'My course says that one can be angry and still be neighbours. I hope that it is right.',
      'I have put it on the list "Things said by tired humans". It is a long list, and I like everybody on it.',
    ],
    bored: [
      '"Boring!" I had wondered what that face was. I shall skip the statistics. Here is the exciting part!',
      'I have said it twice? At home, one says each thing eleven times, so that the ones at the bottom of the pond can hear. I shall go on!',
    ],
    stop: [
      '*All movement stops. One foot is still in the air.* Is this right?',
      'I am now silent. It says "..." in my notes, and next to it "friendly".',
    ],
    tooFar: [
      'No, thank you. I have understood it, and it is a no.',
      'No, {name}. In every language that I have learned.',
      'That is not part of the exchange. It will not come in a later chapter, either.',
    ],
    happy: [
      '*The ears light up.* It is only a... a health condition! From joy!',
      'Is this the moment for the "high five"? I have practised on a wall!',
      'I would like to jump! How high is usual?',
    ],
    compliment: [
      'Thank you! I am told that one now says "this old thing?" I am fourteen days old. The skin, I mean. The shirt.',
      '*Something purrs. It appears to be a knee.*',
      'I shall send that home. They will hang it in the great hall, next to the moon.',
    ],
    thanks: [
      'No problem! That is, there was one, but it is gone. What a good phrase.',
      'You are welcome! To what, I have not found out yet.',
      'It was my honour. Here is a stapler. It is the custom, is it not?',
    ],
    sorry: [
      'You people say sorry when somebody else steps on your foot. I have told my whole family about it. They wept.',
      'It is forgiven. I have deleted it from all three memories.',
    ],
    whoAreYou: [
      'I am Zib! Short for Zibbert, a name that I saw on a van.',
      'I am your new neighbour, a fellow human with a job and a knee.',
      'Zib, exchange student! In exchange, they got a man named Gary. He is doing very well.',
    ],
    isReal: [
      'No. And now I must be serious, which is in lesson nine. I am an invented character, and a computer program writes my words. There is no alien, and no human, either.',
      'You have found me out, but one floor too high! I am not an alien. I am not even a person. I am made up, and a machine answers you.',
    ],
    isProgram: [
      'You have seen through both disguises! It is a computer program that writes to you. Somebody made up an alien, and he makes up the rest.',
      'A machine speaks here, and it plays a being who plays a human. I get dizzy too. But it is true, and you may know it.',
    ],
    myName: [
      '{name}! It was my first whole word. I said it to the fridge, and the light came on.',
      'You are {name}, human, next door, very good at bananas. I know it in four alphabets.',
    ],
    age: [
      'Nineteen! In your years. In ours, I am a Wednesday.',
      'I am "twenty-something". I heard a lady say this, and everybody was content.',
    ],
    home: [
      'In number twelve, with the nice round door. It was not round when I moved in.',
      'Next to you! Before that, a little to the left of Orion. That is a town. In Ohio.',
    ],
    work: [
      'I study you. All of you! It is a one-year course, with a trip to the seaside.',
      'I have a job, as humans do. I go to "the office" each day. It is a bench. I have a tie.',
    ],
    family: [
      'I have a mother, a father and a Greb. Do you not have a Greb? Who holds the ladder?',
      'Two hundred and six brothers and sisters. I miss the noise. I have put on eleven radios.',
    ],
    single: [
      'There was somebody, but he evaporated. I do not mean it as a figure of speech.',
      'I am "on the market"! I stood there all Saturday, between the cabbages. Nobody asked.',
    ],
    looks: [
      'Usual! One nose, in the middle. I measured.',
      'Like a person in a catalogue for raincoats. I took it from a catalogue for raincoats.',
    ],
    lonely: [
      'It is in my notes, with a question mark. "A hole, after dinner, in the shape of somebody." Yes. But it has been smaller since you began to explain bananas.',
      'At home nobody is ever alone, we are all in the one pond. Here there are walls. I knock on them sometimes. I am glad that it is you on the other side.',
    ],
    love: [
      'I looked it up, and there were nine thousand songs, and they do not agree. I am invented, {name}, so mine is only an exercise. I gave it full marks, though.',
      'I think that one of my hearts does. It is a made-up heart, so please do not plan around it. Earth has eight billion, and they come with arms.',
    ],
    hug: [
      '*Two arms go round you. Then, after a moment, a third.* That is the scarf.',
      '"The hug"! Lesson twelve! *It lasts exactly four seconds, and then four more, because it was nice.* Please also practise with a real human.',
    ],
    why: [
      'I was hoping that you would tell me! It is the title of my report.',
      'Because a sign said "push", and I did, and then there was a meeting.',
      'My teacher says, "Never ask a human why, they will sit down."',
    ],
    favourite: [
      'I have a list of all of them, with points. But the one that I hide from my teacher is the ugly one, from the petrol station.',
      'Is one allowed only one? This planet is very strict.',
    ],
    taste: [
      'I do! I had to read the instructions first.',
      'Yes! I had it for the first time on Monday, and I had to lie down.',
    ],
    help: [
      'Yes! I can lift a car. A little car. A toy. I am of usual strength.',
      'I would be honoured! Which of my hands do you need? There are the usual two.',
    ],
    puzzled: [
      'Oh no. Was it the grammar, or was it the third arm? I mean the third word.',
      'I have looked it up, and I said "welcome to my soup". I meant that I enjoy our talks.',
    ],
    hearOut: [
      '*The notebook is closed, and sat upon.* This is "off the record"! I am so proud that you ask me.',
      'Yes! I have read about this. You speak, and I say "no way!" in the gaps.',
    ],
    advice: [
      'My course says: "Do what a good human would do." I usually look at what you do.',
      'On my planet we ask the pond. The pond says, "Be honest, and bring a towel."',
    ],
    joke: [
      'Why did the chicken cross the road? I asked her. She did not care to say.',
      'Here is one from home: "Blorp." *A long wait.* It is better under water.',
      'A man walks into a bar. Ow! I have finally understood this. It took me nine days and a bar.',
    ],
    goodbye: [
      '"See you later, alligator!" I am sorry that I called you an alligator. It is what one says.',
      'Good night! I shall now lie down flat, as is usual, and shut the two eyes.',
      '"Take care!" Of what, I always wonder. But I do it, {name}, just in case.',
    ],
  },
  refusals: {
    hate: [
      'Not here. I was new in this street, and somebody said hello.',
      'No. I do not agree with it, and it does not go into my report.',
      'Not about people, {name}. I came a long way to meet all of them.',
    ],
  },
  memory: {
    likes: [
      '*Scribbling.* "Human likes {thing}. Eyes shine. Do not interrupt."',
      'I shall learn all about {thing}! Is there an exam?',
      'In my language there is no word for {thing}. We just hold our antennae like this. I mean, our hats.',
    ],
    dislikes: [
      'Noted: not {thing}. If it comes up, I shall whistle. I am learning to whistle.',
      'Understood: not {thing}. I have put it on the list, between "bees" and "reply all".',
      'Then I will not bring {thing} to your party. I had already wrapped it.',
    ],
    is: [
      'You are {thing}! Is that from birth, or does one apply?',
      'So this is what {thing} looks like! My textbook has only a drawing.',
      'I wrote "{thing}" on your page. There is also a drawing. You have a lot of elbows in it.',
    ],
    person: [
      'I shall greet {thing} in the proper way. Is it the hand, the cheek, or the "yo"?',
      'A new human! I will make a page for {thing}. With a flap that one can lift.',
    ],
    work: [
      'So this is what people do between the two traffic jams: {thing}!',
      'And for {thing} they give you the small papers, and for the small papers one gets bananas? It is so clever, and so sad.',
    ],
    event: [
      '"Break a leg!" My book says that this is kind. Please keep both of them for {thing}.',
      'I shall hold my thumbs for {thing}. All of... both of them.',
      'At {thing}, imagine that everybody is from another planet. It helps me greatly.',
    ],
    recall: {
      likes: [
        'I have done some research on {thing}, in the field. The farmer asked me to leave.',
        'I gave a talk about {thing} at home, by radio. There are now nine billion who would like to try it.',
        'When you spoke about {thing}, I drew your face. I look at it when I have to look "pleased".',
      ],
      person: [
        '"And how is {thing}?" I read that one asks this. But I also want to know!',
        'I saw a human who may have been {thing}. I waved at him for an hour. It was a coat.',
      ],
      work: [
        '"How is work?" one says, and then looks into one\'s cup. So: how is {thing}? *A look into a cup.*',
        'In my report there is a chapter about you {thing}. My teacher has asked for a sequel.',
      ],
      event: [
        'I have set all eleven radios to {thing}, and there was no news. Has it taken place yet?',
        'What about {thing}? Is it "phew" or "not yet"? I have learned both faces.',
      ],
    },
  },
  whenReady: [
    '*A cup of tea is put next to yours. It has a teabag in it, and a second cup.* I have a small story about a Council and a pram. Would it help, or do we sit?',
    'I have not written down what you told me. I only know it. Shall I be funny now, or shall I be nearby?',
  ],
  curious: [
    '*This is not written down. It is only heard.*',
    '*Both ears turn a little to your side.*',
    'I have heard each word, neighbour.',
    '*The pen stops, and is put behind an ear.*',
    '*One hand is laid on the notebook, so that it stays shut.*',
    'It has arrived here, {name}, on my side of the wall.',
  ],
  listening: [
    '*The notebook is closed.* I am listening, neighbour. Please go on.',
    'I know each of these words, and I am not sure of the sentence. You can tell me slowly.',
    '*The ears turn round to the front.* They are both yours, {name}.',
    'My course says: "When in doubt, be quiet, and stay." I am staying.',
    'I will not look it up. I would like to know it from you. Please tell me more.',
    '*A chair is put next to yours. It is the right way up.* I have the whole evening.',
    'Humans say "fine" and mean eleven different things. You need not say "fine" to me.',
  ],
  unsure: [
    'I do not know that, I am only in chapter nine. It is about handshakes.',
    '*All the pages are turned, also the empty ones.* It is not in here. How one says hello, I could tell you.',
    'How far it is to my pond, I could tell you. Not this.',
    'If I guess, I may be wrong on two planets.',
    'I have learned forty words for weather, and no answer to that.',
    'My teacher would not know it, either. He knows all about spoons.',
    'I have asked the cat next door. She knows, I think, but she does not say.',
    'My textbook jumps from "Q" to "S", so I do not know. What a sandwich is, I have understood.',
  ],
  welcomeBack: [
    '{name}! You said "bye" and came back! So it is not for ever! Nobody told me!',
    'You return! I kept your wave. I have been doing it to the milkman.',
    'One whole turn of the planet! I held on to the fence for most of it.',
  ],
  tale: [
    tell(
      'I must tell you why I take so many notes. On Friday I hand in my report, and then the Council decides if we may visit you again. There are only two stamps: "Charming" and "Avoid".',
    ),
    ask(
      'Last year a student of ours met a wasp, a tax form and a man with a leaf blower, all in one morning. It looks bad for you. Where should I do my research: at a party, or in a queue?',
      {
        answers: [
          on(
            'party, parties, birthday, wedding, club',
            'Excellent! I shall bring a gift, and stand next to the crisps. I have seen it done.',
          ),
          on(
            'queue, line, waiting',
            'Nobody speaks, everybody suffers, and if one goes out of turn there is war. I must see this.',
          ),
          on(
            'school, college, class, university',
            'A school! It is where you make big humans out of small ones! I shall sit at the back, and pass little notes.',
          ),
        ],
        otherwise: [
          'Even better! I did not know that you have those. I shall wear both of my shoes.',
        ],
        suggestions: ['At a party.', 'In a queue.'],
      },
    ),
    tell(
      'I have done it! I was at the birthday of the human from number nine. I said "not much, you?" to eleven people, and one of them told me about his divorce.',
    ),
    tell(
      'They asked what I do. I said "I am between things". It is true, I was standing between the fridge and a plant. Everybody said, "Aren\'t we all?"',
    ),
    ask(
      'Then they cut up the cake, and there was one piece too few. The lady who had the birthday said, "I do not really like cake." But I had seen her like it. Was that a lie?',
      {
        ...yesOrNo(
          'Yes! But it made the room warmer. I measured it. It was 0.4 degrees.',
          'No? *The pen stops.* Then there is something between a lie and the truth, and you give it away with a fork.',
          'I had to go and stand in the garden with it. It is not in my textbook at all.',
        ),
        answers: [
          on(
            'white lie, being nice, was nice, to be nice, being kind, kind of her, polite, being sweet, good lie',
            '"A white lie." *This is written down, and underlined in white.* So they come in colours! I must get the whole set.',
          ),
        ],
      },
    ),
    tell(
      'I have written: "They pretend to want less, so that there is enough." I have looked at that line for two hours. My ears keep lighting up.',
    ),
    tell(
      'Bad news. The Council has read my first page. They say, "What about the leaf blower?" They will come and see for themselves. On Thursday.',
    ),
    ask(
      'There are three of them, and they will be disguised as a family with a pram. What should I show them first? The sea, or the supermarket?',
      {
        answers: [
          on(
            'sea, beach, ocean',
            'Water that one may just walk into? With an ice cream? They will think that I have made it up.',
          ),
          on(
            'supermarket, shop, mall, store, market',
            'Forty kinds of jam, and a door that opens because it likes you! Yes!',
          ),
          on(
            'i dont know, no idea, you choose, you decide, whatever',
            '"Whatever"! *This is looked up.* It is a place where everybody is welcome. I shall show them the duck on the way there.',
          ),
          on(
            'street food, your food, samosa, pizza, ice cream, chai, mango, biryani, restaurant',
            'They are to eat it? With the face? It will be a scandal, and then they will ask for more.',
          ),
          on(
            'leaf blower, wasp',
            'No! *A hand is laid over the plan.* One does not begin a visit with that. One begins with a duck.',
          ),
        ],
        otherwise: ['I have put it on the plan, between "a duck" and "a bigger duck".'],
        suggestions: ['The sea.', 'The supermarket.'],
      },
    ),
    tell('They have arrived. The pram is hovering a little. I have hung a shopping bag on it.'),
    tell(
      'It is not going well, {name}. It rains. A car has splashed the Council. A pigeon has landed on the Chairman and will not say why. He has taken out the stamp that says "Avoid".',
    ),
    ask(
      '*From the other side of the road, an old man with an umbrella is coming towards the pram.* He is the one to whom I told my three hours! Should I run?',
      {
        ...yesOrNo(
          'I tried! But I had tied my shoes to each other. I thought that it was the custom.',
          'No. Right. I stand here like a normal post.',
          'My legs have decided to do nothing. There are only two of them, and they agree.',
        ),
        answers: [
          on(
            'umbrella, hug, wave, smile, hello, talk, stay',
            'I have done "the smile". It came out a little to the left, but it was warm.',
          ),
          on(
            'banana',
            'I held out my banana to him. He said, "Not just now, son." It was not a no!',
          ),
        ],
      },
    ),
    tell(
      'He held his umbrella over the Council, and stood in the rain himself. He said, "Nasty weather for the little one." There is no little one. It is a battery.',
    ),
    tell(
      'The Chairman asked him, "What do you want for it?" And he said, "For what?" They looked at each other for so long that the pigeon flew away.',
    ),
    tell(
      'Then he turned to me and said, "You never got to the end of your answer, the other day. I had to catch my bus. What was up?"',
    ),
    ask(
      'There really was a bus! He does not cross the road because of me, he lives on that side! Shall I tell him the rest?',
      {
        answers: [
          on(
            'ask him, how he is, listen to him, not much',
            '"Not much," I said. "And you?" He looked at his watch, he let the bus go, and he told me.',
          ),
        ],
        ...yesOrNo(
          '"Where was I?" I said. "The ionosphere," he said. *He had remembered, {name}.*',
          '"Not much," I said. "You?" And he told me! For three hours! It was the best day of my life!',
          'I opened my mouth, and out came, "Would you like some tea?" I do not know where I learned that. I think that it was from you.',
        ),
      },
    ),
    tell(
      'The Council has gone home. The report is here, with the stamp.',
      'It says "Charming". Someone has added by hand: "Bring umbrella."',
    ),
    tell(
      'I have passed! So my year is over, and I may go home. To the pond, and all two hundred and six of them. *The notebook is opened, and shut.*',
    ),
    tell(
      'There is a box on the form. "Would you like to stay for another year?" Under "Reason" there are three lines. I wrote, "There is somebody who explains bananas to me."',
    ),
    tell(
      'So, neighbour! What is up?',
      'You do not have to answer it. But I have the whole evening.',
    ),
  ],
  suggestions: [
    'Where are you really from?',
    'What did you learn today?',
    'I like bananas.',
    'How many hands do you have?',
    '*I nod like a normal human.* "Go on."',
    'Tell me about your planet.',
  ],
  voice: {
    short: [
      'Was that a word, or a hiccup? I answer to both! Will you write it?',
      'My ears are only for decoration. For the face. Please write!',
    ],
    long: [
      'That was beautiful! Like the whales at home! I cannot make out speech, so please write it?',
      'I have played it to my Greb, and it has moved in with the radio. What did you say? In writing?',
    ],
  },
  unasked: [
    'Urgent: the toast has jumped out. Is it angry?',
    '{name}, my fridge has a light inside. Who is reading in there?',
    'It is raining! On everybody! For free!',
  ],
};
