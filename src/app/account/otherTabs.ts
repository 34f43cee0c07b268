/** Only browsers have tabs. */
export function followOtherTabs(): void {}
