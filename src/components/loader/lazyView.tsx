import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { logger } from '@/platform/diagnostics/logger';

const RETRY_MS = 2000;

/**
 * A view whose code is loaded when it is first shown, or before with `preload`. React's own `lazy`
 * would keep the loaded view back for 300 ms once its spinner shows, and never try again.
 */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
) {
  let loaded: ComponentType<Props> | null = null;
  const obtain = async () => {
    loaded ??= await load();
    return loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each view, at load
  function LazyView(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded);

    useEffect(() => {
      let isWanted = true;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const tryToShow = async () => {
        try {
          const view = await obtain();
          if (isWanted) setLoaded(() => view);
        } catch (error) {
          logger.warn('The code of a view could not be loaded', error);
          if (isWanted) timer = setTimeout(tryToShow, RETRY_MS);
        }
      };
      void tryToShow();
      return () => {
        isWanted = false;
        clearTimeout(timer);
      };
    }, []);

    return Loaded ? <Loaded {...props} /> : placeholder;
  }

  /** A failure is left to the view itself. */
  const preload = () => void obtain().catch(() => {});
  return Object.assign(LazyView, { preload });
}
