/*
 * Wraps a screen in three layers: the platform's covering outermost, then the error boundary, then
 * the screen's queries. The fallback therefore also sits inside the covering layer.
 */
import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FailedScreen } from '@/components/errors/FailedScreen';
import { useScreenBack } from '@/navigation/useScreenBack';
import { coveredScreens } from './coveredScreens';
import { hasWayBack } from './hasWayBack';
import { ScreenQueries } from './ScreenQueries';

interface Screen {
  route: { name: string; params?: object };
  children: ReactElement;
}

/** The `screenLayout` of the signed-in navigators: a screen fails alone, and is out of reach while covered. */
export function screenLayout({ route, children }: Screen): ReactElement {
  // Main gets the plain fallback, Message the one with a back action.
  const Fallback = hasWayBack(route.name) ? FailedScreenWithBack : FailedScreen;
  return coveredScreens.layout({
    children: (
      <ErrorBoundary
        name={route.name}
        resetKey={route.params}
        fallback={(retry) => <Fallback onRetry={retry} />}
      >
        <ScreenQueries>{children}</ScreenQueries>
      </ErrorBoundary>
    ),
  });
}

/**
 * A component of its own, so that `useScreenBack` listens to the system's button only while this
 * fallback is mounted.
 */
function FailedScreenWithBack({ onRetry }: { onRetry: () => void }) {
  return <FailedScreen onRetry={onRetry} onBack={useScreenBack()} />;
}
