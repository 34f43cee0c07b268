import type { headerMetrics } from '@/components/header/headerMetrics';
import { S } from '@/platform/display/scaling';
import {
  BANNER_MIN_TOP_INSET,
  bannerPushMax,
  CARD_RADIUS_RAMP,
  HEADER_MIN_TOP_PAD,
} from './bannerMotion';

export type ChromeLayout = ReturnType<typeof chromeLayout>;

/** Where the header, the tab strip and the banner stand, and how far they travel. */
export function chromeLayout({
  topInset,
  contentTop,
  rowMinHeight,
  rowSlack,
  rowBottom,
}: ReturnType<typeof headerMetrics>) {
  const bannerTopInset = Math.max(topInset, BANNER_MIN_TOP_INSET);
  const pushMax = bannerPushMax(bannerTopInset);
  const minTopPad = Math.min(HEADER_MIN_TOP_PAD, contentTop);
  const headerLiftMax = contentTop - minTopPad;
  const collapseDistance = Math.max(0, rowBottom - contentTop);
  return {
    contentTop,
    rowBottom,
    bannerTopInset,
    pushMax,
    /** The room above the header's row that a banner may take before it moves the row. */
    headerLiftMax,
    collapseDistance,
    headerTopPadding: minTopPad + rowSlack,
    headerHeight: minTopPad + rowSlack + rowMinHeight,
    reserveMax: Math.max(0, pushMax - headerLiftMax),
    backdropMaskRamp: Math.max(1, Math.min(pushMax - collapseDistance, CARD_RADIUS_RAMP)),
    tabStripTop: rowBottom - S(4),
  };
}
