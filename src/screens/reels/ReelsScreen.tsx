/*
 * Shows the reels as a vertical pager in which every page is as high as the screen's measured
 * area. `useReelsScreen` supplies the feed and its state, `Reels` chooses between error, spinner,
 * nothing and pager, and `ReelPager` reports scrolling back to the feed. The resulting
 * `activeIndex` then decides which pages hold a player. Offsets, snapping and the visible page all
 * rest on the same height, so they have to change together.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StatusBar, StyleSheet, View } from 'react-native';
import { SceneFeedCoachmark } from '@/components/coachmarks/SceneFeedCoachmark';
import { LostContent } from '@/components/errors/LostContent';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { useDeviceTier } from '@/components/video/useDeviceTier';
import { useTabBarSpace } from '@/navigation/tabBarVisibility';
import { TIER_CONFIGS } from '@/services/deviceTier';
import { palette } from '@/theme/palette';
import { ReelVideoItem } from './ReelVideoItem';
import type { ReelItem } from './reelItem';
import { isOnPage, visiblePageAt, windowStateOf } from './reelWindow';
import { useReelsCoachmark } from './useReelsCoachmark';
import { useReelsScreen } from './useReelsScreen';

/** The tab of short scene videos, one to a page. */
export function ReelsScreen() {
  const screen = useReelsScreen();
  useSpokenTitle('Scenes');
  // Zero means not measured yet; until then a spinner stands in for the pager, even with items
  // loaded. Changes of less than one unit are ignored, as each new height lays out the list again.
  const [height, setHeight] = useState(0);

  return (
    <View
      style={styles.screen}
      onLayout={({ nativeEvent: { layout } }) =>
        // A hidden tab measures nothing, and keeps its list for all that.
        setHeight((known) =>
          layout.height > 0 && Math.abs(layout.height - known) >= 1 ? layout.height : known,
        )
      }
    >
      {!screen.forcePause && (
        <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      )}
      <Reels {...screen} height={height} />
    </View>
  );
}

/** The pager's hint to swipe would be spent on a screen that has nothing to show. */
function Reels(props: ReelPagerProps) {
  // A failure takes over the screen only while there are no items; a later page that fails leaves
  // the pager in place. An empty feed that expects no more draws nothing, and the spinner covers
  // the remaining cases.
  const { items, failure, hasMore, feed, height } = props;
  if (items.length === 0) {
    if (failure) return <LostContent error={failure} onRetry={() => void feed.loadMore()} />;
    if (!hasMore) return null;
  } else if (height > 0) {
    return <ReelPager {...props} />;
  }
  return (
    <ActivityIndicator
      aria-label="Loading"
      size="large"
      color={palette.white}
      style={styles.screen}
    />
  );
}

type ReelPagerProps = ReturnType<typeof useReelsScreen> & { height: number };

function ReelPager(props: ReelPagerProps) {
  const { feed, items, activeIndex, forcePause, onProfilePress, onStartChat, height } = props;
  const list = useRef<FlatList<ReelItem>>(null);
  // Shared by all pages: while it is true the seek bar is hidden, and playback is told of it.
  const [isScrolling, setScrolling] = useState(false);
  const deviceTier = useDeviceTier();
  const bottomInset = useTabBarSpace();
  const coachmark = useReelsCoachmark();

  // Pages of another height lie elsewhere.
  useLayoutEffect(() => {
    // With index 3 active, a height going from 700 to 650 moves the offset from 2100 to 1950. The
    // index is read from the store, since as a dependency it would make the list jump on every
    // page turn.
    const offset = feed.store.getState().activeIndex * height;
    list.current?.scrollToOffset({ offset, animated: false });
  }, [feed, height]);

  // The index is part of the key because ids may be missing or repeated. `windowSize` counts
  // screen heights, so a preload count of 2 gives 5: the current page and two on either side.
  return (
    <FlatList
      ref={list}
      testID="reels"
      data={items}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      getItemLayout={(_, index) => ({ index, length: height, offset: index * height })}
      renderItem={({ item, index }) => (
        <View style={{ height }}>
          <ReelVideoItem
            item={item}
            index={index}
            windowState={windowStateOf(index, activeIndex, deviceTier)}
            isScrolling={isScrolling}
            deviceTier={deviceTier}
            forcePause={forcePause}
            bottomInset={bottomInset}
            onProfilePress={onProfilePress}
            onStartChat={onStartChat}
          />
        </View>
      )}
      // Within the list, so that the swipe which it asks for already turns the page.
      ListHeaderComponent={
        <SceneFeedCoachmark visible={coachmark.isShown} onDismiss={coachmark.dismiss} />
      }
      ListHeaderComponentStyle={coachmark.isShown && [styles.coachmark, { height }]}
      renderScrollComponent={renderScroller}
      snapToInterval={height}
      disableIntervalMomentum
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      initialNumToRender={1}
      windowSize={2 * TIER_CONFIGS[deviceTier].maxPreloadCount + 1}
      onEndReachedThreshold={1}
      onEndReached={props.onEndReached}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        // Runs many times during a swipe. Between two pages the result is null and the active reel
        // stays; repeats of the same page are ignored by `show`.
        const page = visiblePageAt(nativeEvent.contentOffset.y, height);
        if (page !== null) feed.show(page);
      }}
      onScrollBeginDrag={() => {
        setScrolling(true);
        coachmark.hide();
      }}
      onScrollEndDrag={({ nativeEvent }) => {
        // A drag let go exactly on a page may bring no momentum and so no `onMomentumScrollEnd`,
        // which would leave the scrolling state set.
        if (isOnPage(nativeEvent.contentOffset.y, height)) setScrolling(false);
      }}
      onMomentumScrollEnd={() => setScrolling(false)}
    />
  );
}

/**
 * The coachmark is taken out of the flow, because a header with a height of its own would push
 * every page away from `index * height`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  coachmark: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
