/*
 * Checks how the home tabs' hook answers deep links and changing tab lists, by driving it with
 * made-up query state. openHome keeps the selected index in real React state and returns functions
 * that render the hook again with new tabs, while the pending slug lives in a store that the tests
 * share.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { armPendingHomeTab, useHomeTabDeepLinkStore } from '@/navigation/links/pendingHomeTab';
import { useHomeTabDeepLinkNavigation } from './useHomeTabDeepLinkNavigation';

// The store outlives a test, so a slug left pending, as x is in the last table, would otherwise
// reach the next one.
beforeEach(() => useHomeTabDeepLinkStore.setState({ pendingTabSlug: null }));

const pendingSlug = () => useHomeTabDeepLinkStore.getState().pendingTabSlug;
const followLink = (slug: string) => act(() => armPendingHomeTab(slug));

/** Each letter is a tab; none stands for no document. */
function openHome(letters: string, selected = 0) {
  const routesOf = (keys: string) => [...keys].map((key) => ({ key }));
  const refetchTabs = jest.fn();
  let tabs = {
    routes: routesOf(letters),
    tabsDataUpdatedAt: letters ? 1 : 0,
    isRefetchingTabs: false,
  };
  const { result, rerender } = renderHook(
    (shown) => {
      const [currentIndex, setTopTabIndex] = useState(selected);
      const hasValidData = shown.routes.length > 0;
      const inputs = {
        ...shown,
        currentIndex,
        setTopTabIndex,
        refetchTabs,
        hasValidData,
        isLoadingTabs: !hasValidData,
      };
      return { currentIndex, ...useHomeTabDeepLinkNavigation(inputs) };
    },
    { initialProps: tabs },
  );
  // Merges into the tabs held here, so that successive changes build on one another.
  const change = (changes: Partial<typeof tabs>) => {
    tabs = { ...tabs, ...changes };
    rerender(tabs);
  };
  return {
    result,
    refetchTabs,
    setRefetching: (isRefetchingTabs: boolean) => change({ isRefetchingTabs }),
    // An arrival brings new route objects and a stamp one higher, which marks it as newer than the
    // tabs before it.
    receive: (keys: string) =>
      change({
        routes: routesOf(keys),
        tabsDataUpdatedAt: tabs.tabsDataUpdatedAt + 1,
        isRefetchingTabs: false,
      }),
  };
}

// In cab the key b is found at 2; in acd it is gone, so index 1 stays; with a alone, 1 is cut down
// to 0.
test.each([
  ['cab', 2],
  ['acd', 1],
  ['a', 0],
])('with b of abc selected, the tabs %s select %i', (tabs, index) => {
  const home = openHome('abc', 1);
  home.receive(tabs);
  expect(home.result.current).toMatchObject({ currentIndex: index, effectiveIndex: index });
});

test('the pager is held on the tab of a link until it rests there', () => {
  const { result } = openHome('abc');
  followLink('c');
  // Neither of these moves the pager from c at index 2, because that page has yet to be confirmed.
  act(() => result.current.handleTopTabSelect(0));
  act(() => result.current.handleTopTabIndexChange(1));
  expect([result.current.effectiveIndex, pendingSlug()]).toEqual([2, 'c']);
  act(() => result.current.handleTopTabSelect(2));
  act(() => result.current.handleTopTabIndexChange(1));
  expect([result.current.effectiveIndex, pendingSlug()]).toEqual([1, null]);

  // The tab b already shows, so the link has nothing to move and its slug is cleared at once.
  followLink('b');
  expect(pendingSlug()).toBeNull();
});

test('a link from before the first tabs is dropped by them without a refetch', () => {
  followLink('x');
  const home = openHome('');
  home.receive('ab');
  expect(pendingSlug()).toBeNull();
  expect(home.refetchTabs).not.toHaveBeenCalled();
});

// The stamp starts at 1. The refetch that was already under way brings 2, and the hook's own
// refetch is counted after that. Its failure causes no second one, and the tabs with stamp 3
// decide: x is selected at index 2 and stays pending until the pager rests there, or its absence
// clears the slug.
test.each([
  ['abx', 2, 'x'],
  ['ab', 0, null],
])('an unknown tab gets one refetch of its own, which brings %s', (tabs, index, pending) => {
  const home = openHome('ab');
  home.setRefetching(true);
  followLink('x');
  expect(home.refetchTabs).not.toHaveBeenCalled();
  home.receive('ab');
  // The refetch fails.
  home.setRefetching(true);
  home.setRefetching(false);
  expect(home.refetchTabs).toHaveBeenCalledTimes(1);
  home.receive(tabs);
  expect([home.result.current.effectiveIndex, pendingSlug()]).toEqual([index, pending]);
});
