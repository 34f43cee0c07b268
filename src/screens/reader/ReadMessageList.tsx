import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { LoadingIndicator } from '@/components/loader/LoadingIndicator';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { spacing, theme } from '@/theme/theme';
import { type Novel, ReadMessageRow } from './rows/ReadMessageRow';
import { rowKindOf, speaksWith } from './rows/rowRules';

export type ReadList = FlashListRef<ChatMessage>;

export interface ListInputs {
  listRef: Ref<ReadList>;
  /** In reading order. */
  messages: readonly ChatMessage[];
  isLoading: boolean;
  /** There is nothing to read yet. */
  hasFailed: boolean;
  isLoadingMore: boolean;
  handleLoadMore: () => void;
  handleScroll: FlashListProps<ChatMessage>['onScroll'];
}

interface ReadMessageListProps extends ListInputs {
  novel: Novel;
  onFooterVisibilityChange: (isVisible: boolean) => void;
}

const VIEWABILITY = { itemVisiblePercentThreshold: 10, minimumViewTime: 0 };
/** Rows are only added below, and a correction of the offset would end the scroll to the start. */
const STAYS_AT_OFFSET = { disabled: true };

export function ReadMessageList({
  listRef,
  messages,
  novel,
  isLoading,
  hasFailed,
  isLoadingMore,
  handleLoadMore,
  handleScroll,
  onFooterVisibilityChange,
}: ReadMessageListProps) {
  const drawDistance = useDrawDistance();
  if (isLoading) return <LoadingIndicator />;
  if (hasFailed) {
    return <LoadFailure message="This novel could not be opened." onRetry={handleLoadMore} />;
  }

  return (
    <FlashList
      ref={listRef}
      testID="read_list"
      // Its rows take no presses, so the keyboard scrolls the list itself.
      role="group"
      aria-label="Novel"
      tabIndex={0}
      style={styles.list}
      data={messages}
      keyExtractor={idOf}
      getItemType={cellTypeOf}
      renderItem={({ item, index }) => (
        <ReadMessageRow
          // Media keep a shape and a player of their own, which a recycled cell must not hand on.
          key={hasMedia(item) ? item.id : undefined}
          item={item}
          index={index}
          isGroupTop={!speaksWith(item, messages[index - 1])}
          isGroupBottom={!speaksWith(item, messages[index + 1])}
          novel={novel}
        />
      )}
      ListFooterComponent={isLoadingMore ? MoreSpinner : null}
      contentContainerStyle={styles.content}
      maintainVisibleContentPosition={STAYS_AT_OFFSET}
      onScroll={handleScroll}
      scrollEventThrottle={16}
      onEndReached={handleLoadMore}
      onEndReachedThreshold={0.4}
      drawDistance={drawDistance}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={({ viewableItems }) =>
        onFooterVisibilityChange(viewableItems.some(({ item }) => item?.isFooter))
      }
      showsVerticalScrollIndicator={false}
    />
  );
}

const idOf = ({ id }: ChatMessage) => id;

const hasMedia = ({ media_url, assets }: ChatMessage) => Boolean(media_url || assets);

/** A cell is recycled for a row that is built alike. */
const cellTypeOf = (row: ChatMessage) => `${rowKindOf(row)}-${row.fromBot}-${row.modality}`;

function MoreSpinner() {
  return (
    <ActivityIndicator
      accessibilityLabel="Loading more"
      color={theme.colors.textSecondary}
      style={styles.spinner}
    />
  );
}

const styles = StyleSheet.create({
  list: { outlineOffset: -2 },
  content: { paddingHorizontal: spacing.md, paddingTop: spacing.sm },
  spinner: { paddingVertical: 16 },
});
