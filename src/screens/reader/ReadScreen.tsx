/*
 * Joins a novel's loaded state to its views. useReadScreen turns the opener's bot into the
 * reading, whose fields go on to ReadContent, while the open video and the share and start actions
 * are held here and passed down as callbacks. One list ref is shared by ReadContent, which
 * receives it, and the scroll tracker, which uses it to go to the bottom. The header and the
 * content share through the same function.
 */
import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMessageScreenScroll } from '@/components/scrollToBottom/useMessageScreenScroll';
import { botShareContent } from '@/components/share/botShareContent';
import { FullScreenVideoModal } from '@/components/video/fullScreen/FullScreenVideoModal';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { handleButtonPress } from '@/navigation/links/handleButtonPress';
import type { ScreenProps } from '@/navigation/routes';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { useMessageScreenBackHandler } from '@/navigation/useMessageScreenBackHandler';
import { logger } from '@/platform/diagnostics/logger';
import { shareOnce } from '@/platform/sharing/shareOnce';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { ReadContent } from './ReadContent';
import { ReadHeader } from './ReadHeader';
import type { ReadList } from './ReadMessageList';
import type { NovelBot } from './reading';
import { useReadScreen } from './useReadScreen';

/**
 * The back handler also takes the state of suggestions. The reader has none, so it passes fixed
 * values, kept outside the component so that they are not rebuilt on each render.
 */
const WITHOUT_SUGGESTIONS = {
  areSuggestionsVisible: false,
  isSmartReplyMode: false,
  setShouldCloseSuggestions: () => {},
};

/** A finished chat, read from its start like a story. It ends with the way into a chat of one's own. */
export function ReadScreen({ route }: ScreenProps<'Read'>) {
  const { handleBack, ...novel } = useReadScreen(route.params.bot);
  const { bot, novelMeta } = novel;
  const { navigation, navigate } = useDebouncedNavigation();
  const { bottom } = useSafeAreaInsets();
  const { tracker, showScrollToBottom } = useMessageScreenScroll();
  const listRef = useRef<ReadList>(null);
  // An empty string means that no video is open, so one state holds both the address and the
  // visibility of the player.
  const [videoUrl, setVideoUrl] = useState('');
  const closeVideo = () => setVideoUrl('');

  useStartedEvent(bot.id ?? 0);
  // The effect does nothing on mount: it returns clearScrollTimeout as its cleanup, which runs on
  // unmount or when the tracker changes, so a pending timer does not outlive the screen.
  useEffect(() => tracker.clearScrollTimeout, [tracker]);
  useMessageScreenBackHandler({
    ...WITHOUT_SUGGESTIONS,
    handleBack,
    showFullScreenVideo: videoUrl !== '',
    handleCloseFullScreenVideo: closeVideo,
  });

  const share = () => shareNovel(bot);
  const startChat = () => {
    // A bot_link wins over the bot itself; null, undefined and an empty string open the message
    // screen with this bot.
    if (bot.bot_link) handleButtonPress({ url: bot.bot_link, type: 'link' }, navigation);
    else navigate(ROOT_STACK_SCREENS.MESSAGE, { bot });
  };

  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={theme.colors.background} barStyle="light-content" />
      <ReadHeader
        bot={bot}
        creatorName={novelMeta?.creator?.name}
        onBackPress={handleBack}
        onSharePress={share}
      />
      <ReadContent
        {...novel}
        listRef={listRef}
        handleScroll={tracker.handleScroll}
        insetsBottom={bottom}
        onStartChat={startChat}
        onSharePress={share}
        onVideoPress={setVideoUrl}
        scrollToBottom={() => tracker.scrollToBottom(listRef)}
        showScrollToBottom={showScrollToBottom}
      />
      <FullScreenVideoModal
        visible={videoUrl !== ''}
        videoUrl={videoUrl}
        botName={bot.name ?? ''}
        botAvatar={bot.avatar ?? null}
        onClose={closeVideo}
        onStartTalking={closeVideo}
        showStartTalkingButton={false}
      />
    </View>
  );
}

/** With the id that the opener knew, before any page has come. */
function useStartedEvent(botId: number): void {
  // State keeps the first id it was given, so the event is not sent again when the first page
  // brings another. Opened without an id, it reports 0 even if the page then says 4.
  const [id] = useState(botId);
  useEffect(() => {
    trackEvent(ANALYTICS_EVENTS.READ_SCREEN_VIEWED, { bot_id: id, novel_id: id });
  }, [id]);
}

function shareNovel({ id, sceneId, share_text }: NovelBot): void {
  const params = { bot_id: id, novel_id: id, scene_id: sceneId ?? null };
  trackEvent(ANALYTICS_EVENTS.CHAT_SCREEN_SHARE_CLICKED, params);
  shareOnce(botShareContent(share_text)).catch((error) =>
    logger.warn('The novel could not be shared:', error),
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.neutral[1000] } });
