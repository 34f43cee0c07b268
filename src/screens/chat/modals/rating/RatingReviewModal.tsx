/*
 * Asks for a rating in a sheet, with chips and a text field that depend on the stars. The form
 * hook owns the answers and the callbacks; what is here draws its state and passes the events
 * back. Submitting first shows the thanks over the sheet, and the answer goes out when they have
 * had their time. Closing the sheet before that reports it as dismissed instead.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { rise } from '@/components/dialogs/dialogMotion';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { ThemeContext } from '@/theme/ThemeProvider';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { FeedbackSheet } from '../sheet/FeedbackSheet';
import { SheetButton } from '../sheet/SheetButton';
import { SuccessOverlay } from '../sheet/SuccessOverlay';
import { FeedbackChips } from './FeedbackChips';
import { OtherFeedbackInput } from './OtherFeedbackInput';
import { asksForText, type ChipMap } from './ratingForm';
import { StarRating } from './StarRating';
import { type RatingFormInputs, useRatingForm } from './useRatingForm';

/**
 * The inherited inputs go to the form hook untouched; just visible is read here as well.
 */
interface RatingReviewModalProps extends RatingFormInputs {
  subjectName: string;
  subjectImage: string;
  title?: string;
  subtitle?: string;
  /**
   * Left undefined, it lets the default map of the chips apply.
   */
  feedbackChips?: ChipMap;
  successMessage?: string;
}

/**
 * Built once, so the sheet gets the same motion object on each render.
 */
const MOTION = rise(60, 240);

/** The sheet that asks for stars and a word on why. It is dark in either mode. */
export function RatingReviewModal({
  subjectName,
  subjectImage,
  title,
  subtitle = 'Your feedback helps improve the experience',
  feedbackChips,
  successMessage,
  ...inputs
}: RatingReviewModalProps) {
  // The close icon and the sheet itself share dismiss, so either way of closing reports the
  // answers alike.
  const { form, field, rate, toggleChip, setText, setInputActive, submit, dismiss } =
    useRatingForm(inputs);
  // The text field takes this ref, while the sheet gets the whole field object, so both deal with
  // the same input.
  const { fieldRef } = field;
  // Serves as the heading and as the label of the sheet, which still names the question while the
  // heading is hidden. An empty title counts as given, since only null or undefined brings the
  // default.
  const question = title ?? `How did ${subjectName} feel to you?`;

  // The context value gives everything inside the fixed theme. While the text field has the focus
  // the header goes, which leaves more room beside the keyboard, and a blur brings it back.
  // Persisting handled taps lets a chip or a star react to the first touch, which would otherwise
  // only put the keyboard away.
  return (
    <ThemeContext value={theme}>
      <FeedbackSheet
        isUnasked
        visible={inputs.visible}
        label={question}
        motion={MOTION}
        field={field}
        onClose={dismiss}
        keyboardGap={20}
        style={styles.sheet}
        testID="rating_sheet"
        thanks={form.isSubmitted && <SuccessOverlay message={successMessage} />}
      >
        <CloseIcon size={24} testID="rating_dismiss" onPress={dismiss} style={styles.close} />
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.form}>
          {!form.isInputActive && (
            <View style={styles.header}>
              <OptimizedImage uri={subjectImage} style={styles.avatar} />
              <Text role="heading" style={styles.title}>
                {question}
              </Text>
              <Text style={styles.subtitle}>{subtitle}</Text>
            </View>
          )}
          <StarRating rating={form.rating} onRate={rate} />
          <FeedbackChips
            rating={form.rating}
            selectedChips={form.chips}
            onToggleChip={toggleChip}
            chipMap={feedbackChips}
            variant="outline"
          />
          {asksForText(form) && (
            <OtherFeedbackInput
              ref={fieldRef}
              value={form.otherText}
              onChangeText={setText}
              onFocus={() => setInputActive(true)}
              onBlur={() => setInputActive(false)}
            />
          )}
        </ScrollView>
        <SheetButton
          label="Submit"
          testID="rating_submit"
          onPress={submit}
          disabled={form.rating === 0}
          disabledStyle={styles.disabled}
          disabledLabelStyle={styles.disabledLabel}
        />
      </FeedbackSheet>
    </ThemeContext>
  );
}

/**
 * The close icon comes before the scroll view in the tree, so it needs the zIndex to stay on top
 * and pressable. A flexGrow of 0 stops the form from stretching beyond its content.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: palette.background },
  close: { position: 'absolute', top: S(16), right: S(16), zIndex: 1 },
  form: { flexGrow: 0 },
  header: { alignItems: 'center', gap: S(6), paddingTop: S(8), paddingHorizontal: S(24) },
  avatar: { width: S(72), height: S(72), marginBottom: S(6), borderRadius: S(36) },
  title: { ...typographyTokens.heading2, lineHeight: S(24), textAlign: 'center' },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[400], textAlign: 'center' },
  disabled: { backgroundColor: '#FFFFFF0D', opacity: 0.7 },
  disabledLabel: { color: palette.neutral[400] },
});
