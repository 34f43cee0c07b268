/*
 * Draws views under the theme provider and switches the mode through the store, to see which
 * styles follow and whether sheets are reused.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { View } from 'react-native';
import { darkColors, lightColors } from './colors';
import { globalStyles } from './globalStyles';
import { ThemeContext, ThemeProvider, useTheme } from './ThemeProvider';
import { createTheme } from './theme';
import { themedStyles } from './themedStyles';
import { useThemeStore } from './themeStore';

/**
 * Written as getComputedStyle returns colours, since the tests compare text.
 */
const DARK = 'rgb(13, 13, 13)';
const LIGHT = 'rgb(255, 255, 255)';

/**
 * Made once for the file, because each call of themedStyles starts a cache of its own.
 */
const useStyles = themedStyles(({ colors }) => ({ page: { backgroundColor: colors.background } }));

function Page({ name }: { name: string }) {
  return <View testID={name} style={useStyles().page} />;
}

const backgroundOf = (name: string) => getComputedStyle(screen.getByTestId(name)).backgroundColor;
const toggle = () => act(() => useThemeStore.getState().toggle());

// The store outlives a test: the first one ends in the light mode.
beforeEach(() => useThemeStore.setState({ mode: 'dark' }));

test('in the light mode themed sheets turn light; static ones and a theme of its own stay dark', () => {
  render(
    <ThemeProvider>
      <Page name="themed" />
      <View testID="static" style={globalStyles.container} />
      <ThemeContext value={createTheme(darkColors, 'dark')}>
        <Page name="own" />
      </ThemeContext>
    </ThemeProvider>,
  );
  expect(backgroundOf('themed')).toBe(DARK);

  toggle();
  // The static sheet was built from the dark theme, and the inner context hides the provider's
  // theme from its page.
  expect(['themed', 'static', 'own'].map(backgroundOf)).toEqual([LIGHT, DARK, DARK]);
});

test('each theme has one sheet, for all views and every return to it', () => {
  const draw = () =>
    renderHook(() => ({ styles: useStyles(), theme: useTheme() }), { wrapper: ThemeProvider });
  const { result } = draw();
  const dark = result.current.styles;
  // A second render under its own provider must get the very same object, not an equal one.
  expect(draw().result.current.styles).toBe(dark);

  toggle();
  expect(result.current.theme).toMatchObject({ mode: 'light', colors: lightColors });
  toggle();
  // Holds only if the provider hands out the same dark theme object again, as the sheets are kept
  // by it.
  expect(result.current.styles).toBe(dark);
});
