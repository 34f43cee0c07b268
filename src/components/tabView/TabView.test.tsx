/*
 * Drives `TabView` through clicks and keys, and `useTabGeometry` alone through a rendered hook.
 * `StoryTabs` keeps the index in state like a real caller, so a press leaves through
 * `onIndexChange` and returns as the new index. Its pages mount lazily with a distance of 1, which
 * lets the drawn scenes show what has been mounted.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from '@/components/text/Text';
import { TabView } from './TabView';
import { useTabGeometry } from './useTabGeometry';

const routes = ['a', 'b', 'c', 'd', 'e', 'f'].map((key) => ({ key, title: key.toUpperCase() }));

interface StoryTabsProps {
  start?: number;
  onSettled?: (index: number) => void;
}

/**
 * The width is given up front, so the pager has one without waiting for a layout.
 */
function StoryTabs({ start = 0, onSettled }: StoryTabsProps) {
  const [index, setIndex] = useState(start);
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      onIndexSettled={onSettled}
      renderScene={({ route }) => <Text>scene {route.key}</Text>}
      initialLayout={{ width: 390 }}
      lazy
      lazyPreloadDistance={1}
    />
  );
}

/**
 * The last letter of a scene's text is its route's key, and the matches come in page order.
 */
const scenes = () => screen.getAllByText(/^scene/).map((scene) => scene.textContent?.at(-1));

it('chooses a pressed tab, mounts the pages near it and keeps the others', () => {
  render(<StoryTabs start={2} />);
  expect(scenes()).toEqual(['b', 'c', 'd']);

  fireEvent.click(screen.getByTestId('tab_f'));

  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('F');
  // F is the last route, so only E is near it; B, C and D stay from before.
  expect(scenes()).toEqual(['b', 'c', 'd', 'e', 'f']);
});

it('underlines the chosen tab before the tabs have been measured', () => {
  render(<StoryTabs start={2} />);
  // The label is a tab's first child, so a second one can only be the underline.
  const underlined = screen.getAllByRole('tab').filter((tab) => tab.childElementCount > 1);
  expect(underlined.map((tab) => tab.textContent)).toEqual(['C']);
});

it('tells when a page is shown, and says nothing when its own tab is pressed', () => {
  jest.useFakeTimers();
  const onSettled = jest.fn();
  render(<StoryTabs onSettled={onSettled} />);
  fireEvent.click(screen.getByTestId('tab_a'));
  act(() => jest.advanceTimersByTime(1000));
  // The page shown at the start counts as settled and is told once. The press adds nothing,
  // because `jumpTo` ignores the current index.
  expect(onSettled.mock.calls).toEqual([[0]]);

  fireEvent.click(screen.getByTestId('tab_c'));
  act(() => jest.advanceTimersByTime(400));
  expect(onSettled.mock.calls).toEqual([[0], [2]]);
  jest.useRealTimers();
});

it('moves between the tabs with the keyboard', () => {
  render(<StoryTabs />);
  fireEvent.keyDown(screen.getByTestId('tab_a'), { key: 'ArrowRight' });
  // Selection and focus have to arrive at the same tab.
  expect(screen.getByRole('tab', { selected: true })).toBe(document.activeElement);
  expect(document.activeElement?.textContent).toBe('B');
});

it('publishes the boxes of the tabs only when one has changed', () => {
  const { result } = renderHook(() => useTabGeometry(routes));
  const first = result.current.geometryRevision;

  // Only the first report is a usable box: a width of 0 and an x that is not a number are both
  // refused, so the revision rises by one.
  act(() => {
    result.current.onItemLayout('b', 40, 60);
    result.current.onItemLayout('a', 0, 0);
    result.current.onItemLayout('a', Number.NaN, 40);
  });
  // The slots follow the order of the routes, with null for a tab that has no box.
  const boxes = [null, { x: 40, width: 60 }, null, null, null, null];
  expect(result.current.geometry.get()).toEqual(boxes);
  expect(result.current.geometryRevision).toBe(first + 1);

  // Repeating a known box must not cause another revision.
  act(() => result.current.onItemLayout('b', 40, 60));
  expect(result.current.geometryRevision).toBe(first + 1);
});
