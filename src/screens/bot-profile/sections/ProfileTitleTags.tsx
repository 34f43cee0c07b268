/*
 * Shows the bot's name as the page's heading, with its coloured tags wrapping below. The parent
 * can fade the title through a shared opacity, which leaves the tags untouched. The title is also
 * handed to the hook for spoken titles, whatever its opacity.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { ProfileTag } from '../data/openedBot';

interface ProfileTitleTagsProps {
  title: string;
  tags: readonly ProfileTag[];
  /**
   * Without it the title stays fully opaque.
   */
  titleOpacity?: DerivedValue<number>;
}

export function ProfileTitleTags({ title, tags, titleOpacity }: ProfileTitleTagsProps) {
  useSpokenTitle(title);
  const fading = useAnimatedStyle(() => ({ opacity: titleOpacity?.get() ?? 1 }));
  // The row of tags is left out when there are none, as an empty one would still add the column's
  // gap of 12 under the title.
  return (
    <View style={styles.column}>
      <Animated.View style={fading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </Animated.View>
      {tags.length > 0 && <View style={styles.tags}>{tags.map(drawTag)}</View>}
    </View>
  );
}

/**
 * The position keeps the keys apart when two tags have the same label. Colours fall back with
 * `||`, so an empty string gets the default just as a missing one does.
 */
function drawTag({ label, bg_color, text_color }: ProfileTag, position: number) {
  return (
    <View
      key={`${label}-${position}`}
      style={[styles.tag, { backgroundColor: bg_color || palette.background }]}
    >
      <Text style={[typographyTokens.body3Demi, { color: text_color || palette.white }]}>
        {label}
      </Text>
    </View>
  );
}

/**
 * `maxWidth` keeps a tag with a long label within the row.
 */
const styles = StyleSheet.create({
  column: { gap: S(12) },
  title: { ...typographyTokens.heading1, color: palette.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: S(6) },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: S(16),
    paddingVertical: S(4),
    borderRadius: S(100),
    borderWidth: S(1),
    borderColor: palette.background,
  },
});
