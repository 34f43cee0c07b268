/*
 * Plays the view through on a faked clock with its sound mocked: the texts it shows, one tick of
 * the countdown, and the single call of `onContinue`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { CoinPurchaseSuccessView } from './CoinPurchaseSuccessView';

jest.mock('@/screens/home/prompts/coinSound', () => ({ playCoinSound: jest.fn() }));

test('it counts down and continues once, however many ways there are', async () => {
  jest.useFakeTimers();
  const onContinue = jest.fn();
  const info = { coins: 100, bonusCoins: 20, newTotalBalance: 620 };
  render(<CoinPurchaseSuccessView info={info} onContinue={onContinue} />);
  expect(screen.getByRole('dialog', { name: 'You Got 100 Coins' })).toBeTruthy();
  expect(screen.getByText('(Bonus +20)')).toBeTruthy();
  expect(screen.getByText('3sec..')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('2sec..')).toBeTruthy();

  // Two presses in a row, and then the clock runs past the 3000 ms at which the timer would fire.
  // These are three chances to continue, and one call is expected.
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(onContinue).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
