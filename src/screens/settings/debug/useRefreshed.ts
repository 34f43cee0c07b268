import { useEffect, useState } from 'react';

const REFRESH_MS = 1000;

/** What `read` answers, asked again every second while the view is there. */
export function useRefreshed<T>(read: () => T): T {
  const [answer, setAnswer] = useState(read);
  useEffect(() => {
    const timer = setInterval(() => setAnswer(read()), REFRESH_MS);
    return () => clearInterval(timer);
  }, [read]);
  return answer;
}
