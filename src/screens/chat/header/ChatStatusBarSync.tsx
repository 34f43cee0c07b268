import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useTheme } from '@/theme/ThemeProvider';
import { headerColorOf } from './ChatHeader';

/** Gives the status bar the header's colours while the chat is in front. */
export function ChatStatusBarSync() {
  const theme = useTheme();
  if (!useIsFocused()) return null;
  return (
    <StatusBar
      animated
      barStyle={theme.mode === 'dark' ? 'light-content' : 'dark-content'}
      backgroundColor={headerColorOf(theme)}
    />
  );
}
