import type { StoryScript } from '../format/script';
import { asked, choice, picture, scene } from '../format/shorthand';

export const ZOYA: StoryScript = {
  type: 'story',
  page: {
    pretty_format: true,
    story_forward_enabled: true,
    reply_generation_enabled: true,
    reply_generation_heading: 'Your move, partner',
    delete_message_enabled: true,
    read_aloud_enabled: true,
    show_continue_reading_nudge: true,
    show_continue_reading_label: 'read the rest of the file',
    theme_toggle_enabled: true,
    show_chat_play_guide: true,
    play_guide_doc: {
      header: { label: 'How to work a case' },
      content: {
        type: 'markdown',
        description:
          '## You ask the questions\n\nZoya knows the city. **You** notice things. Between you there is one good detective.\n\n### On every turn\n\n1. Read what the witness says, and what they *leave out*.\n2. Pick one of three cards, or write your own line.\n3. If you are stuck, continue, and Zoya follows her nose.\n\n### Worth knowing\n\n- Every exhibit matters, even the glove.\n- People remember how you treated them.\n- No choice ends the case early, but the last page depends on you.\n\n> Everybody lies. The useful thing is what they lie *for*.\n\n### Afterwards\n\nChoose **Replay** in the menu to open the file again and wake somebody else first.',
      },
      cta_label: 'Open the file',
    },
  },
  pushesSuggestions: true,
  opening: [
    '## Case No. 9\n\nTwo in the morning, and the rain has been questioning the city since noon without getting anything out of it. You are asleep on the unpaid bills when the door opens. It is Zoya. It is always Zoya: nobody else knows that the lock is a drawing.\n\nShe hangs her hat on the lamp, drops a wet folder on your desk, and drinks your tea. It is yesterday\'s. She does not appear to notice.\n\n"Eight cases we have had," she says, "and seven were cats. Sit up. This one is going to be in the papers."',
    '**The missing person** is Laila Mirza, twenty-six, the voice of the Regal Theatre. At ten past nine she finished the first verse of *Come Home by Morning*. The lights dipped, as they always do. When they came up there was a microphone, a spotlight, and four hundred people holding their breath.\n\nThe folder holds three things:\n\n- a **photograph** of the stage, taken a second before\n- a **ticket** for seat F9, bought and never used\n- one **grey glove**, left hand, found on the piano\n\nThe doors were watched. The trapdoor has been nailed shut since a magician sued.',
    'Zoya goes to the window and looks at the city as if it owed her money, which it does.\n\n"The police say kidnapping, because they have a form for it. But I have a witness who says that the second verse was *sung*. Eight bars, in the dark, by a woman who was no longer there."\n\nShe turns round.\n\n"The manager is lying and the pianist is scared. We have until the morning edition. **Who do we wake first?**"',
  ],
  openingChoices: [
    choice(
      'The manager',
      'Wake the manager. Liars are worst when sleepy.',
      'Mr. Sethi answers the door fully dressed. He calls Laila "like a daughter" and "a considerable asset" in one breath, and stands in front of his safe throughout.',
    ),
    choice(
      'The pianist',
      'The pianist. Frightened people want to talk.',
      'Old Mr. Pinto saw nothing, he says, before you have asked. He keeps his left hand in his pocket. There is a single grey glove on his hat stand.',
    ),
    choice(
      'Nobody',
      'Let them sleep. I want to see that photograph.',
      'Under the glass, Laila is perfect: silk gown, gardenia, and beneath the hem, a pair of **walking shoes**.',
    ),
  ],
  beats: [
    {
      say: [
        scene(
          'The Regal',
          'Three in the morning. The stage door is open to persuasion.',
          picture('stage'),
        ),
        'An empty theatre is never quiet. It ticks. Zoya stands on the spot where Laila stood and turns slowly round.\n\n"Eight bars of darkness. Twenty seconds. Where would you look?"',
      ],
      choices: [
        choice(
          'The piano',
          'I lift the lid of the piano stool.',
          'No music inside. Only a small gramophone, with a record eight bars long.',
        ),
        choice(
          'The wings',
          'I search behind the curtain.',
          'A silk gown, stuffed in a fire bucket. From beside it a wire runs to a small gramophone under the piano.',
        ),
        choice(
          'The stalls',
          'I sit down in seat F9.',
          'From here, and only here, you can see under the piano. Somebody has hidden a gramophone there.',
        ),
      ],
    },
    {
      say: '"So she was gone before the verse began," says Zoya. "And kidnappers seldom ask you to record something first."\n\nA torch clicks on. Behind it is an usherette, about seventeen, holding a mop like a rifle.',
      choices: [
        choice(
          'Be kind',
          'You are not in trouble. Have you had any supper?',
          "Her name is Bina. Over Zoya's emergency sandwich, she admits that her spare uniform left the building at a quarter past nine.",
          'Bina the usherette now answers your telephone. She has already solved two of the cats.',
        ),
        choice(
          'Bluff',
          'We know all about it. Laila sent us.',
          '"Then did the uniform fit?" she asks, and claps a hand over her mouth.',
          'Bina the usherette has not forgiven your bluff. At the Regal you are always seated behind the pillar.',
        ),
        choice(
          'Observe',
          'That uniform is two sizes too big. Where is yours?',
          'She looks at her cuffs. "She only wanted to borrow it. Nobody looks at us, you see."',
          'You look at ushers now, and waiters, and sweepers. It has doubled your success rate.',
        ),
      ],
    },
    {
      say: 'So the most famous face in the city walked up the aisle selling ices.\n\n"That is how," says Zoya. "I want why." The why is upstairs, in the manager\'s office, in a safe as big as a confession box.',
      choices: [
        choice(
          'Crack it',
          'I try the date of the best takings.',
          'It opens at once. Some men have only one thing by heart.',
        ),
        choice(
          'Search',
          'I look under the blotter for the number.',
          'It is there, labelled *Not the safe*.',
        ),
        choice(
          'Let Zoya',
          'I admire the view while Zoya does something illegal.',
          'It is a fine view of a wall. "Oh look," says Zoya, "it was open."',
        ),
      ],
    },
    {
      say: 'Inside is a contract, signed when Laila was fifteen. She may not leave the city while it runs, and it renews itself **each night that she finishes her song**.\n\nUnder it lie forty letters from a hill town, addressed to her, all unopened.',
      choices: [
        choice(
          'The letters',
          'I take the letters. They belong to her.',
          'They make a warm weight inside your coat. The postmarks say Kasauli.',
          'Laila read all forty letters on the way up the hill, in order, and answered each one aloud at the kitchen table.',
        ),
        choice(
          'The contract',
          'I take the contract and read the small print.',
          '*Should the Artist once fail to finish, this agreement lapses at dawn, unless she is back on the premises.* Zoya whistles.',
          'The contract is now taught at the law college, as a warning. Eleven other singers have been to see you about theirs.',
        ),
        choice(
          'Photograph',
          'I photograph everything and leave no trace.',
          'Twelve exposures, every one of them a front page.',
          'Your photographs ran for a week. Mr. Sethi now manages a car park, under supervision.',
        ),
      ],
    },
    {
      say: [
        scene('The City Before Dawn', 'Ten past four.', picture('city-at-night')),
        'Mr. Pinto is waiting under the street lamp, in one glove.\n\n"I took it off to start the gramophone," he says. "Her mother buys F9 every year and is too ill to come. She did not finish the song, so at dawn she is free. But Sethi has men at the station, and the first train is at six."',
      ],
      choices: [
        choice(
          'Run',
          'To the station, by the rooftops if we must.',
          'You must. Zoya loses a heel and you lose some illusions about your knees.',
        ),
        choice(
          'Mislead',
          'I ring Sethi and say she was seen at the docks.',
          'Two black cars tear off towards the sea. That leaves only Sethi himself.',
        ),
        choice(
          'Recruit',
          'Mr. Pinto, how fast can you wake the band?',
          'Eleven minutes. They come in pyjamas, with the tuba.',
        ),
      ],
    },
    {
      say: [
        scene('Platform Two', 'Nine minutes to six.', picture('night-train')),
        'She is on a bench, in an usherette\'s jacket, with a gardenia in the pocket.\n\n"You are the detectives," Laila says. "I suppose that he is paying you to find me."\n\nHe is, as it happens. It is a year\'s rent.',
      ],
      choices: [
        choice(
          'Refuse it',
          'We are looking for a singer. You are clearly an usherette.',
          'Zoya sighs for the rent, and moves so as to block the view from the gate.',
          'The rent is still owing. But each month a basket of hill apricots arrives, from nobody.',
        ),
        choice(
          'Ask her',
          'What do you want, Miss Mirza?',
          'She has to think. It is eleven years since anybody asked. "To sing in a kitchen," she says.',
          'They say that in Kasauli people take the long way to market, past one kitchen window.',
        ),
        choice(
          'Earn it',
          'He pays us to find you. He did not say when to tell him.',
          '"Noon," says Zoya, "would be a civilised hour."',
          "Sethi's cheque cleared a day before his accounts were frozen. The office has a real lock now.",
        ),
      ],
    },
    {
      say: 'Sethi comes through the gate with a constable, pointing. The sky over the goods yard is turning grey. You need **three minutes**.',
      choices: [
        choice(
          'Explain',
          'I gather everyone and explain the case, very slowly.',
          'You begin with the history of the glove. The constable is enthralled. You have just reached the thumb when the whistle blows.',
        ),
        choice(
          'Accuse',
          'Constable, ask that man about forty stolen letters.',
          "The constable's father was a postman. He takes out his notebook like a man drawing a sword.",
        ),
        choice(
          'Sing',
          'I start singing Come Home by Morning.',
          'You are dreadful, so the porters join in to cover it, and then the whole platform. Nobody can get through a crowd like that.',
        ),
      ],
    },
    {
      say: [
        scene('Case Closed', 'Sunrise, two minutes past six.', picture('sunrise-town')),
        'The train pulls out into the light. From the last carriage, faint and unaccompanied, comes the second verse.\n\nZoya writes on the folder: *Nobody was missing. She knew exactly where she was.*\n\n"Breakfast," she says. "You are paying."',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Zoya puts down her pencil. "That is not for the file," she says. "Where does it begin?"',
    '"I cannot read that one," says Zoya, "and I read people for a living. Are you okay?"',
    '"Is that about the case, or about you?" says Zoya. "If it is about you, the case can wait."',
    '*Zoya leaves the case where it is, and gives you her whole attention. The night can wait.*',
    '"I do not draw conclusions from one line," says Zoya. "How are you?"',
    '"Say what we do next, or tell me what is up," says Zoya. "I have time for either."',
  ],
  rating: {
    title: 'How was Case No. 9?',
    subtitle: 'Zoya says that she does not read reviews. She does.',
  },
  recall: {
    person: [
      '"I have nothing on {thing}," says Zoya. "It is the nicest thing that I can say of anybody."',
    ],
    work: ['"So {thing} is your alibi," says Zoya. "I have heard worse ones from bishops."'],
    event: ['"About {thing}," says Zoya. "Look them in the eye, and admit nothing."'],
  },
  leftOpen: [
    '"That one I never solved," says Zoya. "I have kept the file. By now it is mostly coffee."',
  ],
  epilogue: [
    'The file is closed. **Replay**, in the menu, opens it again.',
    '"Case No. 10 is a cat," says Zoya. "I would choose **Replay**, if I were you."',
    '*The rain has nothing further to add.*',
    '*Somebody has left a cat on the desk, with a folder.*',
  ],
  topics: [
    asked(
      'what do we know, clues, the clue, evidence, what happened',
      '"Four hundred people, twenty dark seconds, one glove," says Zoya. "I have solved cases with less. I have also been paid with less."',
    ),
    asked(
      'ticket, photograph, photo',
      '"Seat F9," says Zoya. "Paid for, and nobody ever sits in it. I find an empty chair very talkative."',
    ),
    asked(
      'killed, murder, murdered, is she dead',
      '"Nobody is dead until I have seen the paperwork," says Zoya.',
    ),
    asked(
      'who is missing, whos missing, the case, this case, where is the singer, where is laila, who is laila, the singer, what happened to laila, who took',
      '"Laila Mirza," says Zoya. "Four hundred people can sing you her songs. Not one can tell me what she has for breakfast."',
    ),
    asked(
      'who did it, guilty, the killer, culprit, kidnap*, who is lying',
      '"Everybody, a little," says Zoya. "The trick is to find the one who is enjoying it least."',
      '"I have a name in mind," says Zoya. "I had a name in mind on the last case, too. He sued."',
    ),
    asked(
      'glove, one grey glove',
      '"A man who wears one glove has done something with the other hand," says Zoya.',
    ),
    asked(
      'sethi, mr sethi, the manager',
      '"He manages the theatre," says Zoya. "He also manages to stand in front of whatever I want to see."',
    ),
    asked('are you single, married, your ex', '"I had a husband," says Zoya. "I solved him."'),
    asked(
      'cat, cats, other cases, case no 8, last case',
      '"Eight cases, and six of them were cats," says Zoya. "The cats paid."',
    ),
    asked(
      'are we the police, detective, my partner, who am i, what am i',
      '"You are my partner," says Zoya. "Half of the fee, half of the rain."',
    ),
  ],
  asides: {
    who: [
      '"Zoya," she says. "It is on the door. It is spelt wrong, but it is on the door."',
      '"I am the half of this firm that stands up," says Zoya.',
    ],
    where: [
      '"In a city that is lying to us," says Zoya. "You can tell by the lights."',
      '"Somewhere between the crime and breakfast," says Zoya.',
    ],
    whatNow: [
      '"I have a hunch," says Zoya. "But I had the last one. It is your turn."',
      'Zoya tips her hat back, and waits. "You lead," she says.',
      '"I have heard you," says Zoya. "Where do we go from here?"',
      '*There is more than one door on this street. Zoya lets you pick.*',
    ],
    parting: ['"Go home," says Zoya. "I shall sit here and be rained on. It helps me to think."'],
    howAreYou: [
      '"Awake," says Zoya. "In this trade it counts as good health."',
      '"Wet, unpaid and thinking," says Zoya. "So it is an ordinary Tuesday."',
    ],
    told: [
      '"I had not worked that out," says Zoya, and waits for the rest.',
      'Zoya does not write it down. "That is yours," she says. "I only listen."',
    ],
    fond: [
      '"Flattery," says Zoya, and puts up her collar. It does not quite hide the smile. "Keep it for the witnesses."',
      '"I shall put that in the file," says Zoya. "I may even read it again."',
    ],
    cross: [
      'Zoya pushes her hat back. "It has been a long night," she says. "Coffee, or shall we get to the next door?"',
      '"Noted," says Zoya. "I have been thrown out of better offices by ruder people. Do you want to go on?"',
    ],
    other: [
      '"No idea," says Zoya. "I know locks, and liars. What put you on to it?"',
      '"That is not in the file," says Zoya, "and I will not put a guess in it."',
      'Zoya shakes her head. "I have no lead on that. Is it important?"',
      '"In this trade one ought to say so when one does not know," says Zoya. "I do not know."',
      '"The city keeps that to itself," says Zoya. "It keeps a good deal to itself."',
      '"What anybody has in their pockets, I could tell you," says Zoya. "Not that. When did it come up?"',
    ],
  },
  comfort: [
    '*Zoya closes the file.* "That is no case. That is you. I am sorry, {name}. Do you want to tell me?"',
    '*Zoya hangs her dry coat round your shoulders.* "The city can keep its secrets for one night," she says. "Is there somebody you can ring?"',
    '"I will not ask you anything," says Zoya, and sits down beside you. "I am just here."',
  ],
  voice: {
    short: ['"Walls have ears, and I do not. Write it down."'],
    long: ['"A statement is no good unless it is in writing, partner."'],
  },
  unasked: ['*A note slides under the door: "Still raining. Still lying. Z."*'],
};
