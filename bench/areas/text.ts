/*
 * Times `linkifyText` directly in this process, without a page, on long texts of equal length. The
 * median of the runs is held against the limit, so one slow run shows only in the note.
 */
import { linkifyText } from '@/values/linkifyText';
import { median, printRows } from '../report';

const LETTERS = 50_000;
const RUNS = 5;

/**
 * `padStart` cuts the last repeat to fit: 'a.' with the ending 'io' gives 49,998 letters of 'a.a.'
 * and so on, then 'io'.
 */
const filledWith = (piece: string, ending = '') => ending.padStart(LETTERS, piece);

/** All but the first are the worst case of some pattern. */
const TEXTS = {
  'a story': filledWith('*She smiles.* "Come in," she says, and points at mirelo.test/door. '),
  'one word': filledWith('a'),
  'labels without an ending': filledWith('a.'),
  'one link of many labels': filledWith('a.', 'io'),
  'schemes only': filledWith('https://'),
  'links only': filledWith('a.io '),
  'spans that cross': filledWith('*"a'),
  'spans round links': filledWith('*a.io * "b" '),
};

export function run(): void {
  const rows = Object.entries(TEXTS).map(([name, text]) => {
    const times = Array.from({ length: RUNS }, () => {
      const start = performance.now();
      linkifyText(text);
      return performance.now() - start;
    });
    const note = `longest of ${RUNS}: ${Math.max(...times).toFixed(1)} ms`;
    return { name, value: median(times), unit: 'ms', atMost: 20, note };
  });
  printRows(`linkifyText of ${LETTERS.toLocaleString('en')} letters`, rows);
}
