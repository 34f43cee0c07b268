/*
 * Builds the markdown sheets for story text and for play guides, each in a dark and a light
 * version. All four are made once, when the module loads, from one theme maker and two style
 * makers. The play guide's styles are the story's own with only the text style changed.
 */
import { M, S, V } from '@/platform/display/scaling';
import { getStoryColors } from '@/theme/storyColors';
import { type MarkdownStyles, type MarkdownTheme, makeMarkdownSheet } from './markdownSheet';

/**
 * Must be declared above the sheets: they are built at load and read it through
 * `makeStoryMarkdownStyles`, while the functions below are hoisted and may stand anywhere.
 */
export const STORY_LINE_HEIGHT = M(26);

/** A story's turn, like a page of a book. */
export const storySheets = {
  dark: makeMarkdownSheet(makeStoryMarkdownTheme(true), makeStoryMarkdownStyles(true)),
  light: makeMarkdownSheet(makeStoryMarkdownTheme(false), makeStoryMarkdownStyles(false)),
};

/** A play guide, whose lines must be exactly as high as they are counted. */
export const playGuideSheets = {
  dark: makeMarkdownSheet(makeStoryMarkdownTheme(true), makeMarkdownStyles(true)),
  light: makeMarkdownSheet(makeStoryMarkdownTheme(false), makeMarkdownStyles(false)),
};

export function makeStoryMarkdownTheme(isDark: boolean): MarkdownTheme {
  return {
    colors: {
      text: getStoryColors(isDark).text,
      code: isDark ? '#161b22' : '#f6f8fa',
      link: '#58a6ff',
      border: isDark ? '#30363d' : '#d0d7de',
    },
  };
}

function makeStoryMarkdownStyles(isDark: boolean): MarkdownStyles {
  const colors = getStoryColors(isDark);
  const size = { fontSize: M(16), lineHeight: STORY_LINE_HEIGHT };
  const text = { ...size, color: colors.text, letterSpacing: M(-0.3) };
  // Takes unscaled numbers and scales them itself, so a size already passed through `M` or `V`
  // would be scaled twice.
  const heading = (fontSize: number, lineHeight: number, below: number) => ({
    color: colors.title,
    fontSize: M(fontSize),
    lineHeight: M(lineHeight),
    fontWeight: '700' as const,
    marginBottom: V(below),
  });

  return {
    text,
    li: text,
    paragraph: { marginBottom: V(8) },
    em: { ...size, color: colors.emText, fontStyle: 'italic' },
    h1: heading(26, 28, 8),
    h2: heading(24, 30, 8),
    h3: heading(22, 26, 6),
    blockquote: {
      overflow: 'hidden',
      marginVertical: V(8),
      paddingTop: V(12),
      paddingRight: S(16),
      paddingBottom: V(4),
      paddingLeft: S(12),
      borderLeftWidth: 2,
      borderLeftColor: colors.blockquoteBorder,
      borderRadius: S(8),
      backgroundColor: colors.blockquoteBg,
    },
  };
}

function makeMarkdownStyles(isDark: boolean): MarkdownStyles {
  const styles = makeStoryMarkdownStyles(isDark);
  // `li` is the same object as the story's `text`, so both must be replaced, or list items would
  // keep the font padding that Android adds.
  const text = { ...styles.text, includeFontPadding: false };
  return { ...styles, text, li: text };
}
