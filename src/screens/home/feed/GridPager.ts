/*
 * Fetches the next page of one grid in a tab and writes the longer grid into the query cache.
 * `loadMore` reads the cached tab, decides whether there is a page to ask for, and hands the reply
 * to `append`, which reads the cache afresh because it may have changed during the request. The
 * page reached is kept on the cached section itself, so a section that is replaced without it
 * counts from the start again. `reset` makes replies that are still under way count for nothing.
 */
import type { QueryClient } from '@tanstack/react-query';
import { logger } from '@/platform/diagnostics/logger';
import { homeApiService } from '@/services/home/homeApiService';
import type { HomeItem, SectionItemsPage } from '@/services/home/homeFormat';
import { HOME_CACHE_TIMES } from '@/services/home/homeQueryRules';
import type { LengthenedSection } from '@/services/home/lengthenedSections';
import { unseenItems } from '@/services/home/normalizeSections';
import { pageNumberOf } from '@/services/home/sectionItemsQuery';
import { itemsOf, sectionsOf } from '@/services/home/sentSections';
import { editTabData, readTabData, type TabData } from '@/services/home/tabDataQuery';
import { editSections } from './tabEdits';
import { countSectionItems, mergeTabPages } from './tabSections';

/**
 * Success does not have to mean growth: `netNewItems` is 0 when the page brought nothing that the
 * tab lacked.
 */
export type PageLoadResult =
  | { status: 'success'; netNewItems: number }
  | { status: 'skipped' }
  | { status: 'failed'; error: unknown };

const DEFAULT_PAGE_SIZE = 20;
export const SKIPPED = { status: 'skipped' } as const;

/** Appends further pages of a tab's grids to the tab's cached pages. */
export class GridPager {
  /** Rises with every reset; what was asked for before it is dropped. */
  epoch = 0;
  private readonly inFlight = new Set<string>();

  constructor(
    private readonly queryClient: QueryClient,
    private readonly tabKey: string,
  ) {}

  readonly isFetching = () => this.inFlight.size > 0;

  readonly reset = () => {
    this.epoch += 1;
    // The requests themselves go on; clearing the set lets the same slug be asked for again at
    // once.
    this.inFlight.clear();
  };

  readonly loadMore = async (slug: string): Promise<PageLoadResult> => {
    const data = this.cached();
    if (!data || this.inFlight.has(slug)) return SKIPPED;
    const section = mergeTabPages(data).find((known) => known.slug === slug);
    if (!section?.has_pagination || !section.has_more) return SKIPPED;

    const { epoch } = this;
    const page = nextPageOf(data, slug);
    const pageSize = section.page_size || DEFAULT_PAGE_SIZE;
    this.inFlight.add(slug);
    try {
      // With the epoch in the key, a reply cached before a reset is not served for the same page
      // after it.
      const reply = await this.queryClient.fetchQuery({
        queryKey: ['home-grid-page', slug, page, epoch],
        queryFn: () => homeApiService.getSectionItems(slug, { page, pageSize }),
        ...HOME_CACHE_TIMES,
      });
      return epoch === this.epoch ? this.append(slug, page, reply) : SKIPPED;
    } catch (error) {
      logger.error(`[useTabFlattenedData] Grid pagination error for ${slug}:`, error);
      return { status: 'failed', error };
    } finally {
      // After a reset the slug may stand for a newer request, which this older one must not strike
      // off.
      if (epoch === this.epoch) this.inFlight.delete(slug);
    }
  };

  private append(slug: string, askedPage: number, reply: SectionItemsPage): PageLoadResult {
    const before = this.cached();
    // A refetch meanwhile has cut the grid back to its first page, and this one would leave a gap.
    if (!before || nextPageOf(before, slug) !== askedPage) return SKIPPED;
    const page = pageNumberOf(reply, askedPage);
    // The page total overrules `has_more`: page 3 of 3 ends the grid even if the reply promises
    // more.
    const isLast = typeof reply.total_pages === 'number' && page >= reply.total_pages;
    const after = appendGridItems(
      before,
      slug,
      reply.items,
      reply.has_more === true && !isLast,
      page,
    );
    editTabData(this.queryClient, this.tabKey, () => after);
    const added =
      countSectionItems(mergeTabPages(after)) - countSectionItems(mergeTabPages(before));
    return { status: 'success', netNewItems: Math.max(0, added) };
  }

  private cached() {
    return readTabData(this.queryClient, this.tabKey);
  }
}

/** The section gets the new items in every page that holds it. */
export function appendGridItems(
  data: TabData,
  slug: string,
  newItems: readonly HomeItem[],
  hasMore: boolean,
  page: number,
): TabData {
  return editSections(data, (sections) => {
    const held = sections.find((section) => section.slug === slug);
    if (!held) return sections;
    const items = [...itemsOf(held), ...unseenItems(itemsOf(held), newItems)];
    // The page number is stored together with the items because `nextPageOf` counts on from it.
    const longer: LengthenedSection = { ...held, items, has_more: hasMore, lastAppendedPage: page };
    return sections.map((section) => (section === held ? longer : section));
  });
}

function nextPageOf({ pages }: TabData, slug: string): number {
  const section: LengthenedSection | undefined = pages
    .flatMap(sectionsOf)
    .find((sent) => sent.slug === slug);
  // A section with nothing appended holds page 1, so 2 comes next; once page 4 is appended, it is
  // 5.
  return (section?.lastAppendedPage ?? 1) + 1;
}
