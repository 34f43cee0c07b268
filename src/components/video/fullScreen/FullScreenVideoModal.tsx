/*
 * Plays one video in a dialog that fills the screen. The outer component holds on to the address
 * while the dialog closes; the inner one takes its state from `useFullScreenPlayer`, hands it to
 * the video and the controls, and feeds the video's events back into it. A new address replaces
 * the whole inner player, while a retry replaces only the video.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { Loader } from '@/components/loader/Loader';
import { palette } from '@/theme/palette';
import { Video } from '../Video';
import type { VideoBuffering } from '../videoTypes';
import { useFullScreenPlayer } from './useFullScreenPlayer';
import { VideoControls } from './VideoControls';
import { VideoTopBar } from './VideoTopBar';

export interface FullScreenVideoModalProps {
  visible: boolean;
  videoUrl: string;
  botName: string;
  /** Also the poster. */
  botAvatar?: string | null;
  /** The system's back. */
  onClose: () => void;
  /** The user goes on: by the header's button, by "Start talking", or at the video's end. */
  onStartTalking: () => void;
  showStartTalkingButton?: boolean;
}

const MOTION = fade();
/**
 * Bits a second. Of stream variants with 0.8, 1.8 and 4 million, `bestVariant` takes the second.
 */
const MAX_BIT_RATE = 2_000_000;
const BUFFERING: VideoBuffering = {
  minBufferMs: 2500,
  maxBufferMs: 6000,
  bufferForPlaybackMs: 500,
  bufferForPlaybackAfterRebufferMs: 2500,
  cacheSizeMB: 15,
};

/** One video over the whole screen, with controls that show on a tap and hide by themselves. */
export function FullScreenVideoModal(props: FullScreenVideoModalProps) {
  const { visible, videoUrl, onClose } = props;
  // The last picture fades out, although the owner forgets the address as it closes.
  const [shownUrl, setShownUrl] = useState(videoUrl);
  // Setting state while rendering makes React start over before it draws the children, so the old
  // address is not shown first. An address that changes while the dialog is closed or closing is
  // ignored.
  if (visible && videoUrl !== shownUrl) setShownUrl(videoUrl);

  return (
    <Dialog
      visible={visible}
      label="Video"
      motion={MOTION}
      placement="fill"
      onClose={onClose}
      onBackdropPress={null}
      testID="full_screen_video"
      style={styles.stage}
    >
      <Player key={shownUrl} {...props} videoUrl={shownUrl} />
    </Dialog>
  );
}

/**
 * The state lives as long as the key, which is the address: another video starts with no elapsed
 * time, no failure and no pause.
 */
function Player({
  visible,
  videoUrl,
  botName,
  botAvatar,
  onStartTalking,
  showStartTalkingButton = true,
}: FullScreenVideoModalProps) {
  const player = useFullScreenPlayer();
  const { videoRef, status } = player;

  // Pauses by itself, so that the video stops even if the owner leaves `visible` true.
  const startTalking = () => {
    player.pause();
    onStartTalking();
  };

  // Later siblings lie on top: the video, the surface that takes taps, the controls, then the
  // cover while loading. The cover hides the controls too, so it brings a top bar of its own to
  // leave by.
  return (
    <>
      <Video
        key={player.attempt}
        ref={videoRef}
        url={videoUrl}
        poster={botAvatar}
        resizeMode="contain"
        buffering={BUFFERING}
        maxBitRate={MAX_BIT_RATE}
        isPaused={player.isPaused || !visible}
        onLoad={player.onLoad}
        onProgress={player.onProgress}
        onError={player.onError}
        onEnd={onStartTalking}
      />
      <Pressable
        aria-label="Show controls"
        testID="video_surface"
        onPress={player.showControls}
        style={styles.surface}
      />
      <VideoControls
        player={player}
        header={<VideoTopBar onLeave={onStartTalking} bot={{ name: botName, avatar: botAvatar }} />}
        onStartTalking={showStartTalkingButton ? startTalking : undefined}
      />
      {status === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.stage]}>
          <Loader color={palette.white} style={StyleSheet.absoluteFill} />
          <VideoTopBar onLeave={onStartTalking} />
        </View>
      )}
    </>
  );
}

/**
 * The surface reaches the screen's edges, so its focus outline is drawn inward to stay in sight.
 */
const styles = StyleSheet.create({
  stage: { backgroundColor: palette.black },
  surface: { ...StyleSheet.absoluteFill, cursor: 'auto', outlineOffset: -2 },
});
