/** On a phone every picture loads when it is mounted. */
export const usePictureLoading = (): 'eager' | 'lazy' | undefined => undefined;
