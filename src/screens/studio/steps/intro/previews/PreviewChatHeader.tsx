/*
 * Draws a chat screen's header in small: back arrow, avatar with a status dot, name and menu dots.
 * Its sizes follow the frame's width through three scales, so that a compact header can shrink its
 * icons and avatar by different amounts. The side padding keeps the full scale in both forms.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { PreviewText } from './PreviewText';
import { type FrameWidth, unitsOf } from './previewGeometry';

interface PreviewChatHeaderProps extends FrameWidth {
  avatarUri: string | undefined;
  name: string;
  compact?: boolean;
}

export function PreviewChatHeader({
  frameWidth,
  avatarUri,
  name,
  compact = false,
}: PreviewChatHeaderProps) {
  const units = unitsOf(frameWidth);
  // Compact, the arrow takes 13 * 0.8 = 10.4 units and the avatar 27 * 0.55 = 14.85; the dot and
  // its border shrink along with the avatar.
  const iconUnits = unitsOf(frameWidth * (compact ? 0.8 : 1));
  const avatarUnits = unitsOf(frameWidth * (compact ? 0.55 : 1));

  // The dot is the avatar's sibling and not its child, because the avatar clips what it holds to
  // its circle.
  return (
    <View style={[styles.header, { gap: iconUnits(5.5), paddingHorizontal: units(11.5) }]}>
      <Icon name="arrow-left" size={iconUnits(13)} color={palette.white} />
      <View>
        <View style={[styles.avatar, circle(avatarUnits(27))]}>
          <OptimizedImage uri={avatarUri} style={StyleSheet.absoluteFill} />
        </View>
        <View style={[styles.dot, circle(avatarUnits(7.5)), { borderWidth: avatarUnits(1.25) }]} />
      </View>
      <View style={styles.texts}>
        <PreviewText style={compact ? styles.compactName : styles.name}>{name}</PreviewText>
        <PreviewText style={styles.kind}>Role Play</PreviewText>
      </View>
      <Icon name="dots-vertical" size={iconUnits(11)} color={palette.white} />
    </View>
  );
}

/**
 * Half the size as radius makes the square a full circle at whatever scale.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  avatar: { overflow: 'hidden', backgroundColor: palette.neutral[800] },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderColor: palette.bottomSheetBackground,
    backgroundColor: palette.success[500],
  },
  texts: { flex: 1 },
  name: { ...typographyTokens.body4Demi, color: palette.white },
  compactName: { ...typographyTokens.body5, color: palette.white },
  kind: { ...typographyTokens.body5, color: palette.neutral[400] },
});
