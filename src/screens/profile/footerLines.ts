import type { DeviceInfo } from '@/platform/device/deviceInfo';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

type Device = Pick<
  DeviceInfo,
  'appVersion' | 'buildNumber' | 'systemName' | 'systemVersion' | 'manufacturer' | 'model'
>;

/** What support will ask for: the build, the account and the device. */
export function footerLines(config: UserConfig | null, device: Device): string[] {
  const { user, location } = config ?? {};
  const country = location?.country_name ? ` - ${location.country_name}` : '';
  return [
    `v${device.appVersion} (${device.buildNumber})`,
    `User ID: ${user?.user_id || '-'}`,
    (user?.email || user?.phone || '') + country,
    deviceLine(device),
  ].filter(Boolean);
}

/** "Android 14, Acme (One)", without the pieces that the device does not tell. */
function deviceLine({ systemName, systemVersion, manufacturer, model }: Device): string {
  const system = joined([systemName, systemVersion], ' ');
  return joined([joined([system, manufacturer], ', '), model && `(${model})`], ' ');
}

function joined(pieces: string[], separator: string): string {
  return pieces.filter(Boolean).join(separator);
}
