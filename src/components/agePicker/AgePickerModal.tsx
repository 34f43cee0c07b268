/*
 * Shows a bottom sheet with a wheel of ages from 16 to 90 and hands the chosen one to its owner.
 * The modal turns a missing age into a suggestion and passes it to the sheet, which keeps its own
 * copy in state. A turn of the wheel changes only that copy; the owner hears of it through onSave
 * when SAVE is pressed, and the next opening starts afresh.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { globalStyles } from '@/theme/globalStyles';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { WheelPicker, type WheelPickerHandle } from './WheelPicker';

interface AgePickerModalProps {
  visible: boolean;
  /** 0 or none while no age is known. */
  initialAge?: number;
  /**
   * Called when the dialog is dismissed and also right after onSave, so by itself it does not tell
   * whether an age was saved.
   */
  onClose: () => void;
  onSave: (age: number) => void;
}

const YOUNGEST = 16;
const OLDEST = 90;
/**
 * Has to lie between YOUNGEST and OLDEST, because the wheel's row is computed from it: 18 - 16 is
 * row 2.
 */
const FIRST_SUGGESTION = 18;
/**
 * Both ends count, which makes 75 texts: index 0 is "16" and index 74 is "90". A row index plus
 * YOUNGEST is thus the age, on which selectedIndex and save both rely.
 */
const AGES = Array.from({ length: OLDEST - YOUNGEST + 1 }, (_, index) => String(YOUNGEST + index));

const MOTION = slideUp(260, 200);

/** The sheet on which the user picks an exact age. */
export function AgePickerModal({ visible, initialAge, onClose, onSave }: AgePickerModalProps) {
  return (
    <Dialog
      visible={visible}
      label="Select Age"
      motion={MOTION}
      placement="bottom"
      onClose={onClose}
      backdropColor="rgba(0, 0, 0, 0.7)"
      backdropTestID="age_sheet_backdrop"
    >
      <AgeSheet
        visible={visible}
        initialAge={initialAge || FIRST_SUGGESTION}
        onClose={onClose}
        onSave={onSave}
      />
    </Dialog>
  );
}

/**
 * Required makes initialAge mandatory here, as the modal has already filled in the default.
 */
function AgeSheet({ visible, initialAge, onClose, onSave }: Required<AgePickerModalProps>) {
  const { bottom } = useSafeAreaInsets();
  const [age, setAge] = useState(initialAge);
  const wheelRef = useRef<WheelPickerHandle>(null);

  // Every opening starts from the owner's age, not from where the wheel was left.
  useEffect(() => {
    // Also runs when initialAge changes while the sheet is open, which replaces a choice not yet
    // saved.
    if (visible) setAge(initialAge);
  }, [visible, initialAge]);

  const save = () => {
    // A wheel that still rolls out already shows the age that the user means.
    const turningIndex = wheelRef.current?.turningIndex() ?? null;
    // Only the end of a turn updates age, so SAVE pressed during a turn would store the earlier
    // one. With age 18 and the wheel passing row 5, this saves 16 + 5 = 21. Row 0 is a valid
    // answer, hence the comparison with null.
    onSave(turningIndex === null ? age : YOUNGEST + turningIndex);
    onClose();
  };

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + spacing.md }]}>
      <Text role="heading" style={styles.title}>
        Select Age
      </Text>
      <WheelPicker
        ref={wheelRef}
        label="Age"
        autoFocus
        dataSource={AGES}
        selectedIndex={age - YOUNGEST}
        onValueChange={(text) => setAge(Number(text))}
        wrapperHeight={S(180)}
        itemHeight={S(50)}
        itemTextStyle={styles.age}
        selectedItemTextStyle={styles.selectedAge}
      />
      <WideButton title="SAVE" onPress={save} textStyle={styles.saveText} />
    </View>
  );
}

const { colors, typography, borderRadius } = theme;
const { archivo, basierCircle } = FontFamily;

const styles = StyleSheet.create({
  sheet: {
    gap: spacing.md,
    paddingTop: spacing.lg,
    paddingHorizontal: spacing.md,
    borderTopLeftRadius: borderRadius.xxl,
    borderTopRightRadius: borderRadius.xxl,
    backgroundColor: palette.neutral[1000],
  },
  title: {
    ...globalStyles.heading4,
    fontFamily: archivo.bold,
    fontWeight: '700',
    textAlign: 'center',
  },
  age: { fontFamily: basierCircle.semiBold, fontSize: typography.fontSize.md },
  selectedAge: { color: colors.text, fontSize: typography.fontSize.xxl, fontWeight: '700' },
  saveText: {
    fontFamily: basierCircle.semiBold,
    fontSize: typography.fontSize.lg,
    letterSpacing: 1,
  },
});
