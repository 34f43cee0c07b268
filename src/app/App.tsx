/*
 * Puts together the root of the component tree: App starts the process-wide hooks and chooses what
 * to draw, and Providers wraps that choice in the contexts it relies on. In development a gallery
 * address swaps the whole app for the gallery; otherwise the navigator is drawn inside an error
 * boundary. The sign-in error dialog, the alerts and the toasts are siblings of the navigator,
 * mounted after the first frame so that they add nothing to it.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { SystemAlertHost } from '@/components/dialogs/SystemAlertHost';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FailedScreen } from '@/components/errors/FailedScreen';
import { OverlayBoundary } from '@/components/errors/OverlayBoundary';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { lazyView } from '@/components/loader/lazyView';
import { SystemToastHost } from '@/components/toast/SystemToastHost';
import { KeyboardProvider } from '@/platform/input/keyboardViews';
import { touchInteractionProps } from '@/platform/lifecycle/afterInteractions';
import { queryClient } from '@/services/queryClient';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { AuthErrorHandler } from './account/AuthErrorHandler';
import { isGalleryAddress } from './dev/galleryAddress';
import { useNetworkStatus } from './lifecycle/networkReturn';
import { useStartUp } from './lifecycle/startUp';
import { RootNavigator } from './RootNavigator';

/**
 * Outside development this is null, so the check for it in App is false before the address is even
 * looked at.
 */
const Gallery = __DEV__ ? lazyView(async () => (await import('./dev/Gallery')).Gallery) : null;

const DevToolsLauncher = __DEV__
  ? lazyView(async () => (await import('./dev/DevToolsLauncher')).DevToolsLauncher)
  : null;

/** A browser tells its insets only to a view that is there; the app does not wait for them. */
const INITIAL_METRICS = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/**
 * Both hooks come before the choice below, so they run for the gallery too.
 */
export function App() {
  useNetworkStatus();
  useStartUp();

  // The boundary surrounds the navigator alone: when a screen throws while rendering, the fallback
  // takes its place and the overlays beside it stay mounted. The alert and toast hosts sit outside
  // the condition because the gallery needs them as well.
  return (
    <Providers>
      {Gallery && isGalleryAddress() ? (
        <Gallery />
      ) : (
        <>
          <ErrorBoundary name="App" fallback={(retry) => <FailedScreen onRetry={retry} />}>
            <RootNavigator />
          </ErrorBoundary>
          <AfterFirstFrame>
            {() => (
              <OverlayBoundary name="AuthError">
                <AuthErrorHandler />
              </OverlayBoundary>
            )}
          </AfterFirstFrame>
          {DevToolsLauncher && <DevToolsLauncher />}
        </>
      )}
      <AfterFirstFrame>
        {() => (
          <>
            <SystemAlertHost />
            <SystemToastHost />
          </>
        )}
      </AfterFirstFrame>
    </Providers>
  );
}

/**
 * A provider can read only the contexts outside it, so the nesting order matters when one is
 * moved. The innermost view fills the window and carries the touch props for everything drawn in
 * it.
 */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
          <QueryClientProvider client={queryClient}>
            <View style={styles.fill} {...touchInteractionProps}>
              {children}
            </View>
          </QueryClientProvider>
        </SafeAreaProvider>
      </ThemeProvider>
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
