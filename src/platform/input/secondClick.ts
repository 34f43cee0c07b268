/** A browser's double click outlasts a short closing. On phones the closing layer alone catches it. */
export function catchSecondClick(): void {}
