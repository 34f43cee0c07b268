import type { OnRecording } from './voice/VoiceRecorder';

export interface ChatInputProps {
  /** The caller owns the text, and clears it after a send. */
  input: string;
  onInputChange(text: string): void;
  onSend(): void;
  onSendVoiceMessage: OnRecording;
  placeholderText?: string;
  /** The microphone records voice messages; otherwise it dictates. */
  sttEnabled: boolean;

  disabled: boolean;
  /** A recording or dictation that is running may be finished although the bar is disabled. */
  allowActiveVoiceActionWhenDisabled: boolean;
  /** The bot is answering: text can be sent, but no voice or suggestions begun. */
  isReplyGenerationBlocked: boolean;

  /** There is a bulb, with its coachmark and its panel. */
  autoReplyEnabled: boolean;
  /** The bulb has something to offer, to which the coachmark may point. */
  hasUsefulBulb: boolean;
  messageSuggestions: readonly string[];
  isLoadingSuggestions: boolean;
  onFetchSuggestions(): void;
  onSuggestionSelect(text: string): void;
  onSuggestionEdit(text: string): void;
  onSuggestionsVisibilityChange(isOpen: boolean): void;
  /** The bulb opens the panel. Not called for one that opens by itself. */
  onPanelRequest?: () => void;
  /** Each new value closes the panel. */
  onCloseSuggestions: number;
  /** The chat's first messages are picked from suggestions, whose panel stays open. */
  isSmartReplyMode: boolean;
  /** The user can only pick. */
  mustPick: boolean;
  isFirstSmartReply: boolean;

  /** Suggestions show in the message list, not in the panel. */
  isInlineSuggestionsLayout: boolean;
  forceBulbGlow: boolean;
  onBulbPressOverride?: () => void;
}
