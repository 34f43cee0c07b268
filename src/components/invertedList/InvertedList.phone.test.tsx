import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';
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
