import { useEffect } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { ScreenProps } from '@/navigation/routes';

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
        if (requestRemovalRef.current(repeat)) event.preventDefault();
      }),
    [navigation, requestRemovalRef],
  );
}
