/*
 * Checks the wheel picker in its browser form, through the roles that a screen reader sees, and
 * the row counter for mouse wheels by itself. Fake timers replace the waiting and a stub of
 * scrollTo replaces the scrolling, so each test decides when the wheel moves and when it has stood
 * still long enough to rest.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { createTravelCounter } from './turnableWheel';
import { WheelPicker, type WheelPickerHandle } from './WheelPicker';

const ROW = 50;
const AGES = ['16', '17', '18', '19', '20', '21', '22', '23'];

const onValueChange = jest.fn();
const picker = createRef<WheelPickerHandle>();
const wheel = () => screen.getByRole('listbox');
const selected = () => screen.queryByRole('option', { selected: true })?.textContent ?? null;
/**
 * Marks the wheel as held, so that the scrolls that follow count as the user's turn.
 */
const hold = () => wheel().dispatchEvent(new Event('touchstart'));
/**
 * Outlasts the 120 ms without movement after which the wheel rests.
 */
const stand = () => act(() => jest.advanceTimersByTime(200));

beforeEach(() => {
  jest.useFakeTimers();
  onValueChange.mockClear();
  // A browser without layout: every scroll arrives at once.
  Element.prototype.scrollTo = function scrollTo(this: Element, options?: unknown) {
    this.scrollTop = (options as ScrollToOptions).top ?? 0;
    fireEvent.scroll(this);
  } as Element['scrollTo'];
});

afterEach(() => {
  jest.useRealTimers();
});

const show = (selectedIndex: number) => (
  <WheelPicker
    ref={picker}
    dataSource={AGES}
    selectedIndex={selectedIndex}
    itemHeight={ROW}
    onValueChange={onValueChange}
  />
);

test('a turn is reported once, where it ends', () => {
  render(show(2));
  expect([selected(), wheel().scrollTop]).toEqual(['18', 2 * ROW]);

  hold();
  for (const offset of [110, 160, 240]) {
    wheel().scrollTop = offset;
    fireEvent.scroll(wheel());
  }
  // While the finger holds the wheel, even this pause is no rest. Offset 240 is 4.8 rows of 50 and
  // rounds to row 5, the text 21.
  stand();
  expect(selected()).toBe('21');
  expect(picker.current?.turningIndex()).toBe(5);
  expect(onValueChange).not.toHaveBeenCalled();

  // The listener reads touches.length to see whether another finger remains, so the plain event
  // needs an empty list.
  wheel().dispatchEvent(Object.assign(new Event('touchend'), { touches: [] }));
  stand();
  // The first wait finds the wheel 10 short of row 5 and sends it to 250; that movement starts a
  // new pause, which this second wait completes.
  stand();
  expect(wheel().scrollTop).toBe(5 * ROW);
  expect(onValueChange.mock.calls).toEqual([['21', 5]]);
  expect(picker.current?.turningIndex()).toBeNull();
});

test('keys turn it too, and stop at the ends', () => {
  render(show(2));
  // Each key goes on from the target of the one before: from 2 to 3, to 4 and back to 3, with a
  // single report.
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowUp']) fireEvent.keyDown(wheel(), { key });
  stand();
  expect(onValueChange.mock.calls).toEqual([['19', 3]]);
  for (const key of ['End', 'PageDown']) fireEvent.keyDown(wheel(), { key });
  stand();
  expect(onValueChange).toHaveBeenLastCalledWith('23', 7);
});

test("the owner's moves are not reported, and wait for the finger", () => {
  const { rerender } = render(show(2));
  act(() => picker.current?.scrollToIndex(4));
  stand();
  expect(selected()).toBe('20');
  rerender(show(0));
  stand();
  expect(selected()).toBe('16');
  expect(onValueChange).not.toHaveBeenCalled();

  hold();
  wheel().scrollTop = 3 * ROW;
  fireEvent.scroll(wheel());
  rerender(show(7));
  expect(selected()).toBe('19');
});

test('a value outside the rows leaves none highlighted', () => {
  render(show(40));
  stand();
  expect(selected()).toBeNull();
});

test('a notch of the mouse wheel is one row, a stream as many as it passes', () => {
  const count = createTravelCounter();
  expect([count(120, 0), count(120, 300), count(-4, 600)]).toEqual([1, 1, -1]);
  expect([count(53, 900), count(53, 950), count(53, 1000)]).toEqual([1, 1, 1]);
  // The first event gives one row at once; the other eleven travel 110, which is two rows of 40
  // with 30 left over.
  const stream = Array.from({ length: 12 }, (_, index) => count(10, 2000 + index * 16));
  expect(stream.reduce((sum, rows) => sum + rows)).toBe(3);
});
