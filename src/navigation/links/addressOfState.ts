import type { NavigationState, PartialState } from '@react-navigation/native';
import {
  CHAT_STACK_SCREENS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { withWholeCharacters } from '@/services/links/linkQuery';

type State = NavigationState | PartialState<NavigationState>;

/** What routes keep in their parameters that an address can name. */
interface NamedParams {
  bot?: { slug?: string };
  uuid?: string;
  botId?: string;
  date?: string;
  sectionSlug?: string;
  sectionLabel?: string;
  screen?: string;
}

const DETAILS: ReadonlyMap<string, readonly [word: string, (p: NamedParams) => unknown]> = new Map([
  [CHAT_STACK_SCREENS.MESSAGE, ['chat', ({ bot }) => bot?.slug]],
  [CHAT_STACK_SCREENS.READ, ['read', ({ bot }) => bot?.slug]],
  [CHAT_STACK_SCREENS.BOT_PROFILE, ['bot', ({ bot }) => bot?.slug]],
  [ROOT_STACK_SCREENS.TUTORIAL_VIDEO, ['tutorial', ({ bot }) => bot?.slug]],
  [CHAT_STACK_SCREENS.SCENES, ['scenes', ({ bot }) => bot?.slug]],
  [ROOT_STACK_SCREENS.CREATOR_PROFILE, ['user', ({ uuid }) => uuid]],
  [ROOT_STACK_SCREENS.STUDIO_CREATION, ['studio', ({ botId }) => botId]],
  [PROFILE_STACK_SCREENS.MESSAGE_HISTORY_DETAIL, ['message-history', ({ date }) => date]],
  [
    ROOT_STACK_SCREENS.VIEW_ALL,
    ['view-all', ({ sectionSlug, sectionLabel }) => sectionSlug && [sectionSlug, sectionLabel]],
  ],
]);

const PLACES: ReadonlyMap<string, string> = new Map([
  [ROOT_STACK_SCREENS.AUTH, ''],
  [ROOT_STACK_SCREENS.MAIN, ''],
  [MAIN_TAB_SCREENS.HOME, ''],
  [ROOT_STACK_SCREENS.DAILY_STREAKS, 'streaks'],
  // The site has a page of its own under the shorter address.
  [PROFILE_STACK_SCREENS.FAQ, 'k/faq'],
  [PROFILE_STACK_SCREENS.ACCOUNT, 'profile/account-settings'],
  [PROFILE_STACK_SCREENS.EDIT_PROFILE, 'profile/edit'],
  [PROFILE_STACK_SCREENS.MESSAGE_HISTORY, 'profile/message-history'],
]);

/** The address of the screen in front: what it is about, and nothing else of its parameters. */
export function addressOfState(state: State): string {
  const { name, params } = focusedRoute(state);
  const [word, idOf] = DETAILS.get(name) ?? [];
  if (!word || !idOf) return `/${PLACES.get(name) ?? inWords(name)}`;
  const ids = [idOf(params)].flat().filter(Boolean);
  return `/${[word, ...ids.map(segmentOf)].join('/')}`;
}

const segmentOf = (id: unknown) => encodeURIComponent(withWholeCharacters(String(id)));

function focusedRoute(state: State): { name: string; params: NamedParams } {
  // No address can open a play guide, so it keeps that of its chat.
  const route = state.routes
    .slice(0, (state.index ?? state.routes.length) + 1)
    .findLast(({ name }) => name !== ROOT_STACK_SCREENS.PLAY_GUIDE);
  if (route?.state) return focusedRoute(route.state);
  const params: NamedParams = route?.params ?? {};
  // A navigator that is still to come has its screen among the parameters.
  return { name: params.screen ?? route?.name ?? '', params };
}

/** "ViewAll" reads "view-all". */
function inWords(name: string): string {
  return name.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase();
}
