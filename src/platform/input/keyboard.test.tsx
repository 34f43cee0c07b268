/*
 * Checks when a focused text field counts as having a keyboard on screen, with a faked pointer
 * type and real DOM focus. Listeners look at the focus from a timer, so the tests fake the timers
 * and run them by hand, while `isVisible` and `dismiss` act at once.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { keyboard } from './keyboard';

function fieldsOn(pointer: 'coarse' | 'fine') {
  // Matches whichever query names the given pointer, so '(pointer: coarse)' is true for 'coarse'
  // and false for 'fine'.
  jest
    .spyOn(window, 'matchMedia')
    .mockImplementation((query) => ({ matches: query.includes(pointer) }) as MediaQueryList);
  render(
    <>
      <input />
      <textarea />
    </>,
  );
  return screen.getAllByRole('textbox');
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('on a touch screen stays up from field to field, until it is dismissed', async () => {
  const fields = fieldsOn('coarse');
  const told: string[] = [];
  const stops = (['keyboardDidShow', 'keyboardDidHide'] as const).map((event) =>
    keyboard.addListener(event, () => told.push(event)),
  );
  // The timers run after each field, so a listener that took the change of field for a hide and a
  // show would add to `told`.
  for (const field of fields) {
    field.focus();
    jest.runOnlyPendingTimers();
  }
  expect(keyboard.isVisible()).toBe(true);

  await keyboard.dismiss();
  jest.runOnlyPendingTimers();
  expect(told).toEqual(['keyboardDidShow', 'keyboardDidHide']);
  // The listeners sit on the document, which outlives this test.
  for (const stop of stops) stop();
});

it('leaves the focus to somebody who types on a real keyboard', async () => {
  const [field] = fieldsOn('fine');
  field?.focus();
  await keyboard.dismiss();
  expect(keyboard.isVisible()).toBe(false);
  expect(document.activeElement).toBe(field);
});

it('takes whoever uses the tab key at a touch screen for one with a real keyboard, until they touch it', async () => {
  const [first, second] = fieldsOn('coarse');
  fireEvent.keyDown(document.body, { key: 'Tab' });
  first?.focus();
  await keyboard.dismiss();
  expect(document.activeElement).toBe(first);

  // Also clears the note of the tab key, which is kept outside the tests and would otherwise carry
  // over to later ones.
  fireEvent.pointerDown(document.body);
  second?.focus();
  await keyboard.dismiss();
  expect(document.activeElement).toBe(document.body);
});
