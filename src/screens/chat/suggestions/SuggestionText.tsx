import type { TextStyle } from 'react-native';
import { FormattedText } from '@/components/text/FormattedText';
import { themedStyles } from '@/theme/themedStyles';
import { systemFontOf, typographyTokens } from '@/theme/typography';

interface SuggestionTextProps {
  text: string | undefined;
  style: TextStyle;
  numberOfLines?: number;
  isOnBubble?: boolean;
}

/** A suggestion's words with their narration and speech. An empty text takes no line. */
export function SuggestionText({ text, isOnBubble, ...props }: SuggestionTextProps) {
  const { narration, onBubble, speech } = useStyles();
  if (!text) return null;
  return (
    <FormattedText
      {...props}
      text={text}
      italicStyle={[narration, isOnBubble && onBubble]}
      boldStyle={speech}
    />
  );
}

const useStyles = themedStyles(({ colors, mode }) => ({
  narration: { color: colors.text200, fontStyle: 'italic' },
  // Grey cannot be read on the light mode's blue.
  onBubble: mode === 'light' ? { color: 'rgba(255, 255, 255, 0.75)' } : {},
  speech: { ...systemFontOf(typographyTokens.para1Strong), fontWeight: '500' },
}));
