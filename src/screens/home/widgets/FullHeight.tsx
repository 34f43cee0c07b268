import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';

/** How much of a scene's list can be seen between the header and the floating bar. */
export const VisibleHeightContext = createContext(0);

/** Gives a widget that fills its parent a place among other sections. */
export function FullHeight({ children }: { children: ReactNode }) {
  return <View style={{ height: useContext(VisibleHeightContext) }}>{children}</View>;
}
