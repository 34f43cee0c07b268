/*
 * Renders one role-play text through `FormattedText` and checks its visible characters, the styles
 * of its two spans and the absence of a link.
 */
import { render, screen } from '@testing-library/react';
import { FormattedText } from './FormattedText';

test('narration and speech keep their markers and take their styles; a link stays plain', () => {
  // The asterisk and the quote at the end have no partner and must come out unchanged.
  const text = '*waves* "Hello" at example.com * "';
  const { container } = render(
    <FormattedText
      text={text}
      italicStyle={{ fontStyle: 'italic' }}
      boldStyle={{ fontWeight: '500' }}
    />,
  );

  expect(container.textContent).toBe(text);
  expect(getComputedStyle(screen.getByText('*waves*')).fontStyle).toBe('italic');
  expect(getComputedStyle(screen.getByText('"Hello"')).fontWeight).toBe('500');
  expect(screen.queryByRole('link')).toBeNull();
});
