/*
 * Defines a radio rescue story as one typed object, evaluated once when the module loads and
 * exported for other code to play. Eight beats carry the plot from a call on line four, out to the
 * shed and back to the studio, and their order in the array is the order of events. The remaining
 * fields hold lines in Mac's voice or about him for input outside the plot, grouped by purpose,
 * often with several wordings for one purpose. Both halves share facts such as six domes, nine
 * hundred listeners and eleven years, so changing one in a beat means changing it in the topics
 * and asides too.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Distances and times have to agree across beats. The shed is three miles off, so sinking "a mile
 * from the shed" happens two miles out, and the mast falls "half way" back, at a mile and a half,
 * after the shared-hose reply has spoken of the first mile. Eleven years at 365 nights is 4,015,
 * which Mac rounds to four thousand. Each suit reply must get Jo outdoors, because the next
 * passage has her walking. Besides {thing} in recall, {name} stands in the last beat, the parting
 * line and one comfort line, so those sentences must read well with a name put in.
 */
export const RED_DUST: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'On air',
      'Put them on. Nobody should ask for a song in vain.',
      'put her on, play it, play their song, play the song, broadcast, put him on, connect them, put them through, let them talk',
      '"You are through to Red Dust Radio, with Mac, and the weather, which is red," says Mac. "Who is this?"',
    ),
    way(
      'Off air',
      'Not yet. Talk to them first.',
      'talk first, talk to them, ask them, ask who, ask for a name, pick up, wait, speak to them',
      'Mac puts on the longest record that he has, and picks up line four as though it were hot.',
    ),
    way(
      'The line',
      'Let me test that line. It has been dead for years.',
      'check it, trace, wire, meter, cable, fix, repair, wiring, where it comes from, test',
      'You put the meter on it. It is no fault. A fault does not hum along.',
    ),
  ],
  beats: [
    {
      say: [
        scene('Line Four', 'Night two of the storm.'),
        'It is a woman\'s voice, rusty from want of use. "*Two Moons and a Bench*, please. The slow version. You always play the fast one, Mac. You always did."\n\nMac sits down on the floor. There used to be two names on the studio door. Eleven years ago, in a storm like this, Jo Lindqvist went out to mend the mast, so that the station should stay on air. It stayed on air.',
      ],
      choices: [
        way(
          'Play it',
          'I put on the slow one.',
          'slow version, slow song, play the song, play her song, play it, two moons, record, her song',
          'It has not been out of its sleeve for eleven years. On the line, somebody breathes in. In six domes, people turn up the volume without knowing why.',
          'The slow one has been number one on Mars ever since. It has little competition.',
        ),
        way(
          'Make sure',
          'Ask her what only Jo would know.',
          'test her, quiz, prove, password, secret, question her, trick question, is it really',
          '"What did I say when you left, Jo?" There is a pause. "You said to bring back milk," says the voice. "I have not got any milk, Mac."',
          'There is a pint of milk on the studio desk, in a glass case. Please do not open the case.',
        ),
        way(
          'Hold it',
          'I hold the microphone for him.',
          'mic, let mac, let him talk, let him speak, give mac, hug mac, hug him, hold his hand, comfort, microphone',
          'He cannot speak. Neither can she. It is the longest silence ever broadcast on Mars, and nobody switches off.',
          'The silence gets more requests than any song. They play it on Sundays.',
        ),
      ],
    },
    {
      say: 'Under the shed lies a cellar of the first settlers, with a stove, a lamp, and four thousand potatoes. Her radio could hear, but not send. Until tonight, when the storm charged up the old wire.\n\n"Eleven years of your breakfast show," says Jo. "It got good in the third. Anyway. My air machine stopped at noon, so I have until morning. I am not asking. I just wanted the song."',
      choices: [
        way(
          'I am coming',
          'Put the kettle on. I am coming out.',
          'rover, drive, go get, get her, get jo, save, rescue, fetch, help her, help jo, bring her, on my way, to jo, to her, go out, we are coming, kettle',
          '"Do not be silly," says Jo. There is a clatter. She is putting the kettle on.',
        ),
        way(
          'Mac',
          'Mac, open the lock.',
          'door, airlock, spacesuit, suit, helmet, gear, open it, lock',
          'It is open. He has had the hinges oiled every spring for eleven years, and nobody has ever asked him why.',
        ),
        way(
          'The domes',
          'We tell everybody. Now.',
          'tell everyone, everyone, all the people, announce, domes, listeners, call for help, ask for help, broadcast, team, others, everybody',
          'Mac opens all the channels. "This is not a song," he says. In six domes, nine hundred people put on their boots.',
        ),
      ],
    },
    {
      say: [
        scene('The Lock', 'Three miles to the shed.'),
        'The dust is so thick that you cannot see your own glove. A compass is no use on Mars, and never was. But the radio in your helmet works.\n\n"Then we shall steer you by ear," says Mac. "What do you want to follow?"',
      ],
      choices: [
        way(
          'Music',
          'Music. Louder when I am right, softer when I am wrong.',
          'song, band, tune, play something, dance, flute, sing, music',
          'He plays you out across the desert with a brass band. When you stray, it turns into a flute.',
        ),
        way(
          'Your voice',
          'Just talk to me, Mac.',
          'voice, talk, speak, follow mac, weather, keep talking',
          'He reads you the weather, the football, the soup of the day in all six domes. He has never been better, and he does not stop once.',
        ),
        way(
          'The pipes',
          'The old water pipe runs out there. Let them knock on it.',
          'pipe, knocking, tap, banging, water, knock',
          'Nine hundred people take turns with spanners. You walk with one hand on the pipe. It is like being led by a heartbeat.',
        ),
      ],
    },
    {
      say: 'A mile from the shed the ground gives way, and you are up to the waist in red powder. Each time you move, it takes another inch. Your lamp shows you the inside of a brick.',
      choices: [
        way(
          'Lie flat',
          'I lie down, as one does on thin ice.',
          'flat, swim, float, crawl, dont move, stay still, on my back, dig, get out, climb out, relax, lie down',
          'You swim out of it on your back, very slowly, with your eyes shut, looking like somebody on holiday.',
        ),
        way(
          'The wire',
          'The telephone wire! It must be near.',
          'cable, rope, grab, hold on, pull, phone line, something to hold, string, telephone',
          'Your fingers find it under the dust. At the other end somebody feels the tug, and pulls. She has been digging potatoes for eleven years. She is *strong*.',
        ),
        way(
          'Ask Jo',
          'Jo, you crossed this. What did you do?',
          'roll, radio, ask her, call her, call jo, help, shout, scream, sing',
          '"I swore," says Jo. "And then I rolled." You do both. It works best in that order.',
        ),
      ],
    },
    {
      say: [
        scene('The Cellar', 'The greenest place on Mars.', picture('greenhouse')),
        'There are potatoes in flower from wall to wall, under one lamp. She is small and grey, and holds a ladle as if it were a sword.\n\n"You are the engineer," says Jo. "In March you let the tape run out." Then she sees a face, a real one, and has to look at the potatoes for a while.',
      ],
      choices: [
        way(
          'Sorry',
          'I am sorry about March.',
          'apologise, apologize, my fault, forgive, the tape, sorry',
          '"It was four seconds," says Jo. "I thought that you had all died. I have never been so pleased to hear an advertisement."',
          'You have never let a tape run out again. In March, at nine, you stop it for four seconds, on purpose.',
        ),
        way(
          'Wait',
          'I admire the potatoes until she is ready.',
          'potato, say nothing, give her time, give her a moment, plants, garden, let her cry, be patient, hug, wait, admire',
          '"That one is Harold," she says at last, in nearly her own voice. "He is a good listener."',
          'Harold sits in the studio window. He has been a guest on the show four times.',
        ),
        way(
          'Tea',
          'I believe that there was to be tea.',
          'drink, kettle, cup, chai, sit down, tea',
          'It is made of potato leaves, and ought to be illegal. You drink it to the bottom. She watches you do it, and something in her shoulders comes down.',
          'You get a packet of potato tea every birthday. You drink it. That is how one knows a friend.',
        ),
      ],
    },
    {
      say: 'Her old suit has perished, and you have brought only your own and a bottle of air. The lamp is going yellow. It is three miles back.\n\n"I told you that I was not asking," says Jo.',
      choices: [
        way(
          'Patch it',
          'Tape. I am a radio engineer. I have tape.',
          'patch, repair, mend, sew, glue, stick, her suit, old suit, fix, tape',
          'You use eleven rolls. She looks like a parcel, and is as tight as a drum.',
        ),
        way(
          'Sacks',
          'Potato sacks, soaked in water. Out there they will freeze.',
          'sack, potato, bag, ice, wrap, blanket, armour, armor, freeze',
          'They freeze as hard as armour. She clanks at every step. "I have always wanted to clank," says Jo.',
        ),
        way(
          'Share',
          'We share. One hose, two helmets.',
          'my suit, my air, together, take turns, my oxygen, my bottle, give her my, share, hose',
          'You have to walk in step, shoulder to shoulder, breathing by turns. By the end of the first mile you have stopped noticing who is whom.',
        ),
      ],
    },
    {
      say: 'You are half way when the music stops. There is a groan in the storm, and a long, long crash. The mast is down. There is no Mac, no band and no knocking. There is only hiss.\n\nJo takes your arm. She has walked this way each night for eleven years, in her head.',
      choices: [
        way(
          'Follow her',
          'You lead. You know the way.',
          'follow jo, she leads, trust her, trust jo, hold her hand, count, steps, let her, let jo, keep walking, walk',
          '"Four hundred steps to the rock like a nose," she says. You cannot see the rock. You walk into it. It is like a nose.',
        ),
        way(
          'Sing',
          'Then we have to be the radio.',
          'song, shout, scream, yell, make noise, music, call mac, loud, sing',
          'You sing the slow one. A long way off, on no wavelength at all, somebody bellows the tune back. He is standing outside, in the storm, with a saucepan.',
        ),
        way(
          'Look',
          'Put out the lamp. Look.',
          'light, dark, look around, look for, turn off, windows, see if, lamp',
          'In the dark you see it: six smudges of gold. Every lamp in every dome is in a window on this side.',
        ),
      ],
    },
    {
      say: [
        scene('Good Morning, Mars', "Six o'clock. The dust is settling.", picture('mars')),
        'You have put the mast up again. It leans. Mac clears his throat.\n\n"This is Red Dust Radio," he says, "with Mac, and..." He cannot do it.\n\n"And Jo," says Jo. "The weather is red. I have heard every programme for eleven years, and I have *notes*. But first, here is the slow one, for {name}, who came out."',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Mac takes off his headphones. "Now I hear only you," he says.',
    '"There was some dust on the line," says Mac, and turns it up. "Say it once more."',
    '*Mac lets the record run, and turns his chair round to you.*',
    '"I talk for a living," says Mac, "and just now I would rather listen."',
    '"This is not going out," says Mac. "It is only you and me in here."',
    '*The needle comes off the record. What comes next is up to you.*',
    '"You can say more, or we can go on," says Mac. "I play no music over either."',
  ],
  rating: {
    title: 'Did you like the programme?',
    subtitle: 'Rate this episode of Red Dust Radio.',
  },
  recall: {
    person: ['"The next one is for {thing}," says Mac, and blows the dust off it.'],
    work: [
      '"We had a caller once who knew all about {thing}," says Mac. "It was our best programme that year."',
    ],
    event: ['"And good luck to one listener with {thing}," says Mac. "You know who you are."'],
  },
  leftOpen: ['"That never went out on air," says Mac. "I would have played it twice."'],
  epilogue: [
    'That was the programme. **Replay**, in the menu, lights up line four.',
    '"We do take requests," says Mac. "**Replay** is a popular one."',
    '*Two people are arguing happily about a record. They have left the microphone on.*',
    '*The dust has settled. There is a bench outside now, with a view of both moons.*',
  ],
  topics: [
    asked(
      'how do i breathe, breathe',
      '"In, then out," says Mac. "Only do it in here. Out there it is mostly the second half."',
    ),

    asked(
      'song, what song, which song, play a song, play something, play me',
      '"Requests are what I live for," says Mac. "You would not believe how often it is the one about rain."',
    ),
    asked(
      'why eleven years, eleven years, what happened eleven',
      '"There was a storm," says Mac, and moves a record from one pile to the other. He moves it back.',
    ),
    asked(
      'mars, life on mars, aliens, martian',
      '"There is life on Mars," says Mac. "It rings up to complain about the jazz."',
    ),
    asked(
      'storm, how long is the storm, oxygen, air, safe, suffocate, the mast, the signal, dangerous, is it dangerous, danger',
      '"The domes will hold," says Mac. "They always have. I knock on the table each time I say so. You see the dent?"',
    ),
    asked(
      'joke, weather, news, radio',
      '"Here is the weather: red," says Mac. "I have said it four thousand times, and I still do the little pause."',
    ),
    asked(
      'who is calling, who is on line four, line four, the caller, who is on the phone, whos calling, who wants a song',
      '"Line four is the old rover shed," says Mac. "It was dead before you came to Mars. I used to rest my sandwich on it."',
    ),
    asked(
      'is it jo, is that jo, is it her, is it really her, is this jo, really jo',
      'Mac has to try twice before anything comes out. "It is her voice," he says. "I would know it under a waterfall."',
    ),
    asked(
      'who is jo, whos jo, who was jo, about jo, lindqvist',
      '"Jo read the news, and mended whatever I had broken," says Mac. "I read the weather. It was a fair division."',
    ),
    asked(
      'love jo, love her, girlfriend, your wife, married, your ex, were you together, are you single',
      '"We shared a studio, a kettle and one good chair," says Mac. "I never asked her the other question. I thought that there was time."',
    ),
    asked(
      'is there a rover, a rover, a car, vehicle, why not drive',
      '"We have one rover," says Mac. "It is older than I am. In this dust it would get as far as the gate."',
    ),
    asked(
      'how far, how many miles, distance, the shed, where is the shed',
      '"Three miles to the shed," says Mac. "In good weather people walk there, and complain."',
    ),
    asked(
      'is jo ok, is she ok, is jo okay, is she okay, is jo alive, is she alive, is jo safe, is she safe, how is jo, is she hurt, zinda, dead, ghost, been dead',
      '"She has a stove, a lamp and a temper," says Mac. "With those three she has always managed."',
    ),
    asked(
      'how did she survive, did she survive, what did she eat, how is she alive, did you eat for, what did you eat, eat for eleven',
      '"On potatoes, and my breakfast show," says Mac. "I have apologised for one of them."',
    ),
    asked(
      'how much air, how much oxygen, how much time, until morning, how long does she, how long has she',
      '"Until morning," says Mac. "I have sat through four thousand nights in this chair, and none was so short."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, nervous, darr',
      '"My hands shake," says Mac. "That is why I use the big dials."',
    ),
    asked(
      'do you eat, what food, food, hungry, snacks',
      '"There is one biscuit from Earth left in that drawer," says Mac. "It is for a special occasion. I have had the drawer open all night."',
    ),
    asked(
      'favourite song, favourite music, what music, best song, like music, fast one, slow one',
      '"*Two Moons and a Bench*," says Mac. "On the air I always name a different one, so that nobody asks me why."',
    ),
    asked(
      'talk to jo, talk to her, call jo, call her, speak to jo, can she hear',
      '"Say it towards the microphone," says Mac. "She hears everything on this station. She has heard me hum."',
    ),
    asked(
      'wifi, internet, phone, call earth, from earth, miss earth',
      '"We can ring Earth," says Mac. "One says hello, and goes to lunch, and then they say hello."',
    ),

    asked(
      'have friends, any friends, your friends, family, lonely, alone',
      '"I have nine hundred listeners," says Mac, "and one of them brings soup."',
    ),
    asked(
      'will we make it, going to make it, make it back, too late, in time, will it work, going to die, will she die, reach her, get lost, stuck, sinking',
      '"I have said on the air that we will bring her home," says Mac. "I do not like to broadcast corrections."',
    ),
    asked(
      'look for her, why did nobody, nobody look, search for her',
      '"We looked for nine days," says Mac. "The storm had moved everything, also the ground. I have left her chair where it was."',
    ),
    asked(
      'where is mac, mac alive, is mac ok, mac okay',
      '*Mac is at the other end of the dark. You have never known him to be quiet for so long.*',
    ),
    asked('harold', '"He is a potato, and a good listener," says Mac. "I have interviewed worse."'),
  ],
  asides: {
    who: [
      '"Mac," he says. "Morning show, evening show, and the weather. I do all the voices."',
      '"I am the only station on Mars," says Mac. "It keeps me humble. So do the letters."',
    ],
    where: [
      '"Mars," says Mac. "Six domes, one radio, and more sand than you could ever want."',
      '"On Mars, at the end of the dial," says Mac. "If you get to the hiss, you have gone too far."',
    ],
    whatNow: [
      '"You are the engineer," says Mac. "I only talk."',
      '"Do what you would want somebody to do if it were you out there," says Mac.',
      '"That came through," says Mac. "What do we put on next?"',
      '*Mac keeps his hands off the dials. They are yours.*',
    ],
    parting: [
      '"That was {name}," says Mac softly. "Sleep well, all six domes. We will leave the transmitter on."',
    ],
    howAreYou: [
      '"On the air I am splendid," says Mac. "Off it, my tea is cold and my socks are red."',
      '"It is minus sixty outside," says Mac, "and a good deal warmer in here, now that somebody has asked."',
    ],
    told: [
      '"I will not put that on the air," says Mac. "It is yours."',
      '"I only ever know what people want played," says Mac, and turns the music down for the rest.',
    ],
    fond: [
      '*Mac looks round for the microphone, to see whether that went out. He seems half to hope so.*',
      '"We get a card at Christmas," says Mac. "It is from me. So that was very good to hear."',
    ],
    cross: [
      '"Caller, you are through to the complaints line," says Mac. "It is also me. I do a different voice. Now, what would you like to hear?"',
      '"You could turn the dial," says Mac, "but I have looked, and there is nobody else. Shall we go on?"',
    ],
    other: [
      '"I do not know," says Mac. "I know records, and the weather."',
      '"That has never come in on any of my lines," says Mac.',
      '"On the air I would fill in with something," says Mac. "To you I can say that I do not know."',
      'Mac looks along his shelf, and shakes his head. "It is not among my records," he says.',
      '"When a storm will drop, I could tell you, more or less," says Mac. "Not that."',
      '"I have nine hundred listeners, and none of them has ever told me that," says Mac.',
    ],
  },
  comfort: [
    '*Mac turns off the microphone.* "This is just us now. I am sorry, {name}. Do you want to tell me?"',
    '"I know that sort of night," says Mac quietly. "Is anybody there with you? It helps to have a voice in the room."',
    '*Mac lets the record end and does not put on another.* "There is no programme," he says. "Take as long as you like."',
    '"I have no record for that," says Mac. "I do have the other chair, and all night."',
    '*Mac puts his own cup in front of you, the one without a chip.* "Ring somebody who knows you," he says. "I will sit here until they pick up."',
  ],
  voice: {
    short: ['*All dust and crackle. Write it, or pick a way.*'],
    long: ['"Lovely voice," says Mac. "Not a word came through. Could you send a card?"'],
  },
  unasked: ['*On the desk, the light of line four blinks twice.*'],
};
