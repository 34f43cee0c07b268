/*
 * Forms a nested stack for account, help, history and debug screens. Some are imported directly
 * and are there at once; the others go through `lazyScreen` and bring their own loading and
 * failure views. No initial route is named, so the stack starts on the first screen listed, the
 * account screen, unless the navigation action asks for another.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/app/routes/lazyScreen';
import { PROFILE_STACK_SCREENS as SCREENS } from '@/config/routeNames';
import type { ProfileStackParams } from '@/navigation/routes';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { STACK_OPTIONS } from '@/navigation/stack/stackOptions';
import { AccountScreen } from '@/screens/settings/account/AccountScreen';
import { DeleteAccountScreen } from '@/screens/settings/account/DeleteAccountScreen';
import { DebugScreen } from '@/screens/settings/debug/DebugScreen';
import { useTheme } from '@/theme/ThemeProvider';
import { LazyEditProfileScreen } from './creatorScreens';

/**
 * The import yields a whole module, whereas `lazyScreen` wants the component itself, hence the
 * pick of the named export. Like the two below, it is made at module level: made during a render,
 * it would be a new component each time and lose its state.
 */
const FAQScreen = lazyScreen(
  async () => (await import('@/screens/settings/faq/FAQScreen')).FAQScreen,
);
const MessageHistoryScreen = lazyScreen(
  async () =>
    (await import('@/screens/settings/history/MessageHistoryScreen')).MessageHistoryScreen,
);
const MessageHistoryDetailScreen = lazyScreen(
  async () =>
    (await import('@/screens/settings/history/MessageHistoryDetailScreen'))
      .MessageHistoryDetailScreen,
);

/**
 * Typed by `ProfileStackParams`, so a screen name outside that list doesn't compile.
 */
const Stack = createNativeStackNavigator<ProfileStackParams>();

/** The screens behind the rows of the profile screen. */
export function ProfileStackNavigator() {
  // Put after the spread of the shared options, the content style here wins over one they may
  // hold. It follows the theme, since the hook renders the stack again when the colours change.
  const { background } = useTheme().colors;
  return (
    <Stack.Navigator
      screenOptions={{ ...STACK_OPTIONS, contentStyle: { backgroundColor: background } }}
      screenLayout={screenLayout}
    >
      <Stack.Screen name={SCREENS.ACCOUNT} component={AccountScreen} />
      <Stack.Screen name={SCREENS.EDIT_PROFILE} component={LazyEditProfileScreen} />
      <Stack.Screen name={SCREENS.DELETE_ACCOUNT} component={DeleteAccountScreen} />
      <Stack.Screen name={SCREENS.FAQ} component={FAQScreen} />
      <Stack.Screen name={SCREENS.MESSAGE_HISTORY} component={MessageHistoryScreen} />
      <Stack.Screen name={SCREENS.MESSAGE_HISTORY_DETAIL} component={MessageHistoryDetailScreen} />
      <Stack.Screen name={SCREENS.DEBUG} component={DebugScreen} />
    </Stack.Navigator>
  );
}
