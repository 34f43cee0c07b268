/*
 * Checks the permission request through the browser's own objects, replaced on navigator for each
 * case. A case names only what differs from a browser that has a microphone and would still
 * prompt.
 */
import { trackEvent } from '@/services/analytics/analytics';
import { requestMicrophonePermission } from './microphonePermission';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

test.each([
  ['was allowed', { state: 'granted' }, true, []],
  ['is allowed now', {}, true, ['granted']],
  ['is refused', { refusal: 'NotAllowedError' }, false, ['denied']],
  ['cannot be asked for', { refusal: 'AbortError' }, false, []],
  ['is missing, which the start will tell', { kind: 'audiooutput' }, true, []],
])('a microphone that %s', async (_name, given, mayRecord, actions) => {
  const { state, kind, refusal } = { state: 'prompt', kind: 'audioinput', refusal: '', ...given };
  jest.mocked(trackEvent).mockClear();
  Object.assign(navigator, {
    permissions: { query: async () => ({ state }) },
    mediaDevices: {
      enumerateDevices: async () => [{ kind }],
      async getUserMedia() {
        // NotAllowedError is an answer of the user and is reported as denied. AbortError also
        // gives false, but nobody has answered, so no event is expected.
        if (refusal) throw new DOMException('', refusal);
        return { getTracks: () => [] };
      },
    },
  });
  expect(await requestMicrophonePermission()).toBe(mayRecord);
  expect(jest.mocked(trackEvent).mock.calls).toEqual(
    actions.map((action) => ['audio_input_permission_change', { action }]),
  );
});
