import type { HomeItem, HomeSection, HomeWidgetType } from '@/services/home/homeFormat';
import { cutIntoRows } from '@/values/cutIntoRows';
import { hasSameEntries, type Sections } from './tabSections';

/** The sections that become rows of the tab's own list. */
export const GRID_TYPES: ReadonlySet<HomeWidgetType> = new Set([
  'grid',
  'vertical-bot-grid-2-col',
  'vertical-row',
]);

export interface GridRowEntry {
  _type: 'grid-row';
  sectionSlug: string;
  sectionType: HomeWidgetType;
  sectionLabel: string;
  rowIndex: number;
  items: readonly HomeItem[];
  columns: number;
  isFirstRow: boolean;
  isLastRow: boolean;
  /** The section pages further. */
  hasMore: boolean;
  cardAspectRatio?: number;
}

export type HomeListEntry = { _type: 'widget'; section: HomeSection } | GridRowEntry;

/** By their first item: a row outlasts a page that is appended to its section, and is not redrawn. */
const knownRows = new WeakMap<HomeItem, readonly HomeItem[]>();

export const isSectionPaginating = ({ type, has_pagination, has_more }: HomeSection) =>
  GRID_TYPES.has(type) && has_pagination && has_more;

/** What follows a grid is listed once the grid has no more pages. */
export function flattenSections(sections: Sections): HomeListEntry[] {
  const paging = sections.findIndex(
    (section) => isSectionPaginating(section) && section.items.length > 0,
  );
  return (paging < 0 ? sections : sections.slice(0, paging + 1)).flatMap<HomeListEntry>(
    (section) => (GRID_TYPES.has(section.type) ? gridRows(section) : { _type: 'widget', section }),
  );
}

function gridRows(section: HomeSection): GridRowEntry[] {
  const columns = section.type === 'vertical-bot-grid-2-col' ? 2 : 1;
  const rows = cutIntoRows(section.items, columns);
  return rows.map((items, rowIndex) => ({
    _type: 'grid-row',
    sectionSlug: section.slug,
    sectionType: section.type,
    sectionLabel: section.label,
    rowIndex,
    items: knownRow(items),
    columns,
    isFirstRow: rowIndex === 0,
    isLastRow: rowIndex === rows.length - 1,
    hasMore: isSectionPaginating(section),
    cardAspectRatio: section.card_aspect_ratio,
  }));
}

function knownRow(row: readonly HomeItem[]): readonly HomeItem[] {
  const [first] = row;
  if (!first) return row;
  const known = knownRows.get(first);
  if (known && hasSameEntries(known, row)) return known;
  knownRows.set(first, row);
  return row;
}
