/*
 * Places the home screen's header, tab strip, tabs and status bar backdrop, and moves them on the
 * UI thread. Each box gets the same chrome object and reads the banner's push from it; the header
 * and the strip also follow the shared collapse progress. In the collapsible mode these two lie
 * over the scenes and move by themselves, whereas otherwise the tabs are pushed along with the
 * header. The strip reports its height through a callback, so that its owner can leave room for
 * it.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { MOVING_LAYER } from '@/components/motion/ownLayer';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { keepAim } from '@/platform/input/keepAim';
import { theme } from '@/theme/theme';
import { clamp } from '@/values/clamp';
import { type BannerMotion, CARD_RADIUS, CARD_RADIUS_RAMP } from './bannerMotion';
import type { ChromeLayout } from './chromeLayout';
import { resyncTerm } from './chromeResync';
import { clampLift } from './sceneBannerReserve';

export interface Chrome {
  /** The header and the tab strip lie over the scenes and give way to scrolling. */
  isCollapsible: boolean;
  layout: ChromeLayout;
  banner: BannerMotion;
}

interface BoxProps {
  chrome: Chrome;
  children: ReactNode;
}

/** Hides the header where it slides under the status bar, unless the banner is there. */
export function StatusBarBackdrop({ chrome: { layout, banner } }: { chrome: Chrome }) {
  const { bannerPush, resync } = banner;
  const { backdropMaskRamp } = layout;
  // Fully opaque without a push and gone once the push reaches the ramp; half the ramp gives an
  // opacity of 0.5. Reading resync makes the style run again when that value changes, even if the
  // push stands still.
  const fading = useAnimatedStyle(() => ({
    opacity: 1 - clamp(bannerPush.get() / backdropMaskRamp, 0, 1) + resyncTerm(resync.get()),
  }));
  return (
    <Animated.View style={[styles.over, styles.backdrop, { height: layout.contentTop }, fading]} />
  );
}

export function HeaderBox({ chrome: { isCollapsible, layout, banner }, children }: BoxProps) {
  const { chromeProgress, revealChrome } = useTabBarVisibility();
  const { bannerPush, resync } = banner;
  const { collapseDistance, headerLiftMax } = layout;
  const moving = useAnimatedStyle(() => {
    const push = bannerPush.get();
    // The tab strip subtracts the same lift from the same push and collapse. The header's offset
    // therefore differs from the strip's by the constant headerLiftMax, and no gap opens between
    // them while they move. Change both formulas together.
    const headerDrop = isCollapsible ? headerLiftMax - clampLift(push, headerLiftMax) : 0;
    // The progress is clamped first, so a spring that runs past 0 or 1 can't carry the header
    // beyond its travel. At 0.5 and a distance of 100 it stands 50 higher.
    const collapse = clamp(chromeProgress.get(), 0, 1) * collapseDistance;
    const radius = CARD_RADIUS * clamp(push / CARD_RADIUS_RAMP, 0, 1);
    return {
      transform: [{ translateY: push - collapse + headerDrop + resyncTerm(resync.get()) }],
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
    };
  });
  return (
    <Animated.View
      testID="home_header"
      onFocus={revealChrome}
      pointerEvents="box-none"
      style={[
        styles.header,
        isCollapsible ? styles.over : [styles.inFlow, { height: layout.rowBottom }],
        (isCollapsible || banner.rendered) && styles.card,
        moving,
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** Holds the tab strip over the scenes, under the header. */
export function TabStripOverlay({
  chrome: { layout, banner },
  onHeight,
  children,
}: BoxProps & { onHeight: (height: number) => void }) {
  const { chromeProgress } = useTabBarVisibility();
  const { bannerPush, resync } = banner;
  const { collapseDistance, headerLiftMax } = layout;
  const moving = useAnimatedStyle(() => {
    const push = bannerPush.get();
    const collapse = clamp(chromeProgress.get(), 0, 1) * collapseDistance;
    const translateY = push - collapse - clampLift(push, headerLiftMax) + resyncTerm(resync.get());
    return { transform: [{ translateY }] };
  });

  // `onLayout` comes after the first frame, in which the feed would start under the strip.
  const stripRef = useRef<View>(null);
  const isBannerComing = banner.rendered;
  // The result of keepAim is handed to React as the effect's cleanup, so it runs when the banner
  // is no longer rendered or the strip unmounts.
  useLayoutEffect(() => (isBannerComing ? keepAim(stripRef.current) : undefined), [isBannerComing]);
  // Measures before the first paint; `onLayout` below reports later changes of size. A height of 0
  // means not laid out yet and is held back. The effect depends on the callback, so a new function
  // on each render would measure each time.
  useLayoutEffect(() => {
    const height = Math.round(stripRef.current?.getBoundingClientRect().height ?? 0);
    if (height > 0) onHeight(height);
  }, [onHeight]);

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.over, styles.strip, { top: layout.tabStripTop }, moving]}
    >
      <View
        ref={stripRef}
        onLayout={({ nativeEvent }) =>
          nativeEvent.layout.height > 0 && onHeight(nativeEvent.layout.height)
        }
      >
        {children}
      </View>
    </Animated.View>
  );
}

/** Where the chrome stands still, the banner pushes the tabs down as a whole. */
export function TabBox({ chrome: { isCollapsible, banner }, children }: BoxProps) {
  const { bannerPush, resync } = banner;
  // With a collapsible chrome the header and the strip take the push themselves, and moving their
  // parent too would count it twice if they lie inside it.
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateY: (isCollapsible ? 0 : bannerPush.get()) + resyncTerm(resync.get()) }],
  }));
  return <Animated.View style={[styles.tabs, moving]}>{children}</Animated.View>;
}

const { background } = theme.colors;

/**
 * The stacking order is backdrop 11, header 10, strip 9: the strip slides away beneath the header,
 * and the header beneath the backdrop.
 */
const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  backdrop: { ...MOVING_LAYER, zIndex: 11, pointerEvents: 'none', backgroundColor: background },
  header: { ...MOVING_LAYER, zIndex: 10 },
  // The header is higher than its row, and would take presses from the tabs below it.
  inFlow: { overflow: 'hidden' },
  card: { backgroundColor: background, borderCurve: 'continuous' },
  strip: { ...MOVING_LAYER, zIndex: 9, backgroundColor: background },
  tabs: { flex: 1 },
});
