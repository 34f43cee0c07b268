/*
 * Loads one creator's detail and copies its counts into the cached user configuration, unless a
 * local count change is more recent than the answer. With refetchOnFocus, each focus of the screen
 * also marks the detail stale.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { getLastLocalCountAdjustAt, syncSelfStatsToUserConfig } from '@/services/creator/botCounts';
import { fetchCreatorDetail } from '@/services/creator/creatorApi';
import { creatorKeys } from '@/services/creator/creatorKeys';
import { mapWireToCreatorDetail } from '@/services/creator/creatorRecords';

/** A creator's card. The user's own also keeps the counts of their configuration in step. */
export function useCreatorDetailQuery(uuid: string, { refetchOnFocus = false } = {}) {
  const queryClient = useQueryClient();
  const query = useQuery({
    queryKey: creatorKeys.detail(uuid),
    queryFn: async ({ signal }) =>
      mapWireToCreatorDetail(await fetchCreatorDetail(uuid, signal), uuid),
    enabled: uuid !== '',
    staleTime: 60_000,
    gcTime: 300_000,
  });

  const { data, dataUpdatedAt, isSuccess, isFetching } = query;
  // The answer last synced by this mount; its timestamp keeps a rerender from syncing the same one
  // twice.
  const syncedAtRef = useRef(0);
  useEffect(() => {
    if (!isSuccess || isFetching || !data || dataUpdatedAt === syncedAtRef.current) return;
    // An answer from 1000 is skipped after a local change at 1500, as it may not include that
    // change; one from 2000 passes.
    if (dataUpdatedAt <= getLastLocalCountAdjustAt()) return;
    syncedAtRef.current = dataUpdatedAt;
    syncSelfStatsToUserConfig(queryClient, data);
  }, [queryClient, data, dataUpdatedAt, isSuccess, isFetching]);

  useFocusEffect(() => {
    if (!refetchOnFocus || uuid === '') return;
    const queryKey = creatorKeys.detail(uuid);
    // Invalidating refetches even within the 60 seconds of staleTime, but a fetch that is already
    // running is left to finish.
    void queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
  });

  return query;
}
