import { preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { parseRecord } from '@/values/records';
import { readWelcome, type WelcomePopupData } from './welcomeFormat';

/** The record that onboarding has stored, if it has stored one. */
export function resolveWelcomePopupData(): WelcomePopupData | null {
  const record = parseRecord(getItem(MMKV_KEYS.WELCOME_POPUP_DATA) ?? '');
  return record && readWelcome(record);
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
