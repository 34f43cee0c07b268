/*
 * Shows the outcome of publishing a story: badge, cover card, heading, a sentence with the name
 * and two buttons over a dim backdrop. The visibility parameter picks a variant, which holds the
 * texts, colours, decorations and action names, and useSuccessActions supplies the functions
 * behind those names. The scenery is painted first, then the scrolling content, then the close
 * icon, which therefore stays on top and does not scroll.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { STUDIO_SUCCESS_SAMPLE_BANNER } from '@/config/studioPictures';
import type { ScreenProps } from '@/navigation/routes';
import { forText, S } from '@/platform/display/scaling';
import { StudioTopGlow } from '@/screens/studio/wizard/StudioTopGlow';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { SuccessBadge } from './SuccessBadge';
import { SuccessCtaFooter } from './SuccessCtaFooter';
import { SuccessSpotlight } from './SuccessSpotlight';
import { SuccessStoryCard } from './SuccessStoryCard';
import { studioSuccessVariantFor } from './successVariants';
import { useSuccessActions } from './useSuccessActions';

/**
 * A window of exactly 700 still gets the full-size card.
 */
const COMPACT_BELOW_HEIGHT = 700;
/**
 * In a window 800 high the fade covers the lowest 256.
 */
const FADE_SHARE_OF_HEIGHT = 0.32;

export function StudioPublishSuccessScreen(props: ScreenProps<'StudioPublishSuccess'>) {
  const { name, visibility, bannerUrl } = props.route.params;
  const variant = studioSuccessVariantFor(visibility);
  // An empty string also gives way to the sample, which ?? would let through. The same picture
  // serves the faint backdrop and the card.
  const cover = bannerUrl || STUDIO_SUCCESS_SAMPLE_BANNER;
  const actions = useSuccessActions(props);
  useSpokenTitle(variant.title);
  const height = useWindowHeight();
  // The stack keeps clear of the bottom inset.
  const { top, left, right } = useSafeAreaInsets();

  // The insets are margins of the scroll view and not of the screen, so the backdrop and the glow
  // reach behind the status bar. Each button looks up its handler by the variant's action name,
  // and the share icon depends on that same name, so label, icon and effect are changed together
  // in the variant. An empty name reads as "your story".
  return (
    <View style={styles.screen}>
      <View style={styles.scenery}>
        <OptimizedImage uri={cover} style={styles.backdrop} />
        {variant.showGlow && <SuccessSpotlight />}
        <StudioTopGlow color={variant.topGlowColor} />
        <View style={[styles.fade, { height: height * FADE_SHARE_OF_HEIGHT }]} />
      </View>
      <ScrollView
        style={{ marginTop: top, marginLeft: left, marginRight: right }}
        contentContainerStyle={styles.content}
      >
        <SuccessBadge uri={variant.badge.uri} showSparkles={variant.showSparkles} />
        <View style={styles.card}>
          <SuccessStoryCard
            uri={cover}
            showPrivatePill={variant.showPrivatePill}
            compact={height < COMPACT_BELOW_HEIGHT}
          />
        </View>
        <Text role="heading" style={styles.title}>
          {variant.title}
        </Text>
        <Text style={styles.subtitle}>
          {variant.subtitleLead}
          <Text style={styles.name}>{name || 'your story'}</Text>
          {variant.subtitleTail}
        </Text>
        <SuccessCtaFooter
          primaryLabel={variant.primaryLabel}
          onPrimaryPress={actions[variant.primaryAction]}
          primaryHasShareIcon={variant.primaryAction === 'share'}
          secondaryLabel={variant.secondaryLabel}
          onSecondaryPress={actions[variant.secondaryAction]}
        />
      </ScrollView>
      <CloseIcon
        size={32}
        onPress={actions.profile}
        style={[styles.close, { top: top + spacing.md, right: right + spacing.md }]}
      />
    </View>
  );
}

/**
 * The content needs a definite height, because the card's flexShrink acts only inside a bounded
 * parent; content that grew to fit would leave the card at full size and scroll sooner. Once
 * minHeight exceeds the viewport, scrolling takes over. The card's negative top margin slides it a
 * little way under the badge, and the screen's overflow cuts off scenery that is larger than the
 * window.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  scenery: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.06 },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    ...gradientBackground(
      `linear-gradient(rgba(13, 13, 13, 0), rgba(13, 13, 13, 0.88) 55%, ${palette.neutral[1000]})`,
    ),
  },
  // The card gives way until it is small, so that the buttons stay in sight; a lower window scrolls.
  content: {
    height: '100%',
    minHeight: forText(S(450)),
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
  },
  close: { position: 'absolute' },
  card: { flexShrink: 1, marginTop: -S(15) },
  title: {
    ...typographyTokens.heading1,
    marginTop: spacing.lg,
    color: palette.white,
    textAlign: 'center',
  },
  subtitle: {
    ...typographyTokens.body1,
    maxWidth: S(330),
    marginTop: spacing.sm,
    color: palette.neutral[400],
    textAlign: 'center',
  },
  name: { ...typographyTokens.body1Demi, color: palette.white },
});
