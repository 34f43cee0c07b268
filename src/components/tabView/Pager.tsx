/*
 * Wraps the native pager view as an animated component, so that `onPageScroll` can be a Reanimated
 * event handler, and lets it fill the space its parent leaves.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import PagerView from 'react-native-pager-view';
import Animated from 'react-native-reanimated';
import type { PagerProps } from './types';

const AnimatedPagerView = Animated.createAnimatedComponent(PagerView);

export function Pager({ pagerRef, ...props }: PagerProps) {
  return (
    <AnimatedPagerView
      ref={pagerRef as RefObject<PagerView | null>}
      style={styles.pager}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
