/*
 * Loads the reels page by page into a store and records which one is on screen. `loadMore` lets
 * one request run at a time and passes its result to `append`, which alone moves the page number
 * on; `show` only accepts items already loaded. Both also send the analytics events for viewing
 * and swiping.
 */
import { createStore } from 'zustand';
import { logger } from '@/platform/diagnostics/logger';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import { type LoadOutcome, NOT_ASKED } from '@/services/api/loadOutcome';
import { accountScope } from '@/services/session/accountScope';
import { type ReelItem, readReelPage } from './reelItem';

/** The reels that one screen has loaded, and which of them is on screen. */
export class ReelFeed {
  readonly store = createStore(() => ({
    items: [] as readonly ReelItem[],
    activeIndex: 0,
    hasMore: true,
    /** Why there is no first page yet. */
    failure: null as unknown,
  }));

  private nextPage = 1;
  private isLoading = false;

  get isEmpty(): boolean {
    return this.store.getState().items.length === 0;
  }

  /** Never rejects: a page that failed is asked for again by the next call. */
  async loadMore(): Promise<LoadOutcome> {
    // The flag is set before the first await, so a second call in the same tick is turned away. An
    // empty feed may ask again even after `hasMore` became false.
    if (this.isLoading || (!this.store.getState().hasMore && !this.isEmpty)) return NOT_ASKED;
    const account = accountScope();
    this.isLoading = true;
    try {
      const { items, hasMore } = readReelPage(await apiService.getReelFeed(this.nextPage));
      // If the account changed while waiting, its items are not mixed into the feed.
      if (account.isCurrent()) this.append(items, hasMore);
      return {};
    } catch (error) {
      logger.warn('[Reels] A page of the feed could not be loaded', error);
      this.store.setState({ failure: error });
      return { error };
    } finally {
      this.isLoading = false;
    }
  }

  show(index: number): void {
    const { items, activeIndex } = this.store.getState();
    const item = items[index];
    if (!item || index === activeIndex) return;
    trackEvent(ANALYTICS_EVENTS.SCENE_FEED_SWIPED, {
      swipe_direction: index > activeIndex ? 'down' : 'up',
      scene_id: item.id,
    });
    this.store.setState({ activeIndex: index });
  }

  private append(page: readonly ReelItem[], hasMore: boolean): void {
    this.store.setState({ hasMore, failure: null });
    // After a failure or the last page the number stays, so a repeated call asks for the same
    // page.
    if (hasMore) this.nextPage += 1;
    const [first] = page;
    if (!first) return;
    // This has to precede adding the items, after which the feed is no longer empty and the first
    // view would go untracked.
    if (this.isEmpty) trackEvent(ANALYTICS_EVENTS.SCENE_FEED_SCREEN_VIEWED, { scene_id: first.id });
    this.store.setState(({ items }) => ({ items: [...items, ...page] }));
  }
}
