import { create } from 'zustand';

export interface ChatToast {
  /** Tells one toast from the next. */
  id: number;
  text: string;
  textColor?: string;
  bgColor?: string;
}

interface ChatToastState {
  current: ChatToast | null;
  show(toast: Omit<ChatToast, 'id'>): void;
  /** With an id, only that toast: a late dismissal spares the one that replaced it. */
  dismiss(id?: number): void;
}

/** The one notice that shows above a conversation's messages. */
export const useChatToastStore = create<ChatToastState>((set, get) => ({
  current: null,
  show: (toast) => set({ current: { ...toast, id: Date.now() } }),
  dismiss(id) {
    const { current } = get();
    if (current && (id === undefined || id === current.id)) set({ current: null });
  },
}));
