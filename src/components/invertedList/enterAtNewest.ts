import type { KeyboardEvent } from 'react';
import { tabStopsIn } from '@/components/dialogs/tabStops';

/**
 * The tab key stops at the list itself, where keys scroll, and goes on to the newest row in view, not
 * through all older ones. These are reached by going back.
 */
export const enterAtNewest = {
  tabIndex: 0 as const,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { target, currentTarget: list } = event;
    if (event.key !== 'Tab' || event.shiftKey || target !== list) return;
    const { bottom } = list.getBoundingClientRect();
    const stops = tabStopsIn(list);
    const newest = stops.findLast((stop) => stop.getBoundingClientRect().top < bottom);
    const row = newest?.closest('[data-row]');
    const first = row ? tabStopsIn(row)[0] : newest;
    if (!first) return;
    event.preventDefault();
    first.focus();
  },
};
