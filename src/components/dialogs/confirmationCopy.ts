/*
 * Holds the wording of the confirmation dialogs and two helpers that fit text into it. The texts
 * are constants; only the deletion of a chat has a placeholder, which has to go through
 * `replaceValue` before it is shown.
 */
import { cutToLength } from '@/values/text';

interface ConfirmationCopy {
  title: string;
  message: string;
  confirmText: string;
}

export const clearChatConfirmation: ConfirmationCopy = {
  title: 'Are you sure?',
  message: 'All messages will be deleted. Chat will restart.',
  confirmText: 'Replay',
};

/** The variable is the character's name. */
export const deleteChatConfirmation: ConfirmationCopy = {
  title: 'Are you sure?',
  message: '{{variable}} will forget everything. This is permanent.',
  confirmText: 'Delete',
};

export const deleteTurnConfirmation: ConfirmationCopy = {
  title: 'Delete this message?',
  message: 'This message and its replies will be permanently deleted.',
  confirmText: 'Delete',
};

export const logoutConfirmation: ConfirmationCopy = {
  title: 'Logout',
  message: 'Are you sure you want to logout?',
  confirmText: 'Logout',
};

export const eraseHistoryConfirmation: ConfirmationCopy = {
  title: 'Erase All Data',
  message:
    'This will permanently delete all your chat history and personal data. This action cannot be undone.',
  confirmText: 'Erase',
};

export const deleteAccountConfirmation: ConfirmationCopy = {
  title: 'Confirm deletion',
  message: 'Are you sure you want to delete your account? This cannot be undone.',
  confirmText: 'Delete',
};

/**
 * A template without the placeholder comes back unchanged.
 */
export function replaceValue(template: string, value: string): string {
  // A function, because a text would have its dollar signs interpreted.
  return template.replace('{{variable}}', () => value);
}

/**
 * The limit counts UTF-16 units and leaves out the dots, so a cut text can be up to three longer:
 * "abcde" with 4 gives "abcd...", while "abcd" stays as it is.
 */
export function truncate(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  return `${cutToLength(text, maxLength)}...`;
}
