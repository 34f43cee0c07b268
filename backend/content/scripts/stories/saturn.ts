/*
 * Supplies one interactive story as plain data, with no logic of its own beyond calls to the
 * imported helpers that build choices, scene headings, pictures and topic answers. The opening
 * choices lead into an ordered list of beats, and each beat pairs narration with the replies a
 * player may pick. No choice names a target beat, so the plot is a single line and a choice
 * changes the reply rather than the route. Around that line sit pools of spoken lines for side
 * questions, comfort, recall, voice input and the ending, which keep Okoye's voice outside the
 * plot.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Each beat must read correctly after any of the three replies before it: all three in the first
 * beat name Wren and the twenty-two years, because the second opens with "So Wren". The last beat
 * has an empty choices list, as nothing follows it. Facts recur across beats, topics and epilogue,
 * so change them together: twelve sleepers plus Okoye and the player make the crew of fourteen.
 * The countdown must keep falling: 31,004 seconds is about 8.6 hours, "Six hours" would be 21,600,
 * and 900 leaves fifteen minutes. Keep {thing} and {name} literal; these are ordinary quoted
 * strings, so TypeScript does not fill them.
 */
export const SATURN: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'A message',
      'I once sent a message to Saturn. I was seven.',
      'message, competition, tape, letter, when i was a kid, childhood, secret, recording, i was seven, something i sent',
      '"Everybody has a box marked *misc*," says Okoye. She moves up, so that you can share the headset.',
    ),
    way(
      'Nothing',
      'Nothing. My file is complete.',
      'nothing, complete, clean, told everything, not hiding',
      '"It is eleven pages long," says Okoye. "Nobody is that dull on purpose." She turns up the volume.',
    ),
    way(
      'Listen',
      'Let me hear it before I confess.',
      'hear it, hear the voice, headset, headphones, play it, let me hear, listen',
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
        way(
          'Tell her',
          'I won a competition. They put my tape on a probe.',
          'won, competition, probe, tell okoye, tape, its me, my voice, thats me',
          '"*Say Hello to Saturn*," she reads from the archive. "The probe was called *Wren*. Lost in the rings twenty-two years ago. You also won a hat."',
        ),
        way(
          'Answer it',
          '*I press the key.* Hello? Is that me?',
          'hello, reply, respond, talk to it, speak, answer, key, press, talk to',
          "The counting stops for a quarter of a second, which in a machine is a gasp. **No peeping,** it says, and goes on. Okoye finds it in the archive: the probe *Wren*, lost for twenty-two years, with a schoolchild's tape on board.",
        ),
        way(
          'Trace it',
          'Where is it coming from?',
          'trace, source, locate, track, scan, radar, find it, coordinates',
          '"From inside the rings. Only one thing in there has a radio." She turns the screen to you: the probe *Wren*, lost for twenty-two years. On board, one prize-winning tape. Yours.',
        ),
      ],
    },
    {
      say: 'So *Wren* has been alone out there with four minutes of tape, and has learned to talk from it. You remember that tape. You were explaining your favourite game to a planet.\n\n"I count," says the small voice in the archive, "and **you have to hide**."',
      choices: [
        way(
          'A warning',
          'Then it is not a countdown. It is a warning.',
          'warning, danger, something is coming, hide now, run, countdown',
          '"Of what?" says Okoye. She looks at the part of the radar where the rings are in the way, and does not ask again.',
        ),
        way(
          'Ask Wren',
          'Wren, what are we hiding from?',
          'ask wren, ask her, ask the probe, hiding from, why hide, who is it',
          '**The big one,** says Wren. **It is *it*.**',
        ),
        way(
          'Her view',
          'Show us what you can see, Wren.',
          'show, camera, picture, her eyes, screen',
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
        way(
          'Behind a moon',
          'We hide behind the nearest moon.',
          'moon, rock, dumpling, cover',
          '"It is twenty miles across and shaped like a dumpling," says Okoye, setting the course. "I have hidden behind worse."',
        ),
        way(
          'Above',
          'We climb out of the rings altogether.',
          'climb, out of the rings, higher, fly over, leave the rings, go up, fly up',
          '"A hundred thousand miles wide and thirty feet thick," says Okoye. "Everybody forgets the thirty feet." She is almost smiling.',
        ),
        way(
          'Be seven',
          'Where would a seven-year-old hide?',
          'seven, child, kid, under the bed, biggest thing, saturn, planet, blanket',
          '"Behind the biggest thing there is, with both eyes shut," says Okoye at once. She sets a course for it, and keeps hers open.',
        ),
      ],
    },
    {
      say: 'It takes more fuel than you have. Anything will do that can be boiled and thrown out behind. There are nine tons of water in the garden, which Okoye has been growing for three years. She does not mention it. She mentions it so little that you can hear her.',
      choices: [
        way(
          'The garden',
          "The garden's water. I am sorry, Commander.",
          'garden, plants, tomato, tomatoes, nine tons',
          'She picks one tomato first, cuts it in two with great precision, and gives you the larger half.',
          'Okoye has a new garden, half the size. Its first tomato came to you by internal mail, with a salute.',
        ),
        way(
          'The ice',
          'There is ice everywhere. We scoop it up as we go.',
          'ice, scoop, collect, rings, melt',
          'You open the cargo doors and cross the rings like a whale at supper.',
          'The tea on the station still tastes faintly of Saturn. Visitors ask for the recipe.',
        ),
        way(
          'The galley',
          'Everything in the galley that is wet.',
          'galley, kitchen, soup, coffee, food, juice, dressing, drinks, toilet',
          'Soup, coffee, and nine hundred litres of a salad dressing that nobody will admit to having ordered. You cross the rings of Saturn smelling of lunch.',
          'The sleepers woke up a billion miles from the nearest coffee. Nine of them have forgiven you.',
        ),
      ],
    },
    {
      say: '**Nine hundred and one. Nine hundred.** The voice is fainter. Okoye works out where it comes from, and puts down her pencil.\n\n"She is right in its way. She could have moved hours ago. She stays because it is the only place from which we can hear her count."',
      choices: [
        way(
          'New rule',
          'New rule, Wren: you may count from behind a rock.',
          'rule, behind a rock, count from, hide and count, move',
          'There is a long pause. **Is that a real rule?** "It is now," you say, in the voice of somebody who is seven and owns the game. **Eight hundred,** says Wren, moving.',
        ),
        way(
          'Let her stop',
          'Wren, you can stop now. Go and hide.',
          'stop, go and hide, enough, dont count, save yourself, run wren, run',
          '**I am the one who counts,** says Wren. **You said.** You had. You never thought that anybody was listening.',
        ),
        way(
          'Fetch her',
          'I take the tug and fetch her.',
          'fetch, tug, get her, rescue, save her, bring her, go out, spacesuit, go get, get wren',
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
        way(
          'A mattress',
          'I put my mattress in the hole.',
          'mattress, plug, hole, pillow, block it, cover it, seal',
          'It is sucked flat, and holds. You will sleep on the floor until spring, and you will sleep well.',
        ),
        way(
          'Wake them',
          'Wake everybody! All hands!',
          'wake, everybody up, alarm, all hands, crew, help, shout',
          'Twelve people in thermal underwear mend a wall. None of them is awake enough to be afraid.',
        ),
        way(
          'The door',
          'Sleepers out, door shut!',
          'door, drag them, pull them, close it, shut, move them, beds, evacuate, carry them, drag',
          'You drag twelve beds through one door. Petrov goes on snoring, and you steer by it.',
        ),
      ],
    },
    {
      say: 'Then it is quiet. Behind the ice the rings close again, as though nothing had happened. Everybody on board is alive. Nobody is counting.\n\n"I suppose it is her turn to hide," says Okoye, very gently.',
      choices: [
        way(
          'Seek',
          'Then it is my turn to look.',
          'seek, look for, search, find her, find wren, my turn, ready or not',
          'You look for eleven hours, in all the places where you would have hidden. The last of them is the best.',
          'Wren has asked for another game. She has hidden once since then, and it took you until Thursday.',
        ),
        way(
          'Call',
          'I call what we called at home: All in, all in, game over!',
          'call, shout, all in, game over, come out, radio, come back, wren where',
          'Nothing. Nothing. Then a crackle, quite close. **Did I win?**',
          'There is a cup on the shelf in the control room: *Wren, First Prize*. She likes to be told that it is still there.',
        ),
        way(
          'Count',
          'I count to a hundred. Fair is fair.',
          'count, hundred, ten, numbers, one two three, close my eyes',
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
    'Okoye puts down her pencil. "The station can hum by itself for a minute," she says.',
    '"That came through with some hiss on it," says Okoye, and turns the other dials down.',
    '*The rings go round. Nothing on board is decided before you decide it.*',
    '"I do not act on a signal that I have not understood," says Okoye. "Send it again, in any words you like."',
    '*Okoye hangs up the headset, and leaves both ears free for you.*',
    '"This is not a report," says Okoye. "It need not have a number, or be short."',
    '"I have the watch, and you have my attention," says Okoye. "Both of them last all night."',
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
      'in danger, dangerous, safe, are we going to die, die, run out of air',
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
      'what do we eat, garden, tomato, tomatoes, the garden, the plants, will the garden',
      '"There is a garden on deck two," says Okoye. "I would call it a hobby, but I have named the tomatoes."',
    ),
    asked(
      'who else, the crew, how many people, petrov',
      '"Fourteen of us, and twelve are asleep," says Okoye. "You and I are what is called a skeleton staff. I never liked the term."',
    ),
    asked(
      'is it me, is that me, my voice, sounds like me, a child, who is the child, whose child, own voice, is it my, the kid',
      '"A child, by the sound of it," says Okoye. "There are no children within a billion miles. I have looked under the sink."',
    ),

    asked(
      'miss earth, miss home, do you miss, what do you miss',
      '"Rain on a bus window," says Okoye. "I once ran the shower for an hour, and sat next to it with my ticket."',
    ),
    asked(
      'have a family, your family, children, kids, married, husband, single, boyfriend, in love',
      '"There is a man in Lagos who waters my plants," says Okoye. "He says that it is for the plants. It has been eight years."',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone',
      '"There is you," says Okoye. "There is also a spider on deck two. We nod."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"I water the tomatoes when I am afraid," says Okoye. "You may have noticed how well they are doing."',
    ),
    asked(
      'do you sleep, ever sleep, long sleep, the sleepers, why are they asleep, cryosleep, woke me, sleeping people, sleeping, sote, soti, neend',
      '"Three months awake, three asleep," says Okoye. "It keeps the skin young, and the conversation short."',
    ),
    asked(
      'toilet, bathroom, shower, how do you pee',
      '"There is a handbook," says Okoye. "It is the only one on board with thumb marks on every page."',
    ),
    asked(
      'gravity, float, floating, weightless',
      '"We turn, so that the soup stays down," says Okoye. "If you feel heavy, it is only good engineering."',
    ),

    asked(
      'rings, what are the rings, the rings made, saturn, how big is saturn',
      '"Ice," says Okoye. "Ten thousand million pieces, and all of them keep their place. I show it to new crew, before I show them the kitchen."',
    ),
    asked(
      'can we leave, escape, run away, fly away, turn back, is there a ship, another ship, the tug',
      '"There is a tug for two, and it does not like the cold," says Okoye. "We are fourteen. So we stay, and are clever."',
    ),
    asked(
      'call earth, tell earth, help from earth, ask for help, anyone help, who can help',
      '"I have told Earth," says Okoye. "They will be very worried, in an hour and a half."',
    ),
    asked(
      'is it dangerous, the ice, the big one, will it hit, hit us, crash, explosion, hole in the wall, explode',
      '"At this speed a piece as big as a plum comes through the wall," says Okoye. "I think of it whenever somebody leaves a plum lying about."',
    ),
    asked(
      'will we make it, going to make it, will we survive, is wren ok, is she ok, happy ending, how does it end',
      '"I have planted tomatoes for March," says Okoye. "I never plant what I do not mean to eat."',
    ),
    asked(
      'what is in your file, your file, your secret, your misc',
      '"Page nine of mine is blacked out," says Okoye. "It was a dance competition. I was placed."',
    ),
    asked(
      'why did you wake me, why me, why wake',
      '"It said your name," says Okoye. "It seemed rude to let it ring."',
    ),
    asked(
      'is wren alive, is wren scared, wren scared, is she scared, smashed, where is wren, where is she, where did she go, did wren, wren get',
      '"Somewhere in all that ice," says Okoye. "She has had twenty-two years to learn her way about in it."',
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
      '"I do not know," says Okoye. "I know tomatoes, and this station."',
      '"It is not in the manual," says Okoye. "I have read it to the index."',
      '"I could guess," says Okoye, "but a commander should not."',
      'Okoye gives it some real thought, and shakes her head. "I have nothing on that," she says.',
      '"How far it is to Earth, I could tell you to the mile," says Okoye. "Not that."',
      '"Nobody up here can tell you that," says Okoye, "and I am nearly everybody up here."',
    ],
  },
  comfort: [
    '*Okoye takes off her headset and turns her chair round to you.* "I am sorry, {name}. The numbers can wait. Tell me, if you like."',
    '"That is heavy, even out here," says Okoye quietly. "You do not have to be on duty just now. Who is with you at home?"',
    '*Okoye dims the lamps and sits down beside you.* "There is no hurry. We can look at the rings for a while, and say nothing."',
    '"I have training for fire, for ice and for Petrov," says Okoye. "Not for this. I am staying all the same."',
    '*Okoye cuts a tomato in two, and puts the larger half beside you.* "There are people a good deal nearer to you than I am," she says. "Which of them would pick up?"',
  ],
  voice: {
    short: ['*Only hiss comes through. Write it, or pick a way.*'],
    long: ['"You are breaking up," says Okoye. "Send it in writing."'],
  },
  unasked: ['*Between two numbers, somebody out there says your name again.*'],
};
