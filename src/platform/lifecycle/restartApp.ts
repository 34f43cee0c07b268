import { clearPendingDeepLink } from '@/platform/storage/storage';
import { restartModule } from './restartModule';

/** Loads everything afresh. The link that opened the app is not followed a second time. */
export function restartApp(reason?: string): void {
  clearPendingDeepLink();
  restartModule.restart(reason);
}
