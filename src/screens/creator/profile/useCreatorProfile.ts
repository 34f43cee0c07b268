/*
 * Gathers what a creator's profile screen needs: the detail, the stories with their filters,
 * avatar editing, the subscription sheet and the ways to other screens. The detail steers the
 * rest, since it tells whether the profile is the user's own and which sorts exist, and both shape
 * the stories query. Until it arrives, the uuid and the default sorts stand in. The subscription
 * and the destinations are hooks of their own and share no state with the profile.
 */
import { useState } from 'react';
import { useAvatarEditor } from '@/components/avatar/useAvatarEditor';
import { FEATURE_NAVIGATORS, PROFILE_STACK_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import type {
  CreatorBotItem,
  CreatorBotStatus,
  CreatorDetail,
} from '@/services/creator/creatorRecords';
import { useCreatorBotsInfiniteQuery } from '../data/useCreatorBotsInfiniteQuery';
import { useCreatorDetailQuery } from '../data/useCreatorDetailQuery';
import { useNotifyCreatorMutation } from '../data/useNotifyCreatorMutation';
import { toGridCardItem } from '../grid/toGridCardItem';
import type { NotifyMode } from './NotifyConfirmSheet';

const LATEST = { label: 'Latest', slug: 'latest' };
const DEFAULT_SORT_OPTIONS = [LATEST, { label: 'Most Played', slug: 'most-played' }];

export function useCreatorProfile(uuid: string, initialStatus: CreatorBotStatus) {
  const query = useCreatorDetailQuery(uuid, { refetchOnFocus: true });
  const { data: detail, refetch } = query;
  // Once there is a detail its answer wins, even when it is false; before that, only SELF_UUID
  // counts as the user's own profile.
  const isSelf = detail?.isSelf ?? uuid === SELF_UUID;
  const filters = useStoryFilters(detail, initialStatus);
  // The status filter applies to the user's own profile alone; for another creator the query gets
  // undefined, whatever the filter holds.
  const stories = useCreatorBotsInfiniteQuery({
    uuid,
    status: isSelf ? filters.status : undefined,
    sort: filters.sort,
  });
  const { isUploading, openPicker } = useAvatarEditor();

  // A query that the user tries again forgets its error; the screen keeps it until there is a detail.
  const hasFailed = !detail && (query.isError || query.isFetchedAfterMount);
  // A failure rules out loading, so a retry shows as isRetrying on the failure and does not bring
  // back the loading state.
  const isLoading = !hasFailed && (query.isLoading || stories.isLoading);
  // Turns true once and stays so while the hook is mounted, so loading stories again for another
  // sort does not count as a first load. A failure counts too, since isLoading is false then.
  // Setting it during render makes React render again at once, and the check on hasLoadedOnce
  // stops that from looping.
  const [hasLoadedOnce, setHasLoadedOnce] = useState(!isLoading);
  if (!isLoading && !hasLoadedOnce) setHasLoadedOnce(true);

  return {
    detail,
    isSelf,
    filters,
    stories,
    hasLoadedOnce,
    failure: hasFailed ? { isRetrying: query.isLoading, retry: () => void refetch() } : null,
    avatarEdit: isSelf ? { onPress: openPicker, isUploading } : undefined,
    showsCreateButton:
      isSelf && hasLoadedOnce && !stories.isEmptyFirstPage && detail?.showBottomCreateCta === true,
  };
}

function useStoryFilters(detail: CreatorDetail | undefined, initialStatus: CreatorBotStatus) {
  const [status, onStatusChange] = useState(initialStatus);
  const [chosenSort, onSortChange] = useState<string | null>(null);
  // An empty list from the detail counts as missing, so the defaults are used.
  const sortOptions = detail?.sortOptions.length ? detail.sortOptions : DEFAULT_SORT_OPTIONS;
  const chosen = sortOptions.find(({ slug }) => slug === chosenSort);
  // Forgets a choice that the current options lack, so it does not return by itself with later
  // options. If 'most-played' was chosen and the detail then offers only 'latest', the choice
  // becomes null and the sort is 'latest'.
  if (chosenSort !== null && !chosen) onSortChange(null);

  const sort = (chosen ?? sortOptions[0] ?? LATEST).slug;
  return { status, onStatusChange, sort, onSortChange, sortOptions };
}

/** The subscribe button, and the sheet that asks before anything is sent. */
export function useSubscription(uuid: string, isNotifying: boolean) {
  const { mutate, isPending } = useNotifyCreatorMutation(uuid);
  const [visible, setVisible] = useState(false);
  const [mode, setMode] = useState<NotifyMode>('subscribe');

  const onPress = () => {
    // The mode is fixed at the press, so the question in the sheet and what onConfirm sends stay
    // the same even if isNotifying changes while the sheet is open.
    setMode(isNotifying ? 'unsubscribe' : 'subscribe');
    setVisible(true);
  };
  const onClose = () => setVisible(false);
  const onConfirm = () => {
    setVisible(false);
    mutate(mode === 'subscribe');
  };

  return {
    notify: { isNotifying, isPending, onPress },
    sheet: { visible, mode, onClose, onConfirm },
  };
}

export function useCreatorDestinations() {
  const { navigation, navigate } = useDebouncedNavigation();

  return {
    openBioEditor: () => navigate(ROOT_STACK_SCREENS.BIO_EDITOR),
    openEditProfile: () =>
      navigate(FEATURE_NAVIGATORS.PROFILE_STACK, { screen: PROFILE_STACK_SCREENS.EDIT_PROFILE }),
    openStudio: () => navigate(ROOT_STACK_SCREENS.STUDIO_CREATION),
    // A draft opens in the studio by its slug, without asking messageNavGuard. Any other story
    // needs the guard's consent, and nothing happens when that is refused.
    openStory: (item: CreatorBotItem) => {
      if (item.status === 'draft') {
        navigate(ROOT_STACK_SCREENS.STUDIO_CREATION, { botId: item.slug });
      } else if (messageNavGuard()) {
        const bot = toGridCardItem(item);
        navigation.push(ROOT_STACK_SCREENS.BOT_PROFILE, { bot, source: 'creator_profile' });
      }
    },
  };
}
