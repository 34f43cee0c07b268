import type { ViewProps } from 'react-native';

/** For a view whose taps a gesture takes: lets assistive technology press it too. */
export function activationProps(onActivate: () => void): ViewProps {
  return {
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityTap: onActivate,
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === 'activate') onActivate();
    },
  };
}
