/*
 * Times the backend alone, with no page open, by fetching history pages of a long chat and the
 * chat list as a signed-in user. Each figure is the median of 50 requests made one after another.
 */
import { fillChat } from '../../backend/chat/seeding';
import { sampleUser } from '../../backend/content/sampleAccounts';
import type { Bench } from '../harness/Bench';
import { medianOf, printRows } from '../report';

const SLUG = 'meera-stargazer';
const MESSAGES = 2000;
const RUNS = 50;

export async function run(bench: Bench): Promise<void> {
  const { deps, url } = await bench.serve({});
  const user = sampleUser(deps, 'asha');
  fillChat(deps, user, SLUG, MESSAGES);
  const headers = { Authorization: `Bearer ${deps.tokens.issueIdToken(user.uid)}` };

  const timeOf = (path: string) =>
    medianOf(RUNS, async () => {
      const start = performance.now();
      const response = await fetch(url + path, { headers });
      if (!response.ok) throw new Error(`${path} was answered with ${response.status}.`);
      // Reading the body belongs to the measured time, so a large answer costs its transfer and
      // parsing too.
      await response.json();
      return performance.now() - start;
    });
  // Page 1 is the newest; the oldest of 2000 messages is asked for as page 2000 / 20 = 100.
  const page = (number: number) => timeOf(`/v1.2/bots/${SLUG}/conversation/?page=${number}`);

  printRows(`The backend, with a chat of ${MESSAGES.toLocaleString('en')} messages`, [
    { name: 'newest history page', value: await page(1), unit: 'ms', atMost: 10 },
    { name: 'oldest history page', value: await page(MESSAGES / 20), unit: 'ms', atMost: 10 },
    { name: 'list of 13 chats', value: await timeOf('/v1.2/users/chat-list/'), unit: 'ms' },
  ]);
}
