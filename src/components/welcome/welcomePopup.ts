import { preloadOptimizedImages } from '@/components/images/OptimizedImage';

/** What greets a new user on the home screen, as the server sent it. */
export interface WelcomePopupData {
  /** "coins_v1" has a layout of its own. */
  type?: string;
  images?: unknown;
  cards?: unknown;
  logo_url?: unknown;
  badge_url?: unknown;
}

export const isCoinsV1Welcome = ({ type }: WelcomePopupData): boolean => type === 'coins_v1';

/** Loads the pictures ahead, so that the greeting appears whole. */
export function preloadWelcomeImages(data: WelcomePopupData | null): void {
  if (!data) return;
  const extras = isCoinsV1Welcome(data)
    ? [data.logo_url, data.badge_url]
    : listOf(data.cards).map((card) => Object(card).icon_url);
  const urls = [...listOf(data.images), ...extras].filter(isFilledText);
  preloadOptimizedImages([...new Set(urls)]);
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const isFilledText = (value: unknown): value is string => typeof value === 'string' && value !== '';
