/*
 * Checks which onboarding the entry screen shows for each state of the user's configuration. Both
 * onboarding screens are mocked as plain texts, so the container's text tells which was chosen,
 * and an empty text means that the screen is still waiting.
 */
import { render } from '@testing-library/react';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { OnboardingEntryScreen } from './OnboardingEntryScreen';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));
jest.mock('@/services/userConfig/userConfigQuery', () => ({ useUserConfigQuery: jest.fn() }));
jest.mock('./singleStep/OnboardingScreen', () => ({ OnboardingScreen: () => 'one page' }));
jest.mock('./multiStep/MultiStepOnboardingScreen', () => ({
  MultiStepOnboardingScreen: () => 'three steps',
}));

function answerWith(userConfig: object | null, loading = {}): void {
  // The flags in loading come last and override the idle ones.
  const query = { userConfig, isLoadingConfig: false, isFetchingConfig: false, ...loading };
  jest.mocked(useUserConfigQuery).mockReturnValue(query as ReturnType<typeof useUserConfigQuery>);
}

const chosen = (single_step_onboarding_enabled: boolean) => ({ single_step_onboarding_enabled });

// An unknown choice waits only while a fetch runs; once that is over, the three steps are the
// fallback. A known choice shows even during a fetch.
test.each([
  ['the first load runs', null, { isLoadingConfig: true, isFetchingConfig: true }, ''],
  ['the choice is still to come', {}, { isFetchingConfig: true }, ''],
  ['the load failed', null, {}, 'three steps'],
  ['the server has no opinion', {}, {}, 'three steps'],
  ['the server wants steps', chosen(false), {}, 'three steps'],
  ['the server wants one page', chosen(true), {}, 'one page'],
  ['a known choice is loaded again', chosen(true), { isFetchingConfig: true }, 'one page'],
])('%s', (_case, userConfig, loading, shown) => {
  answerWith(userConfig, loading);
  const { container } = render(<OnboardingEntryScreen />);
  expect(container.textContent).toBe(shown);
});

// The second answer equals the table's first row, which shows nothing on a new mount. Here the
// steps are already on the screen, and taking them away would lose the user's progress.
test('steps that have begun stay while the configuration is asked for again', () => {
  answerWith(null);
  const { container, rerender } = render(<OnboardingEntryScreen />);
  answerWith(null, { isLoadingConfig: true, isFetchingConfig: true });
  rerender(<OnboardingEntryScreen />);
  expect(container.textContent).toBe('three steps');
});
