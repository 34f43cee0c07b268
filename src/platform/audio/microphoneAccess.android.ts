/*
 * Answers the microphone questions through Android's runtime permissions: one call only checks,
 * the other may show the system's prompt.
 */
import { PermissionsAndroid } from 'react-native';
import type { MicrophoneAccess } from './microphoneAccess';

const { RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;

const RATIONALE = {
  title: 'Microphone Permission',
  message: 'We need access to your microphone to record voice messages',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

export const microphoneAccess: MicrophoneAccess = {
  needsAsking: async () => !(await PermissionsAndroid.check(RECORD_AUDIO)),
  // A request can also end in 'denied' or 'never_ask_again'; both become false.
  ask: async () => (await PermissionsAndroid.request(RECORD_AUDIO, RATIONALE)) === 'granted',
};
