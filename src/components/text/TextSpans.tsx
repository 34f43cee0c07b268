import type { StyleProp, TextStyle } from 'react-native';
import { TextLink } from '@/components/controls/TextLink';
import { isFollowedInText } from '@/services/links/textLink';
import { linkAddress } from '@/values/linkAddress';
import { linkifyText, type TextSegment } from '@/values/linkifyText';
import { Text } from './Text';

export interface SpanStyles {
  /** Of narration, between asterisks. */
  italicStyle?: StyleProp<TextStyle>;
  /** Of speech, between double quotes. */
  boldStyle?: StyleProp<TextStyle>;
}

interface TextSpansProps extends SpanStyles {
  text: string;
  linkStyle?: StyleProp<TextStyle>;
  /** Without it a link is plain text. */
  onLinkPress?: (url: string) => void;
}

/** The spans of a role-play text, for the inside of a `Text`. Its markers stay visible. */
export function TextSpans({ text, ...look }: TextSpansProps) {
  const segments = linkifyText(text);
  return segments.map((segment, position) => drawSpan(segment, position, look));
}

function drawSpan(
  segment: TextSegment,
  key: number,
  { italicStyle, boldStyle, linkStyle, onLinkPress }: Omit<TextSpansProps, 'text'>,
) {
  const styled = (value: string, style: StyleProp<TextStyle>) =>
    style ? (
      <Text key={key} style={style}>
        {value}
      </Text>
    ) : (
      value
    );

  if (segment.type === 'italic') return styled(`*${segment.value}*`, italicStyle);
  if (segment.type === 'bold') return styled(`"${segment.value}"`, boldStyle);
  if (segment.type !== 'link' || !onLinkPress || !isFollowedInText(segment.url)) {
    return segment.value;
  }
  return (
    <TextLink key={key} style={linkStyle} onPress={() => onLinkPress(linkAddress(segment.url))}>
      {segment.value}
    </TextLink>
  );
}
