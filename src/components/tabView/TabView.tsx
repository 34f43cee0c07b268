import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabBar } from './TabBar';
import { TabPager } from './TabPager';
import type { NavigationState, PageAreaLayout, RenderScene, TabBarInputs, TabRoute } from './types';
import { useLazyMountSet } from './useLazyMountSet';
import { usePagerScroll } from './usePagerScroll';
import { useTabGeometry } from './useTabGeometry';

interface TabViewProps<R extends TabRoute> {
  navigationState: NavigationState<R>;
  /** Asks the caller to make this its index: a tab was pressed, or the pager rests elsewhere. */
  onIndexChange: (index: number) => void;
  /** The pager has come to rest on this page. */
  onIndexSettled?: (index: number) => void;
  renderScene: RenderScene<R>;
  renderTabBar?: (inputs: TabBarInputs<R>) => ReactNode;
  /** The size of the page area before it is measured. */
  initialLayout?: Partial<PageAreaLayout>;
  /** Mounts only the pages near the index; a mounted page stays. */
  lazy?: boolean;
  lazyPreloadDistance?: number;
  swipeEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of tabs above pages that the user can swipe through. */
export function TabView<R extends TabRoute>({
  navigationState,
  onIndexChange,
  onIndexSettled,
  renderScene,
  renderTabBar,
  initialLayout,
  lazy = false,
  lazyPreloadDistance = 0,
  swipeEnabled = true,
  style,
}: TabViewProps<R>) {
  const { index, routes } = navigationState;
  const [layout, setLayout] = useState({ width: 0, height: 0, ...initialLayout });
  const { geometry, onItemLayout, getTabGeometry, geometryRevision } = useTabGeometry(routes);
  const pager = usePagerScroll({
    index,
    count: routes.length,
    width: layout.width,
    onIndexChange,
    onIndexSettled,
  });
  const mounted = useLazyMountSet({ routes, index, lazy, distance: lazyPreloadDistance });

  const jumpTo = (key: string) => {
    const target = routes.findIndex((route) => route.key === key);
    if (target !== -1 && target !== index) onIndexChange(target);
  };

  const measure = ({ width, height }: PageAreaLayout) => {
    setLayout((last) =>
      last.width === width && last.height === height ? last : { width, height },
    );
  };

  const { position } = pager;
  const tabBarInputs = {
    navigationState,
    position,
    layout,
    jumpTo,
    getTabGeometry,
    geometry,
    onItemLayout,
    geometryRevision,
  };

  return (
    <View style={[styles.root, style]}>
      {renderTabBar ? renderTabBar(tabBarInputs) : <TabBar {...tabBarInputs} />}
      <TabPager
        index={index}
        mounted={mounted}
        onLayout={measure}
        renderScene={renderScene}
        routes={routes}
        pager={pager}
        swipeEnabled={swipeEnabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden' },
});
