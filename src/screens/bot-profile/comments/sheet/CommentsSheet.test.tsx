/*
 * Drives the whole sheet through its visible controls and checks which callbacks fire, in which
 * order and with what text. Each callback writes one line into a shared list, so a test compares
 * plain strings. Timers are faked, because clearing after a send and bringing back unposted texts
 * both wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { CommentView } from '../commentView';
import { createUnpostedTexts } from '../engine/unpostedTexts';
import { CommentsSheet } from './CommentsSheet';

type Props = ComponentProps<typeof CommentsSheet>;

/**
 * Builds a complete comment whose text follows from its id, so "a" reads "Text a" and its buttons
 * can be found by "Priya: Text a".
 */
const comment = (id: string, fields: Partial<CommentView> = {}): CommentView => ({
  id,
  name: 'Priya',
  createdOn: '',
  body: `Text ${id}`,
  likes: 0,
  liked: false,
  avatar: '',
  isOwner: false,
  canReport: true,
  isVerified: false,
  ...fields,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Renders the sheet with one comment and recording callbacks. The returned change renders it again
 * with the first props plus the changed ones; changes do not add up from call to call.
 */
function openSheet(first: Partial<Props> = {}) {
  const calls: string[] = [];
  // A call such as onAddReply('a', 'First') is noted as "reply a First".
  const noting =
    (name: string) =>
    (...values: string[]) =>
      void calls.push([name, ...values].join(' '));
  const props: Props = {
    comments: [comment('a')],
    repliesLoadingIds: new Set(),
    unposted: createUnpostedTexts('pip'),
    onClose: noting('close'),
    onAddComment: noting('comment'),
    onAddReply: noting('reply'),
    onLoadReplies: noting('load'),
    onToggleLike: noting('like'),
    onToggleReplyLike: noting('like'),
    onOpenAuthorProfile: noting('author'),
    ...first,
  };
  const sheet = (changed: Partial<Props> = {}) => (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <CommentsSheet {...props} {...changed} />
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(sheet());
  return { calls, change: (changed: Partial<Props>) => rerender(sheet(changed)) };
}

/**
 * Looked up anew at each use, so it does not hold on to an element that has been replaced.
 */
const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('blanks are never sent, and two presses in a row send once', () => {
  const { calls } = openSheet();
  type('  \n');
  press('Send comment');
  type(' Hello ');
  // Both presses share one act, so the second comes before React has drawn the emptied field. Only
  // the composer's ref can stop it.
  act(() => {
    press('Send comment');
    press('Send comment');
  });
  expect([calls, field().value]).toEqual([['comment Hello'], '']);
});

test('a cancelled reply keeps its text, which then goes out as a comment', () => {
  const { calls } = openSheet();
  press('Reply to Priya: Text a');
  type('Hello');
  press('Cancel reply');
  press('Send comment');
  expect(calls).toEqual(['comment Hello']);
});

test('a reply opens its comment, which stays open when the server gives it its id', () => {
  // The replies come along from the start, so "Text r" shows as soon as the comment is open.
  const mine = { clientKey: 'temp', replies: [comment('r')] };
  const { calls, change } = openSheet({ comments: [comment('temp', mine)] });
  press('Reply to Priya: Text temp');
  type('Hello');
  press('Send comment');
  expect(calls).toEqual(['load temp', 'reply temp Hello']);

  // The id changes from "temp" to "7" while clientKey stays, and the opened state has to survive
  // that.
  change({ comments: [comment('7', mine)] });
  expect(screen.queryByText('Text r')).not.toBeNull();
  press('Hide Replies to Priya: Text 7');
  expect(screen.queryByText('Text r')).toBeNull();
});

test('what could not be posted comes back one by one, each when nothing else is written', () => {
  const unposted = createUnpostedTexts('pip');
  const { calls } = openSheet({ unposted });
  // 200 ms outlasts both the composer's late clearing (16 ms) and the wait before a text returns
  // (100 ms).
  const pass = () => act(() => jest.advanceTimersByTime(200));
  type('Another');
  // Two texts wait, but "Another" is still in the field, so neither may replace it.
  act(() => unposted.setState([{ text: 'First', parentId: 'a' }, { text: 'Second' }], true));
  pass();
  expect(field().value).toBe('Another');
  for (const _text of ['Another', 'First', 'Second']) {
    press('Send comment');
    pass();
  }
  // "First" returns as a reply to "a", which opens that comment and loads its replies. "Second"
  // has no parent and can return only once the reply target is gone.
  expect(calls).toEqual(['comment Another', 'load a', 'reply a First', 'comment Second']);
  expect([field().value, unposted.getState()]).toEqual(['', []]);
});

// The token present at the mount (2) is taken as already seen; the change to 3 moves the focus.
test('only a request for the focus that comes after the mount is followed', () => {
  const { change } = openSheet({ autoFocusToken: 2 });
  expect(document.activeElement).not.toBe(field());
  change({ autoFocusToken: 3 });
  expect(document.activeElement).toBe(field());
});
