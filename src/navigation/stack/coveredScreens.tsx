import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';

export interface CoveredScreens {
  /** The `presentation` of a stack's screens, and of those that open over everything else. */
  presentation: Record<'card' | 'modal', NativeStackNavigationOptions['presentation']>;
  /** Part of `screenLayout`. */
  layout(screen: { children: ReactElement }): ReactElement;
}

/** A phone keeps a covered screen as it is, and out of reach, by itself. */
export const coveredScreens: CoveredScreens = {
  presentation: { card: 'card', modal: 'fullScreenModal' },
  layout: ({ children }) => children,
};
