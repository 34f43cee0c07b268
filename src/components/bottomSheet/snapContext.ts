import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface BottomSheetSnapContext {
  /** How far the collapsed sheet lies below its expanded place. */
  collapsedOffset: number;
  /** From the overlay's top to the content of an expanded sheet. */
  contentTopOffset: number;
  /** The sheet's place at this moment: 0 when expanded. */
  translateY: SharedValue<number>;
  expand: () => void;
}

export const SnapContext = createContext<BottomSheetSnapContext | null>(null);

/** Lets content follow the draggable sheet that holds it; null in every other sheet. */
export const useBottomSheetSnapContext = () => useContext(SnapContext);
