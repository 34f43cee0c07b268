/*
 * Offers the feedback labels of a rating as checkboxes. It holds no state: the rating picks the
 * labels from the map, the caller's list says which are selected, and a press sends the label back
 * for the caller to toggle. A label is both its own identity and its React key, so it must be
 * unique within a rating.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { type ChipMap, DEFAULT_FEEDBACK_CHIPS } from './ratingForm';

interface FeedbackChipsProps {
  rating: number;
  selectedChips: readonly string[];
  onToggleChip: (label: string) => void;
  chipMap?: ChipMap;
  /**
   * Changes the look of selected chips only.
   */
  variant?: keyof typeof SELECTED;
  /** Shows only what is selected. */
  compactMode?: boolean;
}

/**
 * Read from the fixed theme when the module loads, so these colours do not follow the theme in
 * context.
 */
const { primary, warning } = theme.colors;
const SELECTED = {
  fill: { chip: { borderColor: warning, backgroundColor: warning }, color: palette.black },
  outline: { chip: { borderColor: primary }, color: palette.primary[400] },
};

export function FeedbackChips({
  rating,
  selectedChips,
  onToggleChip,
  chipMap = DEFAULT_FEEDBACK_CHIPS,
  variant = 'fill',
  compactMode = false,
}: FeedbackChipsProps) {
  // A rating of 0, or one that the map has no entry for, offers nothing, and the row is then left
  // out.
  const offered = (rating > 0 && chipMap[rating]) || [];
  // Filtering the offered labels keeps the order of the map, and drops a selected label that this
  // rating does not offer.
  const labels = compactMode ? offered.filter((label) => selectedChips.includes(label)) : offered;
  if (labels.length === 0) return null;
  const { chip, color } = SELECTED[variant];

  return (
    <View style={[styles.row, !compactMode && styles.centred]}>
      {labels.map((label) => {
        const isSelected = selectedChips.includes(label);
        return (
          <Pressable
            key={label}
            role="checkbox"
            aria-label={label}
            aria-checked={isSelected}
            activeOpacity={0.7}
            onPress={() => onToggleChip(label)}
            style={[styles.chip, isSelected && chip]}
          >
            {/* A semibold label is wider, and would make the chips wrap anew under the finger. */}
            <Text
              aria-hidden
              style={[typographyTokens.body3Strong, isSelected ? { color } : styles.unseen]}
            >
              {label}
            </Text>
            {!isSelected && <Text style={styles.label}>{label}</Text>}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The plain label lies over the unseen one: its absolute position takes it out of the measuring,
 * while opacity 0 leaves the semibold text its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: S(6) },
  centred: { justifyContent: 'center' },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: S(8),
    paddingHorizontal: S(12),
    borderWidth: 1,
    borderColor: palette.neutral[900],
    borderRadius: theme.borderRadius.full,
  },
  unseen: { opacity: 0 },
  label: { ...typographyTokens.body3, position: 'absolute', color: palette.neutral[100] },
});
