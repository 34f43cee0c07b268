import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** Texts are empty where the platform does not tell. */
export interface DeviceInfo {
  platform: 'android' | 'ios' | 'web';
  buildNumber: string;
  /** The version that people see, such as "1.0.0". */
  appVersion: string;
  systemName: string;
  systemVersion: string;
  /** Android's number for its version; null elsewhere. */
  apiLevel: number | null;
  manufacturer: string;
  model: string;
  /** Rejects where the platform does not tell. */
  getTotalMemoryBytes(): Promise<number>;
}

export const deviceInfo: DeviceInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  buildNumber: Application.nativeBuildVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel,
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  async getTotalMemoryBytes() {
    if (!Device.totalMemory) throw new Error('The device does not tell its memory.');
    return Device.totalMemory;
  },
};
