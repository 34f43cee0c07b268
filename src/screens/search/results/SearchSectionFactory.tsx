import { memo } from 'react';
import type { HomeItem } from '@/services/home/homeFormat';
import { itemsOf } from '@/services/home/sentSections';
import { optionalText } from '@/values/text';
import { MostSearchedSection } from './MostSearchedSection';
import { RecommendedSection } from './RecommendedSection';
import type { RankedPress } from './resultsLayout';

export interface SearchSection {
  type?: string;
  label?: unknown;
  items?: unknown;
  /** Of the grid's cards: width ÷ height. */
  card_aspect_ratio?: number;
}

export interface SectionPresses {
  onItemPress: RankedPress;
  /** Without it a chip is picked like a card. */
  onMostSearchedItemPress?: (item: HomeItem) => void;
}

export const SearchSectionFactory = memo(function SearchSectionFactory({
  section,
  onItemPress,
  onMostSearchedItemPress,
}: SectionPresses & { section: SearchSection }) {
  const content = { label: optionalText(section.label), items: itemsOf(section) };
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
