/*
 * Joins a creator's data, subscription and navigation into one screen. The route component hands
 * its parameters to an inner one, which reads them through hooks and passes the results to the
 * header, grid, create button and confirmation sheet. The header and the empty block are built
 * here but placed by the grid, so they scroll with the stories. A skeleton covers the body until
 * the first load is over; then either the grid or a failure notice shows.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { Header } from '@/components/header/ScreenHeader';
import { Text } from '@/components/text/Text';
import type { RootParams, ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { CreatorBotGrid } from '../grid/CreatorBotGrid';
import { CreatorEmptyState } from '../grid/CreatorEmptyState';
import { CreateFab } from './CreateFab';
import { CreatorProfileHeader } from './CreatorProfileHeader';
import { NotifyConfirmSheet } from './NotifyConfirmSheet';
import { SkeletonFade } from './SkeletonFade';
import { useCreatorDestinations, useCreatorProfile, useSubscription } from './useCreatorProfile';

/** A link can put another creator on the same route, who must not inherit stories or choices. */
export function CreatorProfileScreen({ route: { params } }: ScreenProps<'CreatorProfile'>) {
  // A changed key makes React drop the old profile with all its state and mount a new one.
  return <CreatorProfile key={params.uuid} {...params} />;
}

function CreatorProfile({ uuid, initialStatus = 'live' }: RootParams['CreatorProfile']) {
  const profile = useCreatorProfile(uuid, initialStatus);
  const { detail, isSelf, stories, failure } = profile;
  // The strict comparison turns a detail that has not arrived into false, so the hook gets a
  // boolean either way.
  const { notify, sheet } = useSubscription(uuid, detail?.isNotifyEnabled === true);
  const { openBioEditor, openEditProfile, openStudio, openStory } = useCreatorDestinations();
  const goBack = useScreenBack();
  const { bottom } = useSafeAreaInsets();

  const header = (
    <CreatorProfileHeader
      detail={detail}
      isSelf={isSelf}
      filters={profile.filters}
      notify={notify}
      avatarEdit={profile.avatarEdit}
      onBioPress={openBioEditor}
      onEditProfile={openEditProfile}
    />
  );
  // Handed to the grid just when the first page is known to be empty, so a list still loading does
  // not claim there are no stories.
  const empty = <CreatorEmptyState content={detail?.emptyState} onCreate={openStudio} />;

  // The bar stays outside the fade, so going back works while the skeleton shows. The create
  // button and the sheet come after the fade and are not dimmed by it; the button also lies over
  // the list.
  return (
    <View style={styles.screen}>
      <Header
        title={isSelf ? 'My Profile' : 'Profile'}
        leftIcon="arrow-left"
        onLeftPress={goBack}
      />
      <SkeletonFade isReady={profile.hasLoadedOnce}>
        {failure ? (
          <ProfileFailure {...failure} />
        ) : (
          <CreatorBotGrid
            items={stories.items}
            header={header}
            emptyComponent={stories.isEmptyFirstPage ? empty : null}
            onItemPress={openStory}
            pagination={stories.pagination}
            bottomInset={bottom}
          />
        )}
      </SkeletonFade>
      {profile.showsCreateButton && <CreateFab bottomInset={bottom} onPress={openStudio} />}
      <NotifyConfirmSheet
        {...sheet}
        creatorName={detail?.name ?? ''}
        creatorAvatar={detail?.avatar}
      />
    </View>
  );
}

/**
 * Takes the place of the whole grid, profile header included, and offers a retry whose button
 * shows that it is running.
 */
function ProfileFailure({ isRetrying, retry }: { isRetrying: boolean; retry: () => void }) {
  return (
    <View style={styles.failure}>
      <Text style={styles.failureText}>Couldn't load this profile.</Text>
      <WideButton title="Try again" loading={isRetrying} onPress={retry} style={styles.retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  failureText: { ...typographyTokens.body1, color: palette.neutral[300] },
  retry: { width: S(140), backgroundColor: palette.neutral[900] },
});
