/*
 * Checks which notification clicks and arrivals become client events, and how a link takes on the
 * id of its push. The recorder is a mock, so the tests count its calls and look at their
 * arguments. Clicks are placed in time by setting the fake clock.
 */
import { recordClientEvent } from '@/services/clientEvents/recorder';
import {
  type ClickOrigin,
  recordNotificationClicked,
  recordNotificationReceived,
} from './notificationEvents';
import { appendNotificationIntentToUrl } from './notificationLinks';

jest.mock('@/services/clientEvents/recorder', () => ({ recordClientEvent: jest.fn() }));
const record = jest.mocked(recordClientEvent);

/**
 * The clicks remembered for pairing live in the module and outlast a test. A new number gives each
 * test that uses it an id of its own, so no click pairs with one from an earlier test.
 */
let testNumber = 0;

beforeEach(() => {
  testNumber += 1;
  jest.useFakeTimers();
  // A truthy answer means the event was recorded; only then is a click kept to be paired with its
  // twin.
  record.mockReset().mockReturnValue('event');
});
afterEach(() => jest.useRealTimers());

const click = (at: number, origin?: ClickOrigin) => ({ at, origin });

// A pair uses up the click it matches. In 'a tap and a half' the press at 0 is recorded, the link
// at 200 cancels against it, and the press at 400 finds nothing left and is recorded again: 2
// events. At 1600 ms the first click is past the 1500 ms window.
test.each([
  ['one tap by two roads', [click(0, 'local-press'), click(400, 'linking')], 1],
  ['the same road twice', [click(0, 'linking'), click(400, 'linking')], 2],
  ['two roads too far apart', [click(0, 'local-press'), click(1600, 'linking')], 2],
  [
    'a tap and a half',
    [click(0, 'local-press'), click(200, 'linking'), click(400, 'local-press')],
    2,
  ],
  ['a road that is never paired', [click(0, 'linking'), click(100, 'other'), click(200)], 3],
])('%s', (_name, clicks, events) => {
  // The encoded space shows that the id is decoded before it is recorded.
  const link = `app://mirelo/chat/moon?intent_id=${testNumber}%20`;
  const start = Date.now();
  for (const { at, origin } of clicks) {
    jest.setSystemTime(start + at);
    recordNotificationClicked(link, origin);
  }
  expect(record).toHaveBeenCalledTimes(events);
  expect(record).toHaveBeenCalledWith('notification.clicked', {
    intent_id: `${testNumber} `,
    action: 'open',
  });
});

// These links have no id, so the whole link is what pairs the two clicks.
test('a click that nobody recorded leaves its twin to count', () => {
  record.mockReturnValueOnce(null);
  recordNotificationClicked('app://mirelo/chat/sun', 'local-press');
  recordNotificationClicked('app://mirelo/chat/sun', 'linking');
  expect(record).toHaveBeenLastCalledWith('notification.clicked', { action: 'open' });
  expect(record).toHaveBeenCalledTimes(2);
});

test('an arrived push is recorded with its times, unless it does not say when it was sent', () => {
  recordNotificationReceived({ data: { intent_id: '7' } }, 20, 'active');
  recordNotificationReceived({ data: { intent_id: '7' }, sentTime: 10 }, 20, 'active');
  expect(record.mock.calls).toEqual([
    [
      'notification.received',
      { intent_id: '7', sent_at: 10, received_at: 20 },
      { appState: 'active' },
    ],
  ]);
});

// The id is encoded, so its & cannot start a new parameter, and it goes in before the fragment. A
// link that already has an id keeps it, and an id that is not a string is ignored.
test.each([
  ['app://a?source=notification#top', 'app://a?source=notification&intent_id=4%262#top'],
  ['app://a?intent_id=1', 'app://a?intent_id=1'],
])('the link %s carries its push as %s', (link, expected) => {
  expect(appendNotificationIntentToUrl(link, { intent_id: '4&2' })).toBe(expected);
  expect(appendNotificationIntentToUrl(link, { intent_id: 42 })).toBe(link);
});
