/*
 * Serves the home feed to signed-in users. Each request builds the full set of tabs anew, either
 * from the override or from `homeTabs`, and then cuts out the page that was asked for. Both routes
 * start from the same tabs, so a section's list continues what its tab began.
 */
import { type Context, Hono } from 'hono';
import type { BackendDeps, SignedIn } from '../deps';
import { originOf } from '../http/caller';
import { ApiError } from '../http/errors';
import { readCount } from '../http/paging';
import { findList, type HomeOverrides, pageOfList, pageOfTab, type Tab } from './feed';
import { homeTabs } from './tabs';

/** The home feed: its tabs with the first one's page, a page of one tab, a page of one section. */
export function homeRoutes(deps: BackendDeps, { home }: HomeOverrides): Hono {
  const app = new Hono();

  function tabsFor(c: Context<SignedIn>): readonly Tab[] {
    const origin = originOf(c);
    // The opening quote in the pattern limits the change to strings that start with `/media/`. The
    // round trip through JSON yields a fresh copy, so the override keeps its short paths for the
    // next request.
    if (home) return JSON.parse(JSON.stringify(home).replaceAll('"/media/', `"${origin}/media/`));
    const wantsNudge = c.req.query('show_notification_nudge') === 'true';
    return homeTabs(deps, { userId: c.get('user').userId, origin, wantsNudge });
  }

  app.get('/v1.2/home/', deps.requireUser, (c) => {
    const tabs = tabsFor(c);
    const slug = c.req.query('tab');
    if (!slug) {
      const strip = tabs.map(({ pages: _pages, ...tab }, index) => ({ id: index + 1, ...tab }));
      // Without a tab the answer is page 1 of the first one, whatever `page` says.
      return c.json({ tabs: strip, ...pageOfTab(tabs[0], 1) });
    }
    const tab = tabs.find((known) => known.slug === slug);
    if (!tab) throw new ApiError(404, 'NOT_FOUND', 'There is no such tab.');
    return c.json(pageOfTab(tab, readCount(c, 'page') ?? 1));
  });

  app.get('/v1/home/:slug/items/', deps.requireUser, (c) => {
    const list = findList(tabsFor(c), c.req.param('slug'));
    if (!list) throw new ApiError(404, 'NOT_FOUND', 'There is no such section.');
    // When the query has no `page_size`, `pageOfList` takes the list's own, and failing that 30.
    return c.json(pageOfList(list, readCount(c, 'page') ?? 1, readCount(c, 'page_size')));
  });

  return app;
}
