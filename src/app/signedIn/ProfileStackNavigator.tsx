import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PendingScreen } from '@/app/routes/PendingScreen';
import { PROFILE_STACK_SCREENS as SCREENS } from '@/config/routeNames';
import type { ProfileStackParams } from '@/navigation/routes';
import { screenLayout } from '@/navigation/screenLayout';
import { STACK_OPTIONS } from '@/navigation/stackOptions';
import { DebugScreen } from '@/screens/settings/debug/DebugScreen';
import { useTheme } from '@/theme/ThemeProvider';

const Stack = createNativeStackNavigator<ProfileStackParams>();

/** The screens behind the rows of the profile screen. */
export function ProfileStackNavigator() {
  const { background } = useTheme().colors;
  return (
    <Stack.Navigator
      screenOptions={{ ...STACK_OPTIONS, contentStyle: { backgroundColor: background } }}
      screenLayout={screenLayout}
    >
      <Stack.Screen name={SCREENS.ACCOUNT} component={PendingScreen} />
      <Stack.Screen name={SCREENS.EDIT_PROFILE} component={PendingScreen} />
      <Stack.Screen name={SCREENS.DELETE_ACCOUNT} component={PendingScreen} />
      <Stack.Screen name={SCREENS.FAQ} component={PendingScreen} />
      <Stack.Screen name={SCREENS.MESSAGE_HISTORY} component={PendingScreen} />
      <Stack.Screen name={SCREENS.MESSAGE_HISTORY_DETAIL} component={PendingScreen} />
      <Stack.Screen name={SCREENS.DEBUG} component={DebugScreen} />
    </Stack.Navigator>
  );
}
