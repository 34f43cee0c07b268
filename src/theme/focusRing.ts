/** For what shows its focus otherwise. A browser's own ring has no width that could be 0. */
export const NO_FOCUS_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;
