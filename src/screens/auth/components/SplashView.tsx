/*
 * Draws the start page, which the user leaves by one button. `SplashView` stacks the moving
 * pictures, a dark gradient and `SplashOverlay` in that order, so that the later ones lie on top.
 * The overlay can also be used alone above other content. It records the view event itself, while
 * the click event is recorded in `SplashView`, so a direct user of the overlay gets only the
 * press.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/controls/Button';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { getTopGradientStyle, styles } from '../styles';
import { AuthLogoSection } from './AuthLogoSection';
import { MovingImageGrid } from './MovingImageGrid';
import { TermsFooter } from './TermsFooter';

/**
 * The overlay reads this at each render. A null subtext leaves its line out altogether, and the
 * cast keeps the type open to a string.
 */
export const SPLASH_VIEW_COPY = {
  cta: 'Get Started',
  tagline: 'Create your own story\n10 Lakh+ Stories Created',
  subtext: null as string | null,
};

interface SplashProps {
  onEnterConversation: () => void;
}

/** For a sign-in that begins with a page of its own, over the moving pictures. */
export function SplashView({ onEnterConversation }: SplashProps) {
  // The top gradient's style is computed from this inset, which differs between devices.
  const { top } = useSafeAreaInsets();
  // The event is recorded first, since the callback may take this page off the screen.
  const enter = () => {
    trackEvent(ANALYTICS_EVENTS.SPLASH_SCREEN_CTA_CLICKED);
    onEnterConversation();
  };

  return (
    <View style={styles.splashContainer}>
      <View style={styles.splashGridContainer}>
        <MovingImageGrid />
      </View>
      <View
        style={[getTopGradientStyle(top), gradientBackground('linear-gradient(#000,#0008,#0000)')]}
      />
      <SplashOverlay onEnterConversation={enter} />
    </View>
  );
}

/** The start page's foreground, for other content beneath. */
export function SplashOverlay({ onEnterConversation }: SplashProps) {
  const { cta, tagline, subtext } = SPLASH_VIEW_COPY;
  // The empty list ties this to mounting, so later renders do not count as further views.
  useEffect(() => trackEvent(ANALYTICS_EVENTS.SPLASH_SCREEN_VIEWED), []);

  return (
    <SafeAreaView style={[styles.splashSafeArea, styles.splashOverlay]}>
      <View style={styles.splashBottomContainer}>
        <AuthLogoSection size="small" />
        <Text style={styles.splashTagline}>{tagline}</Text>
        {subtext && <Text style={styles.splashSubtext}>{subtext}</Text>}
        <Button title={cta.toUpperCase()} onPress={onEnterConversation} style={styles.button} />
        <TermsFooter style={styles.termsTextStatic} />
      </View>
    </SafeAreaView>
  );
}
