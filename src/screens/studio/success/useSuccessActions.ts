/*
 * Supplies the functions behind the success screen's action names, and handles the system's back
 * button while that screen has focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigateToCreatorProfile } from '@/navigation/ownStory/navigateToCreatorProfile';
import type { ScreenProps } from '@/navigation/routes';
import { onBackPress } from '@/platform/input/backPress';
import { sharePublishedStory } from './sharePublishedStory';
import type { SuccessAction } from './successVariants';

/** What the buttons can do. The system's back button leads to the profile. */
export function useSuccessActions({
  navigation,
  route,
}: ScreenProps<'StudioPublishSuccess'>): Record<SuccessAction, () => void> {
  const { slug, name } = route.params;
  const profile = () => navigateToCreatorProfile(navigation, route.key);

  useFocusEffect(() =>
    onBackPress(() => {
      profile();
      return true;
    }),
  );

  return {
    profile,
    // The promise can be dropped, since sharePublishedStory handles its own errors.
    share: () => void sharePublishedStory(route.params),
    // The chat replaces this screen in the stack, so going back from it does not return to the
    // success message.
    chat: () =>
      navigation.replace(ROOT_STACK_SCREENS.MESSAGE, {
        bot: { id: 0, name, slug, bot_type: 'story' },
      }),
  };
}
