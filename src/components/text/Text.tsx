import { createContext, isValidElement, type ReactNode, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, Platform } from 'react-native';
import { cappedTextScale } from '@/platform/display/textScale';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';
import { isRecord } from '@/values/records';

export interface TextProps extends NativeTextProps {
  ref?: Ref<NativeText>;
  'aria-live'?: 'polite' | 'assertive';
}

const IsSpanContext = createContext(false);

/**
 * Text in the app's face and the theme's text colour, unless its style says otherwise. Within
 * another `Text` it is a span and inherits both. A record that a server sent in place of a text is
 * left out: React would take the whole screen down.
 */
export function Text({ style, children, ...props }: TextProps) {
  const styles = useStyles();
  const isSpan = useContext(IsSpanContext);
  // On phones only views understand `aria-live`.
  const live = Platform.OS === 'android' && { accessibilityLiveRegion: props['aria-live'] };
  const { allowFontScaling = true, maxFontSizeMultiplier } = props;
  const capped = cappedTextScale(allowFontScaling ? maxFontSizeMultiplier || Infinity : 1);
  const text = (
    <NativeText {...props} {...live} style={isSpan ? style : [styles.text, capped, style]}>
      {withoutRecords(children)}
    </NativeText>
  );

  return isSpan ? text : <IsSpanContext value>{text}</IsSpanContext>;
}

function withoutRecords(children: ReactNode): ReactNode {
  if (isDrawable(children)) return children;
  return Array.isArray(children) ? children.map(withoutRecords) : null;
}

const isDrawable = (child: ReactNode): boolean =>
  Array.isArray(child) ? child.every(isDrawable) : !isRecord(child) || isValidElement(child);

const useStyles = themedStyles(({ colors }) => ({
  text: { color: colors.text, fontFamily: FontFamily.basierCircle.regular },
}));
