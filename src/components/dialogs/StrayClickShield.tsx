import type { ReactNode } from 'react';

/** For what a long press opens. A phone sends nothing more when that finger is lifted. */
export function StrayClickShield({ children }: { children: ReactNode }): ReactNode {
  return children;
}
