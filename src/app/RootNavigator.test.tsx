/*
 * Runs the real RootNavigator over a small stack of empty screens and checks two reports: the
 * screen views, and the one call that says the app is fully drawn. Links, push messages and
 * analytics are mocked, so only the test's own navigation changes the route.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef } from '@/navigation/navigationRef';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { trackScreenView } from '@/services/analytics/screenViews';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { RootNavigator } from './RootNavigator';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock". The stack is first read when NavigationContent renders, after this
 * line has run.
 */
const mockStack = createNativeStackNavigator();
const mockNothing = () => null;

jest.mock('./boot/NavigationContent', () => ({
  // Auth stands first, which makes it the initial route.
  NavigationContent: () => (
    <mockStack.Navigator screenOptions={{ headerShown: false }}>
      {['Auth', 'Main', 'home', 'Message'].map((name) => (
        <mockStack.Screen key={name} name={name} component={mockNothing} />
      ))}
    </mockStack.Navigator>
  ),
}));
// With no initial address the container starts on the first route, not on a linked one.
jest.mock('./links/linkIntake', () => ({
  linking: { getInitialURL: async () => null, subscribe: () => () => {} },
}));
jest.mock('./links/notifications', () => ({ usePushMessages: () => {} }));
jest.mock('@/services/analytics/screenViews', () => ({ trackScreenView: jest.fn() }));

test('every screen is reported, and as drawn unless it says so itself', async () => {
  const markFullyDrawn = jest.spyOn(nativeSplash, 'markFullyDrawn').mockResolvedValue();
  await act(async () => void render(<RootNavigator />, { wrapper: ThemeProvider }));
  await act(async () => navigationRef.navigate('Message', { bot: { slug: 'moon' } }));
  expect(markFullyDrawn).not.toHaveBeenCalled();
  // Message was focused while the splash still covered it; hiding the splash is what releases its
  // report.
  await act(nativeSplash.hide);
  expect(markFullyDrawn).toHaveBeenCalledTimes(1);

  // None of the three adds a call: Main only holds other screens, and home and Auth report
  // themselves.
  for (const name of ['Main', 'home', 'Auth']) {
    await act(async () => navigationRef.dispatch(CommonActions.navigate(name)));
  }
  expect(markFullyDrawn).toHaveBeenCalledTimes(1);
  // Main is missing from the list although it was navigated to, since a route that holds a
  // navigator is not counted as a screen.
  expect(jest.mocked(trackScreenView).mock.calls.flat()).toEqual([
    'Auth',
    'Message',
    'home',
    'Auth',
  ]);
});
