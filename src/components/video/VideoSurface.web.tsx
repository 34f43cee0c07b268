import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { attachSource } from './browserSource';
import type { VideoSurfaceProps } from './videoTypes';

export function VideoSurface({ ref, ...props }: VideoSurfaceProps) {
  const { url, isPlaying, isMuted, isStill, repeat, resizeMode } = props;
  const { onLoad, onFirstFrame, onProgress, onBuffer, onEnd } = props;
  const latest = useLatest(props);
  const video = useRef<HTMLVideoElement>(null);
  const [isKeptSilent, setKeptSilent] = useState(false);

  useEffect(() => {
    if (!video.current) return;
    const fail = (error: Error) => latest.current.onError?.(error);
    return attachSource(video.current, url, latest.current, fail);
  }, [url, latest]);

  useLayoutEffect(() => {
    if (video.current) video.current.muted = isMuted || isKeptSilent;
  }, [isMuted, isKeptSilent]);

  useEffect(() => {
    if (!video.current) return;
    if (!isPlaying) video.current.pause();
    else void play(video.current, isKeptSilent ? undefined : () => setKeptSilent(true));
  }, [isPlaying, isKeptSilent]);

  // A browser plays no sound before the user has touched the page.
  useEffect(() => {
    if (!isKeptSilent) return;
    const allowSound = () => setKeptSilent(false);
    const touches = ['click', 'keydown'] as const;
    for (const touch of touches) document.addEventListener(touch, allowSound, true);
    return () => {
      for (const touch of touches) document.removeEventListener(touch, allowSound, true);
    };
  }, [isKeptSilent]);

  // Always exact: a browser's own quick seek goes to a key frame, however far away that is.
  useImperativeHandle(
    ref,
    () => ({
      seekTo: (seconds) => {
        if (video.current && Number.isFinite(seconds)) video.current.currentTime = seconds;
      },
    }),
    [],
  );

  return (
    // biome-ignore lint/a11y/useMediaCaption: the server knows no captions
    <video
      ref={video}
      loop={repeat}
      playsInline
      disablePictureInPicture
      preload={isStill ? 'metadata' : 'auto'}
      onLoadedMetadata={({ currentTarget }) => {
        // A stream is attached later than the wish to play, and that pauses the element.
        if (isPlaying) void play(currentTarget, () => setKeptSilent(true));
      }}
      onLoadedData={({ currentTarget: { duration } }) => {
        onLoad?.(Number.isFinite(duration) ? duration : 0);
        onFirstFrame?.();
      }}
      onTimeUpdate={({ currentTarget: { error, currentTime } }) => {
        // A failure is followed by one more report.
        if (!error) onProgress?.(currentTime);
      }}
      onWaiting={() => onBuffer?.(true)}
      onCanPlay={() => onBuffer?.(false)}
      onEnded={() => onEnd?.()}
      style={{ ...FILLING, objectFit: resizeMode }}
    />
  );
}

/** Its other failures are a pause that came first, or reach `onError` by the source. */
async function play(video: HTMLVideoElement, onSoundRefused?: () => void): Promise<void> {
  try {
    await video.play();
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') onSoundRefused?.();
  }
}

const FILLING = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
