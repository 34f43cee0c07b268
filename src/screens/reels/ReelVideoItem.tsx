/*
 * Shows one reel: poster, video, shade, a tap area over the whole page, the info overlay and, on
 * the active page at rest, the seek bar. `useReelPlayback` decides on pausing from the page's
 * state and supplies the handlers that the player, tap area and seek bar share. The only state
 * kept here is whether the description is open, and it governs every tap outside the description
 * itself. Opening the profile or the chat is tracked first and then left to the parent.
 */
import { memo, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { followFocus } from '@/components/dialogs/focus';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { tierBuffering } from '@/components/video/tierBuffering';
import { Video } from '@/components/video/Video';
import { logger } from '@/platform/diagnostics/logger';
import { forText, S } from '@/platform/display/scaling';
import { shareOnce } from '@/platform/sharing/shareOnce';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';
import { palette } from '@/theme/palette';
import { ReelInfoOverlay } from './ReelInfoOverlay';
import { ReelSeekBar } from './ReelSeekBar';
import type { ReelItem } from './reelItem';
import type { WindowState } from './reelWindow';
import { useReelPlayback } from './useReelPlayback';

export interface ReelVideoItemProps {
  item: ReelItem;
  index: number;
  windowState: WindowState;
  isScrolling: boolean;
  deviceTier?: DeviceTier;
  /**
   * Takes the player away altogether, as does the `distant` state, leaving the poster in view.
   */
  forcePause: boolean;
  /** Kept free for the tab bar. */
  bottomInset?: number;
  /**
   * `memo` compares props by identity, so a handler created anew on each render of the parent
   * would make every page render again.
   */
  onProfilePress: (item: ReelItem) => void;
  onStartChat: (item: ReelItem) => void;
}

/** One page of the reels. It stays with one item for its life. */
export const ReelVideoItem = memo(function ReelVideoItem({
  item,
  index,
  windowState,
  isScrolling,
  deviceTier = 'mid',
  forcePause,
  bottomInset = 0,
  onProfilePress,
  onStartChat,
}: ReelVideoItemProps) {
  // Neighbouring pages may hold a player too, so that they load ahead, but only the active one has
  // sound.
  const isActive = windowState === 'active';
  const { videoRef, progress, isPaused, hasUserInteracted, toggle, seek, onLoad, onProgress } =
    useReelPlayback({ isActive, isScrolling, forcePause });
  const [isExpanded, setExpanded] = useState(false);
  const { maxBitRate, resolution } = TIER_CONFIGS[deviceTier];
  const pageRef = useRef<View>(null);
  useLayoutEffect(() => followFocus(pageRef.current, isActive), [isActive]);

  const toggleDescription = () => {
    // Only opening is tracked; closing the description sends nothing.
    if (!isExpanded) {
      trackEvent(ANALYTICS_EVENTS.SCENE_FEED_SHOW_MORE_CLICKED, { scene_id: item.id });
    }
    setExpanded(!isExpanded);
  };

  /** While the description is open, a tap anywhere else only closes it. */
  const tap = (action: () => void) => (isExpanded ? setExpanded(false) : action());

  // With the description open, the first press on the chat button only closes it and tracks
  // nothing; the second tracks the event and leaves.
  const leave = (event: string, open: (item: ReelItem) => void) =>
    tap(() => {
      trackEvent(event, { bot_id: item.bot.id, scene_id: item.id });
      open(item);
    });

  // Later children lie on top. The tap area fills the page, so the overlay and the seek bar must
  // follow it or their controls would never get a touch. The bit rate is capped on each tier, the
  // resolution only on `low`.
  return (
    <View ref={pageRef} testID={`reel_${index}`} style={styles.page}>
      {/* It stays under the player, so that neither's coming or going shows black. */}
      <OptimizedImage uri={item.posterUrl} style={StyleSheet.absoluteFill} />
      {item.hlsUrl && !forcePause && windowState !== 'distant' ? (
        <Video
          ref={videoRef}
          url={item.hlsUrl}
          poster={item.posterUrl}
          repeat
          isPaused={isPaused}
          isMuted={!isActive}
          buffering={tierBuffering(deviceTier)}
          maxBitRate={maxBitRate}
          maxResolution={deviceTier === 'low' ? resolution : undefined}
          onLoad={onLoad}
          onProgress={onProgress}
        />
      ) : null}
      <View style={getBottomGradientStyle(isExpanded, bottomInset)} />
      <Pressable
        aria-label={`${isPaused ? 'Play' : 'Pause'} ${item.bot.name}`}
        style={StyleSheet.absoluteFill}
        onPress={() => tap(toggle)}
      />
      <ReelInfoOverlay
        item={item}
        index={index}
        isActive={isActive}
        isPaused={isPaused}
        hasUserInteracted={hasUserInteracted}
        isDescriptionExpanded={isExpanded}
        bottomInset={bottomInset}
        onToggleDescription={toggleDescription}
        onProfilePress={() =>
          leave(ANALYTICS_EVENTS.SCENE_FEED_BOT_PROFILE_CLICKED, onProfilePress)
        }
        onStartChat={() => leave(ANALYTICS_EVENTS.SCENE_FEED_START_CHAT_CLICKED, onStartChat)}
        onShare={() => tap(() => share(item))}
      />
      {isActive && !isScrolling && (
        <ReelSeekBar progress={progress} bottom={bottomInset} onSeek={seek} />
      )}
    </View>
  );
});

/**
 * A missing text is shared as an empty message; a failure is only logged, as nobody awaits the
 * promise.
 */
function share({ share_text: message = '' }: ReelItem): void {
  shareOnce({ message }).catch((error) => logger.warn('Share failed:', error));
}

/** Reaches above the bot's name in a low window too. */
const SHADE_OVER_TEXTS = forText(S(240));

/**
 * The last two digits are the alpha, so the shade runs from clear to about 90 percent black (0xE6
 * / 255).
 */
const GRADIENT_COLORS = ['#00000000', '#000000E6'];

/**
 * The minimum wins on low pages. If `SHADE_OVER_TEXTS` is 240 and the inset 50, a page 500 high
 * would get 200 from its 40%, but is given 290.
 */
function getBottomGradientStyle(isExpanded: boolean, bottomInset: number): ViewStyle[] {
  return [
    styles.shade,
    { height: isExpanded ? '100%' : '40%', minHeight: bottomInset + SHADE_OVER_TEXTS },
  ];
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: palette.black },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    ...gradientBackground(`linear-gradient(to bottom, ${GRADIENT_COLORS.join(', ')})`),
    pointerEvents: 'none',
  },
});
