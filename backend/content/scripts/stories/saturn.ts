import type { StoryScript } from '../format/script';
import { asked, choice, picture, STORY_PAGE, scene } from '../format/shorthand';

export const SATURN: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    choice(
      'A message',
      'I once sent a message to Saturn. I was seven.',
      '"Everybody has a box marked *misc*," says Okoye. She moves up, so that you can share the headset.',
    ),
    choice(
      'Nothing',
      'Nothing. My file is complete.',
      '"It is eleven pages long," says Okoye. "Nobody is that dull on purpose." She turns up the volume.',
    ),
    choice(
      'Listen',
      'Let me hear it before I confess.',
      'She settles the headset on your ears herself. Her hands are cold. She has been listening for an hour.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Day 912', 'Thirty-one thousand seconds, and counting down.', picture('saturn')),
        'It is a child\'s voice, patient and a little flat. **Thirty-one thousand and four. Thirty-one thousand and three.** It stops for breath, though nothing out there has lungs.\n\n"You have gone grey," says Okoye. "Who is it?"\n\nIt is you, aged seven.',
      ],
      choices: [
        choice(
          'Tell her',
          'I won a competition. They put my tape on a probe.',
          '"*Say Hello to Saturn*," she reads from the archive. "The probe was called *Wren*. Lost in the rings twenty-two years ago. You also won a hat."',
        ),
        choice(
          'Answer it',
          '*I press the key.* Hello? Is that me?',
          "The counting stops for a quarter of a second, which in a machine is a gasp. **No peeping,** it says, and goes on. Okoye finds it in the archive: the probe *Wren*, lost for twenty-two years, with a schoolchild's tape on board.",
        ),
        choice(
          'Trace it',
          'Where is it coming from?',
          '"From inside the rings. Only one thing in there has a radio." She turns the screen to you: the probe *Wren*, lost for twenty-two years. On board, one prize-winning tape. Yours.',
        ),
      ],
    },
    {
      say: 'So *Wren* has been alone out there with four minutes of tape, and has learned to talk from it. You remember that tape. You were explaining your favourite game to a planet.\n\n"I count," says the small voice in the archive, "and **you have to hide**."',
      choices: [
        choice(
          'A warning',
          'Then it is not a countdown. It is a warning.',
          '"Of what?" says Okoye. She looks at the part of the radar where the rings are in the way, and does not ask again.',
        ),
        choice(
          'Ask Wren',
          'Wren, what are we hiding from?',
          '**The big one,** says Wren. **It is *it*.**',
        ),
        choice(
          'Her view',
          'Show us what you can see, Wren.',
          'The picture arrives line by line. Where there ought to be a gap in the rings, there is a wall.',
        ),
      ],
    },
    {
      say: [
        scene('The Big One', 'Six hours.'),
        'A small moon has broken up. Ten million tons of ice are coming round the ring, and from the station you would not have seen them before they came in at the window. Twelve of the crew are in the long sleep.\n\nYou cannot outrun it. But you can, just, hide.',
      ],
      choices: [
        choice(
          'Behind a moon',
          'We hide behind the nearest moon.',
          '"It is twenty miles across and shaped like a dumpling," says Okoye, setting the course. "I have hidden behind worse."',
        ),
        choice(
          'Above',
          'We climb out of the rings altogether.',
          '"A hundred thousand miles wide and thirty feet thick," says Okoye. "Everybody forgets the thirty feet." She is almost smiling.',
        ),
        choice(
          'Be seven',
          'Where would a seven-year-old hide?',
          '"Behind the biggest thing there is, with both eyes shut," says Okoye at once. She sets a course for it, and keeps hers open.',
        ),
      ],
    },
    {
      say: 'It takes more fuel than you have. Anything will do that can be boiled and thrown out behind. There are nine tons of water in the garden, which Okoye has been growing for three years. She does not mention it. She mentions it so little that you can hear her.',
      choices: [
        choice(
          'The garden',
          "The garden's water. I am sorry, Commander.",
          'She picks one tomato first, cuts it in two with great precision, and gives you the larger half.',
          'Okoye has a new garden, half the size. Its first tomato came to you by internal mail, with a salute.',
        ),
        choice(
          'The ice',
          'There is ice everywhere. We scoop it up as we go.',
          'You open the cargo doors and cross the rings like a whale at supper.',
          'The tea on the station still tastes faintly of Saturn. Visitors ask for the recipe.',
        ),
        choice(
          'The galley',
          'Everything in the galley that is wet.',
          'Soup, coffee, and nine hundred litres of a salad dressing that nobody will admit to having ordered. You cross the rings of Saturn smelling of lunch.',
          'The sleepers woke up a billion miles from the nearest coffee. Nine of them have forgiven you.',
        ),
      ],
    },
    {
      say: '**Nine hundred and one. Nine hundred.** The voice is fainter. Okoye works out where it comes from, and puts down her pencil.\n\n"She is right in its way. She could have moved hours ago. She stays because it is the only place from which we can hear her count."',
      choices: [
        choice(
          'New rule',
          'New rule, Wren: you may count from behind a rock.',
          'There is a long pause. **Is that a real rule?** "It is now," you say, in the voice of somebody who is seven and owns the game. **Eight hundred,** says Wren, moving.',
        ),
        choice(
          'Let her stop',
          'Wren, you can stop now. Go and hide.',
          '**I am the one who counts,** says Wren. **You said.** You had. You never thought that anybody was listening.',
        ),
        choice(
          'Fetch her',
          'I take the tug and fetch her.',
          'You are a mile off when she sees your lamp. **You are meant to be HIDING,** says Wren, outraged, and shoos you home through the ice like a hen.',
        ),
      ],
    },
    {
      say: [
        scene('Zero', 'Ready or not.'),
        'The ice goes by for forty minutes. First it sounds like applause, and then like hail on a caravan. Then a piece the size of a piano comes through the wall, just where the crew is sleeping.',
      ],
      choices: [
        choice(
          'A mattress',
          'I put my mattress in the hole.',
          'It is sucked flat, and holds. You will sleep on the floor until spring, and you will sleep well.',
        ),
        choice(
          'Wake them',
          'Wake everybody! All hands!',
          'Twelve people in thermal underwear mend a wall. None of them is awake enough to be afraid.',
        ),
        choice(
          'The door',
          'Sleepers out, door shut!',
          'You drag twelve beds through one door. Petrov goes on snoring, and you steer by it.',
        ),
      ],
    },
    {
      say: 'Then it is quiet. Behind the ice the rings close again, as though nothing had happened. Everybody on board is alive. Nobody is counting.\n\n"I suppose it is her turn to hide," says Okoye, very gently.',
      choices: [
        choice(
          'Seek',
          'Then it is my turn to look.',
          'You look for eleven hours, in all the places where you would have hidden. The last of them is the best.',
          'Wren has asked for another game. She has hidden once since then, and it took you until Thursday.',
        ),
        choice(
          'Call',
          'I call what we called at home: All in, all in, game over!',
          'Nothing. Nothing. Then a crackle, quite close. **Did I win?**',
          'There is a cup on the shelf in the control room: *Wren, First Prize*. She likes to be told that it is still there.',
        ),
        choice(
          'Count',
          'I count to a hundred. Fair is fair.',
          'At ninety-eight, somebody giggles on the emergency channel.',
          'You count aloud when you are nervous now. Somewhere above you, somebody always counts along.',
        ),
      ],
    },
    {
      say: [
        scene('Day 913', 'Found.', picture('saturn')),
        "She is the size of a washing machine and as pitted as a peach stone, and she is tucked in behind the station's own dish, where nobody had thought of looking.\n\n**Twenty-two years,** says Wren. **Nobody ever found me before.**\n\nOkoye opens your file at *Family*, and writes something in.",
      ],
      choices: [],
    },
  ],
  bridges: [
    'Okoye puts down her pencil. "The station can hum by itself for a minute," she says. "What is it?"',
    '"That came through with some hiss on it," says Okoye. "Are you okay?"',
    '"Is that for the station, or is it about you?" says Okoye. "If it is about you, the station can wait."',
    '*The rings go round. Nothing on board is decided before you decide it.*',
    '"I do not act on a signal that I have not understood," says Okoye. "How are you?"',
    '"Tell me what we do, or tell me what is up," says Okoye. "I take reports of both kinds."',
  ],
  rating: { title: 'How was your shift?', subtitle: 'Rate this episode of Signal from Saturn.' },
  recall: {
    person: [
      '"I have put {thing} on the list for postcards," says Okoye. "They take nine years, but they do arrive."',
    ],
    work: [
      '"Is it true what your file says about {thing}?" says Okoye. "I only ask because the sink is blocked."',
    ],
    event: [
      '"The whole station has its fingers crossed for {thing}," says Okoye. "In gloves. It took a while."',
    ],
  },
  leftOpen: ['"That never reached the station," says Okoye. "Wren may know. She is not telling."'],
  epilogue: [
    'Wren would like to play again. Choose **Replay** in the menu, and she starts to count.',
    '"End of shift," says Okoye. "**Replay**, if you would like to hide somewhere else."',
    '*Somebody on the emergency channel is humming.*',
    '*The rings go round. All fourteen of the crew are asleep, and something small is keeping watch.*',
  ],
  topics: [
    asked(
      'wren, the probe, who is wren',
      '"A probe," says Okoye. "They sent her out with a tape and a great deal of hope. I got a manual."',
    ),
    asked(
      'how far',
      '"A billion miles," says Okoye. "The post takes three hours. It is mostly offers for double glazing."',
    ),
    asked(
      'in danger, dangerous, safe, are we going to die',
      '"We are in a tin, in the dark, a billion miles from a plaster," says Okoye. "So, no more than on Tuesday."',
    ),
    asked(
      'what signal, the signal, which signal, whose voice, the voice, what voice, who is counting, who is it, who is speaking',
      '"A voice, on the emergency channel, from inside the rings," says Okoye. "It counts. It has not missed a number yet, which is more than I can say for Petrov."',
      '"There is nobody out there for a billion miles," says Okoye. "I have checked twice. I put on a clean uniform for the second time."',
    ),
    asked(
      'countdown, counting down, zero, when it reaches',
      '"I do not know what happens at nothing," says Okoye. "I have noticed that I have begun to finish my tea."',
    ),
    asked(
      'alien, aliens, ufo',
      '"That was my first thought," says Okoye. "Then it stopped for breath. I do not think that aliens would be so considerate."',
    ),
    asked(
      'my file, left out, what did i leave out',
      '"Eleven pages," says Okoye. "It says that you like soup. I have seen you with soup. It is not true, either."',
    ),
    asked(
      'day 912, how long have we, how long are we, when do we go home, go home, back to earth',
      '"Five more years," says Okoye. "It is shorter if you do not ask the calendar."',
    ),
    asked(
      'what do we eat, garden, tomato, tomatoes',
      '"There is a garden on deck two," says Okoye. "I would call it a hobby, but I have named the tomatoes."',
    ),
    asked(
      'who else, the crew, how many people, petrov',
      '"Fourteen of us, and twelve are asleep," says Okoye. "You and I are what is called a skeleton staff. I never liked the term."',
    ),
  ],
  asides: {
    who: [
      '"Okoye. Commander, gardener, and your best friend for a billion miles in any direction."',
      '"I am the one who signs your holidays," says Okoye. "You have had none. It is a long way to the beach."',
    ],
    where: [
      '"In orbit round Saturn," says Okoye. "Left at Jupiter. You cannot miss it."',
      '"A billion miles from the nearest bakery. I try not to work it out."',
    ],
    whatNow: [
      '"Take the one that you could explain to your mother," says Okoye.',
      '"Heard," says Okoye. "The next order is yours."',
      '"There is no wrong button on this side of the panel," says Okoye. "Which one?"',
      '*Okoye turns her chair, so that you can see all the dials, and waits.*',
    ],
    parting: [
      '"Sleep, then. I have the watch," says Okoye. "It will all still be here, going round."',
    ],
    howAreYou: [
      '"The tomatoes are up, and so am I," says Okoye. "The coffee has let us both down."',
      '"Weightless," says Okoye. "The bathroom scales have been very kind about it."',
    ],
    told: [
      '"It was not in your file," says Okoye. "It does not have to be."',
      'Okoye lets go of the rail and turns to you, to hear the rest.',
    ],
    fond: [
      '*Okoye reads a dial that does not need reading.* "Carry on, then," she says. "That is an order, and it means thank you."',
      '"I shall log that under *morale*," says Okoye. "There was nothing there yet."',
    ],
    cross: [
      '"Mutiny," says Okoye calmly, and passes you the last of the coffee. "It is on page nine. First one sits down. Then one says what one would like instead."',
      '"Understood," says Okoye. "Nine hundred days with the same face would do it to anybody. Shall we go on?"',
    ],
    other: [
      '"I do not know," says Okoye. "I know tomatoes, and this station. What is the reason, {name}?"',
      '"It is not in the manual," says Okoye. "I have read it to the index."',
      '"I could guess," says Okoye, "but a commander should not."',
      'Okoye gives it some real thought, and shakes her head. "Is it important?"',
      '"How far it is to Earth, I could tell you to the mile," says Okoye. "Not that."',
      '"Nobody up here can tell you that," says Okoye. "How long have you been turning it over?"',
    ],
  },
  comfort: [
    '*Okoye takes off her headset and turns her chair round to you.* "I am sorry, {name}. The numbers can wait. Tell me, if you like."',
    '"That is heavy, even out here," says Okoye quietly. "You do not have to be on duty just now. Who is with you at home?"',
    '*Okoye dims the lamps and sits down beside you.* "There is no hurry. We can look at the rings for a while, and say nothing."',
  ],
  voice: {
    short: ['*Only hiss comes through. Write it, or pick a way.*'],
    long: ['"You are breaking up," says Okoye. "Send it in writing."'],
  },
  unasked: ['*Between two numbers, somebody out there says your name again.*'],
};
