import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';

/** A page's place beside the one on screen. All but the distant ones hold a player. */
export type WindowState = 'active' | 'next' | 'previous' | 'distant';

const VISIBLE_SHARE = 0.6;

export function windowStateOf(index: number, activeIndex: number, tier: DeviceTier): WindowState {
  const distance = index - activeIndex;
  if (distance === 0) return 'active';
  if (distance === -1) return 'previous';
  return distance > 0 && distance <= TIER_CONFIGS[tier].maxPreloadCount ? 'next' : 'distant';
}

/** The page of which enough is on screen; null about half-way between two. */
export function visiblePageAt(offset: number, pageHeight: number): number | null {
  const place = Math.max(0, offset / pageHeight);
  const nearest = Math.round(place);
  return 1 - Math.abs(place - nearest) >= VISIBLE_SHARE ? nearest : null;
}

/** A phone's list that is let go exactly on a page has no momentum whose end it could report. */
export function isOnPage(offset: number, pageHeight: number): boolean {
  return Math.abs(offset - Math.round(offset / pageHeight) * pageHeight) < 1;
}
