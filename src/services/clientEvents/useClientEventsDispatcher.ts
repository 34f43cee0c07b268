/*
 * Ties the recorder's user, the dispatcher and the recording of app state changes to the life of
 * the component that mounts the hook. The user id goes into the recorder, and the dispatcher gets
 * a getter instead of a value, so a change of user needs no restart. React runs the effects in
 * their written order, so the id is set before the dispatcher can start.
 */
import { useEffect } from 'react';
import { whenDatabasesPrepared } from '@/platform/database/sqlite';
import { appState } from '@/platform/lifecycle/appState';
import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { useAuthStore } from '@/services/session/authStore';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { createTransitionRecorder, type Visibility } from './appStateTransitions';
import { startClientEventsDispatcher, stopClientEventsDispatcher } from './dispatcher';
import { getClientEventsUserId, setClientEventsUserId } from './recorder';
import { rotateSessionIfStale, touchSession } from './session';

/**
 * Runs the sending of client events while the signed-in navigator is shown: events belong to the
 * signed-in user, and moves to the background and back are recorded.
 */
export function useClientEventsDispatcher(): void {
  const userId = useSignedInUserId();

  useEffect(() => {
    // Nobody is '' when read but null when set, so the two forms are converted here.
    if (userId !== getClientEventsUserId()) setClientEventsUserId(userId || null);
  }, [userId]);

  useEffect(() => {
    // The databases may become ready only after the unmount. The flag then prevents a start that
    // no cleanup would stop.
    let isWanted = true;
    whenDatabasesPrepared(() => {
      if (isWanted) startClientEventsDispatcher(getClientEventsUserId);
    });
    return () => {
      isWanted = false;
      stopClientEventsDispatcher();
    };
  }, []);

  useEffect(followAppState, []);
}

function useSignedInUserId(): string {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const { userConfig } = useUserConfigQuery();
  // This comes before the stored id is looked at, which would otherwise still name a user after
  // the sign-out.
  if (!isAuthenticated) return '';
  return String(userConfig?.user?.user_id || storage.getString(MMKV_KEYS.USER_ID) || '');
}

function followAppState(): () => void {
  const recordTransition = createTransitionRecorder();
  // The starting point must be known, or the first report of an unchanged state would count as a
  // move.
  let last: Visibility = appState.current === 'background' ? 'background' : 'foreground';
  rotateSessionIfStale();

  return appState.subscribe((state) => {
    // 'inactive' leaves `last` as it is, so going from active to inactive and back is no move.
    if (state !== 'active' && state !== 'background') return;
    const current: Visibility = state === 'active' ? 'foreground' : 'background';
    if (current === last) return;
    const from = last;
    const at = Date.now();
    last = current;
    // Leaving marks the time from which the next return measures staleness. Both happen before the
    // move is recorded, and all three calls share one `at`.
    if (current === 'foreground') rotateSessionIfStale(at);
    else touchSession(at);
    recordTransition(from, current, at);
  });
}
