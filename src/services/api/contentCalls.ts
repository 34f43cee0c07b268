/*
 * Reads the home page, the reel feed and novels from the backend, each with one GET that is
 * logged; home and novel failures also go to crash reporting.
 */
import { apiFetch } from './apiFetch';
import { API_ENDPOINTS, botPath } from './endpoints';
import { formQuery, logged, reported } from './requestParts';

export async function getHomeSections(botType?: string): Promise<unknown> {
  // An empty bot type counts as none, and the parameter is left out.
  const query = botType ? `?bot_type=${encodeURIComponent(botType)}` : '';
  return reported(logged('home sections', apiFetch(API_ENDPOINTS.HOME + query)));
}

export async function getReelFeed(page: number): Promise<unknown> {
  return logged('reel feed', apiFetch(`${API_ENDPOINTS.REEL_FEED}?page=${page}`));
}

export async function getNovelRead(slug: string, page = 1, pageSize = 20): Promise<unknown> {
  const query = formQuery({ page, page_size: pageSize });
  // The query is joined on after `botPath` has encoded the slug, so a "?" inside a slug cannot
  // start it early.
  return reported(logged('novel', apiFetch(botPath(API_ENDPOINTS.NOVEL_READ, slug) + query)));
}
