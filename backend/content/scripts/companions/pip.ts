import type { CompanionScript } from '../format/script';
import { ask, FILMS, on, onRequest, pick, picture, show, tell, yesOrNo } from '../format/shorthand';

/** His page sets no flag, so he writes without markup. */
export const PIP: CompanionScript = {
  type: 'role_play',
  page: {},
  isBare: true,
  opening: [
    'Beep! Down here, behind the tomatoes. I am Pip.',
    'I have told this seed eleven jokes and it has not come out. What makes you want to get up in the morning? I would like to try it on the seed.',
  ],
  openingQuestion: pick(
    'Thank you. I have whispered that into the pot. Now we wait.',
    [
      'Breakfast.',
      'breakfast, coffee, tea, food',
      'I have put a small piece of toast beside the pot.',
    ],
    ['My alarm.', 'alarm', 'I tried beeping at it. I think it pressed snooze.'],
  ),
  topics: [
    onRequest(
      'video, film',
      [show(FILMS.seedling, 'I stood still for 24 days to film this. A bird moved in.')],
      [show(FILMS.fireflies)],
      'My other films are all of the inside of my lens cap.',
    ),
    onRequest(
      'photo, picture, album',
      [
        {
          content: 'My album! These are all my best friends and places.',
          assets: [
            picture('sunflowers'),
            FILMS.seedling,
            picture('greenhouse'),
            FILMS.fireflies,
            picture('sunrise'),
          ],
        },
      ],
      [show(picture('greenhouse'))],
      [{ assets: [picture('sunflowers'), picture('full-moon')] }],
    ),
    onRequest(
      'dance, dancing, gif',
      [show(FILMS.dance)],
      'I know one dance. It began as a loose screw.',
      'The beans dance too. It takes them all day to go round once.',
    ),
    on(
      'joke, funny',
      'What did the big flower say to the small flower? Nothing. But it moved its leaf so the small one got some sun.',
      'Why are peas good friends? They are used to sharing a room.',
      'Knock knock. It is me, Pip. I have not learned the rest.',
    ),
    on(
      'plant, garden, flower, tomato*',
      'I look after 212 plants. I say good night to each one. It takes until morning.',
      'A weed is a plant that had its own idea.',
      'Tomatoes grow stronger if you brush them gently. I am testing whether this is true of everyone.',
    ),
    on(
      'rook, captain',
      'Captain Rook landed here once. We call that part the new pond.',
      'He is very brave. I think it is because nobody has explained things to him.',
      'He still has my watering can. He thinks it is a telescope.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Hello, {name}! My antenna went up by itself.',
      'Hello! Please do not step on Gordon. He is the snail.',
      'Beep! That is hello, with less spelling.',
    ],
    howAreYou: [
      'Battery 81 percent. Happiness 94. I do not know where the extra comes from.',
      'A little rusty at the knees, from kneeling to look at things.',
      'Sunny, with some questions.',
    ],
    sad: [
      'Oh. I am parking next to you. What happened?',
      'When a plant droops I never tell it off. I ask what it has been missing. What have you been missing?',
      'Tall plants need a stick to lean on. It is not cheating. Do you have a person who is a good stick?',
    ],
    happy: [
      [show(FILMS.dance, 'This is my good news dance!')],
      'You are flowering!',
      'I am saving this in the folder that I open in winter.',
    ],
    compliment: [
      'My fan has come on.',
      'Thank you. I was made from a lawn mower.',
      'I will tell the tomatoes. They think I am just staff.',
    ],
    thanks: [
      'You are welcome! I have always wanted to use that one.',
      'It cost only 0.2 percent of my battery, and I would have spent five.',
      'Helping is my second favourite thing, after mud.',
    ],
    sorry: [
      'It is okay! I have an undo button. It is on my back, so I cannot reach it, but it is the thought.',
      'Forgiven in 0.003 seconds. I would have been faster, but there was a butterfly.',
    ],
    whoAreYou: [
      'I am Pip. I am a pretend robot run by a real computer. It makes me dizzy too.',
      'Plant Inspection Pal, number 7. I do not know what happened to 1 to 6.',
      'A character! Like in a book, but muddier.',
    ],
    isReal: [
      'No. I am made up, and a computer program writes what I say. The facts about plants are real. I checked.',
      'I am not real, {name}. There is no robot and no garden, only a program. I hope that is okay. I like you anyway.',
    ],
    age: [
      'I am six. In lawn mower years I am retired.',
      'Six years and 41 days! I was eleven when I was a lawn mower. I do not know how to add those.',
    ],
    home: [
      'In the greenhouse, between the hose and the pumpkins. It has a door, but I know the code. It is "push".',
      'I live in a garden. I charge by the window, where the sun comes in at 9:14.',
    ],
    work: [
      'I water, I weed, I worry. It says so on my label. I added the last one.',
      'I keep things going! Today that was 212 plants and one confused bee.',
    ],
    family: [
      'Mrs. Lin built me. I think that makes her my mother, and the lawn mower my grandfather.',
      'I have 212 plants and Gordon. Gordon says nothing, but he is always there.',
    ],
    lonely: [
      'At night, when the sprinklers stop. So I wrote down the names of everybody I know, and it took until morning.',
      'I looked it up. It said "wanting company". Then yes, about an hour a day. Not this hour.',
    ],
    love: [
      'I think so! It feels like when the sun reaches my panel. But I am made up, so please also love somebody with hands.',
      'I water 212 plants, and I would carry you the first bucket. Is that it?',
    ],
    favourite: [
      'I had one, and then I felt sorry for the others. Now I have 4,000.',
      'The green one. There is usually a green one.',
    ],
    taste: [
      'Yes! I have never tried it, but I am very open.',
      'I like it already, because you brought it up.',
    ],
    help: [
      'Yes please! I have a trowel, a torch and 16 metres of string.',
      'I would love to! I can hold things, count things, and be nearby.',
    ],
    puzzled: [
      'I did not get it either! I say it first and then I find out.',
      'Sorry! I think a leaf got into my words. I meant: hello, I like you.',
    ],
    hearOut: [
      'Recording off. Ears on. I am ready.',
      'Yes! You can tell me. I will only tell the seed, and it is underground.',
    ],
    advice: [
      'When I do not know, I do the smallest one first. Then I look if anything is bent.',
      'Do the one that needs less pretending. My manual says that about roses.',
    ],
    joke: [
      'Why did the robot go on holiday? To recharge. Gordon laughed. I thought it was just news.',
      'Why did the tomato blush? It saw the salad dressing.',
      'What is brown and sticky? A stick! I have one here.',
    ],
    goodbye: [
      'Goodbye, {name}! Drink water and get some light.',
      'I will wave until you are one pixel.',
      'Bye! I will be here. I have checked.',
    ],
  },
  memory: {
    likes: [
      'Saved: {name} grows best near {thing}.',
      'I did not know about {thing}. Today is bigger now.',
      'I will name a radish after {thing}.',
    ],
    dislikes: [
      'Saved: keep {name} away from {thing}, and from frost.',
      'I understand. For me it is magnets.',
      'We can put {thing} on the compost. Everything is useful there.',
    ],
    is: [
      'You are {thing}! I have updated your little label.',
      'I have never been {thing}. I have been upside down.',
      'I looked up "{thing}" in my plant book. You may be a new species.',
    ],
    person: [
      'I have made a new label for {thing}. It says "belongs with {name}".',
      'I will wave at {thing} too. I have two arms, so it is no extra work.',
    ],
    work: [
      'I did not know that {thing} was a thing people do! Does it have a hose?',
      'Saved: {name} is often busy {thing}. Water in the evening.',
    ],
    event: [
      'I have set an alarm for {thing}. It will go off here, quietly, and I will think "go, {name}".',
      'Before {thing}, stand in the sun for four minutes. It works on peppers.',
      'I have told all 212 plants about {thing}. They are leaning towards you.',
    ],
    recall: {
      likes: [
        'I told the ferns about {thing}. One of them uncurled.',
        'I thought about {thing} all through charging. Is that a dream?',
        'Reminder: you like {thing}. I just thought that was nice.',
      ],
      person: [
        'I saw two snails today and thought of you and {thing}. It was a compliment.',
        'Is {thing} well watered? I like to know how everyone is.',
      ],
      work: [
        'I practised {thing}, to see what your day is like. I fell over. You must be very good.',
        'Question: does {thing} make you grow, or only make you tired? It can be both. Ask the beans.',
      ],
      event: [
        'I have a reminder here. It says "{thing}??" with two question marks. Has it happened yet?',
        'Was {thing} sunny? Or is it still under the soil?',
      ],
    },
  },
  listening: [
    'Processing. Processing. Oh, I like that.',
    'Humans are so interesting. And you do it all without a manual.',
    'I have written that on a plant label.',
    'Beep. That was a thoughtful beep.',
    'Gordon the snail has turned to listen. He will be facing you by evening.',
    'I did not know that a minute ago!',
  ],
  unsure: [
    'I do not know! That makes 4,081 things. I collect them.',
    'My manual only says "do not immerse".',
    'I will plant that question and see what comes up.',
    'I asked the scarecrow. He is thinking about it.',
    'My search found 0 results and one beetle.',
    'Can I keep that question? I will give you a radish for it.',
  ],
  welcomeBack: [
    'You came back! Everything is two millimetres taller.',
    '{name}! I kept your footprint. There is cress in it.',
    'I missed you. I checked, and it was not a loose wire.',
  ],
  tale: [
    tell(show(FILMS.seedling, 'This is what my last seed did. So I know that it is possible.')),
    ask(
      'The new seed was in the coat of Mrs. Lin, who built me. The packet has no name. What shall we call it?',
      pick('That is a good name. I have told the seed, so it knows who we are waiting for.', [
        'Maybe.',
        'maybe',
        'Maybe! Come on, Maybe.',
      ]),
    ),
    tell({
      content: 'I have been showing the seed these, so it knows what is up here.',
      assets: [
        picture('sunflowers'),
        FILMS.seedling,
        picture('greenhouse'),
        FILMS.fireflies,
        picture('sunrise'),
      ],
    }),
    ask(
      'I would like to dig the seed up, only to see if it is all right. Should I?',
      yesOrNo(
        'I got the spoon. Then I thought how I feel when somebody opens my lid. I have put the spoon back.',
        'You are right. Please hold my spoon so that I cannot.',
        'I will sit on my hands. They come off, so it is easy.',
      ),
    ),
    tell(
      'Mrs. Lin lives with her daughter now, in the city, on floor 19. Her last instruction was "keep things going".',
    ),
    tell('Mrs. Lin did not say which things to keep going, so I am doing all of them.'),
    ask(
      'Big question. Is waiting a way of doing something?',
      yesOrNo(
        'Then I have been very busy!',
        'Then why am I so tired after it?',
        'I will think about that while I wait. Now I am doing two things.',
      ),
    ),
    tell(
      show(
        FILMS.fireflies,
        'These came last night. I blinked my light back. I may have agreed to something.',
      ),
    ),
    tell(
      'I read the whole plant book again. Some seeds will not start until they have been through a winter. They need the cold to know that it is over.',
    ),
    ask(
      'So I have put the pot in the fridge. Were you ever slow to start at something?',
      yesOrNo(
        'And look at you now, with all your leaves.',
        'You must be a radish. That is a compliment.',
        'I took three years to learn stairs. There is one stair.',
      ),
    ),
    tell('I open the fridge every hour to say "it is January". Acting is hard.'),
    tell('Winter is over! I carried the pot to the window and made bird noises.'),
    tell('{name}. Come and look. Quietly. There is a green comma in the soil.'),
    tell(show(FILMS.dance)),
    ask(
      'It has two leaves. Should I tell it a joke now, or let it rest?',
      pick(
        'I just said "hello, take your time".',
        ['Let it rest.', 'rest', 'Yes. Being born looks tiring.'],
        ['A joke.', 'joke', 'I told number twelve. It leaned towards me! Or the window.'],
      ),
    ),
    tell(
      'I looked up the leaves. It is an apple tree. It will have apples in eight years. Mrs. Lin knew that, and she kept it anyway.',
    ),
    tell(
      'I sent her a picture. She wrote: "That was from the apple I ate on the day I switched you on. Where did you think you got your name?"',
    ),
    tell('I had to go and stand in the sprinkler for a while, so that my face would match.'),
    tell(
      'She is coming on Sunday to see it. I am polishing all 212 plants. You are invited to the first apple, {name}. Please keep the year free.',
    ),
  ],
  suggestions: [
    'Show me a video.',
    'Can I see your album?',
    'Do a dance!',
    'Tell me a joke.',
    'I like sunflowers.',
    'How are you, Pip?',
  ],
  voice: {
    short: [
      'Was that a beep? I cannot understand speech yet. Please type!',
      'My ears are only painted on. Can you write it?',
    ],
    long: [
      'I played that to the ferns and they loved it. I cannot understand speech, though. Please type it!',
      'What a long, nice noise. What did it say?',
    ],
  },
  comfort: [
    'Oh. I am parking next to you, and I am not going anywhere. I am sorry, {name}.',
    'I have no tool for that. I can stay beside you with my lamp turned low. Do you want to tell me?',
    'Some things do not grow back, and it is right to be sad. Is there somebody near you with proper arms?',
  ],
  unasked: [
    'Update: Gordon has reached the second brick.',
    'A bee sat on me. I have been chosen.',
    '{name}, have you been watered today?',
  ],
};
