/*
 * Supplies the challenge page with its data and actions. What the opener knew is merged with the
 * fetched scenes on each render, and the merged bot feeds the view report, the progress event, the
 * share text and the chat.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { RootNavigation } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { shareOnce } from '@/platform/sharing/shareOnce';
import { emitChallengeProgressUpdatedEvent } from '@/services/appEvents';
import { useBotScenesQuery } from '@/services/bots/botScenesQuery';
import type { OpenedBot } from '../data/openedBot';
import { useProfileViewed } from '../useProfileViewed';
import { challengeOf, freshProgressOf } from './challenge';

export function useChallengerProfile(opened: OpenedBot, source: string | undefined) {
  const navigation = useNavigation<RootNavigation>();
  const { data: scenesData } = useBotScenesQuery(opened.slug, true);
  const challenge = challengeOf(opened, scenesData);
  const { bot } = challenge;

  const goBack = useScreenBack();
  useProfileViewed({ slug: opened.slug, id: bot.id, source });
  // An empty slug names no bot, so the screen is left at once, from an effect because navigation
  // mustn't happen during render.
  useEffect(() => {
    if (opened.slug === '') goBack();
  }, [opened.slug, goBack]);

  // Holds the pending start. A ref changes at once, so a second press is refused even before
  // another render.
  const startRef = useRef<{ cancel(): void } | null>(null);
  useFocusEffect(() => () => {
    startRef.current?.cancel();
    startRef.current = null;
  });

  // Progress is announced before the move, so listeners hear of the fresh start ahead of the
  // chat's opening. Without an id or slug the announcement is skipped, but the chat opens anyway.
  const start = () => {
    if (startRef.current || !navigation.isFocused()) return;
    const progress = freshProgressOf(bot);
    if (progress) emitChallengeProgressUpdatedEvent(progress);
    // The chat takes this screen's place, unless it lies below already.
    startRef.current = runAfterInteractions(() =>
      navigation.popTo(ROOT_STACK_SCREENS.MESSAGE, { bot }, { merge: true }),
    );
  };

  const message = bot.share_text;
  const share = message
    ? () => void shareOnce({ message }).catch((error) => logger.error('Share failed:', error))
    : undefined;

  return { ...challenge, goBack, share, start };
}
