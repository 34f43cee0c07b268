/** A phone has all its code from the beginning. */
export function outlastSilentImports(): void {}
