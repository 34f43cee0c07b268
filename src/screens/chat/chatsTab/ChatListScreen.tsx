/*
 * Draws the Chats tab from what useChatListScreen returns and keeps no chat data of its own. The
 * view value picks the body under the header, while the search field and the delete question are
 * decided apart from it. A row's delete action leads to deletion.ask, and both answers of the
 * dialog go back to the same deletion object. Chats receives the whole screen object and, while it
 * is mounted, lends its scrolling to the tab's handle. The rows share one fixed height, from which
 * the list works out positions without measuring.
 */
import { useImperativeHandle, useRef } from 'react';
import { FlatList, StatusBar, StyleSheet, type TextInput, View } from 'react-native';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { deleteChatConfirmation, replaceValue } from '@/components/dialogs/confirmationCopy';
import { RetryLink } from '@/components/errors/LoadFailure';
import { LostContent } from '@/components/errors/LostContent';
import { SearchBar } from '@/components/fields/SearchBar';
import { Header } from '@/components/header/ScreenHeader';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { Loader } from '@/components/loader/Loader';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { ChatListSkeleton } from '@/components/skeletons/ChatListSkeleton';
import { Text } from '@/components/text/Text';
import { useTabBarSpace } from '@/navigation/tabBarVisibility';
import { chatsTabHandle } from '@/navigation/tabHandles';
import { useTabBarGivingWay } from '@/navigation/useTabBarGivingWay';
import type { ChatListItem } from '@/services/chat/chatListItems';
import { HEADER_HEIGHT } from '@/theme/layout';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { CHAT_ROW_HEIGHT, ChatRow } from './ChatRow';
import { EmptyChats } from './EmptyChats';
import { OthersToMeet } from './OthersToMeet';
import { useChatListScreen } from './useChatListScreen';

const MAX_SEARCH_LENGTH = 50;

/** The Chats tab: the user's chats, the one with the newest message first. */
export function ChatListScreen() {
  const screen = useChatListScreen();
  const { view, deletion } = screen;
  const { colors } = useTheme();
  const styles = useStyles();
  const searchField = useRef<TextInput>(null);
  // The ref is shared with SearchBar below, and it holds null for as long as the search field is
  // not drawn.
  useTabBarGivingWay(searchField);
  useSpokenTitle('Chats');

  // View holds one value at a time, so at most one of the five bodies is drawn. The dialog stands
  // outside these cases and stays mounted, with isAsking deciding whether it shows. It can
  // therefore finish fading even when the deletion changes the body, as when the last chat leaves
  // the list.
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={colors.background} barStyle="light-content" />
      <Header showLogo title="" showBorder={false} />
      {screen.hasSearchField && (
        <View style={styles.search}>
          <SearchBar
            ref={searchField}
            placeholder="Search conversations"
            maxLength={MAX_SEARCH_LENGTH}
            value={screen.searchText}
            onChangeText={screen.changeSearchText}
            onClear={screen.clearSearch}
          />
        </View>
      )}
      {view === 'loading' && <ChatListSkeleton numberOfItems={10} />}
      {view === 'searching' && <ChatListSkeleton numberOfItems={5} />}
      {view === 'failed' && <LostContent error={screen.loadError} onRetry={screen.refresh} />}
      {view === 'empty' && (
        <EmptyChats refreshing={screen.isRefreshing} onRefresh={screen.refresh} />
      )}
      {view === 'list' && <Chats {...screen} />}
      <ConfirmationModal
        visible={deletion.isAsking}
        title={deleteChatConfirmation.title}
        message={replaceValue(deleteChatConfirmation.message, deletion.name)}
        confirmText={deleteChatConfirmation.confirmText}
        onClose={deletion.cancel}
        onConfirm={deletion.confirm}
      />
    </View>
  );
}

/**
 * A component of its own, so that the list's ref and the tab's handle exist only while there is a
 * list to scroll.
 */
function Chats(screen: ReturnType<typeof useChatListScreen>) {
  const { today, openRows, openChat } = screen;
  const askToDelete = screen.deletion.ask;
  const styles = useStyles();
  // Added below the last item, so that it can be scrolled clear of the tab bar.
  const paddingBottom = useTabBarSpace() + HEADER_HEIGHT;
  const list = useRef<FlatList<ChatListItem>>(null);
  // React fills the handle when the list mounts and empties it when the list goes, so the tab's
  // code can meet a handle without a list behind it.
  useImperativeHandle(chatsTabHandle, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  }));

  // The header notice serves two cases, and a failed search wins over an empty result: it changes
  // the text and adds the retry link. More chats are asked for when the end is half a visible
  // length away. Taps are handled while the keyboard is up, as otherwise the first tap on a row
  // would only close it.
  return (
    <FlatList
      ref={list}
      testID="chat-list"
      data={screen.rows}
      keyExtractor={slugOf}
      getItemLayout={placeOfRow}
      renderItem={({ item }) => (
        <ChatRow
          chat={item}
          today={today}
          openRows={openRows}
          onPress={openChat}
          onDelete={askToDelete}
        />
      )}
      ListHeaderComponent={
        screen.hasFoundNothing || screen.hasSearchFailed ? (
          <View style={styles.notice}>
            <Text role="status" style={styles.noResults}>
              {screen.hasSearchFailed
                ? 'Failed to load search results'
                : `No results for "${screen.searchText}"`}
            </Text>
            {screen.hasSearchFailed && <RetryLink onPress={screen.searchAgain} />}
          </View>
        ) : null
      }
      ListFooterComponent={
        <>
          {screen.isLoadingMore && <Loader size="small" style={styles.more} />}
          {screen.hasRoom && <OthersToMeet chats={screen.rows} />}
        </>
      }
      onEndReached={screen.loadMore}
      onEndReachedThreshold={0.5}
      refreshControl={<PullToRefresh refreshing={screen.isRefreshing} onRefresh={screen.refresh} />}
      renderScrollComponent={renderScroller}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

/**
 * The slug must be unique in the list, since a row keeps its mounted state by it when a new
 * message moves the chat.
 */
const slugOf = ({ slug }: ChatListItem) => slug;

/**
 * Holds only while every row is exactly CHAT_ROW_HEIGHT tall. With a height of 76, the row at
 * index 3 starts at 228. A row that grew with its text would make the list draw the wrong rows
 * after a jump.
 */
function placeOfRow(_rows: unknown, index: number) {
  return { index, length: CHAT_ROW_HEIGHT, offset: index * CHAT_ROW_HEIGHT };
}

/**
 * In the notice the text may shrink, so a long search text wraps and leaves the retry link its
 * room.
 */
const useStyles = themedStyles(({ colors, spacing, typography }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
  search: { paddingHorizontal: typography.fontSize.md, paddingVertical: spacing.sm },
  notice: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: typography.fontSize.md,
    marginBottom: spacing.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  noResults: {
    ...typographyTokens.body2,
    flexShrink: 1,
    paddingVertical: spacing.sm,
    color: colors.textSecondary,
  },
  more: { paddingVertical: spacing.md },
}));
