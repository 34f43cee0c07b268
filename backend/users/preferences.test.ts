/** @jest-environment node */
import { type Backend, createBackend } from '../createBackend';

let backend: Backend;
beforeAll(async () => {
  backend = await createBackend();
});
afterAll(() => backend.close());

test("the user's chat language is marked from then on", async () => {
  const token = backend.deps.tokens.issueIdToken('asha', { profile: {}, lifetimeSeconds: 60 });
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

  expect(await chosen()).toEqual(['en']);
  expect((await choose('hi')).status).toBe(200);
  expect((await choose('klingon')).status).toBe(400);
  expect(await chosen()).toEqual(['hi']);
});
