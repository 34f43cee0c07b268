/** A phone gives up what stays silent by itself, and tells of it as a loss. */
export function outlastSilentMedia(): void {}
