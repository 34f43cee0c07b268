/*
 * Renders a select's options as a menu box and lets its owner know the height of that box before
 * it is drawn. The height function and the styles share the same row, padding and border
 * constants, so a change to one must be carried into the other. Choosing a row only reports the
 * option; closing the menu is left to the owner.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface SelectDropdownMenuProps {
  options: readonly string[];
  value: string | null;
  onSelect: (option: string) => void;
}

/** Between a trigger and its menu. */
export const SELECT_MENU_GAP = S(4);
const SELECT_OPTION_ROW_HEIGHT = S(36);
const SELECT_MENU_MAX_VISIBLE_OPTIONS = 6;
const BORDER_WIDTH = M(1);

export function getSelectMenuHeight(optionCount: number): number {
  // Three options count as three rows and ten as six, since beyond six the list scrolls inside a
  // box of fixed height. Padding and border are added once for the top and once for the bottom.
  const rows = Math.min(optionCount, SELECT_MENU_MAX_VISIBLE_OPTIONS);
  return rows * SELECT_OPTION_ROW_HEIGHT + 2 * (spacing.xs + BORDER_WIDTH);
}

/** The box of a select's options. Its owner places, opens and closes it. */
export function SelectDropdownMenu({ options, value, onSelect }: SelectDropdownMenuProps) {
  // Selection is compared by text, so two options that read the same are both marked. A `null`
  // value marks none.
  const rows = options.map((option, index) => (
    <Pressable
      // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
      key={index}
      role="menuitem"
      aria-selected={option === value}
      activeOpacity={0.7}
      onPress={() => onSelect(option)}
      style={styles.row}
    >
      <Text style={[styles.label, option === value && styles.selected]}>{option}</Text>
      {option === value && <Icon name="check" size={M(16)} color={palette.white} />}
    </Pressable>
  ));

  // Up to six rows stand directly in the box, which then takes their height.
  return (
    <View role="menu" style={styles.box}>
      {options.length <= SELECT_MENU_MAX_VISIBLE_OPTIONS ? (
        rows
      ) : (
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scrolling}>
          {rows}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: spacing.xs,
    borderWidth: BORDER_WIDTH,
    borderColor: palette.neutral[900],
    borderRadius: M(12),
    backgroundColor: palette.floatingMenuSurface,
    overflow: 'hidden',
  },
  scrolling: { height: SELECT_MENU_MAX_VISIBLE_OPTIONS * SELECT_OPTION_ROW_HEIGHT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: SELECT_OPTION_ROW_HEIGHT,
    paddingHorizontal: S(10),
  },
  label: { ...typographyTokens.body2, flexGrow: 1, flexShrink: 1, color: palette.neutral[50] },
  selected: typographyTokens.body2Demi,
});
