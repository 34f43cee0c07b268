/*
 * Renders a text as nested pieces, as `highlightSegments` cuts it, and gives the highlighted ones
 * a second style on top of the base style.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { highlightSegments } from './highlight';

interface HighlightedTextProps {
  text: string;
  /**
   * Ignored when the text has *marked words* of its own.
   */
  highlight?: string;
  style: StyleProp<TextStyle>;
  highlightStyle: StyleProp<TextStyle>;
}

export function HighlightedText({ text, highlight, style, highlightStyle }: HighlightedTextProps) {
  return (
    <Text style={style}>
      {highlightSegments(text, highlight).map((segment, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
        <Text key={position} style={segment.highlighted && highlightStyle}>
          {segment.text}
        </Text>
      ))}
    </Text>
  );
}
