let load = () => {};

/** The app, which knows the screen, hands down how its code is loaded. */
export function setCropScreenLoader(loader: () => void): void {
  load = loader;
}

/** While the user chooses a photo there is time for it. */
export function preloadCropScreen(): void {
  load();
}
