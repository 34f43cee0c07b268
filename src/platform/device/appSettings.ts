import { Linking } from 'react-native';

/** Where the user finds the switch for notifications by hand. */
export const WAY_TO_NOTIFICATIONS = 'Please go to:\nSettings > Apps > Mirelo > Notifications';

/** Opens the app's page in the system's settings. Rejects where there is none. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}
