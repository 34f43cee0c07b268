import type { ReactNode, RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { TabGeometry } from './indicatorGeometry';

export interface TabRoute {
  key: string;
  title: string;
}

/** Owned by the caller; the kit only asks for changes. */
export interface NavigationState<R extends TabRoute> {
  index: number;
  routes: readonly R[];
}

export interface PageAreaLayout {
  width: number;
  height: number;
}

export type RenderScene<R extends TabRoute> = (scene: { route: R }) => ReactNode;

/** What `TabView` hands to the strip that it draws. */
export interface TabBarInputs<R extends TabRoute> {
  navigationState: NavigationState<R>;
  /** The page position with its fraction: 1.4 is 40 % of the way from page 1 to page 2. */
  position: SharedValue<number>;
  layout: PageAreaLayout;
  jumpTo: (key: string) => void;
  geometry: SharedValue<readonly (TabGeometry | null)[]>;
  getTabGeometry: (key: string) => TabGeometry | undefined;
  onItemLayout: (key: string, x: number, width: number) => void;
  /** Rises whenever `geometry` changes, for code that cannot watch an animated value. */
  geometryRevision: number;
}

export type PagerScrollState = 'idle' | 'dragging' | 'settling';

export interface PageScrollEvent {
  position: number;
  offset: number;
}

/** The commands of a native pager view. */
export interface PagerHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
}

export interface PagerEvent<T> {
  nativeEvent: Readonly<T>;
}

export interface PagerProps {
  pagerRef: RefObject<PagerHandle | null>;
  initialPage: number;
  scrollEnabled: boolean;
  /** Made by `useEvent`, so that it runs on the UI thread. */
  onPageScroll: (event: PagerEvent<PageScrollEvent>) => void;
  onPageSelected: (event: PagerEvent<{ position: number }>) => void;
  onPageScrollStateChanged: (event: PagerEvent<{ pageScrollState: PagerScrollState }>) => void;
  children: ReactNode;
}

/** Ties the page area to the controllers. */
export interface PagerBinding {
  position: SharedValue<number>;
  pagerRef: RefObject<PagerHandle | null>;
  scrollHandler: PagerProps['onPageScroll'];
  onPageSelected: PagerProps['onPageSelected'];
  onPageScrollStateChanged: PagerProps['onPageScrollStateChanged'];
}
