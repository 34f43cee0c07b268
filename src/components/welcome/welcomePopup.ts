import * as v from 'valibot';
import { preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { listOf, orMissing } from '@/values/lenient';
import { parseRecord } from '@/values/records';

const text = orMissing(v.string());

const welcomeSchema = v.object({
  /** "coins_v1" has a layout of its own. */
  type: text,
  title: text,
  description: text,
  /** A faulty entry keeps its place, since each place has a size of its own. */
  images: orMissing(v.array(text)),
  cards: orMissing(listOf(v.object({ icon_url: text, title: text, subtitle: text }))),
  logo_url: text,
  badge_url: text,
  header_label: text,
  cta_label: text,
});

/** What greets a new user on the home screen. */
export type WelcomePopupData = v.InferOutput<typeof welcomeSchema>;

/** The record that onboarding has stored, if it has stored one. */
export function resolveWelcomePopupData(): WelcomePopupData | null {
  const record = parseRecord(getItem(MMKV_KEYS.WELCOME_POPUP_DATA) ?? '');
  return record && v.parse(welcomeSchema, record);
}

export const isCoinsV1Welcome = ({ type }: WelcomePopupData): boolean => type === 'coins_v1';

/** Loads the pictures ahead, so that the greeting appears whole. */
export function preloadWelcomeImages(data: WelcomePopupData | null): void {
  if (!data) return;
  const extras = isCoinsV1Welcome(data)
    ? [data.logo_url, data.badge_url]
    : (data.cards ?? []).map((card) => card.icon_url);
  const urls = [...(data.images ?? []), ...extras].flatMap((url) => url || []);
  preloadOptimizedImages([...new Set(urls)]);
}
