/*
 * Checks the bot card on two levels. Tables of input and result pin down the pure functions
 * formatViewsCount and readCardContent, and the other tests render a whole card through draw and
 * look at its text, its press and its numeral. Each draw renders at index 0, from which the
 * expected rank of an unranked item follows.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { HomeItem } from '@/services/home/homeFormat';
import { readCardContent } from './cardContent';
import { formatViewsCount } from './formatViewsCount';
import { HorizontalGridCard } from './HorizontalGridCard';

/**
 * The props come last, so a test can replace any default. getByRole throws unless there is exactly
 * one button, so each draw also checks that the card is a single one.
 */
function draw(item: HomeItem, props: Partial<ComponentProps<typeof HorizontalGridCard>> = {}) {
  render(<HorizontalGridCard item={item} index={0} width={160} {...props} />);
  return screen.getByRole('button');
}

// Whole thousands and millions lose the decimal, others keep one, even a zero: 1001 reads 1.0K.
// Just below a million the unit stays K, which gives 1000.0K.
test.each([
  [999, '999'],
  [1000, '1K'],
  [1001, '1.0K'],
  [1150, '1.2K'],
  [999_999, '1000.0K'],
  [2_000_000, '2M'],
  [2_500_000, '2.5M'],
])('a count of %i reads %s', (count, text) => expect(formatViewsCount(count)).toBe(text));

const BUDGET = { challenge_message_threshold: 10 };

// toMatchObject compares only the fields named in each row. The row with `text: null` shows that
// the mere presence of the key makes an item a conversation: its score of 5 out of 20 no longer
// counts, and the progress is 0 instead of 25.
test.each<[HomeItem, object]>([
  [
    { message_count: 0, views_count: 0 },
    { messageCount: '', views: '' },
  ],
  [{ message_count: ' 12 ' }, { messageCount: '12' }],
  [
    { current_score: 0, max_score: 10 },
    { challengeLine: '0 Points', progress: 0 },
  ],
  [
    { current_score: 5, max_score: 0 },
    { challengeLine: '5 Points', progress: 0 },
  ],
  [{ current_score: 5, max_score: 20 }, { progress: 25 }],
  [{ current_score: 5, max_score: 20, text: null }, { progress: 0 }],
  [{ progress_percentage: 150 }, { progress: 100 }],
  [{ ...BUDGET, challenge_message_count: 3 }, { challengeLine: '7 Msg left' }],
  [
    { ...BUDGET, current_score: 40, challenge_status: 'failed' },
    { challengeLine: '40 Points • 10 Messages' },
  ],
  [{ button: {} }, { callToAction: 'Continue' }],
  [{ button: {}, label: 'Read' }, { callToAction: 'Read' }],
])('%j gives %j', (item, content) => expect(readCardContent(item)).toMatchObject(content));

test('an entry that wraps a bot shows its own title and nothing of the bot', () => {
  // Everything in here belongs to the wrapped bot and must not appear in the text below.
  const ofBot = { name: 'Name', tags: ['Tag'], message_count: 5, button: { label: 'Play' } };
  const own = { title: 'Title', badge: { label: 'New' }, views_count: 7, label: 'Open' };
  const card = draw({ bot: {}, image: 'a.webp', creator: { name: 'Asha' }, ...ofBot, ...own });
  // The title precedes the badge because the card puts its text before its picture in the tree and
  // reverses them only in the layout.
  expect(card.textContent).toBe('TitleCreated by :AshaNew7Open');
});

test('without a title there is a question mark and no text, but still the button', () => {
  const item = { name: ' ', tags: ['Tag'], button: { label: 'Play' } };
  const onPress = jest.fn();
  const card = draw(item, { onPress });
  expect(card.textContent).toBe('?Play');
  fireEvent.click(card);
  expect(onPress).toHaveBeenCalledWith(item);
});

// Without a rank the numeral is index + 1, here 1. A rank that is present but unusable is not
// replaced: it draws nothing.
test.each([
  [undefined, 'Rank 1'],
  [10, 'Rank 10'],
  [11, undefined],
  [0, undefined],
  [2.5, undefined],
])('the rank %s draws %s', (rank, numeral) => {
  draw({ rank }, { showRanking: true });
  // These items have no views or messages, so the numeral is the only possible image. If it is
  // missing, the optional chain gives undefined, as the table expects.
  expect(screen.queryByRole('img')?.getAttribute('aria-label')).toBe(numeral);
});
