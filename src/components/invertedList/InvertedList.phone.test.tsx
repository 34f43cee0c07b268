import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import { InvertedList } from './InvertedList';
import type { InvertedListHandle } from './invertedListTypes';

test.each([
  ['far up jumps until two heights before it', 9000, [1400, 0]],
  ['nearby glides all the way', 2800, [0]],
])('a scroll to the newest row from %s', async (_name, y, stops) => {
  const list = createRef<InvertedListHandle>();
  const rows = [{ id: 'only' }];
  await render(
    <InvertedList
      ref={list}
      aria-label="Rows"
      testID="list"
      rows={rows}
      renderRow={({ id }) => <Text>{id}</Text>}
    />,
  );
  const layout = { height: 700, width: 390 };
  await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout } });
  await fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: { contentOffset: { y }, contentSize: layout, layoutMeasurement: layout },
  });

  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  list.current?.scrollToOffset({ offset: 0 });
  expect(scroll.mock.calls.map(([{ offset }]) => offset)).toEqual(stops);
  scroll.mockRestore();
});

test('what leaves keeps its room, of which the newest row is not pushed out', async () => {
  const draw = (keepsRoom: boolean) => (
    <InvertedList
      aria-label="Messages"
      testID="list"
      rows={[{ id: 'only' }]}
      renderRow={({ id }) => <Text>{id}</Text>}
      header={<Text>Choices</Text>}
      keepsRoom={keepsRoom}
    />
  );
  const { rerender } = await render(draw(false));
  const list = screen.getByTestId('list');
  const leastHeight = () =>
    StyleSheet.flatten(screen.getByTestId('list').props.contentContainerStyle).minHeight;
  const layOut = (view: typeof list, height: number) =>
    fireEvent(view, 'layout', { nativeEvent: { layout: { height, width: 390 } } });
  await layOut(list, 700);
  await fireEvent(list, 'contentSizeChange', 390, 2000);

  await rerender(draw(true));
  expect(leastHeight()).toBe(2000);
  await layOut(screen.getByTestId('kept_room'), 400);
  expect(leastHeight()).toBe(2000);
  await layOut(screen.getByTestId('kept_room'), 1000);
  expect(leastHeight()).toBe(2000 - (1000 - 0.6 * 700));
  await rerender(draw(false));
  expect(leastHeight()).toBe(0);
});
