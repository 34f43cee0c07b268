import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Draws above every window of the app and lets touches through. Android has no use for it. */
export function AboveDialogs({ children }: { children: ReactNode }) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      {children}
    </FullWindowOverlay>
  );
}
