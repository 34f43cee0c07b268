import { logger } from '@/platform/logger';

export const splashLogger = logger.withPrefix('DynSplash');
