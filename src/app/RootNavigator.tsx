/*
 * Hosts the navigation container and starts the work that lasts as long as it does: loading the
 * chat list, background flushing, links, push messages and the exit on a double press. Each route
 * change goes through onRouteChange, which reports the screen as drawn where that applies and then
 * tracks the view. A report of being drawn needs both a real screen and a hidden splash, and as
 * either may come last, it is tried on route changes and again when the splash goes.
 */
import { DefaultTheme } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { FEATURE_NAVIGATORS, MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { LinkedNavigationContainer } from '@/navigation/links/LinkedNavigationContainer';
import { navigationRef } from '@/navigation/navigationRef';
import { GestureRoot } from '@/platform/input/gestureViews';
import { nativeSplash, useSplashHidden } from '@/platform/launchScreen/nativeSplash';
import { trackScreenView } from '@/services/analytics/screenViews';
import { useChatListStore } from '@/services/chat/chatListStore';
import { socketClient } from '@/services/socket/socketClient';
import { useTheme } from '@/theme/ThemeProvider';
import { NavigationContent } from './boot/NavigationContent';
import { useBackgroundFlush } from './lifecycle/useBackgroundFlush';
import { useDoublePressExit } from './lifecycle/useDoublePressExit';
import { useDeferredLinks } from './links/deferredLinks';
import { linking } from './links/linkIntake';
import { usePushMessages } from './links/notifications';

/** These two say themselves when their content is drawn. */
const REPORTS_ITSELF: ReadonlySet<string> = new Set([
  ROOT_STACK_SCREENS.AUTH,
  MAIN_TAB_SCREENS.HOME,
]);

/**
 * While one of these is the current route, neither report is made; they follow with the screen
 * inside it.
 */
const HOLDS_SCREENS: ReadonlySet<string> = new Set([
  ROOT_STACK_SCREENS.MAIN,
  FEATURE_NAVIGATORS.PROFILE_STACK,
]);

/** The navigation container, and the process-wide work that belongs to no screen. */
export function RootNavigator() {
  const theme = useNavigationTheme();
  const splashHidden = useSplashHidden();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen may be drawn before the splash goes
  useEffect(reportFullyDrawn, [splashHidden]);
  // The braceless void keeps the promise from being returned, as React would take a returned value
  // for a cleanup function.
  useEffect(() => void useChatListStore.getState().hydrate(), []);
  useBackgroundFlush();
  useDeferredLinks();
  usePushMessages();
  useDoublePressExit();
  // Only the cleanup matters here: the socket is closed when the navigator unmounts.
  useEffect(() => () => socketClient.disconnect(), []);

  return (
    <GestureRoot style={styles.fill}>
      <LinkedNavigationContainer
        linking={linking}
        fallback={<LoadingScreen />}
        theme={theme}
        onReady={onRouteChange}
        onStateChange={onRouteChange}
      >
        <NavigationContent />
      </LinkedNavigationContainer>
    </GestureRoot>
  );
}

function onRouteChange(): void {
  reportFullyDrawn();
  const screen = currentScreen();
  if (screen) trackScreenView(screen);
}

/**
 * Does nothing until all conditions hold. On Message under the splash, the route change stops at
 * isHidden, and the effect on splashHidden calls again and gets through.
 */
function reportFullyDrawn(): void {
  const screen = currentScreen();
  if (!screen || !nativeSplash.isHidden() || REPORTS_ITSELF.has(screen)) return;
  void nativeSplash.markFullyDrawn();
}

/** A route that holds a navigator is no screen: its own first one is about to show. */
function currentScreen(): string | undefined {
  // The ref may be asked before the container has mounted, as the splash effect can run that
  // early; the answer is then undefined.
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  return name && !HOLDS_SCREENS.has(name) ? name : undefined;
}

function useNavigationTheme() {
  const { mode, colors } = useTheme();
  const { background, cardBackground, text, border, primary } = colors;
  // The defaults are spread first, so whatever the app's theme does not name, such as the fonts,
  // keeps the library's value.
  return {
    ...DefaultTheme,
    dark: mode === 'dark',
    colors: { ...DefaultTheme.colors, background, card: cardBackground, text, border, primary },
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
