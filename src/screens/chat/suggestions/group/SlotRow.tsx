/*
 * Draws one slot as two nested views: the outer one carries the staggered motion, the inner one
 * the id made from the suggestion's and the layout of the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { S } from '@/platform/display/scaling';
import { suggestionOwnerNativeId } from '../handoff/nativeIds';
import type { SlotProps } from './groupProps';
import { useStaggeredCard } from './useStaggeredCard';

interface SlotRowProps {
  slot: SlotProps;
  onFullyVisible?: (isFullyVisible: boolean) => void;
  children: ReactNode;
}

/** The moving line of one card or row, with its content on the user's side. */
export function SlotRow({ slot, onFullyVisible, children }: SlotRowProps) {
  const { suggestion, isPicked } = slot;
  // A picked slot counts as visible even when the group leaves, and is exempt from the selection
  // exit that its neighbours make.
  const motion = useStaggeredCard(
    slot.isVisible || isPicked,
    slot.index,
    slot.total,
    onFullyVisible,
    slot.isSelectionExit && !isPicked,
  );

  // The sent row is hidden on the inner view, so the outer motion cannot bring it back. A picked
  // one stays drawn, above its neighbours.
  return (
    <Animated.View style={[isPicked && styles.picked, motion]}>
      <View
        nativeID={suggestion ? suggestionOwnerNativeId(suggestion.id) : undefined}
        style={[styles.row, slot.isSelected && !isPicked && styles.sent]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: S(10) },
  picked: { zIndex: 1 },
  // Its text now stands in the user's new message.
  sent: { opacity: 0 },
});
