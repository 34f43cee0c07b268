/*
 * Shows all of a section's items as one sideways row of bot cards. It settles only the card width
 * and how a cell looks; ViewAllRow provides the header, the list and the "View all" request.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import type { SidewaysRowProps } from '../sidewaysRowProps';
import { type CardRowProps, ViewAllRow } from './ViewAllRow';

/**
 * Two cards take 70% of the column and a third would end beyond it, so part of a card shows at the
 * edge.
 */
const CARD_SHARE_OF_COLUMN = 0.35;
const GAP = S(16);

/** One row of bot cards. */
export function HorizontalCardGridWidget(props: CardRowProps & { maxTitleLines?: number }) {
  const { data, onItemPress, maxTitleLines, cardAspectRatio } = props;
  const width = CARD_SHARE_OF_COLUMN * useColumnWidth();

  const renderItem: SidewaysRowProps<HomeItem>['renderItem'] = ({ item, index }) => (
    <View style={styles.cell}>
      <HorizontalGridCard
        item={item}
        index={index}
        width={width}
        aspectRatio={cardAspectRatio}
        maxTitleLines={maxTitleLines}
        onPress={onItemPress}
      />
    </View>
  );

  // The stride must equal the card's width plus the cell's right margin, which is why both use
  // GAP.
  return (
    <ViewAllRow
      widget={props}
      sectionType="horizontal-card-grid-1-row"
      shown={data}
      renderItem={renderItem}
      stride={width + GAP}
    />
  );
}

const styles = StyleSheet.create({ cell: { marginRight: GAP } });
