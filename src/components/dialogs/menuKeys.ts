const CHOSEN = '[aria-current="true"], [aria-checked="true"]';

const menuRowsIn = (layer: HTMLElement) => [
  ...layer.querySelectorAll<HTMLElement>('[role="menu"] [role="menuitem"]'),
];

/** Where the arrow keys begin: in a menu or among radios. */
export function chosenIn(layer: HTMLElement): HTMLElement | undefined {
  const options = [...menuRowsIn(layer), ...layer.querySelectorAll<HTMLElement>('[role="radio"]')];
  return options.find((one) => one.matches(CHOSEN)) ?? options[0];
}

/** Where a key leads within the layer's menu, if it does. */
export function nextMenuRow(layer: HTMLElement, key: string): HTMLElement | undefined {
  const rows = menuRowsIn(layer);
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const next = {
    ArrowDown: focused + 1,
    ArrowUp: Math.max(focused, 0) - 1,
    Home: 0,
    End: -1,
  }[key];
  return next === undefined ? undefined : rows.at(next % rows.length);
}
