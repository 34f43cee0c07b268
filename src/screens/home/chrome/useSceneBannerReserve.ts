import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { bannerSceneOffsets } from './sceneBannerReserve';

export interface BannerReserve {
  /** The chrome collapses, and so lies over the scenes. */
  enabled: boolean;
  mounted: boolean;
  landed: boolean;
  enterPush: SharedValue<number>;
  reserveMax: number;
  liftMax: number;
}

const FILL = { flex: 1 };

/** The styles of the view around a scene: it slides down with the banner, then lays out below it. */
export function useSceneBannerReserve({
  enabled,
  mounted,
  landed,
  enterPush,
  reserveMax,
  liftMax,
}: BannerReserve) {
  const reserve = enabled && mounted && landed ? reserveMax : 0;
  const moving = useAnimatedStyle(() => {
    const { paddingTop, translateY } = bannerSceneOffsets(
      enabled,
      enterPush.get(),
      reserveMax,
      liftMax,
      reserve,
    );
    return { paddingTop, transform: [{ translateY }] };
  });
  // The padding is the animated style's alone: from React it would come a frame before the offset
  // that makes up for it, and the feed would jump.
  return [moving, FILL];
}
