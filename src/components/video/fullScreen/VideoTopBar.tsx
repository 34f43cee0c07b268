/*
 * Draws the bar at the top of the full-screen video: a button to leave and, if a bot is given, its
 * avatar and name. It keeps no state. The modal uses it twice, with the bot among the controls and
 * without it on the loading cover.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

interface VideoTopBarProps {
  /**
   * The modal passes `onStartTalking` here, so this button counts as going on, unlike the system's
   * back.
   */
  onLeave: () => void;
  /** Without it the bar holds only its button. */
  bot?: { name: string; avatar?: string | null };
}

const SHADE = gradientBackground('linear-gradient(rgba(0, 0, 0, 0.1), rgba(0, 0, 0, 0.5))');

export function VideoTopBar({ onLeave, bot }: VideoTopBarProps) {
  // Moves the whole bar below a notch or status bar; its height stays the same and its shade
  // starts there too.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, SHADE, { marginTop: top }]}>
      <Pressable aria-label="Close video" activeOpacity={0.6} onPress={onLeave} style={styles.back}>
        <BackArrowIcon size={S(18)} color={palette.white} />
      </Pressable>
      {bot && (
        <>
          <AvatarOrInitial
            avatar={bot.avatar}
            name={bot.name.toUpperCase()}
            size={S(40)}
            style={styles.avatar}
            initialStyle={styles.bold}
          />
          <Text numberOfLines={1} style={[styles.bold, styles.name]}>
            {bot.name}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The name takes the width that is left, so a long one is cut to its single line and does not push
 * the avatar away.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: S(HEADER_HEIGHT),
    paddingRight: S(40),
  },
  back: { padding: S(16) },
  avatar: { backgroundColor: palette.neutral[800] },
  bold: { ...typographyTokens.heading2, lineHeight: S(24), color: palette.white },
  name: { flex: 1, marginLeft: S(10) },
});
