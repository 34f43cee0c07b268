/*
 * Shows the leading items of a section as a sideways row in which each card stands beside a large
 * numeral. It cuts the data and sizes the cells, then leaves the header, scrolling and "View all"
 * to ViewAllRow.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import { RankedCard } from '@/screens/home/cards/RankedCard';
import type { HomeItem } from '@/services/home/homeFormat';
import type { SidewaysRowProps } from '../sidewaysRowProps';
import { type CardRowProps, ViewAllRow } from './ViewAllRow';

const CARD_SHARE_OF_COLUMN = 0.4;
/**
 * Serves as the card's indent and as part of the stride, so a change here moves both together.
 */
const NUMERAL_LANE = S(58) - S(25);
const GAP = S(12);

/** The first ten of a section, each before its numeral. */
export function HorizontalRankingGridWidget(props: CardRowProps & { maxItems?: number }) {
  const { data, onItemPress, cardAspectRatio, maxItems = 10 } = props;
  const width = CARD_SHARE_OF_COLUMN * useColumnWidth();
  // It does not follow the cards' aspect ratio.
  const position = { left: 0, top: 1.4 * width - S(90) + S(12) };

  // The numeral is the item's position in the row; a rank carried by the item is not used.
  const renderItem: SidewaysRowProps<HomeItem>['renderItem'] = ({ item, index }) => (
    <View style={styles.cell}>
      <RankedCard numeral={{ number: index + 1, size: 'lg', position }} indent={NUMERAL_LANE}>
        <HorizontalGridCard
          item={item}
          index={index}
          width={width}
          aspectRatio={cardAspectRatio}
          onPress={onItemPress}
        />
      </RankedCard>
    </View>
  );

  // Fewer items than the maximum are all shown. With a column of 400, a lane of 33 and a gap of
  // 12, the stride is 33 + 160 + 12 = 205.
  return (
    <ViewAllRow
      widget={props}
      sectionType="horizontal-ranking-grid-1-row"
      shown={data.slice(0, maxItems)}
      renderItem={renderItem}
      stride={NUMERAL_LANE + width + GAP}
    />
  );
}

const styles = StyleSheet.create({ cell: { marginRight: GAP } });
