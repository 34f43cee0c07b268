/* Prints how a line is heard: npx tsx backend/chat/hearing/explain.ts "my phone died" */
import { featuresOf } from './features';
import { hear } from './hear';
import { MEANINGS } from './meanings';
import { allExamples, learned } from './table';

const MOST_LIKELY = 3;

for (const line of process.argv.slice(2)) {
  const { meaning, certainty } = hear(line);
  const likelihoods = learned().likelihoods(line);
  const likely = MEANINGS.map((each, at) => ({ each, likelihood: likelihoods[at] ?? 0 }))
    .sort((one, other) => other.likelihood - one.likelihood)
    .slice(0, MOST_LIKELY);
  console.log(`"${line}" is heard as ${meaning} (${certainty.toFixed(2)})`);
  for (const { each, likelihood } of likely) {
    console.log(`  ${likelihood.toFixed(2)} ${each}, as "${nearestExample(line, each)}"`);
  }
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
