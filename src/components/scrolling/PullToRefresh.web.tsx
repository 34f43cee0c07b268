import {
  type CSSProperties,
  cloneElement,
  type ReactElement,
  type ReactNode,
  useLayoutEffect,
  useRef,
} from 'react';
import { ActivityIndicator } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { watchPull } from './pullGesture';
import type { PullToRefreshProps } from './pullToRefreshProps';

const DISC = 40;

/** How far the disc has come down at a full pull, and stands while refreshing. */
const DROP = 56;

/**
 * The `refreshControl` of a scroll view or list, which hands its scrolling view in as the child. The
 * indicator goes inside that view, so that the list's layout stays as it is.
 */
export function PullToRefresh({
  children: view,
  ...props
}: PullToRefreshProps & { children?: ReactElement<{ children?: ReactNode }> }) {
  return view && cloneElement(view, undefined, <Indicator {...props} />, view.props.children);
}

function Indicator({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  tintColor = theme.colors.primary,
}: PullToRefreshProps) {
  const anchorRef = useRef<HTMLDivElement>(null);
  const discRef = useRef<HTMLDivElement>(null);
  const latestOnRefresh = useLatest(onRefresh);

  useLayoutEffect(() => {
    const list = anchorRef.current?.parentElement;
    const disc = discRef.current;
    if (!list || !disc) return;
    place(disc, refreshing ? 1 : 0, true);
    if (refreshing) return;
    return watchPull(list, {
      onPull: (progress) => place(disc, progress, progress === 0),
      onRelease: (isFarEnough) => {
        place(disc, 0, true);
        if (isFarEnough) latestOnRefresh.current();
      },
    });
  }, [refreshing, latestOnRefresh]);

  return (
    <div ref={anchorRef} style={anchorStyle}>
      <div ref={discRef} style={{ ...discStyle, top: progressViewOffset - DISC }}>
        {refreshing ? (
          <ActivityIndicator aria-label="Refreshing" size={22} color={tintColor} />
        ) : (
          <svg width={24} height={24} viewBox="0 0 24 24" aria-hidden="true">
            <path d="M19.4 15A8 8 0 1 1 18 6.7" fill="none" stroke={tintColor} strokeWidth={2.5} />
            <path d="M21.5 3v7.5H14z" fill={tintColor} />
          </svg>
        )}
      </div>
    </div>
  );
}

/** Past React, so that a pull draws nothing again. The disc turns solid once the pull is enough. */
function place(disc: HTMLElement, progress: number, isAnimated: boolean) {
  Object.assign(disc.style, {
    transition: isAnimated ? 'transform 200ms ease-out, opacity 200ms ease-out' : 'none',
    transform: `translateY(${progress * DROP}px) rotate(${progress}turn)`,
    opacity: progress >= 1 ? 1 : progress * 0.7,
  });
}

const anchorStyle: CSSProperties = { position: 'sticky', top: 0, zIndex: 1, pointerEvents: 'none' };

const discStyle: CSSProperties = {
  position: 'absolute',
  left: `calc(50% - ${DISC / 2}px)`,
  display: 'grid',
  placeItems: 'center',
  width: DISC,
  height: DISC,
  borderRadius: '50%',
  // Until a pull. A disc that was seen first would fade out over the list that has just come.
  opacity: 0,
  background: palette.white,
  boxShadow: '0 1px 6px rgba(0,0,0,0.35)',
};
