/*
 * Shows a titled row of chips that scrolls sideways, each with a picture and a name. A press hands
 * back the item together with its rank, which is its place in the row counted from 1.
 */
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { cardKey } from '@/components/cards/CardGrid';
import { columnStyles, EDGE, type RankedPress } from '@/components/cards/cardColumns';
import { SectionHeader } from '@/components/cards/SectionHeader';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { Text } from '@/components/text/Text';
import { forText, S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface MostSearchedSectionProps {
  label?: string;
  items: readonly HomeItem[];
  onItemPress: RankedPress;
}

/** Popular bots, as a row of chips. */
export function MostSearchedSection({ label, items, onItemPress }: MostSearchedSectionProps) {
  // The first chip has index 0 and reports rank 1. Taps set to "handled" let a chip react at once
  // while the keyboard is open, instead of the first tap only closing it.
  return (
    <View>
      <SectionHeader title={label} containerStyle={columnStyles.sectionHeader} />
      <FlatList
        horizontal
        data={items}
        keyExtractor={cardKey}
        renderItem={({ item, index }) => (
          <MostSearchedCard item={item} rank={index + 1} onPress={onItemPress} />
        )}
        contentContainerStyle={styles.row}
        renderScrollComponent={renderScroller}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}

interface MostSearchedCardProps {
  item: HomeItem;
  rank: number;
  onPress: RankedPress;
}

/**
 * Memoized so that a redraw of the row skips chips whose props are unchanged. This works because
 * `onPress` is passed on as it came; wrapping it in a new function per chip would defeat it.
 */
const MostSearchedCard = memo(function MostSearchedCard({
  item,
  rank,
  onPress,
}: MostSearchedCardProps) {
  return (
    <Pressable
      testID="search_chip"
      activeOpacity={0.85}
      onPress={() => onPress(item, rank)}
      style={styles.chip}
    >
      <OptimizedImage uri={item.avatar} style={styles.avatar} />
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
    </Pressable>
  );
});

/**
 * Sets the picture's width and height, its radius (half of it, which makes a circle) and part of
 * the chip's height, so these change together.
 */
const AVATAR = S(32);
/**
 * Used above, below and beside the content. With unscaled values the chip is 32 + 2 * 6 = 44 high.
 */
const CHIP_PADDING = S(6);

/**
 * The negative outline offset draws the outline inside the chip's edge. The name's width is
 * capped, so a long one is cut to a single line rather than stretching its chip.
 */
const styles = StyleSheet.create({
  row: { gap: spacing.sm, paddingHorizontal: EDGE, paddingBottom: spacing.sm },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: AVATAR + 2 * CHIP_PADDING,
    paddingHorizontal: CHIP_PADDING,
    borderWidth: 1,
    borderColor: theme.colors.border,
    borderRadius: theme.borderRadius.lg,
    outlineOffset: -2,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  name: {
    ...typographyTokens.body3Demi,
    maxWidth: forText(S(80)),
    marginHorizontal: CHIP_PADDING,
    textAlign: 'center',
  },
});
