import type { HomeItem, HomeWidgetType, SentHomeSection } from '@/services/home/homeFormat';
import type { TabData } from '@/services/home/tabDataQuery';

export const botItem = (id: number, fields: HomeItem = {}): HomeItem => ({
  id,
  slug: `bot-${id}`,
  name: `Bot ${id}`,
  ...fields,
});

/** A section as a server sends it, with the bots of these ids. */
export function sentSection(
  slug: string,
  type: HomeWidgetType,
  ids: readonly number[],
  fields: Partial<SentHomeSection> = {},
): SentHomeSection {
  return { slug, type, items: ids.map((id) => botItem(id)), ...fields };
}

/** A cached tab of one page. */
export const tabDataOf = (...sections: SentHomeSection[]): TabData => ({
  pages: [{ sections }],
  pageParams: [1],
});

export const idsOf = (holder: { items?: readonly unknown[] | null } | undefined) =>
  holder?.items?.map((item) => (item as HomeItem).id);
