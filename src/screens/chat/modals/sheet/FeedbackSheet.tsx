/*
 * Sets a form into a dialog at the bottom of the screen and swaps it for the thanks when there are
 * any. The field handle from useSheetField decides what a press outside the text does: while the
 * field has the focus, a press on the backdrop just takes it away, and the next one closes the
 * sheet. A press on the sheet's own surface takes the focus away as well.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { Frozen } from '@/components/dialogs/Frozen';
import { S } from '@/platform/display/scaling';
import { KeyboardStickyView } from '@/platform/input/keyboardViews';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';
import type { SheetField } from './useSheetField';

interface FeedbackSheetProps {
  visible: boolean;
  label: string;
  motion: DialogMotion;
  field: SheetField;
  isUnasked?: boolean;
  onClose: () => void;
  /** Kept free between the sheet and the keyboard. */
  keyboardGap?: number;
  style: StyleProp<ViewStyle>;
  /**
   * The backdrop gets the same id with _backdrop after it.
   */
  testID: string;
  /** Takes the whole sheet's place. */
  thanks: ReactNode;
  /**
   * Shown as long as thanks is false, null or otherwise falsy.
   */
  children: ReactNode;
}

/** The frame of the report and of the rating: a form that rises with the keyboard, then thanks. */
export function FeedbackSheet({
  visible,
  label,
  motion,
  field,
  isUnasked,
  onClose,
  keyboardGap = 0,
  style,
  testID,
  thanks,
  children,
}: FeedbackSheetProps) {
  const { colors } = useTheme();
  // The bottom inset is part of the sheet's padding and, less the gap, of the offset for the open
  // keyboard: an inset of 34 and a gap of 10 give 24. Change the two together.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <Dialog
      visible={visible}
      isUnasked={isUnasked}
      label={label}
      motion={motion}
      placement="bottom"
      onClose={onClose}
      onBackdropPress={() => (field.isKeyboardShown() ? field.hideKeyboard() : onClose())}
      backdropColor={colors.overlayMedium}
      testID={testID}
      backdropTestID={`${testID}_backdrop`}
      frameStyle={{ paddingTop: top }}
      style={styles.shrinking}
    >
      <KeyboardStickyView offset={{ opened: bottom - keyboardGap }} style={styles.shrinking}>
        <Frozen isFrozen={!visible}>
          {thanks || (
            <Pressable
              role="none"
              accessible={false}
              tabIndex={-1}
              onPress={field.hideKeyboard}
              style={[styles.sheet, { paddingBottom: spacing.xl + bottom }, style]}
            >
              {children}
            </Pressable>
          )}
        </Frozen>
      </KeyboardStickyView>
    </Dialog>
  );
}

/**
 * React Native views do not shrink by default, so each layer down to the sheet has to allow it, or
 * a tall form would outgrow the screen.
 */
const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  sheet: {
    flexShrink: 1,
    paddingTop: S(18),
    paddingHorizontal: S(18),
    borderTopLeftRadius: S(20),
    borderTopRightRadius: S(20),
    cursor: 'auto',
    ...NO_FOCUS_RING,
  },
});
