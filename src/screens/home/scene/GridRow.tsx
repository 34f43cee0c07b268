/*
 * Draws one row of cards and passes a press on together with the row's section. The row is
 * memoised with its own comparison, so it is redrawn when the press handler, the spinner or one of
 * the listed fields changes, and not merely because the list made a new entry object.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/cards/SectionHeader';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import { AnimatedGridItem } from '../cards/AnimatedGridItem';
import type { GridRowEntry } from '../feed/flattenSections';
import type { SectionItemPress } from '../widgets/widgetProps';

interface GridRowProps {
  item: GridRowEntry;
  onItemPress: SectionItemPress;
}

/**
 * Compared by identity, so changed items need a new array; one altered in place would not be
 * redrawn.
 */
const DRAWN_FIELDS = ['items', 'isFirstRow', 'isLastRow', 'columns', 'cardAspectRatio'] as const;

/** One row of a grid section, with the section's title above the first and a spinner below the last. */
export const GridRow = memo(
  function GridRow({ item: row, onItemPress }: GridRowProps) {
    const { sectionSlug, sectionType } = row;
    // Adds the section's slug and type, which the card itself does not report.
    const onPress = (item: HomeItem) => onItemPress(item, sectionSlug, sectionType);
    return (
      <View>
        {row.isFirstRow && row.sectionLabel !== '' && (
          <SectionHeader title={row.sectionLabel} containerStyle={styles.header} />
        )}
        <View style={[styles.cells, row.columns > 1 && styles.sideBySide]}>
          {row.items.map((item, column) => (
            <AnimatedGridItem
              // biome-ignore lint/suspicious/noArrayIndexKey: by its place, so that a recycled row keeps its cells
              key={column}
              item={item}
              cardAspectRatio={row.cardAspectRatio}
              onPress={onPress}
            />
          ))}
        </View>
        {hasSpinner(row) && (
          <ActivityIndicator
            accessibilityLabel="Loading more"
            color={theme.colors.primary}
            style={styles.spinner}
          />
        )}
      </View>
    );
  },
  (before, after) =>
    before.onItemPress === after.onItemPress &&
    hasSpinner(before.item) === hasSpinner(after.item) &&
    DRAWN_FIELDS.every((name) => before.item[name] === after.item[name]),
);

/**
 * Needs both flags, so a change of hasMore redraws only the section's last row. Though declared
 * below the component, it is first called during rendering, when the module has finished loading.
 */
const hasSpinner = ({ isLastRow, hasMore }: GridRowEntry) => isLastRow && hasMore;

const styles = StyleSheet.create({
  header: { paddingHorizontal: theme.spacing.md },
  cells: { paddingLeft: theme.spacing.md, marginBottom: theme.spacing.md },
  sideBySide: { flexDirection: 'row' },
  spinner: { paddingVertical: theme.spacing.md },
});
