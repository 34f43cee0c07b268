/*
 * Drives the owner's way from the edit sheet to the studio or to the delete confirmation. A choice
 * first hides the sheet, then a timer runs the action once the exit time has passed. Leaving the
 * screen, by unmounting or by being covered, stops that timer so no late action fires.
 */
import { useEffect, useState } from 'react';
import { useOnScreenCovered } from '@/components/lifecycle/useOnScreenCovered';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useDeleteStory } from '@/navigation/ownStory/useDeleteStory';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { Timer } from '@/platform/lifecycle/Timer';
import { PROFILE_EDIT_SHEET_EXIT_MS } from './ProfileEditSheet';

/** The edit sheet and the delete confirmation. A choice takes effect when the sheet has left. */
export function useOwnerActions(slug: string, routeSlug: string) {
  const { navigate } = useDebouncedNavigation();
  const { deleteStory, isDeleting } = useDeleteStory();
  // A single value for both, so the sheet and the confirmation can never be visible together.
  const [shown, setShown] = useState<'editSheet' | 'confirmation' | null>(null);
  // The initialiser runs once, so the same timer lasts for the component's life and any render's
  // callbacks can stop it.
  const [sheetExit] = useState(() => new Timer());
  useEffect(() => () => sheetExit.stop(), [sheetExit]);

  const close = () => setShown(null);
  const afterSheet = (action: () => void) => {
    close();
    sheetExit.start(PROFILE_EDIT_SHEET_EXIT_MS, action);
  };

  // A link or a notification may open another screen meanwhile.
  useOnScreenCovered(() => {
    // The timer has to be stopped as well: closing alone would let a choice made just before still
    // navigate or raise the confirmation over the new screen.
    sheetExit.stop();
    close();
  });

  return {
    openEditSheet: () => setShown('editSheet'),
    editSheet: {
      visible: shown === 'editSheet',
      onClose: close,
      onEditStory: () =>
        afterSheet(() => navigate(ROOT_STACK_SCREENS.STUDIO_CREATION, { botId: slug })),
      onDelete: () => afterSheet(() => setShown('confirmation')),
    },
    confirmation: {
      visible: shown === 'confirmation',
      loading: isDeleting,
      onClose: close,
      // Both slugs are passed, as the one from the loaded profile may differ from the one the
      // route was opened with. The confirmation is not closed here; isDeleting shows it as loading
      // meanwhile.
      onConfirm: () => void deleteStory([slug, routeSlug]),
    },
  };
}
