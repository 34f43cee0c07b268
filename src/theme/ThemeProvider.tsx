/*
 * Picks one of two ready themes by the stored mode and hands it down through context, where
 * `useTheme` reads it.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { lightColors } from './colors';
import { createTheme, type Theme, theme } from './theme';
import { useThemeStore } from './themeStore';

/**
 * Built once, so the context value keeps its identity and its readers render anew only when the
 * mode changes.
 */
const themes = { dark: theme, light: createTheme(lightColors, 'light') };

/** Null outside every provider. The chat screens supply their own value for their own mode. */
export const ThemeContext = createContext<Theme | null>(null);

export function ThemeProvider({ children }: { children: ReactNode }) {
  const mode = useThemeStore((state) => state.mode);
  return (
    <ThemeContext.Provider value={mode === 'dark' ? themes.dark : themes.light}>
      {children}
    </ThemeContext.Provider>
  );
}

export function useTheme(): Theme {
  const current = useContext(ThemeContext);
  if (!current) throw new Error('useTheme must be used within a ThemeProvider');
  return current;
}
