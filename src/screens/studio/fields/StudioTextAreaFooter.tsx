import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { spacing } from '@/theme/theme';
import { leavesFocus } from './focusAtEnd';
import { FIELD_PADDING, studioFieldStyles } from './studioFieldStyles';

interface StudioTextAreaFooterProps {
  counter: string | null;
  onPress?: () => void;
}

/** The bottom strip of a text area. It looks like a part of the input, so a press leads there. */
export function StudioTextAreaFooter({ counter, onPress }: StudioTextAreaFooterProps) {
  if (counter === null) return null;
  return (
    <Pressable
      {...leavesFocus}
      role="none"
      accessible={false}
      tabIndex={-1}
      disabled={!onPress}
      onPress={onPress}
      style={styles.strip}
    >
      <Text style={studioFieldStyles.counter}>{counter}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: {
    alignItems: 'flex-end',
    marginHorizontal: -FIELD_PADDING,
    marginBottom: -spacing.sm,
    paddingHorizontal: FIELD_PADDING,
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    cursor: 'auto',
  },
});
