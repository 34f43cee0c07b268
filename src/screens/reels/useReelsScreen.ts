/*
 * Joins the reel feed to navigation for the screen that draws it. Items, the active index and any
 * failure come from the feed's store, while `forcePause` is held here because it depends on where
 * the user is going. Focus lifts the pause, and losing focus or opening something from a reel sets
 * it.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'zustand';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { CHAT_STACK_SCREENS, MAIN_TAB_SCREENS } from '@/config/routeNames';
import { handleDeepLinkNavigation } from '@/navigation/links/navigateFromDeepLink';
import { useScreenBack } from '@/navigation/useScreenBack';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { ReelFeed } from './ReelFeed';
import { chatLinkOf, profileBotOf, type ReelItem } from './reelItem';

export function useReelsScreen() {
  const navigation = useNavigation();
  // The initializer function makes one feed for the life of the screen; a plain `new ReelFeed()`
  // argument would build another on each render.
  const [feed] = useState(() => new ReelFeed());
  const { items, activeIndex, hasMore, failure } = useStore(feed.store);
  const onEndReached = useOwedPage({
    rows: items.length,
    hasMore,
    load: () => feed.loadMore(),
  });
  /** No page holds a player while another screen is in front, or on its way there. */
  const [forcePause, setForcePause] = useState(false);
  const closeFloatingVideo = useFloatingVideoPlayerStore((state) => state.close);

  useScreenRecording({ screenName: MAIN_TAB_SCREENS.REELS });
  useScreenBack();
  useFocusEffect(() => {
    setForcePause(false);
    closeFloatingVideo();
    // A feed that already has items is kept as it is when the user comes back.
    if (feed.isEmpty) void feed.loadMore();
    return () => setForcePause(true);
  });

  const onProfilePress = (item: ReelItem) => {
    // Set before navigating, so playback need not wait for this screen to lose focus.
    setForcePause(true);
    navigation.navigate(CHAT_STACK_SCREENS.BOT_PROFILE, {
      bot: profileBotOf(item),
      source: SCREEN_SLUGS.SCENE_FEED,
    });
  };

  const onStartChat = (item: ReelItem) => {
    const link = chatLinkOf(item);
    // The pause depends on the link being handled. Without a link, or with one that is refused,
    // the user stays here and the reel plays on.
    if (link && handleDeepLinkNavigation(navigation, link, item.bot.avatar)) setForcePause(true);
  };

  return {
    feed,
    items,
    failure,
    hasMore,
    activeIndex,
    forcePause,
    onEndReached,
    onProfilePress,
    onStartChat,
  };
}
