/*
 * Text and pressable areas are drawn here so that inheritance, theming and touch reach can be
 * checked by eye. The text page renders the same card under a dark and a light theme, with a
 * context provider around each; the styles hook inside the card picks up the nearest one. The
 * pressables page writes the name of the last press into a line of text, which shows which handler
 * ran.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { useEntryFade } from '@/components/motion/animated';
import { AnimatedText } from '@/components/text/AnimatedText';
import { Text } from '@/components/text/Text';
import { darkColors, lightColors } from '@/theme/colors';
import { ThemeContext, useTheme } from '@/theme/ThemeProvider';
import { createTheme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { systemFontOf } from '@/theme/typography';
import type { GallerySection } from './section';

/**
 * Used both as the pressable's `hitSlop` and as the padding around it, so the dashed border lies
 * just where the touch area ends: 20 beyond the card on every side. With two separate numbers the
 * line would stop telling the truth.
 */
const SLOP = 20;
/**
 * Created once for the module, so the context values keep their identity and a redraw of the page
 * does not by itself update every consumer.
 */
const themes = [createTheme(darkColors, 'dark'), createTheme(lightColors, 'light')];

export const drawingSections: GallerySection[] = [
  { title: 'Themed text', Content: ThemedTexts },
  { title: 'Pressables', Content: Pressables },
];

function ThemedTexts() {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {themes.map((theme) => (
        <ThemeContext key={theme.mode} value={theme}>
          <Texts />
        </ThemeContext>
      ))}
    </View>
  );
}

/**
 * Must be a component of its own: hooks read the context above the component that calls them, so
 * calling them in `ThemedTexts` would give both cards the gallery's theme.
 */
function Texts() {
  const styles = useStyles();
  const { mode } = useTheme();
  const fade = useEntryFade(1500);
  return (
    <View style={styles.card}>
      <Text>Without a style, in the {mode} theme</Text>
      <Text style={styles.title}>
        A span <Text style={styles.underlined}>inherits</Text> face and colour
      </Text>
      <Text style={styles.system}>In the system's font</Text>
      <AnimatedText style={fade.style}>Animated</AnimatedText>
    </View>
  );
}

function Pressables() {
  const styles = useStyles();
  // Starts as the word "nothing", so the line reads "Last: nothing" until a press. Pressing the
  // same card twice leaves the text as it is.
  const [last, setLast] = useState('nothing');
  return (
    <View style={styles.column}>
      <Text aria-live="polite">Last: {last}</Text>
      <Pressable style={styles.card} onPress={() => setLast('plain')}>
        <Text>Plain</Text>
      </Pressable>
      <Pressable
        activeOpacity={0.5}
        style={styles.card}
        onPress={() => setLast('short')}
        onLongPress={() => setLast('long')}
      >
        <Text>Dims, and takes a long press</Text>
      </Pressable>
      <View style={styles.reach}>
        <Pressable hitSlop={SLOP} style={styles.card} onPress={() => setLast('slop')}>
          <Text>Reaches to the dashed line</Text>
        </Pressable>
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacing, borderRadius, typography: { tokens } }) => ({
  column: { gap: spacing.sm, paddingHorizontal: spacing.md },
  card: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.surface,
  },
  title: { ...tokens.heading3, color: colors.primary },
  underlined: { textDecorationLine: 'underline' },
  system: systemFontOf(tokens.para2),
  reach: { padding: SLOP, borderWidth: 1, borderStyle: 'dashed', borderColor: colors.borderDark },
}));
