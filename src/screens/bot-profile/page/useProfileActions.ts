import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import type { RouteBot } from '@/navigation/routes';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { BotProfileViewModel, SimilarBot } from '../data/botProfileViewModel';
import { similarBotRoute } from './profileRoutes';
import { useProfileShare } from './useProfileShare';

const { CREATOR_PROFILE, MESSAGE } = ROOT_STACK_SCREENS;

/** Where the page leads. `share` and `openCreator` are missing where there is nothing to do. */
export function useProfileActions(profile: BotProfileViewModel, chatBot: RouteBot) {
  const { navigation, navigate } = useDebouncedNavigation();
  const viewerId = useUserConfigQuery().userConfig?.user?.uuid;
  const share = useProfileShare(profile.shareText, chatBot.slug);

  const creatorId = profile.creator?.uuid?.trim();
  const isOwner = Boolean(creatorId) && profile.creator?.uuid === viewerId;

  // A profile that was opened from its chat leads back there.
  const openChat = () =>
    navigate(MESSAGE, { bot: chatBot, entry_point: SCREEN_SLUGS.BOT_PROFILE }, { pop: true });

  const openSimilarBot = (item: SimilarBot) => {
    const route = similarBotRoute(item);
    if (route?.name === MESSAGE) navigate(route.name, route.params);
    // The second tap of two meets a screen that is covered.
    else if (route && navigation.isFocused()) navigation.push(route.name, route.params);
  };

  const openCreator = creatorId
    ? () => {
        const uuid = isOwner ? SELF_UUID : creatorId;
        if (messageNavGuard()) navigation.push(CREATOR_PROFILE, { uuid });
      }
    : undefined;

  return { isOwner, share, openChat, openSimilarBot, openCreator };
}
