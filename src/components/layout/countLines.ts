import type { TextProps } from '@/components/text/Text';

/** `tops` says where each line begins; it is empty where every line has the style's height. */
export type LineCountHandler = (lines: number, tops: readonly number[]) => void;

/** Props that make a text report its number of lines. */
export function countLines(_lineHeight: number, onCount: LineCountHandler): TextProps {
  return {
    onTextLayout: ({ nativeEvent }) =>
      onCount(
        nativeEvent.lines.length,
        nativeEvent.lines.map(({ y }) => y),
      ),
  };
}
