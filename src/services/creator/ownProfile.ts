import type { QueryClient, QueryFilters } from '@tanstack/react-query';
import { apiService } from '@/services/api/apiService';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import type { UserConfig, UserConfigUser } from '@/services/userConfig/userConfigSchema';
import { creatorKeys, SELF_UUID } from './creatorKeys';
import type { CreatorDetail } from './creatorRecords';

/** The user's own detail is cached under "me", and under their real uuid once a link has named it. */
export const OWN_DETAILS: QueryFilters = {
  queryKey: creatorKeys.details,
  predicate: ({ queryKey, state }) =>
    queryKey.at(-1) === SELF_UUID || (state.data as CreatorDetail | undefined)?.isSelf === true,
};

/** The server takes a picture or a bio only together with name, gender and age; "." is no name. */
export async function sendProfileChange(
  { name, gender, age }: UserConfigUser,
  change: { avatar: string } | { bio: string },
): Promise<void> {
  await apiService.completeOnboarding(name?.trim() || '.', gender ?? '', age, undefined, change);
}

/** Shows a new avatar everywhere at once, until the server's copies arrive. */
export function primeAvatarCaches(queryClient: QueryClient, avatar: string): void {
  queryClient.setQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY, (config) =>
    config?.user ? { ...config, user: { ...config.user, avatar } } : undefined,
  );
  queryClient.setQueriesData<CreatorDetail>(
    OWN_DETAILS,
    (detail) => detail && { ...detail, avatar },
  );
  invalidateOwnProfile(queryClient);
}

export function syncEditedUserToCaches(queryClient: QueryClient, user: UserConfigUser): void {
  queryClient.setQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY, (config) => ({
    ...config,
    user: { ...config?.user, ...user },
  }));
  if (user.avatar) primeAvatarCaches(queryClient, user.avatar);
  else invalidateOwnProfile(queryClient);
}

function invalidateOwnProfile(queryClient: QueryClient): void {
  void queryClient.invalidateQueries({ queryKey: USER_CONFIG_QUERY_KEY });
  void queryClient.invalidateQueries(OWN_DETAILS);
}
