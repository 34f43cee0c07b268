/*
 * Derives the sheet's paddings and offsets from the safe area and the sheet's position; without a
 * snap context the offsets fall back to 0.
 */
import { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBottomSheetSnapContext } from '@/components/bottomSheet/snapContext';
import { S } from '@/platform/display/scaling';
import { clamp } from '@/values/clamp';

export const LIST_END_PADDING = S(96);

/** Keeps the composer on the screen's bottom edge while the sheet is pulled down to its half. */
export function useCommentsKeyboardLayout() {
  const { bottom } = useSafeAreaInsets();
  const snap = useBottomSheetSnapContext();
  const translateY = snap?.translateY;
  const collapsedOffset = snap?.collapsedOffset ?? 0;

  // With a collapsedOffset of 300, a sheet pulled down by 120 lifts the footer by 120, and one
  // pulled down by 450 lifts it by 300.
  const pinnedFooterStyle = useAnimatedStyle(() => {
    const sunk = clamp(translateY?.get() ?? 0, 0, collapsedOffset);
    return { transform: [{ translateY: -sunk }] };
  });

  // The list's inset covers the part below the screen's edge, so the last row can still be
  // scrolled into view.
  return {
    expandSheet: snap?.expand,
    footerPaddingStyle: { paddingBottom: bottom + S(8) },
    keyboardVerticalOffset: (snap?.contentTopOffset ?? 0) - bottom,
    listContentInsetStyle: translateY && {
      paddingBottom: Math.max(LIST_END_PADDING, collapsedOffset),
    },
    pinnedFooterStyle,
  };
}
