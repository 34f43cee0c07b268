/*
 * Picks what stands under the header: a loader, a failed first page with a retry button, or the
 * chat itself. In the chat, either the list or the notice of an unavailable bot fills the middle,
 * and below it comes the composer, the footer of an ended challenge, or nothing. The toast is
 * placed absolutely with a raised zIndex, so it lies over the rest though it comes first.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { ErrorOfflineState } from '@/components/errors/ErrorOfflineState';
import { BottomBar } from '@/components/layout/BottomBar';
import { LoadingIndicator } from '@/components/loader/LoadingIndicator';
import { useOfflineStatus } from '@/services/networkStatus';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';
import { ChallengeEndedFooter, isEndedStatus } from '../challenge/ChallengeEndedFooter';
import { NowPlayingPill } from '../nowPlaying/NowPlayingPill';
import { ChatResponseToast } from './ChatResponseToast';
import { ComposerArea } from './ComposerArea';
import { ListArea } from './ListArea';
import { StoryUnavailableState } from './StoryUnavailableState';
import type { MessageScreenModel } from './useMessageScreen';

/** Everything below the header. */
export function MessageScreenContent({ screen }: { screen: MessageScreenModel }) {
  const { chat, challenge } = screen;
  const { unavailableDoc } = chat;
  const { challengeStatus, shouldShowWin, shouldShowFail } = chat.challenge;
  const { bottom: insetsBottom } = useSafeAreaInsets();
  // Any one of the three takes the composer away. The last uses the same test as the footer below,
  // so the two never stand together.
  const showsComposer =
    !screen.chatFlags.hideInput &&
    !chat.moderation.showReportModal &&
    !isEndedStatus(challengeStatus);

  // Checked before the error, so an error kept from an earlier try does not show while the page
  // loads. The hooks above have to run before these early returns.
  if (chat.isLoading) return <LoadingIndicator />;
  // A bot known to be unavailable is not a failed fetch: its notice is shown instead, since trying
  // again is not the way out of it.
  if (chat.initialFetchError && !unavailableDoc) {
    return <FailedFirstPage onRetry={chat.history.tryAgain} />;
  }

  return (
    <View style={styles.fill}>
      <ChatResponseToast />
      <NowPlayingPill messages={chat.messages.list} showRow={screen.scrolling.showRow} />
      {unavailableDoc ? (
        <StoryUnavailableState bot={chat.bot} doc={unavailableDoc} />
      ) : (
        <ListArea screen={screen} insetsBottom={insetsBottom} />
      )}
      {isEndedStatus(challengeStatus) && (
        <ChallengeEndedFooter
          status={challengeStatus}
          onGoHome={challenge.onGoHome}
          onPlayAgain={challenge.onPlayAgain}
          insetsBottom={insetsBottom}
          modalVisible={shouldShowWin || shouldShowFail}
        />
      )}
      {showsComposer && <ComposerArea screen={screen} />}
    </View>
  );
}

/** It comes by itself, but nobody has to wait for that. */
function FailedFirstPage({ onRetry }: { onRetry: () => void }) {
  // This page takes the place of the whole chat, so it pads the bottom inset itself, and its
  // background covers the wallpaper behind it.
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { paddingBottom: bottom, backgroundColor: colors.background }]}>
      <ErrorOfflineState showHeader={false} isOffline={useOfflineStatus().isOffline} />
      <BottomBar style={styles.retry}>
        <WideButton title="Try again" onPress={onRetry} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  retry: { paddingHorizontal: spacing.xl, paddingBottom: spacing.lg },
});
