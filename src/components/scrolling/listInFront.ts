/** Has the list in front take the wheel and the keys that nothing else takes. Phones have neither. */
export function scrollListInFront(): void {}
