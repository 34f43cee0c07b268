/** What of a chat decides what its user may do at its foot. */
interface ChatState {
  /** The chat waits until the scene's video has been watched. */
  disableChatForScene: boolean;
  disableInput: boolean;
  isRegenerating: boolean;
  isResponseGenerating: boolean;
  /** The chat's first messages are picked from suggestions. */
  isSmartReplyMode: boolean;
  /** Suggestions are on their way, in a chat that begins with picks. */
  isGeneratingReplyWithLimit: boolean;
  haveSuggestionsFailed: boolean;
  hasText: boolean;
}

/** `isAnswering`: the bot is, so text can be sent, but neither voice nor suggestions be begun. */
export type BarMode =
  | { name: 'closed' }
  /** Closed, but a recording or dictation that is running may be finished. */
  | { name: 'regenerating' }
  /** Nothing may be written before a suggestion is picked. */
  | { name: 'picking'; isAnswering: boolean }
  | { name: 'writing'; isAnswering: boolean };

export type ComposerMode = BarMode | { name: 'scene' };

export function composerMode(chat: ChatState): ComposerMode {
  if (chat.disableChatForScene) return { name: 'scene' };
  // Suggestions that come late take nobody's words away.
  const mayWrite = chat.haveSuggestionsFailed || chat.hasText;
  const isWaiting = chat.isGeneratingReplyWithLimit && !mayWrite;
  if (chat.disableInput || isWaiting) return { name: 'closed' };
  if (chat.isRegenerating) return { name: 'regenerating' };
  const mustPick = chat.isSmartReplyMode && !mayWrite;
  return { name: mustPick ? 'picking' : 'writing', isAnswering: chat.isResponseGenerating };
}

/** Greyed, and takes no text. */
export function isShut({ name }: BarMode): boolean {
  return name === 'closed' || name === 'regenerating';
}

/** Whether voice and suggestions can be begun. */
export function isReady(mode: BarMode): boolean {
  return 'isAnswering' in mode && !mode.isAnswering;
}
