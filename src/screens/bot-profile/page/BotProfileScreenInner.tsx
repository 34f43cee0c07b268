/*
 * Chooses what the profile screen shows: the unavailable page, the loaded profile, an error with a
 * retry, or a skeleton. useBotProfile supplies the state behind that choice, and AvailableProfile
 * joins the loaded data to the actions, the owner's sheets and the comments. The profile is drawn
 * in two passes: the chat bar, the hero, the stats and the about text come first, the remaining
 * sections and the overlays in a deferred render. Callbacks flow back up to the hooks, so the
 * sections themselves do not navigate here.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeleteStoryConfirmModal } from '@/components/dialogs/DeleteStoryConfirmModal';
import { LostContent } from '@/components/errors/LostContent';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { CommentsOverlay, CommentsSection } from '../comments/CommentsOnProfile';
import { useProfileComments } from '../comments/engine/useProfileComments';
import { useCommentsOverlay } from '../comments/useCommentsOverlay';
import type { BotProfileViewModel } from '../data/botProfileViewModel';
import type { OpenedBot } from '../data/openedBot';
import { BotProfileImages } from '../media/BotProfileImages';
import { OverlaidStatusBar } from '../OverlaidStatusBar';
import { ProfileEditSheet } from '../owner/ProfileEditSheet';
import { useOwnerActions } from '../owner/useOwnerActions';
import { RoundBackButton } from '../roundButtons';
import { ProfileAbout } from '../sections/ProfileAbout';
import { ProfileCreator } from '../sections/ProfileCreator';
import { ProfileMoreLikeThis } from '../sections/ProfileMoreLikeThis';
import { ProfileStats } from '../sections/ProfileStats';
import { BotUnavailableProfile } from './BotUnavailableProfile';
import { ProfileChatCta } from './ProfileChatCta';
import { ProfilePage } from './ProfilePage';
import { ProfileSkeleton } from './ProfileSkeleton';
import { useBotProfile } from './useBotProfile';
import { useProfileActions } from './useProfileActions';

export function BotProfileScreenInner({ bot, source }: { bot: OpenedBot; source?: string }) {
  // A profile takes precedence over a failure below, so an error that arrives beside loaded data
  // does not replace the page.
  const { profile, unavailable, failure, retry, chatBot, isStuck, goBack } = useBotProfile(
    bot,
    source,
  );

  // Checked before the profile, so a bot found unavailable loses its page even when its data is
  // loaded. It returns outside the screen's view because that page brings its own status bar and
  // background.
  if (unavailable) return <BotUnavailableProfile {...unavailable} onBack={goBack} />;
  return (
    <View style={styles.screen}>
      <OverlaidStatusBar />
      {profile ? (
        <AvailableProfile
          profile={profile}
          chatBot={chatBot}
          routeSlug={bot.slug}
          onBack={goBack}
        />
      ) : failure ? (
        <Lost error={failure} onRetry={retry} onBack={goBack} />
      ) : (
        <Waiting onBack={isStuck ? goBack : undefined} />
      )}
    </View>
  );
}

interface AvailableProfileProps {
  profile: BotProfileViewModel;
  /**
   * The bot that the chat, the owner's actions and the avatar go by, as opposed to the slug the
   * route was opened with.
   */
  chatBot: OpenedBot;
  /** The reply may name the bot by a newer slug. */
  routeSlug: string;
  onBack: () => void;
}

/** It holds the sheets, so they and their timers go when the bot becomes unavailable. */
function AvailableProfile({ profile, chatBot, routeSlug, onBack }: AvailableProfileProps) {
  // Empty strings and empty lists leave their sections out. The stats go only when both values are
  // empty: with chats '' and a rating of '4.8' the section still stands, with both columns passed
  // to it.
  const { title, stats, aboutText, media, creator, similarBots } = profile;
  // isOwner decides below whether the chat bar gets an edit button, which is the only thing here
  // that opens the edit sheet.
  const { isOwner, share, openChat, openSimilarBot, openCreator } = useProfileActions(
    profile,
    chatBot,
  );
  // Given both slugs: editing uses the first, deleting passes on the two.
  const owner = useOwnerActions(chatBot.slug, routeSlug);
  // The comments are keyed by the route's slug, which stays put when the reply names the bot by
  // another. The first comments and whether more exist come with the profile, as the seed. A
  // visitor who is not the owner never counts as the verified creator, even if the creator is
  // verified.
  const engine = useProfileComments(routeSlug, {
    seed: profile.commentsSeed,
    hasMore: profile.commentsHasMore,
    viewerIsVerifiedCreator: isOwner && creator?.verified,
  });
  const overlay = useCommentsOverlay();
  // The section in the page and the overlay above it receive the same engine and overlay objects,
  // so they work on one list and one open state. Calling the hooks separately in each would split
  // them.
  const comments = { engine, overlay, label: profile.commentsLabel };
  // What lies below the screen's edge, or is closed, does not hold up the first picture.
  const isWhole = useDeferredValue(true, false);

  return (
    <>
      {/* First, or all of the long page would stand between it and who goes there by the tab key. */}
      <ProfileChatCta onPress={openChat} onEditPress={isOwner ? owner.openEditSheet : undefined} />
      <ProfilePage profile={profile} onBack={onBack} onShare={share}>
        {(stats.chats !== '' || stats.rating !== '') && (
          <ProfileStats
            columns={[
              { label: 'Chats', value: stats.chats },
              { label: 'Rating', value: stats.rating, icon: 'star' },
            ]}
          />
        )}
        {aboutText !== '' && <ProfileAbout text={aboutText} />}
        {isWhole && media.length > 0 && (
          <BotProfileImages images={media} botName={title} botAvatar={chatBot.avatar} />
        )}
        {isWhole && creator && <ProfileCreator creator={creator} onPress={openCreator} />}
        {isWhole && profile.hasComments && (
          <CommentsSection {...comments} placeholder={profile.commentsPlaceholder} />
        )}
        {isWhole && similarBots.length > 0 && (
          <ProfileMoreLikeThis
            items={similarBots}
            title={profile.similarBotsLabel}
            onPressItem={openSimilarBot}
          />
        )}
      </ProfilePage>
      {isWhole && (
        <>
          <ProfileEditSheet {...owner.editSheet} />
          <DeleteStoryConfirmModal {...owner.confirmation} />
          <CommentsOverlay {...comments} />
        </>
      )}
    </>
  );
}

/**
 * Everything except onBack is passed on to the error content. The back button is rendered here,
 * since the header that normally carries it belongs to the loaded page.
 */
function Lost({ onBack, ...content }: { error: Error; onRetry: () => void; onBack: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.lost, { marginTop: top }]}>
      <LostContent {...content} />
      <RoundBackButton onPress={onBack} style={styles.back} />
    </View>
  );
}

/**
 * Without onBack there is no button. The screen passes it only once isStuck is true, so an
 * ordinary short wait shows the skeleton alone.
 */
function Waiting({ onBack }: { onBack?: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ marginTop: top }}>
      <ProfileSkeleton />
      {onBack && <RoundBackButton onPress={onBack} style={styles.back} />}
    </View>
  );
}

/**
 * The back button is absolute within a view already moved down by the top inset, so S(8) is
 * counted from below the status bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  lost: { flex: 1 },
  back: { position: 'absolute', top: S(8), left: S(16) },
});
