import type { QueryClient } from '@tanstack/react-query';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { creatorKeys } from './creatorKeys';

/** For after a change whose answer was lost, too: only the server can tell what stories there are. */
export function refreshStories(queryClient: QueryClient): void {
  void queryClient.invalidateQueries({ queryKey: creatorKeys.all });
  void queryClient.invalidateQueries({ queryKey: USER_CONFIG_QUERY_KEY });
}
