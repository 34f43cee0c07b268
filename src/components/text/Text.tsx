import { createContext, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, Platform } from 'react-native';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';

export interface TextProps extends NativeTextProps {
  ref?: Ref<NativeText>;
  'aria-live'?: 'polite' | 'assertive';
}

const IsSpanContext = createContext(false);

/**
 * Text in the app's face and the theme's text colour, unless its style says otherwise. Within
 * another `Text` it is a span and inherits both.
 */
export function Text({ style, ...props }: TextProps) {
  const styles = useStyles();
  const isSpan = useContext(IsSpanContext);
  // On phones only views understand `aria-live`.
  const live = Platform.OS === 'android' && { accessibilityLiveRegion: props['aria-live'] };
  const text = <NativeText {...props} {...live} style={isSpan ? style : [styles.text, style]} />;

  return isSpan ? text : <IsSpanContext value>{text}</IsSpanContext>;
}

const useStyles = themedStyles(({ colors }) => ({
  text: { color: colors.text, fontFamily: FontFamily.basierCircle.regular },
}));
