/*
 * Decides which prompt the home screen shows, and carries out what has to happen around it. Wishes
 * from storage, stores and local state go into `promptOrder` at every render; its answer feeds
 * effects that start an introduction, open the tutorial video or settle the notification question.
 * Those effects write back to the same state, so the next render finds the next prompt. Dismissing
 * a prompt withdraws its wish, which lets another take its turn. All the while the gate store is
 * told whether home still holds back other dialogs.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { useIsAskedLayerOpen, useIsScreenShown } from '@/components/dialogs/useLayer';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import type { WelcomePopupData } from '@/components/welcome/welcomeFormat';
import { preloadWelcomeImages, resolveWelcomePopupData } from '@/components/welcome/welcomePopup';
import { WELCOME_MODAL_DEV_FORCE } from '@/config/buildConfig';
import { getItem, MMKV_KEYS, removeItem } from '@/platform/storage/storage';
import { usePaymentSuccessOverlayStore } from '@/screens/home/streaks/paymentSuccessOverlayStore';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent, hasOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { closeCheckin, useDailyCheckinStore } from '@/services/dailyCheckinStore';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { decideOnNotifications } from './notificationDecision';
import { type HomePrompt, type Intro, promptOrder } from './promptOrder';
import { useHomeModalSettleDelay } from './useHomeModalSettleDelay';

export interface HomePrompts {
  shown: HomePrompt | null;
  /** Is up or waits for its turn, so that its pictures are worth loading. */
  wanted: Record<HomePrompt, boolean>;
  /** The user has closed it. */
  dismiss(prompt: HomePrompt): void;
}

const INTRO_PAUSE_MS = 500;

const EVENTS = {
  novels: ANALYTICS_EVENTS.FIRST_TIME_NOVEL_POPUP_VIEWED,
  challenge: ANALYTICS_EVENTS.FIRST_TIME_CHALLENGE_POPUP_VIEWED,
  tutorial: ANALYTICS_EVENTS.FIRST_TIME_TUTORIAL_VIEWED,
};

