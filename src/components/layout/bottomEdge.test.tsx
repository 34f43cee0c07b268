/*
 * Checks the store of the bottom edge through its hooks: mounted `Standing` components register
 * heights, and the rendered hooks must follow as these come, change and go. The store lives at
 * module level, so whatever a test leaves in it would reach the next one.
 */
import { act, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { InWindowContext } from '@/components/dialogs/useLayer';
import { S } from '@/platform/display/scaling';
import { setRibbonTop, useMessagePlace, useRibbonRoom, useStandsAtBottom } from './bottomEdge';

const PHONE = { top: 40, right: 0, bottom: 20, left: 0 };
const GAP = S(8);

const OnPhone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={PHONE}>{children}</SafeAreaInsetsContext>
);

function Standing({ top, kind }: { top: number; kind?: 'bar' | 'toast' }) {
  useStandsAtBottom(top, kind);
  return null;
}

test('messages stand above every bar, and the one over dialogs above the other', () => {
  const { result } = renderHook(() => [useMessagePlace(40), useMessagePlace(96, true)], {
    wrapper: OnPhone,
  });
  expect(result.current).toEqual([40, 96]);

  const { rerender, unmount } = render(
    <>
      <Standing top={70} />
      <Standing top={110} />
      <Standing top={0} />
    </>,
  );
  // The highest one counts: 110 on the inset of 20 gives 130, plus the gap. The one at 0 registers
  // nothing.
  expect(result.current).toEqual([130 + GAP, 130 + GAP]);
  rerender(
    <>
      <Standing top={70} />
      <Standing top={150} kind="toast" />
      <InWindowContext value={true}>
        <Standing top={200} />
      </InWindowContext>
    </>,
  );
  // The toast at 150 and the bar at 200 in a window count for the second message alone: 20 + 200
  // there, 20 + 70 for the first.
  expect(result.current).toEqual([90 + GAP, 220 + GAP]);
  unmount();
  expect(result.current).toEqual([40, 96]);
});

test('the ribbon takes room from screens, and none from the windows above it', () => {
  const screen = renderHook(useRibbonRoom);
  const dialog = renderHook(useRibbonRoom, {
    wrapper: ({ children }) => <InWindowContext value={true}>{children}</InWindowContext>,
  });
  act(() => setRibbonTop(110));
  // The room is the ribbon's own fixed height, not the 110 that it reaches up to.
  expect([screen.result.current, dialog.result.current]).toEqual([38, 0]);
  act(() => setRibbonTop(0));
  expect(screen.result.current).toBe(0);
});
