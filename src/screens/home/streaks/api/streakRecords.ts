/*
 * Turns checked wire replies into the records that the app works with, and fills in what the
 * server left out. The status and claim replies share `mapSummary`, so both give the summary the
 * same defaults. Timeline items split into days and preview cards by whether they carry a status.
 * The defaults use `??`, so an empty string or a 0 from the server stands.
 */
import {
  isStreakDayRowWire,
  type StreakClaimWire,
  type StreakCollectScreenWire,
  type StreakCtaAction,
  type StreakCtaWire,
  type StreakDataDocWire,
  type StreakDayRowWire,
  type StreakPreviewCardWire,
  type StreakRemindWire,
  type StreakStatusWire,
} from './streakWire';

export interface StreakCta {
  label: string;
  action: StreakCtaAction;
  link: string | null;
  openExternal: boolean;
  toastMessage: string | null;
}

export interface StreakSummary {
  claimableCoins: number;
  claimableCoinsLabel: string;
  streakLabel: string;
  streakCount: number;
  /**
   * Null when the server sent no button or something that is not an object.
   */
  cta: StreakCta | null;
}

/** "todayClaimable" is no state of the server's: the timeline gives it to the latest earned day. */
export type StreakDayState = 'claimed' | 'earned' | 'todayClaimable' | 'todayLocked' | 'upcoming';

/**
 * `kind` tells the two sorts of item apart, so a check on it narrows `StreakItem`.
 */
export interface StreakDayItem {
  kind: 'day';
  id: string;
  reward: { id: string; day: number; coins: number };
  state: StreakDayState;
  title: string;
  subtitle: string | null;
}

/** A card about the days to come. */
export interface StreakPreviewItem {
  kind: 'preview';
  id: string;
  day: number;
  dayLabel: string;
  badgeBgColor: string | null;
  badgeTextColor: string | null;
  headline: string;
  rules: string[];
}

export type StreakItem = StreakDayItem | StreakPreviewItem;

export interface StreakStatusPage {
  eligible: boolean;
  headerLabel: string | null;
  showCoinBalance: boolean;
  summary: StreakSummary | null;
  items: StreakItem[];
  currentPage: number;
  hasMore: boolean;
}

export interface StreakCollectScreen {
  title: string | null;
  subTitle: string | null;
  streakCaption: string | null;
  ctaLabel: string | null;
  autoDismissDelay: number | null;
}

export interface StreakClaimResult {
  coinsCredited: number;
  streakCount: number;
  /** Null when there was nothing to claim. */
  collectScreen: StreakCollectScreen | null;
  /**
   * Null means that the reply had no summary, not that the streak is zero.
   */
  summary: StreakSummary | null;
}

export interface StreakRemindResult {
  toastMessage: string | null;
  isReminderSet: boolean;
}

export function mapStatusPage(reply: StreakStatusWire, page: number): StreakStatusPage {
  // Without this block the page is empty, keeps the number that was asked for and ends the paging,
  // since `hasMore` becomes false.
  const days = reply.streak_days_data;
  return {
    eligible: reply.eligible !== false,
    headerLabel: reply.header_label ?? null,
    showCoinBalance: reply.show_coin_balance ?? true,
    summary: mapSummary(reply.streak_data_doc),
    items: days?.items.map((item, index) => mapItem(item, page, index)) ?? [],
    currentPage: days?.page?.current_page ?? page,
    hasMore: days?.page?.has_more ?? false,
  };
}

/**
 * A missing or malformed collect screen arrives as null, while the coins and the count are numbers
 * in either case.
 */
export function mapClaimResult(reply: StreakClaimWire): StreakClaimResult {
  return {
    coinsCredited: reply.n_coins_credited,
    streakCount: reply.streak_count,
    collectScreen: reply.collect_screen ? mapCollectScreen(reply.collect_screen) : null,
    summary: mapSummary(reply.streak_data_doc),
  };
}

/**
 * Without a word from the server, a successful reply counts as a reminder that is set; only an
 * explicit false says otherwise.
 */
export function mapRemindResult(reply: StreakRemindWire): StreakRemindResult {
  return {
    toastMessage: reply.toast_message ?? null,
    isReminderSet: reply.is_reminder_set ?? true,
  };
}

/**
 * The two labels have words of the app's own for null. A label sent as an empty string stays
 * empty.
 */
export function mapSummary(doc: StreakDataDocWire | undefined): StreakSummary | null {
  if (!doc) return null;
  return {
    claimableCoins: doc.claimable_coins,
    claimableCoinsLabel: doc.claimable_coins_label ?? 'Waiting for you today',
    streakLabel: doc.streak_label ?? 'Day Streak',
    streakCount: doc.streak_count,
    cta: doc.cta ? mapCta(doc.cta) : null,
  };
}

/**
 * The action is a known one by now, because the schema turns an unknown action into 'toast'.
 */
function mapCta(cta: StreakCtaWire): StreakCta {
  return {
    label: cta.label,
    action: cta.action,
    link: cta.link ?? null,
    openExternal: cta.open_external === true,
    toastMessage: cta.toast_message ?? null,
  };
}

function mapItem(
  item: StreakDayRowWire | StreakPreviewCardWire,
  page: number,
  index: number,
): StreakItem {
  // Must come first: a day with an unknown status has the type of a preview card but belongs with
  // the days.
  if (isStreakDayRowWire(item)) return mapDay(item);
  // Page and index keep the id unique where two cards name the same day: the fifth item of page 2
  // for day 7 gets `preview-2-4-7`. A badge with an empty label keeps it; only a missing badge
  // gives 'Day 7'.
  return {
    kind: 'preview',
    id: `preview-${page}-${index}-${item.day}`,
    day: item.day,
    dayLabel: item.badge?.label ?? `Day ${item.day}`,
    badgeBgColor: item.badge?.bg_color ?? null,
    badgeTextColor: item.badge?.text_color ?? null,
    headline: item.title,
    rules: item.items.map(({ label }) => label),
  };
}

/**
 * The id rests on the day number alone, so a day keeps it on whichever page it arrives.
 */
function mapDay({ day, coins, status, title, sub_title }: StreakDayRowWire): StreakDayItem {
  const id = `day-${day}`;
  // Coins and subtitle are checked again here, since a day that passed as a preview card brings
  // them in any type. An object as subtitle becomes null, and as coins 0.
  const subtitle = typeof sub_title === 'string' ? sub_title : null;
  return {
    kind: 'day',
    id,
    reward: { id, day, coins: typeof coins === 'number' ? coins : 0 },
    state: dayState(status, subtitle),
    title,
    subtitle,
  };
}

/**
 * Any status other than claimed or unlocked is treated as locked, so a new status from the server
 * shows as a day that cannot be claimed yet.
 */
function dayState(status: string, subtitle: string | null): StreakDayState {
  if (status === 'claimed') return 'claimed';
  if (status === 'unlocked') return 'earned';
  // Among locked days the subtitle marks today's: 'Soon' gives `todayLocked`, while null or an
  // empty text gives `upcoming`.
  return subtitle ? 'todayLocked' : 'upcoming';
}

/**
 * Null is passed on rather than replaced, because the overlay has its own words for it and must
 * tell it from an empty text.
 */
function mapCollectScreen(screen: StreakCollectScreenWire): StreakCollectScreen {
  return {
    title: screen.title ?? null,
    subTitle: screen.sub_title ?? null,
    streakCaption: screen.streak_caption ?? null,
    ctaLabel: screen.cta_label ?? null,
    autoDismissDelay: screen.auto_dismiss_delay ?? null,
  };
}
