/*
 * Renders the bulb button that opens suggested replies, and the bubble that points at it. The two
 * are separate components because the bubble has to be placed outside the group that holds the
 * button. What they share is the bulb's width, from which the bubble works out its own position.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { SMART_REPLY } from '@/config/sharedCopy';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';
import type { BulbLook } from '../barRules';
import { BAR_HEIGHT, BULB_WIDTH } from '../barSizes';
import { BulbIcon } from '../composerIcons';

/**
 * A fixed width lets the bubble be centred by arithmetic. Before scaling, (30 - 140) / 2 is -55,
 * so the box reaches 55 past the bulb on either side and its middle lies over the bulb's.
 */
const COACHMARK_ROOM = S(140);
/**
 * Three borders of this width around an empty box, with just the top one coloured, make a triangle
 * twice as wide as it is high, pointing down.
 */
const TAIL = S(8);

interface BulbProps extends BulbLook {
  isExpanded: boolean;
  onPress(): void;
}

/**
 * Being greyed and being disabled are separate: one sets the colour, the other stops presses. A
 * glowing bulb ignores the grey, since BulbIcon lets the glow win.
 */
export function Bulb({ takesPresses, isGreyed, glows, isExpanded, onPress }: BulbProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable
      testID="chat_smart_reply_bulb"
      aria-label={SMART_REPLY.smartReplySuggestions}
      aria-expanded={isExpanded}
      disabled={!takesPresses}
      style={styles.bulb}
      onPress={onPress}
    >
      <BulbIcon color={isGreyed ? colors.chatDisabled : undefined} glowing={glows} />
    </Pressable>
  );
}

/** Hangs over the bulb from outside the field's group, which would clip it. */
export function BulbCoachmark() {
  const styles = useStyles();
  return (
    <View testID="smart_reply_coachmark" style={styles.coachmark}>
      <View style={styles.bubble}>
        <Text style={styles.label}>{SMART_REPLY.smartReplySuggestions}</Text>
      </View>
      <View style={styles.tail} />
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacing, borderRadius, typography }) => ({
  bulb: {
    width: BULB_WIDTH,
    height: BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BULB_WIDTH / 2,
    outlineOffset: -2,
  },
  coachmark: {
    position: 'absolute',
    right: spacing.sm + (BULB_WIDTH - COACHMARK_ROOM) / 2,
    bottom: S(38),
    width: COACHMARK_ROOM,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bubble: {
    minWidth: S(90),
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.white,
    // Tells it from the white bubbles of the light colours.
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
  label: {
    color: colors.primary,
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: typography.fontSize.xs,
    textAlign: 'center',
  },
  tail: {
    marginTop: -S(2),
    borderTopWidth: TAIL,
    borderLeftWidth: TAIL,
    borderRightWidth: TAIL,
    borderColor: 'transparent',
    borderTopColor: colors.white,
  },
}));
