/*
 * Carries typed notices between parts of the app through a synchronous emitter and one shared
 * instance. The `emit…` helpers pass a key of `AppEvents` to `emitLogged`, which logs the notice
 * and then calls the listeners held under that key's value. Nothing is stored or replayed, so a
 * listener hears only what is emitted after it was added.
 */
import { logger } from '@/platform/diagnostics/logger';

/** Short notices between parts of the app that do not know each other. */
export const AppEvents = {
  ToastShow: 'toastShow',
  OpenContinueModal: 'openContinueModal',
  ContinueChatUpdated: 'continueChatUpdated',
  ContinueChatRemoved: 'continueChatRemoved',
  ChallengeProgressUpdated: 'challengeProgressUpdated',
  EpisodeRatingPopup: 'episodeRatingPopup',
  LanguageChanged: 'languageChanged',
  ChatToast: 'chatToast',
} as const;

export interface ToastPayload {
  message: string;
  durationMs?: number;
}

export interface ContinueChatPayload {
  botId?: number;
  botName: string;
  botSlug: string;
  botAvatar: string | null;
  lastMessage: string;
  progressPercentage?: number;
}

export interface ChallengeProgressPayload {
  botId: number;
  botSlug: string;
  challenge_message_count?: number;
  challenge_status?: 'active' | 'completed' | 'failed';
  current_score?: number;
  max_score?: number;
  min_score?: number;
  progress_percentage?: number;
  challenge_message_threshold?: number;
}

export interface EpisodeRatingPayload {
  bot_id?: number | string;
  title?: string;
  subtitle?: string;
  event_name: string;
}

export interface ChatToastPayload {
  text: string;
  text_color?: string;
  bg_color?: string;
}

/**
 * Keyed by the values of `AppEvents`, not by its keys. `emitLogged` looks its argument types up
 * here, so a new event needs an entry in both places before it can be sent that way.
 */
export type AppEventArguments = {
  toastShow: [payload: ToastPayload];
  openContinueModal: [payload: Record<string, unknown>];
  continueChatUpdated: [payload: ContinueChatPayload];
  continueChatRemoved: [payload: { botSlug: string }];
  challengeProgressUpdated: [payload: ChallengeProgressPayload];
  episodeRatingPopup: [payload: EpisodeRatingPayload];
  languageChanged: [payload: { language: string }];
  chatToast: [payload: ChatToastPayload];
};

type Listener<Arguments extends unknown[]> = (...args: Arguments) => void;

/** Calls listeners at once, in the order in which they were added. */
export class EventEmitter<Events extends { [Name in keyof Events]: unknown[] }> {
  /** Lists are replaced, never changed: an emission that is under way keeps the one it began with. */
  private readonly listeners: {
    [Name in keyof Events]?: readonly Listener<Events[Name]>[];
  } = {};

  addListener<Name extends keyof Events>(
    event: Name,
    listener: Listener<Events[Name]>,
  ): { remove(): void } {
    this.listeners[event] = [...(this.listeners[event] ?? []), listener];
    // The handle removes by function identity: if the same function was added twice to this event,
    // either handle takes out both entries.
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>): void {
    const remaining = this.listeners[event]?.filter((entry) => entry !== listener);
    // An event without listeners has no key at all. A missing list gives undefined here and ends
    // in the harmless `delete` as well.
    if (remaining?.length) this.listeners[event] = remaining;
    else delete this.listeners[event];
  }

  emit<Name extends keyof Events>(event: Name, ...args: Events[Name]): void {
    for (const listener of this.listeners[event] ?? []) {
      // Caught for each listener by itself, so that the loop goes on after a throw. A promise that
      // a listener returns is not awaited, and its rejection is not caught here.
      try {
        listener(...args);
      } catch (error) {
        logger.info(`[eventBus] Error in event listener for ${String(event)}`, error);
      }
    }
  }

  removeAllListeners(event?: keyof Events): void {
    // Without a name the lists of all events go. An emission under way still finishes the array
    // that it holds.
    const names = event === undefined ? Object.keys(this.listeners) : [event];
    for (const name of names) delete this.listeners[name as keyof Events];
  }
}

export const appEventEmitter = new EventEmitter<AppEventArguments>();

export function emitToastEvent(payload: ToastPayload): void {
  emitLogged('ToastShow', payload);
}

export function emitShortToast(message: string): void {
  emitToastEvent({ message, durationMs: 2000 });
}

/** For a message's button that offers to go on with a chat. */
export function emitOpenContinueModalEvent(payload: Record<string, unknown> = {}): void {
  emitLogged('OpenContinueModal', payload);
}

export function emitContinueChatUpdatedEvent(payload: ContinueChatPayload): void {
  emitLogged('ContinueChatUpdated', payload);
}

export function emitContinueChatRemovedEvent(payload: { botSlug: string }): void {
  emitLogged('ContinueChatRemoved', payload);
}

export function emitChallengeProgressUpdatedEvent(payload: ChallengeProgressPayload): void {
  emitLogged('ChallengeProgressUpdated', payload);
}

export function emitLanguageChangedEvent(payload: { language: string }): void {
  emitLogged('LanguageChanged', payload);
}

function emitLogged<Name extends keyof typeof AppEvents>(
  name: Name,
  ...args: AppEventArguments[(typeof AppEvents)[Name]]
): void {
  // The log shows the key, such as ToastShow, whereas listeners are found by the value, toastShow.
  logger.log(`[EventBus] Emitting ${name} event`, ...args);
  appEventEmitter.emit(AppEvents[name], ...args);
}
