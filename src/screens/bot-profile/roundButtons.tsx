/*
 * Draws the round buttons of the profile's hero and headers. One base button makes the circle, the
 * touch area and the spoken label; the back, share and close variants put their icon into it and
 * pass the other props on. A change to the base therefore reaches all of them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

interface ButtonProps {
  size?: number;
  fill?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes last in the list, so it can override the circle's own size and colour.
 */
export function RoundButton({
  label,
  size = S(38),
  fill = palette.heroOverlayButton,
  onPress,
  style,
  children,
}: ButtonProps & { label: string; children: ReactNode }) {
  // A radius of half the size keeps the shape round: a size of 40 gets 20.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: fill };
  return (
    <Pressable
      aria-label={label}
      activeOpacity={0.8}
      hitSlop={S(6)}
      onPress={onPress}
      style={[styles.centred, circle, style]}
    >
      {children}
    </Pressable>
  );
}

/**
 * A size or fill that is left out stays undefined on its way through the spread, so the defaults
 * of `RoundButton` apply.
 */
export function RoundBackButton({
  label = 'Back',
  arrowSize = S(14),
  ...button
}: ButtonProps & { label?: string; arrowSize?: number }) {
  return (
    <RoundButton {...button} label={label}>
      <BackArrowIcon size={arrowSize} color={palette.white} />
    </RoundButton>
  );
}

/**
 * A given `iconSize` makes both sides equal and is used as it is, so the caller scales it. Without
 * one the icon is slightly wider than high, 16 by 15 before scaling.
 */
export function RoundShareButton({ iconSize, ...button }: ButtonProps & { iconSize?: number }) {
  return (
    <RoundButton {...button} label="Share">
      <ShareIcon width={iconSize ?? S(16)} height={iconSize ?? S(15)} />
    </RoundButton>
  );
}

/** A small one stands in a header, a large one under what it closes. */
export function RoundCloseButton({
  isLarge = false,
  ...button
}: Pick<ButtonProps, 'onPress' | 'style'> & { isLarge?: boolean }) {
  // Size, fill and label follow the spread and are fixed here; callers choose between the two
  // sizes through `isLarge`.
  return (
    <RoundButton
      {...button}
      label="Close"
      size={S(isLarge ? 44 : 36)}
      fill={palette.thumbBadgeBackground}
    >
      <Icon name="close" size={S(isLarge ? 24 : 22)} color={palette.white} />
    </RoundButton>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
