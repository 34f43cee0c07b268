import { Text, type TextProps } from '@/components/text/Text';
import { PREVIEW_MAX_FONT_SCALE } from '@/screens/studio/draft/constants';

/** The drawn screens do not grow with the system's font size, so their texts hardly may. */
export function PreviewText({ numberOfLines = 1, ...props }: TextProps) {
  return (
    <Text maxFontSizeMultiplier={PREVIEW_MAX_FONT_SCALE} numberOfLines={numberOfLines} {...props} />
  );
}
