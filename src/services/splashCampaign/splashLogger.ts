/*
 * Gives the splash campaign code one shared logger with a prefix.
 */
import { logger } from '@/platform/diagnostics/logger';

export const splashLogger = logger.withPrefix('DynSplash');
