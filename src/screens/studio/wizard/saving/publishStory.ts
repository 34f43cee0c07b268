import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { QueryClient } from '@tanstack/react-query';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { routesWithNewSlug } from '@/navigation/ownStory/routesWithNewSlug';
import { routesWithSelfCreatorProfile } from '@/navigation/ownStory/routesWithSelfCreatorProfile';
import type { RootParams } from '@/navigation/routes';
import { STUDIO_STEPS } from '@/screens/studio/draft/constants';
import { coverUploaded } from '@/screens/studio/draft/coverUpload';
import { isStepDirty } from '@/screens/studio/draft/stepRules';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { emitToastEvent } from '@/services/appEvents';
import { botKeys } from '@/services/bots/botKeys';
import { retireChatSlug } from '@/services/chat/retireChatSlug';
import { adjustConfigBotCounts } from '@/services/creator/botCounts';
import { creatorKeys, SELF_UUID } from '@/services/creator/creatorKeys';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { isPublishedStatus } from '@/services/studio/storyStatus';
import type { StudioStepAck } from './runStudioStepSave';

type SuccessParams = RootParams['StudioPublishSuccess'];

interface Publishing {
  queryClient: QueryClient;
  /** Null when nothing was published. */
  publish(): Promise<StudioStepAck | null>;
  /** Whether the wizard is still there. */
  isOpen(): boolean;
  showSuccess(params: SuccessParams): void;
  /** A new title has given a published story a new slug. */
  onRenamed(oldSlug: string, slug: string): void;
}

/** As long as a request may take: nobody is kept from leaving for longer. */
const LONGEST_HOLD_MS = 15_000;

const draftNow = useStudioDraftStore.getState;

/** Until this has ended, no way leads out of the wizard. */
export async function publishStory(publishing: Publishing): Promise<void> {
  const { isPublishing, isUploadingCover, sessionId, setPublishing } = draftNow();
  if (isPublishing) return;
  const letGo = () => {
    if (draftNow().sessionId === sessionId) setPublishing(false);
  };
  setPublishing(true);
  const timer = setTimeout(letGo, LONGEST_HOLD_MS);

  if (!isUploadingCover || (await coverUploaded())) {
    // The form stays open meanwhile, and the success screen must tell what was sent.
    const sent = draftNow();
    const ack = await publishing.publish();
    letGo();
    if (ack) tellPublished(publishing, sent, ack);
  }
  clearTimeout(timer);
  letGo();
}

/**
 * A first publish ends the wizard. It stays open for changes to a published story, and for what was
 * written while the first publish was under way.
 */
function tellPublished(
  { queryClient, isOpen, showSuccess, onRenamed }: Publishing,
  sent: ReturnType<typeof draftNow>,
  ack: StudioStepAck,
): void {
  const { slug, botId, shareText } = ack;

  trackEvent(ANALYTICS_EVENTS.UGC_BOT_PUBLISHED, { bot_id: botId, bot_slug: slug });
  void queryClient.invalidateQueries({ queryKey: creatorKeys.all });
  for (const known of [slug, sent.slug]) {
    if (known) queryClient.removeQueries({ queryKey: botKeys.profile(known) });
  }
  const oldSlug = sent.slug === slug ? null : sent.slug;
  if (oldSlug) retireChatSlug(oldSlug);
  if (sent.status === 'draft' && ack.status !== 'draft') {
    adjustConfigBotCounts(queryClient, { draftDelta: -1 });
  }

  const now = draftNow();
  if (now.sessionId !== sent.sessionId || !isOpen()) {
    const outcome = sent.visibility === 'private' ? 'saved privately' : 'live';
    emitToastEvent({ message: `${sent.name.trim()} is ${outcome}` });
    return;
  }

  const isFirst = !isPublishedStatus(sent.status);
  if (!isFirst || STUDIO_STEPS.some(({ key }) => isStepDirty(now, key))) {
    if (oldSlug) onRenamed(oldSlug, slug);
    emitToastEvent({ message: isFirst ? 'Published without your latest edits' : 'Story updated' });
    return;
  }
  // First, so that nothing unsaved holds up the wizard's removal.
  sent.reset();
  showSuccess({
    slug,
    botId,
    name: sent.name,
    visibility: sent.visibility,
    bannerUrl: sent.banner?.url ?? null,
    ...(shareText && { shareText }),
  });
}

/** The story's screens below the wizard follow it to its new slug. */
export function renamedStoryReset(state: NavigationState, oldSlug: string, slug: string) {
  const routes = routesWithNewSlug(state, oldSlug, slug);
  return CommonActions.reset({ ...state, routes } as NavigationState);
}

/**
 * The success screen over the author's own profile, with no screen of the story left below. The
 * profile opens afresh on the stories among which this one now is.
 */
export function publishSuccessReset(state: NavigationState, params: SuccessParams) {
  const initialStatus = params.visibility === 'private' ? 'private' : 'live';
  const routes = [
    ...routesWithSelfCreatorProfile(state, [params.slug, params.botId]).slice(0, -1),
    {
      name: ROOT_STACK_SCREENS.CREATOR_PROFILE,
      params: { uuid: SELF_UUID, initialStatus },
    },
    { name: ROOT_STACK_SCREENS.STUDIO_PUBLISH_SUCCESS, params },
  ];
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
}
