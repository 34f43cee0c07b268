/*
 * Lays out a page for every route in the platform's `Pager`, so that page numbers match route
 * indexes, and reports the size of the page area upwards. A route missing from `mounted` still
 * gets its page, only an empty one. Scroll events go to the `pager` binding, which also holds the
 * ref for the pager's handle.
 */
import { memo, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Pager } from './Pager';
import { pageKeys } from './tabKeys';
import type { PageAreaLayout, PagerBinding, RenderScene, TabRoute } from './types';

interface TabPagerProps<R extends TabRoute> {
  index: number;
  /** Keys of the routes whose scenes are drawn. */
  mounted: ReadonlySet<string>;
  onLayout: (layout: PageAreaLayout) => void;
  /**
   * Scenes are memoized on this function, so a new one on each render draws all mounted scenes
   * again.
   */
  renderScene: RenderScene<R>;
  routes: readonly R[];
  pager: PagerBinding;
  swipeEnabled: boolean;
}

/** The page area: one page for each route, side by side. */
export function TabPager<R extends TabRoute>({
  index,
  mounted,
  onLayout,
  renderScene,
  routes,
  pager,
  swipeEnabled,
}: TabPagerProps<R>) {
  // Keeps the first index for good. A value that followed `index` would make the web pager
  // disconnect and reconnect its row at each change.
  const [initialPage] = useState(index);

  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => onLayout(nativeEvent.layout)}
    >
      <Pager
        pagerRef={pager.pagerRef}
        initialPage={initialPage}
        scrollEnabled={swipeEnabled}
        onPageScroll={pager.scrollHandler}
        onPageSelected={pager.onPageSelected}
        onPageScrollStateChanged={pager.onPageScrollStateChanged}
      >
        {routes.map((route) => (
          <View
            key={route.key}
            role="tabpanel"
            aria-label={route.title}
            style={styles.page}
            {...pageKeys}
          >
            {mounted.has(route.key) && <Scene route={route} renderScene={renderScene} />}
          </View>
        ))}
      </Pager>
    </View>
  );
}

/** Drawn again only for a new route or renderer, not for every change of the index. */
const Scene = memo(
  <R extends TabRoute>({ route, renderScene }: { route: R; renderScene: RenderScene<R> }) =>
    renderScene({ route }),
) as <R extends TabRoute>(props: { route: R; renderScene: RenderScene<R> }) => ReactNode;

/**
 * The negative offset draws the focus ring inside the page, where clipping at the page's edge
 * cannot hide it.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  page: { flex: 1, outlineOffset: -2 },
});
