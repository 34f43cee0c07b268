import { Linking } from 'react-native';

/** Opens the app's page in the system's settings. Rejects where there is none, as in a browser. */
export async function openAppSettings(): Promise<void> {
  if (!Linking.openSettings) throw new Error('This device has no settings page for the app.');
  await Linking.openSettings();
}
