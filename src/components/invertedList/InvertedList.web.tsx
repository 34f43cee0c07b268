import {
  type CSSProperties,
  memo,
  type ReactElement,
  startTransition,
  useDeferredValue,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { countDrawnRows, type DrawnRows, drawnUpTo, ROWS_PER_STEP } from './drawnRows';
import { enterAtNewest } from './enterAtNewest';
import { type FarRows, type Fold, foldRows, withFolded, withUnfolded } from './foldedRows';
import type { InvertedListHandle, InvertedListProps } from './invertedListTypes';
import { ReversedBox } from './ReversedBox';

type RowTarget = Parameters<InvertedListHandle['scrollToIndex']>[0];

/**
 * A `column-reverse` box around the rows in reading order: the browser itself holds the newest end,
 * and wheel, keys and copying go the right way. Rows are drawn as the reader nears them.
 */
export function InvertedList<Row extends { id: string }>({
  ref,
  renderRow,
  header,
  footer,
  style,
  sidePadding,
  minContentHeight = 0,
  'aria-label': label,
  testID,
  ...props
}: InvertedListProps<Row>) {
  const { rows } = props;
  const [drawn, setDrawn] = useState<DrawnRows | null>(null);
  const count = countDrawnRows(rows, drawn);
  const now = drawnUpTo(rows, count);
  if (now.oldestId !== drawn?.oldestId || now.isWhole !== drawn?.isWhole) setDrawn(now);
  const [far, setFar] = useState<FarRows>(() => new Map());
  const unfold = (ids: readonly string[]) => setFar((before) => withUnfolded(before, ids));

  const { keepsRoom } = props;
  const latest = useLatest({
    ...props,
    drawMore:
      count < rows.length
        ? () => startTransition(() => setDrawn(drawnUpTo(rows, count + ROWS_PER_STEP)))
        : null,
    onRest: (heights: ReadonlyMap<string, number>) =>
      setFar((before) => withFolded(before, rows, heights)),
    count,
  });
  const [box] = useState(() => new ReversedBox(latest));
  const scroller = useRef<View>(null);
  const content = useRef<HTMLDivElement>(null);
  const awaitedRow = useRef<RowTarget | null>(null);

  useLayoutEffect(() => {
    if (!(scroller.current instanceof HTMLElement) || !content.current) return;
    return box.attach(scroller.current, content.current);
  }, [box]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after every change of the least height
  useLayoutEffect(() => box.settle('held'), [box, minContentHeight]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after every change of the boxes
  useLayoutEffect(() => {
    box.rowsChanged();
    if (awaitedRow.current) box.scrollToRow(awaitedRow.current);
    awaitedRow.current = null;
  }, [box, rows, count, far]);

  useLayoutEffect(() => {
    if (!keepsRoom) box.releaseRoom();
  }, [box, keepsRoom]);

  useImperativeHandle(
    ref,
    () => ({
      scrollToOffset: ({ offset, animated }) => box.scrollToOffset(offset, animated),
      scrollToIndex: (target) => {
        const row = latest.current.rows[target.index];
        if (!row || box.scrollToRow(target)) return;
        awaitedRow.current = target;
        setFar((before) => withUnfolded(before, [row.id]));
        if (target.index < latest.current.count) return;
        setDrawn(drawnUpTo(latest.current.rows, target.index + 1 + ROWS_PER_STEP));
      },
      recordInteraction: () => box.reportVisibleRows(),
      glideThroughChange: (duration) => box.glideThroughChange(duration),
    }),
    [box, latest],
  );

  return (
    <View
      ref={scroller}
      testID={testID}
      role="group"
      aria-label={label}
      style={[styles.scroller, style]}
      {...enterAtNewest}
    >
      <div style={SPACE}>
        <div
          ref={content}
          style={{
            ...CONTENT,
            paddingInline: sidePadding,
            minHeight: `max(100cqh, ${minContentHeight}px)`,
          }}
        >
          <View>{count === rows.length && footer}</View>
          {foldRows(rows.slice(0, count), far)
            .map((piece) =>
              'ids' in piece ? (
                <FoldBox key={`fold ${piece.ids[0]}`} {...piece} box={box} onNear={unfold} />
              ) : (
                <RowBox
                  key={piece.row.id}
                  {...piece}
                  box={box}
                  firstHeight={far.get(piece.row.id)?.height}
                  renderRow={renderRow}
                />
              ),
            )
            .reverse()}
          <div data-row>
            <View>{header}</View>
          </div>
        </div>
      </div>
    </View>
  );
}

interface RowBoxProps<Row> {
  box: ReversedBox;
  row: Row;
  index: number;
  /** A row that comes out of a fold begins at rest. */
  firstHeight: number | undefined;
  renderRow: (row: Row, index: number) => ReactElement | null;
}

/** A change at the newest end shows in these rows at once. The others follow in their own time. */
const PROMPT_ROWS = 3;

/** Far from the screen a row gives way to an empty box of its last height. */
function RowBoxView<Row extends { id: string }>({
  box,
  row,
  index,
  firstHeight,
  renderRow,
}: RowBoxProps<Row>) {
  const place = { index, renderRow };
  const settledPlace = useDeferredValue(place);
  const drawn = index < PROMPT_ROWS ? place : settledPlace;
  const [restingHeight, setRestingHeight] = useState(firstHeight ?? null);
  const { id } = row;
  const watch = (element: HTMLDivElement) => box.watchRow(id, element, setRestingHeight);

  return restingHeight === null ? (
    <div ref={watch} data-row style={ROW}>
      {drawn.renderRow(row, drawn.index)}
    </div>
  ) : (
    <div ref={watch} style={{ height: restingHeight }} />
  );
}

const RowBox = memo(RowBoxView) as typeof RowBoxView;

interface FoldBoxProps extends Fold {
  box: ReversedBox;
  onNear(ids: readonly string[]): void;
}

function FoldBox({ box, ids, height, onNear }: FoldBoxProps) {
  const latestIdsRef = useLatest(ids);
  const watch = (element: HTMLDivElement) =>
    box.watchFold(element, () => onNear(latestIdsRef.current));
  return <div ref={watch} style={{ height }} />;
}

/** What is scrolled through; `ReversedBox` gives it the content's height. */
const SPACE: CSSProperties = {
  display: 'flex',
  flex: 'none',
  flexDirection: 'column',
  justifyContent: 'flex-end',
  overflow: 'clip',
};

const CONTENT: CSSProperties = { flex: 'none' };

/** With a transform the browser reuses a row's paint when other rows move it. */
const ROW: CSSProperties = { display: 'flex', flexDirection: 'column', transform: 'translate(0)' };

const styles = StyleSheet.create({
  scroller: {
    flex: 1,
    flexDirection: 'column-reverse',
    containerType: 'size',
    // `ReversedBox` keeps the reader's place; not every browser does.
    overflowAnchor: 'none',
    overflowX: 'hidden',
    overflowY: 'auto',
    overscrollBehaviorY: 'contain',
    // Inside the list: its neighbours would cover the focus ring.
    outlineOffset: -2,
    scrollbarWidth: 'none',
    willChange: 'scroll-position',
  } as ViewStyle,
});
