import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacityWrapper } from '@/components/controls/TouchableOpacityWrapper';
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
    <TouchableOpacityWrapper
      accessibilityLabel={testID}
      hitSlop={10}
      style={style}
      testID={testID}
      onPress={onPress}
    >
      <CircleCloseIcon size={S(size)} circleFill="#313232" xFill="#919291" />
    </TouchableOpacityWrapper>
  );
}
