/*
 * Gathers the modals of a chat screen and connects each to the screen model, which holds the
 * flags, the data and the handlers. A modal changes nothing itself but calls back into the model,
 * and the changed flags come down again as visible. Each flag is combined with the screen's focus,
 * so a modal left open goes away with the focus and returns with it if its flag is still set.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useIsAskedLayerOpen } from '@/components/dialogs/useLayer';
import { FullScreenVideoModal } from '@/components/video/fullScreen/FullScreenVideoModal';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { isChallengerBot } from '@/services/chat/botTypes';
import type { MessageScreenModel } from '../screen/useMessageScreen';
import { ChatConfirmations } from './ChatConfirmations';
import { MenuModal } from './MenuModal';
import { MessageOptionsModal } from './messageOptions/MessageOptionsModal';
import { RatingReviewModal } from './rating/RatingReviewModal';
import { ReportModal } from './report/ReportModal';

/** All that a chat raises over its conversation. None of it shows over another screen. */
export function MessageScreenModals({ screen }: { screen: MessageScreenModel }) {
  // Two challenge objects are in use: this one gives the give-up request and the replay, while
  // chat.challenge tells whether a challenge is running.
  const { chat, chatFlags, handlers, challenge } = screen;
  const { bot, moderation, deleteTurn } = chat;
  const { showMenu, setShowMenu } = chat.menu;
  const { hideInput, disableInput, playGuideDoc } = chatFlags;
  const isFocused = useIsFocused();
  // Holds back the rating alone; the other modals depend on focus and their own flags.
  const isUserElsewhere = useIsAskedLayerOpen();
  const navigation = useNavigation();
  // Goes to both the menu and the message options, so reporting is offered in both or in neither.
  // Either a hidden or a disabled input is enough to drop it.
  const showReportOption = !hideInput && !disableInput;

  const openPlayGuide = () => {
    // The menu shows its guide entry under the same condition; the check here also narrows the
    // type for the route's parameter.
    if (playGuideDoc) {
      navigation.navigate(ROOT_STACK_SCREENS.PLAY_GUIDE, { playGuide: playGuideDoc });
    }
  };

  // Sharing needs a bot with a share text and is left out of previews. Giving up needs a challenge
  // that is both active and in the status "active", so a finished one no longer offers it. The
  // rating falls back to "Character" for an empty name as well as a missing one, whereas the video
  // and the confirmations turn only a missing name into an empty text. A hidden input also removes
  // the video's button to start talking, but a merely disabled one does not.
  return (
    <>
      <MenuModal
        visible={isFocused && showMenu}
        bot={bot}
        onClose={() => setShowMenu(false)}
        onClearChat={moderation.handleClearChat}
        onReport={moderation.handleReport}
        onDeleteChat={moderation.handleDeleteChat}
        shareable={!screen.isPreview && Boolean(bot.share_text)}
        onSharePress={handlers.handleShareBot}
        showPlayVideoOption={handlers.hasTutorialVideo}
        onPlayVideo={handlers.handleOpenSharedVideoFullscreen}
        showPlayGuideOption={Boolean(playGuideDoc)}
        onPlayGuide={openPlayGuide}
        showReportOption={showReportOption}
        isChallengeMode={chat.challenge.isActive && chat.challenge.challengeStatus === 'active'}
        isChallengerBot={isChallengerBot(bot.bot_type)}
        onGiveUp={challenge.requestGiveUp}
      />
      <ReportModal
        visible={isFocused && moderation.showReportModal}
        step={moderation.reportStep}
        selectedReason={moderation.selectedReportReason}
        userDescription={moderation.userReportDescription}
        reportOptions={moderation.reportOptions}
        isSubmitting={moderation.isSubmittingReport}
        onOptionSelect={moderation.handleOptionSelect}
        onNext={moderation.handleReportNext}
        onUserDescriptionChange={moderation.handleUserDescriptionChange}
        onSubmit={moderation.handleSubmitReportCallback}
        onClose={moderation.handleCloseReportModal}
      />
      <MessageOptionsModal
        visible={isFocused && moderation.showMessageOptionsModal}
        messageId={moderation.selectedMessageId}
        messageText={moderation.selectedMessageText}
        isMarkdown={moderation.isSelectedMessageMarkdown}
        messagePosition={moderation.selectedMessagePosition}
        fromBot={moderation.selectedMessageFromBot}
        showReportOption={showReportOption}
        showDeleteTurn={moderation.selectedMessageDeletable}
        onClose={moderation.handleCloseMessageOptionsModal}
        onReport={moderation.handleMessageOptionsReport}
        onDeleteTurn={deleteTurn.requestDeleteTurn}
      />
      <RatingReviewModal
        visible={isFocused && screen.showRatingModal && !isUserElsewhere}
        subjectName={bot.name || 'Character'}
        subjectImage={bot.avatar ?? ''}
        onClose={handlers.handleRatingDismiss}
        onSubmit={handlers.handleRatingSave}
        onDismissWithData={handlers.handleRatingDismissWithData}
      />
      <FullScreenVideoModal
        visible={isFocused && screen.showFullScreenVideo}
        videoUrl={screen.selectedVideoUrl}
        botName={bot.name ?? ''}
        botAvatar={bot.avatar}
        onClose={handlers.handleCloseFullScreenVideo}
        onStartTalking={handlers.handleStartTalking}
        showStartTalkingButton={!hideInput}
      />
      <ChatConfirmations
        moderation={moderation}
        deleteTurn={deleteTurn}
        isFocused={isFocused}
        botName={bot.name ?? ''}
        onReplay={challenge.onReplay}
      />
    </>
  );
}
