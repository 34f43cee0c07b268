/*
 * Holds the menu's open state outside the components, so that whatever toggles it and the menu
 * share it.
 */
import { create } from 'zustand';

interface StudioActionMenuState {
  isOpen: boolean;
  close(): void;
  toggle(): void;
}

export const useStudioActionMenuStore = create<StudioActionMenuState>((set) => ({
  isOpen: false,
  close: () => set({ isOpen: false }),
  toggle: () => set(({ isOpen }) => ({ isOpen: !isOpen })),
}));
