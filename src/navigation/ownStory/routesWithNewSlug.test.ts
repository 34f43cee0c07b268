/*
 * Checks that only the route whose bot carries the old slug is rebuilt. It loses its key, so that
 * the navigator treats it as new, but keeps the bot's id and its other params.
 */
import { routesWithNewSlug } from './routesWithNewSlug';

test("a renamed story's screens open afresh under its new slug, and the others stay", () => {
  const other = { key: 'a', name: 'BotProfile', params: { bot: { slug: 'other' } } };
  const chat = { key: 'b', name: 'Message', params: { bot: { id: 7, slug: 'old' }, entry: 'x' } };
  const wizard = { key: 'c', name: 'StudioCreation', params: { botId: 'new' } };

  expect(routesWithNewSlug({ routes: [other, chat, wizard] }, 'old', 'new')).toEqual([
    other,
    { name: 'Message', params: { bot: { id: 7, slug: 'new' }, entry: 'x' } },
    wizard,
  ]);
});
