/*
 * Turns the cached pages of a tab into the sections that its feed draws. `buildSections`
 * normalizes the pages, joins them in order and tops up continue-chat rows; `stabilizeSections`
 * then puts back the objects of the previous result, so that unchanged sections stay identical by
 * reference.
 */
import type { HomeSection } from '@/services/home/homeFormat';
import { mergeSectionItems, normalizeSections } from '@/services/home/normalizeSections';
import type { TabData } from '@/services/home/tabDataQuery';
import { fillContinueChatSections } from './continueChatItems';

export type Sections = readonly HomeSection[];

/** The sections of a tab's pages, with continue-chat rows topped up from another tab. */
export function buildSections(data: TabData, fillFrom: TabData | undefined): Sections {
  return fillContinueChatSections(mergeTabPages(data), fillFrom);
}

export function mergeTabPages({ pages }: TabData): Sections {
  return pages
    .map((page) => normalizeSections(page.sections ?? page.items ?? []))
    .reduce(mergeSectionItems, []);
}

/** `next`, made of the objects of `last` wherever those draw the same. */
export function stabilizeSections(last: Sections, next: Sections): Sections {
  const stable = next.map(
    (section) => last.find((earlier) => drawsTheSame(earlier, section)) ?? section,
  );
  // `useStableSections` sets state while rendering whenever the list differs by reference, so an
  // equal but new array here would make it render again without end.
  return hasSameEntries(stable, last) ? last : stable;
}

export function countSectionItems(sections: Sections): number {
  return sections.reduce((count, { items }) => count + items.length, 0);
}

/**
 * Items are compared by reference, so an item that was copied counts as changed even if its fields
 * are equal.
 */
const drawsTheSame = (a: HomeSection, b: HomeSection) =>
  a.slug === b.slug &&
  a.has_more === b.has_more &&
  a.variant === b.variant &&
  hasSameEntries(a.items, b.items);

export const hasSameEntries = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((entry, index) => entry === b[index]);
