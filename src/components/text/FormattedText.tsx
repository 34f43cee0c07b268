import { Text, type TextProps } from './Text';
import { type SpanStyles, TextSpans } from './TextSpans';

interface FormattedTextProps extends SpanStyles, Pick<TextProps, 'style' | 'numberOfLines'> {
  text: string;
}

/** A suggestion or a short message whose narration and speech have styles of their own. */
export function FormattedText({ style, numberOfLines, ...spans }: FormattedTextProps) {
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      <TextSpans {...spans} />
    </Text>
  );
}
