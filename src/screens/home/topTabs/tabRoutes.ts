/*
 * Turns the tabs document into routes for the pager, and picks out the first tab's page when the
 * document carries one.
 */
import type { TabRoute } from '@/components/tabView/types';
import { logger } from '@/platform/diagnostics/logger';
import type { HomeTab, HomeTabPage, HomeTabsDocument } from '@/services/home/homeFormat';
import { createTabKey } from '@/services/home/tabKey';
import { optionalText } from '@/values/text';

export interface HomeTabRoute extends TabRoute {
  badge?: string | null;
  tab: HomeTab;
}

export function tabRoutesOf(document: HomeTabsDocument | undefined): readonly HomeTabRoute[] {
  // An empty slug falls back to the id, so a tab with no slug and id 7 is keyed from "7". Without
  // a document the list is empty.
  return (document?.tabs ?? []).map((tab) => ({
    key: createTabKey(tab.slug || String(tab.id)),
    title: optionalText(tab.label) || optionalText(tab.name) || 'Tab',
    badge: tab.badge,
    tab,
  }));
}

/** The first tab's first page, where it came with the tabs. */
export function initialPageOf(
  document: HomeTabsDocument | undefined,
  firstKey: string | undefined,
): HomeTabPage | undefined {
  // Only null or undefined falls back to items; an empty list of sections still counts as a page.
  const sections = document?.sections ?? document?.items;
  if (!document || !sections || !firstKey) return undefined;
  const { has_more, page, page_size } = document;
  logger.log('[HomeScreenWithTabs] Initial tab data available for first tab:', firstKey, has_more);
  return { sections, has_more, page, page_size };
}
