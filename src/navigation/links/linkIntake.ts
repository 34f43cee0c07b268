import { LINK_PREFIXES } from '@/config/linkPrefixes';
import type { ClickOrigin } from '@/notifications/notificationEvents';
import {
  buildDeepLinkFromNotificationData,
  type NotificationData,
} from '@/notifications/notificationLinks';
import { deepLinkLogger } from '@/platform/diagnostics/logger';
import { appLinks } from '@/platform/links/appLinks';
import { consumeJsReloadFlag } from '@/platform/storage/storage';
import {
  getSlugFromChatUrl,
  isChatNotification,
  resolveSingularDeepLink,
} from '@/services/links/deepLink';
import {
  type LinkSource,
  readSourceFromUrl,
  stripSourceFromUrl,
  tagUrlWithSource,
} from '@/services/links/linkSource';
import { validateQrLoginLink } from '@/services/links/qrLoginLink';
import { useAuthStore } from '@/services/session/authStore';
import { navigationRef } from '../navigationRef';
import { deferDeepLinkUntilOnboarding, hasCompletedOnboarding } from './deferral';
import { getStateFromPath, hasPathRoute, isOpenableLink, LINK_SCREENS } from './linkState';
import { navigateFromDeepLink } from './navigateFromDeepLink';
import { fireDeeplinkEventOnce } from './openedEvent';
import {
  announceFirstState,
  consumePendingDeepLinkSource,
  dropOpenedLink,
  keepPendingLink,
  pendingLink,
} from './pendingLink';

/** What link intake needs from notifications. */
export interface NotificationSource {
  /** The data of the push message whose tap started the app. */
  getInitialPush(): Promise<NotificationData | null>;
  /** The data of the notification of our own whose tap started the app. */
  getInitialNotification(): Promise<NotificationData | null>;
  /** A push message that was tapped while the app was in the background. */
  onPushOpened(listener: (data: NotificationData) => void): () => void;
  /** A notification of our own that was pressed while the app is in the foreground. */
  onNotificationPressed(listener: (data: NotificationData) => void): () => void;
  /** Forgets the messages that a chat's notification has collected. */
  clearMessageCache(slug: string): void;
}

export interface LinkIntakeOptions {
  notifications: NotificationSource;
  /** Takes over a link that asks to sign in a browser. */
  onQrLogin(token: string): void;
}

/** A way by which links reach the app. */
interface Road {
  /** Pairs the two arrivals of one tap on a notification. */
  origin: ClickOrigin;
  /** Links of the system can be wrapped, can sign in a browser, and name their source themselves. */
  isSystemLink: boolean;
  clearsChatCache: boolean;
  /** How the link of a user who can see every screen is opened. */
  opens: 'as-first-state' | 'by-dispatcher' | 'by-path';
  /** What the developer log says when the link has to wait, and when it is opened. */
  storedMessage?: string;
  attemptMessage?: string;
}

const ROADS = {
  launchLink: {
    origin: 'other',
    isSystemLink: true,
    clearsChatCache: false,
    opens: 'as-first-state',
    storedMessage: 'Stored pending deep link from initial URL:',
  },
  launchNotification: {
    origin: 'other',
    isSystemLink: false,
    clearsChatCache: true,
    opens: 'as-first-state',
  },
  linkEvent: {
    origin: 'linking',
    isSystemLink: true,
    clearsChatCache: true,
    opens: 'by-dispatcher',
    storedMessage: 'Stored pending deep link from subscribe url event:',
    attemptMessage: 'Attempting direct navigation via navigationRef from URL event:',
  },
  openedPush: {
    origin: 'other',
    isSystemLink: false,
    clearsChatCache: true,
    opens: 'by-path',
    storedMessage: 'Stored pending deep link from background notification:',
  },
  pressedNotification: {
    origin: 'local-press',
    isSystemLink: false,
    clearsChatCache: true,
    opens: 'by-dispatcher',
    storedMessage: 'Stored pending deep link from foreground notification:',
    attemptMessage: 'Attempting direct navigation via navigationRef from foreground notification:',
  },
} satisfies Record<string, Road>;

interface PreparedLink {
  link: string;
  source: LinkSource;
}

type Open = (link: string) => void;

export type Linking = ReturnType<typeof createLinking>;

