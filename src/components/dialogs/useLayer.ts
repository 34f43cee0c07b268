import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type EffectCallback,
  type RefObject,
  use,
  useEffect,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';
import type { View } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { openLayer } from '@/platform/input/backPress';
import { isAskedLayerOpen, isLayerOpen, watchLayers } from '@/platform/input/layers';
import { allowBack, catchSecondBack } from '@/platform/input/secondBack';
import { catchSecondClick } from '@/platform/input/secondClick';
import { holdFocus } from './holdFocus';

/** True inside the window of a dialog. */
export const InWindowContext = createContext(false);

interface LayerOptions {
  /** Without it the layer swallows the press. */
  onBack?: () => void;
  /** Holds the keyboard's focus while the layer is open. It needs `tabIndex={-1}`. */
  view?: RefObject<View | null>;
  /** No press of the user's has opened it. */
  isUnasked?: boolean;
}

/**
 * Makes a view one of the open layers, of which only the topmost hears back and Escape. `Dialog` and
 * `BottomSheetOverlay` do so themselves. A layer on a screen rests while another screen covers it.
 */
export function useLayer(isOpen: boolean, { onBack, view, isUnasked = false }: LayerOptions): void {
  const isInWindow = use(InWindowContext);
  const isScreenShown = useIsScreenShown();
  const isActive = isOpen && (isInWindow || isScreenShown);
  const latestOnBack = useLatest(onBack);

  // With the layer itself: on a busy device a back press can come before any later effect.
  useLayoutEffect(() => {
    if (isActive) {
      return openLayer({ onBack: () => latestOnBack.current?.(), isInWindow, isUnasked });
    }
  }, [isActive, isInWindow, isUnasked, latestOnBack]);

  useEffect(() => {
    if (isActive && view) return holdFocus(view.current, isUnasked);
  }, [isActive, isUnasked, view]);

  useEffect(() => {
    if (!isOpen) return;
    allowBack();
    // The second half of a double tap would choose unseen what has come up under it.
    catchSecondClick();
    return () => {
      catchSecondClick();
      catchSecondBack();
    };
  }, [isOpen]);
}

/** Whether the user has a dialog, sheet or menu open, over which nothing else may come by itself. */
export function useIsAskedLayerOpen(): boolean {
  return useSyncExternalStore(watchLayers, isAskedLayerOpen);
}

/** Whether any dialog, sheet or menu lies over the screens. */
export function useIsLayerOpen(): boolean {
  return useSyncExternalStore(watchLayers, isLayerOpen);
}

/** Runs an effect while its screen is shown, or outside of any. No screen is drawn again for it. */
export function useWhileScreenShown(effect: EffectCallback): void {
  const navigation = use(NavigationContext);
  useEffect(() => {
    let isRunning = false;
    let end: ReturnType<EffectCallback>;
    const run = (isShown: boolean) => {
      if (isShown === isRunning) return;
      isRunning = isShown;
      if (isShown) end = effect();
      else end?.();
    };
    run(navigation?.isFocused() ?? true);
    const endings = [
      navigation?.addListener('focus', () => run(true)),
      navigation?.addListener('blur', () => run(false)),
    ];
    return () => {
      for (const stop of endings) stop?.();
      run(false);
    };
  }, [navigation, effect]);
}

/** Also true outside of any screen. */
export function useIsScreenShown(): boolean {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const endings = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => {
        for (const end of endings) end?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}
