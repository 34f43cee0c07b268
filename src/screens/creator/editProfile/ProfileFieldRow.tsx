/*
 * Draws a labelled row that looks like an input but acts as a button, for values that are edited
 * in a picker or on another screen. The row shows the value, or the placeholder in a fainter
 * style.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { linesFor, M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { fieldStyles } from './fieldStyles';

interface ProfileFieldRowProps {
  label: string;
  value?: string | null;
  placeholder: string;
  onPress: () => void;
  showChevron?: boolean;
  variant?: 'default' | 'dashed';
}

/** A field whose value is changed elsewhere. */
export function ProfileFieldRow({
  label,
  value,
  placeholder,
  onPress,
  showChevron = false,
  variant = 'default',
}: ProfileFieldRowProps) {
  // A null, missing or empty value falls back to the placeholder. Screen readers get the same text
  // after the label, such as "Age: 25".
  const text = value || placeholder;
  return (
    <View>
      <Text style={fieldStyles.label}>{label}</Text>
      <Pressable
        aria-label={`${label}: ${text}`}
        activeOpacity={0.7}
        onPress={onPress}
        style={[fieldStyles.box, styles.row, variant === 'dashed' && styles.dashed]}
      >
        <Text
          numberOfLines={linesFor(1)}
          style={[value ? fieldStyles.value : fieldStyles.placeholder, styles.text]}
        >
          {text}
        </Text>
        {showChevron && <Icon name="chevron-right" size={M(20)} color={palette.neutral[500]} />}
      </Pressable>
    </View>
  );
}

/**
 * These come after the shared box in the style list, so dashed replaces its border and background.
 * The text takes the free width and leaves the chevron at the end.
 */
const styles = StyleSheet.create({
  row: { gap: spacing.sm, paddingHorizontal: spacing.md },
  dashed: {
    borderStyle: 'dashed',
    borderColor: palette.neutral[800],
    backgroundColor: palette.transparent,
  },
  text: { flex: 1 },
});
