import type { ReactElement, Ref } from 'react';
import type { FlatListProps, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/** Offsets count from the newest end, at the bottom, and grow towards older rows. */
export interface InvertedListHandle {
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
  /** `viewPosition` 0 puts the row at the bottom of the list, 1 at its top. */
  scrollToIndex(target: { index: number; viewPosition?: number; animated?: boolean }): void;
  /** Has the visible rows reported again, without a scroll. */
  recordInteraction(): void;
  /** In browsers, for want of a layout animation: rows that are moved next, at once, glide there. */
  glideThroughChange?(duration: number): void;
}

export interface VisibleRow {
  id: string;
  index: number;
}

/** What lets a phone's list open in its middle. A browser's draws outwards from the newest row. */
export type KnownLayout = Pick<
  FlatListProps<unknown>,
  | 'getItemLayout'
  | 'contentOffset'
  | 'initialScrollIndex'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'updateCellsBatchingPeriod'
  | 'windowSize'
>;

export interface InvertedListProps<Row extends { id: string }>
  extends Pick<
    ScrollViewProps,
    'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd' | 'testID'
  > {
  ref?: Ref<InvertedListHandle>;
  /** Tells who comes by keyboard what the rows are. */
  'aria-label': string;
  /** Newest first. */
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Below the newest row. */
  header?: ReactElement | null;
  /** Above the oldest row. */
  footer?: ReactElement | null;
  /**
   * Rows that arrive move no reader who has scrolled away; 'always' nor one at the newest end. In
   * browsers a reader who is away stays put without it.
   */
  keepsPlace?: 'away' | 'always';
  style?: StyleProp<ViewStyle>;
  /** Room on both sides of the rows. */
  sidePadding?: number;
  /** The content is at least this high; what it lacks is added below the header. */
  minContentHeight?: number;
  /** While it is set, what leaves below the rows leaves its room to what comes next. */
  keepsRoom?: boolean;
  /**
   * In browsers: what leaves below the rows takes the list no nearer to its newest end than this, and
   * leaves its room there instead.
   */
  leastOffset?: () => number;
  /** For rows of fixed heights. */
  knownLayout?: KnownLayout;
  /** The oldest row has come near; told once for each length of the list. */
  onEndReached?: () => void;
  /** Newest first. */
  onVisibleRowsChange?: (rows: readonly VisibleRow[]) => void;
  onHeight?: (height: number) => void;
  onContentHeight?: (height: number) => void;
}

/** Up to this offset a reader counts as being at the newest end. */
export const NEAR_END_OFFSET = 100;
/** Rows drawn at first. */
export const FIRST_ROWS = 15;
/** How near the oldest end is near, in heights of the list. */
export const END_REACHED_DISTANCE = 0.4;
/** This much of a row must show for it to count as visible. */
export const VISIBLE_SHARE = 0.3;
