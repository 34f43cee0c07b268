/*
 * Shows the steps of a report in one sheet: first the reasons, then a text field, then the thanks.
 * The step, the chosen reason and the text come in as props, and each press or edit goes back out
 * through a callback, so the sheet moves on only when its owner passes new props. What it keeps
 * itself is the handle of the text field and the time of the last press on Submit.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import type { ReportStep } from '@/screens/chat/actions/ChatReport';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { CountedField } from '../sheet/CountedField';
import { FeedbackSheet } from '../sheet/FeedbackSheet';
import { SheetButton } from '../sheet/SheetButton';
import { SuccessOverlay } from '../sheet/SuccessOverlay';
import { useDelayedFocus, useSheetField } from '../sheet/useSheetField';
import { ReportReasons } from './ReportReasons';

interface ReportModalProps {
  visible: boolean;
  /**
   * 1 lists the reasons, 2 asks for the description and 3 puts the thanks in place of both.
   */
  step?: ReportStep;
  /** Empty while none is chosen. */
  selectedReason: string;
  userDescription?: string;
  reportOptions?: readonly string[];
  isSubmitting?: boolean;
  onOptionSelect: (reason: string) => void;
  onNext: () => void;
  onUserDescriptionChange: (text: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

/**
 * Built once for the module, so each render hands the sheet the same object.
 */
const MOTION = { ...slideUp(), openEasing: Easing.out(Easing.cubic) };
const TITLE = 'Report Character';
const THANKS = "Thanks! We've received your feedback.";
const MAX_DESCRIPTION_LENGTH = 300;
const FOCUS_DELAY_MS = 80;
const SUBMIT_DEBOUNCE_MS = 600;

/** The sheet on which a bot or a message is reported. Its owner keeps the step and the answers. */
export function ReportModal({
  visible,
  step = 1,
  selectedReason,
  userDescription = '',
  reportOptions,
  isSubmitting = false,
  onOptionSelect,
  onNext,
  onUserDescriptionChange,
  onSubmit,
  onClose,
}: ReportModalProps) {
  const styles = useStyles();
  const isLight = useTheme().mode === 'light';
  const field = useSheetField(visible);
  const { fieldRef } = field;
  // Step 1 has no text field on screen, so the focus is asked for in step 2 alone, and no longer
  // once the sheet is hidden.
  useDelayedFocus(field, visible && step === 2, FOCUS_DELAY_MS);

  // Minus infinity lets the first press through, because the time since then is infinite. A ref
  // changes at once and without a render, so a second tap is caught even before isSubmitting has
  // come back from the owner.
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  const submit = () => {
    const now = performance.now();
    const isQuiet = now - pressedAt.current >= SUBMIT_DEBOUNCE_MS;
    // A refused press moves the mark too, so what counts is 600 ms of quiet and not the time since
    // the last report sent. With presses at 0, 400, 900 and 1500 ms, the second and third come 400
    // and 500 ms after the one before and are dropped, while the fourth passes.
    pressedAt.current = now;
    if (isQuiet) onSubmit();
  };

  // At steps 1 and 2 the thanks are false, which lets the form show. Next needs a reason; Submit
  // needs text that is more than spaces, and is disabled as well while a report is on its way.
  return (
    <FeedbackSheet
      visible={visible}
      label={TITLE}
      motion={MOTION}
      field={field}
      onClose={onClose}
      style={styles.sheet}
      testID="report_sheet"
      thanks={step === 3 && <SuccessOverlay message={THANKS} isLight={isLight} />}
    >
      <View style={styles.header}>
        <Text role="heading" style={typographyTokens.heading2}>
          {step === 1 ? TITLE : 'Describe the issues'}
        </Text>
        <Pressable aria-label="Close" hitSlop={10} onPress={onClose}>
          <CircleCloseIcon
            size={S(24)}
            circleFill={palette.neutral[isLight ? 100 : 900]}
            xFill={palette.neutral[isLight ? 600 : 400]}
          />
        </Pressable>
      </View>
      {step === 1 ? (
        <ReportReasons offered={reportOptions} chosen={selectedReason} onChoose={onOptionSelect} />
      ) : (
        <CountedField
          ref={fieldRef}
          testID="report_description_input"
          value={userDescription}
          onChangeText={onUserDescriptionChange}
          placeholder="Please describe the issue..."
          maxLength={MAX_DESCRIPTION_LENGTH}
          minHeight={V(70)}
        />
      )}
      <SheetButton
        {...(step === 1
          ? { label: 'Next', testID: 'report_next', onPress: onNext }
          : { label: 'Submit', testID: 'report_submit', onPress: submit, isBusy: isSubmitting })}
        disabled={step === 1 ? !selectedReason : isSubmitting || !userDescription.trim()}
        disabledStyle={styles.disabled}
        disabledLabelStyle={isLight && styles.disabledOnPaper}
      />
    </FeedbackSheet>
  );
}

const useStyles = themedStyles(({ mode, colors }) => ({
  sheet: { backgroundColor: mode === 'light' ? colors.background : palette.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: S(14),
  },
  disabled: {
    backgroundColor: mode === 'light' ? colors.primaryMuted : palette.neutral[900],
    opacity: 0.6,
  },
  // White cannot be read on the muted button.
  disabledOnPaper: { color: palette.neutral[700] },
}));
