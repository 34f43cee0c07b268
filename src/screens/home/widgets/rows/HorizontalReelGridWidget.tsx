/*
 * Shows videos in a sideways row that snaps card by card and marks one card as active. The scroll
 * offset drives everything: divided by the stride and rounded, it gives the active index, both
 * while scrolling and when a saved position is restored. The restoration hook owns the scroll
 * handler and calls back here with each event. Losing screen focus covers the cards but leaves the
 * active index as it was.
 */
import { useIsFocused } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Scroller } from '@/components/scrolling/Scroller';
import { useDeviceTier } from '@/components/video/useDeviceTier';
import { S } from '@/platform/display/scaling';
import { HorizontalReelCard } from '@/screens/home/cards/HorizontalReelCard';
import { spacing } from '@/theme/theme';
import { type ScrollRestoration, useScrollRestoration } from '../useScrollRestoration';
import { WidgetHeader } from '../WidgetHeader';
import type { ScrollingWidgetProps } from '../widgetProps';

const CARD_SHARE_OF_COLUMN = 0.5;
const GAP = S(12);

/** A row of videos, of which the one nearest to its start plays. */
export function HorizontalReelGridWidget({
  label,
  data,
  sectionSlug,
  onItemPress,
  offsetMap,
}: ScrollingWidgetProps) {
  const width = CARD_SHARE_OF_COLUMN * useColumnWidth();
  const stride = width + GAP;
  const deviceTier = useDeviceTier();
  const isFocused = useIsFocused();
  const [activeIndex, setActiveIndex] = useState(0);

  // With a stride of 212, an offset of 300 rounds to card 1 and 320 to card 2. Offsets that round
  // to a place outside the data, as when the row is pulled past an end, give undefined.
  const cardAt = (offset: number) => {
    const index = Math.round(offset / stride);
    return index >= 0 && index < data.length ? index : undefined;
  };

  const rowRef = useRef<ScrollView>(null);
  const listRef: ScrollRestoration['listRef'] = useRef(null);
  // The hook expects a list with `scrollToOffset`, which a ScrollView lacks, so this handle
  // translates the call into `scrollTo`. The empty dependency list is enough because the row's ref
  // is read at the time of the call.
  useImperativeHandle(
    listRef,
    () => ({
      scrollToOffset: ({ offset, animated }) => rowRef.current?.scrollTo({ x: offset, animated }),
    }),
    [],
  );
  const { handleScroll } = useScrollRestoration({
    listRef,
    slug: sectionSlug,
    offsetMap,
    data,
    // A restored offset that matches no card, for instance after the data has shrunk, falls back
    // to the first.
    onRestore: (offset) => setActiveIndex(cardAt(offset) ?? 0),
    onScroll: ({ nativeEvent }) => {
      const index = cardAt(nativeEvent.contentOffset.x);
      // During a scroll an unmatched offset keeps the previous card active, so overscrolling does
      // not switch it.
      if (index !== undefined) setActiveIndex(index);
    },
  });

  return (
    <View style={styles.widget}>
      <WidgetHeader title={label} />
      <Scroller
        ref={rowRef}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        snapToInterval={stride}
        snapToAlignment="start"
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={styles.content}
      >
        {data.map((item, index) => (
          <HorizontalReelCard
            // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat
            key={`${item.id}-${index}`}
            item={item}
            width={width}
            isActive={index === activeIndex}
            isCovered={!isFocused}
            deviceTier={deviceTier}
            onPress={onItemPress}
          />
        ))}
      </Scroller>
    </View>
  );
}

/**
 * The gap has to match the one in the stride. Card n then starts at the left padding plus n
 * strides, so each snap brings a card to rest at that same padding.
 */
const styles = StyleSheet.create({
  widget: { marginBottom: spacing.lg },
  content: { gap: GAP, paddingLeft: spacing.md, paddingRight: spacing.md + GAP },
});
