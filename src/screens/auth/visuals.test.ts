/*
 * Checks what the sign-in screen draws: splash pictures by region, code cell borders with and
 * without an error, and the height of the top band.
 */
import type { ImageSourcePropType } from 'react-native';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { getOtpTheme } from './otpTheme';
import { getTopGradientStyle } from './styles';

test.each([
  ['India', 'india'],
  ['other regions', 'nonindia'],
])('%s has its own pictures', (region, folder) => {
  // The offset is UTC minus local time in minutes, so UTC+5:30 gives -330 and 300 means UTC-5. It
  // is set before the pictures are loaded in a fresh module registry, since a cached module would
  // keep the earlier region's list.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(region === 'India' ? -330 : 300);
  let images: ImageSourcePropType[] = [];
  jest.isolateModules(() => {
    images = jest.requireActual('./splashImages').SPLASH_IMAGES;
  });
  // Twelve distinct entries are wanted, so a picture listed twice fails here.
  expect(new Set(images.map((image) => JSON.stringify(image))).size).toBe(12);
  for (const image of images) expect(JSON.stringify(image)).toContain(`splash/${folder}/`);
});

test.each([
  [true, palette.error[500], 2],
  [false, palette.neutral[900], 1],
])('code cells with the error flag %s', (hasError, borderColor, borderWidth) => {
  const theme = getOtpTheme(hasError);
  expect(theme.pinCodeContainerStyle).toMatchObject({ borderColor, borderWidth });
  expect(theme.focusedPinCodeContainerStyle).toEqual({ borderColor, borderWidth: 1.5 });
  expect(theme.filledPinCodeContainerStyle).toEqual({ borderColor, borderWidth: 1 });
});

test('the top band adds its scaled height to the inset', () => {
  expect(getTopGradientStyle(24).height).toBe(24 + S(120));
});
