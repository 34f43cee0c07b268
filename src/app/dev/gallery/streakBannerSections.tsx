/*
 * Draws the home screen's streak banner for a row of sample server documents. Each sample goes
 * through resolveHomeStreakBanner, and the resulting config is handed to StreakBanner with the
 * pending and claimed flags. The texts with double braces are passed on as they are, without being
 * filled in here.
 */
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { bannerPushMax } from '@/screens/home/chrome/bannerMotion';
import { resolveHomeStreakBanner } from '@/screens/home/streaks/banner/offer/resolveOffer';
import { StreakBanner } from '@/screens/home/streaks/banner/view/StreakBanner';
import type { GallerySection } from './section';

export const streakBannerSections: GallerySection[] = [
  { title: 'Streak banners', Content: StreakBanners, staysDark: true },
];

/**
 * Worked out for a top inset of 0, which must agree with the topInset that Sample passes to the
 * banner.
 */
const PUSH = bannerPushMax(0);
const CLAIM = {
  type: 'claim',
  streak_count: 3,
  n_streak_coins_claimable: 75,
  claim_banner_label: '{{coin}} +75 Coins waiting',
};
/**
 * Spread after CLAIM, it adds a title and a subtitle and leaves claim_banner_label as it was.
 */
const LONG_COPY = {
  title: 'A title from the server that is much too long for one line {{arrow}}',
  subtitle: 'Take 75 {{coin}} today, and 100 {{coin}} more tomorrow',
};

function StreakBanners() {
  return (
    <View>
      <Sample doc={{ type: 'start' }} />
      <Sample doc={{ type: 'broken' }} />
      <Sample doc={CLAIM} />
      <Sample doc={CLAIM} pending />
      <Sample doc={CLAIM} claimed />
      <Sample doc={{ ...CLAIM, ...LONG_COPY }} />
      <Sample doc={{ type: 'start', ...LONG_COPY }} />
    </View>
  );
}

interface SampleProps {
  doc: object;
  pending?: boolean;
  claimed?: boolean;
}

function Sample({ doc, pending = false, claimed = false }: SampleProps) {
  const bannerVisual = useSharedValue(PUSH);
  // The doc is spread last, so a sample could override show_banner.
  const { config } = resolveHomeStreakBanner({ show_banner: true, ...doc }, undefined);

  // The outer box is PUSH high and cuts off the rest, and the inner view starts exactly at its
  // lower edge. A banner is therefore seen only as far as it draws itself above its parent's
  // origin.
  return (
    <View style={{ height: PUSH, marginBottom: 8, overflow: 'hidden' }}>
      <View style={{ top: PUSH }}>
        <StreakBanner
          presentation={{ config, pending, claimed }}
          topInset={0}
          motion={{ bannerVisual, focused: true }}
          onPress={ignore}
          onClaim={ignore}
          onDismiss={ignore}
        />
      </View>
    </View>
  );
}

function ignore() {}
