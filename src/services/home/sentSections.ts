import { isRecord } from '@/values/records';
import type { HomeItem, HomeTabPage, SentHomeSection } from './homeFormat';

export const sectionsOf = (page: HomeTabPage) =>
  recordsIn<SentHomeSection>(page.sections ?? page.items);

export const itemsOf = (section: { items?: unknown }) => recordsIn<HomeItem>(section.items);

/** The page with other sections, under the name that it has for them. */
export function withSections(page: HomeTabPage, sections: readonly SentHomeSection[]): HomeTabPage {
  return page.sections ? { ...page, sections } : { ...page, items: sections };
}

/** The records of what should be a list of them. A sound list comes back itself. */
export function recordsIn<Entry extends object>(list: unknown): readonly Entry[] {
  if (!Array.isArray(list)) return [];
  return (list.every(isRecord) ? list : list.filter(isRecord)) as Entry[];
}
