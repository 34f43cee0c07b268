/*
 * Opens the modal on the shared query client, chooses through accessible roles as a user would,
 * and follows a save to its end: request, closing and restart, or a toast. The query client and
 * the language store outlive a test, so each test seeds the languages it needs.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { restartApp } from '@/platform/lifecycle/restartApp';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { queryClient } from '@/services/queryClient';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { LanguageModal } from './LanguageModal';
import { useLanguageStore } from './languageStore';

jest.mock('@/platform/lifecycle/restartApp', () => ({ restartApp: jest.fn() }));
const setLanguage = jest.spyOn(apiService, 'setLanguage');
/**
 * The spy still passes events on to their listeners.
 */
const emit = jest.spyOn(appEventEmitter, 'emit');
const onClose = jest.fn();

/**
 * `getByRole` throws unless exactly one radio is checked, so this also proves that the choice is a
 * single one.
 */
const chosen = () => screen.getByRole('radio', { checked: true }).getAttribute('aria-label');

function open(languages: object[]) {
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { languages });
  render(
    <QueryClientProvider client={queryClient}>
      <LanguageModal visible onClose={onClose} />
    </QueryClientProvider>,
  );
}

const ENGLISH = { value: 'en', label: 'English', description: 'Hello' };
const HINDI = { value: 'hi', label: 'Hindi', is_selected: true };

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets calls but not results, which is why the tests that save set their own.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('saves the choice, then starts the app over', async () => {
  setLanguage.mockResolvedValue({});
  open([ENGLISH, HINDI]);
  expect(chosen()).toBe('Hindi');
  fireEvent.click(screen.getByRole('radio', { name: 'English - Hello' }));
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  // The mocked request settles without time passing, so the restart's 100 ms are still one short
  // here, though the modal has closed already.
  await act(() => jest.advanceTimersByTimeAsync(99));
  expect(setLanguage).toHaveBeenCalledWith('en');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(restartApp).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(restartApp).toHaveBeenCalledWith('language-change');
});

test('a choice that the server did not take stays chosen, and can be saved again', async () => {
  setLanguage.mockRejectedValue(new Error('offline'));
  open([ENGLISH, HINDI]);
  fireEvent.click(screen.getByRole('radio', { name: 'English - Hello' }));
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(emit).toHaveBeenCalledWith(AppEvents.ToastShow, {
    message: 'Failed to set language. Please try again.',
    durationMs: 2000,
  });
  expect(onClose).not.toHaveBeenCalled();
  expect(chosen()).toBe('English - Hello');
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  // The request leaves within the click itself, before anything is awaited.
  expect(setLanguage.mock.calls).toEqual([['en'], ['en']]);
  // Lets the second failure settle inside `act`, before the test ends.
  await act(() => jest.advanceTimersByTimeAsync(200));
});

// English stands first in the list, so Hindi can only come from the store.
test('what was saved on the device counts where the server marks none', () => {
  useLanguageStore.getState().setLanguage('hi');
  open([ENGLISH, { ...HINDI, is_selected: false }]);
  expect(chosen()).toBe('Hindi');
});

// The modal is asked to be visible here too; the empty list alone keeps it shut.
test('without languages there is nothing to choose from', () => {
  open([]);
  expect(screen.queryByRole('dialog')).toBeNull();
});
