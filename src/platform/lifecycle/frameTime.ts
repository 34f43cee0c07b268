/** A phone's frames have the time at which they run. */
export function correctFrameTimes(): void {}
