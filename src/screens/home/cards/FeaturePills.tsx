/*
 * Draws an item's pills as a centred row that wraps, each with a text and, where its name is a
 * known glyph, a small icon. The sent value goes through `recordsIn` first, and what comes out
 * decides whether there is a row at all. Colours fall back to the theme one by one, so a pill that
 * brings just a background still gets the theme's text and icon colours.
 */
import { View } from 'react-native';
import { isGlyphName } from '@/assets/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { FeaturePill, HomeItem } from '@/services/home/homeFormat';
import { recordsIn } from '@/services/home/sentSections';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

export function FeaturePills({ pills: sent }: Pick<HomeItem, 'pills'>) {
  const styles = useStyles();
  const { colors } = useTheme();
  const pills = recordsIn<FeaturePill>(sent);
  // An empty row would still take up its bottom margin. The return stands below the hooks, which
  // React needs called in the same order on every render.
  if (pills.length === 0) return null;

  return (
    <View style={styles.row}>
      {pills.map(({ icon, content, backgroundColor, iconColor, textColor }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: pills have nothing but their place
          key={index}
          style={[styles.pill, { backgroundColor: backgroundColor || colors.cardOverlayDark }]}
        >
          {icon && isGlyphName(icon) ? (
            <Icon name={icon} size={S(10)} color={iconColor || colors.accentWarning} />
          ) : null}
          <Text style={[styles.label, { color: textColor || colors.textSecondary }]}>
            {content}
          </Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: S(4),
    marginBottom: S(12),
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(4),
    paddingHorizontal: S(8),
    paddingVertical: S(2),
    borderRadius: S(20),
    borderWidth: 1,
    borderColor: colors.cardBorderLight,
  },
  label: typographyTokens.para3,
}));
