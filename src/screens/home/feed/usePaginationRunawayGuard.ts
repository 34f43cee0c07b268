import { useRef, useState } from 'react';

/** Ends the paging of a server that keeps promising more and sends nothing new. */
export function usePaginationRunawayGuard(limit = 2) {
  const run = useRef({ epoch: 0, emptyPages: 0 });
  const [emptyPages, setEmptyPages] = useState(0);

  /** The epoch to hand back with the page's outcome; null once there is to be no further page. */
  const beginPagination = () => (run.current.emptyPages >= limit ? null : run.current.epoch);

  const recordSuccessfulPage = (netNewItems: number, epoch: number) => {
    if (epoch !== beginPagination()) return;
    run.current = { epoch, emptyPages: netNewItems > 0 ? 0 : run.current.emptyPages + 1 };
    setEmptyPages(run.current.emptyPages);
  };

  const reset = () => {
    run.current = { epoch: run.current.epoch + 1, emptyPages: 0 };
    setEmptyPages(0);
  };

  return {
    isExhausted: emptyPages >= limit,
    beginPagination,
    recordSuccessfulPage,
    reset,
  };
}
