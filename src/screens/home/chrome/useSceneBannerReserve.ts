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
  return [moving, { flex: 1, paddingTop: reserve }];
}
