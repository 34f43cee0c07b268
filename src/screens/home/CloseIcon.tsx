/*
 * Draws a round close icon inside a touchable area that reaches 10 beyond its edges.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { CircleCloseIcon } from '@/components/CircleCloseIcon';
import { TouchableOpacityWrapper } from '@/components/TouchableOpacityWrapper';
import { S } from '@/platform/scaling';

interface CloseIconProps {
  onPress: () => void;
  /**
   * Before scaling: S is applied when the icon is drawn.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Also serves as the accessibility label, so a screen reader may speak it.
   */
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
