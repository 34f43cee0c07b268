/*
 * Lays out the avatar, the name with its badge, and a line of counts side by side. Editing the
 * avatar is optional: the handler and the uploading flag go straight to the wrapper around the
 * picture, and a caller that offers no editing leaves both out.
 */
import { StyleSheet, View } from 'react-native';
import { EditableAvatar } from '@/components/avatar/EditableAvatar';
import { VerifiedBadge } from '@/components/icons/VerifiedBadge';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { formatCount } from '@/values/formatCount';
import { CreatorAvatar } from './CreatorAvatar';

/**
 * `nBots` is what the card shows as Stories and `nPlays` what it shows as Chats, both shortened by
 * `formatCount`.
 */
interface CreatorHeaderCardProps {
  name: string;
  avatar?: string | null;
  nBots: number;
  nPlays: number;
  isVerified: boolean;
  onEditAvatar?: () => void;
  isUploadingAvatar?: boolean;
}

/**
 * Shared by the editing wrapper and the picture inside it, which have to match.
 */
const AVATAR_SIZE = S(70);

export function CreatorHeaderCard({
  name,
  avatar,
  nBots,
  nPlays,
  isVerified,
  onEditAvatar,
  isUploadingAvatar,
}: CreatorHeaderCardProps) {
  return (
    <View testID="creator_card" style={styles.card}>
      <EditableAvatar size={AVATAR_SIZE} onEditPress={onEditAvatar} isUploading={isUploadingAvatar}>
        <CreatorAvatar uri={avatar} name={name} size={AVATAR_SIZE} />
      </EditableAvatar>
      <View style={styles.lines}>
        <View style={styles.nameLine}>
          <Text numberOfLines={linesFor(1)} style={styles.name}>
            {name}
          </Text>
          <VerifiedBadge verified={isVerified} size={S(16)} />
        </View>
        <Text numberOfLines={linesFor(1)} style={styles.stats}>
          Stories {formatCount(nBots)} • Chats {formatCount(nPlays)}
        </Text>
      </View>
    </View>
  );
}

/**
 * `lines` takes the width the avatar leaves, and `name` may shrink within it, so a long name is
 * cut short instead of pushing the badge out of the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  lines: { flex: 1, gap: S(2) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { ...typographyTokens.heading3, flexShrink: 1, color: palette.neutral[50] },
  stats: { ...typographyTokens.body3, color: palette.neutral[400] },
});
