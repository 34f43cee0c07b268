/*
 * Lays the narration over the chat and ties its parts together: `useKaraokeShowing` supplies the
 * playback and the ways to end it, the words and the glow follow that playback, and `exitProgress`
 * drives the styles of the leaving animation. The parent can end the showing through the ref, the
 * user through the skip pill or by going back. Going back has two outcomes, depending on whether
 * the chat lies ready underneath.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import pattern from '@/assets/chat/chat.webp';
import waveform from '@/assets/chat/waveform.webp';
import { Pressable } from '@/components/controls/Pressable';
import { useLayer } from '@/components/dialogs/useLayer';
import { BackButton } from '@/components/header/BackButton';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { CHAT_HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { BottomControls } from './BottomControls';
import { KaraokeText } from './KaraokeText';
import { KaraokeTextSkeleton } from './KaraokeTextSkeleton';
import type { KaraokeOverlayHandle } from './useKaraoke';
import { useKaraokeExitStyles } from './useKaraokeExitStyles';
import { type KaraokeShowingInputs, useKaraokeShowing } from './useKaraokeShowing';

/**
 * The inherited inputs are handed to `useKaraokeShowing` as they come; those declared here concern
 * the view and its buttons.
 */
interface KaraokeOverlayProps extends KaraokeShowingInputs {
  ref?: Ref<KaraokeOverlayHandle>;
  /**
   * The name goes to the text and the avatar to the picture above it; both may be missing.
   */
  bot: { name?: string; avatar?: string | null };
  isSkippable?: boolean;
  onMenuPress: () => void;
  /** It was opened from within the chat, to which back returns. */
  animatedExitOnBack: boolean;
  /** Otherwise back leaves the chat. */
  onLeaveChat: () => void;
}

/** Covers the chat while its narration plays, and lights the words as they are spoken. */
export function KaraokeOverlay({
  ref,
  bot,
  isSkippable = false,
  onMenuPress,
  animatedExitOnBack,
  onLeaveChat,
  ...inputs
}: KaraokeOverlayProps) {
  // Taken out for the view as well, while `inputs` stays whole for the hook, so both work from the
  // same words and progress.
  const { words, exitProgress } = inputs;
  const { top } = useSafeAreaInsets();
  const { playback, requestExit, stopAudio } = useKaraokeShowing(inputs);
  const exit = useKaraokeExitStyles(exitProgress);
  // Without a dependency list the handle is renewed after each render, so the parent does not call
  // functions of an earlier one.
  useImperativeHandle(ref, () => ({ requestExit, stopAudio }));

  // Shared by the header's button and the layer's `onBack`, so both leave in the same way.
  const goBack = () => {
    // The exit that the skip pill asks for too; the chat stays open behind it.
    if (animatedExitOnBack) return requestExit();
    // Leaving the chat skips that exit, so the playback is paused here before the screen is left.
    playback.pausePlayback();
    onLeaveChat();
  };
  // The layer gets the same outer view that carries the dialog role; its tabIndex of -1 lets code
  // focus it without making it a tab stop.
  const view = useRef<View>(null);
  useLayer(true, { onBack: goBack, view });

  // The outer view stays still and the animated ones inside it move: one exit style for the whole
  // cover, and one each for the avatar, the text and the controls. All of them come from the one
  // `exitProgress`, so the parts cannot drift apart. While there are no words yet, a skeleton
  // stands in the text's place.
  return (
    <View
      ref={view}
      testID="karaoke_overlay"
      role="dialog"
      aria-modal
      aria-label="Narration"
      tabIndex={-1}
      style={styles.cover}
    >
      <Animated.View style={[styles.overlay, exit.overlay]}>
        <OptimizedImage source={pattern} style={styles.pattern} />
        <View style={[styles.header, { marginTop: top }]}>
          <BackButton aria-label="Go back" onPress={goBack} style={styles.headerButton} />
          <Pressable
            aria-label="More options"
            onPress={onMenuPress}
            hitSlop={10}
            style={[styles.headerButton, styles.menuButton]}
          >
            <Icon name="dots-vertical" size={S(24)} color={theme.colors.text} />
          </Pressable>
        </View>
        <View style={styles.body}>
          <Animated.View style={[styles.avatarArea, exit.avatar]}>
            <View style={styles.avatar}>
              <OptimizedImage uri={bot.avatar} style={StyleSheet.absoluteFill} />
            </View>
            <OptimizedImage source={waveform} style={styles.waveform} />
          </Animated.View>
          <Animated.View style={exit.text}>
            {words.length > 0 ? (
              <KaraokeText
                words={words}
                currentTime={playback.syncedCurrentTime}
                botName={bot.name}
              />
            ) : (
              <KaraokeTextSkeleton />
            )}
          </Animated.View>
        </View>
        <Animated.View style={exit.controls}>
          <BottomControls
            isMuted={playback.isMuted}
            onToggleMute={playback.handleToggleMute}
            onSkip={requestExit}
            intensity={playback.intensity}
            isSkippable={isSkippable}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The avatar's radius is half its side, which makes it a circle. The waveform, 42 high, is pulled
 * up by 24 and so overlaps the avatar's lower edge; a change to one size needs a look at the
 * other.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 100, ...NO_FOCUS_RING },
  overlay: { flex: 1, backgroundColor: palette.neutral[1000], overflow: 'hidden' },
  pattern: { ...StyleSheet.absoluteFill, opacity: 0.05 },
  header: { flexDirection: 'row', justifyContent: 'space-between', height: S(CHAT_HEADER_HEIGHT) },
  headerButton: { alignItems: 'center', justifyContent: 'center', width: S(48) },
  // As in the chat's header, which shows through during the exit.
  menuButton: { width: S(30) },
  body: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.xl },
  avatarArea: { alignItems: 'center', alignSelf: 'center', marginBottom: spacing.md },
  avatar: {
    width: S(120),
    height: S(120),
    borderWidth: S(2),
    borderColor: palette.neutral[900],
    borderRadius: S(60),
    backgroundColor: palette.neutral[800],
    overflow: 'hidden',
  },
  waveform: { width: S(42), height: S(42), marginTop: -S(24) },
});
