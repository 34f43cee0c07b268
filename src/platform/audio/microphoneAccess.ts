/*
 * Reduces expo-audio's permission answers to the granted flag, so a permission not yet decided and
 * a refused one both count as needing to be asked for.
 */
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';

export interface MicrophoneAccess {
  /** Never prompts. */
  needsAsking(): Promise<boolean>;
  /** Whether the user has allowed it. */
  ask(): Promise<boolean>;
}

export const microphoneAccess: MicrophoneAccess = {
  needsAsking: async () => !(await getRecordingPermissionsAsync()).granted,
  ask: async () => (await requestRecordingPermissionsAsync()).granted,
};
