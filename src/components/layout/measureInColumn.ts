import type { HostInstance, LayoutRectangle } from 'react-native';

/** Where a view is drawn, counted from the corner that modals count from; null if it is gone. */
export function measureInColumn(view: HostInstance | null): Promise<LayoutRectangle | null> {
  return new Promise((resolve) => {
    if (!view) return resolve(null);
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });
}
