/*
 * Rebuilds a stack without the screens of a given story and makes the own creator profile its last
 * route. Routes that stay are passed on as the same objects, so they keep their keys. The test for
 * the own profile is shared with the code that navigates to it.
 */
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { asRecord } from '@/values/records';

interface StackRoute {
  name: string;
  params?: object;
}

const { BOT_PROFILE, CREATOR_PROFILE, STUDIO_CREATION } = ROOT_STACK_SCREENS;

/** The stack after a story was deleted or first published: its screens go, the own profile ends it. */
export function routesWithSelfCreatorProfile<Route extends StackRoute>(
  state: { routes: readonly Route[] },
  slugs: readonly (string | null | undefined)[],
): (Route | StackRoute)[] {
  const showsStory = ({ name, params }: Route) => {
    const slug = name === BOT_PROFILE && botSlugOf(params);
    // The wizard goes whatever story it holds. The check for a string keeps a profile without a
    // slug from matching an undefined entry in the list.
    return name === STUDIO_CREATION || (typeof slug === 'string' && slugs.includes(slug));
  };
  const kept = state.routes.filter((route) => !showsStory(route));
  // Only the top counts: [Main, own, story] becomes [Main, own], but an own profile further down
  // still gets a second one on top. An empty stack gets it as its single route.
  if (isSelfCreatorProfile(kept.at(-1))) return kept;
  return [...kept, { name: CREATOR_PROFILE, params: { uuid: SELF_UUID } }];
}

export function isSelfCreatorProfile(route: StackRoute | undefined): boolean {
  return route?.name === CREATOR_PROFILE && asRecord(route.params).uuid === SELF_UUID;
}
