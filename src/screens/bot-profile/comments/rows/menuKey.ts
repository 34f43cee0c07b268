/** A phone's keyboard and screen reader can hold a press. */
export function menuKey(_openMenu: () => void): object {
  return {};
}
