/*
 * Draws a titled grid of bot cards, sized from the column width, with a pill under it when the
 * section has more. If the data carries ranks, room for a numeral is taken out of each cell before
 * the card is sized, so ranked and unranked sections span the same width. FixedGrid cuts the data
 * into rows and calls back for the cells, and the pill passes the widget's own props on to
 * requestViewAll.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { DEFAULT_CARD_ASPECT_RATIO } from '@/components/cards/cardContent';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { numeralBesidePicture } from '@/components/cards/RankingNumberBadge';
import { VIEW_ALL } from '@/components/cards/SectionHeader';
import { Pressable } from '@/components/controls/Pressable';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { RankedCard } from '@/screens/home/cards/RankedCard';
import type { HomeItem, HomeWidgetType } from '@/services/home/homeFormat';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { requestViewAll } from '../viewAllRequest';
import { WidgetHeader } from '../WidgetHeader';
import type { ViewAllProps, WidgetProps } from '../widgetProps';
import { cellWidthOf, FixedGrid } from './FixedGrid';

interface BotGridWidgetProps extends WidgetProps, ViewAllProps {
  sectionType: HomeWidgetType;
  columns: number;
}

/**
 * Both the width calculation and the grid take this gap. If they differed, the cells would
 * overflow the row or leave a strip free at its end.
 */
const COLUMN_GAP = S(12);
const RANK_ROOM = S(30);

/** Two rows of bot cards, and a pill that leads to the rest. */
export function BotGridWidget(props: BotGridWidgetProps) {
  const { label, data, columns, onItemPress, cardAspectRatio = DEFAULT_CARD_ASPECT_RATIO } = props;
  // One ranked item is enough to reserve the room in every cell, which keeps the cards at one
  // width and the columns in line. The loose comparison skips null and undefined but counts a rank
  // of 0.
  const rankRoom = data.some(({ rank }) => rank != null) ? RANK_ROOM : 0;
  // The room is subtracted after the division and added back on the cell's outer view. If each
  // column's share is 110 and the room 30, the card is 80 wide and its cell 110 again.
  const width = cellWidthOf(useColumnWidth(), columns, COLUMN_GAP, rankRoom);
  // Dividing by the ratio turns the width into a height, so the ratio is width over height: 80 at
  // 0.8 gives 100.
  const numeral = numeralBesidePicture(width / cardAspectRatio, -S(6));

  // FixedGrid sets no key on what this returns, so the key belongs on the outer view here. The
  // index keeps it unique when an id repeats.
  const renderCell = (item: HomeItem, index: number) => (
    <View key={`${item.id}-${index}`} style={{ width: width + rankRoom }}>
      <RankedCard numeral={{ ...numeral, number: item.rank }} indent={rankRoom / 2}>
        <HorizontalGridCard
          item={item}
          index={index}
          width={width}
          aspectRatio={cardAspectRatio}
          showBotTypeLabel
          hideChallengeMeta
          onPress={onItemPress}
        />
      </RankedCard>
    </View>
  );

  return (
    <View>
      <WidgetHeader title={label} />
      <FixedGrid
        data={data}
        columns={columns}
        rows={2}
        columnGap={COLUMN_GAP}
        rowGap={V(16)}
        renderCell={renderCell}
      />
      {props.hasMore && (
        <ViewAllPill
          label={props.viewAllLabel}
          onPress={() => requestViewAll(props, props.sectionType)}
        />
      )}
    </View>
  );
}

/**
 * The default covers an undefined label only. An empty label is drawn as it is, while the
 * accessible name falls back to VIEW_ALL.
 */
function ViewAllPill({ label = VIEW_ALL, onPress }: { label?: string; onPress: () => void }) {
  const styles = useStyles();
  // The text colour is set on the Svg, where the path's `currentColor` picks it up, so the arrow
  // follows the theme.
  const { colors } = useTheme();
  return (
    <Pressable
      aria-label={label || VIEW_ALL}
      activeOpacity={0.85}
      onPress={onPress}
      style={styles.pill}
    >
      <Text style={typographyTokens.body2Demi}>{label}</Text>
      <Svg
        aria-hidden
        color={colors.text}
        width={S(7)}
        height={S(11)}
        viewBox="0 0 7 11"
        fill="none"
      >
        <Path
          d="m1.2 1 4.5 4.5L1.2 10"
          stroke="currentColor"
          strokeWidth={1.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );
}

const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minHeight: S(40),
    marginTop: V(20),
    marginHorizontal: spacing.md,
    borderRadius: borderRadius.full,
    backgroundColor: colors.lightGray,
  },
}));
