import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { logger } from '@/platform/diagnostics/logger';
import { useTheme } from '@/theme/ThemeProvider';

const RETRY_MS = 2000;

/**
 * A screen whose code is loaded when it is first shown, or before with `preload`. React's own `lazy`
 * would keep the loaded screen back for 300 ms once its spinner shows, and never try again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = <LazyLoadingScreen />,
) {
  let loaded: ComponentType<Props> | null = null;
  const obtain = async () => {
    loaded ??= await load();
    return loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at load
  function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);

    useEffect(() => {
      let isWanted = true;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const tryToShow = async () => {
        try {
          const screen = await obtain();
          if (isWanted) setScreen(() => screen);
        } catch (error) {
          logger.warn('The code of a screen could not be loaded', error);
          if (isWanted) timer = setTimeout(tryToShow, RETRY_MS);
        }
      };
      void tryToShow();
      return () => {
        isWanted = false;
        clearTimeout(timer);
      };
    }, []);

    return Screen ? <Screen {...props} /> : placeholder;
  }

  /** A failure is left to the screen itself. */
  const preload = () => void obtain().catch(() => {});
  return Object.assign(LazyScreen, { preload });
}

/** Shown while the code of a screen is on its way. */
export function LazyLoadingScreen() {
  const { background, primary } = useTheme().colors;
  return <LoadingScreen backgroundColor={background} color={primary} />;
}
