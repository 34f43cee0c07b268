/*
 * Builds the style object for the cells of the code field from the shared sign-in styles, the
 * palette and the scaling helper. The borders of the plain, focused and filled cells come from
 * `cellBorder`, which picks the colour by `hasError`. Size, corners and background are set in the
 * plain cell style alone.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { styles } from './styles';

/** How the cells of the one-time code look, plain or while an error stands. */
export function getOtpTheme(hasError: boolean) {
  return {
    containerStyle: styles.otpInput,
    inputsContainerStyle: { justifyContent: 'space-between' } satisfies ViewStyle,
    pinCodeContainerStyle: getOtpPinCodeContainerStyle(hasError),
    pinCodeTextStyle: {
      color: palette.neutral[0],
      fontFamily: FontFamily.basierCircle.semiBold,
      fontSize: theme.typography.fontSize.xxl,
      fontWeight: '600',
    } satisfies TextStyle,
    focusStickStyle: {
      width: S(2),
      height: S(24),
      borderRadius: 1,
      backgroundColor: theme.colors.text,
    } satisfies ViewStyle,
    focusedPinCodeContainerStyle: getFocusedPinCodeContainerStyle(hasError),
    filledPinCodeContainerStyle: getFilledPinCodeContainerStyle(hasError),
  };
}

/**
 * An error widens the border from 1 to 2 besides changing its colour. These widths don't pass
 * through `S`, unlike the size and corners.
 */
export function getOtpPinCodeContainerStyle(hasError: boolean): ViewStyle {
  return {
    width: S(70),
    height: S(44),
    borderRadius: S(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[1000],
    ...cellBorder(hasError, hasError ? 2 : 1),
  };
}

/**
 * The width is 1.5 with or without an error, so here the colour alone shows the error.
 */
export function getFocusedPinCodeContainerStyle(hasError: boolean): ViewStyle {
  return cellBorder(hasError, 1.5);
}

export function getFilledPinCodeContainerStyle(hasError: boolean): ViewStyle {
  return cellBorder(hasError, 1);
}

/**
 * Sets width and colour together, so a cell style laid over another replaces both and leaves no
 * earlier error colour behind.
 */
function cellBorder(hasError: boolean, borderWidth: number): ViewStyle {
  return { borderWidth, borderColor: hasError ? palette.error[500] : palette.neutral[900] };
}
