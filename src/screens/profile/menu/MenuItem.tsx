/*
 * Draws one settings row from a menu entry: icon, label and chevron. MenuItem settles the colours
 * and the layout, and MenuItemIcon picks the icon's source, with a drawn icon as the fallback for
 * a remote one.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { isSvgUrl } from '@/components/icons/RemoteIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { RemoteSvgImage } from '@/components/images/RemoteSvgImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { MenuEntry } from './menuItems';

const ICON = S(18);

/**
 * What is left in icon after the named fields is passed on to MenuItemIcon. The logout row takes
 * the error colour and has no chevron.
 */
export function MenuItem({ id, label, onPress, isLogout, ...icon }: MenuEntry) {
  return (
    <Pressable testID={`settings_row_${id}`} onPress={onPress} style={styles.row}>
      <View style={styles.iconBox}>
        <MenuItemIcon {...icon} iconColor={isLogout ? palette.error[400] : palette.neutral[200]} />
      </View>
      <Text style={styles.label}>{label}</Text>
      {!isLogout && <Icon name="chevron-right" size={S(20)} color={theme.colors.textSecondary} />}
    </Pressable>
  );
}

function MenuItemIcon({
  icon,
  iconUrl,
  iconComponent: Drawing,
  iconColor,
}: Pick<MenuEntry, 'icon' | 'iconUrl' | 'iconComponent'> & { iconColor: string }) {
  // Built up front because both branches below can fall back on it.
  const glyph = <Icon name={icon} size={ICON} color={iconColor} />;

  if (iconUrl && isSvgUrl(iconUrl)) {
    return (
      <RemoteSvgImage
        uri={iconUrl}
        width={ICON}
        height={ICON}
        fallback={glyph}
        style={styles.icon}
      />
    );
  }
  // Also reached without an iconUrl; the fallback then prefers the entry's own drawing to the
  // named glyph.
  return (
    <OptimizedImage
      uri={iconUrl}
      resizeMode="contain"
      fallback={Drawing ? <Drawing size={ICON} color={iconColor} /> : glyph}
      style={styles.icon}
    />
  );
}

/**
 * The box is wider than the icon, S(32) against S(18), which sets the gap before the label and
 * lines the labels up across rows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: S(48),
    paddingVertical: spacing.sm,
  },
  iconBox: { width: S(32) },
  icon: { width: ICON, height: ICON },
  label: { ...typographyTokens.body1, flex: 1, color: theme.colors.text },
});
