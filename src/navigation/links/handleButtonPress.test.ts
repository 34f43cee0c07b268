/*
 * Presses message buttons and compares where they led. The press helper replaces the system
 * opener, the navigator's push and navigate, and the web view callback with recorders that write
 * to one list, so an empty list means that the press led nowhere.
 */
import { appLinks } from '@/platform/links/appLinks';
import { handleButtonPress } from './handleButtonPress';

type Button = Parameters<typeof handleButtonPress>[0];

let now = 0;
// The chat guard remembers earlier presses, so each test starts a minute later than the one
// before.
beforeEach(() => {
  now += 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
});
afterEach(() => jest.restoreAllMocks());

/** What the presses led to. */
function press(buttons: Partial<Button>[], screen = 'Message') {
  const results: unknown[] = [];
  // Keeps just the last argument: the url for a page, the params for push(name, params).
  const note = (way: string) => jest.fn((...details) => results.push([way, details.at(-1)]));
  jest.spyOn(appLinks, 'open').mockImplementation(async (url) => void note('system')(url));
  const navigation = {
    getState: jest.fn().mockReturnValue({ index: 0, routes: [{ name: screen }] }),
    push: note('push'),
    navigate: note('navigate'),
  };
  for (const button of buttons) {
    handleButtonPress({ url: '', type: 'link', ...button }, navigation, note('page'));
  }
  return results;
}

const PAGE = 'HTTPS://example.com';
/**
 * The bot comes from the slug alone: name=Mira in the last row below leaves its name empty.
 */
const bot = { id: 0, name: '', slug: 'mira', avatar: '' };

test.each<[Partial<Button>, unknown[]]>([
  [{ url: PAGE }, [['page', PAGE]]],
  [{ url: PAGE, open_external: true }, [['system', PAGE]]],
  [{ url: PAGE, type: 'reply' }, []],
  [{ url: '' }, []],
  [{ url: 'tel:123', open_external: true }, []],
  [{ url: 'app://profile' }, []],
  [{ url: 'app://chat' }, []],
  [{ url: 'app://open/chat/mira?name=Mira' }, [['push', { bot }]]],
])('%j leads to %j', (button, results) => {
  expect(press([button])).toEqual(results);
});

test('outside a chat the chat is navigated to, and a double press opens one', () => {
  const button = { url: 'app://chat/mira' };
  expect(press([button, button], 'Read')).toEqual([['navigate', { bot }]]);
});
