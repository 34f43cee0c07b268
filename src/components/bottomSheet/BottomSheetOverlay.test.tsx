/*
 * Runs the bottom sheet through opening, closing and the ways a user can dismiss it, and checks
 * what its host is told. Time is faked throughout, so each wait moves animations and press times
 * by an exact amount. The open helper renders a sheet with recording callbacks, and the update it
 * returns draws the same sheet again with changed props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '@/components/text/Text';
import { BottomSheetOverlay, type BottomSheetOverlayProps } from './BottomSheetOverlay';

// Events tell the real time, not the tests' own.
jest.mock('@/platform/input/pressTime', () => ({ pressTime: () => performance.now() }));
// Unscaled sizes and a window of fixed height keep the sheet's measures the same in each test.
jest.mock('@/platform/display/scaling', () => ({
  ...jest.requireActual('@/platform/display/scaling'),
  V: (size: number) => size,
  windowHeight: 800,
}));

/**
 * Jest lets a mock factory use outer variables only when their names begin with "mock". The object
 * is read at each call, so a test can switch reduced motion on later.
 */
const mockMotion = { isReduced: false };
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: () => mockMotion.isReduced,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  mockMotion.isReduced = false;
});

/**
 * SafeAreaProvider draws its children only once it knows the insets; with these the sheet is there
 * on the first render.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Props given here may replace the recording callbacks, as the last test does. Each update starts
 * again from these props, not from the previous update.
 */
function open(props: Partial<BottomSheetOverlayProps> = {}) {
  const onClose = jest.fn();
  const onOpenComplete = jest.fn();
  const draw = (changes: Partial<BottomSheetOverlayProps>) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <BottomSheetOverlay
        visible
        aria-label="Sheet"
        onClose={onClose}
        onOpenComplete={onOpenComplete}
        {...props}
        {...changes}
      >
        <Text>content</Text>
      </BottomSheetOverlay>
    </SafeAreaProvider>
  );
  const { rerender } = render(draw({}));
  return {
    onClose,
    onOpenComplete,
    update: (changes: Partial<BottomSheetOverlayProps>) => rerender(draw(changes)),
  };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const content = () => screen.queryByText('content');
/**
 * The event bubbles from the body to the window, where the browser form of the back press listens.
 */
const pressBack = () => fireEvent.keyDown(document.body, { key: 'Escape' });

it('mounts its content while it is open, and tells its host how it opens and closes', () => {
  const { onClose, onOpenComplete, update } = open({ visible: false });
  wait(1000);
  expect(content()).toBeNull();

  update({ visible: true });
  // There is no wait before this: the content has to be mounted by the update that makes the sheet
  // visible.
  expect(content()).not.toBeNull();
  wait(500);
  expect(onOpenComplete).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  update({ visible: false });
  wait(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(content()).toBeNull();
});

it('stays open when it is shown again while it closes', () => {
  const { onClose, onOpenComplete, update } = open();
  wait(500);
  update({ visible: false });
  // Short enough to catch the sheet while it still closes. The interrupted closing must not be
  // reported, however long the test waits afterwards.
  wait(150);
  update({ visible: true });
  wait(1000);
  expect(onClose).not.toHaveBeenCalled();
  expect(onOpenComplete).toHaveBeenCalledTimes(2);
  expect(content()).not.toBeNull();
});

it('lets its host keep it open, except against a back press', () => {
  const { onClose } = open({ onCloseIntercept: () => true });
  // The opening has to be over first, since a press soon after it is ignored anyway and would
  // prove nothing about the intercept.
  wait(500);
  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  wait(500);
  expect(onClose).not.toHaveBeenCalled();

  pressBack();
  wait(500);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('is closed by a press beside it, but not by the second tap of the one that opened it', () => {
  const { onClose } = open();
  const pressBeside = () => fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  wait(150);
  pressBeside();
  wait(1000);
  expect(onClose).not.toHaveBeenCalled();
  // The same press as before, now 1150 ms after the opening instead of 150, closes the sheet.
  pressBeside();
  wait(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('is expanded and closed by the keys of its handle, which tells where it rests', () => {
  const { onClose } = open({ enableInteractiveSnapPoints: true });
  wait(500);
  const handle = screen.getByRole('slider', { name: 'Comments sheet handle' });
  expect(handle.getAttribute('aria-valuetext')).toBe('Half open');

  fireEvent.keyDown(handle, { key: 'ArrowUp' });
  wait(500);
  expect(handle.getAttribute('aria-valuetext')).toBe('Expanded');

  // From the expanded position a single key closes the sheet, with no stop at half open.
  fireEvent.keyDown(handle, { key: 'ArrowDown' });
  wait(500);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('offers a back press to its content first', () => {
  const onBackIntercept = jest.fn(() => true);
  const { onClose } = open({ onBackIntercept });
  wait(500);
  pressBack();
  wait(500);
  expect(onBackIntercept).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
});

it('closes at once, and keeps its content, when asked to', () => {
  const { onClose, update } = open({ preMount: true, skipCloseAnimation: true });
  update({ visible: false });
  // No time has passed since the update, so the host must be told without waiting for a timer.
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(content()).not.toBeNull();
});

it('opens without motion for who wants none, and says so once its content is there', () => {
  mockMotion.isReduced = true;
  // Each call adds one entry that tells whether the content was mounted, so a single true proves
  // both that there was one call and that it came after the content.
  const hadContent: boolean[] = [];
  open({ onOpenComplete: () => hadContent.push(content() !== null) });
  expect(hadContent).toEqual([true]);
});
