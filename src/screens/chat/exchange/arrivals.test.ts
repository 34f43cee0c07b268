/*
 * Checks how findArrivals matches lines that have left against a page of stored rows. pageOf
 * builds the page and said builds a batch, both from short strings, and a row's id is its position
 * counted from the oldest. Expected results are therefore positions: ['2', '3'] means the third
 * and fourth text of the page. The first table leaves time out, the second adds it, and the single
 * tests cover pages that stop short and rows that are already taken.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { findArrivals, type SaidBatch, type Standing } from './arrivals';

/** "hi" was said by the user, "Hi" by the bot, "~" is a voice message. Oldest first. */
const pageOf = (...texts: string[]) =>
  texts
    .map((text, index): ChatMessage => {
      // '~' and '' have no upper case, so they count as the user's as well.
      const isUser = text === text.toLowerCase();
      const modality = text === '~' ? 'audio' : undefined;
      const flags = { isUser, fromBot: !isUser, isSystem: false, isScene: false };
      // The id is given before the reversal, so it counts from the oldest row although the page is
      // newest first. An empty timestamp parses to NaN, and comparisons with NaN are false, so
      // time rules out no batch in the first table.
      return { id: `${index}`, text, modality, timestamp: '', ...flags };
    })
    .reverse();

interface Said extends SaidBatch {
  standing: Standing;
}

/**
 * Makes each key unique. Results are looked up by key, and two batches with the same words and the
 * same known rows would otherwise share one.
 */
let nextNumber = 1;

/** Lines that left together, after the page's rows up to `known` had been seen. */
function said(lines: string, known: number, standing: Standing = 'uncertain'): Said {
  // 'a+b' becomes one batch of two lines. With known = 1 it knows only row 0, so its copies are
  // sought from row 1 on; with known = 0 it knows no row at all.
  const texts = lines.split('+');
  return {
    key: `${lines} after ${known}, ${nextNumber++}`,
    lines: texts.map((text, index) => ({ id: `${lines} ${index}`, text })),
    isVoice: lines === '~',
    leftAt: 0,
    knownIds: new Set(Array.from({ length: known }, (_, index) => `${index}`)),
    standing,
  };
}

// Each entry of found belongs to the batch at the same index. For 'two equal lines', the user's
// copies are rows 1 and 3: the batch that knows three rows can only take 3, which leaves 1 for the
// other. With a single copy for two equal lines, the standing decides: if one may still land, both
// are 'unclear'; if one was answered, it gets the row and the other is 'absent'.
test.each([
  {
    name: 'a stored line and a lost one',
    page: ['Yo', 'a'],
    batches: [said('a', 1), said('b', 1)],
    found: [['1'], 'absent'],
  },
  {
    name: 'the same words from before',
    page: ['a', 'Yo'],
    batches: [said('a', 2)],
    found: ['absent'],
  },
  {
    name: 'two equal lines',
    page: ['Yo', 'a', 'A', 'a'],
    batches: [said('a', 1), said('a', 3)],
    found: [['1'], ['3']],
  },
  {
    name: 'one of two equal lines, both long gone',
    page: ['Yo', 'a'],
    batches: [said('a', 1), said('a', 1)],
    found: [['1'], 'absent'],
  },
  {
    name: 'equal words in several batches',
    page: ['Yo', 'a', 'a', 'A', 'a', 'b', 'a'],
    batches: [said('a+a', 1), said('b+a', 4), said('a', 4)],
    found: [['1', '2'], ['5', '6'], ['4']],
  },
  {
    name: 'one of two, while the other may still land',
    page: ['Yo', 'a'],
    batches: [said('a', 1), said('a', 1, 'onItsWay')],
    found: ['unclear', 'unclear'],
  },
  {
    name: 'one of two, where the other was answered',
    page: ['Yo', 'a'],
    batches: [said('a', 1, 'answered'), said('a', 1)],
    found: [['1'], 'absent'],
  },
  {
    name: 'a batch, which arrives as a whole',
    page: ['Yo', 'b', 'a', 'b'],
    batches: [said('a+b', 1)],
    found: [['2', '3']],
  },
  {
    name: 'half a batch, which is another line',
    page: ['Yo', 'a'],
    batches: [said('a+b', 1), said('a', 1)],
    found: ['absent', ['1']],
  },
  {
    name: 'a line before its lost batch mates',
    page: ['Yo', 'b'],
    batches: [said('a', 1), said('b', 1), said('c', 1)],
    found: ['absent', ['1'], 'absent'],
  },
  {
    name: 'a line that came after a later one',
    page: ['Yo', 'b', 'a', 'a', 'c'],
    batches: [said('a+c', 1), said('b+a', 1)],
    found: [
      ['3', '4'],
      ['1', '2'],
    ],
  },
  {
    name: 'room for a line by moving others along',
    page: ['Yo', 'a', 'a', 'a', 'a', 'b', 'c', 'd', 'd', 'a', 'a', 'a'],
    batches: [
      said('a', 1),
      said('a+a', 1),
      said('a+b', 1),
      said('c+d', 1),
      said('d+a', 1),
      said('a+a', 1),
    ],
    found: [['1'], ['10', '11'], ['4', '5'], ['6', '7'], ['8', '9'], ['2', '3']],
  },
  {
    name: 'two batches in place of a lost one that fits both',
    page: ['Yo', 'a', 'b', 'b'],
    batches: [said('a+b', 1), said('a', 1), said('b+b', 1)],
    found: ['absent', ['1'], ['2', '3']],
  },
  {
    name: 'a voice message, which has no text',
    page: ['Yo', '', '~'],
    batches: [said('~', 1)],
    found: [['2']],
  },
])('finds $name', ({ page, batches, found }) => {
  // As the page reaches the beginning, a batch without a copy is 'absent' unless an equal line
  // makes it 'unclear'.
  const rows = { rows: pageOf(...page), reachesBeginning: true, takenIds: new Set<string>() };
  const arrivals = findArrivals(batches, rows, ({ standing }) => standing);
  expect(batches.map(({ key }) => arrivals.get(key))).toEqual(found);
});

