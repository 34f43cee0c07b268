import { registerRootComponent } from 'expo';
import { lazyView } from '@/components/loader/lazyView';
import { App } from '../App';

/** A phone looks for the root view as soon as the entry has run, and fails without one. */
export function drawApp(ready: Promise<unknown>): void {
  registerRootComponent(
    lazyView(async () => {
      await ready;
      return App;
    }),
  );
}
