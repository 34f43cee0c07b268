/*
 * Turns the sections a server sends into ones with defaults filled in, and joins those of further
 * pages to them. Entries that are no records fall out first, then each section is normalised once
 * and remembered by the identity of its sent object. Merging matches sections by slug and hands
 * back the old objects wherever nothing changes, so callers can compare by identity.
 */
import { logger } from '@/platform/diagnostics/logger';
import { isRecord } from '@/values/records';
import { optionalText } from '@/values/text';
import type { HomeItem, HomeSection, RankingTab, SentHomeSection } from './homeFormat';
import { itemsOf, recordsIn } from './sentSections';

const DEFAULT_PAGE_SIZE = 30;

/** The same sent section gives the same result, also where the normaliser makes its items. */
const normalized = new WeakMap<SentHomeSection, HomeSection>();

export function normalizeSections(raw: unknown): readonly HomeSection[] {
  if (!Array.isArray(raw)) {
    logger.warn('[Normalizer] Invalid sections array received', raw);
    return [];
  }
  for (const entry of raw) {
    if (!isRecord(entry)) logger.error('[Normalizer] Failed to normalize section:', entry);
  }
  const sections = recordsIn<SentHomeSection>(raw).map((sent) => {
    const section = normalized.get(sent) ?? normalizeSection(sent);
    normalized.set(sent, section);
    return section;
  });
  const paginated = sections.filter(({ kind }) => kind === 'infinite').length;
  logger.log('[Normalizer] Normalized sections', {
    input: raw.length,
    output: sections.length,
    static: sections.length - paginated,
    paginated,
  });
  return sections;
}

/** A ratio that nothing can be drawn with counts as absent. */
export function positiveRatio(ratio: unknown): number | undefined {
  // The comparison also turns away NaN, while the type check stops a numeric text such as "1.5".
  return typeof ratio === 'number' && ratio > 0 ? ratio : undefined;
}

/** Joins a further page's sections to a tab's. What does not change keeps its identity. */
export function mergeSectionItems(
  previous: readonly HomeSection[],
  next: readonly HomeSection[],
): readonly HomeSection[] {
  if (previous.length === 0) return next;
  // A Map keeps a slug where it was first put, so a replaced section holds its place and an
  // unknown one goes last.
  const bySlug = new Map(previous.map((section) => [section.slug, section]));
  let hasChanged = false;
  for (const section of next) {
    const existing = bySlug.get(section.slug);
    const merged = existing ? mergeSection(existing, section) : section;
    hasChanged ||= merged !== existing;
    bySlug.set(section.slug, merged);
  }
  return hasChanged ? [...bySlug.values()] : previous;
}

/** Those of `arrived` whose ids are not among the `held`. */
export function unseenItems(held: readonly HomeItem[], arrived: readonly HomeItem[]): HomeItem[] {
  // An absent id counts as an id too: one held item without it keeps out all arriving ones without
  // it. Duplicates within the arrived list itself are not removed.
  const ids = new Set(held.map(({ id }) => id));
  return arrived.filter(({ id }) => !ids.has(id));
}

function normalizeSection(sent: SentHomeSection): HomeSection {
  // Ranking tabs take the place of the sent items, wrapped in one item made here. That item is new
  // at each call, so its identity holds only through the WeakMap.
  const tabs = recordsIn<RankingTab>(sent.tabs);
  // Either flag makes a section paged. With has_pagination alone, has_more is taken as true; with
  // has_more false and no has_pagination, the section is static.
  const isPaged = sent.has_pagination === true || sent.has_more === true;
  return {
    slug: sent.slug,
    type: sent.type,
    label: optionalText(sent.label) ?? '',
    items: tabs.length > 0 ? [{ type: sent.type, tabs }] : itemsOf(sent),
    page: sent.page ?? 1,
    page_size: sent.page_size ?? DEFAULT_PAGE_SIZE,
    kind: isPaged ? 'infinite' : 'static',
    has_pagination: isPaged,
    has_more: isPaged && (sent.has_more ?? true),
    aspect_ratio: positiveRatio(sent.aspect_ratio),
    card_aspect_ratio: positiveRatio(sent.card_aspect_ratio),
    grid_config: sent.grid_config,
    variant: sent.variant,
    has_more_cta_label: sent.has_more_cta_label,
    link: sent.link,
    open_external: sent.open_external,
  };
}

function mergeSection(existing: HomeSection, next: HomeSection): HomeSection {
  // The later page's fields win, with its unseen items behind those in hand: 1, 2 joined by 2, 3
  // gives 1, 2, 3.
  if (existing.kind === 'infinite' && next.kind === 'infinite') {
    const added = unseenItems(existing.items, next.items);
    return added.length > 0 ? { ...next, items: [...existing.items, ...added] } : existing;
  }
  // Ids are compared in order, so 7, 8 against 8, 7 takes the new section, while equal ids keep
  // the old one even under another label.
  const hasSameIds =
    existing.items.length === next.items.length &&
    existing.items.every(({ id }, index) => id === next.items[index]?.id);
  return hasSameIds ? existing : next;
}
