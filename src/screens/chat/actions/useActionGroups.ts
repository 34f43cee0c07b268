/*
 * Connects the parts of a conversation to React. Each hook subscribes to the store of its part, so
 * the component renders again when that state changes, and returns the state and the handlers
 * together as one flat group. The handlers are passed on as they are and do their work in the
 * conversation.
 */
import { useStore } from 'zustand';
import type { Conversation } from '@/screens/chat/Conversation';

/**
 * Joins two stores, the menu and dialog state and the steps of a report, with the report options
 * of the chat. The report state is spread later, so it would win if both had a key of the same
 * name.
 */
export function useModerationGroup({ chat, moderation }: Conversation, handleBack: () => void) {
  const { report } = moderation;
  const options = useStore(moderation.store);
  const flow = useStore(report.store);
  const reportOptions = useStore(chat.store, (state) => state.reportOptions);
  // Binds the screen's way back to the deletion, and is a new function on each render.
  const handleConfirmDeleteChat = () => moderation.confirmDeleteChat(handleBack);

  return {
    ...options,
    handleLongPressBotMessage: moderation.handleLongPressBotMessage,
    handleCloseMessageOptionsModal: moderation.handleCloseMessageOptionsModal,
    handleMessageOptionsReport: moderation.handleMessageOptionsReport,
    setShowClearChatConfirmationModal: moderation.setShowClearChatConfirmationModal,
    handleClearChat: moderation.handleClearChat,
    handleConfirmClearChat: moderation.handleConfirmClearChat,
    setShowDeleteConfirmationModal: moderation.setShowDeleteConfirmationModal,
    handleDeleteChat: moderation.handleDeleteChat,
    handleConfirmDeleteChat,
    ...flow,
    reportOptions,
    handleReport: report.handleReport,
    handleOptionSelect: report.handleOptionSelect,
    handleUserDescriptionChange: report.handleUserDescriptionChange,
    handleReportNext: report.handleReportNext,
    handleReportBack: report.handleReportBack,
    handleSubmitReportCallback: report.handleSubmitReportCallback,
    handleCloseReportModal: report.handleCloseReportModal,
  };
}

/**
 * Gives the upload flag and the voice handlers shorter names for the composer.
 */
export function useVoiceGroup({ voice }: Conversation) {
  const { isUploadingVoiceMessage } = useStore(voice.store);
  return {
    isUploading: isUploadingVoiceMessage,
    // An upload does not tell how far it has come.
    progress: 0,
    send: voice.handleSendVoiceMessage,
    cancel: voice.handleCancelVoiceUpload,
    retry: voice.handleRetryVoiceMessage,
  };
}

export function useReadAloudGroup({ readAloud }: Conversation) {
  const { synthesizingId } = useStore(readAloud.store);
  // Taken off their object, so these functions have to work without being called on it.
  const { onReadAloudPress, stopReadAloud } = readAloud;
  return { synthesizingId, onReadAloudPress, stopReadAloud };
}

export function useDeleteTurnGroup({ deleteTurn }: Conversation) {
  const state = useStore(deleteTurn.store);
  const { requestDeleteTurn, cancelDeleteTurn, confirmDeleteTurn } = deleteTurn;
  return { ...state, requestDeleteTurn, cancelDeleteTurn, confirmDeleteTurn };
}
