/* What any story can say. */
import type { Variants } from '../format/lines';
import type { Aside, SharedAside } from '../format/script';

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
  '*The story has heard you, and holds the page open.*',
  '*Nobody turns the page before you do.*',
  '*The lamp beside the book stays lit, and your place is kept.*',
  '*It is quiet between the lines, and there is room for you.*',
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

/** What a story says that has no words of its own for it. */
export const SHARED_ASIDES: Readonly<Partial<Record<Aside | SharedAside, Variants>>> = {
  isReal: MADE_UP,
  myName: YOUR_NAME,
  howTo: HOW_TO,
  hearOut: GO_AHEAD,
  polite: POLITE,
};

/** Leads to the page on which a question is answered. */
export const ON_THE_PAGE = [
  '*You turn back a few pages, and there it stands:*',
  '*The story knows the place by heart:*',
  '*There is a corner turned down, just here:*',
  '*It takes a moment to find:*',
  '*Somebody has underlined it, in pencil:*',
];

/** Follow a story's own lines about what it leaves open. */
export const SHARED_LEFT_OPEN: Variants = [
  '*The last page does not say. There is room below it, if you would like to.*',
  '*The tale leaves that open. It looks as if it had meant to.*',
  '*That happened between two pages, and nobody wrote it down.*',
  '*The story has thought about it since, and is still not sure.*',
  '*Two people who were there tell it quite differently.*',
  '*Readers have argued about that on the stairs, long after closing time.*',
];

/** What a reader can say when all is told. */
export const AFTER_THE_END = [
  'What became of everybody?',
  'I liked how it ended.',
  'Can I play it again?',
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
  '*Somebody has left the book open at the best part.*',
  '*The people in it are telling each other how you did that.*',
  '*There is a light on in the last line, in case you come by again.*',
  '*The ink has dried. It has taken its time over your name.*',
  'Of course. **Replay**, in the menu, turns back to the first page.',
  '*The first page is stirring already.* It wants only **Replay**.',
  'As often as you like. **Replay** forgets everything, and is glad to.',
  'Nobody in it remembers how it went. Choose **Replay**, and surprise them.',
  'It takes one press: the menu, then **Replay**.',
  '*Somewhere a curtain is being wound up again.* **Replay** lets it rise.',
  'The first line is where you left it. **Replay** will read it out.',
];
