/*
 * Shows the length counter in a strip that fills the bottom of a text area's box and hands a press
 * on it to the area. On the web, leavesFocus keeps that press from blurring the input first.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { LengthCounter } from '@/components/fields/LengthCounter';
import { spacing } from '@/theme/theme';
import { leavesFocus } from './focusAtEnd';
import { FIELD_PADDING, studioFieldStyles } from './studioFieldStyles';

interface StudioTextAreaFooterProps {
  length: number;
  max: number;
  /**
   * Left out for an area that cannot be edited, which disables the strip but keeps the counter.
   */
  onPress?: () => void;
}

/** The bottom strip of a text area. It looks like a part of the input, so a press leads there. */
export function StudioTextAreaFooter({ length, max, onPress }: StudioTextAreaFooterProps) {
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
      <LengthCounter length={length} max={max} style={studioFieldStyles.counter} />
    </Pressable>
  );
}

/**
 * Negative margins stretch the strip over the box's padding, and equal padding puts the counter
 * back in line with the text.
 */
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
