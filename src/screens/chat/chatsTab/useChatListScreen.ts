/*
 * Combines the stored chat list, the server search and the navigation into one object for the chat
 * list screen to render. On mount it refetches the list and records the visit. Typed text goes
 * both into local state, for the field, and into the search hook, whose matches replace the stored
 * chats once there are any. One OpenRows instance is shared by opening a chat and deleting one, so
 * both act on the same open rows.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { CHAT_STACK_SCREENS, MAIN_TAB_SCREENS } from '@/config/routeNames';
import { NAVIGATION_WINDOW_MS } from '@/navigation/messageNavGuard';
import { useScreenBack } from '@/navigation/useScreenBack';
import { tapGuard } from '@/platform/input/tapGuard';
import { useServerDate } from '@/platform/lifecycle/clock';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import type { ChatListItem } from '@/services/chat/chatListItems';
import { useChatListStore } from '@/services/chat/chatListStore';
import { OpenRows } from './OpenRows';
import { useChatDeletion } from './useChatDeletion';
import { useSearchChatList } from './useSearchChatList';

/** With more chats than this the list offers a search. */
const FEW_CHATS = 10;
/** So many leave half a screen empty. */
const HANDFUL = 3;

export type ChatListView = 'loading' | 'failed' | 'empty' | 'searching' | 'list';

export function useChatListScreen() {
  const chatList = useChatListStore((state) => state.chatList);
  const isLoading = useChatListStore((state) => state.isLoading);
  const isError = useChatListStore((state) => state.isError);
  const loadError = useChatListStore((state) => state.loadError);
  const hasMore = useChatListStore((state) => state.hasMore);
  const refetch = useChatListStore((state) => state.refetch);
  const fetchNextPage = useChatListStore((state) => state.fetchNextPage);
  const [searchText, setSearchText] = useState('');
  const { searchResults, searchError, isSearching, search, searchAgain, clearSearch } =
    useSearchChatList();
  // Made once in the state initialiser, so each render hands the same instance to openChat, the
  // deletion hook and the caller.
  const [openRows] = useState(() => new OpenRows());

  useScreenRecording({ screenName: 'chats' });
  useScreenBack(MAIN_TAB_SCREENS.HOME);
  useEffect(() => {
    void refetch();
    trackEvent(ANALYTICS_EVENTS.CHATLIST_SCREEN_VIEWED);
  }, [refetch]);

  // An empty result counts as none here: the rows fall back to the whole chat list, while
  // hasFoundNothing tells the screen that the search matched nothing.
  const results = searchResults?.length ? searchResults : null;
  // True from the first typed character, before any result exists, so paging and its spinner pause
  // for the whole search.
  const isSearchActive = results !== null || searchText !== '';
  const lastRow = chatList.at(-1)?.slug ?? 0;
  /** The last row when a further page was asked for. The spinner stays until others follow it. */
  const [awaitedAfter, setAwaitedAfter] = useState<typeof lastRow>();
  const reachEnd = useOwedPage({
    // Without its first page the list may still hold the chats that have news.
    rows: isError ? 0 : lastRow,
    hasMore: isError || hasMore,
    load() {
      // Remembers where the list ended at the time of the request. If the last slug is 42, the
      // spinner shows while that stays 42 and hasMore is true, and goes once the list ends in
      // another slug.
      setAwaitedAfter(lastRow);
      // After a failure the first page is fetched again, since a following page would have nothing
      // reliable to follow.
      return isError ? refetch() : fetchNextPage();
    },
  });
  // Typed text rules this out, so a load during a search does not put the loading view over the
  // results.
  const isFirstLoad = isLoading && !isError && searchText === '';
  const view = viewOf(isFirstLoad, isError, chatList.length, isSearching);

  return {
    view,
    loadError,
    rows: results ?? chatList,
    today: useServerDate(),
    isRefreshing: isLoading && !isError,
    isLoadingMore: (isError || (hasMore && awaitedAfter === lastRow)) && !isSearchActive,
    hasRoom: !isError && !isSearchActive && chatList.length <= HANDFUL,
    hasSearchField: view === 'loading' || chatList.length > FEW_CHATS,
    hasFoundNothing: searchResults?.length === 0,
    hasSearchFailed: searchError,
    searchText,
    changeSearchText(text: string) {
      setSearchText(text);
      search(text);
    },
    searchAgain,
    clearSearch,
    refresh: () => void refetch(),
    loadMore() {
      if (!isSearchActive) reachEnd();
    },
    openRows,
    openChat: useOpenChat(openRows),
    deletion: useChatDeletion(openRows),
  };
}

function viewOf(
  isFirstLoad: boolean,
  isError: boolean,
  chatCount: number,
  isSearching: boolean,
): ChatListView {
  // Loading is tested before the count, otherwise a list still on its way would show as empty. A
  // failure shows as such only when there are no chats; with some at hand, the list stays.
  if (isFirstLoad) return 'loading';
  if (chatCount === 0) return isError ? 'failed' : 'empty';
  return isSearching ? 'searching' : 'list';
}

function useOpenChat(openRows: OpenRows) {
  const navigation = useNavigation();
  const clearUnreadCount = useChatListStore((state) => state.clearUnreadCount);
  // The guard lives as long as the screen is mounted, so taps on different rows are judged by the
  // same one.
  const [acceptsTap] = useState(() => tapGuard(NAVIGATION_WINDOW_MS));

  return ({ id, name, slug, avatar, unreadCount, show_audio_flow }: ChatListItem) => {
    openRows.closeAll();
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, {
      bot_id: id,
      screen_slug: SCREEN_SLUGS.CHATLIST,
      section_slug: undefined,
      top_tab_slug: undefined,
    });
    if (unreadCount) clearUnreadCount(slug);
    // A refused tap stops here, after the rows are closed and the unread count is cleared, so what
    // it skips is the navigation.
    if (!acceptsTap()) return;
    navigation.navigate(CHAT_STACK_SCREENS.MESSAGE, {
      bot: { id: Number(id) || 0, name, slug, avatar },
      entry_point: SCREEN_SLUGS.CHATLIST,
      ...(show_audio_flow && { showKaraoke: true }),
    });
  };
}
