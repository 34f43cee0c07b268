/*
 * Checks the exit transition by playing lists of events through stepExit and comparing the stages
 * they lead to. A second test checks which message row the host is told to expect.
 */
import { rowsFrom } from '@/testing/chatRows';
import {
  describeExit,
  type ExitEvent,
  type ExitStart,
  type ExitState,
  getInlineExitNativeState,
  NO_EXIT,
  stepExit,
} from './transition';

/**
 * The height from which the removed room is counted: a layout of 120 makes a dismissal scroll to
 * 180.
 */
const SHOWN: ExitState = { ...NO_EXIT, liveHeight: 300 };
const begin = (start: Partial<ExitStart> = {}): ExitEvent => ({
  type: 'begin',
  selection: false,
  partial: false,
  preserveOffset: 0,
  newestId: undefined,
  ...start,
});
const pick = (preserveOffset = 0) => begin({ selection: true, preserveOffset });
const layout = (height: number): ExitEvent => ({ type: 'layout', height });
/**
 * Token 1 names the first exit begun from SHOWN; a later start needs 2, and a report with the old
 * token is ignored.
 */
const ready = (offset = 0, token = '1'): ExitEvent => ({
  type: 'report',
  phase: 'ready',
  offset,
  token,
});
const settled = (token = '1'): ExitEvent => ({
  type: 'report',
  phase: 'settled',
  offset: 0,
  token,
});
const faded: ExitEvent = { type: 'finishVisual' };
const cancel: ExitEvent = { type: 'cancel' };

/**
 * Cleanup is looked at first, since a transition in cleanup is still present and would otherwise
 * read as waiting or running.
 */
function stageOf({ transition }: ExitState): string {
  if (!transition) return 'over';
  if (transition.cleanup) return 'cleanup';
  return describeExit(transition).deferVisual ? 'waits' : 'runs';
}

/**
 * Each event steps from the state the last one left. A step that asks for a scroll is written as
 * its target, which hides the stage of that step.
 */
function play(events: ExitEvent[]): string {
  let state = SHOWN;
  const steps = events.map((event) => {
    const step = stepExit(state, event);
    state = step.state;
    return step.scrollTo === undefined ? stageOf(state) : `to ${step.scrollTo}`;
  });
  return steps.join(', ');
}

// Cleanup after a pick takes both the end of the fade and a settled report, in either order; a
// further report of any phase then ends it. With 300 of room, a first report of 350 leads to 350
// and a later 999 changes nothing, whereas a first report of 200 leads to 300.
test.each<[string, ExitEvent[], string]>([
  ['a pick', [pick(), ready(), faded, settled(), settled()], 'waits, to 300, runs, cleanup, over'],
  ['rest before the fade ends', [pick(), settled(), faded, ready()], 'waits, runs, cleanup, over'],
  ['a reader further up', [pick(120), ready(350), ready(999)], 'waits, waits, to 350'],
  ['a reader within the room', [pick(150), ready(200)], 'waits, to 300'],
  ['a dismissal under a guide', [begin(), layout(120), ready()], 'waits, waits, to 180'],
  [
    'a second start',
    [begin(), begin({ partial: true }), begin(), ready()],
    'waits, waits, waits, to 0',
  ],
  [
    'a pick in an exit',
    [begin(), layout(0), pick(), ready(), ready(0, '2')],
    'waits, waits, waits, waits, to 300',
  ],
  [
    'a shrink, which has no fade to wait for',
    [begin({ partial: true }), layout(200), faded, ready(), settled(), settled()],
    'runs, runs, runs, to 100, cleanup, over',
  ],
  ['cards that return', [pick(), cancel, layout(300), ready()], 'waits, runs, cleanup, over'],
  [
    'fewer that return',
    [pick(), cancel, layout(100), ready(), settled()],
    'waits, runs, runs, to 200, cleanup',
  ],
  ['a shrink called off in a full exit', [pick(), { type: 'cancelPartial' }], 'waits, waits'],
  [
    'a drag',
    [pick(), ready(), { type: 'drag' }, faded, ready()],
    'waits, to 300, cleanup, cleanup, over',
  ],
  [
    'late reports',
    [ready(), pick(), { type: 'end' }, settled(), faded],
    'over, waits, over, over, over',
  ],
])('%s', (_name, events, steps) => {
  expect(play(events)).toBe(steps);
});

test('the expected row is a user row that came after the pick', () => {
  // Rows run from newest to oldest. For index 0 nothing is newer and for index 1 only a bot row
  // is, so neither yields an id; for index 2 the user row at 1 is newer.
  const rows = rowsFrom('bot user bot user');
  const expectedSince = (index: number) => {
    const { state } = stepExit(SHOWN, begin({ selection: true, newestId: rows[index]?.id }));
    return getInlineExitNativeState(state, rows).expectedMessageNativeId;
  };
  expect([0, 1, 2].map(expectedSince)).toEqual([
    undefined,
    undefined,
    `chat-message-${rows[1]?.id}`,
  ]);
});
