/*
 * Draws a pill-shaped button that floats at the bottom right, with a label and a plus sign. It
 * sits `spacing.md` above the inset the caller passes in. Being absolutely positioned, it takes no
 * room in the layout, so a list beneath it needs bottom padding of its own to scroll clear.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { BottomBar } from '@/components/layout/BottomBar';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export function CreateFab({ bottomInset, onPress }: { bottomInset: number; onPress: () => void }) {
  // The path's `currentColor` stroke takes its colour from the `color` of the Svg. The icon is
  // hidden from screen readers because the label already names the button.
  return (
    <BottomBar style={[styles.place, { bottom: bottomInset + spacing.md }]}>
      <Pressable activeOpacity={0.8} onPress={onPress} style={styles.pill}>
        <Text style={styles.label}>Create</Text>
        <Svg aria-hidden color={palette.white} width={S(22)} height={S(22)} viewBox="0 0 16 16">
          <Path
            d="M8 3.25v9.5M3.25 8h9.5"
            stroke="currentColor"
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        </Svg>
      </Pressable>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: spacing.md },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: S(40),
    paddingLeft: spacing.md,
    paddingRight: S(12),
    borderRadius: theme.borderRadius.full,
    backgroundColor: palette.primary[500],
  },
  label: { ...typographyTokens.body1Strong, color: palette.white },
});
