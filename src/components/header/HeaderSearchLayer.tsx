/*
 * Lays a back arrow and a search field across the header's row. The caller owns the text and the
 * animated styles, and changes go back to it through callbacks; the layer itself remembers only
 * whether the field has the focus, which colours the border. It can stay mounted after the search
 * has ended, so being present does not mean being active.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { FOCUS_BORDER_COLOR } from '@/components/fields/focusBorder';
import { SearchField } from '@/components/fields/SearchField';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { S } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { BackButton } from './BackButton';

const FOCUS_DELAY_MS = 200;

interface HeaderSearchLayerProps {
  /**
   * False while the layer is still being animated away; the field must then no longer claim the
   * focus.
   */
  isActive: boolean;
  text: string;
  onTextChange?: (text: string) => void;
  onClose?: () => void;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  backArrowStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
}

/** The search field that lies over the header's resting content. */
export function HeaderSearchLayer({
  isActive,
  text,
  onTextChange,
  onClose,
  style,
  backArrowStyle,
}: HeaderSearchLayerProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);

  // A null delay means no focus is due. If the search closes after 150 ms, the 200 ms are never
  // completed and the field is left alone.
  useTimeout(isActive ? FOCUS_DELAY_MS : null, () => field.current?.focus());

  return (
    <Animated.View style={[styles.layer, style]}>
      <Animated.View style={backArrowStyle}>
        <BackButton aria-label="Close search" onPress={onClose} style={styles.back} />
      </Animated.View>
      <View style={[styles.box, isFocused && styles.focusedBox]}>
        <SearchField
          ref={field}
          placeholder="Search for Characters"
          value={text}
          onChangeText={onTextChange}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </View>
    </Animated.View>
  );
}

/**
 * The layer sets no top, so the row's centring places it vertically. The box has a transparent
 * border from the start, so that focusing it changes a colour and does not shift the field by the
 * border's width.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.md,
  },
  back: { marginRight: spacing.sm, paddingVertical: spacing.sm },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    height: S(40),
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.skeletonBackgroundDark,
  },
  focusedBox: { borderColor: FOCUS_BORDER_COLOR },
});
