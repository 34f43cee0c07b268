import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { useTimer } from '@/components/lifecycle/useTimer';
import { getAppVersion } from '@/services/api/requestHeaders';
import { palette } from '@/theme/palette';
import { PageLoading } from './PageLoading';
import { PAGE_SCRIPT, readHistoryStep } from './pageHistory';

export interface WebPageHandle {
  /** One page back, or out when there is none. */
  goBack(): void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  url: string;
  title: string;
  useAppUserAgent: boolean;
  /** The page embeds a PDF, which a browser shows in no sandbox. Only for pages of our own choice. */
  showsDocument?: boolean;
  onClose: () => void;
}

/** A page that takes longer to go back has nowhere to go. */
const GO_BACK_TIMEOUT_MS = 450;

export function WebPage({ ref, url, useAppUserAgent, onClose }: WebPageProps) {
  const webView = useRef<WebView>(null);
  const canGoBack = useRef(false);
  /** Steps within one document, which the web view does not report. */
  const depth = useRef(0);
  const closeTimer = useTimer();

  useImperativeHandle(
    ref,
    () => ({
      goBack() {
        if (!canGoBack.current && depth.current === 0) {
          onClose();
          return;
        }
        webView.current?.goBack();
        closeTimer.start(GO_BACK_TIMEOUT_MS, () => {
          canGoBack.current = false;
          depth.current = 0;
          onClose();
        });
      },
    }),
    [onClose, closeTimer],
  );

  return (
    <WebView
      ref={webView}
      source={{ uri: url }}
      applicationNameForUserAgent={useAppUserAgent ? `MireloApp/${getAppVersion()}` : undefined}
      javaScriptEnabled
      domStorageEnabled
      allowsBackForwardNavigationGestures
      injectedJavaScriptBeforeContentLoaded={PAGE_SCRIPT}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        closeTimer.stop();
      }}
      onMessage={({ nativeEvent }) => {
        const step = readHistoryStep(nativeEvent.data);
        if (step === null) return;
        depth.current = Math.max(0, depth.current + step);
        closeTimer.stop();
      }}
      startInLoadingState
      renderLoading={() => <PageLoading />}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.neutral[1000] } });
