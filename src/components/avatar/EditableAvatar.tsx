/*
 * Puts a camera badge for changing the picture over an avatar, and a dark veil with a spinner
 * while an upload runs. Without an edit handler the avatar passes through as it is.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

interface EditableAvatarProps {
  /** The avatar itself. */
  children: ReactNode;
  /**
   * Side of the square, which also rounds the veil: 80 gives a radius of 40, a full circle.
   */
  size: number;
  /** Without it the avatar is drawn alone. */
  onEditPress?: () => void;
  /**
   * Also disables the badge, so that no second edit starts from it meanwhile.
   */
  isUploading?: boolean;
}

export function EditableAvatar({
  children,
  size,
  onEditPress,
  isUploading = false,
}: EditableAvatarProps) {
  if (!onEditPress) return children;
  return (
    <View style={{ width: size, height: size }}>
      {children}
      {isUploading && (
        <View style={[styles.veil, { borderRadius: size / 2 }]}>
          <ActivityIndicator accessibilityLabel="Uploading" color={palette.white} />
        </View>
      )}
      <AvatarCameraBadge onPress={onEditPress} disabled={isUploading} />
    </View>
  );
}

/**
 * The badge is S(20) wide and hitSlop adds S(12) on each side, so the area that takes a press is
 * about 44 scaled units wide.
 */
function AvatarCameraBadge({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  return (
    <Pressable
      aria-label="Change profile photo"
      activeOpacity={0.8}
      hitSlop={S(12)}
      disabled={disabled}
      onPress={onPress}
      style={styles.badge}
    >
      <CameraIcon width={S(11)} height={S(10)} />
    </Pressable>
  );
}

/**
 * The const assertion keeps the literal types that the style typings ask for; plain string would
 * be too wide.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(13,13,13,0.6)' },
  badge: {
    ...centred,
    position: 'absolute',
    alignSelf: 'center',
    bottom: 0,
    width: S(20),
    height: S(20),
    borderRadius: S(10),
    backgroundColor: palette.ctaBackground,
  },
});
