import { expo } from '../../../app.json';
import type { DeviceInfo } from './deviceInfo';

const BYTES_PER_GIB = 2 ** 30;

export const deviceInfo: DeviceInfo = {
  platform: 'web',
  buildNumber: String(expo.android.versionCode),
  appVersion: expo.version,
  systemName: 'Web',
  systemVersion: '',
  apiLevel: null,
  manufacturer: '',
  get model() {
    return describeBrowser(globalThis.navigator?.userAgent ?? '');
  },
  async getTotalMemoryBytes() {
    const { deviceMemory } = navigator as Navigator & { deviceMemory?: number };
    if (!deviceMemory) throw new Error('The browser does not tell its memory.');
    return deviceMemory * BYTES_PER_GIB;
  },
};

/** Most browsers also claim to be Chrome or Safari, hence the order. */
const BROWSERS = [
  ['Edge', /Edg\/(\d+)/],
  ['Opera', /OPR\/(\d+)/],
  ['Firefox', /Firefox\/(\d+)/],
  ['Chrome', /Chrome\/(\d+)/],
  ['Safari', /Version\/(\d+).*Safari/],
] as const;

/** "Chrome 143", for instance. */
function describeBrowser(userAgent: string): string {
  for (const [name, pattern] of BROWSERS) {
    const version = pattern.exec(userAgent)?.[1];
    if (version) return `${name} ${version}`;
  }
  return '';
}
