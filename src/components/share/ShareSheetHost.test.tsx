/*
 * Drives `shareOnce` against a mounted `ShareSheetHost`, from the request to the result its
 * promise settles with. The helpers share `results`, which collects settled shares in order, so a
 * share still waiting for its sheet shows up as a missing entry. Fake timers carry the sheet
 * through its opening and closing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { shareOnce } from '@/platform/sharing/shareOnce';
import type { ShareContent, ShareResult } from '@/platform/sharing/shareTypes';
import { ShareSheetHost } from './ShareSheetHost';

const CONTENT = { message: 'Meet Mira', url: 'https://mirelo.test/mira', title: 'Share Mirelo' };
const writeText = jest.fn();
let results: (ShareResult | null)[];
let host: ReturnType<typeof render>;

/**
 * Advances the clock inside `act`, so that timers, promises and the renders they cause are done
 * before a test looks at the screen.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function share(content: ShareContent = CONTENT) {
  // `void` keeps `act` from waiting for the share itself, which settles only once the sheet is
  // closed; awaiting it here would hang.
  await act(async () => void shareOnce(content).then((result) => results.push(result)));
  await settle();
}

async function press(name: string) {
  await act(async () => fireEvent.click(screen.getByRole('button', { name })));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  results = [];
  // Also drops the rejection that a test has set, which would otherwise last into the next one.
  writeText.mockReset();
  // Without `navigator.share` the request goes to the app's own sheet; the last test puts a mock
  // in its place.
  Object.assign(navigator, { share: undefined, clipboard: { writeText } });
  document.execCommand = () => false;
  host = render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ShareSheetHost />
    </SafeAreaInsetsContext>,
  );
});

afterEach(() => jest.useRealTimers());

test('one sheet is open at a time, and the next opens once it has closed', async () => {
  await share();
  await share();
  // The second request gets null at once, while the first is still unsettled and so has no entry
  // yet.
  expect(results).toEqual([null]);
  await press('Cancel');
  expect(results).toEqual([null, { action: 'dismissedAction' }]);
  await share();
  expect(screen.getAllByRole('dialog', { name: 'Share Mirelo' })).toHaveLength(1);
});

test.each([
  ['Meet Mira', 'Meet Mira\nhttps://mirelo.test/mira'],
  ['Meet https://mirelo.test/mira', 'Meet https://mirelo.test/mira'],
])('%j is copied with its link once', async (message, copied) => {
  await share({ ...CONTENT, message });
  await press('Copy');
  expect(writeText.mock.calls).toEqual([[copied]]);
  expect(results).toMatchObject([{ action: 'sharedAction' }]);
});

test('a refused copy is no share', async () => {
  writeText.mockRejectedValue(new Error('refused'));
  await share();
  await press('Copy');
  expect(screen.getByRole('alert').textContent).toContain("Couldn't copy");
  // The sheet is still open after the failure, so the share has not settled either way.
  expect(results).toEqual([]);
});

// Nobody presses a button here: the host's effect cleanup settles the waiting promise as it
// unmounts.
test('a sheet that is taken away counts as dismissed', async () => {
  await share();
  host.unmount();
  await settle();
  expect(results).toEqual([{ action: 'dismissedAction' }]);
});

// The mocked answers are used up in order, one for each `shareOnce` call below, so calls and
// answers must be moved together.
test("the browser's own sheet: a failure is passed on, a dismissal is none, a refusal opens ours", async () => {
  const browserSheet = jest
    .fn()
    .mockRejectedValueOnce(new TypeError('bad address'))
    .mockResolvedValueOnce(undefined)
    .mockRejectedValueOnce(new DOMException('', 'AbortError'))
    .mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  navigator.share = browserSheet;

  await expect(shareOnce(CONTENT)).rejects.toThrow('bad address');
  expect(await shareOnce(CONTENT)).toEqual({ action: 'sharedAction' });
  expect(await shareOnce(CONTENT)).toEqual({ action: 'dismissedAction' });
  // Up to here no answer may have opened the app's sheet; only the fourth, `NotAllowedError`,
  // does.
  expect(screen.queryByRole('dialog')).toBeNull();
  await share();
  expect(screen.getByRole('button', { name: 'Copy' })).toBeTruthy();
});
