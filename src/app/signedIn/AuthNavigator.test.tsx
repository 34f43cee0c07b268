/*
 * Mounts the whole signed-in navigator with params for its first screen, then replaces that screen
 * with another of the same name to see that the params are gone. The real `navigationRef` serves
 * both to dispatch the action and to read the resulting routes.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { navigationRef } from '@/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { AuthNavigator } from './AuthNavigator';

jest.mock('./useRealtimeSession', () => ({ useRealtimeSession: () => {} }));

test('what the first screen was given is not passed on to later ones', async () => {
  render(
    <ThemeProvider>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <QueryClientProvider client={queryClient}>
          <NavigationContainer ref={navigationRef}>
            <AuthNavigator initialRoute="StudioCreation" initialParams={{ botId: 'moon' }} />
          </NavigationContainer>
        </QueryClientProvider>
      </SafeAreaInsetsContext>
    </ThemeProvider>,
  );
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ botId: 'moon' });
  // The new screen has the same name on purpose: the navigator merges a screen's `initialParams`
  // into each new route of that name, so `botId: 'moon'` would turn up again here if it were still
  // set.
  await act(async () => navigationRef.dispatch(StackActions.replace('StudioCreation')));
  expect(navigationRef.getRootState()?.routes.map(({ params }) => params)).toEqual([undefined]);
});
