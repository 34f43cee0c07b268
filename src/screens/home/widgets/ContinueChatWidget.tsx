/*
 * Lays out the user's chats as a sideways row in two forms, wide cards with progress and round
 * avatars. Both give SidewaysRow the section slug and offset map by which it keeps its place, and
 * a stride, the distance from one card's start to the next.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { AVATAR_CARD_WIDTH, ContinueChatCircularCard } from './ContinueChatCircularCard';
import { SidewaysRow } from './SidewaysRow';
import { WidgetHeader } from './WidgetHeader';
import type { ScrollingWidgetProps } from './widgetProps';

const CARD_SHARE = 0.35;
const GAP = S(12);

/** The user's chats as cards that show how far each story has come. */
export function ContinueChatWidget({
  label,
  data,
  sectionSlug,
  onItemPress,
  offsetMap,
  cardAspectRatio,
}: ScrollingWidgetProps & { cardAspectRatio?: number }) {
  // A column 400 wide gives cards of 140. The stride adds the same GAP that the card style uses as
  // margin; if the two differed, places computed from the stride would drift.
  const width = useColumnWidth() * CARD_SHARE;
  return (
    <View>
      <WidgetHeader title={label} />
      <SidewaysRow
        slug={sectionSlug}
        offsetMap={offsetMap}
        data={data}
        keyExtractor={keyOf}
        stride={width + GAP}
        renderItem={({ item, index }) => (
          <View style={styles.card}>
            <HorizontalGridCard
              item={item}
              index={index}
              width={width}
              aspectRatio={cardAspectRatio}
              maxTitleLines={2}
              showProgress
              onPress={onItemPress}
            />
          </View>
        )}
      />
    </View>
  );
}

/** The user's chats as round avatars that show what is unread. */
export function ContinueChatCircularWidget({
  label,
  data,
  sectionSlug,
  onItemPress,
  offsetMap,
}: ScrollingWidgetProps) {
  // Here the last card has no margin: of five, indexes 0 to 3 get one and index 4 does not.
  return (
    <View>
      <WidgetHeader title={label} />
      <SidewaysRow
        slug={sectionSlug}
        offsetMap={offsetMap}
        data={data}
        keyExtractor={keyOf}
        stride={AVATAR_CARD_WIDTH + GAP}
        renderItem={({ item, index }) => (
          <View style={index < data.length - 1 && styles.card}>
            <ContinueChatCircularCard item={item} onPress={onItemPress} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The index keeps keys unique when a chat occurs twice: slug "a" at places 0 and 2 gives "a-0" and
 * "a-2". An item that moves therefore gets a new key.
 */
const keyOf = ({ slug, id }: HomeItem, index: number) => `${slug || id}-${index}`;

const styles = StyleSheet.create({ card: { marginRight: GAP } });
