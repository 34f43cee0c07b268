/*
 * Draws a sideways scrolling row of tabs, one for each tag, with a count where the tag has one.
 * The selection is not kept here: a press reports the slug, and the chip looks selected once the
 * caller passes that slug back. Pressing the selected chip reports it again.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Scroller } from '@/components/scrolling/Scroller';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import type { CreatorBotStatus, CreatorBotTag } from '@/services/creator/creatorRecords';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface StatusChipsProps {
  tags: readonly CreatorBotTag[];
  activeSlug: CreatorBotStatus;
  onChange: (slug: CreatorBotStatus) => void;
}

export function StatusChips({ tags, activeSlug, onChange }: StatusChipsProps) {
  return (
    <Scroller
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {tags.map(({ label, slug, count }) => {
        // Decided by the slug alone, so tags that share one are highlighted together. The key adds
        // the label to keep such tags apart.
        const isSelected = slug === activeSlug;
        // A count of 0 is still shown, since undefined alone hides it. Screen readers get label
        // and count as one phrase: 'Drafts' with 3 is read as "Drafts, 3".
        return (
          <Pressable
            key={`${slug} ${label}`}
            role="tab"
            aria-selected={isSelected}
            aria-label={count === undefined ? label : `${label}, ${count}`}
            activeOpacity={0.7}
            onPress={() => onChange(slug)}
            style={[styles.chip, isSelected && styles.selectedChip]}
          >
            <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
            {count !== undefined && (
              <Text style={[styles.count, isSelected && styles.selectedCount]}>{count}</Text>
            )}
          </Pressable>
        );
      })}
    </Scroller>
  );
}

/**
 * Every chip has a border of the same width and a selected one changes just its colours, so
 * selecting does not shift the row. `minWidth` keeps a one-digit count from becoming a sliver, and
 * `overflow` clips its background to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { marginTop: V(12) },
  chips: { gap: spacing.sm },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    paddingHorizontal: S(12),
    paddingVertical: S(3),
    borderWidth: 1,
    borderColor: palette.ctaBackground,
    borderRadius: theme.borderRadius.full,
  },
  selectedChip: { borderColor: palette.neutral[900], backgroundColor: palette.neutral[900] },
  label: { ...typographyTokens.body2Demi, color: palette.neutral[500] },
  selectedLabel: { color: palette.white },
  count: {
    ...typographyTokens.body4Demi,
    minWidth: S(16),
    paddingHorizontal: spacing.xs,
    paddingVertical: S(1),
    borderRadius: S(8),
    overflow: 'hidden',
    textAlign: 'center',
    color: palette.white,
    backgroundColor: palette.ctaBackground,
  },
  selectedCount: { backgroundColor: palette.error[500] },
});
