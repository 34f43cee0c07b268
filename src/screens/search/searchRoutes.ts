import { CommonActions, type NavigationState } from '@react-navigation/native';
import { botRecordOf } from '@/components/cards/cardContent';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { asRouteBot } from '@/navigation/asRouteBot';
import type { CardRoute } from '@/navigation/routes';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import { isChallengerBot } from '@/services/chat/botTypes';
import type { HomeItem } from '@/services/home/homeFormat';

const { BOT_PROFILE, MESSAGE, SEARCH_OVERLAY } = ROOT_STACK_SCREENS;

/** What a picked result opens: a challenge that has not begun its profile, all else the chat. */
export function pickRoute(item: HomeItem, inChats: boolean): CardRoute | null {
  const bot = asRouteBot(botRecordOf(item));
  if (!bot) return null;
  const isChallenge = isChallengerBot(item.bot_type);
  const hasBegun = inChats || (isChallenge && item.challenge_status === 'active');

  if (isChallenge && !hasBegun) {
    return { name: BOT_PROFILE, params: { bot, source: SCREEN_SLUGS.SEARCH } };
  }
  const narration = !hasBegun && item.show_audio_flow === true && { showKaraoke: true };
  return { name: MESSAGE, params: { bot, entry_point: SCREEN_SLUGS.SEARCH, ...narration } };
}

export const isOverlayRoute = ({ name }: { name: string }) => name === SEARCH_OVERLAY;

/** Back from the route then leads to the screen beneath the overlay. */
export function inPlaceOfOverlay(state: NavigationState, route: CardRoute) {
  const routes = [...state.routes.filter((open) => !isOverlayRoute(open)), route];
  // The router gives the new route its key.
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
}
