/*
 * Checks how dialogs share the back request, the Escape key and the focus when several are open,
 * and how system alerts queue. Most tests render small cards and switch their visible flags with
 * rerender, so that opening, closing and reopening happen in a chosen order. Time moves only when
 * a test advances it, which lets a dialog be examined halfway through its closing.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { onBackPress, pressBack } from '@/platform/input/backPress.web';
import { Dialog } from './Dialog';
import { fade } from './dialogMotion';
import { SystemAlertHost } from './SystemAlertHost';

beforeAll(() => jest.useFakeTimers());

/**
 * The async form lets promise callbacks run between timers, and act applies the state changes they
 * cause. A second is long enough here for a closing to end.
 */
const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
const pressBackSlowly = () => {
  jest.advanceTimersByTime(500);
  pressBack();
};
/**
 * A browser marks the key events of a held key with repeat.
 */
const pressEscape = (repeat = false) => fireEvent.keyDown(document.body, { key: 'Escape', repeat });
const button = (name: string) => <button type="button">{name}</button>;

/**
 * A dialog that is open by default and has a button inside, so there is something to focus. The
 * props can override its visibility and motion.
 */
function Card({ label, ...props }: { label: string } & Partial<ComponentProps<typeof Dialog>>) {
  return (
    <Dialog visible label={label} motion={fade()} {...props}>
      {props.children ?? button(`In ${label}`)}
    </Dialog>
  );
}

describe.each([
  ['back', pressBackSlowly],
  ['Escape', pressEscape],
])('%s', (_name, press) => {
  test('reaches the topmost layer alone, even one that swallows it', () => {
    const [closeSheet, screenBack] = [jest.fn(), jest.fn(() => true)];
    // The question stands before the sheet in the tree but opens after it, so the order of opening
    // has to decide which is on top. It has no onClose and must still keep the press from the
    // sheet.
    const layers = (isAsking: boolean) => (
      <>
        <Card label="question" visible={isAsking} />
        <Card label="sheet" onClose={closeSheet} />
      </>
    );
    const { rerender } = render(layers(false));
    rerender(layers(true));
    // Registered last, yet it must not be called while a dialog is open.
    const stopListening = onBackPress(screenBack);
    press();
    expect(closeSheet).not.toHaveBeenCalled();
    rerender(layers(false));
    press();
    stopListening();
    expect(closeSheet).toHaveBeenCalledTimes(1);
    expect(screenBack).not.toHaveBeenCalled();
  });

  // Three separate renders let the window unmount alone. The inline sheet opens after it but lies
  // beneath, so the first press closes the window and the second the sheet. The covered card
  // mounts last and is never reached.
  test('passes over a later layer that lies under the window, and one on a covered screen', () => {
    const closed: string[] = [];
    const card = (label: string, inline: boolean) => (
      <Card label={label} inline={inline} onClose={() => closed.push(label)} />
    );
    // A navigation object reduced to two methods, which reports its screen as not focused.
    const covered = { isFocused: () => false, addListener: () => () => {} } as never;
    const window = render(card('window', false));
    render(card('sheet', true));
    render(<NavigationContext value={covered}>{card('covered', true)}</NavigationContext>);
    expect(document.activeElement).toBe(screen.getByLabelText('window'));
    press();
    window.unmount();
    press();
    expect(closed).toEqual(['window', 'sheet']);
  });
});

test('a held Escape key closes no more layers', () => {
  const onClose = jest.fn();
  render(<Card label="card" onClose={onClose} />);
  pressEscape(true);
  expect(onClose).not.toHaveBeenCalled();
});

