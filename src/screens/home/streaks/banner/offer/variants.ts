/*
 * Holds the fixed look and default copy of the banner variants, with the types that describe them.
 * The record is keyed by the drawn variants, so a new one does not compile until it has an entry;
 * 'none' has no entry. The offer code spreads an entry and lays other copy over it, so the texts
 * here are what remains when nothing replaces them.
 */
import { palette } from '@/theme/palette';
import type { CopyRun } from './bannerCopy';

export type DrawnVariant = 'nudge' | 'claim' | 'broken';
export type StreakBannerVariant = DrawnVariant | 'none';

/** In fractions of the banner's box. */
interface GradientPoint {
  x: number;
  y: number;
}

/** How a banner looks, and what it says. */
export interface StreakBannerVariantConfig {
  gradient: readonly [string, string];
  gradientStart?: GradientPoint;
  gradientEnd?: GradientPoint;
  /** Without one, a coin leads. */
  leadingIcon?: 'flame' | 'brokenCoin';
  /**
   * Without it the icon stands before both lines instead of inside the title's.
   */
  leadingIconPlacement?: 'title';
  alignment?: 'center' | 'left';
  copyEmphasis?: 'prominent';
  title: string;
  /** Drawn in place of the plain text, which screen readers still get. */
  titleRuns?: readonly CopyRun[];
  titleColor?: string;
  subtitle: string;
  subtitleRuns?: readonly CopyRun[];
  subtitleColor: string;
  subtitleCoin: boolean;
  /** Without one there is no claim button. */
  claimLabel?: string;
  successLabel?: string;
  decoration?: 'seigaiha' | 'lattice';
  decorationPaint?: string;
}

export const GRADIENT_START_DEFAULT = { x: 0, y: 0 };
export const GRADIENT_END_DEFAULT = { x: 1, y: 1 };

/**
 * Spread into an entry, this runs the gradient from top to bottom, where the two defaults above
 * run from corner to corner.
 */
const DOWNWARDS = { gradientStart: { x: 0, y: 0 }, gradientEnd: { x: 0, y: 1 } };

export const STREAK_BANNER_CONFIG: Record<DrawnVariant, StreakBannerVariantConfig> = {
  nudge: {
    ...DOWNWARDS,
    gradient: ['#574217', '#2E240C'],
    leadingIcon: 'flame',
    leadingIconPlacement: 'title',
    alignment: 'center',
    copyEmphasis: 'prominent',
    ...titleWithArrow('Start your streak today'),
    titleColor: palette.warning[200],
    subtitle: 'Earn upto 3500+ coins',
    subtitleColor: '#BCA478',
    subtitleCoin: false,
    decoration: 'lattice',
  },
  claim: {
    ...DOWNWARDS,
    gradient: ['#024E2E', '#00301B'],
    leadingIcon: 'flame',
    title: 'Day 7 Reward is ready',
    subtitle: '+300 Coins waiting',
    subtitleColor: '#FFD27A',
    subtitleCoin: true,
    claimLabel: 'Claim',
    successLabel: '✓ +300 added',
    decoration: 'seigaiha',
  },
  broken: {
    ...DOWNWARDS,
    gradient: ['#4E0202', '#300000'],
    leadingIcon: 'brokenCoin',
    copyEmphasis: 'prominent',
    ...titleWithArrow('Start again from day 1'),
    subtitle: 'You missed all your streaks',
    subtitleColor: '#FF8A8E',
    subtitleCoin: false,
    decoration: 'seigaiha',
    decorationPaint: '#FF8A8E',
  },
};

/**
 * Builds both fields from one string, so the spoken and the drawn title agree. Being a hoisted
 * declaration, it can be called by the record above while the module loads. Whoever overrides
 * `title` must override `titleRuns` too, or the old words stay on the screen.
 */
function titleWithArrow(title: string): { title: string; titleRuns: CopyRun[] } {
  return { title, titleRuns: [{ kind: 'text', value: title }, { kind: 'arrow' }] };
}
