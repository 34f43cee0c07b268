import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDynamicSocketEvents } from '@/app/realtime/serverEvents';
import { PendingScreen } from '@/app/routes/PendingScreen';
import { FEATURE_NAVIGATORS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import { OnboardingEntryScreen } from '@/screens/onboarding/OnboardingEntryScreen';
import { useClientEventsDispatcher } from '@/services/clientEvents/useClientEventsDispatcher';
import { darkColors, lightColors } from '@/theme/colors';
import { useThemeStore } from '@/theme/themeStore';
import { MainNavigatorScreen } from './MainNavigatorScreen';
import { MainTabsProvider } from './MainTabsProvider';
import { FloatingVideoOverlay, PaymentSuccessOverlay } from './Overlays';
import { QrLoginOverlay } from './QrLoginOverlay';
import { useRealtimeSession } from './useRealtimeSession';

export interface AuthNavigatorProps {
  initialRoute?: string;
  /** For the first screen only. */
  initialParams?: object;
  forcedMainTabInitialRoute?: string;
}

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

interface RootScreen {
  name: string;
  component: ComponentType;
  /** Opened over everything else, without the stack's own frame. */
  isModal?: boolean;
  /** Another character opens another screen instead of changing this one. */
  isPerBot?: boolean;
}

const SCREENS: readonly RootScreen[] = [
  { name: ROOT_STACK_SCREENS.MAIN, component: MainNavigatorScreen },
  { name: ROOT_STACK_SCREENS.EXPLORE_PICKS, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.VIEW_ALL, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.DAILY_STREAKS, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.PROFILE, component: PendingScreen },
  { name: FEATURE_NAVIGATORS.PROFILE_STACK, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.SEARCH_OVERLAY, component: PendingScreen, isModal: true },
  { name: ROOT_STACK_SCREENS.MESSAGE, component: PendingScreen, isPerBot: true },
  { name: ROOT_STACK_SCREENS.READ, component: PendingScreen, isPerBot: true },
  { name: ROOT_STACK_SCREENS.SCENES, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.STORY_FLOW, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.BOT_PROFILE, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.PLAY_GUIDE, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.STUDIO_CREATION, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.STUDIO_PUBLISH_SUCCESS, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.CREATOR_PROFILE, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.BIO_EDITOR, component: PendingScreen },
  { name: ROOT_STACK_SCREENS.IMAGE_CROP, component: PendingScreen, isModal: true },
  { name: ROOT_STACK_SCREENS.ONBOARDING, component: OnboardingEntryScreen },
  { name: ROOT_STACK_SCREENS.TUTORIAL_VIDEO, component: PendingScreen },
];

/** The signed-in app: every full-screen route, and the realtime work that lives as long as it. */
export function AuthNavigator({
  initialRoute = ROOT_STACK_SCREENS.MAIN,
  initialParams,
  forcedMainTabInitialRoute,
}: AuthNavigatorProps) {
  const { bottom } = useSafeAreaInsets();
  const mode = useThemeStore((state) => state.mode);
  const { background } = mode === 'dark' ? darkColors : lightColors;

  // The navigator would mix them into the params of every later screen of that name.
  const [firstParams, setFirstParams] = useState(initialParams);
  useEffect(() => setFirstParams(undefined), []);

  useDynamicSocketEvents();
  useClientEventsDispatcher();
  useRealtimeSession();

  return (
    <View style={[styles.fill, { paddingBottom: bottom, backgroundColor: background }]}>
      <MainTabsProvider forcedTab={forcedMainTabInitialRoute}>
        <Stack.Navigator
          initialRouteName={initialRoute}
          screenOptions={{
            headerShown: false,
            animation: 'none',
            freezeOnBlur: true,
            gestureEnabled: false,
            contentStyle: { backgroundColor: background },
          }}
        >
          {SCREENS.map(({ name, component, isModal, isPerBot }) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              options={isModal ? { presentation: 'fullScreenModal' } : undefined}
              initialParams={name === initialRoute ? firstParams : undefined}
              getId={isPerBot ? ({ params }) => botSlugOf(params) ?? 'default' : undefined}
            />
          ))}
        </Stack.Navigator>
      </MainTabsProvider>
      <FloatingVideoOverlay />
      <QrLoginOverlay />
      <PaymentSuccessOverlay />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
