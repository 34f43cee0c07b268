/*
 * Puts together one tip video: the player, its buttons, the time badge and the seek bar. It plays
 * only while its card is open, the screen has focus and the prompt step is current, and then only
 * after the autoplay delay or a press. Player reports go into `scrub`, which the badge and the bar
 * read; seeks go back to the player through `videoRef`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Video } from '@/components/video/Video';
import { getCachedDeviceTier } from '@/services/deviceTier';
import { PromptTipControls } from './PromptTipControls';
import { PromptTipSeekBar } from './PromptTipSeekBar';
import { PromptTipTimeLabel } from './PromptTipTimeLabel';
import { tipVideoSettings } from './tipVideoSettings';
import { useAutoHideControl } from './useAutoHideControl';
import { useDebouncedAutoplay } from './useDebouncedAutoplay';
import { useIsStudioStepCurrent } from './useIsStudioStepCurrent';
import { usePromptTipScrub } from './usePromptTipScrub';

export interface PromptTipVideoProps {
  url: string;
  thumbnailUrl: string | null;
  /** In seconds. */
  duration: number | null;
  /** The card that holds it is open. */
  active: boolean;
  /**
   * Read at mount only, as the first state of the author's own pause; a later change has no
   * effect.
   */
  autoplay: boolean;
  muted: boolean;
}

/** Fills its parent. It stays with one address for its life: give it that as its key. */
export function PromptTipVideo({
  url,
  thumbnailUrl,
  duration,
  active,
  autoplay,
  muted,
}: PromptTipVideoProps) {
  // The initializer runs once, so a tier stored later does not change the buffer settings of a
  // mounted player.
  const [settings] = useState(() => tipVideoSettings(getCachedDeviceTier()));
  const [isMuted, setMuted] = useState(muted);
  const isFocused = useIsFocused();
  const isStepCurrent = useIsStudioStepCurrent('prompt');
  const { playing, showsPaused, toggle } = useDebouncedAutoplay(
    active && isFocused && isStepCurrent,
    autoplay,
  );
  // Follows real playback: whenever the video stops, for whatever reason, the play button comes
  // back and stays.
  const control = useAutoHideControl(playing);
  const { videoRef, scrub } = usePromptTipScrub();

  // The seek bar shares the `control` handles, so scrubbing also holds the play button in view.
  return (
    <>
      <Video
        {...settings}
        ref={videoRef}
        url={url}
        poster={thumbnailUrl}
        repeat
        isPaused={!playing}
        isMuted={isMuted}
        onLoad={scrub.handleLoad}
        onProgress={scrub.handleProgress}
      />
      <PromptTipControls
        paused={showsPaused}
        isMuted={isMuted}
        control={control}
        onTogglePaused={toggle}
        onToggleMuted={() => setMuted((wasMuted) => !wasMuted)}
      />
      <PromptTipTimeLabel scrub={scrub} wireDuration={duration} />
      <PromptTipSeekBar scrub={scrub} autoHide={control.handles} />
    </>
  );
}
