/*
 * Draws a video with an expo-video player made for its address. `prepare` sets the player up once,
 * then effects carry later changes of sound, repeat and playing over to it, and its events go out
 * to the callbacks. These are read through `latest`, so new callbacks need no new subscriptions.
 * The limit of the cache is shared by all surfaces and is asked for once.
 */
import { setVideoCacheSizeAsync, useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { obeySilentSwitch } from '@/platform/audio/silentSwitch';
import { logger } from '@/platform/diagnostics/logger';
import { isStream } from './streams';
import type { VideoLoading, VideoSurfaceProps } from './videoTypes';

const PROGRESS_SECONDS = 0.25;
/**
 * A still needs no more than its first picture, so it loads little ahead.
 */
const STILL_BUFFER = { preferredForwardBufferDuration: 1, minBufferForPlayback: 0.1 };

export function VideoSurface({ ref, ...props }: VideoSurfaceProps) {
  const { url, isPlaying, isMuted, repeat, resizeMode, obeysSilentSwitch, buffering } = props;
  const latest = useLatest(props);
  // Has to come before `useVideoPlayer`, which makes the player in this same render.
  limitCache(buffering?.cacheSizeMB);
  // The cache of iOS cannot hold streams.
  const useCaching = !(Platform.OS === 'ios' && isStream(url));
  // `prepare` runs only when a player is made, so a later change of `isStill` or `buffering` does
  // not reach an existing one.
  const player = useVideoPlayer({ uri: url, useCaching }, (created) => prepare(created, props));

  useEffect(() => {
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration }) => latest.current.onLoad?.(duration)),
      player.addListener('timeUpdate', ({ currentTime }) =>
        latest.current.onProgress?.(currentTime),
      ),
      player.addListener('playToEnd', () => {
        // A repeating video starts over instead of ending, so its `onEnd` is held back.
        if (!player.loop) latest.current.onEnd?.();
      }),
      player.addListener('statusChange', ({ status, error }) => {
        // Each change of status reports here, so a failure first ends the buffering and then
        // reaches `onError`.
        latest.current.onBuffer?.(status === 'loading');
        if (status === 'error') latest.current.onError?.(new Error(error?.message));
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, latest]);

  useEffect(() => adjust(player, repeat, isMuted), [player, repeat, isMuted]);

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

  useEffect(() => {
    // A muted video has no sound for the switch to silence. Muting it later runs the cleanup,
    // which gives the switch up again.
    if (!obeysSilentSwitch || isMuted) return;
    obeySilentSwitch(true);
    // The player takes the sound back from the switch whenever it starts.
    const subscription = player.addListener('playingChange', () => obeySilentSwitch(true));
    return () => {
      subscription.remove();
      obeySilentSwitch(false);
    };
  }, [player, obeysSilentSwitch, isMuted]);

  // Callers give the tolerance in milliseconds and the player takes seconds: 250 becomes 0.25.
  // Without one the seek is exact.
  useImperativeHandle(
    ref,
    () => ({ seekTo: (seconds, toleranceMs = 0) => seek(player, seconds, toleranceMs / 1000) }),
    [player],
  );

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={resizeMode}
      onFirstFrameRender={props.onFirstFrame}
      // The other kind of surface ignores rounded corners and moves late.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}

function prepare(player: VideoPlayer, { isStill, buffering }: VideoLoading): void {
  // Leaves before the interval is set, so a still sends no time updates, and ignores `buffering`.
  if (isStill) {
    player.bufferOptions = STILL_BUFFER;
    return;
  }
  player.timeUpdateEventInterval = PROGRESS_SECONDS;
  if (!buffering) return;
  // From milliseconds to seconds: a `minBufferMs` of 2500 becomes 2.5.
  player.bufferOptions = {
    preferredForwardBufferDuration: buffering.minBufferMs / 1000,
    minBufferForPlayback: buffering.bufferForPlaybackAfterRebufferMs / 1000,
  };
}

function adjust(player: VideoPlayer, repeat: boolean, isMuted: boolean): void {
  player.loop = repeat;
  player.muted = isMuted;
  // With sound the video lowers other apps; muted, it leaves them as they are.
  player.audioMixingMode = isMuted ? 'mixWithOthers' : 'duckOthers';
}

function seek(player: VideoPlayer, seconds: number, tolerance: number): void {
  // NaN and the infinities are no position, so the video stays where it is.
  if (!Number.isFinite(seconds)) return;
  // Set before the time, because assigning `currentTime` starts the seek.
  player.seekTolerance = { toleranceBefore: tolerance, toleranceAfter: tolerance };
  player.currentTime = seconds;
}

let isCacheLimited = false;

/** The player's cache takes a size only while there is no player, and keeps it for later starts. */
function limitCache(megabytes: number | undefined): void {
  if (isCacheLimited || megabytes === undefined) return;
  // Set before the call is settled: the first size given wins, and a failed call is not repeated.
  isCacheLimited = true;
  // The size is passed in bytes: 100 megabytes become 104,857,600.
  setVideoCacheSizeAsync(megabytes * 2 ** 20).catch((error) =>
    logger.info('[Video] The cache keeps its size', error),
  );
}
