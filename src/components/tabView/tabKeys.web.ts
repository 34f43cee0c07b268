import type { KeyboardEvent } from 'react';
import { isScrollKey, scrollsVertically } from '@/components/scrolling/scrollKeys';
import type { TabRoute } from './types';

/** The arrow keys, Home and End choose a tab and take the focus there. */
export function tabKeys(
  routes: readonly TabRoute[],
  currentIndex: number,
  jumpTo: (key: string) => void,
) {
  const last = routes.length - 1;
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const next = {
        ArrowLeft: Math.max(currentIndex - 1, 0),
        ArrowRight: Math.min(currentIndex + 1, last),
        Home: 0,
        End: last,
      }[event.key];
      const route = next === undefined ? undefined : routes[next];
      if (next === undefined || !route) return;
      event.preventDefault();
      jumpTo(route.key);
      event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')[next]?.focus();
    },
  };
}

/** The tab key stops at the chosen tab only, and goes on to its page. */
export const tabStop = (isChosen: boolean) => ({ tabIndex: isChosen ? 0 : -1 });

/** A page takes the focus, and hands it to its list for a key that scrolls: the browser does the rest. */
export const pageKeys = {
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.target !== event.currentTarget || !isScrollKey(event, 'y')) return;
    const list = [...event.currentTarget.querySelectorAll('div')].find(scrollsVertically);
    if (!list) return;
    if (!list.hasAttribute('tabindex')) list.tabIndex = -1;
    list.style.outlineOffset = '-2px';
    list.focus({ preventScroll: true });
  },
};
