/*
 * Ties a FieldAligner to React: focus and press handlers arm it, the settled keyboard sets it
 * going, and it answers by scrolling or by lengthening the spacer kept in state here. Aligner and
 * fields are made once, so an arming outlives renders.
 */
import { createRef, type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { keyboard } from '@/platform/input/keyboard';
import { FieldAligner } from './FieldAligner';
import { type AlignMode, useStudioScrollControls } from './scrollContext';
import { useKeyboardSettled } from './useKeyboardSettled';

export interface AlignedField {
  /** For the view around the field. */
  blockRef: RefObject<View | null>;
  onFocus(): void;
  onPressIn(): void;
  onBlur(): void;
}

const NO_SPACER = { height: 0, offset: 0 };

/**
 * Keeps a form's text areas clear of the keyboard. The form ends with an `AlignmentSpacer` of
 * `spacerHeight`. The arguments are read once.
 */
export function useAlignFieldsToTop<Key extends string>(
  keys: readonly Key[],
  pad: number,
  mode: AlignMode,
) {
  const controls = useStudioScrollControls();
  const [spacer, setSpacer] = useState(NO_SPACER);
  const [aligner] = useState(
    () =>
      new FieldAligner({
        controls,
        keyboard,
        pad,
        mode,
        // Added to the present height, because the shortfall is measured on a form that already
        // holds the spacer: 40 and then 30 more make 70.
        growSpacer: (shortfall, offset) =>
          setSpacer(({ height }) => ({ height: height + shortfall, offset })),
        removeSpacer: () => setSpacer(NO_SPACER),
      }),
  );
  const [fields] = useState(() => fieldsOf(keys, aligner));

  useKeyboardSettled((height) => aligner.keyboardSettled(height));
  useEffect(() => () => aligner.disarm(), [aligner]);

  // The offset cannot be reached until the longer form is laid out, so the scroll waits for a
  // frame after the render. Removing the spacer scrolls nothing.
  useEffect(() => {
    if (spacer.height === 0) return;
    const frame = requestAnimationFrame(() => controls.scrollToOffset(spacer.offset));
    return () => cancelAnimationFrame(frame);
  }, [spacer, controls]);

  return { fields, spacerHeight: spacer.height };
}

function fieldsOf<Key extends string>(keys: readonly Key[], aligner: FieldAligner) {
  const entries = keys.map((key) => {
    // The aligner compares this very ref on blur, so a late blur of one field does not disarm the
    // next.
    const blockRef = createRef<View>();
    const arm = () => aligner.arm(blockRef);
    return [key, { blockRef, onFocus: arm, onPressIn: arm, onBlur: () => aligner.blur(blockRef) }];
  });
  return Object.freeze(Object.fromEntries(entries) as Record<Key, AlignedField>);
}
