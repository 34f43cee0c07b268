/*
 * Shows the field for feedback in the user's own words, with a fade when it mounts. The text and
 * the focus handling belong to the caller.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEntryFade } from '@/components/motion/animated';
import { S, V } from '@/platform/display/scaling';
import { CountedField, type CountedFieldProps } from '../sheet/CountedField';
import { OTHER_TEXT_MAX_LENGTH } from './ratingForm';

/**
 * The limit, the placeholder and the height follow the spread below, so no caller can change them.
 */
type Props = Pick<CountedFieldProps, 'ref' | 'value' | 'onChangeText' | 'onFocus' | 'onBlur'>;

export function OtherFeedbackInput(props: Props) {
  const entry = useEntryFade(180);
  return (
    <Animated.View style={[styles.place, entry.style]}>
      <CountedField
        {...props}
        testID="rating_other_input"
        placeholder="Tell us about your experience..."
        maxLength={OTHER_TEXT_MAX_LENGTH}
        minHeight={V(50)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { marginTop: S(14) } });
