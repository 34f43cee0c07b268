import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { AuthScreen } from '@/screens/auth/AuthScreen';

const Stack = createNativeStackNavigator();

export function UnAuthNavigator() {
  return (
    <Stack.Navigator
      initialRouteName={ROOT_STACK_SCREENS.AUTH}
      screenOptions={{ headerShown: false, animation: 'none', gestureEnabled: false }}
    >
      <Stack.Screen name={ROOT_STACK_SCREENS.AUTH} component={AuthScreen} />
    </Stack.Navigator>
  );
}
