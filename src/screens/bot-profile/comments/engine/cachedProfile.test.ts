/*
 * Checks how the count in a comments label is raised and lowered.
 */
import { incrementCommentLabel } from './cachedProfile';

// Labels that stay as they are have no plain count at the end, or one beyond the safe integers. A
// count written without commas gets none.
test.each([
  ['Comments (999)', 'Comments (1000)'],
  ['Comments (1,999) ', 'Comments (2,000) '],
  ['Comments (999,999)', 'Comments (1,000,000)'],
  ['Top (3) comments', 'Top (3) comments'],
  ['Comments (1.2K)', 'Comments (1.2K)'],
  ['Comments (9007199254740993)', 'Comments (9007199254740993)'],
])('%s becomes %s', (label, raised) => {
  expect(incrementCommentLabel(label)).toBe(raised);
});

test.each([
  ['Comments (4)', 'Comments (3)'],
  ['Comments (1,000)', 'Comments (999)'],
  ['Comments (0)', 'Comments (0)'],
])('%s becomes %s without one of them', (label, lowered) => {
  expect(incrementCommentLabel(label, -1)).toBe(lowered);
});
