import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { S } from '@/platform/scaling';
import { palette, spacing, theme } from '@/theme/tokens';
import Animated, { type AnimatedStyle } from '../animated';
import { SearchIcon } from '../lineIcons';
import { BackButton } from './BackButton';

const FOCUS_DELAY_MS = 200;
const PLACEHOLDER_COLOR = palette.neutral[700];

interface HeaderSearchLayerProps {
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

  useEffect(() => {
    if (!isActive) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isActive]);

  return (
    <Animated.View style={[styles.layer, style]}>
      <Animated.View style={backArrowStyle}>
        <BackButton accessibilityLabel="Close search" onPress={onClose} style={styles.back} />
      </Animated.View>
      <View style={styles.box}>
        <SearchIcon size={S(20)} color={PLACEHOLDER_COLOR} />
        <TextInput
          ref={field}
          accessibilityLabel="Search for Characters"
          placeholder="Search for Characters"
          placeholderTextColor={PLACEHOLDER_COLOR}
          value={text}
          onChangeText={onTextChange}
          returnKeyType="search"
          selectionColor={theme.colors.text}
          style={styles.field}
        />
      </View>
    </Animated.View>
  );
}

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
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.skeletonBackgroundDark,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: theme.colors.text,
    fontSize: theme.typography.fontSize.md,
    textAlignVertical: 'center',
  },
});
