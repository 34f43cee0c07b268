/*
 * Draws a prompt's button with a title held to one line, whose look the caller must supply through
 * `titleStyle`.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';

interface PromptButtonProps {
  title: string;
  onPress: () => void;
  'aria-label'?: string;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle: StyleProp<TextStyle>;
}

/** A button across the whole width of a prompt. */
export function PromptButton({ title, style, titleStyle, ...press }: PromptButtonProps) {
  // `press` is spread after the default opacity, so a caller's own value wins. `style` is kept out
  // of it and merged last, so it adjusts the button's look without replacing it.
  return (
    <Pressable activeOpacity={0.8} {...press} style={[styles.button, style]}>
      <Text numberOfLines={linesFor(1)} style={titleStyle}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DEFAULT_CTA_HEIGHT,
    paddingHorizontal: S(12),
    borderRadius: S(14),
  },
});
