import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { TabRoute } from './types';

/** Phones report a tab's new place through its `onLayout`. */
export function useTabPlaces(
  _stripRef: RefObject<ScrollView | null>,
  _routes: readonly TabRoute[],
  _onItemLayout: (key: string, x: number, width: number) => void,
): void {}
