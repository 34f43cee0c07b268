/*
 * Checks the pure rules of a bubble: its corners, the layout of its time row and whether it is
 * blank. The scaling helpers are mocked to return their number unchanged, so sizes are plain and
 * `forText(1) === 1` holds, as for text that nobody has enlarged. The cases for the time row and
 * for blankness lay a small change over one shared message.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';
import { theme } from '@/theme/theme';
import type { BubbleSettings } from '../messageProps';
import { cornersOf, isBlank, layOutTimeRow, type TimeRowLayout } from './bubbleRules';

// The tests' window has no size to scale by.
jest.mock('@/platform/display/scaling', () => ({
  S: Number,
  M: Number,
  V: Number,
  forText: Number,
}));

// The last column is the top and bottom corner on the sender's side. A bubble alone is both top
// and bottom, yet only its top is round, because the bottom is rounded only when the bubble is not
// also the top.
test.each([
  ['alone', true, true, [true, false]],
  ['first', true, false, [true, false]],
  ['in the middle', false, false, [false, false]],
  ['last', false, true, [false, true]],
])('the round corners of a bubble that stands %s', (_name, isTop, isBottom, round) => {
  const bot = cornersOf(true, isTop, isBottom);
  const user = cornersOf(false, isTop, isBottom);
  const isRound = (radius: unknown) => radius === theme.borderRadius.lg;
  // A bot's bubble is judged by its left corners and a user's by its right ones; the same pair
  // must come out for both.
  expect([bot.borderTopLeftRadius, bot.borderBottomLeftRadius].map(isRound)).toEqual(round);
  expect([user.borderTopRightRadius, user.borderBottomRightRadius].map(isRound)).toEqual(round);
});

/**
 * The time and its label are set by hand: without a timestamp the row is hidden unless it offers a
 * retry, and without a label a shown time does not count as content to overlay.
 */
const line: ChatMessage = {
  ...mapApiMessageToMessage({ message_id: '1', sender_type: 'user', content: 'Hello' }),
  timestamp: '2026-01-31T10:00:00Z',
  timeLabel: '10:00 AM',
};
/**
 * Used with an empty text where the voice should stand alone, since any text makes the rules look
 * at the text and not at the media.
 */
const voice = { modality: 'audio', media_url: 'a.mp3' };

// Each case names only the fields it is about, as `toMatchObject` ignores the rest. For "ticks
// alone" a story hides the time, the status "read" still gives the row content, and "Hello" leaves
// room, so the row is overlaid. "A picture alone" has no text and no audio, so it is not.
test.each<[string, Partial<ChatMessage>, BubbleSettings, Partial<TimeRowLayout>]>([
  ['a plain line', {}, {}, { isShown: true, showsTime: true, showsTicks: true, isOverlaid: true }],
  ['no time sent', { timestamp: '' }, {}, { isShown: false }],
  ['inside a group, times on the last', {}, { showTimestampLayout: 'last' }, { showsTime: false }],
  ['in a story', {}, { botType: 'story' }, { isShown: true, showsTime: false }],
  ['ticks alone', { status: 'read' }, { botType: 'story' }, { isOverlaid: true }],
  ['all turned off', {}, { showTimestamp: false, showMessageStatus: false }, { isShown: false }],
  ['markdown', { modality: 'markdown' }, {}, { isOverlaid: false }],
  ['a line that ends on the left', { text: '1. مرحبا' }, {}, { isOverlaid: false }],
  ['one whose last paragraph does', { text: 'Hi\nمرحبا' }, {}, { isOverlaid: false }],
  ['buttons', { buttons: [{ content: 'a', url: '', type: 'reply' }] }, {}, { isOverlaid: false }],
  ['a score', { scoreDelta: -1 }, {}, { showsScore: true, isOverlaid: false }],
  ['a bot’s line', { fromBot: true, scoreDelta: 1 }, {}, { showsScore: false, showsTicks: false }],
  ['a voice alone', { ...voice, text: '' }, {}, { isOverlaid: true }],
  [
    'a line that was not sent, in a story',
    { status: 'sent', isNotSent: true },
    { botType: 'story', showMessageStatus: false },
    { isShown: true, showsTicks: false, offersRetry: true, isOverlaid: false },
  ],
  [
    'a voice that was not sent',
    { ...voice, text: '', status: 'sent', isNotSent: true, uploadError: true },
    {},
    { showsTicks: false, offersRetry: false },
  ],
  ['a picture alone', { ...voice, modality: 'image', text: '' }, {}, { isOverlaid: false }],
])('the time row: %s', (_name, change, settings, expected) => {
  // The `false` puts each line inside its group, not at the bottom. That is why the layout "last"
  // hides the time.
  expect(layOutTimeRow({ ...line, ...change }, false, settings)).toMatchObject(expected);
});

// Spaces, line breaks and signs without a width do not count as text. One visible character is
// enough, and so are media or buttons beside an empty text.
test.each<[string, Partial<ChatMessage>, boolean]>([
  ['words', { text: '\n\nHello' }, false],
  ['an emoji', { text: '❤️' }, false],
  ['blank lines', { text: ' \n\n\t' }, true],
  ['signs without a width', { text: '\u200b\u200d' }, true],
  ['a voice alone', { ...voice, text: '' }, false],
  ['buttons alone', { text: '', buttons: [{ content: 'a', url: '', type: 'reply' }] }, false],
])('a bubble is blank or not: %s', (_name, change, expected) => {
  expect(isBlank({ ...line, ...change })).toBe(expected);
});
