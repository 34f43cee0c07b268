/*
 * Draws a bar of figures with their labels, parted by thin dividers. The parent passes the columns
 * as finished strings, and those with an empty value are dropped before anything is drawn. The
 * rest share the width evenly. When none is left the bar itself still stands, at its minimum
 * height.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

interface StatsColumn {
  /**
   * Serves as the key of its column too, so it must be unique within the bar.
   */
  label: string;
  /** An empty one takes its column away. */
  value: string;
  icon?: GlyphName;
}

export function ProfileStats({ columns }: { columns: readonly StatsColumn[] }) {
  // Filtered before the dividers are placed, because a divider goes before each column but the
  // first one shown. Values of '', '5' and '7' give two columns and one divider; counting
  // positions in the full list would put a divider at the left edge. A value of '0' is not empty
  // and stays.
  const shown = columns.filter(({ value }) => value !== '');
  return (
    <View testID="profile_stats" style={styles.bar}>
      {shown.map(({ label, value, icon }, position) => (
        <Fragment key={label}>
          {position > 0 && <View style={styles.divider} />}
          <View style={styles.column}>
            <View style={styles.figure}>
              {icon && <Icon name={icon} size={S(14)} color={palette.lockGold} />}
              <Text style={styles.value}>{value}</Text>
            </View>
            <Text style={styles.label}>{label}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: S(55),
    paddingVertical: S(4),
    borderRadius: S(12),
    backgroundColor: palette.background,
  },
  divider: { width: S(1), height: S(25), backgroundColor: palette.neutral[800] },
  column: { flex: 1, alignItems: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: S(4) },
  value: { ...typographyTokens.body1Strong, color: palette.white, textAlign: 'center' },
  label: { ...typographyTokens.body3, color: palette.neutral[500] },
});
