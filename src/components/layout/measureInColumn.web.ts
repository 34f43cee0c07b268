import type { measureInColumn as measureOnPhones } from './measureInColumn';

/** In a wide window the app and its modals lie in the page's body, a column in the middle. */
export const measureInColumn: typeof measureOnPhones = async (view) => {
  if (!(view instanceof Element) || !view.isConnected) return null;
  const { left, top, width, height } = view.getBoundingClientRect();
  const column = document.body.getBoundingClientRect();
  return { x: left - column.left, y: top - column.top, width, height };
};
