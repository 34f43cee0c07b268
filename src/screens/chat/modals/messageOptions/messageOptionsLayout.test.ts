/*
 * Checks the layout arithmetic on plain numbers, without rendering or screen scaling.
 */
import { getFocusEntryOffset, getMessageOptionsLayout } from './messageOptionsLayout';

const PHONE = {
  windowWidth: 400,
  windowHeight: 800,
  insets: { top: 40, bottom: 36 },
  sourceWidth: 200,
  optionCount: 3,
  metrics: {
    horizontalMargin: 20,
    verticalMargin: 12,
    previewMenuGap: 12,
    optionRowHeight: 44,
    menuPadding: 0,
    separatorHeight: 1,
    previewVerticalPadding: 8,
    previewLineHeight: 24,
    minimumPreviewWidth: 48,
    preferredMenuWidth: 152,
  },
};

// Unchanged, the phone has 700 usable and a menu of 3 * 44 + 2 = 134, so the cap of 0.6 * 700 =
// 420 sets the preview. At a height of 300 the remainder, 200 - 134 - 12 = 54, is below the cap
// and sets it instead.
test.each([
  [{}, { menuHeight: 134, previewMaxHeight: 420, previewLineCount: 16, previewWidth: 200 }],
  [{ windowHeight: 300 }, { previewMaxHeight: 54, previewLineCount: 1 }],
  [{ windowHeight: 50 }, { usableHeight: 0, previewMaxHeight: 0, previewLineCount: 1 }],
  [{ sourceWidth: 10 }, { previewWidth: 48 }],
  [{ sourceWidth: 900 }, { previewWidth: 360 }],
  [{ windowWidth: 70 }, { previewWidth: 30, menuWidth: 30 }],
])('the layout with %j', (change, expected) => {
  expect(getMessageOptionsLayout({ ...PHONE, ...change })).toMatchObject(expected);
});

// The second bubble has its centre at 100, 780: x gives -100 * 0.12 = -12, while y gives 45.6 and
// is cut to 36.
test('the content enters from the side of its bubble, and never from far', () => {
  const offsetOf = (x: number, y: number) =>
    getFocusEntryOffset({ x, y, width: 100, height: 40 }, 400, 800, 36);
  expect(offsetOf(150, 380)).toEqual({ x: 0, y: 0 });
  expect(offsetOf(50, 760)).toEqual({ x: -12, y: 36 });
});
