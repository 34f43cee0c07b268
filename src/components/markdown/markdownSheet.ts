/*
 * Turns a theme's colours and a caller's own styles into the one sheet that the markdown drawing
 * reads. Body text and list lines start from a shared base, and headings from a helper. The
 * caller's entries are spread after the defaults, so they win where both set a value. Quotes, list
 * items and markers also come in a second form for text that runs from the right.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { M } from '@/platform/display/scaling';
import type { HeadingLevel } from './markdownTree';

export interface MarkdownTheme {
  colors: { text: string; code: string; link: string; border: string };
}

/** Each entry is laid over the renderer's own. */
export type MarkdownStyles = Partial<
  Record<'text' | 'li' | 'em' | 'strong' | HeadingLevel, TextStyle> &
    Record<'paragraph' | 'blockquote', ViewStyle>
>;

/**
 * Taken from the function's result, so a new entry there is known to the drawing code at once.
 */
export type MarkdownSheet = ReturnType<typeof makeMarkdownSheet>;

/** How every element looks. Make it once for each look, not for each text. */
export function makeMarkdownSheet({ colors }: MarkdownTheme, styles: MarkdownStyles) {
  const base = { color: colors.text, fontSize: M(16), lineHeight: M(24) };
  // Paragraphs and table cells build on this, and code blocks use it as it is. List lines and
  // headings do not, so a change to `styles.text` passes them by.
  const text = { ...base, ...styles.text };
  const li = { ...base, ...styles.li };
  // `box` holds the margins and stands before the caller's entry, which can therefore replace them
  // as well.
  const heading = (level: HeadingLevel, size: number, lineHeight: number, box: ViewStyle) => ({
    color: colors.text,
    fontSize: M(size),
    lineHeight: M(lineHeight),
    fontWeight: '500' as const,
    ...box,
    ...styles[level],
  });
  const major = { marginTop: M(8), paddingBottom: M(4) };
  const minor = { marginTop: M(4), marginBottom: M(4) };
  // Sides must be written as `Left` or `Right` in the names, as `mirrored` swaps only those.
  const blockquote: ViewStyle = {
    opacity: 0.8,
    paddingLeft: M(12),
    borderLeftWidth: 3,
    borderLeftColor: colors.border,
    ...styles.blockquote,
  };
  // The least width lines up the text behind short markers such as `•` and `7.`; a longer number
  // widens its own marker, as it may not shrink.
  const marker = { ...li, flexShrink: 0, minWidth: M(20) };

  return StyleSheet.create({
    text,
    paragraph: { ...text, ...styles.paragraph },
    li,
    h1: heading('h1', 32, 40, major),
    h2: heading('h2', 28, 36, major),
    h3: heading('h3', 24, 32, minor),
    h4: heading('h4', 22, 28, minor),
    h5: heading('h5', 16, 24, minor),
    h6: heading('h6', 14, 20, minor),

    em: { ...styles.em },
    strong: { fontWeight: 'bold', ...styles.strong },
    del: { textDecorationLine: 'line-through' },
    link: { color: colors.link, fontStyle: 'italic' },
    codespan: { fontStyle: 'italic', fontWeight: '300', backgroundColor: colors.code },

    blockquote,
    blockquoteFromRight: mirrored(blockquote),
    list: { marginBottom: styles.paragraph?.marginBottom },
    listItem: { flexDirection: 'row' },
    listItemFromRight: { flexDirection: 'row-reverse' },
    marker: { ...marker, marginRight: M(6), textAlign: 'right' },
    markerFromRight: { ...marker, marginLeft: M(6), textAlign: 'left' },
    itemBody: { flexGrow: 1, flexShrink: 1 },
    sideways: { flexGrow: 0, marginTop: M(4), marginBottom: M(8) },
    codeBlock: { borderRadius: M(8), backgroundColor: colors.code },
    codeContent: { padding: M(16) },
    rule: { height: 1, marginVertical: M(4), backgroundColor: colors.border },
    table: {
      flexDirection: 'column',
      flexGrow: 1,
      // The scroller would cut off the last rule at a fraction of a point.
      paddingBottom: 1,
      borderTopWidth: 1,
      borderLeftWidth: 1,
      borderColor: colors.border,
    },
    tableRow: { flexDirection: 'row' },
    tableCell: {
      ...text,
      flexGrow: 1,
      width: M(100),
      paddingHorizontal: M(8),
      paddingVertical: M(4),
      borderRightWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.border,
    },
    tableHead: { fontWeight: 'bold', backgroundColor: colors.code },
  });
}

/**
 * Swaps the sides in the names and leaves the values alone: `paddingLeft: 12` becomes
 * `paddingRight: 12`, while `opacity` stays. It runs on the finished quote style, so sides that
 * the caller has set change over too.
 */
function mirrored(style: ViewStyle): ViewStyle {
  const sides: Record<string, string> = { Left: 'Right', Right: 'Left' };
  return Object.fromEntries(
    Object.entries(style).map(([key, value]) => [
      key.replace(/Left|Right/, (side) => sides[side] ?? side),
      value,
    ]),
  );
}
