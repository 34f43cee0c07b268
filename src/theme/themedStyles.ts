import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ThemeContext } from './ThemeProvider';
import { theme as darkTheme, type Theme } from './theme';

/**
 * Makes the hook that gives a view its styles in the nearest theme, the dark one outside every
 * provider. Each theme's sheet is built once, for all who draw with it.
 *
 *     const useStyles = themedStyles(({ colors }) => ({ title: { color: colors.text } }));
 */
export function themedStyles<T extends StyleSheet.NamedStyles<T>>(
  stylesOf: (theme: Theme) => T & StyleSheet.NamedStyles<Record<string, unknown>>,
): () => T {
  const sheets = new WeakMap<Theme, T>();

  function sheetOf(theme: Theme): T {
    const sheet = sheets.get(theme) ?? StyleSheet.create<T>(stylesOf(theme));
    sheets.set(theme, sheet);
    return sheet;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each file, at its load
  return function useStyles() {
    return sheetOf(useContext(ThemeContext) ?? darkTheme);
  };
}
