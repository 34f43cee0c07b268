/*
 * Draws a labelled row that opens a menu of options below itself and reports the chosen one. A
 * press sets isOpen, from which useOpenProgress derives whether the menu is drawn and how far it
 * has opened; the chevron and the menu both follow that one progress value. Presses on the row or
 * outside it while the menu is drawn, the back action and a choice all lead to closing. The chosen
 * value itself stays with the parent, which must pass it back in.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { type DialogMotion, styleAt } from '@/components/dialogs/dialogMotion';
import { useBackdropPress } from '@/components/dialogs/useBackdropPress';
import { useLayer } from '@/components/dialogs/useLayer';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { SELECT_MENU_GAP, SelectDropdownMenu } from '@/components/fields/SelectDropdownMenu';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { FieldLabel, FieldNotes } from './fieldTexts';
import { FIELD_ROW_HEIGHT, PLACEHOLDER_COLOR, studioFieldStyles } from './studioFieldStyles';
import { useSelectMenuReveal } from './useSelectMenuReveal';

interface SelectFieldProps {
  label: string;
  /**
   * Null means that nothing is chosen: the placeholder is then shown in its own colour and also
   * read out in the row's label.
   */
  value: string | null;
  options: readonly string[];
  onSelect: (option: string) => void;
  placeholder?: string;
  required?: boolean;
  errorMessage?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
}

const MOTION: DialogMotion = {
  openMs: 160,
  closeMs: 120,
  openEasing: Easing.bezierFn(0.16, 1, 0.3, 1),
  closeEasing: Easing.in(Easing.quad),
};
/**
 * The menu's pose at the closed end: transparent, slightly raised and shrunk. With its transform
 * origin at the top, it unfolds downwards from the row.
 */
const CLOSED_POSE = { opacity: 0, y: -6, scale: 0.96 };

/** Its open menu lies over the field's siblings, so it must stand among the other fields unwrapped. */
export function SelectField({
  label,
  value,
  options,
  onSelect,
  placeholder = 'Select',
  required = false,
  errorMessage = null,
  containerStyle,
}: SelectFieldProps) {
  // Measured to scroll the menu into view. The view it points to is marked as not collapsable,
  // because Android may otherwise flatten it away and leave nothing to measure.
  const fieldRef = useRef<View>(null);
  const menuRef = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // isOpen is the wish and isRendered is what is on screen. Drawing, lifting and the row's press
  // go by isRendered, so that a menu still fading out keeps its place above the other fields.
  const { isRendered, progress } = useOpenProgress(isOpen, MOTION);
  const close = () => setIsOpen(false);
  const pressClosed = useBackdropPress(isOpen, close);

  useLayer(isOpen, { onBack: close, view: menuRef });
  useSelectMenuReveal({
    rendered: isRendered,
    fieldRef,
    optionCount: options.length,
    openDelayMs: MOTION.openMs,
  });

  // Half-way through, at progress 0.5, the chevron stands at 90 degrees; fully open, it points up
  // at 180.
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * 180}deg` }],
  }));
  const menuStyle = useAnimatedStyle(() => styleAt(CLOSED_POSE, progress.get()));

  return (
    <View style={[studioFieldStyles.field, containerStyle, isRendered && styles.lifted]}>
      {isRendered && (
        <Pressable
          aria-label="Dismiss menu"
          tabIndex={-1}
          onPress={pressClosed}
          style={styles.dismiss}
        />
      )}
      <FieldLabel label={label} required={required} />
      <View ref={fieldRef} collapsable={false} style={styles.anchor}>
        <Pressable
          aria-label={`${label}: ${value ?? placeholder}`}
          aria-expanded={isRendered}
          onPress={(press) => (isRendered ? pressClosed(press) : setIsOpen(true))}
          style={[studioFieldStyles.inputContainer, styles.row]}
        >
          <Text
            numberOfLines={1}
            style={[
              studioFieldStyles.inputText,
              styles.value,
              value === null && styles.placeholder,
            ]}
          >
            {value ?? placeholder}
          </Text>
          <Animated.View style={chevronStyle}>
            <Icon name="chevron-down" size={M(20)} color={palette.neutral[300]} />
          </Animated.View>
        </Pressable>
        {isRendered && (
          <Animated.View ref={menuRef} tabIndex={-1} style={[styles.menu, menuStyle]}>
            <SelectDropdownMenu
              options={options}
              value={value}
              onSelect={(option) => {
                // The parent hears of the choice first; closing changes only this field's own
                // state.
                onSelect(option);
                close();
              }}
            />
          </Animated.View>
        )}
      </View>
      <FieldNotes errorMessage={errorMessage} />
    </View>
  );
}

/**
 * The lifted style raises the whole field over its siblings, which the dismiss area needs as well:
 * it reaches far past the field on each side to catch presses elsewhere. The menu is placed
 * absolutely, so opening it does not push the fields below. Its top counts from the anchor, hence
 * the row's height plus the gap.
 */
const styles = StyleSheet.create({
  lifted: { zIndex: 20, elevation: 16 },
  dismiss: { position: 'absolute', inset: -S(1000), cursor: 'auto' },
  // Above the error line.
  anchor: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  value: { flex: 1 },
  placeholder: { color: PLACEHOLDER_COLOR },
  menu: {
    position: 'absolute',
    top: FIELD_ROW_HEIGHT + SELECT_MENU_GAP,
    left: 0,
    width: '75%',
    transformOrigin: 'top',
    ...NO_FOCUS_RING,
  },
});
