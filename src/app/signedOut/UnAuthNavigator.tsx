/*
 * Builds a native stack whose one screen is the auth screen, which is therefore also where it
 * starts.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AboveRibbon } from '@/components/layout/AboveRibbon';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { RootParams } from '@/navigation/routes';
import { coveredScreens } from '@/navigation/stack/coveredScreens';
import { STACK_OPTIONS } from '@/navigation/stack/stackOptions';
import { AuthScreen } from '@/screens/auth/AuthScreen';

const Stack = createNativeStackNavigator<RootParams>();

/**
 * Each screen passes through two wrappers: coveredScreens.layout wraps it first, and AboveRibbon
 * goes around that result.
 */
export function UnAuthNavigator() {
  return (
    <Stack.Navigator
      initialRouteName={ROOT_STACK_SCREENS.AUTH}
      screenOptions={STACK_OPTIONS}
      screenLayout={(screen) => <AboveRibbon>{coveredScreens.layout(screen)}</AboveRibbon>}
    >
      <Stack.Screen name={ROOT_STACK_SCREENS.AUTH} component={AuthScreen} />
    </Stack.Navigator>
  );
}
