import { headerMetrics } from './headerMetrics';

jest.mock('@/platform/display/scaling', () => {
  const same = (size: number) => size;
  return { S: same, V: same, M: same };
});

test.each([
  { topInset: 0, contentTop: 0, rowHeight: 72, cardHeight: 72, rowSlack: 18.5, rowBottom: 53.5 },
  { topInset: 24, contentTop: 24, rowHeight: 48, cardHeight: 72, rowSlack: 6.5, rowBottom: 65.5 },
  { topInset: 48, contentTop: 36, rowHeight: 35, cardHeight: 83, rowSlack: 6, rowBottom: 77 },
])('inset $topInset', (expected) => {
  expect(headerMetrics(expected.topInset)).toEqual({ ...expected, rowMinHeight: 35 });
});
