/*
 * Fetches word timings whenever the address changes and reports them with a loading and an error
 * flag. Each run of the effect owns its request and timeout, and its cleanup cancels both the
 * request and its right to set state.
 */
import { useEffect, useState } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import { fetchWordTimings, type KaraokeWord } from './wordTimings';

const TIMEOUT_MS = 5000;

/** Loads the word timings of a narration each time that it is given their address. */
export function useKaraokeSrt(url: string | null | undefined) {
  const [words, setWords] = useState<readonly KaraokeWord[]>([]);
  const [outcome, setOutcome] = useState<'loaded' | 'failed' | null>(null);

  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const request = new AbortController();
    const timer = setTimeout(() => request.abort(), TIMEOUT_MS);
    fetchWordTimings(url, request.signal)
      .then((loaded) => {
        if (!isWanted) return;
        setWords(loaded);
        setOutcome('loaded');
      })
      .catch((error) => {
        // A timeout or a closing aborts the signal and is not logged, though a timeout still
        // counts as failed.
        if (!request.signal.aborted) logger.error('Failed to fetch SRT data:', error);
        if (isWanted) setOutcome('failed');
      })
      .finally(() => clearTimeout(timer));
    return () => {
      isWanted = false;
      request.abort();
      // Without this, reopening after a failure would show the old error at once.
      setOutcome(null);
    };
  }, [url]);

  return {
    words,
    isLoading: Boolean(url) && !outcome,
    error: Boolean(url) && outcome === 'failed',
  };
}
