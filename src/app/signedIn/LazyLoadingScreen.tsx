import { type ComponentType, lazy } from 'react';
import { LoadingScreen } from '@/components/LoadingScreen';
import { darkColors, lightColors } from '@/theme/colors';
import { useThemeStore } from '@/theme/themeStore';

/** Shown while the code of a screen is on its way. */
export function LazyLoadingScreen() {
  const { background, primary } =
    useThemeStore.getState().mode === 'dark' ? darkColors : lightColors;
  return <LoadingScreen backgroundColor={background} color={primary} />;
}

/** A screen whose code is loaded when it is first shown. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  return lazy(async () => ({ default: await load() }));
}
