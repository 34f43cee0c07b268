/*
 * Shows the gender choices as a row of pills that act as one radio group. The selected value comes
 * from the parent and a tap only reports the new one.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { forText, M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { fieldStyles } from './fieldStyles';
import type { Gender } from './profileFields';

interface GenderPillSelectorProps {
  selectedGender: Gender | null;
  onSelect: (gender: Gender) => void;
}

/**
 * The const assertion keeps the literal types, so that each gender fits onSelect and each glyph
 * fits the icon's name. A null glyph leaves the icon out.
 */
const OPTIONS = [
  { gender: 'Male', glyph: 'gender-male', color: palette.genderPillSelected },
  { gender: 'Female', glyph: 'gender-female', color: palette.genderPillFemale },
  { gender: 'Other', glyph: null, color: palette.genderPillOther },
] as const;

export function GenderPillSelector({ selectedGender, onSelect }: GenderPillSelectorProps) {
  return (
    <View>
      <Text style={fieldStyles.label}>Gender</Text>
      <View role="radiogroup" aria-label="Gender" {...radioKeys} style={styles.pills}>
        {OPTIONS.map(({ gender, glyph, color }) => {
          // With null no pill is selected. Tapping the selected pill reports it again; there is no
          // way back to null.
          const isSelected = gender === selectedGender;
          return (
            <Pressable
              key={gender}
              role="radio"
              aria-checked={isSelected}
              activeOpacity={0.8}
              onPress={() => onSelect(gender)}
              style={[fieldStyles.box, styles.pill, isSelected && { borderColor: color }]}
            >
              {glyph && <Icon name={glyph} size={M(18)} color={color} />}
              <Text style={[fieldStyles.value, !isSelected && styles.unselected]}>{gender}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Each pill has the thick border, in the background colour until it is selected, so selecting
 * changes the colour and not the size. Pills share the width of a row and wrap when their basis no
 * longer fits.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  pill: {
    flexGrow: 1,
    flexBasis: forText(S(90)),
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: S(4),
    borderWidth: S(2),
    borderColor: palette.background,
  },
  unselected: { color: palette.neutral[600] },
});
