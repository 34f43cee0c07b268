import type { HomeTabPage, SentHomeSection } from '@/services/home/homeFormat';
import { sectionsOf, withSections } from '@/services/home/sentSections';
import type { TabData } from '@/services/home/tabDataQuery';

type Sections = readonly SentHomeSection[];

/** Edits the sections of each page. Copies are made only on the way to what has changed. */
export function editSections(
  data: TabData,
  edit: (sections: Sections, pageIndex: number) => Sections,
): TabData {
  const pages = mapChanged(data.pages, (page, index): HomeTabPage => {
    if (!Array.isArray(page.sections ?? page.items)) return page;
    const sections = sectionsOf(page);
    const edited = edit(sections, index);
    return edited === sections ? page : withSections(page, edited);
  });
  return pages === data.pages ? data : { ...data, pages: [...pages] };
}

/** Like `map`, but a list in which nothing changes comes back itself. */
export function mapChanged<T>(
  list: readonly T[],
  change: (entry: T, index: number) => T,
): readonly T[] {
  const changed = list.map(change);
  return changed.every((entry, index) => entry === list[index]) ? list : changed;
}
