/*
 * Checks which mode a chat is drawn in and what of it is kept in storage. Both stores are shared
 * by the tests, so their state is set back before each.
 */
import { act, renderHook } from '@testing-library/react';
import { storage } from '@/platform/storage/storage';
import { useChatThemeStore, useEffectiveChatThemeMode, useThemeStore } from './themeStore';

const chat = () => useChatThemeStore.getState();
/**
 * The stored text is JSON inside JSON, hence the two parses; a missing key gives null.
 */
const storedState = (name: string) => JSON.parse(JSON.parse(storage.getString(name) ?? 'null'));

beforeEach(() => {
  useThemeStore.setState({ mode: 'dark' });
  useChatThemeStore.setState({ override: null, defaultChatTheme: null });
});

test('the chat follows the user, else the server, else the app', () => {
  const { result } = renderHook(useEffectiveChatThemeMode);
  expect(result.current).toBe('dark');

  act(() => useThemeStore.getState().toggle());
  expect(result.current).toBe('light');

  act(() => chat().setDefaultChatTheme('dark'));
  expect(result.current).toBe('dark');

  // The chat is dark by the server's default here, so the toggle makes the override light.
  act(() => chat().toggle());
  expect(result.current).toBe('light');
  act(() => chat().setDefaultChatTheme('dark'));
  expect(result.current).toBe('light');
});

test('the choice survives a restart, the server default does not', async () => {
  chat().setDefaultChatTheme('light');
  chat().toggle();
  expect(storedState('chat-theme-storage')).toEqual({ state: { override: 'dark' }, version: 0 });

  // This reset is itself written to storage, so the stored text has to be set after it, or the
  // rehydration would read a null override.
  useChatThemeStore.setState(useChatThemeStore.getInitialState(), true);
  storage.set(
    'chat-theme-storage',
    JSON.stringify(JSON.stringify({ state: { override: 'light' }, version: 0 })),
  );
  await useChatThemeStore.persist.rehydrate();
  expect(chat()).toMatchObject({ override: 'light', defaultChatTheme: null });
});
