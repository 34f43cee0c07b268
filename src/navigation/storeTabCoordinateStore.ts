import { create } from 'zustand';

interface StoreTabCoordinates {
  /** The middle of the icon's lower edge. 0 until a tab bar with a store tab reports it. */
  storeTabX: number;
  storeTabY: number;
  setCoordinates(x: number, y: number): void;
}

/** Where claimed coins fly to. */
export const useStoreTabCoordinateStore = create<StoreTabCoordinates>((set) => ({
  storeTabX: 0,
  storeTabY: 0,
  setCoordinates: (storeTabX, storeTabY) =>
    set((known) =>
      known.storeTabX === storeTabX && known.storeTabY === storeTabY
        ? known
        : { storeTabX, storeTabY },
    ),
}));
