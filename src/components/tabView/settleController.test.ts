/*
 * Plays native pager events, choices of the caller and resizes against the settle controller, and
 * compares the ordered log of pager commands and reports. `createTabView` feeds the events in one
 * at a time and, after each, runs `followIndex` if a report has asked for a redraw.
 */
import {
  createNativePagerEvents,
  createSettleController,
  followIndex,
  NO_TARGET,
  reseatPager,
} from './settleController';
import type { PagerScrollState } from './types';

// The backstop is a `setTimeout`, so it must be created under fake timers for `wait` to reach it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A caller, its redraws and its pager, without a view; `log` tells what reached them. */
function createTabView({ index = 0, count = 4, adopts = true } = {}) {
  const log: string[] = [];
  let caller = { index, count };
  let needsRedraw = false;
  const pager = {
    setPage: (page: number) => log.push(`move ${page}`),
    setPageWithoutAnimation: (page: number) => log.push(`jump ${page}`),
  };
  const controller = createSettleController(
    () => ({
      ...caller,
      onIndexChange: (page) => {
        log.push(`change ${page}`);
        if (adopts) caller = { ...caller, index: page };
      },
      onIndexSettled: (page) => log.push(`settled ${page}`),
    }),
    () => {
      // Only a flag is raised here, because `settle` is still running; the redraw waits until the
      // event or timer has returned.
      needsRedraw = true;
    },
  );
  const unmount = controller.mount();
  const native = createNativePagerEvents(index, controller);

  const redraw = () => {
    needsRedraw = false;
    followIndex(controller, caller.index, caller.count, pager);
  };
  const afterwards = () => {
    if (needsRedraw) redraw();
  };
  return {
    controller,
    unmount,
    play(...events: (PagerScrollState | number)[]) {
      for (const event of events) {
        if (typeof event === 'number') native.pageSelected(event);
        else native.scrollStateChanged(event);
        afterwards();
      }
    },
    choose(page: number) {
      caller = { ...caller, index: page };
      redraw();
    },
    resize(nextCount: number) {
      caller = { ...caller, count: nextCount };
      // Reseating comes before following, so a move under way is armed again and jumped to its
      // page before `followIndex` compares targets.
      reseatPager(controller, nextCount, pager);
      redraw();
    },
    wait(ms: number) {
      jest.advanceTimersByTime(ms);
      afterwards();
    },
    takeLog: () => log.splice(0),
  };
}

// Each phone reports the new page at another moment of the swipe.
it.each([
  ['while it settles', ['dragging', 'settling', 1, 'idle']],
  ['before the finger lifts', ['dragging', 1, 'settling', 'idle']],
  ['after it has come to rest', ['dragging', 'settling', 'idle', 1]],
] as const)('adopts a swipe whose page is selected %s', (_, events) => {
  const tabs = createTabView();
  tabs.play(...events);
  const log = tabs.takeLog();
  // In the third order `idle` arrives while page 0 is still selected, so `settled 0` is logged
  // first; only the last two entries are alike in all three.
  expect(log.slice(-2)).toEqual(['change 1', 'settled 1']);
  expect(log.filter((entry) => entry.startsWith('change'))).toHaveLength(1);
});

it('reports a swipe back to its own page as a rest, not as a change', () => {
  const tabs = createTabView({ index: 2 });
  tabs.controller.reportFirst(360);
  // `dragging` forgets the last reported page, so page 2 can be reported again although the first
  // report already named it.
  tabs.play('dragging', 'settling', 'idle');
  expect(tabs.takeLog()).toEqual(['settled 2', 'settled 2']);
});

it('reports the first page once, when the pager has a width', () => {
  const tabs = createTabView({ index: 1 });
  for (const width of [0, 360, 720]) tabs.controller.reportFirst(width);
  tabs.play(1);
  expect(tabs.takeLog()).toEqual(['settled 1']);
});

it('moves the pager to the page that the caller has chosen', () => {
  const tabs = createTabView();
  tabs.choose(2);
  // `settling` cancels the backstop, so even 1000 ms without `idle` report nothing.
  tabs.play('settling', 2);
  tabs.wait(1000);
  expect(tabs.takeLog()).toEqual(['move 2']);
  tabs.play('idle', 2);
  expect(tabs.takeLog()).toEqual(['settled 2']);
});

it('counts a move without any event as done after 400 ms', () => {
  const tabs = createTabView();
  tabs.choose(2);
  tabs.wait(399);
  expect(tabs.takeLog()).toEqual(['move 2']);
  tabs.wait(1);
  expect(tabs.takeLog()).toEqual(['settled 2']);
});

it('lets a finger take over a move', () => {
  const tabs = createTabView();
  tabs.choose(3);
  tabs.play('settling', 'dragging');
  expect(tabs.controller.pendingTargetRef.current).toBe(NO_TARGET);
  tabs.play('settling', 1, 'idle');
  expect(tabs.takeLog()).toEqual(['move 3', 'change 1', 'settled 1']);
});

it('moves back when the caller keeps its page', () => {
  const tabs = createTabView({ adopts: false });
  tabs.play('dragging', 'settling', 1, 'idle');
  expect(tabs.takeLog()).toEqual(['change 1', 'settled 1', 'move 0']);
});

it('jumps to the last page when the others have gone, and settles there', () => {
  const tabs = createTabView({ index: 3 });
  // With two pages left, page 3 clamps to 1. The jump leaves the settled page at 3, so
  // `followIndex` still sees a difference, arms page 1 and moves; without events the backstop then
  // reports it.
  tabs.resize(2);
  tabs.wait(400);
  expect(tabs.takeLog()).toEqual(['jump 1', 'move 1', 'change 1', 'settled 1']);
});

it('goes on to its target after a change of layout', () => {
  const tabs = createTabView();
  tabs.choose(2);
  tabs.wait(300);
  // The resize at 300 ms starts a fresh 400 ms, so the report is due at 700 ms. No second `move 2`
  // follows, as page 2 is already the pending target.
  tabs.resize(4);
  tabs.wait(399);
  expect(tabs.takeLog()).toEqual(['move 2', 'jump 2']);
  tabs.wait(1);
  expect(tabs.takeLog()).toEqual(['settled 2']);
});

it('tells nobody anything once its view has gone', () => {
  const tabs = createTabView();
  tabs.choose(2);
  tabs.unmount();
  tabs.wait(400);
  tabs.play('idle');
  expect(tabs.takeLog()).toEqual(['move 2']);
});
