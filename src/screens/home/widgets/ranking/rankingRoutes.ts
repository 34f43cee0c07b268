import type { TabRoute } from '@/components/tabView/types';
import type { RankingTab } from '@/services/home/homeFormat';

export interface RankingRoute extends TabRoute {
  /** Of the section whose items the tab lists. */
  slug?: string;
  /** The section that a press in the tab is reported under. */
  pressSlug?: string;
}

export function rankingRoutesOf(tabs: readonly RankingTab[] = []): RankingRoute[] {
  return tabs.map((tab, index) => {
    const slug = typeof tab.slug === 'string' && tab.slug ? tab.slug : undefined;
    return {
      key: slug || tab.key || `tab-${index}`,
      title: tab.label || tab.name || tab.title || `Tab ${index + 1}`,
      slug,
      pressSlug: slug?.replace(/-ranking$/, ''),
    };
  });
}
