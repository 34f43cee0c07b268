/*
 * Shows a play guide's description under a titled header, as plain text or Markdown depending on
 * the content type. `LineCounter` gets the same trimmed text and reports to `fold`, which decides
 * whether a toggle is needed and where Markdown has to be cut. Plain text folds through
 * `numberOfLines`, while Markdown is rendered whole inside a view that hides what lies past a
 * measured height. The toggle changes nothing but `isExpanded`, so the measured values survive
 * folding and unfolding.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { LineCounter } from '@/components/layout/LineCounter';
import { Markdown } from '@/components/markdown/Markdown';
import { playGuideSheets, STORY_LINE_HEIGHT } from '@/components/markdown/storyMarkdown';
import { Text } from '@/components/text/Text';
import type { PlayGuideDoc } from '@/navigation/routes';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { PlayGuideGlyph } from './PlayGuideGlyph';

const FOLDED_LINES = 3;
/**
 * The cap applies to the plain body and to its counter alike, because a counter that scaled
 * differently would wrap the text at other places and report the wrong number of lines.
 */
const MAX_FONT_SCALE = 1.3;

/** The creator's words on how to play, folded to three lines. */
export function ChatPlayGuideCard({ doc }: { doc: PlayGuideDoc }) {
  const styles = useStyles();
  const sheet = playGuideSheets[useTheme().mode];
  const [isExpanded, setIsExpanded] = useState(false);
  // Assumed until the lines are counted, so that a long guide never shows unfolded.
  const [needsFolding, setNeedsFolding] = useState(true);
  // A starting guess from the nominal line height; the first count replaces it with the measured
  // cut.
  const [foldedHeight, setFoldedHeight] = useState(FOLDED_LINES * STORY_LINE_HEIGHT);

  // This return must stay below the hooks, so that they run in the same order whether or not there
  // is text. A missing description and one of nothing but spaces both end here.
  const text = doc.content?.description?.trim();
  if (!text) return null;
  const isMarkdown = doc.content?.type === 'markdown';
  const isFolded = needsFolding && !isExpanded;

  // `tops` counts from zero, so `tops[3]` is the top of the fourth line, the first one to hide.
  // With three lines or fewer there is no such entry; the 0 then falls back to the minimum in
  // `cutAt`, and `needsFolding` turns false, which removes both the cut and the toggle.
  const fold = (lines: number, tops: readonly number[]) => {
    setNeedsFolding(lines > FOLDED_LINES);
    setFoldedHeight(cutAt(tops[FOLDED_LINES] ?? 0));
  };

  // Used twice: as the body of a plain guide, and as the fallback handed to `Markdown`.
  const plainBody = (
    <Text
      style={styles.body}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      numberOfLines={isFolded ? FOLDED_LINES : undefined}
    >
      {text}
    </Text>
  );

  return (
    <View testID="chat_play_guide" style={styles.card}>
      <View style={styles.header}>
        <PlayGuideGlyph color={palette.warning[400]} />
        <Text style={styles.title} maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {doc.header?.label?.trim() || 'Play guide'}
        </Text>
      </View>
      <View>
        <LineCounter
          style={isMarkdown ? sheet.text : styles.body}
          maxFontSizeMultiplier={isMarkdown ? undefined : MAX_FONT_SCALE}
          onCount={fold}
        >
          {text}
        </LineCounter>
        {isMarkdown ? (
          <View style={isFolded && [styles.folded, { maxHeight: foldedHeight }]}>
            <Markdown value={text} sheet={sheet} selectable={false} fallback={plainBody} />
          </View>
        ) : (
          plainBody
        )}
      </View>
      {needsFolding && (
        <Pressable
          testID="chat_play_guide_toggle"
          aria-label={isExpanded ? 'Show less play guide' : 'Show more play guide'}
          aria-expanded={isExpanded}
          activeOpacity={0.8}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text style={styles.toggleText} maxFontSizeMultiplier={MAX_FONT_SCALE}>
            {isExpanded ? 'Show Less' : 'Show More'}
          </Text>
          <Icon
            name={isExpanded ? 'chevron-up' : 'chevron-down'}
            size={S(16)}
            color={styles.toggleText.color}
          />
        </Pressable>
      )}
    </View>
  );
}

/** Markdown is cut just below the top of the first hidden line, which a large font moves down. */
function cutAt(hiddenLineTop: number): number {
  // The nominal height of three lines is the floor. If a line were 24 high, the floor would be 72:
  // a measured top of 80.4 gives 81 + 2 = 83, and a top of 0 gives 74.
  return Math.ceil(Math.max(hiddenLineTop, FOLDED_LINES * STORY_LINE_HEIGHT)) + 2;
}

const useStyles = themedStyles(({ mode }) => {
  const isDark = mode === 'dark';
  return {
    card: {
      gap: M(4),
      marginTop: M(8),
      paddingVertical: M(12),
      paddingHorizontal: M(16),
      borderWidth: S(1.5),
      borderStyle: 'dashed',
      borderColor: palette.warning[900],
      borderRadius: M(12),
      backgroundColor: isDark ? palette.neutral[1000] : palette.white,
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: M(6) },
    title: {
      ...typographyTokens.para1,
      flexShrink: 1,
      fontFamily: FontFamily.basierCircle.medium,
      color: palette.warning[400],
    },
    body: {
      ...typographyTokens.para2,
      letterSpacing: S(-0.28),
      color: palette.neutral[isDark ? 0 : 1000],
    },
    folded: { overflow: 'hidden' },
    toggle: { flexDirection: 'row', alignItems: 'center', gap: S(2), marginTop: S(8) },
    toggleText: { ...typographyTokens.body3, color: palette.neutral[isDark ? 200 : 600] },
  };
});
