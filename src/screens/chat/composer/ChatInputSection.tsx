/*
 * Chooses what stands at the foot of a chat by the mode. In scene mode a single call-to-action
 * button replaces the input bar, which unmounts along with any recording or open panel; in the
 * other modes the bar is drawn with an optional disclaimer below it. Props pass through to the bar
 * unchanged, apart from the disclaimer and the scene handler, which are used here.
 */
import { View } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { WATCH_SCENE_CTA } from '@/config/sharedCopy';
import { V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { ThemeMode } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { ChatInput } from './ChatInput';
import { CtaButton } from './CtaButton';
import type { ChatInputProps } from './chatInputProps';
import type { ComposerMode } from './composerMode';

/**
 * Replaces the bar's own mode type with the wider ComposerMode, which also has the scene.
 */
export interface ChatInputSectionProps extends Omit<ChatInputProps, 'mode'> {
  mode: ComposerMode;
  disclaimer?: string | null;
  onWatchScene(): void;
}

/** The foot of a chat: the input bar over its disclaimer, or the way to the scene's video. */
export function ChatInputSection(props: ChatInputSectionProps) {
  const { mode, disclaimer, onWatchScene, ...bar } = props;
  const styles = useStyles();
  // Returning early also narrows the type: below this branch mode no longer includes the scene, so
  // it fits what ChatInput accepts.
  if (mode.name === 'scene') {
    return (
      <CtaButton
        {...WATCH_SCENE_CTA}
        showRightIcon={false}
        containerStyle={styles.watchScene}
        textStyle={styles.watchSceneText}
        onPress={onWatchScene}
      />
    );
  }
  return (
    <View style={styles.composer}>
      <ChatInput {...bar} mode={mode} />
      {disclaimer ? <Text style={styles.disclaimer}>{disclaimer}</Text> : null}
    </View>
  );
}

/** Darkens the wallpaper towards the bottom; the light colours need none. */
function getComposerGradient(mode: ThemeMode) {
  // Yields false in the other mode, and spreading false into a style object adds nothing.
  return mode === 'dark' && gradientBackground('linear-gradient(#0D0D0D00, #0D0D0Daa 90%)');
}

const useStyles = themedStyles(({ mode, colors, spacing, borderRadius, typography }) => ({
  composer: {
    ...getComposerGradient(mode),
    paddingBottom: V(2),
    borderTopLeftRadius: borderRadius.xl,
    borderTopRightRadius: borderRadius.xl,
  },
  disclaimer: {
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.md,
    color: mode === 'light' ? palette.neutral[1000] : colors.text,
    fontSize: typography.fontSize.xxs,
    textAlign: 'center',
    opacity: 0.75,
  },
  watchScene: { justifyContent: 'center', marginHorizontal: spacing.md, marginBottom: spacing.md },
  watchSceneText: { color: colors.text, fontSize: typography.fontSize.md },
}));
