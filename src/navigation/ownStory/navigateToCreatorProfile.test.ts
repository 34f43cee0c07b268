/*
 * Checks which of two ways leads to the own profile: going back when it lies directly beneath the
 * caller, or else replacing the caller. Each case expects one of them and rules out the other.
 */
import { StackActions } from '@react-navigation/native';
import { navigateToCreatorProfile } from './navigateToCreatorProfile';

const profileOf = (uuid: string) => ({ key: uuid, name: 'CreatorProfile', params: { uuid } });
const CALLER = { key: 'caller', name: 'StudioPublishSuccess' };
const REPLACED = [[StackActions.replace('CreatorProfile', { uuid: 'me' })]];

// In the last case the own profile lies above the caller, which has nothing beneath it, so it must
// not count.
test.each([
  ['the own profile beneath is returned to', [profileOf('me'), CALLER], true],
  ["another's beneath is not", [profileOf('me'), profileOf('other'), CALLER], false],
  ['a first route is replaced', [CALLER, profileOf('me')], false],
])('%s', (_case, routes, goesBack) => {
  const navigation = { getState: () => ({ routes }), goBack: jest.fn(), dispatch: jest.fn() };
  navigateToCreatorProfile(navigation, 'caller');
  expect(navigation.goBack).toHaveBeenCalledTimes(goesBack ? 1 : 0);
  expect(navigation.dispatch.mock.calls).toEqual(goesBack ? [] : REPLACED);
});
