import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { ScreenProps } from '@/navigation/routes';

const toWizard = StackActions.popTo(ROOT_STACK_SCREENS.STUDIO_CREATION, undefined, { merge: true });

/** Whatever would take the wizard off the stack meets the same question as its back arrow. */
export function useStudioExitGesture(
  navigation: ScreenProps<'StudioCreation'>['navigation'],
  requestRemoval: (repeat: () => void) => boolean,
): void {
  const requestRemovalRef = useLatest(requestRemoval);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const repeat = () => navigation.dispatch(event.data.action);
        if (!requestRemovalRef.current(repeat)) return;
        event.preventDefault();
        // The question is asked where it can be seen, not under the story's preview chat.
        if (!navigation.isFocused()) navigation.dispatch(toWizard);
      }),
    [navigation, requestRemovalRef],
  );
}
