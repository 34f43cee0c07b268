import type { ComponentType, ReactNode } from 'react';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { lazyView } from '@/components/loader/lazyView';
import { useTheme } from '@/theme/ThemeProvider';

/** A screen whose code is loaded when it is first shown, or before with `preload`. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = <LazyLoadingScreen />,
) {
  return lazyView(load, placeholder);
}

/** Shown while the code of a screen is on its way. */
export function LazyLoadingScreen() {
  const { background, primary } = useTheme().colors;
  return <LoadingScreen backgroundColor={background} color={primary} />;
}
