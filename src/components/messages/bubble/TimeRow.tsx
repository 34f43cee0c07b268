/*
 * Draws the foot of a bubble from a layout that was worked out beforehand: score, time, ticks and
 * retry button, in that order. The layout decides which of them appear and whether the row floats
 * over the bubble's corner or takes a line of its own. The message supplies the values, and its
 * sender the colour of the time.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import type { TimeRowLayout } from './bubbleRules';
import { MessageStatusTicks } from './MessageStatusTicks';
import { RetryButton } from './RetryButton';
import { ScoreBadge } from './ScoreBadge';

/**
 * Keyed by the theme's `mode`. The time and the ticks' neutral colour both read it, so they stay
 * alike.
 */
const ON_USER_BUBBLE = { dark: 'rgba(255, 255, 255, 0.65)', light: 'rgba(255, 255, 255, 0.85)' };

interface TimeRowProps {
  item: ChatMessage;
  /**
   * Comes from `layOutTimeRow`. The row does not read its `isShown`, so a caller that wants no row
   * has to leave it out.
   */
  layout: TimeRowLayout;
  /** The bubble's own padding does not keep the row off its edge. */
  isInset: boolean;
  onRetry?: (messageId: string) => void;
}

/** The score, the time and the ticks at the foot of a bubble. */
export function TimeRow({ item, layout, isInset, onRetry }: TimeRowProps) {
  const styles = useStyles();
  const { mode } = useTheme();
  // Its margin would leave an empty strip under a picture.
  if (!layout.showsTime && !layout.showsScore && !item.status) return null;
  // An overlaid row is out of the flow and adds no height, so the text beneath must keep its end
  // free. The inset applies only to a row in the flow.
  const place = layout.isOverlaid ? styles.overlaid : [styles.below, isInset && styles.inset];

  return (
    <View style={[styles.row, place]}>
      {layout.showsScore && <ScoreBadge scoreDelta={item.scoreDelta} />}
      {layout.showsTime && (
        <Text numberOfLines={1} style={[styles.time, !item.fromBot && styles.userTime]}>
          {item.timeLabel}
        </Text>
      )}
      {layout.showsTicks && (
        <MessageStatusTicks status={item.status} neutralColor={ON_USER_BUBBLE[mode]} />
      )}
      {layout.offersRetry && <RetryButton item={item} onPress={() => onRetry?.(item.id)} />}
    </View>
  );
}

const useStyles = themedStyles(({ mode, colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: S(4), userSelect: 'none' },
  overlaid: { position: 'absolute', right: spacing.sm, bottom: spacing.sm },
  below: { alignSelf: 'flex-end', top: V(1) },
  inset: { marginRight: spacing.xs, marginBottom: spacing.xs },
  time: { fontSize: M(10), color: colors.black200 },
  userTime: { color: ON_USER_BUBBLE[mode] },
}));
