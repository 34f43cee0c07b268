import type { CompanionScript } from '../format/script';
import { ask, asked, on, pick, tell, yesOrNo } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';

export const ZIB: CompanionScript = {
  type: 'role_play',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'not much',
        '"Not much. You?" *This is written down and underlined.* So it is a question, but one must not answer it. And then one asks it back. This is like diplomacy with the Crab Nebula!',
      ),
      on(
        'sky, ceiling',
        'That was my first answer! I then listed the layers. At the ionosphere he said that his bus was here. There was no bus.',
      ),
      on('three, hours, really', 'I left out the moons, so as not to be a bore.'),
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
    asked(
      'how do you sleep, do you sleep, do you dream',
      'Standing up, in the cupboard, next to the coats. We say good night to each other.',
    ),
    asked(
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
    asked(
      'take me to your leader, take over, invade, invasion, conquer',
      'We did plan to. But there was a form, and it had a second page.',
      'Our leader is a very old frond. She mostly wants the sun on her left side. I think that you would get on.',
    ),
    asked(
      'phone home, call home, beam me',
      'I ring them on Sundays. It takes four years to connect, so I start on Saturday.',
    ),
    asked(
      'what do you eat, favourite food, hungry',
      'Yesterday, a candle. It said "vanilla".',
      'I like the little paper that is round a muffin. I was told about the muffin only later.',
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
    on(
      'planet, space, alien, star, ufo, ship, home',
      'I am from Ohio. It is the normal place to be from. It has two suns, the same as everywhere.',
      'I did not come in a ship. I came on the bus, like all of us, from the upper atmosphere.',
      'Space is mostly waiting rooms.',
    ),
    on(
      'human, people, person, normal',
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
    'And how are you now, neighbour?',
    'Is it always so on your side of the wall?',
    'And what came next?',
  ],
  listening: [
    '*The notebook is closed.* What happened, neighbour?',
    'I know each of these words, and I am not sure of the sentence. How are you, in your own words?',
    '*The ears turn round to the front.* Are you well, as humans say?',
    'My course says: "When in doubt, do not smile." I am in doubt. What would a human ask you now?',
    'I will not look it up. I would like to know it from you. How do you feel about it yourself?',
    'Humans say "fine" and mean eleven different things. How is your day, really?',
    'Is it from today, or is it older than my visa?',
  ],
  unsure: [
    'I do not know that, I am only in chapter nine. Why does one ask it?',
    '*All the pages are turned, also the empty ones.* It is not in here. How one says hello, I could tell you.',
    'How far it is to my pond, I could tell you. Not this. What is the question for?',
    'If I guess, I may be wrong on two planets.',
    'I have learned forty words for weather, and no answer to that. Is it important on Earth?',
    'My teacher would not know it, either. When did it come to you?',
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
      pick(
        'Even better! I did not know that you have those. I shall wear both of my shoes.',
        [
          'At a party.',
          'party',
          'Excellent! I shall bring a gift, and stand next to the crisps. I have seen it done.',
        ],
        [
          'In a queue.',
          'queue, line',
          'Nobody speaks, everybody suffers, and if one goes out of turn there is war. I must see this.',
        ],
      ),
    ),
    tell(
      'I have done it! I was at the birthday of the human from number nine. I said "not much, you?" to eleven people, and one of them told me about his divorce.',
    ),
    tell(
      'They asked what I do. I said "I am between things". It is true, I was standing between the fridge and a plant. Everybody said, "Aren\'t we all?"',
    ),
    ask(
      'Then they cut up the cake, and there was one piece too few. The lady who had the birthday said, "I do not really like cake." But I had seen her like it. Was that a lie?',
      yesOrNo(
        'Yes! But it made the room warmer. I measured it. It was 0.4 degrees.',
        'No? *The pen stops.* Then there is something between a lie and the truth, and you give it away with a fork.',
        'I had to go and stand in the garden with it. It is not in my textbook at all.',
      ),
    ),
    tell(
      'I have written: "They pretend to want less, so that there is enough." I have looked at that line for two hours. My ears keep lighting up.',
    ),
    tell(
      'Bad news. The Council has read my first page. They say, "What about the leaf blower?" They will come and see for themselves. On Thursday.',
    ),
    ask(
      'There are three of them, and they will be disguised as a family with a pram. What should I show them first? The sea, or the supermarket?',
      pick(
        'I have put it on the plan, between "a duck" and "a bigger duck".',
        [
          'The sea.',
          'sea, beach, ocean',
          'Water that one may just walk into? With an ice cream? They will think that I have made it up.',
        ],
        [
          'The supermarket.',
          'supermarket, shop',
          'Forty kinds of jam, and a door that opens because it likes you! Yes!',
        ],
      ),
    ),
    tell('They have arrived. The pram is hovering a little. I have hung a shopping bag on it.'),
    tell(
      'It is not going well, {name}. It rains. A car has splashed the Council. A pigeon has landed on the Chairman and will not say why. He has taken out the stamp that says "Avoid".',
    ),
    ask(
      '*From the other side of the road, an old man with an umbrella is coming towards the pram.* He is the one to whom I told my three hours! Should I run?',
      yesOrNo(
        'I tried! But I had tied my shoes to each other. I thought that it was the custom.',
        'No. Right. I stand here like a normal post.',
        'My legs have decided to do nothing. There are only two of them, and they agree.',
      ),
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
      yesOrNo(
        '"Where was I?" I said. "The ionosphere," he said. *He had remembered, {name}.*',
        '"Not much," I said. "You?" And he told me! For three hours! It was the best day of my life!',
        'I opened my mouth, and out came, "Would you like some tea?" I do not know where I learned that. I think that it was from you.',
      ),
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
