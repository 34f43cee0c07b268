/*
 * Asks for notification permission after a delay, or registers the device if permission is already
 * there. `arm` starts the delay, then `decide` reads the state: if nobody has asked yet, it waits
 * until home is uncovered, and if permission is granted or provisional, it registers at once.
 * `checkOnFocus` is a second way to the same `register`, for a permission given later. Both ways
 * read `isRegistered`, and `close` ends the wait.
 */
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { logger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import {
  checkNotificationPermissionState,
  markSilentAskFiredThisSession,
  NotificationPermissionState,
  resetSessionDismissal,
} from '@/services/notificationPermission/permissionState';

const DELAY_MS = 1000;
const FIRST_VISIT_DELAY_MS = 2500;
/** One modal may follow another after a moment. */
const RECHECK_MS = 450;

const { NOT_ASKED, GRANTED, PROVISIONAL } = NotificationPermissionState;

/** One home screen's question for notifications, and its registering of the device for them. */
export class PermissionAsk {
  private isArmed = false;
  /**
   * Set when the request resolves, whatever it answers. A rejection leaves it false, so a later
   * focus may try again.
   */
  private isRegistered = false;
  private hasSeenGranted = false;
  private isClosed = false;
  /**
   * Does nothing until `decide` puts the end of a real wait here.
   */
  private stopWaiting = () => {};

  /** Asks after a while, unless the returned function is called first. Only the first call counts. */
  arm(): () => void {
    // A repeated call gets a timer that is never started, so the function it returns does not stop
    // the first delay.
    const delay = new Timer();
    const isFirstVisit = getItem(MMKV_KEYS.isFirstVisit) === 'true';
    if (!this.isArmed)
      delay.start(isFirstVisit ? FIRST_VISIT_DELAY_MS : DELAY_MS, () => void this.decide());
    this.isArmed = true;
    return () => delay.stop();
  }

  /** The user may have allowed notifications in the settings meanwhile. */
  async checkOnFocus(): Promise<void> {
    try {
      // `isClosed` is read after the await, because the screen may go while the check is running.
      if ((await checkNotificationPermissionState()) !== GRANTED || this.isClosed) return;
      resetSessionDismissal();
      // The first granted result is only noted. Registering is left to a later focus, by which
      // time `decide` may have done it.
      const isFirst = !this.hasSeenGranted;
      this.hasSeenGranted = true;
      if (isFirst || this.isRegistered) return;
      logger.log('[HomeScreenWithTabs] Permission granted on re-focus, registering FCM token');
      await this.register();
    } catch (error) {
      logger.error('[HomeScreenWithTabs] Error checking permission on focus:', error);
    }
  }

  /**
   * Does not stop a running delay, which is up to the function from `arm`. If the delay still
   * ends, `decide` returns after its check.
   */
  close(): void {
    this.isClosed = true;
    this.stopWaiting();
  }

  private async decide(): Promise<void> {
    try {
      const state = await checkNotificationPermissionState();
      if (this.isClosed) return;
      if (state === NOT_ASKED) {
        logger.log(
          '[HomeScreenWithTabs] First launch - requesting notification permission after data load',
        );
        this.stopWaiting = whenUncovered(() => this.ask());
      } else if ((state === GRANTED || state === PROVISIONAL) && !this.isRegistered) {
        logger.log(
          '[HomeScreenWithTabs] Permission already granted - registering FCM token for current user',
        );
        await this.register();
      } else {
        logger.log('[HomeScreenWithTabs] Permission denied, showing nudge if needed');
      }
    } catch (error) {
      logger.warn('[HomeScreenWithTabs] Failed to request notification permission:', error);
    }
  }

  private ask(): void {
    // Given for both outcomes, so a failed request also counts as fired and leaves no unhandled
    // rejection.
    this.register().then(markSilentAskFiredThisSession, markSilentAskFiredThisSession);
  }

  private async register(): Promise<void> {
    await requestNotificationPermission();
    this.isRegistered = true;
  }
}

/** Runs the action once no modal and no floating video is up. Returns how to stop waiting. */
function whenUncovered(action: () => void): () => void {
  if (!isCovered()) {
    action();
    return () => {};
  }
  logger.log(
    '[HomeScreenWithTabs] Home modal/overlay active, deferring notification permission request',
  );
  const recheck = new Timer();
  const onChange = () => {
    // Changes during the pause do not restart it, since the cover is read again at its end.
    if (isCovered() || recheck.isRunning) return;
    recheck.start(RECHECK_MS, () => {
      // Covered again: the subscriptions stay, so the next uncovering starts a new pause.
      if (isCovered()) return;
      // Stops first, so that a store change caused by the action cannot run it a second time.
      stop();
      action();
    });
  };
  const endings = [
    useHomeModalGateStore.subscribe(onChange),
    useFloatingVideoPlayerStore.subscribe(onChange),
  ];
  function stop() {
    recheck.stop();
    for (const end of endings) end();
  }
  return stop;
}

const isCovered = () =>
  useHomeModalGateStore.getState().modalActive ||
  useFloatingVideoPlayerStore.getState().mode !== 'hidden';
