/*
 * Renders one turn's Markdown with the sheet for the current theme and draws its pictures with
 * `StoryImage`. When both an id and a callback are given, each layout event passes the block's
 * height on.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Markdown } from '@/components/markdown/Markdown';
import { storySheets } from '@/components/markdown/storyMarkdown';
import { V } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { StoryImage } from './StoryImage';

interface StoryMessageRendererProps {
  markdown: string;
  /** It goes on from the turn above it. */
  tight?: boolean;
  messageId?: string;
  /**
   * The height is that of the block itself, without its margins, so a change of `tight` alone does
   * not alter it.
   */
  onHeightReport?: (messageId: string, height: number) => void;
}

/** A story's turn, over the full width like a page of a book. */
export const StoryMessageRenderer = memo(function StoryMessageRenderer({
  markdown,
  tight = false,
  messageId,
  onHeightReport,
}: StoryMessageRendererProps) {
  const { mode } = useTheme();

  return (
    <View
      testID="story_turn"
      style={[styles.storyBlock, tight && styles.tight]}
      onLayout={
        messageId && onHeightReport
          ? ({ nativeEvent }) => onHeightReport(messageId, nativeEvent.layout.height)
          : undefined
      }
    >
      <Markdown value={markdown} sheet={storySheets[mode]} Picture={StoryImage} selectable />
    </View>
  );
});

const styles = StyleSheet.create({
  storyBlock: { marginTop: V(16), marginBottom: V(4) },
  tight: { marginTop: V(6) },
});
