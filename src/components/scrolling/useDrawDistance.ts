/** How far ahead of its reader a `FlashList` draws. On phones it knows best. */
export const useDrawDistance = (): number | undefined => undefined;
