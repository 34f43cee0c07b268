/*
 * Gives a draggable sheet one handle for touch, keyboard and screen readers. Touches go to the pan
 * gesture passed in, while arrow keys and accessibility actions meet in `adjust`, which calls the
 * parent's callbacks. It holds no state: the announced value follows `isExpanded`.
 */
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';

interface DragBandProps {
  drag: PanGesture;
  height: number;
  rightGutter: number;
  /** Where the sheet rests. */
  isExpanded: boolean;
  onExpand: () => void;
  onClose: () => void;
}

/** The invisible strip at the top of a draggable sheet by which it is held. */
export function DragBand({
  drag,
  height,
  rightGutter,
  isExpanded,
  onExpand,
  onClose,
}: DragBandProps) {
  // Down closes the sheet even when it is expanded; there is no step to the collapsed place.
  const adjust = (isUp: boolean) => (isUp ? onExpand : onClose)();
  const keys = {
    tabIndex: 0 as const,
    onKeyDown: ({ nativeEvent: { key } }: { nativeEvent: { key: string } }) => {
      if (key === 'ArrowUp' || key === 'ArrowDown') adjust(key === 'ArrowUp');
    },
  };

  return (
    <GestureDetector gesture={drag}>
      <View
        accessible
        role="slider"
        aria-label="Comments sheet handle"
        accessibilityHint="Swipe up to expand or swipe down to close"
        aria-valuemin={0}
        aria-valuemax={1}
        aria-valuenow={isExpanded ? 1 : 0}
        aria-valuetext={isExpanded ? 'Expanded' : 'Half open'}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
          adjust(actionName === 'increment')
        }
        style={[styles.band, { height, right: rightGutter }]}
        {...keys}
      />
    </GestureDetector>
  );
}

/**
 * The handler compares only with 'increment', so another action added here would close the sheet.
 */
const ACTIONS = [
  { name: 'increment', label: 'Expand comments' },
  { name: 'decrement', label: 'Close comments' },
];

const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, left: 0 } });
