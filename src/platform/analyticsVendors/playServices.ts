import { NativeModules } from 'react-native';

export interface PlayServicesAvailability {
  isAvailable: boolean;
  statusCode: number;
  statusMessage: string;
}

interface PlayServicesModule {
  checkAvailability(): Promise<PlayServicesAvailability>;
}

/** The device's services that event analytics leans on; null where there is no such module. */
export function getPlayServices(): PlayServicesModule | null {
  const module: PlayServicesModule | undefined = NativeModules.GooglePlayServices;
  return module ?? null;
}
