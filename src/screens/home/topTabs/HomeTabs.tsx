/*
 * Joins the tab strip to the pager: the index comes from the owner, changes go back through its
 * callbacks, and each route is drawn as one scene. The strip's measured height travels from the
 * overlay through state into the scenes. The preload distance starts at 0 and rises to 1 in a
 * deferred render once the splash is hidden. Page turns the chrome's measurements into scene props
 * and reserves room for the banner.
 */
import { useDeferredValue, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { TabView } from '@/components/tabView/TabView';
import type { TabBarInputs } from '@/components/tabView/types';
import { useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { type Chrome, TabStripOverlay } from '../chrome/chromeBoxes';
import { useSceneBannerReserve } from '../chrome/useSceneBannerReserve';
import { TabScene, type TabSceneHandle, type TabSceneProps } from '../scene/TabScene';
import { HomeTabStrip } from './HomeTabStrip';
import type { HomeTabRoute } from './tabRoutes';

type FirstTabProps = Pick<TabSceneProps, 'initialData' | 'onContentReady'>;
type Presses = Pick<TabSceneProps, 'onItemPress' | 'onViewAllPress'>;
type OnSceneHandle = (key: string, handle: TabSceneHandle | null) => void;

interface HomeTabsProps extends FirstTabProps, Presses {
  routes: readonly HomeTabRoute[];
  index: number;
  chrome: Chrome;
  onIndexChange: (index: number) => void;
  onIndexSettled: (index: number) => void;
  onSceneHandle: OnSceneHandle;
}

/** The strip of top tabs, and a scene for each of them to swipe through. */
export function HomeTabs({
  routes,
  index,
  chrome,
  onIndexChange,
  onIndexSettled,
  initialData,
  onContentReady,
  ...forEveryScene
}: HomeTabsProps) {
  const width = useColumnWidth();
  // Stays 0 where the chrome does not collapse, since only the overlay reports a height.
  const [stripHeight, setStripHeight] = useState(0);
  // The neighbours are drawn after the first tab, which need not wait for them.
  const preloadDistance = useDeferredValue(useSplashHidden() ? 1 : 0, 0);

  const renderTabBar = (inputs: TabBarInputs<HomeTabRoute>) =>
    chrome.isCollapsible ? (
      <TabStripOverlay chrome={chrome} onHeight={setStripHeight}>
        <HomeTabStrip {...inputs} />
      </TabStripOverlay>
    ) : (
      <HomeTabStrip {...inputs} />
    );

  // The index is found by identity, so the route must be an object out of this same array; a copy
  // would give -1 and be neither active nor first. Only index 0 gets the first page's data, and
  // spreading false for the others adds nothing. With a single tab, routes[1]?.key is undefined.
  const renderScene = ({ route }: { route: HomeTabRoute }) => {
    const myIndex = routes.indexOf(route);
    return (
      <Page
        tabKey={route.key}
        tab={route.tab}
        myIndex={myIndex}
        isActive={myIndex === index}
        tabBarHeight={stripHeight}
        chrome={chrome}
        {...forEveryScene}
        {...(myIndex === 0 && {
          isFirstTab: true,
          initialData,
          onContentReady,
          continueChatPrefillTabKey: routes[1]?.key,
        })}
      />
    );
  };

  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={onIndexChange}
      onIndexSettled={onIndexSettled}
      renderScene={renderScene}
      renderTabBar={renderTabBar}
      initialLayout={{ width }}
      lazy
      lazyPreloadDistance={preloadDistance}
    />
  );
}

function Page({
  chrome: { isCollapsible, layout, banner },
  onSceneHandle,
  tabKey,
  ...scene
}: TabSceneProps & { chrome: Chrome; onSceneHandle: OnSceneHandle }) {
  // Called even where the chrome does not collapse, because hooks may not be conditional; the
  // enabled flag carries the choice.
  const belowBanner = useSceneBannerReserve({
    enabled: isCollapsible,
    mounted: banner.rendered,
    landed: banner.landed,
    enterPush: banner.enterPush,
    reserveMax: layout.reserveMax,
    liftMax: layout.headerLiftMax,
  });
  // The ref function adds the tab's key, so the owner can tell whose handle has come, or gone when
  // it is null.
  return (
    <Animated.View style={belowBanner}>
      <TabScene
        {...scene}
        ref={(handle) => onSceneHandle(tabKey, handle)}
        tabKey={tabKey}
        collapsibleEnabled={isCollapsible}
        collapseDistance={layout.collapseDistance}
        headerHeight={layout.rowBottom}
        bannerActive={banner.rendered}
        bannerScrollBase={banner.scrollBase}
        bannerSnapDistance={banner.rendered ? layout.pushMax : 0}
      />
    </Animated.View>
  );
}
