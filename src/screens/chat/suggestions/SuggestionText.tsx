import type { TextStyle } from 'react-native';
import { FormattedText } from '@/components/text/FormattedText';
import { themedStyles } from '@/theme/themedStyles';
import { systemFontOf, typographyTokens } from '@/theme/typography';

interface SuggestionTextProps {
  text: string | undefined;
  style: TextStyle;
  numberOfLines?: number;
}

/** A suggestion's words with their narration and speech. An empty text takes no line. */
export function SuggestionText({ text, ...props }: SuggestionTextProps) {
  const { narration, speech } = useStyles();
  if (!text) return null;
  return <FormattedText {...props} text={text} italicStyle={narration} boldStyle={speech} />;
}

const useStyles = themedStyles(({ colors }) => ({
  narration: { color: colors.text200, fontStyle: 'italic' },
  speech: { ...systemFontOf(typographyTokens.para1Strong), fontWeight: '500' },
}));
