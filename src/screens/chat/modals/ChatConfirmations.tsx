/*
 * Renders three confirmation dialogs and wires each to the state and handlers it is given, keeping
 * none of its own. Showing a dialog takes both its flag and a focused screen; losing focus hides
 * it but leaves the flag as it was. Confirming a cleared chat has one more step, the replay
 * callback.
 */
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import {
  clearChatConfirmation,
  deleteChatConfirmation,
  deleteTurnConfirmation,
  replaceValue,
} from '@/components/dialogs/confirmationCopy';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import type { ChatModel } from '../useChat';

/**
 * Takes just two parts of the chat model, so other changes to the model do not touch these props.
 */
interface ChatConfirmationsProps extends Pick<ChatModel, 'moderation' | 'deleteTurn'> {
  isFocused: boolean;
  botName: string;
  /** The chat has been cleared. */
  onReplay?: () => void;
}

/**
 * Shared by both deletions and spread after their copy, so these values win over fields of the
 * same name there. Being a constant outside the component it cannot use the theme's colors.
 */
const DELETION = {
  confirmButtonColor: palette.primary[500],
  icon: <Icon name="delete-outline" size={S(28)} color={palette.white} />,
};

/** The questions before a chat or a turn is deleted, and before a chat starts over. */
export function ChatConfirmations({
  moderation,
  deleteTurn,
  isFocused,
  botName,
  onReplay,
}: ChatConfirmationsProps) {
  const { colors } = useTheme();
  const { setShowDeleteConfirmationModal, setShowClearChatConfirmationModal } = moderation;
  const { handleConfirmClearChat } = moderation;

  // The replay waits for the clearing and runs only if that reports success with a truthy result.
  // If the clearing rejects, the replay is not reached either.
  const clearAndReplay = async () => {
    if (await handleConfirmClearChat()) onReplay?.();
  };

  // The messages of the first and last dialog come after the spread copy, so the text with the
  // bot's name replaces the raw one.
  return (
    <>
      <ConfirmationModal
        {...deleteChatConfirmation}
        {...DELETION}
        visible={isFocused && moderation.showDeleteConfirmationModal}
        message={replaceValue(deleteChatConfirmation.message, botName)}
        onClose={() => setShowDeleteConfirmationModal(false)}
        onConfirm={moderation.handleConfirmDeleteChat}
      />
      <ConfirmationModal
        {...deleteTurnConfirmation}
        {...DELETION}
        visible={isFocused && deleteTurn.showDeleteConfirm}
        loading={deleteTurn.isDeleting}
        onClose={deleteTurn.cancelDeleteTurn}
        onConfirm={deleteTurn.confirmDeleteTurn}
      />
      <ConfirmationModal
        {...clearChatConfirmation}
        visible={isFocused && moderation.showClearChatConfirmationModal}
        message={replaceValue(clearChatConfirmation.message, botName)}
        confirmButtonColor={colors.primary}
        icon={<Icon name="reload" size={S(28)} color={palette.white} />}
        onClose={() => setShowClearChatConfirmationModal(false)}
        onConfirm={clearAndReplay}
      />
    </>
  );
}
