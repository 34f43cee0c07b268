import { logger } from '@/platform/logger';

export const splashLogger = logger.withPrefix('DynSplash');

export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
