import { setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';

/** Whether the switch on an iPhone's side silences the app. No other device has one. */
export function obeySilentSwitch(obeys: boolean): void {
  if (Platform.OS !== 'ios') return;
  setAudioModeAsync({ playsInSilentMode: !obeys, interruptionMode: 'mixWithOthers' }).catch(
    (error) => logger.warn('[Audio] The silent switch could not be set', error),
  );
}
