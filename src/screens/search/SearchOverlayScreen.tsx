/*
 * Hosts the search as a screen of its own and replaces that screen with the chat of a pick. The
 * back button and the system's back action share `close`, while a pick waits in `pickRef` until
 * running interactions are over. Losing focus cancels a waiting pick.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { StatusBar } from 'react-native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { goBackOrToTab } from '@/navigation/goBackOrToTab';
import type { MessageParams, ScreenProps } from '@/navigation/routes';
import { onBackPress } from '@/platform/input/backPress';
import { keyboard } from '@/platform/input/keyboard';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { SearchExperience } from './SearchExperience';
import { inPlaceOfOverlay } from './searchRoutes';

const FOCUS_DELAY_MS = 260;

/** Search over the home screen. What is picked takes its place. */
export function SearchOverlayScreen({ navigation }: ScreenProps<'SearchOverlay'>) {
  const pickRef = useRef<{ cancel(): void }>(null);

  const close = () => {
    void keyboard.dismiss();
    goBackOrToTab(navigation);
  };

  useFocusEffect(() => {
    const stopListening = onBackPress(() => {
      close();
      // Returning true marks the back press as handled, so no further back action follows it.
      return true;
    });
    return () => {
      stopListening();
      pickRef.current?.cancel();
      pickRef.current = null;
    };
  });

  const openChat = (params: MessageParams) => {
    // A second tap is ignored while a pick is held, and so is a tap that arrives after the screen
    // has lost focus.
    if (pickRef.current || !navigation.isFocused()) return;
    const chat = { name: ROOT_STACK_SCREENS.MESSAGE, params };
    // The state is read when the callback runs, not at the tap, so the reset starts from the
    // routes open at that moment.
    pickRef.current = runAfterInteractions(() =>
      navigation.dispatch(inPlaceOfOverlay(navigation.getState(), chat)),
    );
  };

  return (
    <>
      <StatusBar barStyle="light-content" />
      <SearchExperience
        autoFocus
        autoFocusDelayMs={FOCUS_DELAY_MS}
        includeSafeAreaTop
        showBackButton
        onClose={close}
        onSearchItemPress={openChat}
      />
    </>
  );
}
