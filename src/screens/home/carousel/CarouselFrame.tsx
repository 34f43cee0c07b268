import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { type CarouselCommands, carouselKeys } from '@/components/carousel/carouselKeys';
import { preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { ownsSidewaysDrag } from '@/components/scrolling/ownsSidewaysDrag';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';

interface CarouselFrameProps extends ViewProps, CarouselCommands {
  data: readonly HomeItem[];
  height: number;
  gesture: PanGesture;
  children: ReactNode;
}

/** The window that a carousel's cards slide through. It takes the swipes and the keys. */
export function CarouselFrame({
  data,
  height,
  gesture,
  onOpen,
  onStep,
  ...view
}: CarouselFrameProps) {
  useEffect(() => {
    const pictures = data.flatMap((item) => ('image' in item ? item.image : item.avatar) || []);
    preloadOptimizedImages([...new Set(pictures)]);
  }, [data]);

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View
        {...view}
        {...ownsSidewaysDrag}
        {...carouselKeys({ onOpen, onStep })}
        style={[styles.frame, { height }]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: theme.spacing.md, overflow: 'hidden', outlineOffset: 4 },
});
