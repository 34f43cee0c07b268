import { create } from 'zustand';

interface HomeModalGate {
  /** A prompt of the home screen is wanted, up or being decided, or the screen is covered. */
  homeActive: boolean;
  /** Another flow shows a modal over the home screen. */
  externalActive: boolean;
  /** Either of the two. */
  modalActive: boolean;
  setHomeActive(isActive: boolean): void;
  setExternalActive(isActive: boolean): void;
}

/** Whether a modal holds the home screen, so that nobody puts a prompt over it. Outlives a sign-out. */
export const useHomeModalGateStore = create<HomeModalGate>((set) => ({
  homeActive: false,
  externalActive: false,
  modalActive: false,
  setHomeActive: (homeActive) =>
    set(({ externalActive }) => ({ homeActive, modalActive: homeActive || externalActive })),
  setExternalActive: (externalActive) =>
    set(({ homeActive }) => ({ externalActive, modalActive: homeActive || externalActive })),
}));
