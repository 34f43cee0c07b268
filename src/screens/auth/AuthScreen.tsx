/*
 * Draws the signed-out screen from the state that useAuthScreen returns and makes no sign-in
 * decisions itself. The scroll area holds either the entry step or the code step, and the sheet of
 * login methods lies beside it as a layer of its own. The layout object selects the variant of the
 * entry step, while forms and buttons receive their values and handlers as spread props.
 */
import { useRef } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { KeyboardAvoidingView } from '@/platform/input/keyboardViews';
import { getBadgeLabel, getGridVariant } from './authLayout';
import { AuthLogoSection } from './components/AuthLogoSection';
import { LoginMethodsModal } from './components/LoginMethodsModal';
import { MovingImageGrid } from './components/MovingImageGrid';
import { OTPInputForm } from './components/OTPInputForm';
import { PhoneInputForm } from './components/PhoneInputForm';
import { PrimarySocialLogin } from './components/PrimarySocialLogin';
import { SocialLoginButtons } from './components/SocialLoginButtons';
import { TermsFooter } from './components/TermsFooter';
import { useSplashScreen } from './controllers/useSplashScreen';
import { getTopGradientStyle, styles } from './styles';
import { type AuthScreenState, useAuthScreen } from './useAuthScreen';

/**
 * Built once at module level, as it depends on no state. The black fades from 0.9 at the top
 * through 0.5 at 40% to nothing at the bottom.
 */
const TOP_SHADE = gradientBackground(
  'linear-gradient(rgba(0,0,0,0.9),rgba(0,0,0,0.5) 40%,rgba(0,0,0,0))',
);

/** Everything that a signed-out user sees. */
export function AuthScreen() {
  // Called once here and handed down whole, so that the background and the entry step share one
  // state. A second call of the hook would create a separate one.
  const screen = useAuthScreen();
  // An open code step replaces the entry step and unmounts the background. A visible sheet leaves
  // the content mounted but hides it from screen readers.
  const { layout, codeStep, sheet, social } = screen;
  const { animatedAuthStyle } = useSplashScreen();
  const scrollRef = useRef<ScrollView>(null);

  return (
    <View
      testID={screen.isFullyDrawn ? 'benchmark_auth_ready' : undefined}
      style={styles.rootContainer}
    >
      {!codeStep.isOpen && <Background screen={screen} />}
      <View aria-hidden={sheet.visible} style={[styles.flexOne, animatedAuthStyle]}>
        <SafeAreaView edges={['top', 'bottom']} style={styles.container}>
          <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
          <KeyboardAvoidingView style={styles.keyboardView}>
            <ScrollView
              ref={scrollRef}
              // The keyboard may leave room for the logo or for the buttons, not for both.
              onLayout={() => scrollRef.current?.scrollToEnd({ animated: false })}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.scrollContentFlush}
            >
              {codeStep.isOpen ? (
                <OTPInputForm {...codeStep.form} />
              ) : (
                <EntryStep screen={screen} />
              )}
              <View style={styles.footer}>
                <TermsFooter style={styles.termsTextStatic} />
              </View>
            </ScrollView>
          </KeyboardAvoidingView>
        </SafeAreaView>
      </View>
      <AfterFirstFrame>
        {() => <LoginMethodsModal {...sheet} {...social} methods={layout.sheetMethods} />}
      </AfterFirstFrame>
    </View>
  );
}

function Background({ screen }: { screen: AuthScreenState }) {
  const { top } = useSafeAreaInsets();
  // Doubles as the key of the grid, so a change of variant mounts a new grid instead of
  // rearranging the old one.
  const variant = getGridVariant(screen.layout);
  return (
    <>
      <Animated.View
        style={[
          variant === 'classic' ? styles.gridContainer : styles.gridContainerFullBleed,
          screen.gridStyle,
        ]}
      >
        <MovingImageGrid key={variant} variant={variant} />
      </Animated.View>
      <View style={[getTopGradientStyle(top), TOP_SHADE]} />
    </>
  );
}

/**
 * Draws the logo twice: once in the flow of the form, inside the view that contentStyle animates,
 * and once in a layer outside it that glideStyle moves by itself. The second is hidden from screen
 * readers, which would otherwise meet the logo twice.
 */
function EntryStep({ screen }: { screen: AuthScreenState }) {
  const { layout, contentStyle, logo, phoneForm, primary, social } = screen;
  // The mode decides about the phone form, primaryStyle about the social buttons. "filled" gives
  // one large button for primaryMethod; "list" puts that method first and the sheet's methods
  // after it, so one primary and two sheet methods make three buttons.
  const { mode, primaryStyle, primaryMethod, sheetMethods } = layout;
  const badgeLabel = getBadgeLabel(layout);
  // Decides the spacing as well: a filled layout has its spacer above the logo, the others have
  // theirs below it.
  const isFilled = primaryStyle === 'filled';

  return (
    <>
      <View style={styles.authTopSpace} />
      <Animated.View ref={logo.containerRef} style={styles.authContent}>
        <Animated.View style={[styles.authContentFade, contentStyle]}>
          {isFilled && <View style={styles.primarySocialSpacer} />}
          <Animated.View
            ref={logo.inFlowRef}
            style={[isFilled && styles.primarySocialLogo, logo.inFlowStyle]}
          >
            <AuthLogoSection size="small" />
          </Animated.View>
          {!isFilled && <View style={styles.backButtonSpacer} />}
          {mode === 'phone' && <PhoneInputForm {...phoneForm} badgeLabel={badgeLabel} />}
          {isFilled && primaryMethod && (
            <PrimarySocialLogin {...primary} method={primaryMethod} badgeLabel={badgeLabel} />
          )}
          {primaryStyle === 'list' && primaryMethod && (
            <SocialLoginButtons {...social} methods={[primaryMethod, ...sheetMethods]} />
          )}
        </Animated.View>
        <Animated.View aria-hidden style={[styles.authLogoGlide, logo.glideStyle]}>
          <AfterFirstFrame>
            <AuthLogoSection size="small" />
          </AfterFirstFrame>
        </Animated.View>
      </Animated.View>
    </>
  );
}
