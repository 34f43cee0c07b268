/*
 * Renders the hook with navigation and the keyboard's listeners replaced, fires a keyboard event
 * by hand and looks at the last options that were set.
 */
import { act, renderHook } from '@testing-library/react';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { keyboard } from '@/platform/input/keyboard';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useTabBarGivingWay } from './useTabBarGivingWay';

const mockNavigation = { setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  // Counts the mounted hook as focused. A new callback identity runs the cleanup and then the
  // effect again.
  useFocusEffect: (effect: () => () => void) => require('react').useEffect(effect, [effect]),
}));

test('the tab bar stays away under the keyboard when the field came after the last render', () => {
  const listeners = new Map<string, (height: number) => void>();
  jest.spyOn(keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener);
    return () => void listeners.delete(event);
  });
  const field = createRef<TextInput>();
  renderHook(() => useTabBarGivingWay(field), { wrapper: ThemeProvider });
  // Filling a ref causes no render, so the hook has last run with an empty one.
  field.current = {} as TextInput;

  act(() => listeners.get('keyboardDidShow')?.(300));
  expect(mockNavigation.setOptions).toHaveBeenLastCalledWith({
    tabBarStyle: expect.objectContaining({ display: 'none' }),
  });
});
