import type { countLines as countOnPhones } from './countLines';

/** Browsers report no lines, only the height that they take. */
export const countLines: typeof countOnPhones = (lineHeight, onCount) => ({
  onLayout: ({ nativeEvent }) => onCount(Math.round(nativeEvent.layout.height / lineHeight), []),
});
