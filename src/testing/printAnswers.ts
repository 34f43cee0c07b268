import { sampleUser } from '../../backend/content/sampleAccounts';
import { createBackend } from '../../backend/createBackend';

/** Prints what a new backend answers the staff's sample account under each of the given paths. */
async function printAnswers(paths: readonly string[]): Promise<void> {
  const backend = await createBackend({ pace: 0 });
  const token = backend.deps.tokens.issueIdToken(sampleUser(backend.deps, 'staff').uid);
  const headers = { authorization: `Bearer ${token}` };
  const answers = await Promise.all(
    paths.map(async (path) => (await fetch(backend.url + path, { headers })).json()),
  );
  process.stdout.write(JSON.stringify(answers));
  await backend.close();
}

void printAnswers(process.argv.slice(2));
