/*
 * Draws two profile buttons on one shared outlined frame: one with a fixed label, the other with
 * two looks that follow a flag. Neither keeps state, so presses go straight to the caller and the
 * look changes only when the caller passes new props.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

export function EditProfileButton({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      aria-label="Edit Profile"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.button}
    >
      <Text style={styles.label}>Edit Profile</Text>
    </Pressable>
  );
}

interface NotifyMeButtonProps {
  isNotifying: boolean;
  onPress: () => void;
  disabled: boolean;
}

/**
 * When isNotifying is false, the filled styles come later in the style arrays and so override the
 * outline and the white label with a white button and black text. When it is true, the plain frame
 * stays and the ringing bell replaces the outlined one.
 */
export function NotifyMeButton({ isNotifying, onPress, disabled }: NotifyMeButtonProps) {
  return (
    <Pressable
      aria-selected={isNotifying}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, !isNotifying && styles.filled]}
    >
      {isNotifying ? (
        <BellRingIcon />
      ) : (
        <Icon name="bell-outline" size={M(18)} color={palette.black} />
      )}
      <Text style={[styles.label, !isNotifying && styles.filledLabel]}>
        {isNotifying ? 'Subscribed' : 'Subscribe'}
      </Text>
    </Pressable>
  );
}

/**
 * The path is drawn in a box of 20 by 20 and scaled to M(size). Its stroke is currentColor, which
 * takes the color set on the Svg, so the colour is given in one place.
 */
function BellRingIcon({ size = 20, color = palette.neutral[400] }) {
  return (
    <Svg aria-hidden color={color} width={M(size)} height={M(size)} viewBox="0 0 20 20">
      <Path
        d="M5.5 8a4.5 4.5 0 0 1 9 0c0 3.6 1.1 5.2 2 6.2h-13c.9-1 2-2.6 2-6.2ZM8.5 17h3M2.2 6.6a7.5 7.5 0 0 1 2.2-3.8M17.8 6.6a7.5 7.5 0 0 0-2.2-3.8"
        fill="none"
        stroke="currentColor"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(6),
    minHeight: V(34),
    marginTop: V(16),
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderColor: palette.neutral[900],
    borderRadius: theme.borderRadius.lg,
  },
  filled: { borderColor: palette.white, backgroundColor: palette.white },
  label: { ...typographyTokens.body2Demi, color: palette.white },
  filledLabel: { color: palette.black },
});
