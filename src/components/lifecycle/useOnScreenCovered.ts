import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls back when the screen loses the focus. It needs no render, which a frozen screen lacks. */
export function useOnScreenCovered(onCovered: () => void): void {
  const navigation = use(NavigationContext);
  const latestRef = useLatest(onCovered);
  useEffect(
    () => navigation?.addListener('blur', () => latestRef.current()),
    [navigation, latestRef],
  );
}
