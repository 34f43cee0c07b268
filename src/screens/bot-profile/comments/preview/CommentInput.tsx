/*
 * Draws a pill with a prompt and a dimmed send badge. It takes no text itself: the whole pill is a
 * single button that calls onPress.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { COMMENT_PROMPT, SendBadge } from '../sheet/SendBadge';

/** Looks like the composer, and leads to it. */
export function CommentInput({ onPress }: { onPress: () => void }) {
  return (
    <Pressable activeOpacity={0.8} style={styles.pill} onPress={onPress}>
      <Text numberOfLines={linesFor(1)} style={styles.prompt}>
        {COMMENT_PROMPT}
      </Text>
      <SendBadge size={S(36)} isDimmed />
    </Pressable>
  );
}

/**
 * The left padding of 16 overrides the general 4, so the prompt starts clear of the round end
 * while the badge sits close to the other. The prompt's flex pushes the badge there.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: S(8),
    padding: S(4),
    paddingLeft: S(16),
    borderRadius: S(58),
    backgroundColor: palette.neutral[1000],
  },
  prompt: { ...typographyTokens.body1, flex: 1, color: palette.neutral[400] },
});
