import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useHeaderMetrics } from '@/components/header/headerMetrics';
import { AnimatedScrollViewWithChildren } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { BotProfileViewModel } from '../data/botProfileViewModel';
import { ProfileHero } from '../sections/ProfileHero';
import { ProfileStickyHeader } from '../sections/ProfileStickyHeader';
import { ProfileTitleTags } from '../sections/ProfileTitleTags';
import { BODY_OVERLAP, CONTROLS_FADE, progressBetween, revealRange } from '../sections/reveal';

interface ProfilePageProps {
  profile: Pick<BotProfileViewModel, 'heroUri' | 'title' | 'tags'>;
  onBack: () => void;
  onShare?: () => void;
  /** The sections under the title. */
  children: ReactNode;
}

/** The scroller pins the hero itself: moved by scroll events it would lag a frame in a browser. */
const PINNED = [0];

/** The button to the chat covers the page's end, where the keyboard's focus must not come to stand. */
const BAR_ROOM = S(110);

/** The hero, the body that slides over it, and the header that comes when it is covered. */
export function ProfilePage({ profile, onBack, onShare, children }: ProfilePageProps) {
  const { heroUri, title, tags } = profile;
  const { topInset, cardHeight } = useHeaderMetrics();
  const { revealStart, revealEnd } = revealRange(cardHeight);

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const controlsOpacity = useDerivedValue(
    () => 1 - progressBetween(scrollY.get(), revealStart, revealStart + CONTROLS_FADE),
  );
  const titleOpacity = useDerivedValue(
    () => 1 - progressBetween(scrollY.get(), revealStart, revealEnd),
  );
  // Unseen at first, so the first picture does not wait for it.
  const hasHeader = useDeferredValue(true, false);

  return (
    <>
      <AnimatedScrollViewWithChildren
        testID="bot_profile"
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={
          { scrollPaddingTop: topInset + cardHeight, scrollPaddingBottom: BAR_ROOM } as ViewStyle
        }
      >
        <View>
          <ProfileHero
            uri={heroUri}
            topInset={topInset}
            controlsOpacity={controlsOpacity}
            onBack={onBack}
            onShare={onShare}
          />
        </View>
        <View style={styles.body}>
          <ProfileTitleTags title={title} tags={tags} titleOpacity={titleOpacity} />
          {children}
        </View>
      </AnimatedScrollViewWithChildren>
      {hasHeader && (
        <ProfileStickyHeader
          title={title}
          scrollY={scrollY}
          revealStart={revealStart}
          revealEnd={revealEnd}
          onBack={onBack}
          onShare={onShare}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: {
    // A pinned child lies at 10.
    zIndex: 11,
    gap: S(12),
    marginTop: -BODY_OVERLAP,
    padding: S(16),
    paddingBottom: BAR_ROOM,
    borderTopLeftRadius: S(24),
    borderTopRightRadius: S(24),
    backgroundColor: palette.neutral[1000],
  },
});
