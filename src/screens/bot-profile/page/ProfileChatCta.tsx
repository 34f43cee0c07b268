/*
 * Draws the bar fixed to the bottom of the profile, with the button that starts the chat and, when
 * an edit handler is given, an Edit button before it. Both are the same BarButton in opposite
 * colours.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { BottomBar } from '@/components/layout/BottomBar';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface ProfileChatCtaProps {
  label?: string;
  onPress: () => void;
  /**
   * Its presence is what shows the Edit button. Without it the chat button, being flexible, fills
   * the whole bar; with it the two share the width equally.
   */
  onEditPress?: () => void;
}

/**
 * The default label applies only when none is passed; an empty string would be shown as it is.
 */
export function ProfileChatCta({ label = 'Chat now', onPress, onEditPress }: ProfileChatCtaProps) {
  return (
    <BottomBar style={styles.bar}>
      {onEditPress && (
        <BarButton
          label="Edit"
          fill={palette.background}
          ink={palette.white}
          onPress={onEditPress}
        />
      )}
      <BarButton label={label} fill={palette.white} ink={palette.neutral[1000]} onPress={onPress} />
    </BottomBar>
  );
}

interface BarButtonProps {
  label: string;
  fill: string;
  ink: string;
  onPress: () => void;
}

/**
 * Fill and ink are set together by the caller, who must keep them legible against each other.
 */
function BarButton({ label, fill, ink, onPress }: BarButtonProps) {
  return (
    <Pressable
      aria-label={label}
      activeOpacity={0.85}
      onPress={onPress}
      style={[styles.button, { backgroundColor: fill }]}
    >
      <Text style={[typographyTokens.body1Strong, { color: ink }]}>{label}</Text>
    </Pressable>
  );
}

/**
 * The profile screen renders this bar before the page, so without zIndex the page would be drawn
 * over it. The buttons have a minimum height, not a fixed one, so that enlarged text can stretch
 * them.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    flexDirection: 'row',
    gap: S(10),
    padding: spacing.md,
    paddingTop: S(12),
    borderTopWidth: 1,
    borderTopColor: palette.background,
    backgroundColor: palette.neutral[1000],
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DEFAULT_CTA_HEIGHT,
    borderRadius: S(12),
  },
});
