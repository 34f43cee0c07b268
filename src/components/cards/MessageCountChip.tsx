/*
 * Draws a count beside a speech bubble on a half-transparent pill. The label arrives as finished
 * text, and the caller leaves the chip out when it is empty.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/components/text/Text';
import { heightFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

/** Keeps white figures readable on any picture. */
export const ON_PICTURE = '#0D0D0DBF';

/** Places itself in the bottom right corner of its parent. */
export function MessageCountChip({ label }: { label: string }) {
  // Read out as one image, such as "12 messages"; the bare figure would not say what it counts.
  return (
    <View role="img" aria-label={`${label} messages`} style={styles.chip}>
      <ChatBubbleIcon />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * The path is stroked with currentColor, which takes its value from the Svg's color prop. Its
 * coordinates belong to the 15 by 15 viewBox, so the size can change without touching them.
 */
function ChatBubbleIcon() {
  return (
    <Svg
      aria-hidden
      color={palette.neutral[200]}
      width={S(14)}
      height={S(14)}
      viewBox="0 0 15 15"
      fill="none"
    >
      <Path
        d="M4.5 2h6A2.5 2.5 0 0 1 13 4.5v4a2.5 2.5 0 0 1-2.5 2.5H5.5L2 13.3V4.5A2.5 2.5 0 0 1 4.5 2ZM5 5.3h5M5 7.8h3"
        stroke="currentColor"
        strokeWidth={1.06667}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * Being absolute, the chip takes no room in the picture. The radius exceeds half the nominal
 * height of 20, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    right: S(6),
    bottom: S(6),
    height: heightFor(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(4),
    paddingHorizontal: S(6),
    borderRadius: S(12),
    backgroundColor: ON_PICTURE,
  },
  label: { ...typographyTokens.body4, color: palette.neutral[200] },
});
