/*
 * Builds the tab navigator from the server's list of tabs and lays the rating nudge, the studio
 * menu and two dialogs over it. Tab names become routes, and a table gives their screens. Presses
 * in the bar come back here as tabPress events, where the studio's tab is turned into an action
 * instead of a visit. Focus events record the shown tab in state, which decides whether the nudge
 * is mounted. The overlays wait for the first frame, and each has an error boundary of its own.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LazySearchScreen } from '@/app/signedIn/discoveryScreens';
import { RoundedTabBar } from '@/app/signedIn/tabBar/RoundedTabBar';
import { useInAppUpdates } from '@/app/signedIn/updates/useInAppUpdates';
import { useD1AppOpenEvent } from '@/app/signedIn/useD1AppOpenEvent';
import { OverlayBoundary } from '@/components/errors/OverlayBoundary';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { MAIN_TAB_SCREENS, type TabName } from '@/config/routeNames';
import type { TabParams } from '@/navigation/routes';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { TabBarVisibilityProvider, useTabBarSpace } from '@/navigation/tabBarVisibility';
import { M, S } from '@/platform/display/scaling';
import { HomeScreenWithTabs } from '@/screens/home/HomeScreenWithTabs';
import { LanguageModal } from '@/screens/home/language/LanguageModal';
import { useLanguageStore } from '@/screens/home/language/languageStore';
import { RatingNudgeBar } from '@/screens/home/rating/RatingNudgeBar';
import { StudioActionMenu } from '@/screens/studio/entry/StudioActionMenu';
import { StudioLaunchModal } from '@/screens/studio/entry/StudioLaunchModal';
import { useStudioActionMenuStore } from '@/screens/studio/entry/studioActionMenuStore';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { TAB_BAR_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { type MainTabs, resolveInitialRoute, tabRoutes } from './mainTabs';
import { onTabPress } from './tabPress';
import { LazyChatsScreen, LazyReelsScreen } from './tabScreens';
import { useStudioTab } from './useStudioTab';

const { HOME, REELS, CHATS, SEARCH, CREATE } = MAIN_TAB_SCREENS;

/**
 * A name without an entry gets no screen. The studio's tab needs one although it opens nothing
 * here, because the bar makes its buttons from the navigator's routes.
 */
const TABS: Readonly<Partial<Record<TabName, ComponentType>>> = {
  [HOME]: HomeScreenWithTabs,
  [REELS]: LazyReelsScreen,
  [CHATS]: LazyChatsScreen,
  [SEARCH]: LazySearchScreen,
  [CREATE]: NeverShown,
};

const BAR_HEIGHT = S(TAB_BAR_HEIGHT);
const NUDGE_GAP = S(8);

/**
 * Made once for the module: created during a render, it would be a new component each time, and
 * the screens would lose their state.
 */
const Tab = createBottomTabNavigator<TabParams>();