// Here the delay between leaving and being stored decides. The x left at 10 s and is stored at 610
// s, 600 s later. The only stored a, at 660 s, is 640 s after the first a left but 600 s after the
// second, so the second gets it. In the other case the rows of x and a are 50 s apart, too far for
// lines that left together.
test.each([
  {
    name: 'which of equal lines has arrived, though the clocks differ',
    batches: [
      { ...said('x', 1), leftAt: 10_000 },
      { ...said('a', 1), leftAt: 20_000 },
      { ...said('a', 1), leftAt: 60_000 },
    ],
    found: [['1'], 'absent', ['2']],
  },
  { name: 'that two lines are no batch', batches: [said('x+a', 1)], found: ['absent'] },
])('the time tells $name', ({ batches, found }) => {
  // Seconds, by row id; the rows need them as ISO times.
  const storedAt = [600, 610, 660];
  const rows = pageOf('Yo', 'x', 'a').map((row) => {
    const timestamp = new Date((storedAt[Number(row.id)] ?? 0) * 1000).toISOString();
    return { ...row, timestamp };
  });
  const page = { rows, reachesBeginning: true, takenIds: new Set<string>() };
  const arrivals = findArrivals(batches, page, () => 'uncertain');
  // The map keeps the order of the batches, so its values can be compared with found directly.
  expect([...arrivals.values()]).toEqual(found);
});

// Neither batch knows a row of this page, so older rows might still hold the missing a: it is
// 'unclear' and not 'absent'. The b is found in row 1, and no other batch has the same text to
// contest it.
test('a page that begins after a line was said tells nothing but that it is there', () => {
  const page = { rows: pageOf('A', 'b'), reachesBeginning: false, takenIds: new Set<string>() };
  const batches = [said('a', 0), said('b', 0)];
  const arrivals = findArrivals(batches, page, () => 'uncertain');
  expect([...arrivals.values()]).toEqual(['unclear', ['1']]);
});

// Row 0 fits the single a, but may as well be the second line of 'a+a' with the first on an older
// page. Both stay 'unclear'.
test('the end of a batch whose beginning is on an older page is not taken for another line', () => {
  const page = { rows: pageOf('a', 'A'), reachesBeginning: false, takenIds: new Set<string>() };
  const arrivals = findArrivals([said('a', 0), said('a+a', 0)], page, () => 'uncertain');
  expect([...arrivals.values()]).toEqual(['unclear', 'unclear']);
});

test('what is the copy of another line is not found again', () => {
  // Row 1 has the right text and place, but being taken it is no candidate. The page reaches the
  // beginning, so the answer is definite.
  const page = { rows: pageOf('Yo', 'a'), reachesBeginning: true, takenIds: new Set(['1']) };
  expect([...findArrivals([said('a', 1)], page, () => 'uncertain').values()]).toEqual(['absent']);
});
