/*
 * Builds the root stack from the `ROOT_ROUTES` list and the matching entries of `ROOT_SCREENS`,
 * and lays the overlays around it so that they outlast a change of screen. The starting route, its
 * params and the forced tab come in as props: the first two go to the stack, the tab to
 * `MainTabsProvider`, which wraps the stack so that screens can read its context. The socket and
 * session hooks are called here and not in a screen, so navigating doesn't stop them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDynamicSocketEvents } from '@/app/realtime/serverEvents';
import { AboveRibbon } from '@/components/layout/AboveRibbon';
import { ShareSheetHost } from '@/components/share/ShareSheetHost';
import { ROOT_STACK_SCREENS, type TabName } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import type { RootParams, RouteName } from '@/navigation/routes';
import { coveredScreens } from '@/navigation/stack/coveredScreens';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { STACK_OPTIONS } from '@/navigation/stack/stackOptions';
import { useClientEventsDispatcher } from '@/services/clientEvents/useClientEventsDispatcher';
import { useTheme } from '@/theme/ThemeProvider';
import { FloatingVideoOverlay, PaymentSuccessOverlay } from './Overlays';
import { QrLoginOverlay } from './QrLoginOverlay';
import { ROOT_ROUTES, ROOT_SCREENS, type SignedInRoute } from './rootScreens';
import { singleWizardRouter } from './singleWizardRouter';
import { MainTabsProvider } from './tabs/MainTabsProvider';
import { useRealtimeSession } from './useRealtimeSession';
import { useUnsentLines } from './useUnsentLines';

export interface AuthNavigatorProps {
  /**
   * Also decides which screen gets `initialParams`: the one whose name equals this.
   */
  initialRoute?: RouteName;
  /** For the first screen only. */
  initialParams?: RootParams[RouteName];
  /**
   * Has no say in which root screen comes first; it is merely handed to `MainTabsProvider`.
   */
  forcedMainTabInitialRoute?: TabName;
}

/**
 * Made once, outside the component: a new navigator in each render would be a new component type,
 * and React would throw away all screens with it.
 */
const Stack = createNativeStackNavigator<RootParams>();

/** The signed-in app: every full-screen route, and the realtime work that lives as long as it. */
export function AuthNavigator({
  initialRoute = ROOT_STACK_SCREENS.MAIN,
  initialParams,
  forcedMainTabInitialRoute,
}: AuthNavigatorProps) {
  // The bottom inset is applied once here, around the stack and the overlays together.
  const { bottom } = useSafeAreaInsets();
  const { background } = useTheme().colors;

  // The navigator would mix them into the params of every later screen of that name.
  const [firstParams, setFirstParams] = useState(initialParams);
  // Effects run after the first commit, when the navigator has already built its first route from
  // the params. Clearing them any earlier would lose them for that route too. As the state is
  // seeded once, a later change of the `initialParams` prop has no effect.
  useEffect(() => setFirstParams(undefined), []);

  useDynamicSocketEvents();
  useClientEventsDispatcher();
  useRealtimeSession();
  useUnsentLines();

  return (
    <View style={[styles.fill, { paddingBottom: bottom, backgroundColor: background }]}>
      {/* Before the screens: the keyboard need not go through a whole feed to reach it. */}
      <FloatingVideoOverlay />
      <MainTabsProvider forcedTab={forcedMainTabInitialRoute}>
        <Stack.Navigator
          initialRouteName={initialRoute}
          screenOptions={{ ...STACK_OPTIONS, contentStyle: { backgroundColor: background } }}
          screenLayout={rootScreenLayout}
          UNSTABLE_router={singleWizardRouter}
        >
          {ROOT_ROUTES.map((name) =>
            stackScreen(name, name === initialRoute ? firstParams : undefined),
          )}
        </Stack.Navigator>
      </MainTabsProvider>
      <QrLoginOverlay />
      <PaymentSuccessOverlay />
      <ShareSheetHost />
    </View>
  );
}

/** The tabs have a bar of their own at the bottom, above which the ribbon lies. */
const rootScreenLayout: typeof screenLayout = (screen) =>
  screen.route.name === ROOT_STACK_SCREENS.MAIN ? (
    screenLayout(screen)
  ) : (
    <AboveRibbon>{screenLayout(screen)}</AboveRibbon>
  );

/**
 * Called as a plain function and not used as a component, because a navigator accepts just
 * screens, groups and fragments as its direct children.
 */
function stackScreen<Name extends SignedInRoute>(
  name: Name,
  initialParams?: Partial<RootParams[Name]>,
) {
  // For a screen that is per bot, the slug becomes the route's id, so that the same screen for two
  // bots counts as two routes: slugs 'moon' and 'rook' stay apart, while params without a slug
  // share the id 'default'.
  const { component, isModal, isPerBot } = ROOT_SCREENS[name];
  return (
    <Stack.Screen<Name>
      key={name}
      name={name}
      component={component}
      options={isModal ? { presentation: coveredScreens.presentation.modal } : undefined}
      initialParams={initialParams}
      getId={isPerBot ? ({ params }) => botSlugOf(params) ?? 'default' : undefined}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
