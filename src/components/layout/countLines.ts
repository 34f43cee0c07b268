import type { TextProps } from '@/components/text/Text';

/** Props that make a text report its number of lines. */
export function countLines(_lineHeight: number, onCount: (lines: number) => void): TextProps {
  return { onTextLayout: ({ nativeEvent }) => onCount(nativeEvent.lines.length) };
}
