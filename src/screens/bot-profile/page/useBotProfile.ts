/*
 * Turns the profile query of one slug into what the page draws: a profile, a notice of
 * unavailability or a failure. The query's reply feeds all three, with the opened bot filling the
 * gaps until it has come. Regaining the focus asks for fresh data, while an error that marks the
 * bot as invalid goes to the eject hook instead of the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useScreenBack } from '@/navigation/useScreenBack';
import { keyboard } from '@/platform/input/keyboard';
import { botKeys } from '@/services/bots/botKeys';
import { isInvalidBotError } from '@/services/bots/invalidBot';
import { parseBotUnavailableDoc } from '@/services/chat/unavailableBot';
import { queryClient } from '@/services/queryClient';
import { useBotProfileQuery } from '../data/botProfileQuery';
import { mapWireToBotProfile } from '../data/botProfileViewModel';
import { isAvailableBotProfile } from '../data/botProfileWire';
import type { OpenedBot } from '../data/openedBot';
import { useProfileViewed } from '../useProfileViewed';
import { chatBotOf } from './profileRoutes';
import { useInvalidBotEject } from './useInvalidBotEject';

/** Loads the profile, keeps it fresh, and leaves when the bot is gone. */
export function useBotProfile(bot: OpenedBot, source: string | undefined) {
  const { slug } = bot;
  const { data: reply, error, isFetching, failureCount, refetch } = useBotProfileQuery(slug);
  const available = reply && isAvailableBotProfile(reply) ? reply : undefined;
  const doc = parseBotUnavailableDoc(reply?.bot_unavailable_doc);

  const goBack = useScreenBack();
  useProfileViewed({ slug, id: bot.id, loadedId: available?.id, source });
  // The error of an earlier visit stands until the new answer has come, and the bot may be back.
  useInvalidBotEject(isFetching ? null : error, goBack);

  useFocusEffect(() => {
    const state = queryClient.getQueryState(botKeys.profile(slug));
    // With neither data nor an error the first load has not ended, so there is nothing to refresh.
    // An invalid bot is left to the eject. `cancelRefetch: false` lets a fetch that is already
    // running go on instead of starting it over.
    if ((state?.data || state?.error) && !isInvalidBotError(state.error)) {
      void refetch({ cancelRefetch: false });
    }
  });

  const isUnavailable = doc !== undefined;
  // Depends on the boolean, so another doc object does not dismiss the keyboard again.
  useEffect(() => {
    if (isUnavailable) void keyboard.dismiss();
  }, [isUnavailable]);

  // A failure is given only while there is no reply: when a refresh fails, the page keeps what it
  // had.
  return {
    profile: available && mapWireToBotProfile(available, bot),
    unavailable: doc && {
      doc,
      avatarUri: reply?.avatar ?? bot.avatar ?? bot.image,
      name: reply?.name ?? bot.name,
    },
    chatBot: chatBotOf(available, bot),
    failure: reply || isInvalidBotError(error) ? null : error,
    // Called without arguments, so that a press event cannot pass for refetch options.
    retry: () => void refetch(),
    /** The skeleton may stay for long, or for good. */
    isStuck: slug === '' || failureCount > 0,
    goBack,
  };
}
