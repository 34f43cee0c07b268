/*
 * Shows the pages as one row that the browser scrolls sideways, behind the same props and handle
 * as the native pager. A layout effect connects the row element through `connectRow`, puts the
 * resulting handle in `pagerRef` and turns the row's reports into pager events. The selected page
 * is also kept in state here: it leaves every other page inert, and a change of it moves the focus
 * on.
 */
import {
  Children,
  type CSSProperties,
  isValidElement,
  type KeyboardEvent,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import Animated from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { isScrollKey } from '@/components/scrolling/scrollKeys';
import { type ConnectedRow, connectRow } from './scrolledRow';
import type { PagerProps } from './types';

interface ScrolledPagesProps extends PagerProps {
  ref?: Ref<HTMLDivElement | null>;
}

/**
 * Pages side by side that the browser itself scrolls and snaps, so that they follow the finger even
 * while script is busy.
 */
function ScrolledPages({
  ref,
  pagerRef,
  initialPage,
  children,
  ...latestProps
}: ScrolledPagesProps) {
  const rowRef = useRef<HTMLDivElement>(null);
  // Gives the outer ref the same element that the effects here read from `rowRef`.
  useImperativeHandle<HTMLDivElement | null, HTMLDivElement | null>(ref, () => rowRef.current);
  const [selectedPage, setSelectedPage] = useState(initialPage);

  // The row's callbacks read their props through this ref, so the effect below needs no handler
  // among its dependencies.
  const latest = useLatest(latestProps);
  const connected = useRef<ConnectedRow>(null);

  useLayoutEffect(() => {
    if (!rowRef.current) return;
    const row = connectRow(rowRef.current, initialPage, {
      canSwipe: () => latest.current.scrollEnabled,
      onScroll: (place) => latest.current.onPageScroll({ nativeEvent: place }),
      onSelected: (position) => {
        setSelectedPage(position);
        latest.current.onPageSelected({ nativeEvent: { position } });
      },
      onScrollState: (pageScrollState) =>
        latest.current.onPageScrollStateChanged({ nativeEvent: { pageScrollState } }),
    });
    // Published in a layout effect, so a parent's own effects already find the handle on mount.
    pagerRef.current = row;
    connected.current = row;
    return () => {
      pagerRef.current = null;
      row.disconnect();
    };
  }, [initialPage, pagerRef, latest]);

  // Pages keyed a and b give "a,b". A page added, removed or moved changes the string and runs the
  // effect below; an ordinary render does not.
  const order = Children.map(children, (page) => (isValidElement(page) ? page.key : ''))?.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new order is the occasion
  useLayoutEffect(() => connected.current?.keepPlace(), [order]);

  // When this runs, the commit has already freed the new page of `inert`, without which it could
  // not take the focus.
  useLayoutEffect(() => handOnFocus(rowRef.current?.children[selectedPage]), [selectedPage]);

  const turnByKey = (event: KeyboardEvent) => {
    // A key other than these two gives undefined and is left to the browser.
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
    // A control inside a page that has used the key itself calls `preventDefault`, and the page
    // then stays.
    if (!step || !latestProps.scrollEnabled || event.defaultPrevented || hasModifier) return;
    if (!isScrollKey(event, 'x')) return;
    // Otherwise the browser would scroll the row by its own amount on top of the turn.
    event.preventDefault();
    connected.current?.turn(step);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys reach the row from the pages inside
    <div
      ref={rowRef}
      style={latestProps.scrollEnabled ? rowStyle : fixedRowStyle}
      onKeyDown={turnByKey}
    >
      {Children.map(children, (page, index) => (
        <div style={pageStyle} inert={index !== selectedPage}>
          {page}
        </div>
      ))}
    </div>
  );
}

/** The page left behind is inert, and the browser is about to take the focus from it. */
function handOnFocus(shown: Element | undefined): void {
  const left = document.activeElement?.closest('[inert]');
  // With the focus outside an inert page, the left side is undefined and does not match the row.
  // An inert page of another row has another parent, so its focus is left alone too.
  if (left?.parentElement !== shown?.parentElement) return;
  shown?.querySelector<HTMLElement>('[role="tabpanel"]')?.focus({ preventScroll: true });
}

const rowStyle: CSSProperties = {
  display: 'flex',
  flex: '1 1 0',
  minHeight: 0,
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
};

/**
 * Hidden overflow stops the user's scrolling, but script can still move the row, so pressed tabs
 * keep working.
 */
const fixedRowStyle: CSSProperties = { ...rowStyle, overflowX: 'hidden' };

/**
 * Each page is exactly as wide as the row, so page 2 of a 390 point row starts at 780.
 * `scrollSnapStop` keeps a fast fling from passing over a page.
 */
const pageStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: '0 0 100%',
  minWidth: 0,
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};

/** `onPageScroll` comes from `useEvent`, which only an animated component can unpack. */
export const Pager = Animated.createAnimatedComponent(ScrolledPages);
