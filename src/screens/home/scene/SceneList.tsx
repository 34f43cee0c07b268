/*
 * Lays a tab's entries out in one recycling list, where an entry is either a whole widget or one
 * row of a grid. The list measures itself and hands the height left between the insets to the
 * widgets through a context. Keys and item types are derived from the entries, so rows keep their
 * identity when others are put in above them. Scrolling, paging and refreshing are passed through
 * to the caller, which decides what they do.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, type Ref, useState } from 'react';
import Animated from 'react-native-reanimated';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import { theme } from '@/theme/theme';
import type { HomeListEntry } from '../feed/flattenSections';
import { VisibleHeightContext } from '../widgets/FullHeight';
import { MemoizedWidgetFactory } from '../widgets/WidgetFactory';
import type { OffsetMap, SectionItemPress, ViewAllPress } from '../widgets/widgetProps';
import { GridRow } from './GridRow';

interface SceneListProps
  extends Pick<FlashListProps<HomeListEntry>, 'testID' | 'onEndReached' | 'onScroll'> {
  listRef: Ref<FlashListRef<HomeListEntry>>;
  entries: readonly HomeListEntry[];
  /** The reader has left the top. */
  isScrolled: boolean;
  /** No further page will be asked for, whatever the grids promise. */
  isExhausted: boolean;
  /**
   * Spread into the widgets as they are; a grid row takes just `onItemPress`.
   */
  widgetProps: {
    onItemPress: SectionItemPress;
    onViewAllPress?: ViewAllPress;
    isActive: boolean;
    offsetMap: OffsetMap;
  };
  topInset: number;
  bottomInset: number;
  Footer: ComponentType | null;
  isRefreshing: boolean;
  onRefresh: () => void;
}

/**
 * Wrapping the list loses the entry type and the type of the ref, and the cast gives both back.
 */
const AnimatedList = Animated.createAnimatedComponent(FlashList<HomeListEntry>) as ComponentType<
  FlashListProps<HomeListEntry> & { ref: SceneListProps['listRef'] }
>;

/** At the top, keeping the visible row in place would hide a section that is put in above it. */
const STAYS_AT_OFFSET = { disabled: true };
/**
 * Both settings live outside the component, so a render hands the list the same object unless
 * `isScrolled` has changed.
 */
const KEEPS_ROWS_IN_PLACE = { disabled: false };

/** A tab's widgets and grid rows, one under the other. */
export function SceneList({
  listRef,
  entries,
  isScrolled,
  isExhausted,
  widgetProps,
  topInset,
  bottomInset,
  Footer,
  isRefreshing,
  onRefresh,
  ...list
}: SceneListProps) {
  // Zero until the first layout, and the context value is held at zero or more: 0 - 100 - 60 gives
  // 0, not -160. With a height of 800 the same insets leave 640.
  const [height, setHeight] = useState(0);
  // Matched to the rows by index. This holds for an exhausted list too, because `withoutMore`
  // changes neither the number nor the order of the entries.
  const keys = keysOf(entries);
  return (
    <VisibleHeightContext value={Math.max(0, height - topInset - bottomInset)}>
      <AnimatedList
        {...list}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        ref={listRef}
        data={isExhausted ? entries.map(withoutMore) : entries}
        renderItem={({ item }) => (
          // A section that cannot be drawn takes no other along.
          <ErrorBoundary name="HomeSection" resetKey={item}>
            {item._type === 'widget' ? (
              <MemoizedWidgetFactory section={item.section} {...widgetProps} />
            ) : (
              <GridRow item={item} onItemPress={widgetProps.onItemPress} />
            )}
          </ErrorBoundary>
        )}
        keyExtractor={(entry, index) => keys[index] ?? keyOf(entry)}
        getItemType={typeOf}
        ListFooterComponent={Footer}
        contentContainerStyle={{ paddingTop: topInset, paddingBottom: bottomInset }}
        maintainVisibleContentPosition={isScrolled ? KEEPS_ROWS_IN_PLACE : STAYS_AT_OFFSET}
        onEndReachedThreshold={1.5}
        drawDistance={useDrawDistance()}
        refreshControl={
          <PullToRefresh
            refreshing={isRefreshing}
            onRefresh={onRefresh}
            progressViewOffset={topInset}
            tintColor={theme.colors.primary}
          />
        }
        renderScrollComponent={renderScroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      />
    </VisibleHeightContext>
  );
}

/**
 * Copies the row instead of changing it, since the entries belong to the feed. An entry that
 * promises nothing more is returned as the same object.
 */
const withoutMore = (entry: HomeListEntry) =>
  entry._type === 'grid-row' && entry.hasMore ? { ...entry, hasMore: false } : entry;

/** They outlast a section that is put in above. Only the like of an earlier entry is numbered. */
function keysOf(entries: readonly HomeListEntry[]): string[] {
  // Counts how often a key has come up so far. Two widgets with slug `a` and type `b` become
  // `w-a-b` and `w-a-b-1`; the first keeps its plain key, so a later duplicate does not disturb
  // it.
  const seen = new Map<string, number>();
  return entries.map((entry) => {
    const key = keyOf(entry);
    const count = seen.get(key) ?? 0;
    seen.set(key, count + 1);
    return count === 0 ? key : `${key}-${count}`;
  });
}

/**
 * Built from what the entry is and not from its place in the list, which shifts when a section is
 * put in above. The prefixes keep widgets and grid rows apart.
 */
const keyOf = (entry: HomeListEntry) =>
  entry._type === 'widget'
    ? `w-${entry.section.slug}-${entry.section.type}`
    : `gr-${entry.sectionSlug}-${entry.rowIndex}`;

/**
 * The list reuses a view for another entry of the same type, so grid rows share one pool and
 * widgets are pooled by section type. An empty type counts as `default`.
 */
const typeOf = (entry: HomeListEntry) =>
  entry._type === 'widget' ? entry.section.type || 'default' : 'grid-row';
