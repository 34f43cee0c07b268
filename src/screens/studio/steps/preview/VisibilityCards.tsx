/*
 * Asks who may see the story and offers the answers as a row of cards that act as one radio group.
 * The selection is held by the caller: a press reports the option's value, and the check mark
 * moves once the new value comes back as a prop. What options there are, and their texts, comes
 * from useVisibilityOptions.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { CheckIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { PrivateIcon, PublicIcon } from './previewIcons';
import { useVisibilityOptions, type VisibilityOption } from './visibilityOptions';

/**
 * Serves both as the visible question and as the group's name for screen readers.
 */
const QUESTION = 'How should this story be visible?';

interface VisibilityCardsProps {
  value: string;
  onChange(value: string): void;
}

/**
 * A value that matches no option leaves all cards unselected. Pressing the selected card reports
 * its value again, so onChange has to bear repeats.
 */
export function VisibilityCards({ value, onChange }: VisibilityCardsProps) {
  const options = useVisibilityOptions();

  return (
    <View style={styles.section}>
      <Text style={styles.question}>{QUESTION}</Text>
      <View role="radiogroup" aria-label={QUESTION} style={styles.row} {...radioKeys}>
        {options.map((option) => (
          <VisibilityCard
            key={option.value}
            option={option}
            isSelected={option.value === value}
            onPress={() => onChange(option.value)}
          />
        ))}
      </View>
    </View>
  );
}

interface VisibilityCardProps {
  option: VisibilityOption;
  isSelected: boolean;
  onPress(): void;
}

/**
 * The label and subtitle are joined into one spoken name, while aria-checked carries the selection
 * that the border, colours and check mark show to the eye.
 */
function VisibilityCard({ option, isSelected, onPress }: VisibilityCardProps) {
  const { value, label, subtitle } = option;
  const color = isSelected ? palette.white : palette.neutral[400];

  // The two icon sizes differ because the drawings fill their grid differently: the private one is
  // 17 units tall, the public one 21. 37 * 17 = 629 and 30 * 21 = 630, so they come out equally
  // tall. An option with a value other than 'private' gets the public icon.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${label}. ${subtitle}`}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selectedCard]}
    >
      <View style={styles.top}>
        {value === 'private' ? (
          <PrivateIcon size={S(37)} color={color} />
        ) : (
          <PublicIcon size={S(30)} color={color} />
        )}
        <View style={[styles.radio, isSelected && styles.selectedRadio]}>
          {isSelected && <CheckIcon size={S(12)} color={palette.white} width={4} />}
        </View>
      </View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </Pressable>
  );
}

/**
 * The top row has a fixed height, that of the larger icon, so the labels of neighbouring cards
 * start on the same line. The radio's border is there in both states and only changes colour, so
 * selecting a card does not shift anything.
 */
const styles = StyleSheet.create({
  section: { gap: S(12) },
  question: { ...typographyTokens.body2Strong, color: palette.white },
  row: { flexDirection: 'row', gap: spacing.sm },
  card: {
    flex: 1,
    gap: spacing.xs,
    padding: S(12),
    borderWidth: M(1),
    borderRadius: M(12),
    borderColor: palette.neutral[900],
    backgroundColor: palette.background,
  },
  selectedCard: { borderColor: palette.neutral[600] },
  top: {
    height: S(37),
    marginBottom: spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  radio: {
    width: S(24),
    height: S(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: M(2),
    borderRadius: S(12),
    borderColor: palette.neutral[800],
    backgroundColor: palette.neutral[900],
  },
  selectedRadio: { borderColor: palette.primary[500], backgroundColor: palette.primary[500] },
  label: { ...typographyTokens.heading3, color: palette.white },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[400] },
});
