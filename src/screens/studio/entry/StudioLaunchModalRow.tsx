/*
 * Draws one item of the introduction sheet, its icon in a circle beside the texts, and below each
 * item but the last a dashed connector that fills the gap to the next.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { RemoteIcon } from '@/components/icons/RemoteIcon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { StudioPopupItem } from './studioPopup';

const ITEM_ICON_SIZE = S(56);
/**
 * Both the margin below a row and the length of the connector; they must stay equal for the line
 * to span the gap.
 */
const ITEM_ROW_GAP = S(20);
const CONNECTOR_WIDTH = S(2);
const CONNECTOR_COLOR = palette.neutral[700];

/** One step of the introduction, tied to the next by a dashed line. */
export function StudioLaunchModalRow({
  item: { icon, title, subtitle },
  isLast,
}: {
  item: StudioPopupItem;
  isLast: boolean;
}) {
  // The circle keeps its place when there is no icon, so the texts of all rows line up.
  return (
    <View style={[styles.row, !isLast && styles.spaced]}>
      <View style={styles.icon}>{icon && <RemoteIcon uri={icon} size={ITEM_ICON_SIZE} />}</View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
      {!isLast && (
        <View style={styles.connector}>
          <Svg aria-hidden width={CONNECTOR_WIDTH} height={ITEM_ROW_GAP}>
            <Line
              x1={CONNECTOR_WIDTH / 2}
              x2={CONNECTOR_WIDTH / 2}
              y1={0}
              y2={ITEM_ROW_GAP}
              stroke={CONNECTOR_COLOR}
              strokeWidth={CONNECTOR_WIDTH}
              strokeDasharray="3,3"
            />
          </Svg>
        </View>
      )}
    </View>
  );
}

/**
 * The connector is positioned absolutely and adds no height. It starts one icon size below the
 * row's top, centred under the icon: with sizes 56 and 2, left is (56 - 2) / 2 = 27.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12) },
  spaced: { marginBottom: ITEM_ROW_GAP },
  icon: {
    width: ITEM_ICON_SIZE,
    height: ITEM_ICON_SIZE,
    borderRadius: ITEM_ICON_SIZE / 2,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  title: { ...typographyTokens.body1Strong, color: palette.white },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[400] },
  connector: {
    position: 'absolute',
    top: ITEM_ICON_SIZE,
    left: (ITEM_ICON_SIZE - CONNECTOR_WIDTH) / 2,
    pointerEvents: 'none',
  },
});
