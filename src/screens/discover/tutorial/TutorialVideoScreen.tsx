/*
 * Plays one tutorial video over the whole screen, with its controls and a chat button laid above
 * it. Mute, pause and failure are local state that the controls and the player share, while the
 * ways out come from useTutorialVideo. The end of the video and the chat button take the same way,
 * and closing goes home. A playback error replaces the whole view by a message that still leads on
 * to the chat.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullscreenVideoSurface } from '@/components/floatingVideo/FullscreenVideoSurface';
import { PlayerVideo } from '@/components/floatingVideo/PlayerVideo';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { BottomBar } from '@/components/layout/BottomBar';
import { Text } from '@/components/text/Text';
import type { RootParams, ScreenProps } from '@/navigation/routes';
import { S } from '@/platform/display/scaling';
import { ChatBar } from '@/screens/discover/ChatBar';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { useTutorialVideo } from './useTutorialVideo';

/** The tutorial on the whole screen; it ends in the chat with a character. */
export function TutorialVideoScreen({ route: { params } }: ScreenProps<'TutorialVideo'>) {
  useSpokenTitle(params.bot.name);
  // Another bot's slug mounts a new Tutorial, which drops the mute, pause and failure state of the
  // one before.
  return <Tutorial key={params.bot.slug} {...params} />;
}

function Tutorial(params: RootParams['TutorialVideo']) {
  const { url, startChat, goHome } = useTutorialVideo(params);
  const { top } = useSafeAreaInsets();
  // Under another screen its end would take that screen away.
  const isFocused = useIsFocused();
  const [isMuted, setMuted] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // Nothing sets the failure back, so it lasts until a remount. The return stands after the hooks
  // because their order must be the same in each render.
  if (hasFailed) {
    return (
      <View style={[styles.screen, styles.failure]}>
        <Text style={styles.message}>Unable to load the tutorial video.</Text>
        <ChatBar label="Skip" isPrimary arrowSize={S(18)} onPress={startChat} />
      </View>
    );
  }
  // The player also stops while the screen is out of focus, but the controls are told only of the
  // user's own pause. Coming back therefore resumes a video that was playing and leaves a paused
  // one paused.
  return (
    <View style={styles.screen}>
      <PlayerVideo
        url={url}
        isMuted={isMuted}
        isPaused={isPaused || !isFocused}
        repeat={false}
        onEnd={startChat}
        onError={() => setFailed(true)}
        style={StyleSheet.absoluteFill}
      />
      <FullscreenVideoSurface
        isMuted={isMuted}
        isPaused={isPaused}
        topInset={top}
        onToggleMute={() => setMuted(!isMuted)}
        onTogglePause={() => setPaused(!isPaused)}
        onClose={goHome}
        onMinimize={goHome}
        hideMinimize
      />
      <BottomBar style={styles.bar}>
        <ChatBar label="Start Chat" style={styles.start} onPress={startChat} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  bar: { position: 'absolute', left: spacing.md, right: spacing.md, bottom: spacing.md },
  start: { borderWidth: StyleSheet.hairlineWidth, borderColor: palette.ctaOutlineBorder },
  failure: { alignItems: 'center', justifyContent: 'center', gap: spacing.md, padding: spacing.lg },
  message: { ...typographyTokens.body1, color: palette.white, textAlign: 'center' },
});
