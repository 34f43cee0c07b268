import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { PendingScreen } from '../PendingScreen';

const Stack = createNativeStackNavigator();

export function UnAuthNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name={ROOT_STACK_SCREENS.AUTH} component={PendingScreen} />
    </Stack.Navigator>
  );
}
