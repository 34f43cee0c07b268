/*
 * Shows one tab in one of three forms, chosen by what its feed holds: a state screen when there
 * are no sections, a lone widget that fills the scene, or a list. The feed comes from `useFeed`,
 * goes through `useScenePaging` for loading and refreshing, and ends up in the chosen form. Scroll
 * position links the list with the collapsing chrome, and also tells the feed and the list whether
 * the reader has left the top. Hooks run before the first early return, so their order is the same
 * in all forms.
 */
import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTabBarSpace } from '@/navigation/tabBarVisibility';
import { logger } from '@/platform/diagnostics/logger';
import type { HomeItem, HomeTab, HomeTabPage } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import { TOP_THRESHOLD } from '../chrome/collapseMath';
import { type SceneChromeProps, useSceneChrome } from '../chrome/useSceneChrome';
import { type HomeListEntry, isSectionPaginating } from '../feed/flattenSections';
import { type TabFeed, useTabFlattenedData } from '../feed/useTabFlattenedData';
import type { ItemPressContext } from '../routing/itemRoute';
import { MemoizedWidgetFactory } from '../widgets/WidgetFactory';
import type { OffsetMap, SectionItemPress, ViewAllPress } from '../widgets/widgetProps';
import { HomeListFooter } from './HomeListFooter';
import { SceneList } from './SceneList';
import { EmptyScene, FailedScene, NextPageSkeleton, SceneSkeleton } from './sceneStates';
import { isSingleGrid, useScenePaging } from './useScenePaging';

/**
 * What a parent can do through `ref` without causing a render of the scene.
 */
export interface TabSceneHandle {
  scrollToTop(): void;
  readonly isAtTop: boolean;
}

/** Takes the place of the tab's own paging. */
type NextPageOverrides = Partial<
  Pick<TabFeed, 'hasNextPage' | 'fetchNextPage' | 'isFetchingNextPage'>
>;

/**
 * The chrome props go on to `useSceneChrome` untouched. The paging overrides are optional, and
 * `useFeed` falls back to the tab's own values one by one.
 */
export interface TabSceneProps extends SceneChromeProps, NextPageOverrides {
  ref?: Ref<TabSceneHandle>;
  tabKey: string;
  tab?: HomeTab;
  isFirstTab?: boolean;
  initialData?: HomeTabPage;
  continueChatPrefillTabKey?: string;
  /** Of the header and the tab strip, which lie over the scene while they can collapse. */
  headerHeight?: number;
  tabBarHeight?: number;
  onContentReady?: () => void;
  onItemPress?: (item: HomeItem, context: ItemPressContext) => void;
  onViewAllPress?: ViewAllPress;
}

/** One top tab: its skeleton, its failure, its only widget or its list. */
export const TabScene = memo(Scene, arePropsEqual);

function Scene({ ref, ...props }: TabSceneProps) {
  const {
    tabKey,
    isActive = false,
    isFirstTab = false,
    collapsibleEnabled = false,
    headerHeight = 0,
    tabBarHeight = 0,
    onContentReady,
    onViewAllPress,
  } = props;
  const isFocused = useIsFocused();
  // The feed is enabled just while the tab is the selected one and its screen has focus. Paging
  // and the widgets are given `isActive` alone, so losing focus does not look to them like a
  // change of tab.
  const isLive = isActive && isFocused;
  const [isScrolled, setScrolled] = useState(false);
  const feed = useFeed(props, isLive, isScrolled);
  const { sections, isLoading, failure } = feed;
  const paging = useScenePaging(tabKey, feed, isActive);
  const onItemPress = useItemPress(props);
  // One map for the life of the scene, shared by its widgets. Writing to it causes no render, and
  // the setter is left out because the map is never replaced.
  const [offsetMap] = useState<OffsetMap>(() => new Map());
  const tabBarSpace = useTabBarSpace();

  // Null while a state screen or the lone widget is shown; `scrollTo` then does nothing.
  const listRef = useRef<FlashListRef<HomeListEntry>>(null);
  const scrollTo = (offset: number) => listRef.current?.scrollToOffset({ offset, animated: true });
  const hasContent = sections.length > 0;
  const { scrollHandler, readOffset } = useSceneChrome(props, hasContent, scrollTo, setScrolled);
  // Without a dependency list the handle is renewed on each render, so it holds the current
  // `scrollTo` and `readOffset`.
  useImperativeHandle(ref, () => sceneHandle(scrollTo, readOffset));

  // Reports again whenever a dependency changes and the conditions hold, for example when the tab
  // is selected a second time, so the receiver must put up with repeated calls.
  useEffect(() => {
    if (isActive && hasContent && !isLoading) onContentReady?.();
  }, [isActive, hasContent, isLoading, onContentReady]);

  // The chrome covers the scene only while it can collapse. With a header of 60 and a tab strip of
  // 40 the content starts at 100, otherwise at 0.
  const topInset = collapsibleEnabled ? headerHeight + tabBarHeight : 0;
  const belowChrome = [styles.fill, { paddingTop: topInset }];
  const widgetProps = { onItemPress, onViewAllPress, isActive, offsetMap };
  const [firstSection] = sections;

  // Failure is tested before loading, so a retry in progress does not hide it as long as the feed
  // still reports it. With sections on hand neither is looked at here: a failed refresh leaves the
  // content standing.
  if (!firstSection) {
    return (
      <View style={belowChrome}>
        {failure ? (
          <FailedScene error={failure} onRetry={paging.refresh} />
        ) : isLoading ? (
          <SceneSkeleton isFirstTab={isFirstTab} />
        ) : (
          <EmptyScene />
        )}
      </View>
    );
  }

  // A lone grid goes into the list when the chrome can collapse, because the list is the form that
  // gets `scrollHandler`. Otherwise it is drawn as the lone widget below.
  const isGridInList = collapsibleEnabled && isSingleGrid(sections);
  if (sections.length === 1 && !isGridInList) {
    return (
      <View style={belowChrome}>
        <ErrorBoundary
          name="HomeTab"
          resetKey={firstSection}
          fallback={() => <FailedScene onRetry={paging.refresh} />}
        >
          <MemoizedWidgetFactory
            section={firstSection}
            isSingleSection
            bottomInset={tabBarSpace}
            {...widgetProps}
          />
        </ErrorBoundary>
      </View>
    );
  }

  // The end is reached when the tab has no next page and no grid is still paging. A single grid
  // with more rows to come is enough to hold the closing lines back.
  const isComplete = !feed.hasNextPage && !sections.some(isSectionPaginating);
  // An exhausted scene shows no skeleton even if a fetch is under way. In the footer the skeleton
  // goes before the closing lines.
  const isLengthening = feed.isFetchingNextPage && !paging.isExhausted;
  return (
    <SceneList
      listRef={listRef}
      testID={`home_feed_${tabKey}`}
      entries={feed.flattenedItems}
      isScrolled={isScrolled}
      isExhausted={paging.isExhausted}
      widgetProps={widgetProps}
      topInset={topInset + (isGridInList ? theme.spacing.md : 0)}
      bottomInset={tabBarSpace}
      Footer={isLengthening ? NextPageSkeleton : isComplete && isFirstTab ? HomeListFooter : null}
      isRefreshing={isLoading}
      onRefresh={paging.refresh}
      onEndReached={paging.reachEnd}
      onScroll={scrollHandler}
    />
  );
}

