import {
  coinsOf,
  daysOfPage,
  jackpotAfter,
  MESSAGES_FOR_A_DAY,
  type Streak,
  unlockedCoins,
} from './streakRules';

export const STREAKS_LINK = 'app://mirelo/streaks';
export const REMINDER_SET = 'Reminder set for tomorrow';

/** The `streak_doc` of the user configuration, which steers the header's pill and the home banner. */
export function bannerDocument(streak: Streak) {
  const base = {
    streak_count: streak.count,
    streak_message_threshold: MESSAGES_FOR_A_DAY,
    action: 'navigate',
    link: STREAKS_LINK,
  };
  if (streak.unlocked.length > 0) {
    const cta = { action: 'claim', label: 'Claim' };
    return { ...base, show_banner: true, type: 'claim', ...offerOf(unlockedCoins(streak)), cta };
  }
  // With coins the app would take the next message for the one that earns a further day.
  if (streak.messagesToGo === 0) return { ...base, show_banner: false };

  // The app offers these coins by itself, as soon as it has counted the day's messages.
  const offer = offerOf(coinsOf(streak.today));
  if (streak.count > 0) return { ...base, show_banner: false, ...offer };
  return { ...base, show_banner: true, type: streak.isBroken ? 'broken' : 'start', ...offer };
}

function offerOf(coins: number) {
  return {
    n_streak_coins_claimable: coins,
    claim_banner_label: `{{coin}} +${coins} Coins waiting`,
  };
}

/** What the hero of the streaks screen shows. */
export function summaryDocument(streak: Streak, isReminderSet: boolean) {
  const summary = (coins: number, label: string, cta: object) => ({
    claimable_coins: coins,
    claimable_coins_label: label,
    streak_label: 'Day Streak',
    streak_count: streak.count,
    cta,
  });

  if (streak.unlocked.length > 0) {
    const coins = unlockedCoins(streak);
    return summary(coins, 'Ready to claim', { action: 'claim', label: `Claim ${coins} coins` });
  }
  if (streak.messagesToGo > 0) {
    return summary(coinsOf(streak.today), 'Waiting for you today', {
      action: 'navigate',
      label: `Chat to unlock day ${streak.today}`,
      link: 'app://mirelo/home',
    });
  }
  return summary(
    coinsOf(streak.today + 1),
    'Waiting for you tomorrow',
    isReminderSet
      ? { action: 'toast', label: 'See you tomorrow', toast_message: REMINDER_SET }
      : { action: 'remind', label: 'Remind me tomorrow' },
  );
}

export function timelineDocument(streak: Streak, page: number, size: number) {
  const days = daysOfPage(streak.today, page, size);
  const rows = days.map((day) => dayRow(streak, day));
  return {
    page: { current_page: page, has_more: (days[0] ?? 1) > 1 },
    items: page === 1 ? [...rows, previewCard(jackpotAfter(Math.max(...days)))] : rows,
  };
}

function dayRow(streak: Streak, day: number) {
  const row = { day, coins: coinsOf(day), title: `Day ${day}` };
  if (day > streak.count) return { ...row, status: 'locked', sub_title: hintFor(streak, day) };
  return { ...row, status: isUnlocked(streak, day) ? 'unlocked' : 'claimed' };
}

/** The app takes the row with a hint for the one to work on, so there is none while today waits. */
function hintFor(streak: Streak, day: number): string | null {
  const { count, today, messagesToGo } = streak;
  if (day !== count + 1 || isUnlocked(streak, today)) return null;
  if (messagesToGo === 0) return 'Come back tomorrow';
  if (messagesToGo === MESSAGES_FOR_A_DAY) return `Send ${messagesToGo} messages to unlock`;
  return `Send ${messagesToGo} more ${messagesToGo === 1 ? 'message' : 'messages'} to unlock`;
}

const isUnlocked = ({ firstDate, unlocked }: Streak, day: number) =>
  unlocked.some(({ date }) => date === firstDate + day - 1);

function previewCard(day: number) {
  return {
    day,
    badge: { label: `Day ${day}`, bg_color: '#4A3A00', text_color: '#FFD27A' },
    title: `${coinsOf(day)} coins jackpot`,
    items: [
      { icon: 'flame', label: 'Resets if you miss a day' },
      { icon: 'chat', label: `Send ${MESSAGES_FOR_A_DAY} messages a day` },
    ],
  };
}

export const COLLECT_SCREEN = {
  title: 'You Got',
  sub_title: 'Coins',
  streak_caption: 'DAY STREAK',
  cta_label: 'Continue',
  auto_dismiss_delay: null,
};
