import { useState } from 'react';

interface Loaded {
  data: unknown;
  error: Error | null;
}

/**
 * Why a query has nothing to show. Without data it forgets its error with each new attempt, and the
 * skeleton would return; and what is there stays, whatever becomes of a refetch.
 */
export function useLastingError({ data, error }: Loaded): Error | null {
  const [last, setLast] = useState<Error | null>(null);
  const lasting = data === undefined ? (error ?? last) : null;
  if (lasting !== last) setLast(lasting);
  return lasting;
}
