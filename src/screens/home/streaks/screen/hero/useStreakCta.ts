/*
 * Carries out a press of the hero's button by the action of its cta. Claims and reminders go to
 * the callbacks; a link goes to openLink, which hands app links back to openAppLink and learns
 * from its answer what became of them. Any other action shows its toast, if it has one.
 */
import { useNavigation } from '@react-navigation/native';
import { openLink } from '@/components/webView/openLink';
import { INTERNAL_SCHEME } from '@/config/linkPrefixes';
import { navigateToDeepLinkTarget } from '@/navigation/links/fallbackLink';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import type { RootNavigation } from '@/navigation/routes';
import { vibrate } from '@/platform/feedback/vibration';
import type { StreakCta } from '@/screens/home/streaks/api/streakRecords';
import { emitToastEvent } from '@/services/appEvents';
import { parseDeepLink } from '@/services/links/deepLink';

interface StreakCtaOptions {
  cta: StreakCta | null;
  claim: () => void;
  remind: () => void;
}

type Navigation = Pick<RootNavigation, 'canGoBack' | 'goBack' | 'dispatch'>;

const PRESS_VIBRATION_MS = 20;

/** The press of the hero's button, whose meaning the server chooses. */
export function useStreakCta({ cta, claim, remind }: StreakCtaOptions): () => void {
  const navigation = useNavigation();
  return () => {
    // Without a cta there is nothing to do, so the press doesn't vibrate either.
    if (!cta) return;
    vibrate(PRESS_VIBRATION_MS);
    if (cta.action === 'claim') claim();
    else if (cta.action === 'remind') remind();
    else if (cta.action === 'navigate') followLink(navigation, cta);
    else if (cta.toastMessage) emitToastEvent({ message: cta.toastMessage });
  };
}

function followLink(navigation: Navigation, { link, openExternal }: StreakCta): void {
  if (link) openLink(link, { openExternal, onDeepLink: (url) => openAppLink(navigation, url) });
  else leave(navigation);
}

function openAppLink(navigation: Navigation, url: string) {
  if (!url.startsWith(INTERNAL_SCHEME)) return 'unhandled';
  const target = parseDeepLink(url);
  // Cuts a query off, so that "streaks?from=hero" is compared as "streaks".
  const screen = target.screen?.split('?')[0];
  // The hero is already on that screen, so such a link leaves it. This comes before the guard,
  // which therefore doesn't hold it up.
  if (screen === 'streaks' || screen === 'streak') return leave(navigation);
  if (!messageNavGuard()) return 'consumed';
  navigateToDeepLinkTarget(navigation, target);
  return 'navigated';
}

/**
 * With nothing to go back to it stays put, and reports the link as consumed rather than navigated.
 */
function leave(navigation: Navigation) {
  if (!navigation.canGoBack()) return 'consumed';
  navigation.goBack();
  return 'navigated';
}
