import { Text, type TextProps } from '@/components/text/Text';

interface TextLinkProps extends TextProps {
  onPress: () => void;
}

/** A link within a text. A browser passes it the return key, but takes it for no press by itself. */
export function TextLink({ onPress, ...textProps }: TextLinkProps) {
  const keys = {
    onKeyDown: ({ nativeEvent: { key } }: { nativeEvent: { key: string } }) => {
      if (key === 'Enter') onPress();
    },
  };
  return <Text role="link" onPress={onPress} {...keys} {...textProps} />;
}
