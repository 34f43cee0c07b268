/*
 * Puts together the reading screen: wallpaper, message list and the button back to the start. It
 * folds the separate props into one novel object for the list's rows and passes the remaining
 * props on as they are. The list reports back the footer's height and whether it is in view; the
 * first two reports steer the button's position, and the second also marks the novel as finished.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import pattern from '@/assets/chat/chat.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { ScrollToBottomButton } from '@/components/scrollToBottom/ScrollToBottomButton';
import { V } from '@/platform/display/scaling';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { palette } from '@/theme/palette';
import { type ListInputs, ReadMessageList } from './ReadMessageList';
import type { Novel } from './rows/ReadMessageRow';

/**
 * Fields of the novel that are worked out here, and so are not asked of the caller.
 */
type Derived = 'storyTitle' | 'creatorName' | 'bottomInset' | 'onFooterLayout';

interface ReadContentProps extends ListInputs, Omit<Novel, Derived> {
  insetsBottom: number;
  /** The list is not inverted: this leads back to the novel's start. */
  scrollToBottom: () => void;
  showScrollToBottom: boolean;
}

/** The novel on the chat's wallpaper, with the way back to its start floating over it. */
export function ReadContent({
  actors,
  bot,
  novelMeta,
  insetsBottom,
  onStartChat,
  onSharePress,
  onVideoPress,
  scrollToBottom,
  showScrollToBottom,
  ...list
}: ReadContentProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  const [isFooterVisible, setIsFooterVisible] = useState(false);
  useCompletedEvent(isFooterVisible, bot.id);

  // ?? replaces a missing name but keeps an empty one.
  const novel: Novel = {
    actors,
    bot,
    novelMeta,
    storyTitle: bot.name ?? 'Story',
    creatorName: novelMeta?.creator?.name ?? bot.name ?? '',
    bottomInset: insetsBottom,
    onFooterLayout: setFooterHeight,
    onStartChat,
    onSharePress,
    onVideoPress,
  };
  // The button stands clear of the footer once that is both in view and measured: a height of 120
  // gives 120 + V(8). Until then it keeps a fixed distance.
  const clearance = isFooterVisible && footerHeight > 0 ? footerHeight + V(8) : V(76);

  return (
    <View style={styles.area}>
      <OptimizedImage source={pattern} style={styles.pattern} />
      <ReadMessageList {...list} novel={novel} onFooterVisibilityChange={setIsFooterVisible} />
      <ScrollToBottomButton
        iconName="chevrons-up"
        showScrollToBottom={showScrollToBottom}
        onPress={scrollToBottom}
        bottom={insetsBottom + clearance}
      />
    </View>
  );
}

/**
 * Reports at most once per mount, however often the reader scrolls to the end and away. If the id
 * arrives after the end is reached, the effect runs again and reports then.
 */
function useCompletedEvent(isAtEnd: boolean, novelId?: number): void {
  // A ref, since noting the report needs no new render.
  const isSent = useRef(false);
  useEffect(() => {
    if (!isAtEnd || !novelId || isSent.current) return;
    isSent.current = true;
    trackEvent(ANALYTICS_EVENTS.NOVEL_COMPLETED, { novel_id: novelId });
  }, [isAtEnd, novelId]);
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: palette.neutral[1000] },
  // Fainter than in a chat: here one reads.
  pattern: { ...StyleSheet.absoluteFill, opacity: 0.03 },
});
