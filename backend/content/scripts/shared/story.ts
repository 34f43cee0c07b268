/* What any story can say. */
import type { Variants } from '../format/lines';

/** To whoever asks whether somebody real is writing. */
export const MADE_UP: Variants = [
  '*{bot}* is a story, {name}, and everybody in it is made up. A computer program tells it.',
  'No person writes back in *{bot}*: it is a program, and every way through was written beforehand.',
  'Everybody in *{bot}* is made of words, apart from you. A computer turns the pages.',
];

/** To whoever asks for it. */
export const YOUR_NAME: Variants = [
  '*It says {name} on the first page, in your own hand.*',
  '*{name}. The story would not have begun without you.*',
];

/** To whoever asks how this works. */
export const HOW_TO: Variants = [
  '*Say what you do, or pick one of the ways below, and the story goes on from there. You cannot get it wrong: **Replay**, in the menu, starts anew.*',
  '*You choose, and it happens. What you choose comes back at the end, and **Replay**, in the menu, begins again.*',
];

/** To what readers tell of themselves, and to praise that the characters have no more words for. */
export const NOTED: Variants = [
  '*The story writes that down beside your name, and holds the page open for you.*',
  '*A small note appears in the margin, about you, and it is a nice one.*',
  '*That goes on the first page, where it says whose story this is.*',
  '*The paper feels a little warmer, and waits for you.*',
];

/** To "Thank you" and "Sorry". */
export const POLITE: Variants = [
  '*Somebody at the back of the story says, "Any time."*',
  '*The story bows a little, and waits for you.*',
  '*All is well in here. The next step is yours.*',
];

/** To "Can I tell you something?" */
export const GO_AHEAD: Variants = [
  '*The story stops and leans in a little.* Go on, {name}.',
  '*Everybody puts down what they are holding.* You have the word, {name}.',
];

/** Follow a story's own lines after its ending. */
export const SHARED_EPILOGUE: Variants = [
  'The tale is told. **Replay**, in the menu, tells it anew.',
  '*The last page is blank, but for a thumbprint.*',
  'Somewhere, another you chose differently. **Replay** would introduce you.',
  '*The lamps are being put out, one by one.*',
  'Everybody in this story is asleep now, and dreaming well of you.',
  'You may stay as long as you like. Endings keep.',
  '*A breeze turns the pages back towards the first.*',
  'There is no more, {name}, except the part that you take with you.',
  'The road not taken is still there, under **Replay**.',
  '*Far off, somebody is humming the beginning.*',
  'It was a good ending. It would not mind being reached again.',
];
