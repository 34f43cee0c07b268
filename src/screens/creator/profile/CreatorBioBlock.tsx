/*
 * Shows a creator's bio or, when there is none, an invitation to write one that the owner alone
 * gets to see. Pressing the invitation calls `onPress`; a bio that is already there cannot be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { heightFor, linesFor, M, S, V } from '@/platform/display/scaling';
import { BIO_MAX_LINES } from '@/services/creator/normalizeBio';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { BIO_INVITATION } from '../bio/bioInvitation';

interface CreatorBioBlockProps {
  bio?: string | null;
  isSelf: boolean;
  onPress: () => void;
}

export function CreatorBioBlock({ bio, isSelf, onPress }: CreatorBioBlockProps) {
  // A bio of nothing but whitespace counts as missing. One with text is drawn as it came,
  // untrimmed.
  if (bio?.trim()) {
    // One line more than BIO_MAX_LINES leaves some slack for a line that wraps on a narrow screen.
    return (
      <Text numberOfLines={BIO_MAX_LINES + 1} style={styles.bio}>
        {bio}
      </Text>
    );
  }
  // Visitors get no gap either, since the top margin belongs to the elements that are left out.
  if (!isSelf) return null;

  return (
    <Pressable aria-label={BIO_INVITATION} activeOpacity={0.7} onPress={onPress} style={styles.add}>
      <View style={styles.badge}>
        <Icon name="plus" size={S(14)} color={palette.white} />
      </View>
      <Text numberOfLines={linesFor(1)} style={styles.invitation}>
        {BIO_INVITATION}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bio: { ...typographyTokens.para2, marginTop: V(10), color: palette.neutral[200] },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: heightFor(44),
    marginTop: V(10),
    paddingHorizontal: S(12),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.neutral[800],
    borderRadius: M(12),
  },
  badge: { padding: S(3), borderRadius: S(10), backgroundColor: palette.neutral[900] },
  invitation: { ...typographyTokens.body2, flexShrink: 1, color: palette.neutral[400] },
});
