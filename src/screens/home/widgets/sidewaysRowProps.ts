/*
 * Describes a sideways row for any kind of item: ViewAllRow passes single items, NewScenesWidget
 * whole columns, and the stride has to fit whichever cell is drawn.
 */
import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { ScrollRestoration } from './useScrollRestoration';

export interface SidewaysRowProps<Item>
  extends Pick<ScrollRestoration, 'slug' | 'offsetMap' | 'onRestore' | 'onScroll'>,
    Pick<ScrollViewProps, 'snapToOffsets' | 'decelerationRate'> {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (cell: { item: Item; index: number }) => ReactElement;
  /** The width of each cell, with the gap after it. */
  stride: number;
}
