import { createLinking } from '@/navigation/links/linkIntake';
import { useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { notificationLinks } from './notifications';

/** The links of the app, joined with the areas that bring some or take some over. */
export const linking = createLinking({
  notifications: notificationLinks,
  onQrLogin: (token) => useQrLoginStore.getState().handleIncomingToken(token),
});
