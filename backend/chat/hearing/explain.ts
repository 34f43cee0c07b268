/*
 * Prints how a line is heard, and what a character has to say to it:
 * npx tsx backend/chat/hearing/explain.ts [--to captain-rook] "my phone died"
 */
import { OWN_SCRIPTS } from '../../content/scripts/scripts';
import { replyMeant } from '../answering/replies';
import { asks } from './asks';
import { featuresOf } from './features';
import { hear } from './hear';
import { MEANINGS } from './meanings';
import { opinions, WEIGHTS } from './opinions';
import { allExamples } from './table';

const MOST_LIKELY = 3;

const [flag, slug = '', ...others] = process.argv.slice(2);
const script = flag === '--to' ? OWN_SCRIPTS.get(slug) : undefined;

for (const line of script ? others : process.argv.slice(2)) {
  const { meaning, certainty } = hear(line);
  const { meanings, weight } = opinions();
  const likelihoods = meanings.likelihoods(line);
  const weights = weight.likelihoods(line);
  const likely = MEANINGS.map((each, at) => ({ each, likelihood: likelihoods[at] ?? 0 }))
    .sort((one, other) => other.likelihood - one.likelihood)
    .slice(0, MOST_LIKELY);
  const opinion = WEIGHTS.map((each, at) => `${(weights[at] ?? 0).toFixed(2)} ${each}`).join(', ');
  console.log(`"${line}" is heard as ${meaning} (${certainty.toFixed(2)}), and as ${opinion}`);
  for (const { each, likelihood } of likely) {
    console.log(`  ${likelihood.toFixed(2)} ${each}, as "${nearestExample(line, each)}"`);
  }
  printReply(line);
}

/** As if all of its tale had been told. */
function printReply(line: string): void {
  const meant = script && replyMeant(script, Number.MAX_SAFE_INTEGER, true, line, asks(line));
  if (!meant) return;
  const { lines, subjects, say, choice } = meant.reply;
  const as = lines[0] ?? subjects?.[0] ?? 'a topic';
  console.log(`  ${meant.likeness.toFixed(2)} "${as}": ${choice ?? JSON.stringify(say[0])}`);
}

/** The one that shares most features with it. */
function nearestExample(line: string, meaning: string): string {
  const features = new Set(featuresOf(line));
  const likeness = (example: string) => {
    const others = featuresOf(example);
    return others.filter((each) => features.has(each)).length / Math.sqrt(others.length);
  };
  return allExamples()
    .filter((example) => example.meaning === meaning)
    .map((example) => ({ ...example, likeness: likeness(example.line) }))
    .reduce((best, each) => (each.likeness > best.likeness ? each : best)).line;
}
