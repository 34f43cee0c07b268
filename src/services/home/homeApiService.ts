/*
 * Fetches the home tabs, the content of a tab, further items of a section and search results. Each
 * public method starts a private fetcher and passes its promise through `reported`, some with a
 * log line of their own first. Replies are made into records before use, but only the tabs
 * document and the section items are checked further. Requests for home content first look up the
 * notification permission, which may add a parameter.
 */
import { ENABLE_DUMMY_HOME_WIDGETS } from '@/config/buildConfig';
import { apiLogger } from '@/platform/diagnostics/logger';
import { apiFetch } from '@/services/api/apiFetch';
import { pathSegment } from '@/services/api/endpoints';
import { formQuery, reported } from '@/services/api/requestParts';
import {
  checkNotificationPermissionState,
  shouldShowNudge,
} from '@/services/notificationPermission/permissionState';
import { asRecord } from '@/values/records';
import type {
  HomeTab,
  HomeTabPage,
  HomeTabsDocument,
  SearchResultsPage,
  SectionItemsPage,
} from './homeFormat';
import { itemsOf, recordsIn } from './sentSections';

const HOME_ENDPOINTS = {
  HOME: '/v1.2/home/',
  HOME_SECTION_PAGINATION: (slug: string) => `/v1/home/${pathSegment(slug)}/items/`,
  SEARCH: '/v1/bots/search/',
} as const;

interface PageOptions {
  page?: number;
  pageSize?: number;
}

export const homeApiService = {
  // The dummy step sits inside `reported`, so a failure to load its module is reported like a
  // failed request.
  getHomeTabs: () => reported(fetchHomeTabs().then(withDummyWidgets)),
  getTabData: (tab: string, options: { page?: number } = {}) =>
    reported(fetchTabData(tab, options.page)),
  getSectionItems: (sectionSlug: string, options: PageOptions = {}) =>
    reportedAs('[HomeAPI] Error fetching section items:', fetchSectionItems(sectionSlug, options)),
  getSearchResults: () =>
    reportedAs('[HomeAPI] Error fetching search results:', fetchSearchLanding()),
  searchWithQuery: (query: string, page = 1, pageSize = 10) =>
    reportedAs('[HomeAPI] Error searching with query:', search(query, page, pageSize)),
};

async function fetchHomeTabs(): Promise<HomeTabsDocument> {
  const body = await apiFetch(HOME_ENDPOINTS.HOME + formQuery(await nudgeParameter()));
  apiLogger.log('[HomeAPI] tabs config response:', body);
  const { tabs, has_more, page, page_size } = asRecord(body);
  const knownTabs = recordsIn<HomeTab>(tabs);
  // A false condition spreads to nothing, so a mistyped field is absent and not undefined:
  // `has_more: 'true'` leaves no `has_more` at all.
  return {
    tabs: knownTabs,
    ...firstTabContent(asRecord(body), knownTabs.length > 0),
    ...(typeof has_more === 'boolean' && { has_more }),
    ...(typeof page === 'number' && { page }),
    ...(typeof page_size === 'number' && { page_size }),
  };
}

function firstTabContent(
  { sections, items }: Readonly<Record<string, unknown>>,
  hasTabs: boolean,
): Pick<HomeTabPage, 'sections' | 'items'> {
  // Even an empty `sections` array wins, and `items` is then ignored.
  if (Array.isArray(sections)) {
    apiLogger.log('[HomeAPI] Found first tab sections in initial response:', sections.length);
    return { sections };
  }
  if (!Array.isArray(items)) return {};
  // Without known tabs the items may describe tabs instead of content, so they are not passed on:
  // { items: [x] } ends as { tabs: [] }.
  if (!hasTabs) {
    apiLogger.log('[HomeAPI] No tabs field, items might be tab configuration');
    return {};
  }
  apiLogger.log('[HomeAPI] Found first tab items in initial response:', items.length);
  return { items };
}

async function withDummyWidgets(document: HomeTabsDocument): Promise<HomeTabsDocument> {
  if (!ENABLE_DUMMY_HOME_WIDGETS) return document;
  // Loaded on demand, so the module is not evaluated while the flag is off. The spread makes a
  // mutable copy of the readonly list.
  const sections = [...(await import('./dummyWidgetSections')).DUMMY_WIDGET_SECTIONS];
  apiLogger.log('[HomeAPI] Replaced first-tab sections with dummy widgets', sections.length);
  // Fills the field that the reply used. `firstTabContent` sets at most one of the two, so the
  // document never ends up with both.
  return document.items ? { ...document, items: sections } : { ...document, sections };
}

async function fetchTabData(tab: string, page?: number): Promise<HomeTabPage> {
  // A page of 0 or none becomes null, which `formQuery` leaves out: the tab 'stories' alone gives
  // ?tab=stories.
  const query = formQuery({ tab, page: page || null, ...(await nudgeParameter()) });
  const body: HomeTabPage = asRecord(await apiFetch(HOME_ENDPOINTS.HOME + query));
  const sectionsCount = (body.sections ?? body.items)?.length ?? 0;
  apiLogger.log('[HomeAPI] tab data', { tab, page: page ?? 1, sectionsCount });
  return body;
}

async function fetchSectionItems(
  slug: string,
  { page, pageSize }: PageOptions,
): Promise<SectionItemsPage> {
  // With neither option the address gets no query at all; with one, the other is null and is left
  // out.
  const query =
    page || pageSize ? formQuery({ page: page || null, page_size: pageSize || null }) : '';
  const body = asRecord(await apiFetch(HOME_ENDPOINTS.HOME_SECTION_PAGINATION(slug) + query));
  // `items` comes after the spread, so the filtered list replaces the one that was sent.
  return { ...body, items: itemsOf(body) };
}

/**
 * Uses the search address without a query, and the answer has the shape of a tab page, not of
 * search results.
 */
async function fetchSearchLanding(): Promise<HomeTabPage> {
  const body: HomeTabPage = asRecord(await apiFetch(HOME_ENDPOINTS.SEARCH));
  apiLogger.log('[HomeAPI] search results:', body.sections?.length ?? 0);
  return body;
}

async function search(query: string, page: number, pageSize: number): Promise<SearchResultsPage> {
  const parameters = formQuery({ q: query, page, page_size: pageSize });
  const body: SearchResultsPage = asRecord(await apiFetch(HOME_ENDPOINTS.SEARCH + parameters));
  apiLogger.log('[HomeAPI] search with query:', {
    query,
    page,
    count: body.items?.length ?? 0,
    hasMore: body.page?.has_more,
  });
  return body;
}

/**
 * Logs under the caller's label, then throws the same error again: without that, the failure would
 * turn into a fulfilled promise and `reported` would not see it.
 */
function reportedAs<T>(label: string, answer: Promise<T>): Promise<T> {
  return reported(
    answer.catch((error: unknown) => {
      apiLogger.error(label, error);
      throw error;
    }),
  );
}

/** Asks the server for a card about notifications, for users who have refused them. */
async function nudgeParameter(): Promise<Record<string, string>> {
  // Covers the whole check, so this never rejects and a failed look at the permission cannot hold
  // up the home request.
  try {
    const state = await checkNotificationPermissionState();
    if (!shouldShowNudge(state)) return {};
    apiLogger.log('[HomeAPI] Including show_notification_nudge param', state);
    return { show_notification_nudge: 'true' };
  } catch (error) {
    apiLogger.warn('[HomeAPI] Failed to check notification permission state:', error);
    return {};
  }
}
