/*
 * Checks what names a field and which colour its border takes, both read from the drawn page.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { InputField } from './InputField';

test('a field is named by its label, and its error stands below it', () => {
  const { rerender } = render(<InputField label="Name" required error="This name is taken" />);
  expect(screen.getByLabelText('Name')).toBe(screen.getByRole('textbox'));
  expect(screen.queryByText('This name is taken')).not.toBeNull();
  expect(screen.queryByText('*')).not.toBeNull();

  // Without a label the placeholder gives the name, the asterisk has no label to follow, and an
  // empty error draws nothing.
  rerender(<InputField required error="" placeholder="Your name" />);
  expect(screen.getByLabelText('Your name')).toBe(screen.getByRole('textbox'));
  expect(screen.queryByText('*')).toBeNull();
});

test('the border shows the focus, and the error where the caller leaves it to', () => {
  const ERROR = 'rgba(223,30,38,1.00)';
  // With `showBorder` off nothing covers the error's colour, but the width has to come from the
  // caller.
  const style = { borderWidth: 2 };
  render(<InputField error="Too short" showBorder={false} inputContainerStyle={style} />);
  const field = screen.getByRole('textbox');
  const border = () => getComputedStyle(field.parentElement as Element).borderTopColor;

  expect(border()).toBe(ERROR);
  fireEvent.focus(field);
  expect(border()).toBe('rgba(142,144,143,1.00)');
  fireEvent.blur(field);
  expect(border()).toBe(ERROR);
});
