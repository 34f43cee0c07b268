/*
 * Turns suggestions and the loading state into slots, lets the reveal decide which of them are
 * still displayed, and draws those through the caller's `renderSlot`. What is displayed can
 * outlast what is offered, so that a group can fade after its suggestions are gone. The exit
 * callbacks in the props are handed to both hooks.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { BeforeCommit } from '@/components/lifecycle/BeforeCommit';
import { V } from '@/platform/display/scaling';
import type { SlotProps, SuggestionsProps } from './groupProps';
import { useInlineSuggestionReveal } from './useInlineSuggestionReveal';
import { useSuggestionRowSlots } from './useSuggestionRowSlots';

interface SuggestionGroupProps extends SuggestionsProps {
  placeholderCount: number;
  /** With a slot's position it makes the key, so that a placeholder's view goes on as the text's. */
  keyPrefix: string;
  renderSlot: (slot: SlotProps) => ReactNode;
  /** Above the slots. */
  children?: ReactNode;
}

/** How suggestions come and go together, whichever face they have. */
export function SuggestionGroup(props: SuggestionGroupProps) {
  const { suggestions, selectedSuggestionId, isLoading = false, keyPrefix, renderSlot } = props;
  const { preserveSelectionExit = false, preservePickedSource = false, onSelect } = props;
  const { yieldsRoom = false } = props;
  const hasSelection = typeof selectedSuggestionId === 'string';

  const { slots, activeCount } = useSuggestionRowSlots(
    suggestions,
    isLoading,
    props.placeholderCount,
    props,
  );
  // A pick removes the group at once unless its exit is to be preserved; then it is reported and
  // may be held by `isDeferred`.
  const { displayed, visible, deferCards, animatedWrapStyle, handleLayout } =
    useInlineSuggestionReveal(
      {
        items: slots,
        isInstant: hasSelection && !preserveSelectionExit,
        isDeferred: props.deferSelectionExit ?? false,
        isNativeExit: preserveSelectionExit,
      },
      props,
    );

  // A group that is held or was left by a pick keeps its room; any other that is leaving gives it
  // up while it still fades.
  const hasYielded = yieldsRoom && !visible && !deferCards && !hasSelection;

  // Slots from `activeCount` on are surplus: still drawn, but told to leave, unless the cards are
  // deferred. A placeholder has no id and so is never the selected one.
  const drawSlot = (suggestion: SlotProps['suggestion'], index: number) => {
    const isSelected = hasSelection && suggestion?.id === selectedSuggestionId;
    return (
      <Fragment key={`${keyPrefix}-${index}`}>
        {renderSlot({
          suggestion,
          index,
          total: displayed.length,
          isVisible: deferCards || index < activeCount,
          isSelected,
          isPicked: preservePickedSource && isSelected,
          isSelectionExit: !visible && preserveSelectionExit && hasSelection,
          onSelect,
        })}
      </Fragment>
    );
  };

  // `of` changes when the slots do and when the group yields its room. Once yielded it stays
  // `true`, since later changes of an absolutely placed group move no rows.
  return (
    <>
      <BeforeCommit of={hasYielded || displayed} run={props.onBeforeResize} />
      {displayed.length > 0 && (
        <Animated.View
          testID="inline_suggestions"
          style={[
            styles.wrap,
            !visible && styles.untouchable,
            hasYielded && styles.outOfFlow,
            animatedWrapStyle,
          ]}
          onLayout={handleLayout}
        >
          {props.children}
          {displayed.map(drawSlot)}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  wrap: { width: '100%', paddingTop: V(12), gap: V(10) },
  untouchable: { pointerEvents: 'none' },
  outOfFlow: { position: 'absolute', top: 0 },
});
