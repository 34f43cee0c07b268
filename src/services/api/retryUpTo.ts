import { ApiError } from './ApiError';

/**
 * For a query's `retry`: what the server has refused is not repeated. Who has waited for a whole
 * deadline is told so, before it is asked for again.
 */
export const retryUpTo = (times: number) => (failures: number, error: Error) =>
  failures < times && !ApiError.isRefusal(error) && !ApiError.isTimeout(error);
