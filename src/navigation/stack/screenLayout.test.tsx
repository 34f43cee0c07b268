/*
 * Renders a stack whose chat screen throws and checks what `screenLayout` makes of it: the report,
 * the way back and the retry. The chat is the only route, so going back has nothing to pop and
 * must fall back to the tabs.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { logError } from '@/services/crashReporting';
import { screenLayout } from './screenLayout';

jest.mock('@/services/crashReporting');

const Stack = createNativeStackNavigator<{ Main: undefined; Message: undefined }>();
const failure = new Error('A bad value');
const Main = () => 'The tabs';

/** As a link opens it: with nothing beneath. */
function openFailingChat() {
  // A mock, so that a test can replace the throwing body with one that renders.
  const chat = jest.fn((): string => {
    throw failure;
  });
  render(
    <NavigationContainer>
      <Stack.Navigator
        initialRouteName="Message"
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name="Main" component={Main} />
        <Stack.Screen name="Message" component={chat} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return chat;
}

test('a screen that fails is reported by name and leads back to the tabs', () => {
  openFailingChat();
  expect(logError).toHaveBeenCalledWith(failure, expect.objectContaining({ boundary: 'Message' }));
  fireEvent.click(screen.getByText('Go back'));
  expect(screen.getByText('The tabs')).toBeTruthy();
});

test('it can be tried again', async () => {
  // The first render has already failed here; the new return value takes effect only when the
  // retry renders the chat again.
  openFailingChat().mockReturnValue('The chat');
  fireEvent.click(screen.getByText('Try again'));
  expect(await screen.findByText('The chat')).toBeTruthy();
});
