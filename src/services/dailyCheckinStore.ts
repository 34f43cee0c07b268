import { create } from 'zustand';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import { apiService } from '@/services/api/apiService';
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

/** Takes what the server says of the day's reward, which it repeats until it knows that it was seen. */
export function receiveCheckin(doc: DailyCheckinDoc): void {
  const { event } = doc;
  if (event && event === getItem(MMKV_KEYS.DAILY_CHECKIN_SEEN)) reportSeen(event);
  else if (!event || event !== eventOf(readStoredDoc())) useDailyCheckinStore.getState().arm(doc);
}

/** The user has closed the card. */
export function closeCheckin(): void {
  const event = eventOf(readStoredDoc());
  useDailyCheckinStore.getState().dismiss();
  if (!event) return;
  setItem(MMKV_KEYS.DAILY_CHECKIN_SEEN, event);
  reportSeen(event);
}

const eventOf = (doc: unknown) => optionalText(asRecord(doc).event);

/** Where this fails, the reward comes again, and with it the next report. */
function reportSeen(event: string): void {
  apiService
    .syncEvents([event])
    .catch((error: unknown) => logger.warn('Failed to report the daily reward as seen', error));
}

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
