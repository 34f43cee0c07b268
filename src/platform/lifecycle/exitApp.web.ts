/** A page is left with the browser's own back button. */
export const exitApp: (() => void) | null = null;
