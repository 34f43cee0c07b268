/*
 * Checks the celebration overlay through the real store and the rendered text, with the sound and
 * the flame replaced. Each test opens it with `celebrate`, moves the fake clock where time
 * matters, and reads the store or the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { playCoinSound } from '@/screens/home/prompts/coinSound';
import { PaymentSuccessOverlayHost } from './PaymentSuccessOverlayHost';
import { showStreakCelebration, usePaymentSuccessOverlayStore } from './paymentSuccessOverlayStore';

jest.mock('@/screens/home/prompts/coinSound', () => ({ playCoinSound: jest.fn() }));
jest.mock('./StreakFlame', () => ({ StreakFlame: () => null }));

const fromServer = {
  title: null,
  subTitle: null,
  streakCaption: null,
  ctaLabel: null,
  autoDismissDelay: null,
};
/**
 * Fields that a test leaves out stay null, which is how the server's silence reaches the overlay.
 */
const celebrate = (collectScreen: Partial<typeof fromServer> | object, streakCount = 7) =>
  act(() =>
    showStreakCelebration({
      coinsCredited: 150,
      streakCount,
      collectScreen: { ...fromServer, ...collectScreen },
    }),
  );
const isShown = () => usePaymentSuccessOverlayStore.getState().visible;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // The clock is replaced before the render, so that timers set by the overlay obey `pass`.
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The store belongs to the module and outlives a test, so a celebration left open would show up
  // in the next one.
  usePaymentSuccessOverlayStore.getState().hide();
  render(<PaymentSuccessOverlayHost />);
});

afterEach(() => jest.useRealTimers());

test('the app has words of its own, and the celebration waits for the user', async () => {
  celebrate({}, 0);
  for (const text of ['You Got', 'Coins', 'DAY STREAK'])
    expect(screen.getByText(text)).toBeTruthy();
  // Eight outline copies and the white figure on top make nine, and a streak of 0 is still drawn.
  expect(screen.getAllByText('0')).toHaveLength(9);
  await pass(60_000);
  expect(isShown()).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('what the server says stands, also when it says nothing', () => {
  // An empty title is an answer and keeps the default away; only null brings the app's own words.
  celebrate({ title: '', subTitle: 'Gems', streakCaption: 'DAYS', ctaLabel: 'Go on' });
  expect(screen.queryByText('You Got')).toBeNull();
  for (const text of ['Gems', 'DAYS', 'Go on']) expect(screen.getByText(text)).toBeTruthy();
});

test('it leaves by itself after the delay that the server asks for', async () => {
  celebrate({ autoDismissDelay: 2500 });
  expect(screen.queryByText(/sec/)).toBeNull();
  // One millisecond short of the delay it must still be open, which pins the unit and the exact
  // moment.
  await pass(2499);
  expect(isShown()).toBe(true);
  await pass(1);
  expect(isShown()).toBe(false);
});

test('another claim meanwhile changes the figures without another sound', () => {
  celebrate({});
  celebrate({}, 8);
  expect(screen.getAllByText('8')).toHaveLength(9);
  expect(playCoinSound).toHaveBeenCalledTimes(1);
});
