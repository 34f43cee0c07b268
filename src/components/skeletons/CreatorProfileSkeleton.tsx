/*
 * Stands in for a creator's profile: one loader for the header and below it two rows of story
 * cards. The width of the column decides everything else. The two layout functions turn a width
 * into shapes and a total height, which are spread straight into ContentLoader. They use no hooks,
 * so they can be computed without rendering.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { M, S, V } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { ContentLoader, circle, rect } from './ContentLoader';
import { countTo } from './countTo';
import {
  CREATOR_GRID_COLUMN_GAP,
  CREATOR_GRID_COLUMNS,
  CREATOR_GRID_ROW_GAP,
  CREATOR_GRID_SIDE_PADDING,
  getCreatorCardWidth,
} from './creatorGrid';

const ROWS = 2;

export function CreatorProfileSkeleton() {
  const columnWidth = useColumnWidth();
  // The same padding is set on the profile style, so the header fills exactly what is left between
  // the two sides.
  const headerWidth = columnWidth - 2 * CREATOR_GRID_SIDE_PADDING;
  const cardWidth = getCreatorCardWidth(columnWidth);

  return (
    <View style={styles.profile}>
      <ContentLoader
        width={headerWidth}
        {...creatorHeaderLayout(headerWidth)}
        style={styles.header}
      />
      {countTo(ROWS).map((row) => (
        <View key={row} style={styles.row}>
          {countTo(CREATOR_GRID_COLUMNS).map((column) => (
            <ContentLoader key={column} width={cardWidth} {...storyCardLayout(cardWidth)} />
          ))}
        </View>
      ))}
    </View>
  );
}

/** Avatar with two lines, two full-width blocks, a row of two texts and a row of chips. */
export function creatorHeaderLayout(width: number) {
  const avatar = S(70);
  const textX = avatar + spacing.md;
  const textWidth = width - textX;
  // Centres the two text lines on the avatar. With a scale of 1 that is (70 - (22 + 2 + 16)) / 2 =
  // 15.
  const textTop = (avatar - (M(22) + S(2) + M(16))) / 2;

  // From here each block starts at the end of the one before plus a gap, so changing one height
  // moves all that follows and the total height too.
  const firstBlockY = avatar + V(10);
  const secondBlockY = firstBlockY + V(44) + V(16);
  const rowY = secondBlockY + V(34) + V(24);
  const chipsY = rowY + M(20) + V(12);
  const chipHeight = S(8) + M(22);
  const chipWidths = [S(28) + M(38), S(28) + M(44), S(28) + M(31)];

  return {
    height: chipsY + chipHeight,
    shapes: [
      circle(avatar / 2, avatar / 2, avatar / 2),
      rect(textX, textTop + (M(22) - M(14)) / 2, 0.55 * textWidth, M(14)),
      rect(textX, textTop + M(22) + S(2) + (M(16) - M(12)) / 2, 0.42 * textWidth, M(12)),
      rect(0, firstBlockY, width, V(44), M(12)),
      rect(0, secondBlockY, width, V(34), M(8)),
      rect(0, rowY + (M(20) - M(16)) / 2, S(110), M(16)),
      rect(width - S(62), rowY + (M(20) - M(14)) / 2, S(62), M(14)),
      ...chipWidths.map((chipWidth, index) => {
        // A chip starts after all earlier chips and a gap for each. With a scale of 1 the widths
        // are 66, 72 and 59, and the chips start at 0, 74 and 154.
        const x = chipWidths.slice(0, index).reduce((sum, earlier) => sum + earlier + S(8), 0);
        return rect(x, chipsY, chipWidth, chipHeight, M(100));
      }),
    ],
  };
}

/** A picture over a title and a subtitle, each centred in the line that will hold it. */
export function storyCardLayout(width: number) {
  // Pictures are four wide to five high: a width of 100 gives a height of 125.
  const imageHeight = width / 0.8;
  const textWidth = width - 2 * S(2);
  const titleY = imageHeight + V(8);
  // The line heights are 20 and 18 but the bars only 14 and 12, so each bar is moved down by half
  // the difference.
  const subtitleY = titleY + M(20) + V(3);

  return {
    height: subtitleY + M(18),
    shapes: [
      rect(0, 0, width, imageHeight, theme.borderRadius.lg),
      rect(S(2), titleY + (M(20) - M(14)) / 2, textWidth, M(14)),
      rect(S(2), subtitleY + (M(18) - M(12)) / 2, 0.6 * textWidth, M(12)),
    ],
  };
}

/**
 * The profile hides its overflow, so rows that do not fit are cut off at its lower edge.
 */
const styles = StyleSheet.create({
  profile: { flex: 1, overflow: 'hidden', paddingHorizontal: CREATOR_GRID_SIDE_PADDING },
  header: { marginTop: V(8), marginBottom: V(16) },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CREATOR_GRID_COLUMN_GAP,
    marginBottom: CREATOR_GRID_ROW_GAP,
  },
});
