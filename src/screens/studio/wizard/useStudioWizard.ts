/*
 * Drives the `StudioCreation` screen and returns what it draws. The draft store is the state that
 * the parts share: `useStudioResume` fills it for the slug in the route, `useStudioSteps` moves
 * through it and saves it, and the transition lets the displayed form trail behind its step index.
 * Presses in the footer count only once that form has caught up, while the breadcrumb and the back
 * key ask the exit confirm first.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import { useLatest } from '@/components/lifecycle/useLatest';
import { goBackOrToTab, goToTab } from '@/navigation/goBackOrToTab';
import type { ScreenProps } from '@/navigation/routes';
import { onBackPress } from '@/platform/input/backPress';
import { pageGuards } from '@/platform/lifecycle/pageGuards';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { showStudioEjectToastMessage } from '@/services/studio/studioToasts';
import { useStudioPrerequisiteRefresh } from '../api/prerequisite';
import { unsavedSteps } from '../draft/stepRules';
import { useOverwriteConfirmController } from '../generation/overwriteConfirm';
import type { StudioFooterProps } from './chrome/StudioFooter';
import { useStudioExitConfirm } from './exit/useStudioExitConfirm';
import { useStudioExitGesture } from './exit/useStudioExitGesture';
import { publishStory, publishSuccessReset, renamedStoryReset } from './saving/publishStory';
import { useFollowedDraft } from './useFollowedDraft';
import { useStepViewedEvents } from './useStepViewedEvents';
import { useStudioResume } from './useStudioResume';
import { useStudioSteps } from './useStudioSteps';
import { useStudioStepTransition } from './useStudioStepTransition';

/** Joins the parts of the wizard: what it shows, and what each press does. */
export function useStudioWizard({ navigation, route }: ScreenProps<'StudioCreation'>) {
  const queryClient = useQueryClient();
  const isMountedRef = useIsMounted();
  const isGenerating = useStudioDraftStore((draft) => draft.isGenerating);
  const isPublishing = useStudioDraftStore((draft) => draft.isPublishing);

  // A reload, and a way back through the browser's history, then find the story.
  const followSlug = (botId: string) => {
    // A save can end after the screen has gone, hence the check. The new param comes back through
    // `useStudioResume`, which opens nothing anew when the draft already has that slug.
    if (isMountedRef.current) navigation.setParams({ botId });
  };
  const steps = useStudioSteps({ onMinted: followSlug, onSlugChanged: followSlug });
  const { isLoading, isOpen, isEditing, errorMessage } = useStudioResume(route.params?.botId);
  // Until the draft is open the store may still hold the step of the last visit.
  const transition = useStudioStepTransition(isLoading ? 0 : steps.stepIndex);
  const overwrite = useOverwriteConfirmController();
  const isBlocked = isGenerating || isLoading;
  const exit = useStudioExitConfirm({
    steps,
    onExit: () => goBackOrToTab(navigation),
    saveBlocked: isBlocked,
  });

  useEffect(
    () =>
      pageGuards.add(() => {
        // Read from the store at the moment of asking: the guard is added once, and values from
        // that first render would be out of date.
        const draft = useStudioDraftStore.getState();
        return draft.isPublishing || unsavedSteps(draft).length > 0;
      }),
    [],
  );
  useStudioPrerequisiteRefresh();
  useFollowedDraft(isOpen);
  useStudioExitGesture(navigation, exit.requestRemoval);
  useStepViewedEvents(isOpen ? steps.stepIndex : null);

  useEffect(() => {
    // The story could not be opened, so there is nothing to edit: the author is told why and taken
    // back to the tab.
    if (!errorMessage) return;
    showStudioEjectToastMessage(errorMessage);
    goToTab(navigation);
  }, [errorMessage, navigation]);

  // A form that is fading out keeps the errors that it had.
  const [errors, setErrors] = useState(steps.stepErrors);
  if (transition.isSettled && errors !== steps.stepErrors) setErrors(steps.stepErrors);

  const requestMove = (move: () => void) =>
    exit.requestStepMove(() => {
      // Must come before the move. The transition looks at this mark when the step index changes,
      // and without it would swap the forms with no exit slide.
      transition.onAuthorNavigate();
      move();
    });

  const goToStep = (index: number) => requestMove(() => steps.goToStep(index));

  const backKeyRef = useLatest(() => {
    // An open dialog comes first: the key then moves nothing here, and the answer is false.
    if (exit.visible || overwrite.visible) return false;
    if (steps.stepIndex === 0) exit.requestExit();
    else requestMove(steps.goBack);
    return true;
  });
  useFocusEffect(() => onBackPress(() => backKeyRef.current()));

  const publish = () =>
    publishStory({
      queryClient,
      publish: steps.publish,
      // Asked anew each time, as the author may leave while the publish is still under way.
      isOpen: () => isMountedRef.current,
      showSuccess: (params) =>
        navigation.dispatch(publishSuccessReset(navigation.getState(), params)),
      onRenamed: (oldSlug, slug) =>
        navigation.dispatch(renamedStoryReset(navigation.getState(), oldSlug, slug)),
    });

  const pressPrimary = () => {
    // The footer already belongs to the new step while the old form slides out. After a move from
    // step 0 to 1, a second quick press would otherwise act on step 1 before its form is seen.
    if (!transition.isSettled) return;
    if (steps.isLastStep) return void publish();
    transition.onAuthorNavigate();
    // Needs no exit confirm, unlike the other moves: `goNext` saves the step first and stays on it
    // if that fails.
    void steps.goNext();
  };

  const pressSaveDraft = () => {
    if (transition.isSettled) void steps.saveDraft();
  };

  // Counts on the last step only, where publishing would have to save the other steps too. A
  // prompt that is too long on step 1 then disables the button, and pressing the message leads to
  // step 1.
  const held = steps.isLastStep ? steps.errorLeftBehind : null;
  const publishHold = held && {
    message: held.message,
    onPress: () => goToStep(held.stepIndex),
  };
  // A story that is already published has no draft to save on the last step, so `pressSaveDraft`
  // is not passed on, and the main button waits for something unsaved.
  const publishesChanges = steps.isLastStep && steps.isEditingPublished;
  const publishLabel = publishesChanges ? 'Publish Changes' : 'Publish';
  const footer: StudioFooterProps = {
    primaryLabel: steps.isLastStep ? publishLabel : 'Next',
    primaryDisabled:
      !steps.canAdvance ||
      isBlocked ||
      isPublishing ||
      publishHold !== null ||
      (publishesChanges && !steps.isStoryUnsaved),
    primaryLoading: steps.isSaving || isPublishing,
    onPrimaryPress: pressPrimary,
    saveDraftDisabled: !steps.canSaveDraft || isBlocked || isPublishing,
    onSaveDraftPress: steps.stepIndex === 0 || publishesChanges ? undefined : pressSaveDraft,
  };

  return {
    title: isEditing ? 'Edit story' : 'Create story',
    isLoading,
    hasFailed: errorMessage !== null,
    transition,
    errors,
    breadcrumb: {
      steps: steps.steps,
      currentIndex: steps.stepIndex,
      maxReachableIndex: steps.maxReachableIndex,
      onStepPress: goToStep,
    },
    showsPreviewCheck: transition.step.key === 'preview' && !steps.isEditingPublished,
    publishHold,
    footer,
    exit,
    overwrite,
  };
}
