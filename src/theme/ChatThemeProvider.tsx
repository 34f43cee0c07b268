import type { ReactNode } from 'react';
import { chatDarkColors, chatLightColors } from './chatColors';
import { ThemeContext } from './ThemeProvider';
import { createTheme } from './theme';
import { useEffectiveChatThemeMode } from './themeStore';

const chatThemes = {
  dark: createTheme(chatDarkColors, 'dark'),
  light: createTheme(chatLightColors, 'light'),
};

/** Gives everything inside it the chat's own mode and colours in place of the app's. */
export function ChatThemeProvider({ children }: { children: ReactNode }) {
  const isDark = useEffectiveChatThemeMode() === 'dark';
  return (
    <ThemeContext value={isDark ? chatThemes.dark : chatThemes.light}>{children}</ThemeContext>
  );
}
