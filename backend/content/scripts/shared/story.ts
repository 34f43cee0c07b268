/* What any story can say. */
import type { Variants } from '../format/lines';

/** To whoever asks whether somebody real is writing. */
export const MADE_UP: Variants = [
  '*{bot}* is a story, {name}, and everybody in it is made up.',
  'No person writes back in *{bot}*: every way through it was written beforehand.',
  'Everybody in *{bot}* is made of words, apart from you.',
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
