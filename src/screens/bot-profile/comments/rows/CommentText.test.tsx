/*
 * Checks which texts get a fold button, and that pressing it turns 'Show More' into 'Show Less'.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { CommentText } from './CommentText';

// The first text has 22 characters on two lines; the second has 800, past the limit of 480.
test.each([
  ['a few words', 'Lovely.\nRead it twice.', false],
  ['many words', 'Lovely. '.repeat(100), true],
  ['many empty lines', `a${'\n'.repeat(2400)}b`, true],
])('a comment of %s is folded: %s', (_what, text, isFolded) => {
  render(<CommentText text={text} />);
  const toggles = screen.queryAllByRole('button', { name: 'Show More' });
  expect(toggles).toHaveLength(isFolded ? 1 : 0);
  for (const toggle of toggles) fireEvent.click(toggle);
  expect(screen.queryAllByRole('button', { name: 'Show Less' })).toHaveLength(isFolded ? 1 : 0);
});
