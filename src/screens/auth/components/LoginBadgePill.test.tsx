/*
 * Checks that each "{coin}" becomes one svg and that the text around it is trimmed: 'Get {coin}
 * {coin}50' leaves 'Get', '' and '50', hence 'Get50' with two coins.
 */
import { cleanup, render } from '@testing-library/react';
import { LoginBadgePill } from './LoginBadgePill';

afterEach(cleanup);

test.each([
  ['Last Login', 'Last Login', 0],
  ['{coin}', '', 1],
  ['{coin} 50 free', '50 free', 1],
  ['Get {coin} {coin}50', 'Get50', 2],
])('the label "%s"', (label, text, coins) => {
  const { container } = render(<LoginBadgePill label={label} />);
  expect(container.textContent).toBe(text);
  expect(container.querySelectorAll('svg')).toHaveLength(coins);
});
