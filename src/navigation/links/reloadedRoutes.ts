/*
 * Turns the path of a reloaded page into a stack of routes, or into null where the path is not
 * known here or lacks the id that it needs. The path is cut into a keyword, an id and a label, and
 * the keyword picks the routes. Pages inside the profile are nested in the profile's own stack,
 * with the page that leads to them beneath.
 */
import { FEATURE_NAVIGATORS, PROFILE_STACK_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { decodeValue } from '@/services/links/linkQuery';
import { isStudioDeepLinkAllowed, type LinkStack, onMain } from './linkTargets';

/** Screens that no link opens: only the address of a page that was loaded anew leads to them. */
export function reloadedRoutes(path: string): LinkStack | null {
  // Cut first and decoded afterwards, so that an encoded slash stays inside its part:
  // "view-all/a%2Fb/New" gives the id "a/b" and the label "New". A part that cannot be decoded is
  // used as written.
  const [keyword, id, label = ''] = path.split('/').map((part) => decodeValue(part) ?? part);
  switch (keyword) {
    case 'search-overlay':
      return onMain({ name: ROOT_STACK_SCREENS.SEARCH_OVERLAY });
    case 'view-all':
      // An empty id, as in "view-all/", is refused like a missing one; a missing label becomes an
      // empty string.
      return id
        ? onMain({
            name: ROOT_STACK_SCREENS.VIEW_ALL,
            params: { sectionSlug: id, sectionLabel: label },
          })
        : null;
    case 'studio':
      // With a story's slug it is a link as well.
      return id || !isStudioDeepLinkAllowed()
        ? null
        : onMain({ name: ROOT_STACK_SCREENS.STUDIO_CREATION });
    case 'bio-editor':
      return onMain(
        { name: ROOT_STACK_SCREENS.CREATOR_PROFILE, params: { uuid: SELF_UUID } },
        { name: ROOT_STACK_SCREENS.BIO_EDITOR },
      );
    case 'delete-account':
      return onProfile(PROFILE_STACK_SCREENS.ACCOUNT, PROFILE_STACK_SCREENS.DELETE_ACCOUNT);
    case 'message-history':
      return id
        ? onProfile(
            PROFILE_STACK_SCREENS.MESSAGE_HISTORY,
            PROFILE_STACK_SCREENS.MESSAGE_HISTORY_DETAIL,
            { date: id },
          )
        : null;
    default:
      return null;
  }
}

/**
 * The second route ends up on top, so that going back from it leads to the first. The params key
 * is left out altogether when there are none.
 */
function onProfile(first: string, second: string, params?: object): LinkStack {
  const routes = [{ name: first }, { name: second, ...(params && { params }) }];
  return onMain(
    { name: ROOT_STACK_SCREENS.PROFILE },
    { name: FEATURE_NAVIGATORS.PROFILE_STACK, state: { routes } },
  );
}
