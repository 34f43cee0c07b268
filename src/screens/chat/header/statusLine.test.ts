/*
 * Checks the status text and the online dot side by side, since both are derived from the same
 * HeaderStatus.
 */
import { type HeaderStatus, isShownOnline, statusLineOf } from './statusLine';

const bot = { name: 'Meera', tags: [{ label: 'Stargazer' }, { label: 'Calm' }] };

// Zero messages left still counts as a challenge and outranks typing. A bot without tags gets no
// line at all, not even for typing or a challenge, yet it can be shown online.
test.each<[HeaderStatus, string | undefined, boolean]>([
  [{ bot }, 'Stargazer', true],
  [{ bot, isTyping: true }, 'typing...', false],
  [{ bot, isTyping: true, messagesLeft: 0 }, 'Stargazer  •  0 msgs left', false],
  [{ bot, showStatus: false }, undefined, false],
  [{ bot, isBotUnavailable: true, headerTag: 'Withdrawn' }, 'Withdrawn', false],
  [{ bot, isBotUnavailable: true }, 'Stargazer', false],
  [{ bot: { name: 'Pip' }, isTyping: true }, undefined, false],
  [{ bot: { name: 'Pip' }, messagesLeft: 3 }, undefined, true],
  [{ bot: { name: '' } }, undefined, false],
])('case %#: %j', (status, text, isOnline) => {
  expect([statusLineOf(status)?.text, isShownOnline(status)]).toEqual([text, isOnline]);
});
