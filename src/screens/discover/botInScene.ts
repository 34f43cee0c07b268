import type { RouteBot } from '@/navigation/routes';

/** What the chat is told of a character, to begin in one of its scenes. */
export function botInScene({ id, name, slug, avatar }: RouteBot, sceneId: RouteBot['sceneId']) {
  return { id, name, slug, avatar, sceneId };
}
