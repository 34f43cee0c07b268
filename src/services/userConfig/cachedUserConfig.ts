import { queryClient } from '@/services/queryClient';
import { USER_CONFIG_QUERY_KEY } from './queryKey';
import type { UserConfig } from './userConfigSchema';

/** The configuration in force, for code outside components; they have `useUserConfigQuery`. */
export function getCachedUserConfig(): UserConfig | null {
  return queryClient.getQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY) ?? null;
}
