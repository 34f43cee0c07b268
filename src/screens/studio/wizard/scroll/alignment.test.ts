/*
 * Checks the scroll arithmetic as plain functions, then the timing of FieldAligner against a fake
 * form. The fake answers each plan request at once and logs calls with the mocked clock, which
 * starts at 0, so a log entry reads as milliseconds since the focus.
 */
import { FieldAligner } from './FieldAligner';
import { planAlignToTop, planRevealBlock, type ScrollPlan } from './scrollPlans';

const FORM = {
  viewportY: 100,
  viewportHeight: 700,
  keyboardInset: 300,
  contentHeight: 900,
  blockY: 500,
  blockHeight: 120,
  pad: 8,
  stickyOpenOffset: 24,
  scrollOffset: 0,
};

// On the unchanged form the top plan is 0 + 500 - 100 - 8 = 392. To reveal, the block's bottom at
// 628 must rise to 524, hence 104. With 700 of content, 392 + 700 - 300 - 700 leaves 92 missing.
test.each([
  [{}, [392, 0], [104, 0]],
  [{ contentHeight: 700 }, [392, 92], [104, 0]],
  [{ scrollOffset: 200, blockY: 50 }, [142, 0], [142, 0]],
  [{ blockY: 104 }, [0, 0], [0, 0]],
  [{ blockY: 200 }, [92, 0], [0, 0]],
])('with %j offset and shortfall are %j to the top and %j to reveal', (change, top, reveal) => {
  const plans = [planAlignToTop, planRevealBlock].map((plan) => plan({ ...FORM, ...change }));
  expect(plans.map(({ offset, shortfall }) => [offset, shortfall])).toEqual([top, reveal]);
});

describe('a focused field', () => {
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());

  function focus(plan: Partial<ScrollPlan>, { isKeyboardUp = true } = {}) {
    const form = { log: [] as string[], drags: 0 };
    const note = (what: string) => form.log.push(`${Date.now()} ${what}`);
    const aligner = new FieldAligner({
      controls: {
        dragSeq: () => form.drags,
        ensureVisible: () => {},
        // The fake form does not move, so a recheck gets the same delta and scrolls again.
        planAlignToTop: (_request, onPlan) =>
          onPlan({ offset: 90, delta: 90, shortfall: 0, ...plan }),
        scrollToOffset: (y) => note(`scroll ${y}`),
      },
      keyboard: { isVisible: () => isKeyboardUp, height: () => 300 },
      pad: 8,
      mode: 'top',
      growSpacer: (shortfall) => note(`grow ${shortfall}`),
      removeSpacer: () => note('shrink'),
    });
    const blockRef = { current: null };
    aligner.arm(blockRef);
    return { aligner, blockRef, form };
  }

  // The plan still reports 40 missing at 320 ms, yet growing belongs to the first pass, so the
  // rechecks scroll instead.
  test('grows a short form once, is checked twice more, and lets go with the keyboard', () => {
    const { aligner, form } = focus({ shortfall: 40 });
    aligner.keyboardSettled(300);
    jest.advanceTimersByTime(2000);
    aligner.keyboardSettled(0);
    expect(form.log).toEqual(['0 grow 40', '320 scroll 90', '640 scroll 90', '2000 shrink']);
  });

  // No settling is reported here, so the fallback wait of 350 ms starts the first pass, and two
  // rechecks follow 320 ms apart.
  test.each([
    [true, ['350 scroll 90', '670 scroll 90', '990 scroll 90']],
    [false, []],
  ])(
    'does not wait for ever for a keyboard, and stays without one (up: %s)',
    (isKeyboardUp, log) => {
      const { form } = focus({}, { isKeyboardUp });
      jest.runAllTimers();
      expect(form.log).toEqual(log);
    },
  );

  // A delta of -1 lies within the tolerance of one pixel.
  test('stays where it is when it is in place, dragged or left', () => {
    const [inPlace, dragged, left] = [focus({ delta: -1 }), focus({}), focus({})];
    dragged.form.drags += 1;
    left.aligner.blur(left.blockRef);
    jest.runAllTimers();
    expect([inPlace, dragged, left].flatMap(({ form }) => form.log)).toEqual([]);
  });
});
