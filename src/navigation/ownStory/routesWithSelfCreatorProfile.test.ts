/*
 * Checks which routes survive once a story's screens are taken out of the stack, and that the own
 * profile ends up on top exactly once. The wizard goes even when it holds another story.
 */
import { routesWithSelfCreatorProfile } from './routesWithSelfCreatorProfile';

const MAIN = { name: 'Main' };
const WIZARD = { name: 'StudioCreation', params: { botId: 'another-story' } };
const creator = (uuid: string) => ({ name: 'CreatorProfile', params: { uuid } });
const story = (slug?: string) => ({ name: 'BotProfile', params: { bot: { slug } } });
const ME = creator('me');

test.each([
  ["the wizard and the story's profile go", [MAIN, story('s1'), WIZARD], [MAIN, ME]],
  ['the own profile is not stacked twice', [MAIN, ME, story('s1')], [MAIN, ME]],
  ["another's profile stays below", [MAIN, creator('u1'), story('s1')], [MAIN, creator('u1'), ME]],
  [
    'profiles of other or unknown stories stay',
    [story('s2'), story(''), story()],
    [story('s2'), story(''), story(), ME],
  ],
])('%s', (_case, routes, expected) => {
  const state = { routes: routes as { name: string; params?: object }[] };
  // The list holds an empty and an undefined slug on purpose: profiles whose own slug is empty or
  // missing must not match them.
  expect(routesWithSelfCreatorProfile(state, ['s1', '', undefined])).toEqual(expected);
});
