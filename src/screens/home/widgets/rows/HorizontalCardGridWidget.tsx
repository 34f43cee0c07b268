import type { ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { type CardRowProps, ViewAllRow } from './ViewAllRow';

const CARD_SHARE_OF_COLUMN = 0.35;

/** One row of bot cards. */
export function HorizontalCardGridWidget(props: CardRowProps & { maxTitleLines?: number }) {
  const { data, onItemPress, maxTitleLines, cardAspectRatio } = props;
  const width = CARD_SHARE_OF_COLUMN * useColumnWidth();

  const renderItem: ListRenderItem<HomeItem> = ({ item, index }) => (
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

  return (
    <ViewAllRow
      widget={props}
      sectionType="horizontal-card-grid-1-row"
      shown={data}
      renderItem={renderItem}
    />
  );
}

const styles = StyleSheet.create({ cell: { marginRight: S(16) } });
