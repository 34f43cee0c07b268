/** @jest-environment node */
import { conversationWith } from '../chat/Conversation';
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';

let backend: Backend;
// The backend is shared by the whole file, so a language chosen in one test would still be set in
// the next.
beforeAll(async () => {
  backend = await createBackend();
});
afterAll(() => backend.close());

test("the user's chat language is marked from then on, and answered in", async () => {
  const user = sampleUser(backend.deps, 'asha');
  const token = backend.deps.tokens.issueIdToken(user.uid);
  const headers = { Authorization: `Bearer ${token}` };
  const choose = (language: string) =>
    fetch(`${backend.url}/v1/users/language/`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ language }),
    });
  const chosen = async () => {
    const config = await (await fetch(`${backend.url}/v1/config/app/`, { headers })).json();
    return config.languages
      .filter((language: { is_selected: boolean }) => language.is_selected)
      .map(({ value }: { value: string }) => value);
  };

  // The conversation is made once, before the choice, so the last check shows that a new language
  // also reaches a conversation already in use.
  const conversation = conversationWith(backend.deps, user, 'gul-paints-the-day');
  const answered = () => {
    const turn = conversation?.receive({ kind: 'lines', lines: ['hello'] });
    return turn && conversation?.answer(turn.id)?.messages[0]?.content;
  };

  expect(await chosen()).toEqual(['en']);
  // The range is the Devanagari block. `toMatch` accepts only strings, so a missing answer fails
  // here too.
  expect(answered()).not.toMatch(/[\u0900-\u097f]/);
  expect((await choose('hi')).status).toBe(200);
  expect((await choose('klingon')).status).toBe(400);
  // The refused 'klingon' has not replaced the earlier choice.
  expect(await chosen()).toEqual(['hi']);
  expect(answered()).toMatch(/[\u0900-\u097f]/);
});
