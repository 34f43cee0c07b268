/*
 * Checks when a field limited to ten characters announces that it cut a text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { TextInput } from './TextInput';

jest.mock('@/platform/feedback/systemToast');

// From nothing to ten characters adds ten at once, so one notice is due; from nine to ten adds a
// single character, like ordinary typing, and gives none.
test.each([
  ['a long text', '', 'x'.repeat(10), 1],
  ['the last key', 'x'.repeat(9), 'x'.repeat(10), 0],
  ['a text that fits', 'x', 'x'.repeat(8), 0],
])('%s in a field for ten characters', (_case, before, after, notices) => {
  const onChangeText = jest.fn();
  render(<TextInput testID="field" maxLength={10} defaultValue={before} {...{ onChangeText }} />);
  fireEvent.changeText(screen.getByTestId('field'), after);
  expect(onChangeText).toHaveBeenCalledWith(after);
  expect(showSystemToast).toHaveBeenCalledTimes(notices);
  jest.mocked(showSystemToast).mockClear();
});
