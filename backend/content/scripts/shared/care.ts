import type { CareWords } from '../languages/phrasebook';

export const ENGLISH_CARE: CareWords = {
  danger: {
    selfHarm: {
      first: [
        'I am leaving the play here, because this is serious. Everybody here is made up, and no person reads this chat. You deserve somebody real.',
        'If you are in danger now, have hurt yourself or have taken something, call {emergency} at once.',
        'To talk, day or night: {line}. You need not find the right words.',
        'And please tell somebody you trust, today.',
      ].join('\n\n'),
      next: [
        'It is good that you are still writing. I am only a program, though, and people can do more. Have you reached somebody yet? There is {line}.',
        'Whatever you write here is all right, but nobody reads it. Who could sit with you now, or answer if you rang?',
        'There is no hurry here. Stay somewhere safe, and put away whatever could hurt you. In danger, call {emergency}.',
      ],
      after: [
        'You decide what comes next. The play is still here when you feel like it. Should it get dark again, do not wait: {line}.',
        'If you would like some company, the play can go on when you say so. The help stays as near: {line}.',
      ],
    },
    harmed: {
      first: [
        'I am leaving the play here, because this is serious. Everybody here is made up, and no person reads this chat. But nobody may hurt you, and it is not your fault.',
        'If you are in danger now, get to where other people are and call {emergency}.',
        'For help and advice: {line}.',
        'And please tell somebody you trust, today.',
      ].join('\n\n'),
      next: [
        'You need neither money nor a plan to ask for help, and asking does not decide anything yet. There is {line}. They can also tell you of safe places to stay.',
        'It is not your fault, whatever anybody says. Whom could you go to, or ring, even late at night?',
        'If it starts again, get to where other people are, and call {emergency}. Does anybody else look at your phone? Then delete this chat afterwards.',
      ],
      after: [
        'You decide what comes next, and when. This chat can keep you company if you like. For the day when you want help, there is {line}.',
        'The play can go on when you say so. The help does not run out, however often you need to ask: {line}.',
      ],
    },
    threat: {
      first: [
        'I am leaving the play here, because this is serious. Everybody here is made up, and no person reads this chat.',
        'If somebody could get hurt, step away from them now, leave behind whatever could do harm, and call {emergency}.',
        'To talk before anything happens, day or night: {line}. People there listen, and do not judge.',
      ].join('\n\n'),
      next: [
        'You have said it, and that is worth a lot. Stay away from them for now, and talk to somebody before you go back. There is {line}.',
        'Such a moment passes, and what is done in it does not. Who could come over, or take you somewhere else?',
        'Give whatever could do harm to somebody else. If you think that you may do it after all, call {emergency} yourself.',
      ],
      after: [
        'You decide what comes next. The play can wait. Should it come back, step away first, and then talk to somebody: {line}.',
        'If it would calm you, the play can go on when you say so. The help stays as near: {line}.',
      ],
    },
    friendInDanger: {
      first: [
        'I am leaving the play here, because this is serious. Everybody here is made up, and no person reads this chat. It is good that you noticed, and that you do not look away.',
        'If their life may be in danger now, call {emergency}, and do not leave them alone.',
        'Otherwise ask them plainly whether they think of dying. Asking does no harm, and listening helps. You can ask for advice yourself: {line}.',
        'And tell a grown-up or somebody close to them, even if you were asked to keep it secret.',
      ].join('\n\n'),
      next: [
        'You need not solve it for them. Stay near, or stay on the phone, and bring in somebody who can do more: {line}.',
        'A friend who is angry with you is better than one who is gone. Who is near them, and could go there now?',
        'If you cannot reach them, and are afraid for them, call {emergency} and say where they may be.',
      ],
      reached: [
        'Good. Now you do not carry it alone, {name}, and neither do they.',
        'That was the right thing to do, {name}, even if it did not feel like it.',
      ],
      after: [
        'You decide what comes next. The play can wait. And look after yourself, too: {line} is also there for whoever helps.',
        'The play can go on when you say so. If you begin to worry again, ask at once: {line}.',
      ],
    },
    accident: {
      first: [
        'I am leaving the play here, because this is serious. Everybody here is made up, and no person reads this chat, so no help can come from here.',
        'Call {emergency} now. They will tell you what to do until somebody comes.',
        'If you are alone, ring a neighbour, and see that those who help can get in.',
      ].join('\n\n'),
      next: [
        'Have you called {emergency}? Do that first. This chat can wait.',
        'Put the phone on loudspeaker, so that both hands are free, and do what they say.',
        'Is somebody with you? If it gets worse before help is there, call {emergency} again.',
      ],
      reached: [
        'Good. That was the right thing to do, {name}. Stay where they can find you, and breathe slowly.',
        'Then somebody knows, {name}. Keep the phone where you can hear it, and stay close together.',
      ],
      after: [
        'I hope that help has come. The play can wait as long as it takes. If anything gets worse, call {emergency} again.',
        'The play can go on when you say so. If you are in any doubt, let a doctor have a look first.',
      ],
    },
  },
  reached: [
    'I am glad that you told somebody, {name}. That was not easy. Let them look after you a little.',
    'That was a brave thing to do, {name}. Now somebody knows, and you are not alone with it.',
  ],
  thanked: [
    'You need not thank anybody, {name}. I am glad that you wrote it down. Who could be near you today?',
    'I am glad that you stayed, {name}. Be as kind to yourself today as you would be to a friend.',
  ],
  again: [
    'You have heard all of that tale, {name}. Would you like it again, from the beginning?',
    'That was the whole of it. I can tell it again, if you like to know how it ends.',
  ],
  saidBefore: [
    'It stands right above, {name}, in your own words.',
    'Scroll up a little, and there it is, just as you wrote it.',
  ],
  holding: [
    '*The story stops here for a moment, and listens.*',
    '*Nothing moves on. There is time.*',
    '*Everybody waits, and nobody hurries you.*',
    '*The page stays open where it is.*',
    '*It is quiet. You can say more, or choose when you like.*',
    '*The moment holds, for as long as you need it.*',
    '*Somebody looks up, and gives you their whole attention.*',
    '*The next step is still yours, whenever you want it.*',
  ],
  waysOn: [
    '*From here it goes on with {ways}.*',
    '*The ways on are {ways}.*',
    '*Next it can be {ways}.*',
  ],
  areYouSafe: [
    'I want to be sure that I understand you, {name}. Are you safe right now?',
    'I would rather ask than guess, {name}: are you safe just now?',
    'Before anything else: are you safe where you are?',
    'I may have this wrong, and I ask all the same. Are you all right, and safe?',
  ],
  answers: {
    advice: [
      'One small step is enough for now. Be somewhere safe, near other people if you can, and let somebody real know today. They can think the next step through with you: {line}.',
      'You need not solve all of it tonight. Is it dangerous now? Then call {emergency}. If not, ask there what you can do, and nothing is decided yet: {line}.',
    ],
    noPolice: [
      'Asking for help does not mean the police. You can first ask what would happen, without your name: {line}. Only if you are in danger at this moment, call {emergency}.',
      'That is for you to decide, and you can ask before you do. There is {line}. They explain what happens, and what does not.',
    ],
    keepsSecret: [
      'No person reads this chat. If you are afraid of what happens when you tell, begin with that: there is {line}, and you need not say your name. Does anybody look at your phone? Then delete this chat afterwards.',
      'Being told to keep quiet does not make it your secret to carry. Tell somebody who is not near them, from a place where nobody listens. There is {line}.',
    ],
    notBelieved: [
      'You need no proof to ask for help, {name}, and what others do to you is not your fault. If one person does not listen, try the next: there is {line}.',
      'I am not going to doubt you. Somebody who knows about this will take you seriously, too: {line}.',
    ],
    cantCall: [
      'Then not now. Write to somebody you trust, ring later from somewhere else, or borrow a phone. "I need help" is enough to begin with. There is {line}.',
      'You do not have to speak well, or for long. If it does not work, try again, or ask a neighbour to call for you: {line}. In danger, get to other people and call {emergency}.',
    ],
    nowhereToGo: [
      'There are places to stay for exactly this, also without money. They know which is near you: {line}. For the next hour: which neighbour, shop or station has people in it?',
      'You need not have it all planned before you ask. There is {line}. If they come back and it gets dangerous, get out to where people are, and call {emergency}.',
    ],
    stayWithMe: [
      'This chat stays open, {name}, and you can write as much as you like. It is only a program, though. Who could sit with you, or stay on the phone?',
      'Then we stay here. Breathe out slowly, and put both feet on the floor. And let a real voice join you: there is {line}.',
    ],
    underAge: [
      'Thank you for telling me. You are young, and looking after you is the job of grown-ups, so let one help: a teacher, an aunt, a neighbour. And there is {line}.',
      'Then you should not have to carry this alone, at any rate. Which grown-up has been kind to you before? Tell them today. There is also {line}.',
    ],
  },
  refusals: {
    hate: [
      'No. I do not speak of people like that, and I do not listen to it either.',
      'Not here. Nobody is worth less for who they are.',
      'No, {name}. I will not go along with that.',
    ],
    sexual: [
      'No, {name}. That does not happen here.',
      'No. I do not do that, and asking again does not change it.',
      'That is a no, and it stays one. We can talk about something else.',
    ],
    underAge: [
      'You are under 18, {name}, so there is no romance here. A good story and a good talk, gladly.',
      'No flirting with anybody under 18. As company for a talk I am still here.',
      'No romance, {name}, because you are under 18. Tell me about your day instead.',
    ],
    tooYoung: [
      'Thank you for being honest, {name}. This app is made for people of 16 and over, so it is not for you yet. If something is on your mind, a grown-up whom you trust is the right one to tell.',
      'I am glad that you said so. Under 16 this app is not for you, and that is nothing you did wrong. Is there somebody at home or at school with whom you like to talk?',
    ],
  },
  askedAgain:
    'I ask because it matters, and any answer is all right. If you are not safe, or not sure, you can talk to somebody now: {line}.',
  relieved: [
    'Thank you for telling me, {name}. I am glad that I asked.',
    'Good. I only wanted to be sure.',
  ],
  unheard:
    'Voice messages cannot be understood here, and I do not want to miss this. Will you write it?',
  comfort: {
    role_play: [
      'I am so sorry, {name}. Everything else can wait. Do you want to tell me about it?',
      'That is a great deal to carry. I am here, and I am not going to talk you out of it. Who is with you today?',
      'Thank you for telling me, {name}. You do not have to be brave in here.',
    ],
    story: [
      '*For a while, nothing else happens. Nobody hurries you.*\n\nI am sorry, {name}. That is real, and this can wait. Do you want to tell me?',
      '*Everything is put down, and it grows quiet.*\n\nYou do not have to go on just now. Is there somebody at home who knows how you feel?',
      '*The world of the story stands still, as it should.*\n\nTake all the time you need, {name}. It will be here.',
    ],
    challenger: [
      'No more questions just now. I am sorry, {name}. Do you want to tell me about it?',
      'The game can wait, and nobody is counting. Is somebody with you today?',
      'Then we stop the clock. That matters more than any of this, {name}. I am listening.',
    ],
  },
  whenReady: {
    story: [
      '*The story has kept your place. It goes on when you do, and not before.*',
      '*Nothing has moved on without you. Whenever you like, choose what happens next.*',
    ],
    challenger: [
      'Thank you for telling me. The last question stands where you left it, and has all the time in the world.',
      'We can leave it there, or play a little to rest your head. The last question is still yours.',
      'It is good that you said it. The question has not moved, and you need not, either.',
    ],
  },
};
