import type { PageGuards } from './pageGuards';

type Guard = (event: BeforeUnloadEvent) => void;

const guards = new Set<Guard>();

function drop(guard: Guard): void {
  guards.delete(guard);
  removeEventListener('beforeunload', guard);
}

export const pageGuards: PageGuards = {
  add(holdsUnsavedWork) {
    const guard: Guard = (event) => {
      if (holdsUnsavedWork()) event.preventDefault();
    };
    guards.add(guard);
    addEventListener('beforeunload', guard);
    return () => drop(guard);
  },
  dropAll: () => guards.forEach(drop),
};
