import type { TabRoute } from './types';

/** Phones move between the tabs with their own focus keys. */
export function tabKeys(
  _routes: readonly TabRoute[],
  _currentIndex: number,
  _jumpTo: (key: string) => void,
): object {
  return {};
}

export const pageKeys: object = {};

export const tabStop = (_isChosen: boolean) => ({});
