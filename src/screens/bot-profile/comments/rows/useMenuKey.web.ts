import type { KeyboardEvent } from 'react';
import type { useMenuKey as onPhones } from './useMenuKey';

/** A browser takes no held key for a long press: the row is a stop of its own, and Enter opens. */
export const useMenuKey: typeof onPhones = (openMenu) =>
  openMenu && {
    role: 'article',
    tabIndex: 0,
    onKeyDown({ key, target, currentTarget }: KeyboardEvent) {
      if (key === 'Enter' && target === currentTarget) openMenu();
    },
  };
