import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FailedScreen } from '@/components/errors/FailedScreen';
import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useScreenBack } from '@/navigation/useScreenBack';
import { coveredScreens } from './coveredScreens';

/** Nothing lies behind these, or the tab bar leads away from them. */
const WITHOUT_BACK: readonly string[] = [
  ROOT_STACK_SCREENS.ONBOARDING,
  ROOT_STACK_SCREENS.MAIN,
  ...Object.values(MAIN_TAB_SCREENS),
];

interface Screen {
  route: { name: string; params?: object };
  children: ReactElement;
}

/** The `screenLayout` of the signed-in navigators: a screen fails alone, and is out of reach while covered. */
export function screenLayout({ route, children }: Screen): ReactElement {
  const Fallback = WITHOUT_BACK.includes(route.name) ? FailedScreen : FailedScreenWithBack;
  return coveredScreens.layout({
    children: (
      <ErrorBoundary
        name={route.name}
        resetKey={route.params}
        fallback={(retry) => <Fallback onRetry={retry} />}
      >
        {children}
      </ErrorBoundary>
    ),
  });
}

function FailedScreenWithBack({ onRetry }: { onRetry: () => void }) {
  return <FailedScreen onRetry={onRetry} onBack={useScreenBack()} />;
}
