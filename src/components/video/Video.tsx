import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';
import { VideoSurface } from './VideoSurface';
import type { Playback, VideoEvents, VideoHandle, VideoLoading } from './videoTypes';

export interface VideoProps extends Partial<Playback>, VideoLoading, VideoEvents {
  /** A file, or an HLS stream. Phones cache it by themselves. */
  url: string;
  isPaused?: boolean;
  /** Shown until the first picture, and so for good when the video fails to load. */
  poster?: string | null;
  ref?: Ref<VideoHandle>;
}

/**
 * Fills its parent and has no controls. It rests while the app is not before the user, and lowers
 * the sound of other apps only while it has sound itself.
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
  onFirstFrame,
  ...surfaceProps
}: VideoProps) {
  const [hasPicture, setHasPicture] = useState(false);
  const isAppActive = useIsAppActive();

  const showPicture = () => {
    if (hasPicture) return;
    setHasPicture(true);
    onFirstFrame?.();
  };

  return (
    <>
      <VideoSurface
        {...surfaceProps}
        isPlaying={isAppActive && !isPaused && !isStill}
        isMuted={isMuted || isStill}
        isStill={isStill}
        repeat={repeat}
        resizeMode={resizeMode}
        obeysSilentSwitch={obeysSilentSwitch}
        onFirstFrame={showPicture}
      />
      {!hasPicture && (
        <OptimizedImage uri={poster} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}
