/*
 * Lays the theme's background colour under the chat with a faint picture over it. The picture is
 * placed absolutely and comes before the children, so it takes no room in the layout and they are
 * drawn on top of it. The theme's mode picks both the picture and its strength.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import darkPattern from '@/assets/chat/chat.webp';
import lightPattern from '@/assets/chat/chat-light.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';

interface ChatScreenBodyProps {
  /**
   * Takes away just the picture; the background colour stays.
   */
  hideBackground: boolean;
  children: ReactNode;
}

/** The chat's wallpaper. */
export function ChatScreenBody({ hideBackground, children }: ChatScreenBodyProps) {
  const styles = useStyles();
  const pattern = useTheme().mode === 'light' ? lightPattern : darkPattern;
  return (
    <View style={styles.container}>
      {!hideBackground && <OptimizedImage source={pattern} style={styles.pattern} />}
      {children}
    </View>
  );
}

const useStyles = themedStyles(({ mode, colors }) => ({
  container: { flex: 1, backgroundColor: colors.background },
  pattern: { ...StyleSheet.absoluteFill, opacity: mode === 'light' ? 0.2 : 0.05 },
}));
