/*
 * Builds the colours and text styles that markdown takes in a bubble and keeps each finished sheet
 * for the life of the module. Sender, theme and allowed formats go into a key; a sheet is built
 * only when that key is new.
 */
import type { TextStyle } from 'react-native';
import {
  type MarkdownSheet,
  type MarkdownStyles,
  makeMarkdownSheet,
} from '@/components/markdown/markdownSheet';
import { makeStoryMarkdownTheme } from '@/components/markdown/storyMarkdown';
import { M, V } from '@/platform/display/scaling';
import type { Theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { PrettyFormatOptions } from '../messageProps';

export const ALL_FORMATS: PrettyFormatOptions = { bold: true, italic: true };

/**
 * Shared by all bubbles, so those that look alike get the very same object.
 */
const sheets = new Map<string, MarkdownSheet>();

/** The look of markdown in a bubble; each is made once. */
export function bubbleMarkdownSheet(
  { mode, colors }: Theme,
  fromBot: boolean,
  options = ALL_FORMATS,
): MarkdownSheet {
  const color = fromBot ? colors.text : colors.userBubbleText;
  // The user's bubble is dark in both modes.
  const isOnDark = mode === 'dark' || !fromBot;
  // Whatever changes a sheet's look must be part of this key, or a bubble would get the sheet of
  // another. An option left out joins as an empty place and so has a different key from `false`.
  const key = [color, isOnDark, options.bold, options.italic].join();
  const sheet =
    sheets.get(key) ??
    makeMarkdownSheet(
      { colors: { ...makeStoryMarkdownTheme(isOnDark).colors, text: color } },
      buildMarkdownStyles({ ...typographyTokens.para1, color }, options),
    );
  sheets.set(key, sheet);
  return sheet;
}

function buildMarkdownStyles(
  typography: TextStyle,
  { bold, italic }: PrettyFormatOptions,
): MarkdownStyles {
  // The typography is spread first, so that the heading's own size, line height and weight win
  // over it.
  const heading = (size: number, lineHeight: number, below: number): TextStyle => ({
    ...typography,
    fontSize: M(size),
    lineHeight: M(lineHeight),
    fontWeight: '700',
    marginBottom: V(below),
  });

  return {
    text: typography,
    li: typography,
    paragraph: { marginBottom: V(4) },
    em: italic ? { fontStyle: 'italic' } : undefined,
    strong: { ...typography, fontWeight: bold ? '700' : 'normal' },
    h1: heading(20, 24, 6),
    h2: heading(18, 22, 6),
    h3: heading(16, 20, 4),
  };
}
