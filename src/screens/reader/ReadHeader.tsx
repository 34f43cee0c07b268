/*
 * Draws the bar above a novel: back button, the novel's avatar and names, and the button that
 * opens the menu. The bar holds just the menu's open state; going back and sharing are handed in
 * from outside, and sharing is reached through the menu. The bar reaches up behind the status bar
 * and grows by the height of that inset.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { Icon } from '@/components/icons/Icon';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { CHAT_HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { ReaderAvatar } from './ReaderAvatar';
import { ReadMenu } from './ReadMenu';
import type { NovelBot } from './reading';

interface ReadHeaderProps {
  bot: NovelBot;
  creatorName?: string;
  onBackPress: () => void;
  onSharePress: () => void;
}

/**
 * A missing creator becomes an empty string, and then the second line is left out rather than
 * showing a bare label.
 */
export function ReadHeader({ bot, creatorName = '', onBackPress, onSharePress }: ReadHeaderProps) {
  // The inset goes into both the minimum height and the top padding. With an inset of 24 the bar
  // is at least 24 taller and its row starts 24 lower, so the row keeps its room.
  const { top } = useSafeAreaInsets();
  useSpokenTitle(bot.name);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Without a status bar above it the row stands in the middle of the bar.
  const padding = top > 0 ? { paddingTop: top, paddingBottom: S(8) } : null;

  return (
    <View style={[styles.header, { minHeight: S(CHAT_HEADER_HEIGHT) + top }, padding]}>
      <Pressable
        testID="read_header_back"
        aria-label="Back"
        onPress={onBackPress}
        style={styles.button}
      >
        <BackArrowIcon size={S(16)} color={theme.colors.text} />
      </Pressable>
      <Pressable role="none" tabIndex={-1} activeOpacity={0.7} style={styles.novel}>
        <ReaderAvatar avatar={bot.avatar} name={bot.name} size={S(36)} radius={S(12)} />
        <View style={styles.lines}>
          <Text role="heading" numberOfLines={linesFor(1)} style={typographyTokens.body1Strong}>
            {bot.name}
          </Text>
          {creatorName !== '' && (
            <Text
              numberOfLines={linesFor(1)}
              style={styles.creator}
            >{`Creator : ${creatorName}`}</Text>
          )}
        </View>
      </Pressable>
      <Pressable
        testID="read_header_menu"
        aria-label="More options"
        onPress={() => setIsMenuOpen(true)}
        style={styles.button}
      >
        <Icon name="dots-vertical" size={S(24)} color={theme.colors.text} />
      </Pressable>
      <ReadMenu
        visible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        onSharePress={onSharePress}
      />
    </View>
  );
}

/**
 * The negative outline offset draws the focus ring inside the button, where the screen's edge
 * cannot cut it off. The middle part has no press action, so its cursor is set back to auto, in
 * line with its role of none and its place outside the tab order. Its flex of 1 takes the width
 * left over and pushes the menu button to the far side.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: palette.background,
    backgroundColor: palette.neutral[1000],
  },
  button: { justifyContent: 'center', paddingHorizontal: spacing.md, outlineOffset: -4 },
  novel: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: S(10), cursor: 'auto' },
  lines: { flex: 1, alignItems: 'flex-start' },
  creator: { ...typographyTokens.body3, color: theme.colors.textSecondary },
});
