import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TextLink } from '@/components/controls/TextLink';
import { DESCRIPTION_TOGGLE } from '@/config/sharedCopy';
import { linesFor } from '@/platform/display/scaling';
import { Text } from './Text';

interface ExpandableTextProps {
  text: string;
  /** So much of the text shows until it is expanded. */
  collapsedLength: number;
  style: StyleProp<TextStyle>;
  linkStyle: StyleProp<TextStyle>;
}

/** The start of a description on two lines, with a link to the whole of it. */
export function ExpandableText({ text, collapsedLength, style, linkStyle }: ExpandableTextProps) {
  const [isExpanded, setExpanded] = useState(false);
  if (!isExpanded) {
    return (
      <Text numberOfLines={linesFor(2)} style={style}>
        {text.slice(0, collapsedLength)}
        <TextLink style={linkStyle} onPress={() => setExpanded(true)}>
          {DESCRIPTION_TOGGLE.more}
        </TextLink>
      </Text>
    );
  }
  return (
    <View>
      <Text style={style}>{text}</Text>
      <TextLink style={[style, linkStyle, styles.less]} onPress={() => setExpanded(false)}>
        {DESCRIPTION_TOGGLE.less}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({ less: { alignSelf: 'flex-start' } });
