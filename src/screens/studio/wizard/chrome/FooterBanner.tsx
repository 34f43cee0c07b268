/*
 * Lays out one row of icon and label, which the other banners fill with their own content. Whether
 * a press handler is given decides the form: a button with a trailing chevron, or a plain row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { forText, linesFor, M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

/**
 * Applied as a minimum, so a taller label can still stretch the row.
 */
export const FOOTER_BANNER_HEIGHT = forText(S(28));

export const FOOTER_BANNER_ICON_SIZE = S(15);

interface FooterBannerProps {
  label: string;
  icon: ReactNode;
  disabled?: boolean;
  /** Where it leads, if anywhere. */
  onPress?: () => void;
}

/** A line above the wizard's buttons. */
export function FooterBanner({ label, icon, disabled = false, onPress }: FooterBannerProps) {
  const content = (
    <>
      {icon}
      <Text numberOfLines={linesFor(1)} style={styles.label}>
        {label}
      </Text>
    </>
  );
  // Without a handler, disabled has no effect: the row is neither dimmed nor announced as a
  // button.
  if (!onPress) return <View style={styles.banner}>{content}</View>;
  return (
    <Pressable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.banner, disabled && styles.disabled]}
    >
      {content}
      <Icon name="chevron-right" size={M(16)} color={palette.neutral[200]} />
    </Pressable>
  );
}

/**
 * The label's flex takes the remaining width, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    minHeight: FOOTER_BANNER_HEIGHT,
    paddingHorizontal: S(20),
    backgroundColor: palette.floatingMenuSurface,
  },
  disabled: { opacity: 0.5 },
  label: { ...typographyTokens.body3Demi, flex: 1, color: palette.neutral[50] },
});