test('the end of a closing is reported once, and not when it was taken back', async () => {
  const onClosed = jest.fn();
  const card = (visible: boolean) => <Card label="card" visible={visible} onClosed={onClosed} />;
  const { rerender } = render(card(false));
  // Opens, closes and reopens with no time in between, so the first closing is taken back before
  // it can end and must not be reported.
  for (const visible of [true, false, true]) rerender(card(visible));
  await settle();
  rerender(card(false));
  // While it closes the dialog is still in the document, but inert keeps focus and clicks out of
  // it.
  expect(screen.getByLabelText('card').inert).toBe(true);
  expect(onClosed).not.toHaveBeenCalled();
  await settle();
  expect(screen.queryByLabelText('card')).toBeNull();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

// biome-ignore lint/a11y/noAutofocus: what a search field in a dialog does
const selfFocusing = <input autoFocus />;

// Each step lists the open dialogs by letter, and the last letter names the one that must hold the
// focus; an empty step means the opener. In the second case b took the focus from a, which is gone
// when b closes, so the focus has to go back past it to the opener.
test.each<[string, string[], ReactNode]>([
  ['one above the other', ['a', 'ab', 'a', ''], undefined],
  ['the lower one leaving first', ['a', 'ab', 'b', ''], undefined],
  ['one in place of the other', ['a', 'b', ''], undefined],
  ['one with a field in place of the other', ['a', 'b', ''], selfFocusing],
])('two dialogs hand the focus over and give it back: %s', (_name, steps, content) => {
  const app = (open: string) => (
    <>
      {button('Opener')}
      <Card label="a" visible={open.includes('a')} />
      <Card label="b" visible={open.includes('b')}>
        {content}
      </Card>
    </>
  );
  const { rerender } = render(app(''));
  screen.getByText('Opener').focus();
  for (const open of steps) {
    rerender(app(open));
    const holder = open ? screen.getByLabelText(open.slice(-1)) : screen.getByText('Opener');
    expect(holder.contains(document.activeElement)).toBe(true);
  }
});

test('a dialog that comes back while it closes gets the focus back from the next one', () => {
  const app = (open: string) => (
    <>
      <Card label="a" visible={open.includes('a')}>
        {button('Inside')}
      </Card>
      <Card label="b" visible={open.includes('b')} />
    </>
  );
  const { rerender } = render(app('a'));
  // No time passes between the two steps, so the dialog returns before its closing has ended.
  for (const open of ['', 'a']) rerender(app(open));
  const inside = screen.getByText('Inside');
  inside.focus();
  for (const open of ['ab', 'a']) rerender(app(open));
  // The focus goes back to the very button that had it, not merely to the dialog around it.
  expect(document.activeElement).toBe(inside);
});

test.each([
  ['asked for', 'the chosen option'],
  ['unasked', 'the dialog itself, where no key chooses'],
])('one with options that comes %s begins at %s', (how) => {
  // The chosen option is the second one, so a dialog that simply focused its first option would
  // fail.
  const option = (name: string, isChosen: boolean) => (
    <View role="radio" aria-checked={isChosen} aria-label={name} tabIndex={0} />
  );
  render(
    <Card label="card" isUnasked={how === 'unasked'}>
      {option('first', false)}
      {option('chosen', true)}
    </Card>,
  );
  const start = how === 'unasked' ? 'card' : 'chosen';
  expect(document.activeElement).toBe(screen.getByLabelText(start));
});

test('alerts show one after the other; back cancels, but chooses no action', async () => {
  const [cancel, restart] = [jest.fn(), jest.fn()];
  render(<SystemAlertHost />);
  // All three are requested at once, but only the first may show until it has closed.
  act(() => {
    showSystemAlert('First', 'Sure?', [
      { text: 'Yes' },
      { text: 'No', style: 'cancel', onPress: cancel },
    ]);
    showSystemAlert('Second', 'Now?', [{ text: 'Restart', onPress: restart }, { text: 'Quit' }]);
    showSystemAlert('Third');
  });
  expect(screen.queryByText('Second')).toBeNull();
  pressEscape();
  await settle();
  expect(cancel).toHaveBeenCalledTimes(1);
  // The second alert has no cancel action, so Escape leaves it open, and Restart can still be
  // clicked afterwards.
  pressEscape();
  await settle();
  fireEvent.click(screen.getByText('Restart'));
  await settle();
  expect(restart).toHaveBeenCalledTimes(1);
  // An alert without buttons of its own gets a single OK.
  fireEvent.click(screen.getByText('OK'));
  await settle();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
