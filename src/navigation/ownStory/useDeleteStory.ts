/*
 * Asks for a story's deletion and, once it counts as gone, clears what the client keeps under its
 * slugs and rebuilds the navigation state without its screens. Two refs carry knowledge between
 * calls: one blocks overlapping runs, the other remembers that an earlier attempt may have
 * succeeded unseen. A failure leaves drafts and screens as they are, so the user can try again.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { RootNavigation } from '@/navigation/routes';
import { ApiError } from '@/services/api/ApiError';
import { botKeys } from '@/services/bots/botKeys';
import { isInvalidBotError } from '@/services/bots/invalidBot';
import { retireChatSlug } from '@/services/chat/retireChatSlug';
import { refreshStories } from '@/services/creator/refreshStories';
import { queryClient } from '@/services/queryClient';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { forgetKeptDraft } from '@/services/studio/keptDraft';
import { deleteStory as requestDeletion } from '@/services/studio/studioApi';
import { studioKeys } from '@/services/studio/studioKeys';
import { showStudioErrorToast } from '@/services/studio/studioToasts';
import { routesWithSelfCreatorProfile } from './routesWithSelfCreatorProfile';

/**
 * Deletes a story and leaves its screens for the own creator profile. `deleteStory` takes every slug
 * that the story is known by, the current one first; a failure is shown, never thrown.
 */
export function useDeleteStory() {
  const navigation = useNavigation<RootNavigation>();
  // A ref, since two taps before the next render would both read the old `isDeleting`.
  const isRunningRef = useRef(false);
  const mayBeGoneRef = useRef(false);
  const [isDeleting, setIsDeleting] = useState(false);

  async function deleteStory(slugs: readonly (string | null | undefined)[]): Promise<void> {
    const known = slugs.filter((slug): slug is string => Boolean(slug));
    // With no usable slug nothing is sent and no toast appears.
    if (!known[0] || isRunningRef.current) return;
    isRunningRef.current = true;
    setIsDeleting(true);

    try {
      await requestDeletion(known[0]);
    } catch (error) {
      // An attempt whose answer was lost has deleted it.
      if (!mayBeGoneRef.current || !isInvalidBotError(error)) {
        // Once true it stays true. If a first attempt ends without a refusal and the second
        // reports an invalid bot, the second skips this branch and counts as a success; an invalid
        // bot on the first attempt is shown as an error.
        mayBeGoneRef.current ||= !ApiError.isRefusal(error);
        if (mayBeGoneRef.current) refreshStories(queryClient);
        showStudioErrorToast(error);
        isRunningRef.current = false;
        setIsDeleting(false);
        return;
      }
    }

    // The holder stays busy: its screen goes now.
    forgetStory(known);
    // Read after the request, so screens opened or closed while it ran are accounted for.
    const state = navigation.getState();
    const routes = routesWithSelfCreatorProfile(state, known);
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }

  return { deleteStory, isDeleting };
}

function forgetStory(slugs: readonly string[]): void {
  const draft = useStudioDraftStore.getState();
  // The draft store holds one draft, which may belong to another story and then must survive.
  if (slugs.some((slug) => slug === draft.botId || slug === draft.slug)) draft.reset();
  for (const slug of slugs) {
    queryClient.removeQueries({ queryKey: botKeys.profile(slug) });
    queryClient.removeQueries({ queryKey: studioKeys.draft(slug) });
    retireChatSlug(slug);
    forgetKeptDraft(slug);
  }
  refreshStories(queryClient);
}
