import type { MouseEvent } from 'react';
import type { ViewProps } from 'react-native';

/** A click that counts no presses comes from a key or a screen reader, which no gesture sees. */
export function activationProps(onActivate: () => void): ViewProps {
  const props = {
    // The carousel around it is the stop for the tab key: a card slides away under the focus.
    tabIndex: -1,
    onClick(event: MouseEvent) {
      if (event.detail === 0) onActivate();
    },
  };
  return props as ViewProps;
}
