/*
 * Asks one question as a group of radio cards. GenderStep and AgeStep supply the copy and the
 * options, and pass on the value and the callback. No selection is held here: a press reports the
 * option's id through onChange, and the card whose id equals the value that comes back is drawn as
 * chosen.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { takeFocus } from '@/components/dialogs/focus';
import { Text } from '@/components/text/Text';
import { heightFor, S, V } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { AGE_BUCKETS, COPY, GENDER_OPTIONS } from './steps';

interface StepProps {
  /** The chosen option's id. */
  value: string | null;
  /**
   * Called for a press on the chosen card too, so it must bear the same id twice.
   */
  onChange: (id: string) => void;
}

export function GenderStep(props: StepProps) {
  return <ChoiceStep {...COPY.step2} options={GENDER_OPTIONS} {...props} />;
}

export function AgeStep(props: StepProps) {
  return <ChoiceStep {...COPY.step3} options={AGE_BUCKETS} {...props} />;
}

interface ChoiceStepProps extends StepProps {
  question: string;
  subtitle: string;
  /**
   * The ids must be unique: they are the React keys and also decide which card is checked, so two
   * equal ids would both show as chosen.
   */
  options: readonly { id: string; label: string }[];
}

/**
 * A null value matches no id, so the cards start unchecked. The tabIndex of -1 lets code focus the
 * group without making it a stop for the Tab key.
 */
function ChoiceStep({ question, subtitle, options, value, onChange }: ChoiceStepProps) {
  // The button that led here is disabled meanwhile, and nobody would hear the question.
  const optionsRef = useRef<View>(null);
  // Runs once per mount. Going from gender to age mounts a new ChoiceStep, because GenderStep and
  // AgeStep are different component types, so the focus moves again for the second question.
  useEffect(() => takeFocus(optionsRef.current), []);

  return (
    <View style={styles.step}>
      <Text role="heading" style={styles.question}>
        {question}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      <View
        ref={optionsRef}
        tabIndex={-1}
        role="radiogroup"
        aria-label={question}
        style={styles.options}
        {...radioKeys}
      >
        {options.map(({ id, label }) => (
          <OptionCard key={id} label={label} selected={id === value} onPress={() => onChange(id)} />
        ))}
      </View>
    </View>
  );
}

interface OptionCardProps {
  label: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * An unselected card has a border of the same width, only transparent, so choosing a card shifts
 * nothing. Screen readers learn the state from aria-checked on the card, not from the drawn
 * circle.
 */
function OptionCard({ label, selected, onPress }: OptionCardProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, selected && styles.selectedCard]}
    >
      <RadioButton selected={selected} />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * The size applies to the circle alone; the tick stays at S(12). The path strokes with
 * currentColor, which it takes from the color of the Svg.
 */
function RadioButton({ selected, size = S(22) }: { selected: boolean; size?: number }) {
  return (
    <View style={[styles.radio, { width: size, height: size }, selected && styles.selectedRadio]}>
      {selected && (
        <Svg
          aria-hidden
          color={palette.white}
          width={S(12)}
          height={S(12)}
          viewBox="0 0 12 12"
          fill="none"
        >
          <Path
            d="m2 6.4 2.7 2.7L10 3.4"
            stroke="currentColor"
            strokeWidth={1.8}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
}

const { primary } = theme.colors;

/**
 * A minimum height, not a fixed one, lets a card grow when its label wraps.
 */
const styles = StyleSheet.create({
  step: { gap: V(8) },
  question: { ...typographyTokens.heading1, color: palette.neutral[0] },
  subtitle: { ...typographyTokens.body1, color: palette.neutral[400] },
  options: { gap: V(12), marginTop: V(8), ...NO_FOCUS_RING },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    minHeight: heightFor(68),
    paddingHorizontal: S(16),
    borderWidth: S(2),
    borderColor: palette.transparent,
    borderRadius: S(12),
    backgroundColor: palette.background,
  },
  selectedCard: { borderColor: primary },
  label: { ...typographyTokens.body1Demi, color: palette.neutral[0] },
  radio: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: theme.borderRadius.full,
    borderColor: palette.neutral[800],
    backgroundColor: palette.neutral[900],
  },
  selectedRadio: { borderColor: primary, backgroundColor: primary },
});
