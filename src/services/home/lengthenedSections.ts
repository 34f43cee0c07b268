import type { HomeTabPage, SentHomeSection } from './homeFormat';
import { unseenItems } from './normalizeSections';
import { itemsOf, sectionsOf, withSections } from './sentSections';

/** The cached section knows how far it goes, so that paging outlives a scene. */
export interface LengthenedSection extends SentHomeSection {
  lastAppendedPage?: number;
}

/**
 * A refetch brings the first page of each section. Whoever has read on stands further down, so what
 * was appended stays behind it, unless it has become another list.
 */
export function keepAppendedItems(
  held: readonly HomeTabPage[],
  fetched: readonly HomeTabPage[],
): readonly HomeTabPage[] {
  const sections: readonly LengthenedSection[] = held.flatMap(sectionsOf);
  const lengthened = new Map(
    sections.flatMap((section) => (section.lastAppendedPage ? [[section.slug, section]] : [])),
  );
  if (lengthened.size === 0) return fetched;
  return fetched.map((page) =>
    withSections(
      page,
      sectionsOf(page).map((section) => lengthen(section, lengthened.get(section.slug))),
    ),
  );
}

function lengthen(fetched: SentHomeSection, held?: LengthenedSection): LengthenedSection {
  if (!held) return fetched;
  const [first, known] = [itemsOf(fetched), itemsOf(held)];
  const further = unseenItems(first, known);
  if (further.length === known.length) return fetched;
  const { has_more, lastAppendedPage } = held;
  return { ...fetched, items: [...first, ...further], has_more, lastAppendedPage };
}
