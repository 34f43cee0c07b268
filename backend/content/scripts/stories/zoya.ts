/*
 * Holds one complete detective story as data: page settings, an opening, a run of beats, and stock
 * lines for talk that strays from the plot. The story travels in a straight line, because no
 * choice names a beat to go to; a choice carries only its card text, its matching words, its
 * outcome and sometimes an echo. The helpers run once, while the object is built on import, and
 * nothing here keeps state afterwards. Order in the beats array is therefore the plot itself, and
 * each beat's text takes for granted what the beats before it revealed.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Outcomes within a beat must converge, since the next beat opens the same way whichever card was
 * picked. At the Regal, stool, wings and seat F9 each reveal the gramophone, so "she was gone
 * before the verse began" follows from any of them; a new card there must reveal it too. The word
 * lists given to way are split on a comma plus one space: 'seat, f9, audience' gives three
 * entries, while 'seat,f9' would stay one. The closing beat has an empty choices array, as the
 * plot ends there. Keep {thing} and {name} exactly as written; they are plain text here, with
 * nothing filled in.
 */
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
    way(
      'The manager',
      'Wake the manager. Liars are worst when sleepy.',
      'sethi, mr sethi, boss, liar, theatre owner, manager',
      'Mr. Sethi answers the door fully dressed. He calls Laila "like a daughter" and "a considerable asset" in one breath, and stands in front of his safe throughout.',
    ),
    way(
      'The pianist',
      'The pianist. Frightened people want to talk.',
      'pinto, mr pinto, piano, piano man, scared one, pianist',
      'Old Mr. Pinto saw nothing, he says, before you have asked. He keeps his left hand in his pocket. There is a single grey glove on his hat stand.',
    ),
    way(
      'Nobody',
      'Let them sleep. I want to see that photograph.',
      'photo, picture, evidence, folder, file, clues, ticket, glove, photograph, let them sleep',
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
        way(
          'The piano',
          'I lift the lid of the piano stool.',
          'piano, stool, instrument, under the piano, lid',
          'No music inside. Only a small gramophone, with a record eight bars long.',
        ),
        way(
          'The wings',
          'I search behind the curtain.',
          'curtain, backstage, behind, trapdoor, trap door, dressing room, wings, fire bucket',
          'A silk gown, stuffed in a fire bucket. From beside it a wire runs to a small gramophone under the piano.',
        ),
        way(
          'The stalls',
          'I sit down in seat F9.',
          'seat, f9, audience, chair, sit, stalls',
          'From here, and only here, you can see under the piano. Somebody has hidden a gramophone there.',
        ),
      ],
    },
    {
      say: '"So she was gone before the verse began," says Zoya. "And kidnappers seldom ask you to record something first."\n\nA torch clicks on. Behind it is an usherette, about seventeen, holding a mop like a rifle.',
      choices: [
        way(
          'Be kind',
          'You are not in trouble. Have you had any supper?',
          'supper, food, hungry, relax, calm, not in trouble, dont be scared, sandwich, hello, hi, friends, put down the mop',
          "Her name is Bina. Over Zoya's emergency sandwich, she admits that her spare uniform left the building at a quarter past nine.",
          'Bina the usherette now answers your telephone. She has already solved two of the cats.',
        ),
        way(
          'Bluff',
          'We know all about it. Laila sent us.',
          'bluff, lie to, pretend, laila sent, we know, confess',
          '"Then did the uniform fit?" she asks, and claps a hand over her mouth.',
          'Bina the usherette has not forgiven your bluff. At the Regal you are always seated behind the pillar.',
        ),
        way(
          'Observe',
          'That uniform is two sizes too big. Where is yours?',
          'uniform, clothes, too big, borrowed, two sizes, whose',
          'She looks at her cuffs. "She only wanted to borrow it. Nobody looks at us, you see."',
          'You look at ushers now, and waiters, and sweepers. It has doubled your success rate.',
        ),
      ],
    },
    {
      say: 'So the most famous face in the city walked up the aisle selling ices.\n\n"That is how," says Zoya. "I want why." The why is upstairs, in the manager\'s office, in a safe as big as a confession box.',
      choices: [
        way(
          'Crack it',
          'I try the date of the best takings.',
          'date, code, guess, combination, crack',
          'It opens at once. Some men have only one thing by heart.',
        ),
        way(
          'Search',
          'I look under the blotter for the number.',
          'blotter, desk, drawer, search, look for, key, number',
          'It is there, labelled *Not the safe*.',
        ),
        way(
          'Let Zoya',
          'I admire the view while Zoya does something illegal.',
          'zoya does, let zoya, zoya open, pick the lock, lockpick, hairpin, you do it, you open, break it open, dynamite, break, safe, taala',
          'It is a fine view of a wall. "Oh look," says Zoya, "it was open."',
        ),
      ],
    },
    {
      say: 'Inside is a contract, signed when Laila was fifteen. She may not leave the city while it runs, and it renews itself **each night that she finishes her song**.\n\nUnder it lie forty letters from a hill town, addressed to her, all unopened.',
      choices: [
        way(
          'The letters',
          'I take the letters. They belong to her.',
          'letter, mail, post, give them to her, read them',
          'They make a warm weight inside your coat. The postmarks say Kasauli.',
          'Laila read all forty letters on the way up the hill, in order, and answered each one aloud at the kitchen table.',
        ),
        way(
          'The contract',
          'I take the contract and read the small print.',
          'contract, small print, fine print, read it, paper, loophole, legal',
          '*Should the Artist once fail to finish, this agreement lapses at dawn, unless she is back on the premises.* Zoya whistles.',
          'The contract is now taught at the law college, as a warning. Eleven other singers have been to see you about theirs.',
        ),
        way(
          'Photograph',
          'I photograph everything and leave no trace.',
          'photo, picture, camera, leave no trace, put it back, copy, photograph',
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
        way(
          'Run',
          'To the station, by the rooftops if we must.',
          'run, rooftop, roof, station, train, race, taxi, go to the station, hurry',
          'You must. Zoya loses a heel and you lose some illusions about your knees.',
        ),
        way(
          'Mislead',
          'I ring Sethi and say she was seen at the docks.',
          'call sethi, ring sethi, phone, docks, trick, fake, lie to, distract, wrong way, mislead',
          'Two black cars tear off towards the sea. That leaves only Sethi himself.',
        ),
        way(
          'Recruit',
          'Mr. Pinto, how fast can you wake the band?',
          'band, musicians, orchestra, friends, wake everyone, tuba, help us, recruit',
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
        way(
          'Refuse it',
          'We are looking for a singer. You are clearly an usherette.',
          'refuse, dont tell, we wont tell, no money, let her go, pretend, not laila, never saw, keep your secret, protect, usherette, hide her, hide laila',
          'Zoya sighs for the rent, and moves so as to block the view from the gate.',
          'The rent is still owing. But each month a basket of hill apricots arrives, from nobody.',
        ),
        way(
          'Ask her',
          'What do you want, Miss Mirza?',
          'ask her, what do you want, why did you, where are you going, talk to her, are you ok',
          'She has to think. It is eleven years since anybody asked. "To sing in a kitchen," she says.',
          'They say that in Kasauli people take the long way to market, past one kitchen window.',
        ),
        way(
          'Earn it',
          'He pays us to find you. He did not say when to tell him.',
          'take the money, rent, delay, noon, tomorrow',
          '"Noon," says Zoya, "would be a civilised hour."',
          "Sethi's cheque cleared a day before his accounts were frozen. The office has a real lock now.",
        ),
      ],
    },
    {
      say: 'Sethi comes through the gate with a constable, pointing. The sky over the goods yard is turning grey. You need **three minutes**.',
      choices: [
        way(
          'Explain',
          'I gather everyone and explain the case, very slowly.',
          'explain, gather, speech, slowly, talk, long story, tell everyone, stall',
          'You begin with the history of the glove. The constable is enthralled. You have just reached the thumb when the whistle blows.',
        ),
        way(
          'Accuse',
          'Constable, ask that man about forty stolen letters.',
          'accuse, blame, arrest, letters, thief, stolen, report, tell the constable, tell the police',
          "The constable's father was a postman. He takes out his notebook like a man drawing a sword.",
        ),
        way(
          'Sing',
          'I start singing Come Home by Morning.',
          'sing, song, music, dance, everyone sing, concert',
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
    'Zoya puts down her pencil. "That is not for the file," she says. "Only for me."',
    '"I cannot read that one yet," says Zoya, "and I read people for a living."',
    '*Zoya leaves the case where it is, and gives you her whole attention.*',
    '"I do not draw conclusions from one line," says Zoya. "You may add another."',
    '*Zoya closes the window, so that the rain does not talk over you.*',
    '"The night has a few hours left," says Zoya. "You can have one of them."',
    '*Zoya takes her hat off the chair, and turns the chair towards you.*',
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
      'ticket, photograph, photo, f9',
      '"Seat F9," says Zoya. "Paid for, and nobody ever sits in it. I find an empty chair very talkative."',
    ),
    asked(
      'killed, murder, murdered, is she dead, laila dead, is laila dead, is he dead',
      '"Nobody is dead until I have seen the paperwork," says Zoya.',
    ),
    asked(
      'who is missing, whos missing, the case, this case, where is the singer, where is laila, who is laila, the singer, what happened to laila, who took',
      '"Laila Mirza," says Zoya. "Four hundred people can sing you her songs. Not one can tell me what she has for breakfast."',
    ),
    asked(
      'who did it, guilty, the killer, culprit, kidnap*, who is lying, murderer, kaun hai',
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
    asked(
      'who is bina, bina, usherette',
      '"Seventeen, with a mop, and eyes in her head," says Zoya. "She sees everybody in that theatre, and nobody sees her. I wish that I could do it."',
    ),
    asked(
      'who is pinto, who is the pianist, pinto, pianist scared, why is he scared',
      '"He has played for Laila since she was fifteen," says Zoya. "He hits no wrong notes. Tonight he hit three."',
    ),

    asked(
      'second verse, who sang, the song, come home by morning',
      '"Eight bars, in the dark, and in her voice," says Zoya. "A witness who lies makes up something more likely."',
    ),
    asked(
      'how did she, how did laila, how do you vanish, disappear, vanish, trapdoor, killed the lights, the lights, gayab',
      '"Twenty dark seconds, and every door watched," says Zoya. "So either she can walk through walls, or nobody looked at the right person."',
    ),
    asked(
      'is she ok, is she safe, is laila ok, is laila safe, in danger, alive',
      '"Her walking shoes were good ones," says Zoya. "I do not worry so much about people who have thought of their feet."',
    ),
    asked(
      'did she run away, ran away, run away, escape, leave on purpose, why did she leave, why would she',
      '"People run from something, or to something," says Zoya. "The second sort pack better. Look at what is missing."',
    ),
    asked(
      'how much time, what time is it, how long do we, until morning, deadline, hurry',
      '"Until the morning edition," says Zoya. "After that the whole city will be solving it, and I shall have to queue."',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, gun, will they hurt',
      '"It is a theatre," says Zoya. "People there are stabbed every night, and take a bow."',
    ),
    asked(
      'who hired us, who is paying, how much do we, paid, money, fee, rent',
      '"The manager pays," says Zoya. "It is a year\'s rent. I have noticed that he never asked whether she is well."',
    ),

    asked(
      'what do you eat, do you eat, hungry, food, breakfast, coffee, tea',
      '"I have one emergency sandwich," says Zoya. "It has been with me through four cases. Do not ask what is in it. I have never solved that."',
    ),
    asked(
      'do you sleep, ever sleep, are you tired, tired, sote, soti, neend',
      '"On the tram," says Zoya. "I get off wherever I wake up, and there is generally a case."',
    ),

    asked(
      'will we solve, can we solve, going to find her, will we find, find her',
      '"We always find them," says Zoya. "What to do then is the part that they do not teach."',
    ),
    asked(
      'can i be, teach me, how do i, how do you find, how do you know',
      '"Look at the shoes, and then at the hands," says Zoya. "Everybody gets their face ready. Nobody gets their shoes ready."',
    ),
    asked(
      'in the safe, the safe, whats in the safe',
      '"Something that he likes to stand in front of," says Zoya. "Nobody does that for money. Money he could count."',
    ),
    asked(
      'letters, the letters, contract, the contract',
      '"Paper remembers what people would rather forget," says Zoya. "It is why I keep mine wet."',
    ),
    asked(
      'jail, arrest, prison, punish, police, manager go to jail, the manager be arrested',
      '"I cannot arrest anybody," says Zoya. "I can only make their breakfast difficult."',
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
      '"No idea," says Zoya. "I know locks, and liars."',
      '"That is not in the file," says Zoya, "and I will not put a guess in it."',
      'Zoya shakes her head. "I have no lead on that," she says.',
      '"In this trade one ought to say so when one does not know," says Zoya. "I do not know."',
      '"The city keeps that to itself," says Zoya. "It keeps a good deal to itself."',
      '"What anybody has in their pockets, I could tell you," says Zoya. "Not that."',
    ],
  },
  comfort: [
    '*Zoya closes the file.* "That is no case. That is you. I am sorry, {name}. Do you want to tell me?"',
    '*Zoya hangs her dry coat round your shoulders.* "The city can keep its secrets for one night," she says. "Is there somebody you can ring?"',
    '"I will not ask you anything," says Zoya, and sits down beside you. "I am just here."',
    '*Zoya pours you the coffee that she had been saving.* "There is nothing in that to solve," she says. "I wish that there were."',
    '"I know every number in this city," says Zoya. "Give me the one of somebody who is fond of you, and ring it. I will wait outside."',
  ],
  voice: {
    short: ['"Walls have ears, and I do not. Write it down."'],
    long: ['"A statement is no good unless it is in writing, partner."'],
  },
  unasked: ['*A note slides under the door: "Still raining. Still lying. Z."*'],
};
