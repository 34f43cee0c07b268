import { isRecord, withoutAbsent } from '@/values/records';
import type { UserConfig } from './userConfigSchema';

/** The streak banner document of the user configuration, with every usable field and no other. */
export interface NormalizedStreakDoc {
  show_banner: boolean;
  type?: 'start' | 'broken' | 'claim';
  title?: string;
  subtitle?: string;
  align?: 'center';
  streak_count?: number;
  /** Messages a day that count the day for the streak. */
  streak_message_threshold?: number;
  /** Present only together with `claim_banner_label`. */
  n_streak_coins_claimable?: number;
  claim_banner_label?: string;
  action?: 'navigate';
  link?: string;
  open_external?: true;
  cta?: { action: 'claim'; label?: string };
  /** The document has a `cta` that cannot be used, which removes the claim button. */
  cta_invalid?: true;
  auto_dismiss_trigger_time?: number;
}

const MAX_COPY_LENGTH = 200;
const DEFAULT_THRESHOLD = 1;

/** Nothing for a value that is no object or does not say whether the banner shows. */
export function normalizeStreakDoc(value: unknown): NormalizedStreakDoc | undefined {
  if (!isRecord(value) || typeof value.show_banner !== 'boolean') return undefined;

  const coins = positiveInteger(value.n_streak_coins_claimable);
  const claimLabel = optionalCopy(value.claim_banner_label);
  const cta = claimAction(value.cta);

  return withoutAbsent({
    show_banner: value.show_banner,
    type: oneOf(value.type, ['start', 'broken', 'claim']),
    title: optionalCopy(value.title),
    subtitle: optionalCopy(value.subtitle),
    align: oneOf(value.align, ['center']),
    streak_count: value.streak_count === 0 ? 0 : positiveInteger(value.streak_count),
    streak_message_threshold: positiveInteger(value.streak_message_threshold),
    ...(coins && claimLabel
      ? { n_streak_coins_claimable: coins, claim_banner_label: claimLabel }
      : {}),
    action: oneOf(value.action, ['navigate']),
    link: optionalCopy(value.link),
    open_external: value.open_external === true ? true : undefined,
    cta,
    cta_invalid: 'cta' in value && !cta ? true : undefined,
    auto_dismiss_trigger_time: positiveNumber(value.auto_dismiss_trigger_time),
  });
}

/** The streak in days; nothing when the user has no streak to show. */
export function resolveStreakCount(config: UserConfig | null | undefined): number | undefined {
  if (isAbsent(config?.streak_doc)) return config?.streak_count;
  const doc = normalizeStreakDoc(config?.streak_doc);
  return doc && (doc.streak_count ?? 0);
}

/** How many messages a day count the day for the streak. */
export function resolveStreakThreshold(config: UserConfig | null | undefined): number {
  const doc = normalizeStreakDoc(config?.streak_doc);
  const threshold = doc
    ? doc.streak_message_threshold
    : positiveInteger(config?.streak_message_threshold);
  return threshold ?? DEFAULT_THRESHOLD;
}

function claimAction(value: unknown): NormalizedStreakDoc['cta'] {
  if (!isRecord(value) || value.action !== 'claim') return undefined;
  return withoutAbsent({ action: 'claim', label: optionalCopy(value.label) });
}

function optionalCopy(value: unknown): string | undefined {
  if (typeof value !== 'string') return undefined;
  return value.trim().slice(0, MAX_COPY_LENGTH) || undefined;
}

function positiveInteger(value: unknown): number | undefined {
  return Number.isSafeInteger(value) ? positiveNumber(value) : undefined;
}

function positiveNumber(value: unknown): number | undefined {
  return typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : undefined;
}

function oneOf<const T extends string>(value: unknown, allowed: readonly T[]): T | undefined {
  return allowed.find((candidate) => candidate === value);
}

function isAbsent(value: unknown): value is null | undefined {
  return value === null || value === undefined;
}