/**
 * Picks the tab's own feed and lays the overrides over it. `??` lets an explicit `false` win:
 * `hasNextPage: false` from the props stops the tab's paging although its feed says `true`.
 */
function useFeed(
  { tabKey, initialData, continueChatPrefillTabKey, ...overrides }: TabSceneProps,
  enabled: boolean,
  isScrolled: boolean,
): TabFeed {
  const feed = useTabFlattenedData(tabKey, {
    enabled,
    isScrolled,
    initialData,
    continueChatPrefillTabKey,
  });
  return {
    ...feed,
    hasNextPage: overrides.hasNextPage ?? feed.hasNextPage,
    fetchNextPage: overrides.fetchNextPage ?? feed.fetchNextPage,
    isFetchingNextPage: overrides.isFetchingNextPage ?? feed.isFetchingNextPage,
  };
}

/** Keeps its identity, so that no widget or row is drawn again for it. */
function useItemPress(props: TabSceneProps): SectionItemPress {
  // The handler reads the props when an item is pressed, not when the handler was made, so it
  // reaches the `onItemPress` and `tab` of the latest render.
  const propsRef = useLatest(props);
  return (item, sectionSlug, sectionType) => {
    // A null slug becomes undefined, so the press context knows one form of absence.
    const tabSlug = propsRef.current.tab?.slug ?? undefined;
    logger.log(
      '[TabScene] handleItemPressWithContext called, sectionSlug:',
      sectionSlug,
      'sectionType:',
      sectionType,
      'tabSlug:',
      tabSlug,
    );
    propsRef.current.onItemPress?.(item, { sectionSlug, sectionType, tabSlug });
  };
}

function sceneHandle(scrollTo: (offset: number) => void, readOffset: () => number): TabSceneHandle {
  return {
    scrollToTop: () => scrollTo(0),
    // A getter, so that the offset is read at the moment of asking; a plain value would be frozen
    // at the time the handle was made.
    get isAtTop() {
      return readOffset() <= TOP_THRESHOLD;
    },
  };
}

/**
 * The props whose change draws the scene again. A change in another one alone, such as
 * `onViewAllPress`, is passed over until the next render, so a new prop that affects what is drawn
 * belongs in this list.
 */
const DRAWN_INPUTS = [
  'tabKey',
  'isActive',
  'initialData',
  'onContentReady',
  'myIndex',
  'collapseDistance',
  'headerHeight',
  'tabBarHeight',
  'collapsibleEnabled',
  'bannerActive',
  'bannerSnapDistance',
  'bannerScrollBase',
] as const;

/**
 * Compares by identity. An `initialData` or `onContentReady` that is made anew by the parent
 * therefore renders the scene each time.
 */
function arePropsEqual(before: TabSceneProps, after: TabSceneProps): boolean {
  return DRAWN_INPUTS.every((name) => before[name] === after[name]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
