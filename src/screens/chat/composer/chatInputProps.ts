import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import type { Draft } from '../exchange/draft';
import type { ChatFlags } from '../messages/chatFlags';
import type { BarMode } from './composerMode';
import type { OnRecording } from './voice/VoiceRecorder';

export interface ChatInputProps {
  inputRef: RefObject<TextInput | null>;
  mode: BarMode;
  chatFlags: Pick<ChatFlags, 'autoReplyEnabled' | 'placeholderText' | 'sttEnabled'>;
  /** The caller clears it after a send. */
  draft: Draft;
  onInputChange(text: string): void;
  onSend(): void;
  onSendVoiceMessage: OnRecording;
  replies: SuggestedReplies;
}

export interface SuggestedReplies {
  /** They show in the message list, not in the panel under the bar. */
  areInline: boolean;
  /** The bulb has something to offer, to which the coachmark may point. */
  areOffered: boolean;
  texts: readonly string[];
  isLoading: boolean;
  /** The chat's first messages are picked from them, so their panel stays open. */
  picks?: 'first' | 'next';
  /** Each new value closes the panel. */
  closeCount: number;
  onFetch(): void;
  onSelect(text: string): void;
  onEdit(text: string): void;
  /** The user has asked for them. Not called for a panel that opens by itself. */
  onRequest?: () => void;
  onPanelChange(isOpen: boolean): void;
}
