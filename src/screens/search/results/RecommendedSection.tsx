/*
 * Draws a titled section of cards that wrap into two columns, and reports a pressed card with its
 * rank counted from 1.
 */
import { StyleSheet, View } from 'react-native';
import { CardCell, cardKey } from '@/components/cards/CardGrid';
import { SectionHeader } from '@/components/cards/SectionHeader';
import type { HomeItem } from '@/services/home/homeFormat';
import { botRecordOf } from '../searchRoutes';
import { type RankedPress, resultStyles, useCardWidth } from './resultsLayout';

interface RecommendedSectionProps {
  label?: string;
  items: readonly HomeItem[];
  cardAspectRatio?: number;
  onItemPress: RankedPress;
}

/** Two columns of plain cards: picture, name and tags. */
export function RecommendedSection({
  label,
  items,
  cardAspectRatio,
  onItemPress,
}: RecommendedSectionProps) {
  const cardWidth = useCardWidth();
  // The card draws a converted record, but the press handler closes over the original item, so the
  // caller gets back what it passed in. All cards are mounted at once, as this is a plain wrapping
  // View and not a list.
  return (
    <View>
      <SectionHeader title={label} containerStyle={resultStyles.sectionHeader} />
      <View style={styles.grid}>
        {items.map((item, index) => (
          <CardCell
            key={cardKey(item, index)}
            item={botRecordOf(item)}
            index={index}
            cardWidth={cardWidth}
            aspectRatio={cardAspectRatio}
            cellStyle={styles.cell}
            onItemPress={() => onItemPress(item, index + 1)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The width follows the spread, so it wins over any width in the shared cell style; two halves
 * fill a row.
 */
const styles = StyleSheet.create({
  grid: { ...resultStyles.grid, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { ...resultStyles.cell, width: '50%' },
});
