import { BackHandler } from 'react-native';

/** Takes the hardware back button until the returned function is called. */
export function takeBackPress(onBack: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
}
