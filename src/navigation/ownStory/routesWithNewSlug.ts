import { botSlugOf } from '@/navigation/botSlugOf';
import { asRecord } from '@/values/records';

interface StackRoute {
  name: string;
  params?: object;
}

/**
 * The stack after a story got a new slug. Its profile and its chat lose their keys and so open
 * afresh, with the new title and an address that names it.
 */
export function routesWithNewSlug<Route extends StackRoute>(
  state: { routes: readonly Route[] },
  oldSlug: string,
  slug: string,
): (Route | StackRoute)[] {
  return state.routes.map((route) => {
    const { name, params } = route;
    if (botSlugOf(params) !== oldSlug) return route;
    return { name, params: { ...params, bot: { ...asRecord(asRecord(params).bot), slug } } };
  });
}
