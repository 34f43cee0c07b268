import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { type CarouselCommands, carouselKeys } from '@/components/carousel/carouselKeys';
import { hasFocusRing } from '@/components/dialogs/focus';
import { preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { ownsSidewaysDrag } from '@/components/scrolling/ownsSidewaysDrag';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import type { FeatureCarouselLayout } from './carouselLayout';

interface CarouselFrameProps extends ViewProps, CarouselCommands {
  data: readonly HomeItem[];
  layout: FeatureCarouselLayout;
  gesture: PanGesture;
  /** Told when the keyboard's focus comes to the card in the centre, and when it leaves. */
  onHold: (isHeld: boolean) => void;
  children: ReactNode;
}

/**
 * The window that a carousel's cards slide through, which takes the swipes. They count from the place
 * of the one in the centre, which takes the keys and shows the focus.
 */
export function CarouselFrame({
  data,
  layout: { cardWidth, cardHeight, sidePadding },
  gesture,
  onHold,
  onOpen,
  onStep,
  testID,
  ...view
}: CarouselFrameProps) {
  const frameRef = useRef<View>(null);
  useEffect(() => {
    const pictures = data.flatMap((item) => ('image' in item ? item.image : item.avatar) || []);
    preloadOptimizedImages([...new Set(pictures)]);
  }, [data]);

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View
        ref={frameRef}
        testID={testID}
        collapsable={false}
        {...ownsSidewaysDrag}
        style={styles.frame}
      >
        <View
          {...view}
          onFocus={() => onHold(hasFocusRing(frameRef.current))}
          onBlur={() => onHold(false)}
          {...carouselKeys({ onOpen, onStep })}
          style={[styles.centre, { width: cardWidth, height: cardHeight, marginLeft: sidePadding }]}
        />
      </View>
    </GestureDetector>
  );
}

const FOCUS_RING_ROOM = 6;

const styles = StyleSheet.create({
  frame: {
    marginTop: theme.spacing.md - FOCUS_RING_ROOM,
    marginBottom: -FOCUS_RING_ROOM,
    paddingVertical: FOCUS_RING_ROOM,
    overflow: 'hidden',
  },
  centre: { borderRadius: S(12), outlineOffset: 3 },
});
