import { apiLogger } from '@/platform/diagnostics/logger';
import { apiFetch } from '@/services/api/apiFetch';
import { formQuery, reported } from '@/services/api/requestParts';
import {
  checkNotificationPermissionState,
  shouldShowNudge,
} from '@/services/notificationPermission/permissionState';
import { asRecord } from '@/values/records';

const HOME_ENDPOINTS = { HOME: '/v1.2/home/' } as const;

/** One of the tabs at the top of the home feed. */
export interface HomeTab {
  id: number | string;
  slug: string;
  label?: string | null;
  name?: string | null;
  /** The address of an SVG image beside the title. */
  badge?: string | null;
}

/** A page of a tab. Servers call its sections by either name. */
export interface HomeTabPage {
  sections?: readonly unknown[];
  items?: readonly unknown[];
  has_more?: boolean;
  page?: number;
  page_size?: number;
}

/** The tabs, and the first page of the first one where the server sent it along. */
export interface HomeTabsDocument extends HomeTabPage {
  tabs: readonly HomeTab[];
}

export const homeApiService = {
  getHomeTabs: () => reported(fetchHomeTabs()),
  getTabData: (tab: string, options: { page?: number } = {}) =>
    reported(fetchTabData(tab, options.page)),
};

async function fetchHomeTabs(): Promise<HomeTabsDocument> {
  const body = await apiFetch(HOME_ENDPOINTS.HOME + formQuery(await nudgeParameter()));
  apiLogger.log('[HomeAPI] tabs config response:', body);
  const { tabs, has_more, page, page_size } = asRecord(body);
  const knownTabs: HomeTab[] = Array.isArray(tabs) ? tabs : [];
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
  if (Array.isArray(sections)) {
    apiLogger.log('[HomeAPI] Found first tab sections in initial response:', sections.length);
    return { sections };
  }
  if (!Array.isArray(items)) return {};
  if (!hasTabs) {
    apiLogger.log('[HomeAPI] No tabs field, items might be tab configuration');
    return {};
  }
  apiLogger.log('[HomeAPI] Found first tab items in initial response:', items.length);
  return { items };
}

async function fetchTabData(tab: string, page?: number): Promise<HomeTabPage> {
  const query = formQuery({ tab, page: page || null, ...(await nudgeParameter()) });
  const body = await apiFetch<HomeTabPage>(HOME_ENDPOINTS.HOME + query);
  const sectionsCount = (body?.sections ?? body?.items)?.length ?? 0;
  apiLogger.log('[HomeAPI] tab data', { tab, page: page ?? 1, sectionsCount });
  return body;
}

/** Asks the server for a card about notifications, for users who have refused them. */
async function nudgeParameter(): Promise<Record<string, string>> {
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
