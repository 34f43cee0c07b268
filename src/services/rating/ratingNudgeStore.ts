import { create } from 'zustand';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';

interface NudgeContent {
  title: string;
  subtitle: string;
  /** What raised the nudge; sent with the rating and with the bar's analytics events. */
  event: string;
}

interface RatingNudgeState extends NudgeContent {
  visible: boolean;
  /** The app's own nudge, once in the life of an installation. */
  armOnBotMessage(): void;
  /** The server's nudge: shows every time, also after a rating. */
  triggerDynamic(content: { [Field in keyof NudgeContent]?: NudgeContent[Field] | null }): void;
  /** Hides the nudge. */
  dismissSession(): void;
  /** Remembers that a rating has been accepted. */
  persistSubmitted(): void;
  reset(): void;
}

const DEFAULT_CONTENT: NudgeContent = {
  title: 'Rate us 5 stars',
  subtitle: 'Rate your experience',
  event: 'bot_message_nudge',
};

export const useRatingNudgeStore = create<RatingNudgeState>((set, get) => ({
  visible: false,
  ...DEFAULT_CONTENT,
  armOnBotMessage: () => {
    const { APP_RATING_NUDGE_SHOWN, APP_RATING_NUDGE_SUBMITTED } = MMKV_KEYS;
    if (get().visible || isSet(APP_RATING_NUDGE_SHOWN) || isSet(APP_RATING_NUDGE_SUBMITTED)) return;
    persistFlag(APP_RATING_NUDGE_SHOWN, 'shown');
    set({ visible: true, ...DEFAULT_CONTENT });
  },
  triggerDynamic: ({ title, subtitle, event }) =>
    set({
      visible: true,
      title: title ?? DEFAULT_CONTENT.title,
      subtitle: subtitle ?? DEFAULT_CONTENT.subtitle,
      event: event ?? DEFAULT_CONTENT.event,
    }),
  dismissSession: () => set({ visible: false }),
  persistSubmitted: () => persistFlag(MMKV_KEYS.APP_RATING_NUDGE_SUBMITTED, 'submitted'),
  reset: () => set({ visible: false, ...DEFAULT_CONTENT }),
}));

const isSet = (key: string) => getItem(key) === '1';

function persistFlag(key: string, name: string): void {
  try {
    setItem(key, '1');
  } catch (error) {
    logger.warn(`[RatingNudge] failed to persist ${name} flag`, error);
  }
}
