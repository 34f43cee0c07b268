/*
 * Keeps the home screen's five prompts mounted side by side and makes visible only the one that
 * `shown` names. Each reports its closing through `dismiss` under its own name, and the action
 * buttons of the two introductions also ask for a tab. The reward's texts and amount come from the
 * daily check-in store.
 */
import { NotificationPermissionModal } from '@/notifications/permissionSheet/NotificationPermissionModal';
import { logger } from '@/platform/diagnostics/logger';
import { useDailyCheckinStore } from '@/services/dailyCheckinStore';
import { ChallengeModal } from './intros/ChallengeModal';
import { ChatNovelsModal } from './intros/ChatNovelsModal';
import type { HomePrompt } from './promptOrder';
import { CoinRewardModal } from './reward/CoinRewardModal';
import type { HomePrompts } from './useHomePrompts';
import { WelcomeModal } from './welcome/WelcomeModal';

interface HomeSheetsProps extends HomePrompts {
  onNavigateToTab?: (slug: string) => void;
}

/** All of them stay mounted, so that each can finish its exit. */
export function HomeSheets({ shown, dismiss, onNavigateToTab }: HomeSheetsProps) {
  const { openNonce, title, subtitle, ctaLabel, coinAmount } = useDailyCheckinStore();

  // Each prompt is bound to its own name, so a sheet that ends its exit late still reports itself
  // and not the one shown by then.
  const propsOf = (prompt: HomePrompt) => ({
    visible: shown === prompt,
    onDismiss: () => dismiss(prompt),
  });
  const startReading = () => {
    logger.log('[HomeModals] Start reading pressed');
    onNavigateToTab?.('novels');
  };
  const play = () => {
    logger.log('[HomeModals] Challenge play pressed');
    onNavigateToTab?.('challenges');
  };

  // A changed `openNonce` gives the reward a new key, so React mounts a fresh card without the
  // state of the last claim. With `dismissOnHide` off, a reward that is merely hidden is not
  // reported as closed.
  return (
    <>
      <WelcomeModal {...propsOf('welcome')} />
      <CoinRewardModal
        key={openNonce}
        {...propsOf('reward')}
        dismissOnHide={false}
        title={title}
        subtitle={subtitle}
        ctaLabel={ctaLabel}
        coinAmount={coinAmount}
      />
      <ChatNovelsModal {...propsOf('novels')} onStartReading={startReading} />
      <ChallengeModal {...propsOf('challenge')} onPlay={play} />
      <NotificationPermissionModal {...propsOf('notifications')} />
    </>
  );
}
