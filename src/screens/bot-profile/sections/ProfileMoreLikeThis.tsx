/*
 * Shows similar bots as a row of cards that scrolls sideways inside a section card. Each card
 * carries a picture, a title and a type, and hands its whole item to the parent when pressed. The
 * parent decides where that leads, so nothing here depends on navigation.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Scroller } from '@/components/scrolling/Scroller';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { SIMILAR_BOTS_LABEL, type SimilarBot } from '../data/botProfileViewModel';
import { CARD_INSET, SectionCard } from './SectionCard';

interface ProfileMoreLikeThisProps {
  items: readonly SimilarBot[];
  title?: string;
  /**
   * Without it the cards still react to a press, but nothing follows.
   */
  onPressItem?: (item: SimilarBot) => void;
}

export function ProfileMoreLikeThis({
  items,
  title = SIMILAR_BOTS_LABEL,
  onPressItem,
}: ProfileMoreLikeThisProps) {
  // The position is part of the key, so a slug that occurs twice in the list still gives two
  // different keys.
  const drawCard = (item: SimilarBot, position: number) => (
    <Pressable
      key={`${item.slug}-${position}`}
      testID="similar_bot"
      activeOpacity={0.85}
      onPress={() => onPressItem?.(item)}
      style={styles.card}
    >
      <View style={styles.picture}>
        <OptimizedImage uri={item.image} style={StyleSheet.absoluteFill} />
      </View>
      <Text numberOfLines={linesFor(2)} style={styles.title}>
        {item.title}
      </Text>
      <Text numberOfLines={linesFor(1)} style={styles.type}>
        {item.type}
      </Text>
    </Pressable>
  );

  return (
    <SectionCard title={title}>
      <Scroller
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.rail}
        contentContainerStyle={styles.cards}
      >
        {items.map(drawCard)}
      </Scroller>
    </SectionCard>
  );
}

/**
 * The rail's negative margin cancels the padding of the section card, so cards slide to its very
 * edge. The same inset inside the scroller puts the first card back in line with the heading: -16
 * + 16 = 0. A picture 103 wide is about 129 high at the ratio of 0.8, and the minimum height of
 * the type keeps its line even when it is empty.
 */
const styles = StyleSheet.create({
  rail: { marginTop: S(6), marginHorizontal: -CARD_INSET },
  cards: { gap: S(12), paddingHorizontal: CARD_INSET },
  card: { width: S(103) },
  picture: {
    overflow: 'hidden',
    aspectRatio: 0.8,
    marginBottom: S(6),
    borderRadius: S(8),
    backgroundColor: palette.neutral[900],
  },
  title: { ...typographyTokens.para2, color: palette.white },
  type: {
    ...typographyTokens.para3,
    minHeight: typographyTokens.para3.lineHeight,
    color: palette.neutral[300],
  },
});
