/*
 * Checks where a back press leads from screens that call useScreenBack with the chats tab. Each
 * case starts the navigator from a given route stack, presses back once and compares the root
 * routes that remain.
 */
import {
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { pressBack } from '@/platform/input/backPress.web';
import { navigationRef } from './navigationRef';
import { useScreenBack } from './useScreenBack';

const Stack = createNativeStackNavigator();

function Leaving() {
  useScreenBack('chats');
  return null;
}

/**
 * Its only screen is the first of the nested stack, so back has nothing to pop here and must act
 * on the root stack.
 */
function ProfileStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="FAQ" component={Leaving} />
    </Stack.Navigator>
  );
}

// Only the first case has a route below to return to, so its Main gets no params; the others end
// on Main with the chats tab.
test.each([
  [['Main', 'Read'], { name: 'Main' }],
  [['Read'], { name: 'Main', params: { screen: 'chats' } }],
  [['ProfileStack'], { name: 'Main', params: { screen: 'chats' } }],
  [['Main'], { name: 'Main', params: { screen: 'chats' } }],
])('back from %j leaves only %j', (names, expected) => {
  const state: PartialState<NavigationState> = { routes: names.map((name) => ({ name })) };
  render(
    <NavigationContainer ref={navigationRef} initialState={state}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Leaving} />
        <Stack.Screen name="Read" component={Leaving} />
        <Stack.Screen name="ProfileStack" component={ProfileStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => void pressBack());
  const routes = navigationRef.getRootState()?.routes;
  // Keys are left out, since React Navigation generates them.
  expect(routes?.map(({ name, params }) => ({ name, params }))).toEqual([expected]);
});
