/** A phone's keyboard and screen reader can hold a press. */
export function useMenuKey(_openMenu?: () => void): object | undefined {
  return undefined;
}
