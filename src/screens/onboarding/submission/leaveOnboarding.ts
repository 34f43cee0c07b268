import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigateToDeepLinkTarget } from '@/navigation/links/fallbackLink';
import { isFallbackArmable, leadsToMainTabs } from '@/navigation/links/fallbackTarget';
import { createDeepLinkBot } from '@/navigation/links/linkedBot';
import { openInApp } from '@/navigation/links/navigateFromDeepLink';
import { consumePendingDeepLinkSource, dropPendingLink } from '@/navigation/links/pendingLink';
import type { RootRoute } from '@/navigation/routes';
import { clearFallbackDeeplink, setFallbackDeeplink } from '@/platform/storage/storage';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent, hasOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { parseDeepLink } from '@/services/links/deepLink';
import { tagUrlWithSource } from '@/services/links/linkSource';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import type { OnboardingAnswer } from './profile';

export interface OnboardingNavigation {
  dispatch(action: NavigationAction): void;
}

interface Completion {
  answer: OnboardingAnswer;
  config: UserConfig;
  /** The link that waited for the profile. */
  waitingLink: string | null;
}

/**
 * Shows what the server or a waiting link names, else the main tabs. Where the server asks for the
 * tutorial video in full, a user who has not seen it sees it on the way to a link's screen; otherwise
 * it waits for home, and covers nothing that somebody came to read.
 */
export function leaveOnboarding(
  navigation: OnboardingNavigation,
  { answer, config, waitingLink }: Completion,
): void {
  const { redirected_deeplink: redirection, fallback_deeplink: fallback } = answer;
  const link = redirection || waitingLink;
  if (!link) {
    showMainTabs(navigation);
    return;
  }

  const { screen, slug, queryParams: ownParams } = parseDeepLink(link);
  const source = waitingLink && consumePendingDeepLinkSource(waitingLink);
  const queryParams = { ...(source && { source }), ...ownParams };
  dropPendingLink();
  if (redirection && fallback && isFallbackArmable(screen)) setFallbackDeeplink(fallback);
  else clearFallbackDeeplink();

  const videoUrl = pendingTutorial(config);
  const isFullScreen = config.full_screen_tutorial_flow === true;
  const isChat = screen === 'chat' && Boolean(slug);

  if (videoUrl && isFullScreen && slug && isChat) {
    const bot = createDeepLinkBot(slug, { avatar: slug, queryParams, deeplink: link });
    showOnly(navigation, {
      name: ROOT_STACK_SCREENS.TUTORIAL_VIDEO,
      params: { bot, tutorialVideoUrl: videoUrl },
    });
    return;
  }
  const target = { screen, slug, queryParams, deepLinkUrl: link };
  navigateToDeepLinkTarget(navigation, target);
  // The user's own link opens its screen all the same, on top of them.
  if (!redirection && leadsToMainTabs(target)) {
    openInApp(tagUrlWithSource(link, source ?? 'deeplink'));
  }
  if (!videoUrl || !isFullScreen) return;

  void fireOneTimeEvent({ eventName: ANALYTICS_EVENTS.FIRST_TIME_TUTORIAL_VIEWED });
  useFloatingVideoPlayerStore.getState().openFullscreen({ url: videoUrl, source: 'home' });
  useFloatingVideoPlayerStore.setState({ openedDirectlyFullscreen: false });
}

export function showMainTabs(navigation: OnboardingNavigation): void {
  showOnly(navigation, { name: ROOT_STACK_SCREENS.MAIN });
}

function showOnly(navigation: OnboardingNavigation, route: RootRoute): void {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
}

function pendingTutorial({ tutorial_video_url: url }: UserConfig): string | null {
  return url && hasOneTimeEvent(ANALYTICS_EVENTS.FIRST_TIME_TUTORIAL_VIEWED) ? url : null;
}
