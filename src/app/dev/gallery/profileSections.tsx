/*
 * Shows the profile card with very little data, then with a long name, a picture and counts, and
 * last its skeleton.
 */
import { View } from 'react-native';
import { baseUrl } from '@/config/buildConfig';
import { ProfileSkeleton, ProfileUserCard } from '@/screens/profile/ProfileUserCard';
import type { GallerySection } from './section';

export const profileSections: GallerySection[] = [
  { title: 'Profile cards', Content: ProfileCards, staysDark: true },
];

/**
 * Holds the props that both cards need, with handlers that do nothing. It has to be spread first:
 * the second card sets isVerified and isUploadingAvatar after it, and the later props win.
 */
const CARD = { isVerified: false, isUploadingAvatar: false, onPress() {}, onEditAvatar() {} };

function ProfileCards() {
  return (
    <View>
      <ProfileUserCard {...CARD} name="." />
      <ProfileUserCard
        {...CARD}
        name="Anaya Iyer, who writes under her whole name"
        avatarUri={`${baseUrl}/media/characters/meera-stargazer.webp`}
        nBots={1500}
        nPlays={1500}
        isVerified
        isUploadingAvatar
      />
      <ProfileSkeleton />
    </View>
  );
}
