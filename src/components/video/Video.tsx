import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useRetries } from '@/components/images/useRetries';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';
import { VideoSurface } from './VideoSurface';
import type { Playback, VideoEvents, VideoHandle, VideoLoading } from './videoTypes';

export interface VideoProps extends Partial<Playback>, VideoLoading, VideoEvents {
  /** A file, or an HLS stream. Phones cache it by themselves. */
  url: string;
  isPaused?: boolean;
  /** Shown until the first picture, and while the video is lost. */
  poster?: string | null;
  ref?: Ref<VideoHandle>;
}

/** A reloaded video that had not got further begins anew. */
const VIDEO_RESUME_TOLERANCE_SECONDS = 1;

/**
 * Fills its parent and has no controls. It rests while the app is not before the user, and lowers
 * the sound of other apps only while it has sound itself. One that was lost is loaded again by itself,
 * and goes on where it was.
 */
export function Video(props: VideoProps) {
  return <VideoOfOneAddress key={props.url} {...props} />;
}

function VideoOfOneAddress({
  poster,
  isPaused = false,
  isMuted = false,
  isStill = false,
  repeat = false,
  resizeMode = 'cover',
  obeysSilentSwitch = false,
  ref,
  onLoad,
  onFirstFrame,
  onProgress,
  onError,
  ...surfaceProps
}: VideoProps) {
  const surface = useRef<VideoHandle>(null);
  const position = useRef(0);
  const { attempt, outcome, onHere, onLost } = useRetries(surfaceProps.url, 'loading');
  const hasPicture = outcome === 'here';
  const isAppActive = useIsAppActive();

  const seekTo: VideoHandle['seekTo'] = (seconds, toleranceMs) => {
    position.current = seconds;
    surface.current?.seekTo(seconds, toleranceMs);
  };
  useImperativeHandle(ref, () => ({ seekTo }));

  return (
    <>
      <VideoSurface
        key={attempt}
        ref={surface}
        {...surfaceProps}
        isPlaying={isAppActive && !isPaused && !isStill}
        isMuted={isMuted || isStill}
        isStill={isStill}
        repeat={repeat}
        resizeMode={resizeMode}
        obeysSilentSwitch={obeysSilentSwitch}
        onLoad={(duration) => {
          const from = Math.min(position.current, duration);
          if (from > VIDEO_RESUME_TOLERANCE_SECONDS) surface.current?.seekTo(from);
          onLoad?.(duration);
        }}
        onFirstFrame={() => {
          if (hasPicture) return;
          onHere();
          onFirstFrame?.();
        }}
        onProgress={(seconds) => {
          position.current = seconds;
          onProgress?.(seconds);
        }}
        onError={(error) => {
          onLost();
          onError?.(error);
        }}
      />
      {!hasPicture && (
        <OptimizedImage uri={poster} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}
