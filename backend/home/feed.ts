/** A section under its wire names, with every item that it will ever send. */
export interface Section {
  slug: string;
  type: string;
  items?: readonly unknown[];
  /** Cuts the items into pages. Without it the tab sends them all. */
  page_size?: number;
  /** The lists of a "ranking-tabs" section. Their items are sent only when asked for. */
  tabs?: readonly { slug?: string; label?: string; items?: readonly unknown[] }[];
  /** Joins the items that the tab sends, and moves none of them to another page. */
  inset?: { place: number; item: unknown };
  [sentAsItIs: string]: unknown;
}

export interface Tab {
  slug: string;
  label: string;
  badge?: string;
  /** The sections of each page. */
  pages: readonly (readonly Section[])[];
}

export interface HomeOverrides {
  /** Replaces every tab. An address may be written as "/media/…". */
  home?: readonly Tab[];
}

type List = Pick<Section, 'items' | 'page_size'>;

const DEFAULT_PAGE_SIZE = 30;

export function pageOfTab(tab: Tab | undefined, page: number) {
  const sections = tab?.pages[page - 1] ?? [];
  return {
    sections: sections.map(firstPageOf),
    has_more: page < (tab?.pages.length ?? 0),
    page,
    page_size: sections.length,
  };
}

function firstPageOf({ tabs, inset, ...section }: Section) {
  if (tabs) return { ...section, tabs: tabs.map(({ items: _items, ...tab }) => tab) };
  if (!section.page_size) return section;
  const { items, has_more } = pageOfList(section, 1);
  const shown = inset ? items.toSpliced(inset.place, 0, inset.item) : items;
  return { page: 1, has_pagination: has_more, has_more, ...section, items: shown };
}

export function pageOfList(
  { items = [], page_size }: List,
  page: number,
  size = page_size ?? DEFAULT_PAGE_SIZE,
) {
  return {
    items: items.slice((page - 1) * size, page * size),
    has_more: page * size < items.length,
    current_page: page,
    total_pages: Math.max(1, Math.ceil(items.length / size)),
  };
}

/** A slug names one list, whatever tab it stands in. */
export function findList(tabs: readonly Tab[], slug: string): List | undefined {
  return tabs
    .flatMap((tab) => tab.pages.flat())
    .flatMap((section) => [section, ...(section.tabs ?? [])])
    .find((list) => list.slug === slug);
}
