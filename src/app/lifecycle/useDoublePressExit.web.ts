/** In a browser the back button leaves the app by itself. */
export function useDoublePressExit(): void {}
