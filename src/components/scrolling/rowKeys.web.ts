import type { KeyboardEvent } from 'react';
import { tabStopsIn } from '@/components/dialogs/tabStops';
import { isScrollKey } from './scrollKeys';

/**
 * For what stands in a row: left and right take the focus to the neighbour. They do nothing at the row's
 * ends, as what is around it may turn by them.
 */
export const rowKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
    if (!step || event.defaultPrevented || hasModifier || !isScrollKey(event, 'x')) return;
    const stops = tabStopsIn(event.currentTarget);
    const place = event.target instanceof HTMLElement ? stops.indexOf(event.target) : -1;
    if (place < 0) return;
    event.preventDefault();
    stops[place + step]?.focus();
  },
};
