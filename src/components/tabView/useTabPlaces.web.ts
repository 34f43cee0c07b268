import { useLayoutEffect } from 'react';
import type { useTabPlaces as useOnPhones } from './useTabPlaces';

/** Browsers report a change of size and not of place, so any change measures all the tabs again. */
export const useTabPlaces: typeof useOnPhones = (stripRef, routes, onItemLayout) => {
  useLayoutEffect(() => {
    const strip: HTMLElement | undefined = stripRef.current?.getScrollableNode();
    if (!strip) return;
    const tabs = strip.querySelectorAll<HTMLElement>('[role="tab"]');
    const observer = new ResizeObserver(() =>
      routes.forEach(({ key }, index) => {
        const tab = tabs[index];
        if (tab) onItemLayout(key, tab.offsetLeft, tab.offsetWidth);
      }),
    );
    for (const element of [strip, ...tabs]) observer.observe(element);
    return () => observer.disconnect();
  }, [stripRef, routes, onItemLayout]);
};
