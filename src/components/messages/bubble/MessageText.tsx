/*
 * Shows a bubble's text in one of three ways: as Markdown when the modality says so, as text with
 * styled spans and links, or as it stands when pretty formatting is off. Colours depend on the
 * side and the mode, since a user's bubble has its own background. Text below media gets extra
 * spacing in each case.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Markdown } from '@/components/markdown/Markdown';
import { Text } from '@/components/text/Text';
import { TextSpans } from '@/components/text/TextSpans';
import { MODALITY_TYPES } from '@/services/chat/chatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import type { PrettyFormatOptions } from '../messageProps';
import { ALL_FORMATS, bubbleMarkdownSheet } from './bubbleMarkdown';
import { SELECTS_MARKDOWN } from './longPressArea';

interface MessageTextProps {
  text: string;
  fromBot: boolean;
  hasMedia: boolean;
  modality?: string;
  /**
   * Left out, it counts as on, and the options below fall back to ALL_FORMATS.
   */
  enablePrettyFormatting?: boolean;
  prettyFormatOptions?: PrettyFormatOptions;
  /** Keeps the end of the last line free. */
  trailingSpacer?: ReactNode;
  onLinkPress: (url: string) => void;
}

export function MessageText({
  text,
  fromBot,
  hasMedia,
  modality,
  enablePrettyFormatting = true,
  prettyFormatOptions = ALL_FORMATS,
  trailingSpacer,
  onLinkPress,
}: MessageTextProps) {
  const styles = useStyles();
  const theme = useTheme();

  // Checked first, so enablePrettyFormatting has no say over Markdown; the format options still
  // count, through the sheet.
  if (modality === MODALITY_TYPES.markdown) {
    const sheet = bubbleMarkdownSheet(theme, fromBot, prettyFormatOptions);
    return (
      <View style={hasMedia && styles.underMedia}>
        <Markdown value={text} sheet={sheet} selectable={SELECTS_MARKDOWN} />
      </View>
    );
  }

  // The spacer stands inside the Text, so it flows after the last word and moves to a new line
  // when it no longer fits. That keeps the overlaid time off the words. A format that is switched
  // off passes no style for its spans, while links are styled regardless of the options.
  return (
    <Text style={[fromBot ? styles.botText : styles.userText, hasMedia && styles.underMedia]}>
      {enablePrettyFormatting ? (
        <TextSpans
          text={text}
          italicStyle={
            prettyFormatOptions.italic && (fromBot ? styles.botItalic : styles.userItalic)
          }
          boldStyle={prettyFormatOptions.bold && styles.bold}
          linkStyle={fromBot ? styles.botLink : styles.userLink}
          onLinkPress={onLinkPress}
        />
      ) : (
        text
      )}
      {trailingSpacer}
    </Text>
  );
}

/**
 * A bubble with media has little or no padding, so underMedia brings the text's own. In bold, the
 * weight has to follow the spread typography, or the token's weight would replace it.
 */
const useStyles = themedStyles(({ colors, spacing, mode }) => ({
  botText: { ...typographyTokens.para1, color: colors.text },
  userText: { ...typographyTokens.para1, color: colors.userBubbleText },
  underMedia: { marginTop: spacing.sm, paddingHorizontal: spacing.sm, paddingBottom: spacing.sm },
  botLink: {
    color: mode === 'light' ? colors.primary : colors.scale.primary[400],
    textDecorationLine: 'underline',
  },
  userLink: {
    ...typographyTokens.para1Demi,
    color: colors.userBubbleText,
    textDecorationLine: 'underline',
  },
  botItalic: { fontStyle: 'italic', color: colors.text200 },
  userItalic: {
    fontStyle: 'italic',
    // Grey cannot be read on the light mode's blue.
    color: mode === 'light' ? 'rgba(255, 255, 255, 0.85)' : colors.text200,
  },
  bold: { ...typographyTokens.para1Strong, fontWeight: '500' },
}));
