import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/**
 * The app's default pressable; it does not dim unless the caller asks for it. One that holds other
 * pressables passes `accessibilityRole="none"`, since a button must not contain buttons.
 */
export function TouchableOpacityWrapper(props: TouchableOpacityProps) {
  return <TouchableOpacity activeOpacity={1} accessibilityRole="button" {...props} />;
}
