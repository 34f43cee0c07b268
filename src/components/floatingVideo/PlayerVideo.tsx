import { useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Video } from '@/components/video/Video';
import type { VideoHandle } from '@/components/video/videoTypes';
import { palette } from '@/theme/palette';
import { SHARED_VIDEO_BUFFER_CONFIG, SHARED_VIDEO_MAX_BIT_RATE } from './videoConstants';

interface PlayerVideoProps {
  /** While it is empty only the spinner shows. */
  url: string;
  isMuted: boolean;
  isPaused: boolean;
  /** A new value starts the video from its beginning. */
  restartToken?: number;
  style?: StyleProp<ViewStyle>;
  /** Shown until the first picture of the video. */
  poster?: string;
  repeat?: boolean;
  onEnd?: () => void;
  onError?: () => void;
}

/** The video with a spinner while it loads. */
export function PlayerVideo({
  url,
  isMuted,
  isPaused,
  restartToken,
  style,
  poster,
  repeat = true,
  onEnd,
  onError,
}: PlayerVideoProps) {
  const video = useRef<VideoHandle>(null);
  const [loadedUrl, setLoadedUrl] = useState<string>();

  // Before the player is told to play: at its end, a video would not begin again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two ask for a fresh start
  useLayoutEffect(() => {
    video.current?.seekTo(0);
  }, [url, restartToken]);

  return (
    <View style={[styles.box, style]}>
      {url !== '' && (
        <Video
          ref={video}
          url={url}
          isMuted={isMuted}
          isPaused={isPaused}
          repeat={repeat}
          buffering={SHARED_VIDEO_BUFFER_CONFIG}
          maxBitRate={SHARED_VIDEO_MAX_BIT_RATE}
          onFirstFrame={() => setLoadedUrl(url)}
          onEnd={onEnd}
          onError={onError}
        />
      )}
      {loadedUrl !== url && (
        <View style={styles.waiting}>
          <OptimizedImage uri={poster} style={StyleSheet.absoluteFill} />
          <ActivityIndicator size="small" color={palette.white} accessibilityLabel="Loading" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: palette.black },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black,
  },
});
