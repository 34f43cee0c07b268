/*
 * Draws a grid cell and decides what a press on it does. isNudgeCard makes the choice: a nudge
 * card runs its own action and tells the owner when it may go, and any other item becomes a bot
 * card whose press goes to the owner. Ranked bots give up part of their width to the numeral, so
 * that card and numeral together keep the width of an unranked card.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEFAULT_CARD_ASPECT_RATIO } from '@/components/cards/cardContent';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { numeralBesidePicture } from '@/components/cards/RankingNumberBadge';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { logger } from '@/platform/diagnostics/logger';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import { CharacterBotCard } from './CharacterBotCard';
import { executeCardAction } from './cardActions';
import { isNudgeCard, nudgeLookOf } from './nudgeCard';
import { RankedCard } from './RankedCard';

interface AnimatedGridItemProps {
  item: HomeItem;
  /** Never called for the nudge card. */
  onPress: (item: HomeItem) => void;
  /** The nudge card's action starts: its owner may drop it from the list. */
  onNudgeDismissed?: (item: HomeItem) => void;
  cardAspectRatio?: number;
  style?: StyleProp<ViewStyle>;
}

const CARD_SHARE_OF_COLUMN = 0.44;
const RANK_INDENT = S(24);
/**
 * Before scaling, which CharacterBotCard does itself; RANK_INDENT is scaled already.
 */
const NUDGE_HEIGHT = 275;

/** One cell of a grid: a bot, a bot behind its rank, or the card that asks for notifications. */
export const AnimatedGridItem = memo(function AnimatedGridItem({
  style,
  onNudgeDismissed,
  ...props
}: AnimatedGridItemProps) {
  const { item } = props;
  return (
    <View style={[styles.cell, style]}>
      {isNudgeCard(item) ? (
        <CharacterBotCard
          bot={item}
          isNotificationNudge
          notificationNudgeProps={nudgeLookOf(item)}
          height={NUDGE_HEIGHT}
          onPress={() => runNudgeAction(item, onNudgeDismissed)}
        />
      ) : (
        <BotCell {...props} />
      )}
    </View>
  );
});

function BotCell({
  item,
  onPress,
  cardAspectRatio = DEFAULT_CARD_ASPECT_RATIO,
}: AnimatedGridItemProps) {
  // The loose comparison covers null and undefined, while a rank of 0 still counts as ranked.
  const isRanked = item.rank != null;
  // In a column of 400 a plain card is 0.44 * 400 = 176 wide; with an indent of 24 a ranked one is
  // 152.
  const width = CARD_SHARE_OF_COLUMN * useColumnWidth() - (isRanked ? RANK_INDENT : 0);
  const card = (
    <HorizontalGridCard
      item={item}
      index={0}
      width={width}
      aspectRatio={cardAspectRatio}
      onPress={onPress}
    />
  );
  if (!isRanked) return card;

  // The aspect ratio is width ÷ height, so the division gives the picture's height: 152 / 0.8 =
  // 190.
  const numeral = { number: item.rank, ...numeralBesidePicture(width / cardAspectRatio, S(2)) };
  return (
    <RankedCard numeral={numeral} indent={RANK_INDENT}>
      {card}
    </RankedCard>
  );
}

/**
 * Without an action nothing runs and the card stays. An action sent as a bare string is replaced
 * by an empty object, as it has no type to read. The callback goes to executeCardAction, which
 * decides when the card is dropped, and a rejection ends in the log instead of going unhandled.
 */
function runNudgeAction(item: HomeItem, onDismissed?: (item: HomeItem) => void): void {
  if (!item.action) return;
  const action = typeof item.action === 'string' ? {} : item.action;
  executeCardAction(action, () => {
    logger.log('[AnimatedGridItem] Optimistically removing nudge card');
    onDismissed?.(item);
  }).catch((error) => logger.error('[AnimatedGridItem] Error executing card action:', error));
}

const styles = StyleSheet.create({
  cell: { width: '46.5%', marginRight: theme.spacing.sm },
});
