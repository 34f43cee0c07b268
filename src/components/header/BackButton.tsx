/*
 * A pressable back arrow whose spacing is left to the caller's style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { theme } from '@/theme/theme';

interface BackButtonProps {
  'aria-label'?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The arrow has no text, so the label names the button; the search layer replaces it with "Close
 * search".
 */
export function BackButton({ 'aria-label': label = 'Back', onPress, style }: BackButtonProps) {
  return (
    <Pressable aria-label={label} onPress={onPress} style={style}>
      <BackArrowIcon size={theme.iconSizes[16]} color={theme.colors.text} />
    </Pressable>
  );
}
