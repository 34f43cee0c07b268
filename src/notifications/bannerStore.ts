import { create } from 'zustand';
import { playNotificationSound } from './notificationSound';

/** An answer for a chat that is not on the screen. */
export interface BannerContent {
  slug: string;
  /** 0 when it is not known. */
  botId: number;
  botName: string;
  /** Empty when there is no picture. */
  botAvatar: string;
  lastMessage: string;
}

export interface NotificationBanner extends BannerContent {
  id: string;
  timestamp: number;
}

interface NotificationBannerState {
  /** The newest first. */
  items: readonly NotificationBanner[];
  show(content: BannerContent): void;
  dismiss(id: string): void;
  clear(): void;
}

const MOST_BANNERS = 4;

export const useNotificationBannerStore = create<NotificationBannerState>()((set, get) => ({
  items: [],
  show(content) {
    const { items } = get();
    // Two answers can arrive within one millisecond, and each banner needs an id of its own.
    const timestamp = Math.max(Date.now(), (items[0]?.timestamp ?? 0) + 1);
    const banner = { ...content, id: `${content.slug}-${timestamp}`, timestamp };
    set({ items: [banner, ...items].slice(0, MOST_BANNERS) });
    playNotificationSound();
  },
  dismiss(id) {
    const { items } = get();
    const remaining = items.filter((item) => item.id !== id);
    if (remaining.length < items.length) set({ items: remaining });
  },
  clear: () => set({ items: [] }),
}));
