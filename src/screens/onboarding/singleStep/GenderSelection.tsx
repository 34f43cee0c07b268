/*
 * Shows the genders as a row of cards that act as one radio group. The parent owns the choice: a
 * press hands the gender up, and the card changes its look once the new value comes back down. An
 * empty value selects no card.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { GenderIcon } from './GenderIcon';
import { getGenderCardStyle, styles } from './styles';

/**
 * The gender is at once the key, the label, the value handed to the parent and the key of the
 * selected border in the styles, so a new entry needs a border there too.
 */
const GENDERS = [
  { gender: 'Male', iconName: 'gender-male', iconColor: palette.info[500] },
  { gender: 'Female', iconName: 'gender-female', iconColor: theme.colors.femaleGender },
  { gender: 'Other', iconName: 'dots-horizontal', iconColor: palette.neutral[0] },
] as const;

interface GenderSelectionProps {
  selectedGender: string;
  onSelect: (gender: string) => void;
}

export function GenderSelection({ selectedGender, onSelect }: GenderSelectionProps) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>Gender</Text>
      <View role="radiogroup" aria-label="Gender" style={styles.genders} {...radioKeys}>
        {GENDERS.map((option) => (
          <GenderCard
            key={option.gender}
            {...option}
            isSelected={option.gender === selectedGender}
            onPress={onSelect}
          />
        ))}
      </View>
    </View>
  );
}

type GenderCardProps = (typeof GENDERS)[number] & {
  isSelected: boolean;
  onPress: (gender: string) => void;
};

/**
 * A card renders again only when its props change, which holds as long as onSelect stays the same
 * function; the screen passes a state setter, and that does.
 */
const GenderCard = memo(function GenderCard({
  gender,
  iconName,
  iconColor,
  isSelected,
  onPress,
}: GenderCardProps) {
  return (
    <Pressable
      role="radio"
      aria-label={gender}
      aria-checked={isSelected}
      activeOpacity={0.8}
      onPress={() => onPress(gender)}
      style={getGenderCardStyle(gender, isSelected)}
    >
      <GenderIcon name={iconName} size={S(28)} color={iconColor} />
      <Text style={isSelected ? styles.selectedGenderLabel : styles.genderLabel}>{gender}</Text>
    </Pressable>
  );
});
