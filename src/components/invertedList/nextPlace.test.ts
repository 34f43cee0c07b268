/*
 * Gives `nextPlace` one change at a time and checks the offset it returns, together with the room
 * left below the rows or the aim of an animated scroll. Each case names only what differs from a
 * list 700 high, and `placeAfter` turns that into the states before and after the change. The
 * groups cover a reader who is away, turns placed by the app or at the end, a running animated
 * scroll, and the room that a replaced answer leaves.
 */
import { type ListEvent, nextPlace } from './nextPlace';

const HEIGHT = 700;
const WITH_KEYBOARD = 350;
/** A reader counts as away from here on. */
const AWAY = 101;
/**
 * The held row begins this far above the list's bottom edge, so 300 remain over it at full height.
 */
const ROW_ABOVE = 400;

interface Change {
  event?: ListEvent;
  offset: number;
  aim?: number;
  height?: number;
  nextHeight?: number;
  /** By how much the rows below the held one have grown. */
  below?: number;
  /**
   * The offset counts this room too; `rowDepth` is that of the rows alone, so the room is taken
   * off there.
   */
  roomBefore?: number;
  keepsRoom?: boolean;
  isReader?: boolean;
  /** From its beginning to the end of all rows. */
  newestDepth?: number;
}

function placeAfter(change: Change) {
  const { offset, height = HEIGHT, nextHeight = height, below = 0, roomBefore = 0 } = change;
  return nextPlace(
    { offset, height, rowAbove: ROW_ABOVE, aim: change.aim ?? null },
    {
      height: nextHeight,
      rowDepth: ROW_ABOVE + offset - roomBefore + below,
      newestDepth: change.newestDepth ?? 100,
      room: roomBefore,
      keepsRoom: change.keepsRoom ?? false,
      leastOffset: change.isReader ? AWAY : 0,
    },
    change.event ?? 'resized',
  );
}

describe('a reader is not moved', () => {
  const isReader = true;
  test.each<[string, Change, number, number?]>([
    ['by what comes below them', { offset: 500, below: 80 }, 580],
    ['by what goes below them', { offset: 500, below: -80 }, 420],
    ['by what goes from where they stand', { offset: 150, below: -250 }, 101, 201],
    ['as the next answer fills that room', { offset: 101, roomBefore: 201, below: 120 }, 101, 81],
    ['or more than that', { offset: 101, roomBefore: 201, below: 300 }, 200],
    ['by a growing field', { offset: 500, nextHeight: HEIGHT - 20 }, 520],
    ['by a keyboard', { offset: 500, nextHeight: WITH_KEYBOARD }, 850],
    ['as it closes', { offset: 850, height: WITH_KEYBOARD, nextHeight: HEIGHT }, 500],
  ])('%s', (_name, change, offset, room = 0) => {
    const place = placeAfter({ ...change, isReader });
    expect(place).toMatchObject({ offset, room });
    const { height = HEIGHT, nextHeight = height, below = 0, roomBefore = 0 } = change;
    const depth = ROW_ABOVE + change.offset - roomBefore + below + place.room;
    // What must not change is the row's distance from the top edge. When 250 goes at offset 150,
    // the depth is 400 + 150 - 250 + 201 = 501, and 700 - (501 - 101) is 300 as before.
    expect(nextHeight - (depth - place.offset)).toBe(height - ROW_ABOVE);
  });
});

// Without `isReader` the least offset is 0: losing 250 at offset 150 ends at 0 with no room, where
// a reader stops at 101 with 201.
test.each<[string, Change, number, number?]>([
  ['a turn that its app has placed is held', { offset: 300, below: 200 }, 500],
  ['but leaves no room below it', { offset: 150, below: -250 }, 0],
  [
    'it is placed again as the keyboard closes, with all that there is room for',
    { offset: 300, height: WITH_KEYBOARD, nextHeight: HEIGHT },
    0,
  ],
  [
    'or with more of it',
    { offset: 600, height: WITH_KEYBOARD, nextHeight: HEIGHT },
    600 + WITH_KEYBOARD - HEIGHT,
  ],
  ['a keyboard lifts what is near the end', { offset: 60, nextHeight: WITH_KEYBOARD }, 60],
  ['the end is followed', { offset: 0, below: 80 }, 0],
  ['under a keyboard, too', { offset: 0, nextHeight: WITH_KEYBOARD }, 0],
  ['unless what has come is to move no row', { event: 'held', offset: 0, below: 80 }, 80],
  [
    'no room is kept open for a reader whom a higher list shows the end',
    { offset: 150, below: -250, isReader: true, height: WITH_KEYBOARD, nextHeight: HEIGHT },
    0,
  ],
])('%s: %j', (_name, change, offset, room = 0) => {
  expect(placeAfter(change)).toMatchObject({ offset, room });
});

// The numbers are the offset and the aim. Growth of 80 takes an aim of 300 to 380, while an aim at
// the end stays 0 and leaves the offset at 500.
test.each<[string, Change, number, number]>([
  ['to its row', { offset: 500, aim: 300, below: 80 }, 580, 380],
  ['to a row further up than the end', { offset: 0, aim: 300, below: 80 }, 0, 380],
  [
    'to what a closing keyboard makes room for',
    { offset: 150, aim: 300, height: WITH_KEYBOARD, nextHeight: HEIGHT },
    0,
    0,
  ],
  ['to the end', { offset: 500, aim: 0, below: 80 }, 500, 0],
])('an animated scroll goes on %s', (_name, change, offset, aim) => {
  expect(placeAfter(change)).toMatchObject({ offset, aim });
});

describe('an answer that is replaced', () => {
  const keepsRoom = true;
  // Room stops at 600, the height of 700 less the newest row's depth of 100: any more would push
  // that row's beginning past the top edge.
  test.each<[string, Change, number, number]>([
    ['leaves its room at the end', { offset: 0, below: -300 }, 0, 300],
    ['and below a reader', { offset: 400, below: -300, isReader: true }, 400, 300],
    ['but not so much that the line above it goes', { offset: 0, below: -900 }, 0, HEIGHT - 100],
    ['the next one fills it', { offset: 0, roomBefore: 300, below: 200 }, 0, 100],
    ['a longer one is followed', { offset: 0, roomBefore: 300, below: 380 }, 0, 0],
    ['or read on', { event: 'held', offset: 0, roomBefore: 300, below: 380 }, 80, 0],
  ])('%s', (_name, change, offset, room) => {
    expect(placeAfter({ ...change, keepsRoom })).toMatchObject({ offset, room });
  });

  // Offset 250 includes 200 of room. Without it 50 would be left, so 51 stays to keep the reader
  // at 101.
  test.each<[string, Change, number, number]>([
    ['goes at the end', { offset: 0 }, 0, 0],
    ['goes below who has come back', { offset: 40 }, 0, 0],
    ['stays as far as a reader needs it', { offset: 250, isReader: true }, 101, 51],
  ])('what is left of its room %s once nobody scrolls', (_name, change, offset, room) => {
    const place = placeAfter({ ...change, event: 'rested', roomBefore: 200 });
    expect(place).toMatchObject({ offset, room });
  });
});
