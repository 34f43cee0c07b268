import type { KeyboardEvent } from 'react';
import type { menuKey as onPhones } from './menuKey';

/** A browser takes no held key for a long press: the row is a stop of its own, and Enter opens. */
export const menuKey: typeof onPhones = (openMenu) => ({
  role: 'article',
  tabIndex: 0,
  onKeyDown({ key, target, currentTarget }: KeyboardEvent) {
    if (key === 'Enter' && target === currentTarget) openMenu();
  },
});
