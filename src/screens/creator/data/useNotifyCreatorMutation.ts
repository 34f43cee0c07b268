/*
 * Writes the new subscription state into the cached creator detail before the server answers, and
 * puts the old detail back on failure. onMutate hands the account and the earlier detail to
 * onError as its context. Whatever the outcome, the detail is then invalidated, so the server has
 * the last word.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { postNotifyCreator } from '@/services/creator/creatorApi';
import { creatorKeys } from '@/services/creator/creatorKeys';
import type { CreatorDetail } from '@/services/creator/creatorRecords';
import { accountScope } from '@/services/session/accountScope';

/** Subscribes or unsubscribes: shown at once, taken back silently when the server refuses. */
export function useNotifyCreatorMutation(uuid: string) {
  const queryClient = useQueryClient();
  const queryKey = creatorKeys.detail(uuid);

  return useMutation({
    mutationFn: async (isActive: boolean) =>
      (await postNotifyCreator(uuid, isActive)).is_notify_enabled,
    onMutate: async (isActive) => {
      // Taken before the first await, so that it names the account that made the change.
      const account = accountScope();
      // An answer that is on its way would undo the change.
      await queryClient.cancelQueries({ queryKey });
      const previousDetail = queryClient.getQueryData<CreatorDetail>(queryKey);
      if (previousDetail) {
        queryClient.setQueryData(queryKey, { ...previousDetail, isNotifyEnabled: isActive });
      }
      return { account, previousDetail };
    },
    onError: (_error, _isActive, context) => {
      // After a change of account the old detail must not return to the cache.
      if (context?.account.isCurrent()) queryClient.setQueryData(queryKey, context.previousDetail);
    },
    // Not awaited, so the mutation does not stay pending during the refetch.
    onSettled: () => void queryClient.invalidateQueries({ queryKey }),
  });
}
