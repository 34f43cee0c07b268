/*
 * Supplies two gallery sections, one with card variants and one with the ranking badges alone. The
 * samples are fixed objects defined here, so the cards need no feed, though the avatar is an
 * address under baseUrl.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { RankingNumberBadge } from '@/components/cards/RankingNumberBadge';
import { baseUrl } from '@/config/buildConfig';
import { S } from '@/platform/display/scaling';
import { CharacterBotCard } from '@/screens/home/cards/CharacterBotCard';
import { NewSceneCard } from '@/screens/home/cards/NewSceneCard';
import { spacing } from '@/theme/theme';
import type { GallerySection } from './section';

/**
 * Cards and Numerals can be named before they appear because function declarations are hoisted.
 * The constants they use are read only on render, after the module has loaded.
 */
export const cardSections: GallerySection[] = [
  { title: 'Cards', Content: Cards, staysDark: true },
  { title: 'Rank numerals', Content: Numerals, staysDark: true },
];

const ROOK = {
  name: 'Captain Rook',
  avatar: `${baseUrl}/media/characters/captain-rook-cover.webp`,
  tags: ['Adventure', 'Comedy'],
};
/**
 * Copies ROOK and adds the two fields for the card drawn with showProgress and showSecondaryText.
 */
const RESUMED = { ...ROOK, text: 'Hold on to something!', progress_percentage: 60 };
const CARD = { index: 2, width: S(140) };
/**
 * Runs to 10 so that a two-digit rank is covered; the cards use just the first four.
 */
const RANKS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** The states that the sample feed does not reach. */
function Cards() {
  return (
    <View style={styles.wall}>
      <HorizontalGridCard {...CARD} item={ROOK} showRanking />
      <HorizontalGridCard {...CARD} item={RESUMED} showProgress showSecondaryText />
      <HorizontalGridCard {...CARD} item={{ name: 'Zoya' }} imageFallbackVariant="avatar" />
      <CharacterBotCard bot={ROOK} onPress={() => {}} style={{ width: CARD.width }} />
      {RANKS.slice(0, 4).map((rank) => (
        <NewSceneCard
          key={rank}
          item={ROOK}
          title={ROOK.name}
          width={S(210)}
          height={S(100)}
          showRanking
          rankingNumber={rank}
        />
      ))}
    </View>
  );
}

/**
 * Each badge is positioned at the left and bottom of its own fixed-size box, so the boxes, not the
 * badges, make the wall wrap.
 */
function Numerals() {
  return (
    <View style={styles.wall}>
      {RANKS.map((rank) => (
        <View key={rank} style={styles.numeral}>
          <RankingNumberBadge number={rank} position={{ left: 0, bottom: 0 }} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md, padding: spacing.lg },
  numeral: { width: S(57), height: S(49) },
});
