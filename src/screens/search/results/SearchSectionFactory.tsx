/*
 * Chooses how a suggested section is drawn: "marquee" becomes a row of chips, and any other type
 * becomes cards.
 */
import { memo } from 'react';
import type { RankedPress } from '@/components/cards/cardColumns';
import { RecommendedSection } from '@/components/cards/RecommendedSection';
import type { HomeItem } from '@/services/home/homeFormat';
import { itemsOf } from '@/services/home/sentSections';
import type { SuggestedSection } from '@/services/home/suggestionsQuery';
import { optionalText } from '@/values/text';
import { MostSearchedSection } from './MostSearchedSection';

export interface SectionPresses {
  onItemPress: RankedPress;
  /** Without it a chip is picked like a card. */
  onMostSearchedItemPress?: (item: HomeItem) => void;
}

/**
 * Memoized, so a section is drawn again only when its data or one of the handlers changes; callers
 * should keep the handlers stable.
 */
export const SearchSectionFactory = memo(function SearchSectionFactory({
  section,
  onItemPress,
  onMostSearchedItemPress,
}: SectionPresses & { section: SuggestedSection }) {
  const content = { label: optionalText(section.label), items: itemsOf(section) };
  // Anything but this one type falls through to the cards, so a type unknown here still shows its
  // items.
  if (section.type === 'marquee') {
    return (
      <MostSearchedSection {...content} onItemPress={onMostSearchedItemPress ?? onItemPress} />
    );
  }
  return (
    <RecommendedSection
      {...content}
      cardAspectRatio={section.card_aspect_ratio}
      onItemPress={onItemPress}
    />
  );
});
