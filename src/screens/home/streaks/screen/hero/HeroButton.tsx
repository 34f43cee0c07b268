/*
 * Draws the hero's button: a label with a bell before it once the reminder is set, or an arrow
 * after it otherwise. Presses are refused in two ways, by disabling the Pressable or by merely
 * taking its handler away. The button keeps no state, so the caller's flags decide everything it
 * shows.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { heightFor, linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export interface HeroButtonProps {
  /**
   * Serves as the visible text and as the accessible name, so the two can't drift apart.
   */
  ctaLabel: string;
  /** Dimmed, and takes no presses. */
  ctaDisabled: boolean;
  /** Takes no presses, but keeps its look. */
  ctaLocked: boolean;
  /**
   * Goes before ctaDisabled in the choice of style: with both true the button is outlined, not
   * dimmed.
   */
  reminderSet: boolean;
  onPressCta: () => void;
}

export function HeroButton({
  ctaLabel,
  ctaDisabled,
  ctaLocked,
  reminderSet,
  onPressCta,
}: HeroButtonProps) {
  return (
    <Pressable
      testID="streak_cta"
      aria-label={ctaLabel}
      disabled={ctaDisabled}
      activeOpacity={0.8}
      // Not disabled, which would take the focus from who claims by keyboard.
      onPress={ctaLocked ? undefined : onPressCta}
      style={[styles.button, reminderSet ? styles.reminder : ctaDisabled && styles.dimmed]}
    >
      {reminderSet && <BellIcon />}
      <Text numberOfLines={linesFor(1)} style={[styles.label, reminderSet && styles.reminderLabel]}>
        {ctaLabel}
      </Text>
      {!reminderSet && <ArrowIcon />}
    </Pressable>
  );
}

/**
 * Shared by both icons. Without `as const` the values would widen to string, which the line cap
 * and join props don't accept.
 */
const ROUND = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Hidden from screen readers, as the label already says it. The stroke of 2 in a box of 24 units
 * drawn at 16 comes out at about 1.33, near the arrow's 1.2.
 */
function BellIcon() {
  return (
    <Svg
      aria-hidden
      color={palette.white}
      width={S(16)}
      height={S(16)}
      viewBox="0 0 24 24"
      style={styles.icon}
    >
      <Path
        {...ROUND}
        stroke="currentColor"
        strokeWidth={2}
        d="M6 9a6 6 0 0 1 12 0v4l2 4H4l2-4Zm4 11.5a2.5 2.5 0 0 0 4 0"
      />
    </Svg>
  );
}

/**
 * Drawn at 16 by 6, the proportions of its viewBox, so the line fills its box without empty
 * margins.
 */
function ArrowIcon() {
  return (
    <Svg
      aria-hidden
      color={palette.neutral[1000]}
      width={S(16)}
      height={S(6)}
      viewBox="0 0 16 6"
      style={styles.icon}
    >
      <Path
        {...ROUND}
        stroke="currentColor"
        strokeWidth={1.2}
        d="M.6 3h14.8M12.8.6 15.4 3l-2.6 2.4"
      />
    </Svg>
  );
}

/**
 * The plain button has a border too, white on white, so turning into the outlined reminder doesn't
 * change its size.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: S(6),
    width: '100%',
    maxWidth: S(328),
    minHeight: heightFor(34),
    paddingHorizontal: spacing.md,
    borderWidth: S(1),
    borderRadius: S(12),
    borderColor: palette.white,
    backgroundColor: palette.white,
  },
  icon: { flexShrink: 0 },
  dimmed: { opacity: 0.4 },
  reminder: { gap: S(16), borderColor: palette.neutral[500], backgroundColor: palette.transparent },
  label: {
    ...typographyTokens.body2Strong,
    flexShrink: 1,
    textAlign: 'center',
    color: palette.neutral[1000],
  },
  reminderLabel: { color: palette.white },
});
