/*
 * Keeps the chat language saved on this device and whether the language modal is open, and
 * persists the first of them.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { persistedStorage } from '@/platform/storage/persistedStore';

interface LanguageState {
  /** The chat language last saved on this device; empty when none was. */
  selectedLanguage: string;
  modalVisible: boolean;
  setLanguage(value: string): void;
  openModal(): void;
  closeModal(): void;
}

export const useLanguageStore = create<LanguageState>()(
  persist(
    (set) => ({
      selectedLanguage: '',
      modalVisible: false,
      // Changes the device's value alone; telling the server is up to the caller.
      setLanguage: (selectedLanguage) => set({ selectedLanguage }),
      openModal: () => set({ modalVisible: true }),
      closeModal: () => set({ modalVisible: false }),
    }),
    {
      name: 'language-storage',
      storage: persistedStorage<Pick<LanguageState, 'selectedLanguage'>>(),
      // Leaves `modalVisible` out of storage, so a modal that was open does not come back with the
      // next start.
      partialize: ({ selectedLanguage }) => ({ selectedLanguage }),
    },
  ),
);
