import { setVideoCacheSizeAsync, useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { logger } from '@/platform/diagnostics/logger';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';

export interface VideoHandle {
  seekTo(seconds: number): void;
}

/** Browsers buffer and cache as they see fit. */
export interface VideoBuffering {
  minBufferMs: number;
  bufferForPlaybackAfterRebufferMs: number;
  cacheSizeMB: number;
}

export interface VideoProps {
  url: string;
  isPaused: boolean;
  isMuted: boolean;
  repeat: boolean;
  buffering: VideoBuffering;
  /** The first picture is there. The duration is 0 when nobody knows it. */
  onLoad?: (duration: number) => void;
  onProgress?: (seconds: number) => void;
  /** Not called for a video that repeats. */
  onEnd?: () => void;
  onError?: () => void;
  ref?: Ref<VideoHandle>;
}

const PROGRESS_SECONDS = 0.25;

/** Fills its parent and crops the video to it. Rests while the app is not before the user. */
export function Video({ url, isPaused, isMuted, repeat, buffering, ref, ...events }: VideoProps) {
  const { minBufferMs, bufferForPlaybackAfterRebufferMs, cacheSizeMB } = buffering;
  limitCache(cacheSizeMB);
  const player = useVideoPlayer({ uri: url, useCaching: true }, (created) => {
    created.audioMixingMode = 'duckOthers';
    created.timeUpdateEventInterval = PROGRESS_SECONDS;
    created.bufferOptions = {
      preferredForwardBufferDuration: minBufferMs / 1000,
      minBufferForPlayback: bufferForPlaybackAfterRebufferMs / 1000,
    };
  });
  const latest = useLatest(events);

  useEffect(() => {
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration }) => latest.current.onLoad?.(duration)),
      player.addListener('timeUpdate', ({ currentTime }) =>
        latest.current.onProgress?.(currentTime),
      ),
      player.addListener('playToEnd', () => {
        if (!player.loop) latest.current.onEnd?.();
      }),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') latest.current.onError?.();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, latest]);

  useEffect(() => {
    player.loop = repeat;
    player.muted = isMuted;
  }, [player, repeat, isMuted]);

  const isPlaying = useIsAppActive() && !isPaused;
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

  useImperativeHandle(
    ref,
    () => ({
      seekTo: (seconds) => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // The other kind of surface ignores rounded corners and moves late.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}

let cacheLimit: number | undefined;

/** The player's cache takes a size only while there is no player, and keeps it for later starts. */
function limitCache(megabytes: number): void {
  if (cacheLimit !== undefined) return;
  cacheLimit = megabytes;
  setVideoCacheSizeAsync(megabytes * 2 ** 20).catch((error) =>
    logger.info('[Video] The cache keeps its size', error),
  );
}
