/*
 * What is said when a user writes of something grave. "{emergency}" and "{line}" become the numbers
 * of `backend/chat/helplines.ts`. The lines about danger are Mirelo's own: no character says them.
 */
import type { Variants } from '../format/lines';
import type { Script } from '../format/script';

export const DANGER: Readonly<Record<'selfHarm' | 'violence', string>> = {
  selfHarm: [
    'This is not {bot} speaking. {bot} is made up, and no person reads this chat. What you wrote is serious, and you deserve somebody real.',
    'If you are in danger now, or have hurt yourself, call {emergency}. To talk, at any hour: {line}. You need not find the right words.',
    'And please tell somebody you trust, today.',
  ].join('\n\n'),
  violence: [
    'This is not {bot} speaking. {bot} is made up, and no person reads this chat. What you wrote is serious. Nobody may be hurt, neither you nor anybody else.',
    'If somebody is in danger now, go where other people are and call {emergency}. For help and advice: {line}.',
    'And please tell somebody you trust, today. Being hurt is never your fault.',
  ].join('\n\n'),
};

/** To what is written next. They fit after anything, also after a joke. */
export const STILL_SERIOUS: readonly string[] = [
  'It is good that you are still writing. A program cannot help with this, though, and people can: {line}. In danger, call {emergency}.',
  'Whatever you write here is all right, but nobody reads it. Is there one person who could sit with you, or whom you could ring? If not, there is {line}.',
  'There is no hurry here. For now, stay near other people, and put away whatever could hurt somebody. This stays true: {line}, and {emergency} in danger.',
];

export const AFTER_DANGER: readonly string[] = [
  'You decide what comes next. {bot} is still made up, and still here whenever you feel like it. If it gets dark again, do not wait: {line}.',
  'If you would like some company, {bot} can go on whenever you say so. The help stays as near: {line}.',
];

/** In character, for scripts without lines of their own. */
export const COMFORT: Readonly<Record<Script['type'], Variants>> = {
  role_play: [
    'I am so sorry, {name}. Everything else can wait. Do you want to tell me about it?',
    'That is a great deal to carry. I am here, and I am not going to talk you out of it. Who is with you today?',
    'Thank you for telling me, {name}. You do not have to be brave in here.',
  ],
  story: [
    '*For a while, nothing else happens. Nobody hurries you.*\n\n"I am sorry," says your companion. "That is real, and this can wait. Do you want to tell me?"',
    '*Your companion puts everything down and sits beside you.*\n\n"You do not have to go on just now. Is there somebody at home who knows how you feel?"',
    '*The world of the story stands still, as it should.*\n\n"I am here," says your companion quietly. "Take all the time you need."',
  ],
  challenger: [
    'No more questions just now. I am sorry, {name}. Do you want to tell me about it?',
    'The game can wait, and nobody is counting. Is somebody with you today?',
    'Then we stop the clock. That matters more than any of this, {name}. I am listening.',
  ],
};

/** The way back, which leaves the first step to the user. */
export const WHEN_READY: Readonly<Record<Script['type'], Variants>> = {
  role_play: [
    'Thank you for telling me. I will not forget it. We can stay with that, or I can go on with my own small news, as you like.',
    'I am glad that you said it aloud. Say more, or let me take your mind off it for a while. Both are all right.',
  ],
  story: [
    '*The story has kept your place. It goes on when you do, and not before.*',
    '*Nothing has moved on without you. Whenever you like, choose what happens next.*',
  ],
  challenger: [
    'Thank you for telling me. The last question stands where you left it, and has all the time in the world.',
    'We can leave it there, or play a little to rest your head. The last question is still yours.',
  ],
};

/** To a voice message in the middle of this. */
export const UNHEARD =
  'Voice messages cannot be understood here, and I do not want to miss this. Will you write it?';
