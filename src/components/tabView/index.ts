export { TabBar } from './TabBar';
export { TabBarItem } from './TabBarItem';
export { TabIndicator } from './TabIndicator';
export { TabPager } from './TabPager';
export { TabView } from './TabView';
export type { TabBarInputs, TabRoute } from './types';
