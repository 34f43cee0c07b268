/*
 * Chooses between two carousels by variant and number of items, and gives either the same measured
 * layout, focus state and timing. Nothing is drawn for an empty section.
 */
import { useIsFocused } from '@react-navigation/native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import type { WidgetProps } from '@/screens/home/widgets/widgetProps';
import { carouselLayoutOf } from './carouselLayout';
import { DefaultFeatureCarousel } from './DefaultFeatureCarousel';
import { FullBannerCarousel } from './FullBannerCarousel';

interface HorizontalFeatureGridWidgetProps extends Pick<WidgetProps, 'data' | 'onItemPress'> {
  variant?: string | null;
  /** Its tab is the selected one. */
  isActive?: boolean;
  autoPlayInterval?: number;
}

/** A section of large posters, in the carousel that its variant asks for. */
export function HorizontalFeatureGridWidget({
  data,
  onItemPress,
  variant = 'default',
  isActive = true,
  autoPlayInterval = 4000,
}: HorizontalFeatureGridWidgetProps) {
  const layout = carouselLayoutOf(variant, useColumnWidth());
  const isFocused = useIsFocused();
  const carousel = { data, layout, isActive, isFocused, autoPlayInterval, onItemPress };

  // Stays below the hooks, because React needs them called in the same order on every render, also
  // when the data becomes empty.
  if (data.length === 0) return null;
  // A single item has no neighbour to turn to, so it goes to the default carousel, still with the
  // width of the full layout.
  if (variant === 'full' && data.length > 1) return <FullBannerCarousel {...carousel} />;
  return <DefaultFeatureCarousel {...carousel} parallax={variant === 'parallax'} />;
}
