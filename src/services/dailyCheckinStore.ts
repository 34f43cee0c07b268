import { create } from 'zustand';
import { getItem, MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import type { DailyCheckinDoc } from '@/services/userConfig/userConfigSchema';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';

interface Announcement {
  title?: string;
  subtitle?: string;
  ctaLabel?: string;
  coinAmount?: number;
}

/** The daily check-in reward that the server announced and the user has not seen yet. */
interface DailyCheckinState extends Announcement {
  pending: boolean;
  /** Grows with every announcement: each one is shown on a fresh card. */
  openNonce: number;
  arm(doc: DailyCheckinDoc): void;
  dismiss(): void;
}

const NO_ANNOUNCEMENT = {
  title: undefined,
  subtitle: undefined,
  ctaLabel: undefined,
  coinAmount: undefined,
} satisfies Announcement;

const stored = readStoredDoc();

export const useDailyCheckinStore = create<DailyCheckinState>((set) => ({
  pending: stored !== null,
  openNonce: 0,
  ...readAnnouncement(stored),
  arm: (doc) => {
    setItem(MMKV_KEYS.DAILY_CHECKIN_PENDING, JSON.stringify(doc));
    set(({ openNonce }) => ({
      pending: true,
      openNonce: openNonce + 1,
      ...readAnnouncement(doc),
    }));
  },
  dismiss: () => {
    removeItem(MMKV_KEYS.DAILY_CHECKIN_PENDING);
    set({ pending: false, ...NO_ANNOUNCEMENT });
  },
}));

/** A member of another type counts as absent: the card draws these as they are. */
function readAnnouncement(doc: unknown): Announcement {
  const { title, subtitle, cta_label, coin_amount } = asRecord(doc);
  return {
    title: optionalText(title),
    subtitle: optionalText(subtitle),
    ctaLabel: optionalText(cta_label),
    coinAmount: typeof coin_amount === 'number' ? coin_amount : undefined,
  };
}

function readStoredDoc(): unknown {
  try {
    return JSON.parse(getItem(MMKV_KEYS.DAILY_CHECKIN_PENDING) || 'null');
  } catch {
    return null;
  }
}