/** Gathers the wishes, does what `promptOrder` says is due, and publishes the gate. */
export function useHomePrompts(isWebViewOpen: boolean): HomePrompts {
  const isBlocked = useIsBlocked();
  const isSettled = useHomeModalSettleDelay(isBlocked);
  const [welcome, dismissWelcome] = useWelcome();
  const reward = useDailyCheckinStore((checkin) => checkin.pending);
  const [intro, setIntro] = useState<Intro | null>(null);
  const [notifications, setNotifications] = useState(false);
  const [isDecided, setIsDecided] = useState(false);

  // An event whose report failed may become pending again; this screen still offers it only once.
  const [offered, setOffered] = useState<Partial<Record<keyof typeof EVENTS, true>>>({});
  const tutorialUrl = useUserConfigQuery().userConfig?.tutorial_video_url;
  const owesNovels = useIsPending(EVENTS.novels) && !offered.novels;
  const owesChallenge = useIsPending(EVENTS.challenge) && !offered.challenge;
  const owesTutorial = useIsPending(EVENTS.tutorial) && !offered.tutorial;

  // The novels go before the challenge when both are owed. The tutorial counts as owed only with a
  // non-empty address, so it has to wait until the user configuration has arrived.
  const { shown, dueIntro, isTutorialDue, mayDecide, holdsGate } = promptOrder(
    {
      welcome,
      reward,
      intro,
      owedIntro: (owesNovels && 'novels') || (owesChallenge && 'challenge') || null,
      isTutorialOwed: owesTutorial && typeof tutorialUrl === 'string' && tutorialUrl !== '',
      notifications,
      isDecided,
    },
    { isBlocked, isSettled, isWebViewOpen },
  );

  // The event is used up only when the pause ends. If `dueIntro` changes after, say, 300 ms, the
  // timer is cleared and the introduction remains owed. Once set, `intro` keeps it alive through
  // interruptions until the user dismisses it.
  useEffect(() => {
    if (!dueIntro) return;
    const pause = setTimeout(() => {
      setIntro(dueIntro);
      setOffered((before) => ({ ...before, [dueIntro]: true }));
      void fireOneTimeEvent({ eventName: EVENTS[dueIntro] });
    }, INTRO_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [dueIntro]);

  // Marking the tutorial as offered ends its being owed, so a later render cannot open the video
  // again. The open player then counts as a block in `useIsBlocked`.
  useEffect(() => {
    if (!isTutorialDue || !tutorialUrl) return;
    setOffered((before) => ({ ...before, tutorial: true }));
    void fireOneTimeEvent({ eventName: EVENTS.tutorial });
    useFloatingVideoPlayerStore.getState().openFloating({ url: tutorialUrl, source: 'home' });
  }, [isTutorialDue, tutorialUrl]);

  // The wish is set before the question is marked as decided, so that the decision never stands
  // without its prompt. When `mayDecide` turns false, the cleanup calls off a running check and
  // forgets the outcome, and the next turn decides afresh.
  useEffect(() => {
    if (!mayDecide) return;
    const callOff = decideOnNotifications((shouldAsk) => {
      if (shouldAsk) setNotifications(true);
      setIsDecided(true);
    });
    return () => {
      callOff();
      setIsDecided(false);
    };
  }, [mayDecide]);

  useEffect(() => useHomeModalGateStore.getState().setHomeActive(holdsGate), [holdsGate]);
  // Releases the gate when home goes away. As a cleanup of the effect above it would also run
  // before every change of `holdsGate`.
  useEffect(() => () => useHomeModalGateStore.getState().setHomeActive(false), []);

  // During the pause `intro` is still null but `dueIntro` is known, which gives the pictures 500
  // ms to load. Those of the challenge are wanted even earlier, while the novels are up.
  const nextIntro = intro ?? dueIntro;
  return {
    shown,
    wanted: {
      welcome,
      reward,
      novels: nextIntro === 'novels',
      challenge: nextIntro === 'challenge' || (nextIntro === 'novels' && owesChallenge),
      notifications,
    },
    dismiss(prompt) {
      if (prompt === 'welcome') dismissWelcome();
      else if (prompt === 'reward') closeCheckin();
      else if (prompt === 'notifications') setNotifications(false);
      else setIntro(null);
    },
  };
}

/**
 * Each hook is called before the results are combined. Inside the `||` chain a true value would
 * skip the later ones and break the fixed order of hooks.
 */
function useIsBlocked(): boolean {
  const isFocused = useIsScreenShown();
  const hasVideo = useFloatingVideoPlayerStore((player) => player.mode !== 'hidden');
  const isCelebrating = usePaymentSuccessOverlayStore((overlay) => overlay.visible);
  const isUserElsewhere = useIsAskedLayerOpen();
  return !isFocused || hasVideo || isCelebrating || isUserElsewhere;
}

/**
 * Storage is read once, at mounting. Dismissing clears the state for this mount and both keys for
 * the next.
 */
function useWelcome(): [isWanted: boolean, dismiss: () => void] {
  const [record, setRecord] = useState(owedWelcome);
  useEffect(() => preloadWelcomeImages(record), [record]);
  const dismiss = () => {
    setRecord(null);
    removeItem(MMKV_KEYS.isFirstVisit);
    removeItem(MMKV_KEYS.WELCOME_POPUP_DATA);
  };
  return [record !== null, dismiss];
}

function owedWelcome(): WelcomePopupData | null {
  const isFirstVisit = WELCOME_MODAL_DEV_FORCE || getItem(MMKV_KEYS.isFirstVisit) === 'true';
  return isFirstVisit ? resolveWelcomePopupData() : null;
}

/** Read at every render: the list changes only with the user configuration, which causes one. */
function useIsPending(eventName: string): boolean {
  return useSyncExternalStore(withoutSignal, () => hasOneTimeEvent(eventName));
}

/**
 * Defined outside the hook so that React sees the same subscription at every render and does not
 * subscribe again.
 */
const withoutSignal = () => () => {};
