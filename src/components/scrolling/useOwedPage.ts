import { NavigationContext } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { use, useEffect, useLayoutEffect, useState } from 'react';
import { appState } from '@/platform/lifecycle/appState';
import { OwedPage, type PagedList } from './OwedPage';

/**
 * For a list's `onEndReached`: the next page comes, whatever becomes of the first request for it.
 * `isShown` says more than that the list's screen is in front.
 */
export function useOwedPage(list: PagedList, isShown = true): () => void {
  const { rows, hasMore } = list;
  const [owed] = useState(() => new OwedPage(list));
  useLayoutEffect(() => owed.follow(list));
  useOwedWhileShown(owed, isShown);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list has spoken before it is followed
  useEffect(owed.ask, [owed, rows, hasMore]);
  return () => owed.reachEnd(rows);
}

/** Tells it when it shows and when the network returns, without a render, which a frozen screen lacks. */
export function useOwedWhileShown(owed: OwedPage, isShown = true): void {
  const navigation = use(NavigationContext);
  useEffect(() => {
    const isInFront = () => navigation?.isFocused() !== false && appState.current === 'active';
    const update = () => owed.setShown(isShown && isInFront());
    update();
    const ends = [
      navigation?.addListener('focus', update),
      navigation?.addListener('blur', update),
      appState.subscribe(update),
      onlineManager.subscribe(owed.ask),
    ];
    return () => {
      for (const end of ends) end?.();
      owed.setShown(false);
    };
  }, [navigation, owed, isShown]);
}
