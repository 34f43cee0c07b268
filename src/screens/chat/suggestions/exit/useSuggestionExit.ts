/*
 * Joins the controllers of an exit to the list, the host and the panel, and returns the props for
 * all three. The panel's callbacks start and finish exits, scrolling and messages are passed on to
 * the controllers, and their stores cause the renders that change heights and flags. The plain and
 * the native exit are given the same progress, so the list's offset and the question whether an
 * exit is running have one answer. Losing focus or dragging the list calls off what is under way.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useStore } from 'zustand';
import type { MessageListProps } from '@/screens/chat/list/messageListProps';
import {
  servesPicksOnly,
  supportsNativeReplyLayout,
  supportsNativeSelectionHandoff,
} from '../handoff/InlineReplyLayoutHost';
import { NativeExit } from '../handoff/NativeExit';
import { SelectionHandoff } from '../handoff/SelectionHandoff';
import { describeExit, getInlineExitNativeState, NO_EXIT } from '../handoff/transition';
import { useSelectionRows } from '../handoff/useSelectionRows';
import { INLINE_SELECTION_DURATION } from '../pick';
import { ExitProgress } from './ExitProgress';
import { PlainExit } from './PlainExit';
import { useHeldRoom } from './useHeldRoom';
import { useListShift } from './useListShift';

const SELECTION_MOTION_DURATION = 300;

export type SuggestionExit = ReturnType<typeof useSuggestionExit>;

/** Keeps a message list steady while its suggestions leave: with the host in stories, else plainly. */
export function useSuggestionExit({
  messages,
  flatListRef,
  readerScrollEnabled = false,
  handleScroll,
  handleScrollBeginDrag,
  isNearBottom = () => true,
  isRegenerating = false,
  onListHeight,
}: MessageListProps) {
  const isNative = supportsNativeReplyLayout && readerScrollEnabled;
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  const { style: shiftStyle, shiftList, glidesByItself } = useListShift();
  const keepsRoom = useHeldRoom(isRegenerating);
  // The host would scroll the emptied room out of view.
  const leavesWithHost = isNative && !keepsRoom;

  // The controllers hold timers and running exits, so they are made once and keep the arguments of
  // the first render. That render's `shiftList` goes on working, because the shared value it moves
  // stays the same.
  const [progress] = useState(() => new ExitProgress(flatListRef, isNearBottom));
  // With reduced motion the layout animation takes no time, and the exit's deadline comes after
  // the 64 ms of grace alone.
  const [plain] = useState(
    () => new PlainExit(progress, shiftList, isStill ? 0 : INLINE_SELECTION_DURATION),
  );
  const [native] = useState(
    () => new NativeExit(progress, !isStill, servesPicksOnly ? plain : null),
  );
  const [handoff] = useState(() => new SelectionHandoff(supportsNativeSelectionHandoff));
  const isGeometryActive = useStore(plain.isGeometryActive);
  const isHandoffActive = useStore(handoff.isActive);
  // Between exits the heights change nothing that is drawn, and a growing field changes them.
  const exit = useStore(native.store, (state) => (state.transition ? state : NO_EXIT));

  const keptPlace = readerScrollEnabled ? ('always' as const) : ('away' as const);
  // `removed` is kept out of what is spread onto the host; it only adds to the list's minimum
  // content height.
  const { removed, ...forHost } = getInlineExitNativeState(exit, messages);
  const { held, isSelection, isFullExit, deferVisual } = describeExit(exit.transition);
  const expectedId = isSelection ? forHost.expectedMessageNativeId : undefined;
  const selectionRows = useSelectionRows(messages, expectedId, isHandoffActive);

  // Effects run in the order they are written, so the messages are noted before the next effect
  // may reject a selection.
  useLayoutEffect(() => native.noteMessages(messages), [native, messages]);
  // An active handoff needs a message to go to. Without an expected id it is cancelled before the
  // frame is shown, and if the exit was a selection, that is rejected too.
  useLayoutEffect(() => {
    if (!isHandoffActive || expectedId !== undefined) return;
    handoff.cancel();
    if (isSelection) native.rejectSelection();
  }, [handoff, native, isHandoffActive, isSelection, expectedId]);
  // The cleanup runs on losing focus and on unmounting while focused. The follow is cancelled
  // first, because ending an exit completes it, and a follow still wanted would then scroll a list
  // that is being left.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      progress.dismissFollow.cancel();
      handoff.cancel();
      native.end();
      plain.end();
    };
  }, [isFocused, progress, handoff, native, plain]);

  const onBeforeResize = () => flatListRef.current?.glideThroughChange?.(INLINE_SELECTION_DURATION);
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = event.nativeEvent.contentOffset?.y ?? 0;
    // The unreduced offset is noted, as it may later be handed back to the list's own
    // `scrollToOffset`.
    progress.noteOffset(offset);
    // Scrolling the emptied room out of view takes nobody away from the newest message.
    const room = native.emptiedRoom();
    // At an offset of 500 with 200 of emptied room the chat hears 300; at 100 it hears 0, not a
    // negative place.
    const contentOffset = { x: 0, y: Math.max(0, offset - room) };
    handleScroll?.(
      room > 0 ? { ...event, nativeEvent: { ...event.nativeEvent, contentOffset } } : event,
    );
  };
  const onHeight = (height: number) => {
    native.setViewportHeight(height);
    onListHeight?.(height);
  };
  // A pending follow must not pull the list to its end under the reader's finger.
  const onScrollBeginDrag = () => {
    progress.dismissFollow.cancel();
    handoff.cancel();
    native.beginDrag();
    handleScrollBeginDrag?.();
  };

  // In `panel` the native callbacks come after the plain ones and so replace those of the same
  // name; when the host is not used, spreading `false` adds nothing. `keepsPlace` is undefined
  // while a plain exit moves the rows, since holding them in place would work against the glide.
  return {
    isNative,
    selectionRows,
    shiftStyle,
    keepsPlace: isNative || !isGeometryActive ? keptPlace : undefined,
    keepsRoom,
    minContentHeight: held === undefined ? undefined : exit.viewportHeight + removed,
    onHeight,
    onScroll,
    onScrollBeginDrag,
    header: {
      isFocused,
      isSelection,
      isFullExit,
      deferVisual,
      onLayout: native.onLayout,
      host: {
        ...forHost,
        ref: handoff.attach,
        style: held === undefined ? undefined : { minHeight: held },
        selectionMotionEnabled: isHandoffActive,
        selectionMotionDuration: isStill ? 0 : SELECTION_MOTION_DURATION,
        onNativeLayoutReady: native.onNativeLayoutReady,
        onNativeSelectionCaptured: handoff.onNativeSelectionCaptured,
      },
      panel: {
        ...plain.callbacks,
        ...(leavesWithHost && native.callbacks),
        onBeforeResize,
        onPrepareSelection: leavesWithHost ? handoff.prepare : undefined,
        onCancelSelection: handoff.cancel,
        preserveSelectionExit: leavesWithHost,
        preservePickedSource: isHandoffActive,
        deferSelectionExit: deferVisual,
        yieldsRoom: glidesByItself,
      },
    },
  };
}
