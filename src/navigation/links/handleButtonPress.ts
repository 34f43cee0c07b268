import { openLink } from '@/components/webView/openLink';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { logger } from '@/platform/diagnostics/logger';
import type { MessageButton } from '@/services/chat/chatMessage';
import { parseDeepLink } from '@/services/links/deepLink';
import { messageNavGuard } from '../messageNavGuard';
import type { RootNavigation } from '../routes';
import { createDeepLinkBot } from './linkedBot';

type Navigation = Pick<RootNavigation, 'getState' | 'navigate' | 'push'>;

/** Follows a button of a message: to a web page or to another chat, and nowhere else. */
export function handleButtonPress(
  { url, type, open_external }: Omit<MessageButton, 'content'>,
  navigation: Navigation,
  onWebView?: (url: string) => void,
): void {
  if (type === 'reply') return;
  openLink(url, {
    openExternal: open_external,
    onDeepLink: (link) =>
      link.startsWith('app://') ? navigateAppLink(link, navigation) : 'unhandled',
    onWebView,
    openUnknownSchemes: false,
  });
}

function navigateAppLink(url: string, navigation: Navigation): 'navigated' | 'consumed' {
  try {
    const { screen, slug, queryParams } = parseDeepLink(url);
    if (screen !== 'chat' || !slug) return 'consumed';
    const { routes, index } = navigation.getState();
    const bot = createDeepLinkBot(slug, { avatar: '', queryParams });
    // Asked last, so that a link without a chat, or one that throws above, does not use up the
    // guard's turn.
    if (!messageNavGuard()) return 'consumed';

    const { MESSAGE } = CHAT_STACK_SCREENS;
    // To navigate to the screen already in front would only change its params; push puts a second
    // chat on top, so back returns to the first.
    if (routes[index]?.name === MESSAGE) navigation.push(MESSAGE, { bot });
    else navigation.navigate(MESSAGE, { bot });
    return 'navigated';
  } catch (error) {
    logger.warn('Failed to navigate via deeplink', error);
    return 'consumed';
  }
}
