import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import type { ColouredLabel } from '@/services/home/homeFormat';

/** The colours in these styles hold for the tags that bring none. */
export interface ChipLook {
  chips: StyleProp<ViewStyle>;
  chip: StyleProp<ViewStyle>;
  chipLabel: StyleProp<TextStyle>;
}

/** A wrapping row of tags in the server's colours. */
export function TagChips({ tags, look }: { tags: readonly ColouredLabel[]; look: ChipLook }) {
  if (tags.length === 0) return null;
  return (
    <View style={[styles.row, look.chips]}>
      {tags.map(({ label, bg_color: backgroundColor, text_color: color }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
          key={`${label}-${index}`}
          style={[styles.chip, look.chip, backgroundColor ? { backgroundColor } : null]}
        >
          <Text numberOfLines={1} style={[look.chipLabel, color ? { color } : null]}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: { maxWidth: '100%' },
});
