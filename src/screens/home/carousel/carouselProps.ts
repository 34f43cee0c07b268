import type { CarouselInputs } from '@/components/carousel/useCarousel';
import type { ItemPress } from '@/screens/home/widgets/widgetProps';
import type { HomeItem } from '@/services/home/homeFormat';
import type { FeatureCarouselLayout } from './carouselLayout';

export interface CarouselProps extends Omit<CarouselInputs, 'dataLength' | 'stride'> {
  data: readonly HomeItem[];
  layout: FeatureCarouselLayout;
  onItemPress?: ItemPress;
}

/** What a `FeatureCard` shows of an item. Only an entry that wraps a bot has pills and a frame. */
export function featureOf(item: HomeItem) {
  if (!('bot' in item)) return { imageUri: item.avatar, title: item.name };
  const { pills, frame } = item;
  return { imageUri: item.image || item.avatar, title: item.title || item.name, pills, frame };
}
