import { useEffect, useState } from 'react';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

/** The stored configuration, read once: undefined until then, null where there is none. */
export function useStoredUserConfig(): UserConfig | null | undefined {
  const [config, setConfig] = useState<UserConfig | null>();
  useEffect(() => void getUserConfig().then(setConfig), []);
  return config;
}
