import { PixelRatio } from 'react-native';
import { S } from '@/platform/display/scaling';
import { FEATURE_HEIGHT_PER_WIDTH } from '@/screens/home/cards/FeatureCard';

export interface FeatureCarouselLayout {
  cardWidth: number;
  cardHeight: number;
  /** The left edge of the card in the centre. */
  sidePadding: number;
  gap: number;
  /** How far a card moves for one page. */
  stride: number;
}

const roundPx = (length: number) => PixelRatio.roundToNearestPixel(length);

/** Only in the "parallax" variant do the neighbours peek in; otherwise they wait just out of sight. */
export function carouselLayoutOf(
  variant: string | null,
  columnWidth: number,
): FeatureCarouselLayout {
  const isParallax = variant === 'parallax';
  const share = isParallax ? 0.885 : 0.85;
  const cardWidth = roundPx(variant === 'full' ? columnWidth - 2 * S(16) : share * columnWidth);
  const sidePadding = roundPx((columnWidth - cardWidth) / 2);
  const gap = roundPx(isParallax ? 0.028 * columnWidth : sidePadding + 3);
  return {
    cardWidth,
    cardHeight: roundPx(cardWidth * FEATURE_HEIGHT_PER_WIDTH),
    sidePadding,
    gap,
    stride: roundPx(cardWidth + gap),
  };
}
