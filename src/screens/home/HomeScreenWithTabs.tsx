/*
 * Lays out the Home tab from the state that useHomeScreen gathers, choosing between a skeleton, an
 * error, an empty notice and the full screen. In the full screen the header, status bar backdrop
 * and tabs share one chrome object, so that they can move together. The banner, the flying coins,
 * the prompts and the web view are siblings of the tabs, not part of them.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { CoinFlightLayer } from '@/components/coinFlight/CoinFlightLayer';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { ErrorOfflineState } from '@/components/errors/ErrorOfflineState';
import { Header } from '@/components/header/ScreenHeader';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { HomeSkeleton } from '@/components/skeletons/HomeSkeleton';
import { WebViewModal } from '@/components/webView/WebViewModal';
import { resolveStreakCount } from '@/services/userConfig/streakDoc';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { theme } from '@/theme/theme';
import { type Chrome, HeaderBox, StatusBarBackdrop, TabBox } from './chrome/chromeBoxes';
import { HomeModals } from './prompts/HomeModals';
import type { HomeRouting } from './routing/useHomeRouting';
import { EmptyScene } from './scene/sceneStates';
import { HomeTabs } from './topTabs/HomeTabs';
import { useHomeScreen } from './useHomeScreen';

/**
 * One element shared by the branches below; as it is the same object in each render, React can
 * skip it.
 */
const STATUS_BAR = <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />;
const BARE_HEADER = <Header showLogo showBorder={false} />;

/** The Home tab: the server's top tabs under the app's header. */
export function HomeScreenWithTabs() {
  const { isFirstLoad, failure, isFullyDrawn, chrome, streak, routing, selectTab, tabs } =
    useHomeScreen();
  const { BannerView, banner, topInset } = streak;

  // The order of the checks matters: with no routes yet during the first load, the check for empty
  // tabs would otherwise show its notice in place of the skeleton.
  if (isFirstLoad) {
    // The strip takes the height of the real header row, so the skeleton starts where the layout
    // says the row ends.
    return (
      <View style={styles.screen}>
        {STATUS_BAR}
        <View style={[styles.headerStrip, { height: chrome.layout.rowBottom }]}>{BARE_HEADER}</View>
        <HomeSkeleton />
      </View>
    );
  }
  if (failure) {
    const { isOffline, message, retry } = failure;
    return <ErrorOfflineState isOffline={isOffline} errorMessage={message} onRetry={retry} />;
  }
  // Reached only when loading has ended without a failure, so an empty list here is the server's
  // answer and no error.
  if (tabs.routes.length === 0) {
    return (
      <View style={styles.screen}>
        {STATUS_BAR}
        {BARE_HEADER}
        <EmptyScene message="No tabs available" />
      </View>
    );
  }

  // The test id appears only once the screen is fully drawn, so a benchmark can wait for it. Later
  // siblings are painted over earlier ones unless a zIndex says otherwise. The prompts have their
  // own error boundary, so that an error while they render does not take the tabs down. A null
  // webViewUrl means closed; the blank page merely fills the url in the meantime.
  return (
    <View style={styles.screen} testID={isFullyDrawn ? 'benchmark_home_ready' : undefined}>
      {STATUS_BAR}
      {chrome.isCollapsible && <StatusBarBackdrop chrome={chrome} />}
      <HeaderBox chrome={chrome}>
        <HomeHeader chrome={chrome} {...routing.headerPresses} />
      </HeaderBox>
      {BannerView && banner.rendered && !banner.navigationHidden && (
        <BannerView
          presentation={banner.presentation}
          topInset={topInset}
          motion={banner}
          onPress={() => banner.navigate(() => routing.openBannerTarget(banner))}
          onClaim={banner.handleClaim}
          onDismiss={banner.dismiss}
        />
      )}
      <TabBox chrome={chrome}>
        <HomeTabs chrome={chrome} {...tabs} />
      </TabBox>
      <CoinFlightLayer coins={banner.flight.coins} layerRef={banner.flight.layerRef} />
      <ErrorBoundary name="HomeModals">
        <HomeModals
          onNavigateToTab={selectTab}
          isWebViewModalVisible={routing.webViewUrl !== null}
        />
      </ErrorBoundary>
      <AfterFirstFrame>
        {() => (
          <WebViewModal
            visible={routing.webViewUrl !== null}
            url={routing.webViewUrl ?? 'about:blank'}
            onClose={routing.closeWebView}
          />
        )}
      </AfterFirstFrame>
    </View>
  );
}

/**
 * The presses are handed on as they come and are spread last, so one of them would win over a prop
 * of the same name above it.
 */
function HomeHeader({
  chrome: { isCollapsible, layout },
  ...presses
}: HomeRouting['headerPresses'] & { chrome: Chrome }) {
  // Who has just signed in hears where they are.
  useSpokenTitle('Home');
  const { userConfig } = useUserConfigQuery();
  // A header that cannot collapse gets undefined sizes and falls back to its own. Without a
  // configuration the language and search icons stay hidden. A streak count of 0 still shows its
  // icon, since only undefined hides it, and an empty avatar gives way to the photo.
  return (
    <Header
      showLogo
      showBorder={false}
      height={isCollapsible ? layout.headerHeight : undefined}
      topPadding={isCollapsible ? layout.headerTopPadding : undefined}
      showLanguageIcon={Boolean(userConfig?.languages?.length)}
      showSearchIcon={userConfig?.search_on_header_enabled === true}
      showDailyStreaksIcon={resolveStreakCount(userConfig) !== undefined}
      showProfileIcon
      profileIconUrl={userConfig?.user?.avatar || userConfig?.user?.photo}
      {...presses}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.background },
  headerStrip: { zIndex: 10 },
});
