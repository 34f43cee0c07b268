export type Intro = 'novels' | 'challenge';
export type HomePrompt = 'welcome' | 'reward' | Intro | 'notifications';

/** What would like to come up over the home screen. */
export interface Wishes {
  welcome: boolean;
  reward: boolean;
  /** The introduction that has been offered and not closed yet. */
  intro: Intro | null;
  /** The first introduction that the user is still owed. */
  owedIntro: Intro | null;
  isTutorialOwed: boolean;
  notifications: boolean;
  /** Whether to ask for notifications has been decided since the screen last became free. */
  isDecided: boolean;
}

export interface Blockers {
  /** Home is out of focus, or a floating video, a celebration or something that the user opened is up. */
  isBlocked: boolean;
  /** It has not been blocked for a while. */
  isSettled: boolean;
  isWebViewOpen: boolean;
}

export interface PromptOrder {
  shown: HomePrompt | null;
  /** Its turn has come: it is offered after a short pause. */
  dueIntro: Intro | null;
  isTutorialDue: boolean;
  mayDecide: boolean;
  /** Nobody else may prompt over the home screen. */
  holdsGate: boolean;
}

/** One prompt at a time: welcome, reward, the introductions, the tutorial video, notifications. */
export function promptOrder(wishes: Wishes, blockers: Blockers): PromptOrder {
  const { welcome, reward, intro, owedIntro, isTutorialOwed, notifications, isDecided } = wishes;
  const { isBlocked, isSettled, isWebViewOpen } = blockers;

  const ahead = (welcome && 'welcome') || (reward && 'reward') || intro;
  const isFree = !isBlocked && !ahead;
  const dueIntro = isFree ? owedIntro : null;
  const isTutorialDue = isFree && !dueIntro && isTutorialOwed;
  const isAnotherDue = dueIntro !== null || isTutorialDue;
  const first = ahead ?? (notifications && !isAnotherDue ? 'notifications' : null);

  return {
    shown: !isBlocked && isSettled ? first : null,
    dueIntro,
    isTutorialDue,
    mayDecide: !isBlocked && !welcome && !intro && !isAnotherDue,
    holdsGate: isBlocked || isWebViewOpen || first !== null || isAnotherDue || !isDecided,
  };
}
