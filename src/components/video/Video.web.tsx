/*
 * Plays one address in a browser's video element that fills its parent, and passes the element's
 * events on to the caller. It plays while the app is active and not paused. If the browser refuses
 * sound, `isKeptSilent` mutes the element and starts it again, until a click or a key lifts the
 * silence.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';
import type { VideoProps } from './Video';

export function Video({
  url,
  isPaused,
  isMuted,
  repeat,
  onLoad,
  onProgress,
  onEnd,
  onError,
  ref,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isKeptSilent, setKeptSilent] = useState(false);

  // A layout effect runs before the effect that plays, so the second attempt after a refusal is
  // already muted.
  useLayoutEffect(() => {
    if (video.current) video.current.muted = isMuted || isKeptSilent;
  }, [isMuted, isKeptSilent]);

  const isPlaying = useIsAppActive() && !isPaused;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another video has to be started too
  useEffect(() => {
    if (!isPlaying) {
      video.current?.pause();
      return;
    }
    video.current?.play().catch((error: DOMException) => {
      // The new state runs this effect again, now muted. Other rejections, such as a pause that
      // interrupts the start, change nothing.
      if (error.name === 'NotAllowedError') setKeptSilent(true);
    });
  }, [isPlaying, isKeptSilent, url]);

  // A browser plays no sound before the user has touched the page.
  useEffect(() => {
    if (!isKeptSilent) return;
    // Lifting the silence also runs the play effect again; if sound is still refused, the silence
    // comes back.
    const allowSound = () => setKeptSilent(false);
    const touches = ['click', 'keydown'] as const;
    for (const touch of touches) document.addEventListener(touch, allowSound);
    return () => {
      for (const touch of touches) document.removeEventListener(touch, allowSound);
    };
  }, [isKeptSilent]);

  useImperativeHandle(
    ref,
    () => ({
      seekTo: (seconds) => {
        if (video.current) video.current.currentTime = seconds;
      },
    }),
    [],
  );

  return (
    // biome-ignore lint/a11y/useMediaCaption: the server knows no captions
    <video
      ref={video}
      src={url}
      loop={repeat}
      playsInline
      disablePictureInPicture
      preload="auto"
      onLoadedData={({ currentTarget: { duration } }) =>
        onLoad?.(Number.isFinite(duration) ? duration : 0)
      }
      onTimeUpdate={({ currentTarget: { currentTime } }) => onProgress?.(currentTime)}
      onEnded={onEnd}
      onError={onError}
      style={FILLING}
    />
  );
}

const FILLING = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
