/** @jest-environment node */
import { createBackend } from '../createBackend';
import { studioRules } from '../studio/prerequisite';

// Reads the stories back from a freshly created backend, so text that is put together in code,
// such as the opening of a shelf story, is measured in its final form. The query does not filter
// by status, so private stories and drafts count too. Only the upper limits are checked.
test('every sample story could be published as it is', async () => {
  const backend = await createBackend();
  const { story_title, short_description, opening_message } = studioRules({}).limits;
  const samples = backend.deps.database
    .prepare<[], { name: string; tagline: string; opening: string }>(
      `SELECT name, tagline, opening FROM bots WHERE type = 'story'`,
    )
    .all();
  // Closed before the first expectation, because a failing one throws and would leave the backend
  // open. The rows are already in memory by then.
  await backend.close();

  // With no rows at all the filter below would also yield an empty list, and the test would pass
  // without having checked anything.
  expect(samples.length).toBeGreaterThan(50);
  const tooLong = samples.filter(
    ({ name, tagline, opening }) =>
      name.length > story_title.max ||
      tagline.length > short_description.max ||
      opening.length > opening_message.max,
  );
  // Comparing the list itself, and not its length, makes a failure print the stories that are too
  // long.
  expect(tooLong).toEqual([]);
});
