import type { ViewStyle } from 'react-native';
import { forText, M, S } from '@/platform/display/scaling';
import { isRolePlayBot, resolveShouldShowTimestamp } from '@/services/chat/botTypes';
import { type ChatMessage, hasFailed, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { theme } from '@/theme/theme';
import { beginsRightToLeft } from '@/values/textDirection';
import { buildMediaInfo, hasAudio } from '../media/mediaInfo';
import type { BubbleSettings } from '../messageProps';

const ROUND = theme.borderRadius.lg;
const SHARP = S(2);

/** A bubble's corners on its sender's side; the others keep the bubble's radius. */
export function cornersOf(fromBot: boolean, isTop: boolean, isBottom: boolean): ViewStyle {
  const top = isTop ? ROUND : SHARP;
  const bottom = isBottom && !isTop ? ROUND : SHARP;
  return fromBot
    ? { borderTopLeftRadius: top, borderBottomLeftRadius: bottom }
    : { borderTopRightRadius: top, borderBottomRightRadius: bottom };
}

/** Whether a bubble would hold nothing that can be seen: a server may send blank lines. */
export function isBlank(message: ChatMessage): boolean {
  const hasText = /[^\s\u200b-\u200f\u2060]/.test(message.text);
  return !hasText && !message.buttons?.length && !buildMediaInfo(message).hasMedia;
}

export interface TimeRowLayout {
  isShown: boolean;
  showsTime: boolean;
  showsTicks: boolean;
  showsScore: boolean;
  /** The text was not sent, and can be sent again. */
  offersRetry: boolean;
  /** It lies in the corner, over the end of the last line. */
  isOverlaid: boolean;
}

export function layOutTimeRow(
  message: ChatMessage,
  isGroupBottom: boolean,
  { botType, showTimestamp, showTimestampLayout = 'all', showMessageStatus }: BubbleSettings,
): TimeRowLayout {
  const { fromBot, text, modality, timeLabel, buttons, status } = message;
  const showsTime =
    resolveShouldShowTimestamp(showTimestamp, botType) &&
    (showTimestampLayout === 'all' || isGroupBottom);
  const hasTicks = showMessageStatus ?? (!fromBot || isRolePlayBot(botType));
  // One tick says that a line was sent.
  const showsTicks = hasTicks && !hasFailed(message);
  const showsScore = !fromBot && Boolean(message.scoreDelta);
  const offersRetry = Boolean(message.isNotSent && text);
  const leavesRoom = text
    ? modality !== MODALITY_TYPES.markdown && !text.split('\n').some(beginsRightToLeft)
    : // Under the waveform there is room for a time that nobody has enlarged.
      forText(1) === 1 && hasAudio(buildMediaInfo(message));

  const hasContent = showsTime ? Boolean(timeLabel) : showsTicks && Boolean(status);

  return {
    isShown: offersRetry || ((showsTime || showsTicks) && Boolean(message.timestamp)),
    showsTime,
    showsTicks,
    showsScore,
    offersRetry,
    isOverlaid: hasContent && !offersRetry && !buttons?.length && !showsScore && leavesRoom,
  };
}

/** The room that a text's last line leaves for an overlaid time row. */
export function timeSpacerSize(
  { timeLabel = '', fromBot, status }: ChatMessage,
  { showsTime }: TimeRowLayout,
) {
  const time = showsTime ? forText(timeLabel.length * M(5.5)) + S(4) : 0;
  const ticks = !fromBot && status ? S(14) : 0;
  return { width: time + ticks + S(8), height: forText(M(12)) };
}
