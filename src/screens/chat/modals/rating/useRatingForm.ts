/*
 * Keeps the answers of the star rating and turns them into calls to the owner. Edits pass through
 * the pure functions of ratingForm, while submitting just marks the form, so that a timer can
 * report it after the thanks have stood for autoDismissMs. Both the timer and dismiss report first
 * and then go through close, which empties the form before it calls onClose.
 */
import { useState } from 'react';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { useDelayedFocus, useSheetField } from '../sheet/useSheetField';
import {
  asksForText,
  DEFAULT_AUTO_DISMISS_MS,
  EMPTY_FORM,
  textOf,
  withChipToggled,
  withRating,
} from './ratingForm';

type RatingListener = (rating: number, chips: readonly string[], text?: string) => void;

export interface RatingFormInputs {
  visible: boolean;
  /** Always comes last; the owner hides the sheet. */
  onClose: () => void;
  /** Called when the thanks have been shown. */
  onSubmit: RatingListener;
  /** A star was chosen, and the sheet closed in any other way. */
  onDismissWithData?: RatingListener;
  autoDismissMs?: number;
}

const FOCUS_DELAY_MS = 180;

export function useRatingForm({
  visible,
  onClose,
  onSubmit,
  onDismissWithData,
  autoDismissMs = DEFAULT_AUTO_DISMISS_MS,
}: RatingFormInputs) {
  const [form, setForm] = useState(EMPTY_FORM);
  // Setting state while rendering makes React render again at once. The condition is false by
  // then, so this cannot loop.
  if (!visible && form.isInputActive) setForm({ ...form, isInputActive: false });
  const field = useSheetField(visible);
  useDelayedFocus(field, form.isInputActive && asksForText(form), FOCUS_DELAY_MS);

  const close = () => {
    setForm(EMPTY_FORM);
    onClose();
  };

  useTimeout(form.isSubmitted ? autoDismissMs : null, () => {
    onSubmit(form.rating, form.chips, textOf(form));
    close();
  });

  return {
    form,
    field,
    rate: (star: number) => setForm((now) => withRating(now, star)),
    toggleChip: (label: string) => setForm((now) => withChipToggled(now, label)),
    setText: (otherText: string) => setForm((now) => ({ ...now, otherText })),
    setInputActive: (isInputActive: boolean) => setForm((now) => ({ ...now, isInputActive })),
    submit() {
      field.hideKeyboard();
      // Without a star the mark stays false, so the timer gets no delay and nothing is reported.
      setForm((now) => ({ ...now, isSubmitted: now.rating > 0 }));
    },
    dismiss() {
      field.hideKeyboard();
      // Blank text becomes undefined here, whereas the timer hands on the empty string.
      if (form.rating > 0) onDismissWithData?.(form.rating, form.chips, textOf(form) || undefined);
      close();
    },
  };
}
