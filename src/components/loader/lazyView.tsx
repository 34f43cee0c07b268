import { onlineManager } from '@tanstack/react-query';
import { type ComponentType, type ReactNode, useEffect, useReducer, useState } from 'react';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { logger } from '@/platform/diagnostics/logger';

interface Placeholders {
  /** While the code is on its way. Whoever is tired of waiting has it asked for anew. */
  loading?: (retry: () => void) => ReactNode;
  /** Once the first try and its quiet repetition have failed; more follow until the code has come. */
  lost?: (retry: () => void) => ReactNode;
}

const RETRY_MS = 2000;

/**
 * A view whose code is loaded when it is first shown, or before with `preload`. React's own `lazy`
 * would keep the loaded view back for 300 ms once its spinner shows, and never try again.
 */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { loading = () => null, lost = loading }: Placeholders = {},
) {
  let loaded: ComponentType<Props> | null = null;
  const obtain = async () => {
    loaded ??= await load();
    return loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each view, at load
  function LazyView(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded);
    const [attempt, retry] = useReducer((count: number) => count + 1, 1);
    const [lastFailed, setLastFailed] = useState(0);
    useTimeout(lastFailed === attempt ? RETRY_MS : null, retry);

    useEffect(() => {
      if (Loaded) return;
      let isWanted = true;
      obtain().then(
        (view) => isWanted && setLoaded(() => view),
        (error) => {
          logger.warn('The code of a view could not be loaded', error);
          if (isWanted) setLastFailed(attempt);
        },
      );
      const stopListening = onlineManager.subscribe(retry);
      return () => {
        isWanted = false;
        stopListening();
      };
    }, [Loaded, attempt]);

    if (Loaded) return <Loaded {...props} />;
    return lastFailed > 1 ? lost(retry) : loading(retry);
  }

  /** A failure is left to the view itself. */
  const preload = () => void obtain().catch(() => {});
  return Object.assign(LazyView, { preload });
}
