/*
 * Draws the message in a bubble of its sender's colours, within the size and the line count that
 * the layout worked out. Markdown and plain text have separate renderers, but both sit inside one
 * Text, which carries the line limit.
 */
import { View } from 'react-native';
import { MarkdownLines } from '@/components/markdown/Markdown';
import { bubbleMarkdownSheet } from '@/components/messages/bubble/bubbleMarkdown';
import { Text } from '@/components/text/Text';
import { TextSpans } from '@/components/text/TextSpans';
import { useTheme } from '@/theme/ThemeProvider';
import { typographyTokens } from '@/theme/typography';
import { useMessageOptionsStyles } from './messageOptionsStyles';

interface MessagePreviewProps {
  text: string;
  isMarkdown: boolean;
  fromBot: boolean;
  width: number;
  /**
   * A cap and not a height, so a short message gets a lower bubble.
   */
  maxHeight: number;
  /**
   * At least 1 from the layout, even where maxHeight leaves no room for a line.
   */
  numberOfLines: number;
}

/** A copy of the pressed bubble. */
export function MessagePreview({
  text,
  isMarkdown,
  fromBot,
  numberOfLines,
  ...size
}: MessagePreviewProps) {
  // The rest object size holds width and maxHeight, and stands last in the style so that it wins
  // over the bubble styles.
  const styles = useMessageOptionsStyles();
  const theme = useTheme();
  return (
    <View
      testID="message_options_preview"
      role="group"
      aria-label="Selected message"
      style={[styles.preview, fromBot ? styles.botPreview : styles.userPreview, size]}
    >
      <Text
        testID="message_options_preview_text"
        numberOfLines={numberOfLines}
        style={[styles.text, !fromBot && styles.userText]}
      >
        {isMarkdown ? (
          <MarkdownLines value={text} sheet={bubbleMarkdownSheet(theme, fromBot)} />
        ) : (
          <TextSpans
            text={text}
            italicStyle={styles.italic}
            boldStyle={typographyTokens.para1Strong}
          />
        )}
      </Text>
    </View>
  );
}
