/*
 * Draws an icon for each coin and lets the shared values of the swarm move it, so that a flight
 * needs no React render per frame. Coin positions count from the layer's top left corner, and the
 * ref lets an owner measure where that corner lies.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { OWN_LAYER } from '@/components/motion/ownLayer';
import { S } from '@/platform/display/scaling';
import { type CoinSprite, looksOf } from './coinFlight';

interface CoinFlightLayerProps {
  coins: readonly CoinSprite[];
  layerRef?: Ref<View>;
  coinSize?: number;
}

const COIN_FLIGHT_SIZE = S(24);
const ABOVE_EVERYTHING = 9999;

/** Fills its parent, takes no touches, and draws a swarm. */
export function CoinFlightLayer({
  coins,
  layerRef,
  coinSize = COIN_FLIGHT_SIZE,
}: CoinFlightLayerProps) {
  return (
    <View ref={layerRef} collapsable={false} aria-hidden style={styles.layer}>
      {coins.map((coin, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a swarm never changes.
        <FlyingCoin key={index} coin={coin} size={coinSize} />
      ))}
    </View>
  );
}

function FlyingCoin({ coin, size }: { coin: CoinSprite; size: number }) {
  const motion = useAnimatedStyle(() => {
    const { x, y, scale, opacity } = looksOf(coin);
    // The translations come before the scale, which would otherwise shrink the distances too.
    return { opacity, transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  // Shifting by half the size puts the coin's centre on its point: at a size of 24, x = 300 covers
  // 288 to 312.
  return (
    <Animated.View
      testID="flying-coin"
      style={[styles.coin, { left: -size / 2, top: -size / 2 }, motion]}
    >
      <CoinIcon size={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: ABOVE_EVERYTHING, pointerEvents: 'none' },
  coin: { ...OWN_LAYER, position: 'absolute' },
});
