/*
 * Stacks the parts of a profile's header and chooses among them by whose profile it is. The owner
 * gets an edit button and status chips with their own counts; a visitor gets a notify button and a
 * story count in the heading. No state is kept here: choices go up through the callbacks and come
 * back as props. Until `detail` arrives the name is empty and the counts are zero.
 */
import { StyleSheet, View } from 'react-native';
import { V } from '@/platform/display/scaling';
import type {
  CreatorBotStatus,
  CreatorDetail,
  CreatorSortOption,
} from '@/services/creator/creatorRecords';
import { getDisplayName } from '@/values/displayName';
import { CreatorBioBlock } from './CreatorBioBlock';
import { CreatorHeaderCard } from './CreatorHeaderCard';
import { EditProfileButton, NotifyMeButton } from './profileButtons';
import { StatusChips } from './StatusChips';
import { StoriesSectionHeader } from './StoriesSectionHeader';

interface CreatorProfileHeaderProps {
  detail?: CreatorDetail;
  isSelf: boolean;
  /**
   * The current choices and their setters, both owned by the caller. `status` matters to the
   * owner's chips alone.
   */
  filters: {
    sort: string;
    sortOptions: readonly CreatorSortOption[];
    onSortChange: (slug: string) => void;
    status: CreatorBotStatus;
    onStatusChange: (slug: CreatorBotStatus) => void;
  };
  notify: { isNotifying: boolean; isPending: boolean; onPress: () => void };
  /**
   * When absent, the card gets neither an edit handler nor an uploading flag.
   */
  avatarEdit?: { onPress: () => void; isUploading: boolean };
  onBioPress: () => void;
  onEditProfile: () => void;
}

/** All that stands above the grid of stories. */
export function CreatorProfileHeader({
  detail,
  isSelf,
  filters,
  notify,
  avatarEdit,
  onBioPress,
  onEditProfile,
}: CreatorProfileHeaderProps) {
  const nBots = detail?.nBots ?? 0;
  const tags = detail?.botTags ?? [];
  // Cannot be true before `detail` has arrived, because `nBotsTotal` is then undefined and not 0.
  // A single tag, or a total of 1, is enough to make it false and so keep the heading with its
  // sort menu for the owner.
  const hasWrittenNothing = tags.length === 0 && nBots === 0 && detail?.nBotsTotal === 0;

  return (
    <View style={styles.header}>
      <CreatorHeaderCard
        name={detail ? getDisplayName(detail.name) : ''}
        avatar={detail?.avatar}
        nBots={nBots}
        nPlays={detail?.nPlays ?? 0}
        isVerified={detail?.isVerified ?? false}
        onEditAvatar={avatarEdit?.onPress}
        isUploadingAvatar={avatarEdit?.isUploading}
      />
      <CreatorBioBlock bio={detail?.bio} isSelf={isSelf} onPress={onBioPress} />
      {isSelf ? (
        <EditProfileButton onPress={onEditProfile} />
      ) : (
        <NotifyMeButton
          isNotifying={notify.isNotifying}
          disabled={notify.isPending}
          onPress={notify.onPress}
        />
      )}
      {!(isSelf && hasWrittenNothing) && (
        <StoriesSectionHeader
          title={isSelf ? 'My stories' : 'Stories'}
          count={isSelf ? undefined : nBots}
          sortOptions={filters.sortOptions}
          sortSlug={filters.sort}
          onSortChange={filters.onSortChange}
        />
      )}
      {isSelf && tags.length > 0 && (
        <StatusChips tags={tags} activeSlug={filters.status} onChange={filters.onStatusChange} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingTop: V(8), paddingBottom: V(16) } });