/** The bottom tabs that the server chose, and what floats above their bar. */
export function MainNavigator({ navItems, initialRouteName }: MainTabs) {
  const routes = tabRoutes(navItems);
  const initialRoute = resolveInitialRoute(navItems, initialRouteName);
  // The initial route counts only on the first render; after that the focus listener below keeps
  // this up to date.
  const [shownTab, setShownTab] = useState(initialRoute);
  const { userConfig } = useUserConfigQuery();
  const studio = useStudioTab(userConfig);
  const isStudioMenuOpen = useStudioActionMenuStore((state) => state.isOpen);
  const closeStudioMenu = useStudioActionMenuStore((state) => state.close);
  const isLanguageModalVisible = useLanguageStore((state) => state.modalVisible);
  const closeLanguageModal = useLanguageStore((state) => state.closeModal);

  // Until the config is there the flag is undefined, and the comparison turns that into false.
  useInAppUpdates(userConfig?.is_in_app_updates_enabled === true, userConfig?.in_app_update_type);
  useD1AppOpenEvent(userConfig);

  const tabBarSpace = useTabBarSpace();
  // The nudge makes room for the open studio menu, and appears on Home and Chats only.
  const hasNudge = !isStudioMenuOpen && (shownTab === HOME || shownTab === CHATS);

  // An initial route that is not among the routes gives way to the first one: with home and chats
  // as routes, reels would start on home. The navigator gets zero insets for top and bottom, as
  // the bar reads the bottom one itself. The nudge collapses by the bar's height only if the space
  // kept for the bar is exactly that; otherwise the distance is 0.
  return (
    <>
      <TabBarVisibilityProvider>
        <Tab.Navigator
          initialRouteName={routes.includes(initialRoute) ? initialRoute : routes[0]}
          tabBar={(props) => (
            <RoundedTabBar
              {...props}
              borderRadius={M(16)}
              borderWidth={M(1.5)}
              borderColor={palette.background}
            />
          )}
          safeAreaInsets={{ top: 0, bottom: 0 }}
          screenLayout={screenLayout}
          screenOptions={{
            headerShown: false,
            freezeOnBlur: true,
            // Of the screens' order only: the keyboard need not go through a whole feed to reach the bar.
            tabBarPosition: 'top',
          }}
          screenListeners={({ route, navigation }) => ({
            // Comes before any navigation, and also for a press on the tab that is already shown.
            tabPress(event) {
              if (route.name === CREATE) {
                // RoundedTabBar checks for this right after it has sent the event; without it, the
                // empty placeholder would open.
                event.preventDefault();
                // The return after it skips the closing below, which leaves the menu's state to
                // the studio's own handler.
                studio.press();
                return;
              }
              closeStudioMenu();
              // Read at the time of the press, when the index still points at the tab being left.
              // That lets onTabPress tell a second press on the same tab from a switch.
              const { routes: tabs, index } = navigation.getState();
              onTabPress(route.name, tabs[index]?.name);
            },
            // Also covers a change of tab without a press, such as a navigation from code, so the
            // menu does not stay open over another tab.
            focus() {
              setShownTab(route.name);
              closeStudioMenu();
            },
          })}
        >
          {routes.map((name) => {
            // Undefined for a name that the table lacks; the expression below then renders nothing
            // for it.
            const component = TABS[name];
            return component && <Tab.Screen key={name} name={name} component={component} />;
          })}
        </Tab.Navigator>
        <AfterFirstFrame>
          {() => (
            <>
              {hasNudge && (
                <OverlayBoundary name="RatingNudgeBar">
                  <RatingNudgeBar
                    bottomOffset={tabBarSpace + NUDGE_GAP}
                    // The ribbon stays when the bar gives way.
                    collapseDistance={tabBarSpace === BAR_HEIGHT ? BAR_HEIGHT : 0}
                  />
                </OverlayBoundary>
              )}
              {studio.menuItems && (
                <OverlayBoundary name="StudioActionMenu">
                  <StudioActionMenu
                    items={studio.menuItems}
                    tabBarHeight={BAR_HEIGHT}
                    onContinueDraft={studio.continueDraft}
                    onCreateNewStory={studio.createNewStory}
                  />
                </OverlayBoundary>
              )}
            </>
          )}
        </AfterFirstFrame>
      </TabBarVisibilityProvider>
      <AfterFirstFrame>
        {() => (
          <>
            <OverlayBoundary
              name="LanguageModal"
              resetKey={isLanguageModalVisible}
              onClose={closeLanguageModal}
            >
              <LanguageModal visible={isLanguageModalVisible} onClose={closeLanguageModal} />
            </OverlayBoundary>
            {studio.popupContent && (
              <OverlayBoundary name="StudioLaunchModal" onClose={studio.closePopup}>
                <StudioLaunchModal
                  visible={studio.isPopupVisible}
                  content={studio.popupContent}
                  onDismiss={studio.closePopup}
                  onStartCreating={studio.startCreating}
                />
              </OverlayBoundary>
            )}
          </>
        )}
      </AfterFirstFrame>
    </>
  );
}

/** The studio tab opens other screens instead of one of its own. */
function NeverShown() {
  // A tab route must have a component, so this one fills the space with the plain background.
  return <View style={styles.empty} />;
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: theme.colors.background },
});
