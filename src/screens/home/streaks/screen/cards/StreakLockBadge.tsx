/*
 * Draws a day's hexagonal badge as vector paths: grey with a closed padlock when locked, gold with
 * an open padlock when claimable, gold with a check when claimed. Screen readers skip it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type LockBadgeVariant = 'locked' | 'claimed' | 'claimable';

interface StreakLockBadgeProps {
  /** The width. */
  size?: number;
  variant?: LockBadgeVariant;
  style?: StyleProp<ViewStyle>;
}

const HEXAGON =
  'M15.5 1.6a5 5 0 0 1 5 0l12 6.9a5 5 0 0 1 2.5 4.3v13.4a5 5 0 0 1-2.5 4.3l-12 6.9a5 5 0 0 1-5 0l-12-6.9A5 5 0 0 1 1 26.2V12.8a5 5 0 0 1 2.5-4.3Z';
/**
 * Two outlines in one path: with the even-odd fill the inner one, the keyhole, stays a hole.
 */
const LOCK_BODY =
  'M13.5 17.5h9a2 2 0 0 1 2 2v5.5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-5.5a2 2 0 0 1 2-2ZM17 21v2.5a1 1 0 0 0 2 0V21a1 1 0 0 0-2 0Z';
const CLOSED_SHACKLE = 'M14.5 17.5v-2.3a3.5 3.5 0 0 1 7 0v2.3';
/**
 * Ends in the air: from 17.5 up 3.3 and a further 1.2 gives y = 13, while the closed shackle comes
 * back down to 17.5, the top of the body.
 */
const OPEN_SHACKLE = 'M14.5 17.5v-3.3a3.5 3.5 0 0 1 6.8-1.2';
const CHECK = 'm11.5 20 4.5 4.5 8.5-9.5';

export function StreakLockBadge({ size = 34, variant = 'locked', style }: StreakLockBadgeProps) {
  // The height follows from the 36 by 39 view box: a size of 42 gives 42 * 39 / 36 = 45.5.
  return (
    <Svg
      aria-hidden
      width={size}
      height={(size * 39) / 36}
      viewBox="0 0 36 39"
      fill="none"
      style={[styles.badge, style]}
    >
      {variant === 'locked' ? (
        <>
          <Path d={HEXAGON} fill="#F1F1F1" stroke="#6A6C6B" strokeWidth={1.6} />
          <Padlock shackle={CLOSED_SHACKLE} color="#535454" />
        </>
      ) : (
        <>
          <Path d={HEXAGON} fill="#A88420" stroke="#E8C200" strokeWidth={1.6} />
          <Path d={HEXAGON} stroke="#FFBB00" strokeWidth={1.6} />
          {variant === 'claimed' ? (
            <Path
              d={CHECK}
              stroke="#FFFFFF"
              strokeWidth={2.8}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          ) : (
            <Padlock shackle={OPEN_SHACKLE} color="#FFFBE6" />
          )}
        </>
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // A browser rounds its box down to whole pixels, which would cut the outline.
  badge: { overflow: 'visible' },
});

/**
 * The shackle sets no fill and inherits `none` from the `Svg`; with a fill its arc would close
 * into a solid shape.
 */
function Padlock({ shackle, color }: { shackle: string; color: string }) {
  return (
    <>
      <Path d={shackle} stroke={color} strokeWidth={2} strokeLinecap="round" />
      <Path d={LOCK_BODY} fill={color} fillRule="evenodd" />
    </>
  );
}
