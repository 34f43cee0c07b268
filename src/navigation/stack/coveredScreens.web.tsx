import { useIsFocused } from '@react-navigation/native';
import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { allowBack, catchSecondBack } from '@/platform/input/secondBack';
import { catchSecondClickOnScreen } from '@/platform/input/secondClick.web';
import type { CoveredScreens } from './coveredScreens';

/**
 * The stack takes whatever lies under an opaque screen out of the layout. A list then finds all its
 * rows 0 high, mounts every one and loses its place. So the stack is told that its screens are
 * transparent, and each hides itself.
 */
export const coveredScreens: CoveredScreens = {
  presentation: { card: 'transparentModal', modal: 'transparentModal' },
  layout: ({ children }) => <HiddenWhileCovered>{children}</HiddenWhileCovered>,
};

function HiddenWhileCovered({ children }: { children: ReactNode }) {
  const isCovered = !useIsFocused();
  const screen = useRef<HTMLDivElement>(null);
  const opener = useRef<Element>(null);
  useLayoutEffect(allowBack, []);
  // The second half of a double press belongs to the screen before this one.
  useLayoutEffect(() => {
    if (isCovered) {
      const focused = document.activeElement;
      opener.current = screen.current?.contains(focused) ? focused : null;
      return;
    }
    catchSecondClickOnScreen();
    catchSecondBack();
    giveFocusBack(opener.current);
  }, [isCovered]);

  return (
    <div ref={screen} inert={isCovered} style={isCovered ? HIDDEN : FILL}>
      {children}
    </div>
  );
}

/** Who comes back goes on from where they left. A field would bring up a phone's keyboard. */
function giveFocusBack(opener: Element | null): void {
  if (document.activeElement !== document.body || opener?.matches('input, textarea')) return;
  if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
}

const FILL: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
};
const HIDDEN: CSSProperties = { ...FILL, visibility: 'hidden' };
