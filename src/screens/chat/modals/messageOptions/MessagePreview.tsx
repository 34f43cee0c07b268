import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { TextSpans } from '@/components/text/TextSpans';
import { typographyTokens } from '@/theme/typography';
import { useMessageOptionsStyles } from './messageOptionsStyles';

interface MessagePreviewProps {
  text: string;
  fromBot: boolean;
  width: number;
  maxHeight: number;
  numberOfLines: number;
}

/** A copy of the pressed bubble. */
export function MessagePreview({ text, fromBot, numberOfLines, ...size }: MessagePreviewProps) {
  const styles = useMessageOptionsStyles();
  return (
    <View
      testID="message_options_preview"
      role="group"
      aria-label="Selected message"
      style={[styles.preview, fromBot ? styles.botPreview : styles.userPreview, size]}
    >
      <Text
        testID="message_options_preview_text"
        numberOfLines={numberOfLines}
        style={[styles.text, !fromBot && styles.userText]}
      >
        <TextSpans
          text={text}
          italicStyle={styles.italic}
          boldStyle={typographyTokens.para1Strong}
        />
      </Text>
    </View>
  );
}
