/*
 * Maps the routes of the signed-in stack to the components that show them, with flags for the
 * routes that open in a special way. The main navigator and the onboarding entry are imported
 * directly; the other screens load lazily. Three loaders also start fetching the screens that tend
 * to come next, once their own module has arrived. The list of routes at the end is taken from the
 * table's keys, so a new route is added in the table alone.
 */
import type { ComponentType } from 'react';
import { lazyScreen } from '@/app/routes/lazyScreen';
import { FEATURE_NAVIGATORS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { RouteName, ScreenProps } from '@/navigation/routes';
import { OnboardingEntryScreen } from '@/screens/onboarding/OnboardingEntryScreen';
import {
  LazyBioEditorScreen,
  LazyCreatorProfileScreen,
  LazyImageCropScreen,
} from './creatorScreens';
import {
  LazyExplorePicksScreen,
  LazyPlayGuideScreen,
  LazyReadScreen,
  LazySearchOverlayScreen,
  LazyViewAllScreen,
} from './discoveryScreens';
import { LazyDailyStreaksScreen, LazyProfileScreen } from './headerScreens';
import { LazyMessageScreen } from './LazyMessageScreen';
import { MainNavigatorScreen } from './tabs/MainNavigatorScreen';

/**
 * Auth is the one route left out. The table below has to hold an entry for each of the others, or
 * it does not compile.
 */
export type SignedInRoute = Exclude<RouteName, 'Auth'>;

interface RootScreen<Name extends RouteName> {
  component: ComponentType<ScreenProps<Name>>;
  /** Opened over everything else, without the stack's own frame. */
  isModal?: boolean;
  /** Another character opens another screen instead of changing this one. */
  isPerBot?: boolean;
}

/**
 * Stands outside the table because two entries use it: its own route shows it, and the studio's
 * loader preloads it.
 */
const LazyPublishSuccessScreen = lazyScreen(
  async () =>
    (await import('@/screens/studio/success/StudioPublishSuccessScreen'))
      .StudioPublishSuccessScreen,
);

/** What shows each route of the signed-in stack. */
export const ROOT_SCREENS: { readonly [Name in SignedInRoute]: RootScreen<Name> } = {
  [ROOT_STACK_SCREENS.MAIN]: { component: MainNavigatorScreen },
  [ROOT_STACK_SCREENS.EXPLORE_PICKS]: { component: LazyExplorePicksScreen },
  [ROOT_STACK_SCREENS.VIEW_ALL]: { component: LazyViewAllScreen },
  [ROOT_STACK_SCREENS.DAILY_STREAKS]: { component: LazyDailyStreaksScreen },
  [ROOT_STACK_SCREENS.PROFILE]: { component: LazyProfileScreen },
  [FEATURE_NAVIGATORS.PROFILE_STACK]: {
    component: lazyScreen(
      async () => (await import('./ProfileStackNavigator')).ProfileStackNavigator,
    ),
  },
  [ROOT_STACK_SCREENS.SEARCH_OVERLAY]: { component: LazySearchOverlayScreen, isModal: true },
  [ROOT_STACK_SCREENS.MESSAGE]: { component: LazyMessageScreen, isPerBot: true },
  [ROOT_STACK_SCREENS.READ]: { component: LazyReadScreen, isPerBot: true },
  [ROOT_STACK_SCREENS.SCENES]: {
    component: lazyScreen(
      async () => (await import('@/screens/discover/scenes/ScenesScreen')).ScenesScreen,
    ),
  },
  [ROOT_STACK_SCREENS.STORY_FLOW]: {
    component: lazyScreen(
      async () => (await import('@/screens/discover/storyFlow/StoryFlowScreen')).StoryFlowScreen,
    ),
  },
  [ROOT_STACK_SCREENS.BOT_PROFILE]: {
    component: lazyScreen(async () => {
      // The order matters: the chat is fetched only after this module is in, so the two do not
      // compete. The preload is not awaited, so the profile does not wait for it either, and a
      // failed import here never reaches it.
      const { BotProfileScreen } = await import('@/screens/bot-profile/BotProfileScreen');
      // It leads into the chat.
      LazyMessageScreen.preload();
      return BotProfileScreen;
    }),
  },
  [ROOT_STACK_SCREENS.PLAY_GUIDE]: { component: LazyPlayGuideScreen },
  [ROOT_STACK_SCREENS.STUDIO_CREATION]: {
    component: lazyScreen(async () => {
      // As with the bot profile, the wizard's own module comes first and the follow-up screens
      // load behind it.
      const { StudioCreationScreen } = await import('@/screens/studio/wizard/StudioCreationScreen');
      // A first publish ends on these two.
      LazyPublishSuccessScreen.preload();
      // The creator profile's route shows this same lazy component, so the early fetch serves that
      // route.
      LazyCreatorProfileScreen.preload();
      return StudioCreationScreen;
    }),
  },
  [ROOT_STACK_SCREENS.STUDIO_PUBLISH_SUCCESS]: { component: LazyPublishSuccessScreen },
  [ROOT_STACK_SCREENS.CREATOR_PROFILE]: { component: LazyCreatorProfileScreen },
  [ROOT_STACK_SCREENS.BIO_EDITOR]: { component: LazyBioEditorScreen },
  [ROOT_STACK_SCREENS.IMAGE_CROP]: { component: LazyImageCropScreen, isModal: true },
  [ROOT_STACK_SCREENS.ONBOARDING]: { component: OnboardingEntryScreen },
  [ROOT_STACK_SCREENS.TUTORIAL_VIDEO]: {
    component: lazyScreen(async () => {
      // Awaited before the chat's preload, so the video's screen is not held up by the larger
      // flow.
      const { TutorialVideoScreen } = await import(
        '@/screens/discover/tutorial/TutorialVideoScreen'
      );
      // The chat follows it.
      LazyMessageScreen.preload();
      return TutorialVideoScreen;
    }),
  },
};

/**
 * Object.keys is typed as plain strings, hence the cast; the table's type demands these very names
 * as its keys.
 */
export const ROOT_ROUTES = Object.keys(ROOT_SCREENS) as SignedInRoute[];
