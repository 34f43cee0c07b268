/*
 * Shows the signed-in user as one pressable card with avatar, name, badge and counts, and offers a
 * skeleton for the time before the data is there. The avatar goes through two steps: Avatar asks
 * for the picture, and NoPicture is its fallback, with an initial or a plain icon. Both draw in
 * the same round box, so the layout does not shift between them.
 */
import { StyleSheet, View } from 'react-native';
import { EditableAvatar } from '@/components/avatar/EditableAvatar';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { ProfileIcon } from '@/components/icons/lineIcons';
import { VerifiedBadge } from '@/components/icons/VerifiedBadge';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { ContentLoader, rect } from '@/components/skeletons/ContentLoader';
import { Text } from '@/components/text/Text';
import { linesFor, M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { getDisplayName, getNameInitial } from '@/values/displayName';
import { formatCount } from '@/values/formatCount';

interface ProfileUserCardProps {
  name?: string | null;
  avatarUri?: string | null;
  isVerified: boolean;
  nBots?: number | null;
  nPlays?: number | null;
  onPress: () => void;
  onEditAvatar?: () => void;
  isUploadingAvatar: boolean;
}

/**
 * Shared by EditableAvatar and the avatar style, so that the frame and its content keep one size;
 * half of it as the radius makes the circle.
 */
const AVATAR = S(70);

export function ProfileUserCard({
  name,
  avatarUri,
  isVerified,
  nBots,
  nPlays,
  onPress,
  onEditAvatar,
  isUploadingAvatar,
}: ProfileUserCardProps) {
  // The display name is used for both the visible text and the label, while Avatar gets the raw
  // name, because NoPicture must tell a missing name from a real one.
  const shownName = getDisplayName(name);
  // Also read out as part of the label. A missing story count shows as 0, and 3 gives "Stories 3";
  // the chat count is left to formatCount.
  const counts = `Stories ${nBots ?? 0} • Chats ${formatCount(nPlays)}`;
  return (
    <Pressable
      role="link"
      // Else the camera's name would come before the user's.
      aria-label={`${shownName}, ${counts}`}
      testID="profile_card"
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}
    >
      <EditableAvatar size={AVATAR} onEditPress={onEditAvatar} isUploading={isUploadingAvatar}>
        <Avatar name={name} avatarUri={avatarUri} />
      </EditableAvatar>
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          <Text numberOfLines={linesFor(1)} style={styles.name}>
            {shownName}
          </Text>
          <VerifiedBadge verified={isVerified} />
        </View>
        <Text style={styles.counts}>{counts}</Text>
      </View>
      <Icon name="chevron-right" size={S(20)} color={theme.colors.textSecondary} />
    </Pressable>
  );
}

function Avatar({ name, avatarUri }: Pick<ProfileUserCardProps, 'name' | 'avatarUri'>) {
  return (
    <OptimizedImage uri={avatarUri} style={styles.avatar} fallback={<NoPicture name={name} />} />
  );
}

function NoPicture({ name }: Pick<ProfileUserCardProps, 'name'>) {
  // "." is what a profile carries when the user gave no name (NO_NAME in onboarding). It counts as
  // missing here, or the avatar would show a dot as the initial.
  if (!name || name === '.') {
    return (
      <View style={styles.avatar}>
        <ProfileIcon size={S(24)} color="#6F6B68" />
      </View>
    );
  }
  // The initial is hidden from screen readers, as the card's label already says the name.
  return (
    <View style={[styles.avatar, styles.coloured]}>
      <Text aria-hidden style={styles.initial}>
        {getNameInitial(name)}
      </Text>
    </View>
  );
}

export function ProfileSkeleton() {
  // The column less spacing.md on both sides, which matches the horizontal padding of the profile
  // screen's content.
  const size = { width: useColumnWidth() - 2 * spacing.md, height: V(120) };
  return (
    <ContentLoader
      {...size}
      shapes={[rect(0, 0, size.width, size.height, S(12))]}
      style={styles.skeleton}
    />
  );
}

/**
 * coloured follows avatar in the style array, so its background replaces the neutral one.
 * flexShrink lets a long name give way, which keeps the badge in the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    minHeight: S(90),
    marginBottom: spacing.md,
    padding: S(10),
    borderRadius: theme.borderRadius.xl,
    backgroundColor: palette.background,
  },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    backgroundColor: palette.neutral[900],
  },
  coloured: { backgroundColor: '#C76464' },
  initial: { fontFamily: FontFamily.archivo.bold, fontSize: M(24), color: palette.white },
  texts: { flex: 1, gap: spacing.xxs },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { ...typographyTokens.body2Strong, flexShrink: 1, color: palette.neutral[50] },
  counts: { ...typographyTokens.body3, color: theme.colors.textSecondary },
  skeleton: { marginBottom: spacing.md },
});
