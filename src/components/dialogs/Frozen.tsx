import { memo, type ReactNode } from 'react';

interface FrozenProps {
  isFrozen: boolean;
  children: ReactNode;
}

/** Goes on showing what it was given last: for a closing dialog whose owner has reset its state. */
export const Frozen = memo(
  function Frozen({ children }: FrozenProps) {
    return children;
  },
  (_, next) => next.isFrozen,
);
