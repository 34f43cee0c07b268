import type { HomeItem } from '@/services/home/homeFormat';
import type { RouteBot } from './routes';

/** The whole item goes along, since the screen that opens draws from it until it has loaded. */
export function asRouteBot(item: HomeItem): RouteBot | undefined {
  if (!item.slug) return undefined;
  return { ...item, slug: item.slug, id: Number(item.id) || 0, name: item.name ?? undefined };
}
