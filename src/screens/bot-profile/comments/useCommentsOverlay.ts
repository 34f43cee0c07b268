/*
 * Keeps whether the comments sheet is open, and counts openings and focus requests so that a
 * repeated request is still a new value. An opening that wants the focus only notes it in a ref,
 * and `onOpenComplete` later turns the note into a request.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import { keyboard } from '@/platform/input/keyboard';

export type CommentsOverlayState = ReturnType<typeof useCommentsOverlay>;

/** Opens and closes the profile's comments sheet. */
export function useCommentsOverlay() {
  const navigation = useNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const [openings, setOpenings] = useState(0);
  const [focusRequests, setFocusRequests] = useState(0);
  const focusesOnOpenRef = useRef(false);

  const openSheet = (withFocus: boolean) => {
    focusesOnOpenRef.current = withFocus;
    setIsOpen(true);
    setOpenings((count) => count + 1);
  };

  return {
    isOpen,
    openings,
    focusRequests,
    open: () => openSheet(false),
    openFocused: () => openSheet(true),
    close: () => setIsOpen(false),
    onOpenComplete: () => {
      if (focusesOnOpenRef.current) setFocusRequests((count) => count + 1);
      // Cleared so that one opening asks for the focus at most once.
      focusesOnOpenRef.current = false;
    },
    openAuthor: (uuid: string) => {
      // An empty uuid ends here before the guard is asked; a refusal leaves the sheet open.
      if (!uuid || !messageNavGuard()) return;
      void keyboard.dismiss();
      setIsOpen(false);
      navigation.dispatch(StackActions.push(ROOT_STACK_SCREENS.CREATOR_PROFILE, { uuid }));
    },
  };
}
