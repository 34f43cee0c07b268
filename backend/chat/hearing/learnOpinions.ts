/*
 * Learns `meanings.bin` and `weight.bin` anew from `table/`, `chats.txt` and all that the characters
 * have an answer to. It takes half a minute, and a line added to the table is heard only then.
 *
 *   npx tsx backend/chat/hearing/learnOpinions.ts
 */
import { writeFileSync } from 'node:fs';
import { Classifier, rowsOf } from './Classifier';
import { MEANINGS } from './meanings';
import { fileOf, LEARNED_FROM, WEIGHTS, weightOf } from './opinions';
import { allExamples, versionOfExamples } from './table';

const lessons = allExamples().map(({ line, meaning }) => ({ rows: rowsOf(line), meaning }));
writeFileSync(fileOf('meanings'), Classifier.learn(MEANINGS, lessons, { rounds: 3 }).packed());

const weighed = lessons.map(({ rows, meaning }) => ({
  rows,
  meaning: typeof meaning === 'string' ? weightOf(meaning) : 'harmless',
}));
const weight = Classifier.learn(WEIGHTS, weighed, { rounds: 3, covered: 0.3 });
writeFileSync(fileOf('weight'), weight.packed());
writeFileSync(LEARNED_FROM, `${versionOfExamples()}\n`);
