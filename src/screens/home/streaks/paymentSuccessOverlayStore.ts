import { create } from 'zustand';
import type { StreakClaimResult } from './api/streakRecords';

export interface CelebrationCoinInfo {
  /** Credited just now. */
  coins: number;
  bonusCoins: number;
  /** Absent where the server tells none. */
  newTotalBalance?: number;
}

export interface StreakCelebrationInfo {
  streakCount: number;
  streakLabel: string;
  /** Null leaves a text to the app; an empty one is shown empty. */
  title: string | null;
  subTitle: string | null;
  ctaLabel: string | null;
  /** Null waits for the user. */
  autoDismissMs: number | null;
}

interface Celebration {
  visible: boolean;
  coinInfo: CelebrationCoinInfo | null;
  variant: 'payment' | 'dailyStreak';
  streak: StreakCelebrationInfo | null;
}

interface PaymentSuccessOverlayState extends Celebration {
  show(
    coinInfo: CelebrationCoinInfo | null,
    options?: Partial<Pick<Celebration, 'variant' | 'streak'>>,
  ): void;
  hide(): void;
}

const AT_REST: Celebration = { visible: false, coinInfo: null, variant: 'payment', streak: null };

/** The celebration over the whole app, for whoever credits coins. */
export const usePaymentSuccessOverlayStore = create<PaymentSuccessOverlayState>((set) => ({
  ...AT_REST,
  show: (coinInfo, { variant = 'payment', streak = null } = {}) =>
    set({ visible: true, coinInfo, variant, streak }),
  hide: () => set(AT_REST),
}));

export function showStreakCelebration({
  coinsCredited,
  streakCount,
  collectScreen,
}: Omit<StreakClaimResult, 'summary'>): void {
  usePaymentSuccessOverlayStore.getState().show(
    { coins: coinsCredited, bonusCoins: 0 },
    {
      variant: 'dailyStreak',
      streak: {
        streakCount,
        streakLabel: collectScreen?.streakCaption ?? 'DAY STREAK',
        title: collectScreen?.title ?? null,
        subTitle: collectScreen?.subTitle ?? null,
        ctaLabel: collectScreen?.ctaLabel ?? null,
        autoDismissMs: collectScreen?.autoDismissDelay ?? null,
      },
    },
  );
}