/** The link configuration of the root navigation container. */
export function createLinking({ notifications, onQrLogin }: LinkIntakeOptions) {
  /** The link as it is to be opened or kept; null when nothing is left to do. */
  function prepare(road: Road, received: string): PreparedLink | null {
    if (road.isSystemLink && tryHandleQrLoginLink(received)) return null;
    const link = road.isSystemLink ? resolveSingularDeepLink(received) : received;
    if (!isOpenableLink(link)) return null;
    if (road.clearsChatCache) clearCacheForChatDeepLink(link);
    if (!road.isSystemLink) return { link, source: 'notification' };
    const source = readSourceFromUrl(link) === 'notification' ? 'notification' : 'deeplink';
    return { link: stripSourceFromUrl(link), source };
  }

  /** Answers the link that is to give the navigator its first state, if any. */
  async function decide(road: Road, prepared: PreparedLink, open: Open): Promise<string | null> {
    const { link, source } = prepared;
    if (!useAuthStore.getState().isAuthenticated) {
      keepPendingLink(link, source);
      if (road.storedMessage) deepLinkLogger.log(road.storedMessage, link);
      fireDeeplinkEventOnce(link, source, road.origin);
      return null;
    }
    if (await deferDeepLinkUntilOnboarding(link, source, road.origin)) return null;

    fireDeeplinkEventOnce(link, source, road.origin);
    const tagged = tagUrlWithSource(link, source);
    if (road.opens === 'as-first-state' && hasPathRoute(link)) {
      announceFirstState(link);
      return tagged;
    }
    if (road.opens === 'as-first-state' || !navigationRef.isReady()) {
      // The signed-in screens open it when they come.
      keepPendingLink(link, source);
      return null;
    }
    if (road.opens === 'by-dispatcher') {
      deepLinkLogger.log(road.attemptMessage, tagged);
      const result = navigateFromDeepLink(navigationRef, tagged);
      if (result === 'navigated') dropOpenedLink(link);
      if (result !== 'unhandled') return null;
    }
    open(tagged);
    dropOpenedLink(link);
    return null;
  }

  async function follow(road: Road, link: string, open: Open = () => {}): Promise<string | null> {
    const prepared = prepare(road, link);
    return prepared && decide(road, prepared, open);
  }

  function followNotification(road: Road, data: NotificationData, open: Open): void {
    const link = buildDeepLinkFromNotificationData(data);
    if (link) void follow(road, link, open);
  }

  function tryHandleQrLoginLink(link: string): boolean {
    try {
      const login = validateQrLoginLink(link);
      if (login.kind === 'valid') onQrLogin(login.token);
      if (login.kind === 'invalid') {
        deepLinkLogger.warn('Rejected QR login deeplink (invalid host/path/token):', link);
      }
      return login.kind !== 'not-applicable';
    } catch (error) {
      deepLinkLogger.error('QR login intercept threw; falling through:', error);
      return false;
    }
  }

  function clearCacheForChatDeepLink(link: string): void {
    const slug = isChatNotification(link) && getSlugFromChatUrl(link);
    if (!slug) return;
    deepLinkLogger.log('Clearing message cache for notification deep link:', {
      slug,
      link,
      source: 'deep_link_handler',
      at: Date.now(),
    });
    notifications.clearMessageCache(slug);
  }

  return {
    prefixes: [...LINK_PREFIXES],
    config: LINK_SCREENS,
    getStateFromPath,

    /** The link that gives this start its first state. */
    async getInitialURL(): Promise<string | null> {
      const isRestart = consumeJsReloadFlag();
      const launchLink = await appLinks.getLaunchLink();
      if (launchLink && !isRestart) return follow(ROADS.launchLink, launchLink);

      for (const read of [notifications.getInitialPush, notifications.getInitialNotification]) {
        const data = await read();
        const link = data && buildDeepLinkFromNotificationData(data);
        if (link) return follow(ROADS.launchNotification, link);
      }
      return followPendingLink();
    },

    /** Follows the links that reach the running app, until the returned function is called. */
    subscribe(open: Open): () => void {
      const endings = [
        appLinks.onLink((link) => void follow(ROADS.linkEvent, link, open), isOpenableLink),
        notifications.onPushOpened((data) => followNotification(ROADS.openedPush, data, open)),
        notifications.onNotificationPressed((data) =>
          followNotification(ROADS.pressedNotification, data, open),
        ),
      ];
      return () => {
        for (const end of endings) end();
      };
    },
  };
}

/** The last of the roads of a start: a link that waited. It waits on until its screen is there. */
async function followPendingLink(): Promise<string | null> {
  const link = pendingLink();
  if (!link || !useAuthStore.getState().isAuthenticated || !hasPathRoute(link)) return null;
  if (!(await hasCompletedOnboarding())) {
    deepLinkLogger.log('Keeping pending deep link until onboarding completes:', link);
    return null;
  }
  const source = consumePendingDeepLinkSource(link) ?? 'deeplink';
  deepLinkLogger.log('The navigator opens the pending deep link:', link);
  fireDeeplinkEventOnce(link, source);
  announceFirstState(link);
  return tagUrlWithSource(link, source);
}
