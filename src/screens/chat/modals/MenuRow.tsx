/*
 * Draws one pressable menu entry, an icon followed by its label, with size and colors chosen by
 * the caller.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';

interface MenuRowProps {
  label: string;
  icon: { name: GlyphName; size: number; color: string };
  onPress: () => void;
  testID: string;
  style: StyleProp<ViewStyle>;
  labelStyle: StyleProp<TextStyle>;
}

/**
 * The press handler and test id travel on in the rest object. The caller's style comes second, so
 * it can override the row's own layout.
 */
export function MenuRow({ label, icon, style, labelStyle, ...button }: MenuRowProps) {
  return (
    <Pressable role="menuitem" {...button} activeOpacity={0.5} style={[styles.row, style]}>
      <Icon {...icon} />
      <Text numberOfLines={linesFor(1)} style={labelStyle}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The negative offset draws the focus outline inside the row instead of around it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(10),
    paddingHorizontal: S(14),
    outlineOffset: -2,
  },
});
