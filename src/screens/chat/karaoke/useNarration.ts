import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { createNarrationPlayer } from '@/platform/audio/narrationPlayer';
import type { NarrationPlayer } from '@/platform/audio/narrationPlayerTypes';
import type { KaraokePlayback } from './useKaraokePlayback';

const PROGRESS_INTERVAL_MS = 50;

/** Lets the hidden player follow the playback state and report to it. Gives a way to stop it. */
export function useNarration(url: string | undefined, playback: KaraokePlayback): () => void {
  const { isPlaying, isMuted } = playback;
  const latest = useLatest(playback);
  const player = useRef<NarrationPlayer>(null);

  useEffect(() => {
    if (!url) return;
    const created = createNarrationPlayer(url, {
      onLoad: () => latest.current.handleLoad(),
      onError: () => latest.current.handleError(),
      onSoundRefused: () => latest.current.handleSoundRefused(),
      onEnd() {
        latest.current.handleEnd();
        created.pause();
        created.rewind();
      },
    });
    player.current = created;
    return () => {
      player.current = null;
      created.release();
    };
  }, [url, latest]);

  useEffect(() => {
    if (url) player.current?.setMuted(isMuted);
  }, [url, isMuted]);

  useEffect(() => {
    if (!url || !isPlaying) return;
    player.current?.play();
    // Asked for, since a stalled player reports nothing and the clock would run on without it.
    const ticker = setInterval(
      () => latest.current.handleProgress({ currentTime: player.current?.position() ?? 0 }),
      PROGRESS_INTERVAL_MS,
    );
    return () => {
      clearInterval(ticker);
      player.current?.pause();
    };
  }, [url, isPlaying, latest]);

  return () => player.current?.pause();
}
