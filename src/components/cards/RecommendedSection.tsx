/*
 * Draws a headed section of cards in two wrapping columns, without a list of its own. Each item is
 * cut down by botRecordOf before it reaches the card, which is why no counts, badge, creator or
 * call to action appear there. The press goes the other way: it reports the full item, together
 * with a rank that counts from 1.
 */
import { StyleSheet, View } from 'react-native';
import type { HomeItem } from '@/services/home/homeFormat';
import { CardCell, cardKey } from './CardGrid';
import { columnStyles, type RankedPress, useCardWidth } from './cardColumns';
import { botRecordOf } from './cardContent';
import { SectionHeader } from './SectionHeader';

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
  return (
    <View>
      <SectionHeader title={label} containerStyle={columnStyles.sectionHeader} />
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
 * Two cells of half the width fill a row and the third wraps. The card is narrower than its cell,
 * which centres it.
 */
const styles = StyleSheet.create({
  grid: { ...columnStyles.grid, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { ...columnStyles.cell, width: '50%' },
});
