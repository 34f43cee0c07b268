/*
 * Plays wheel, key, mouse and finger gestures in jsdom and checks the scroll phases, row drags and
 * pull refreshes that follow. jsdom lays nothing out, so the tests set offsets and sizes by hand
 * before they fire events. The fake clock then runs what waits for the scrolling to settle.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { FlatList, TextInput, View } from 'react-native';
import { ownsSidewaysDrag } from './ownsSidewaysDrag';
import { PullToRefresh } from './PullToRefresh';
import { renderScroller } from './renderScroller';
import { Scroller } from './Scroller';
import { watchScrollPhases } from './watchScrollPhases';

beforeEach(() => {
  jest.useFakeTimers();
  // jsdom has neither.
  Object.assign(Element.prototype, { setPointerCapture() {}, scroll() {} });
});
afterEach(() => jest.useRealTimers());

const view = (id: string) => screen.getByTestId(id);
const scrollTo = (element: Element, scrollTop: number) =>
  fireEvent.scroll(element, { target: { scrollTop } });
const wait = () => act(() => jest.advanceTimersByTime(500));

function dragMouse(from: Element, clientX: number, clientY: number) {
  const send = (type: string, place = {}) => {
    // The press lies at 0, 0, so the later coordinates are the travel itself. Moves must bubble,
    // as `followMouse` listens on the window, and `takePress` refuses any pointer type but
    // 'mouse'.
    const event = new MouseEvent(type, { bubbles: true, ...place });
    fireEvent(from, Object.assign(event, { pointerType: 'mouse' }));
  };
  send('pointerdown');
  send('pointermove', { clientX, clientY });
  send('pointerup', { clientX, clientY });
}

function dragFinger(from: Element, clientX: number, clientY: number) {
  // `touches` stays empty because `watchPull` ignores a start with more than one.
  const moved = { changedTouches: [{ identifier: 1, clientX, clientY }], touches: [] };
  fireEvent.touchStart(from, {
    ...moved,
    changedTouches: [{ identifier: 1, clientX: 0, clientY: 0 }],
  });
  fireEvent.touchMove(from, moved);
  fireEvent.touchEnd(from, moved);
}

it("tells a list's drag before its first move, and takes no typing for a drag", () => {
  const told: string[] = [];
  render(
    <FlatList
      testID="list"
      data={[1]}
      renderItem={() => <TextInput testID="field" />}
      renderScrollComponent={renderScroller}
      onScroll={() => told.push('scroll')}
      onScrollBeginDrag={({ nativeEvent }) => told.push(`drag ${nativeEvent.contentOffset.y}`)}
      onScrollEndDrag={({ nativeEvent }) => told.push(`lift ${nativeEvent.contentOffset.y}`)}
    />,
  );
  fireEvent.keyDown(view('field'), { key: ' ' });
  scrollTo(view('list'), 40);
  wait();
  // `splice` empties the log for the second half, and the set leaves open how many scroll events
  // come.
  expect(new Set(told.splice(0))).toEqual(new Set(['scroll']));

  fireEvent.keyDown(view('list'), { key: 'PageDown' });
  scrollTo(view('list'), 500);
  wait();
  expect([told[0], told[1], told.at(-1)]).toEqual(['drag 40', 'scroll', 'lift 500']);
});

it('counts the offset of a reversed box from its bottom, and is silent once stopped', () => {
  const box = document.createElement('div');
  const onScrollEndDrag = jest.fn();
  const stop = watchScrollPhases(box, () => ({ onScrollEndDrag }), { inverted: true });
  fireEvent.wheel(box, { deltaY: -120 });
  scrollTo(box, -120);
  wait();
  // This second gesture is stopped before it settles, so no 240 may follow the 120.
  fireEvent.wheel(box, { deltaY: -120 });
  scrollTo(box, -240);
  stop();
  wait();
  expect(onScrollEndDrag.mock.calls.map(([event]) => event.nativeEvent.contentOffset.y)).toEqual([
    120,
  ]);
});

it.each([
  ['card', { inner: 50, outer: 0 }],
  ['gap', { inner: 0, outer: 50 }],
  ['carousel', { inner: 0, outer: 0 }],
])('a mouse drag on the %s moves only what is innermost', (id, expected) => {
  render(
    <Scroller horizontal testID="outer">
      <Scroller horizontal testID="inner">
        <View testID="card" />
      </Scroller>
      <View testID="gap" />
      <View testID="carousel" {...ownsSidewaysDrag} />
    </Scroller>,
  );
  // With every size 0 there would be nothing to scroll, and `makeRowDraggable` would refuse the
  // press.
  for (const row of ['inner', 'outer'])
    Object.defineProperty(view(row), 'scrollWidth', { value: 900 });
  // Dragging by -50 sets the offset to 0 - (-50) = 50, and the stubbed `scroll` leaves it there.
  // The inner row takes the card's press first, so the outer one refuses it.
  dragMouse(view(id), -50, 0);
  expect({ inner: view('inner').scrollLeft, outer: view('outer').scrollLeft }).toEqual(expected);
});

describe.each([
  ['mouse', dragMouse],
  ['finger', dragFinger],
])('a pull by %s', (_, drag) => {
  // A full pull is 120: 130 passes it, while 100 reaches only 0.83. During a refresh `watchPull`
  // isn't attached at all.
  it.each([
    ['far enough', { dx: 0, dy: 130, offset: 0, refreshing: false }, 1],
    ['too short', { dx: 0, dy: 100, offset: 0, refreshing: false }, 0],
    ['mostly sideways', { dx: 200, dy: 130, offset: 0, refreshing: false }, 0],
    ['below the top', { dx: 0, dy: 130, offset: 20, refreshing: false }, 0],
    ['during a refresh', { dx: 0, dy: 130, offset: 0, refreshing: true }, 0],
  ])('%s', (_name, { dx, dy, offset, refreshing }, calls) => {
    const onRefresh = jest.fn();
    render(
      <Scroller testID="list" refreshControl={<PullToRefresh {...{ refreshing, onRefresh }} />}>
        <View testID="row" />
      </Scroller>,
    );
    // Set before the drag, as the press itself checks that the list is at its top.
    view('list').scrollTop = offset;
    drag(view('row'), dx, dy);
    expect(onRefresh).toHaveBeenCalledTimes(calls);
    expect(screen.queryByRole('progressbar') !== null).toBe(refreshing);
  });
});
