/*
 * Pins the pill's accessible name: with a mocked count of 12, the button's label has to contain
 * that number.
 */
import { render, screen } from '@testing-library/react';
import { DailyStreakHeaderPill } from './DailyStreakHeaderPill';

jest.mock('@/services/userConfig/streakCount', () => ({ useStreakCountFromConfig: () => 12 }));

test('a screen reader hears the count too', () => {
  render(<DailyStreakHeaderPill />);
  expect(screen.queryByRole('button', { name: /^Open daily streaks.*12/ })).not.toBeNull();
});
