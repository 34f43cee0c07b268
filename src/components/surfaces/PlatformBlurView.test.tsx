/*
 * Checks which colour replaces the blur, how often the device's tier is probed, and how blur names
 * are mapped. The tier service is mocked, so each test chooses the tier itself.
 */
import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { type DeviceTier, getCachedDeviceTier, getDeviceTier } from '@/services/deviceTier';
import { PlatformBlurView, toKnownBlurType } from './PlatformBlurView';

jest.mock('@/services/deviceTier', () => ({
  getCachedDeviceTier: jest.fn(),
  getDeviceTier: jest.fn(),
}));

/**
 * Renders once and returns the background without spaces, so that the expected strings do not
 * depend on how the DOM formats colours. Unmounting keeps the test id unique for the next call.
 */
function backgroundOn(tier: DeviceTier | null, props: ComponentProps<typeof PlatformBlurView>) {
  jest.mocked(getCachedDeviceTier).mockReturnValue(tier);
  const { unmount } = render(<PlatformBlurView testID="blur" {...props} />);
  const color = getComputedStyle(screen.getByTestId('blur')).backgroundColor;
  unmount();
  return color.replaceAll(' ', '');
}

// The last row shows the precedence: the reduced transparency colour beats the overlay, and
// #25282D reads back as rgb(37,40,45).
test.each([
  [{ blurType: 'extraDark' }, 'rgba(0,0,0,0.6)'],
  [{ blurType: 'light', overlayColor: 'transparent' }, 'rgba(255,255,255,0.85)'],
  [{ blurType: 'dark', overlayColor: 'rgb(1,2,3)' }, 'rgb(1,2,3)'],
  [{ overlayColor: 'rgb(1,2,3)', reducedTransparencyFallbackColor: '#25282D' }, 'rgb(37,40,45)'],
])('a small device tints %p', (props, expected) => {
  expect(backgroundOn('low', props)).toBe(expected);
});

test('an unknown device is probed once, and again only after a failure', async () => {
  // Has to be set before rendering, since the component chains a catch onto the returned promise.
  jest.mocked(getDeviceTier).mockRejectedValueOnce(new Error('no memory figure'));
  backgroundOn(null, {});
  backgroundOn(null, {});
  expect(getDeviceTier).toHaveBeenCalledTimes(1);

  // Lets the rejection reach the component's catch, which allows another probe.
  await Promise.resolve();
  await Promise.resolve();
  jest.mocked(getDeviceTier).mockResolvedValueOnce('high');
  backgroundOn(null, {});
  backgroundOn(null, {});
  // The third render probes again; the fourth does not, because a probe that succeeds is not
  // repeated.
  expect(getDeviceTier).toHaveBeenCalledTimes(2);
});

test.each([
  ['xlight', 'xlight'],
  ['extraDark', 'dark'],
  ['prominent', 'light'],
  ['', 'light'],
])('blur type "%s" is %s', (given, known) => {
  expect(toKnownBlurType(given)).toBe(known);
});
