import { useEffect } from 'react';
import { BackHandler } from 'react-native';

const WINDOW_MS = 2000;

/** Takes the back presses that no screen wanted: the second within two seconds leaves the app. */
export function useDoublePressExit(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (timer) {
        BackHandler.exitApp();
        return true;
      }
      timer = setTimeout(() => {
        timer = undefined;
      }, WINDOW_MS);
      return true;
    });
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, []);
}
