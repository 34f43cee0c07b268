import { linkifyText } from '@/values/linkifyText';
import { printRows } from '../report';

const LETTERS = 50_000;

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
    // A single run, as on a bubble: repeats would measure code that has been warmed up.
    const start = performance.now();
    linkifyText(text);
    return { name, value: performance.now() - start, unit: 'ms', atMost: 20 };
  });
  printRows(`linkifyText of ${LETTERS.toLocaleString('en')} letters`, rows);
}
