import { createLinking, NO_NOTIFICATIONS } from '@/navigation/links/linkIntake';

/** The links of the app, joined with the areas that bring some or take some over. */
export const linking = createLinking({
  notifications: NO_NOTIFICATIONS,
  onQrLogin: () => {},
});
