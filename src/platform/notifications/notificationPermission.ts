import { Platform, TurboModuleRegistry } from 'react-native';
import notifee, { AuthorizationStatus } from 'react-native-notify-kit';

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

export interface NotificationPermission {
  /**
   * Whether an app has to be given the permission one by one, so that it can be refused for good.
   * Otherwise notifications are on until they are switched off in the settings.
   */
  readonly isRuntimePermission: boolean;
  isGranted(): Promise<boolean>;
  /** Shows the system's dialog, as long as the user has not refused for good. */
  request(): Promise<PermissionAnswer>;
  /** Whether the user has refused and may be asked again. */
  shouldShowRationale(): Promise<boolean>;
  /** Only where it can change while the app stays in front. Returns the function that ends it. */
  onChange?(listener: () => void): () => void;
}

const FIRST_VERSION_THAT_ASKS = 33;
const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

const isRuntimePermission =
  Platform.OS === 'android' && Number(Platform.Version) >= FIRST_VERSION_THAT_ASKS;

export const notificationPermission: NotificationPermission = {
  isRuntimePermission,

  async isGranted() {
    return isAuthorized(await notifee.getNotificationSettings());
  },

  async request() {
    const permissions = isRuntimePermission ? permissionsModule() : null;
    if (permissions) return permissions.requestPermission(POST_NOTIFICATIONS);
    return isAuthorized(await notifee.requestPermission()) ? 'granted' : 'denied';
  },

  async shouldShowRationale() {
    const permissions = permissionsModule();
    return (await permissions?.shouldShowRequestPermissionRationale?.(POST_NOTIFICATIONS)) ?? false;
  },
};

/** The usual wrapper of this module leaves the rationale out. */
function permissionsModule(): PermissionsModule | null {
  return TurboModuleRegistry.get<PermissionsModule>('PermissionsAndroid');
}

interface PermissionsModule {
  getConstants(): object;
  requestPermission(permission: string): Promise<PermissionAnswer>;
  shouldShowRequestPermissionRationale?(permission: string): Promise<boolean>;
}

function isAuthorized({ authorizationStatus }: { authorizationStatus: AuthorizationStatus }) {
  return (
    authorizationStatus === AuthorizationStatus.AUTHORIZED ||
    authorizationStatus === AuthorizationStatus.PROVISIONAL
  );
}
