import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { S } from '@/platform/display/scaling';
import { CircleCloseIcon } from './CircleCloseIcon';

interface CloseIconProps {
  onPress: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CloseIcon({ onPress, size = 24, style, testID }: CloseIconProps) {
  return (
    <Pressable aria-label="Close" hitSlop={10} style={style} testID={testID} onPress={onPress}>
      <CircleCloseIcon size={S(size)} circleFill="#313232" xFill="#919291" />
    </Pressable>
  );
}
