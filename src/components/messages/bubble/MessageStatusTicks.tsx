/*
 * Draws a message's delivery status as one tick for sent and two for delivered or read, with read
 * in green.
 */
import Svg, { Path } from 'react-native-svg';
import { S, V } from '@/platform/display/scaling';
import type { MessageStatus } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';

const FIRST_TICK = 'M9.05 .2 10 1.1 3.55 7.8 0 4.2l.93-.92 2.6 2.64Z';
/**
 * The first tick moved 4 to the right, with most of its short arm left out where the two would run
 * together.
 */
const SECOND_TICK = 'M13.05 .2 14 1.1 7.55 7.8 6.2 6.43l.91-.94.42.43Z';

const NAMES: Record<MessageStatus, string> = {
  sent: 'Sent',
  delivered: 'Delivered',
  read: 'Read',
};

interface MessageStatusTicksProps {
  status?: MessageStatus;
  neutralColor: string;
}

export function MessageStatusTicks({ status, neutralColor }: MessageStatusTicksProps) {
  if (!status) return null;
  const isSingle = status === 'sent';
  // Sets both the drawn width and the view box, so one tick keeps the same size alone as in a
  // pair.
  const width = isSingle ? 10 : 14;

  return (
    <Svg
      width={S(width)}
      height={V(8)}
      viewBox={`0 0 ${width} 8`}
      accessibilityLabel={NAMES[status]}
      testID={`ticks_${status}`}
    >
      <Path
        d={isSingle ? FIRST_TICK : FIRST_TICK + SECOND_TICK}
        fillRule="evenodd"
        fill={status === 'read' ? palette.success[500] : neutralColor}
      />
    </Svg>
  );
}
