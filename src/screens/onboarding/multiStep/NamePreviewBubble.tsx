/*
 * Shows the greeting with the typed name in it. The message is split into the words before the
 * name, a mark that clings to it and the words after; each word is a Text of its own in a wrapping
 * row, so the name can sit in a coloured pill while lines still break between words. Screen
 * readers get the same sentence once, as a single unseen text.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { UnseenText } from '@/components/text/UnseenText';
import { M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { splitGreeting } from './greeting';
import { COPY } from './steps';

interface NamePreviewBubbleProps {
  name: string;
  avatarUrl?: string | null;
  /** Has "{{username}}" where the name goes. */
  message?: string | null;
}

/** A character greets the user by the name as it is typed. */
export function NamePreviewBubble({ name, avatarUrl, message }: NamePreviewBubbleProps) {
  // A missing or empty message gives no greeting, and then the avatar is left out as well.
  const greeting = message ? splitGreeting(message) : null;
  if (!greeting) return null;
  const shownName = name.trim() || COPY.step1.bubbleEmptyToken;
  // For 'Hi {{username}}! Come in' the head is ['Hi'], the mark '!' and the tail ['Come', 'in'],
  // so Ari reads 'Hi Ari! Come in'.
  const { head, mark, tail } = greeting;

  return (
    <View style={styles.row}>
      <View>
        <View style={styles.avatar}>
          <OptimizedImage uri={avatarUrl} priority="high" style={styles.picture} />
        </View>
        <View style={styles.online} />
      </View>
      <UnseenText>{[...head, shownName + mark, ...tail].join(' ')}</UnseenText>
      {/* A screen reader would stop at every word. */}
      <View aria-hidden style={styles.bubble}>
        <Words words={head} />
        <View style={styles.nameGroup}>
          <View style={styles.pill}>
            <Text style={styles.name}>{shownName}</Text>
          </View>
          {mark !== '' && <Text style={styles.text}>{mark}</Text>}
        </View>
        <Words words={tail} />
      </View>
    </View>
  );
}

/**
 * Returns a bare array, so the words are direct children of the bubble and take part in its
 * wrapping and gaps. A wrapper would make them one block.
 */
function Words({ words }: { words: readonly string[] }) {
  return words.map((word, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: words repeat, and never move
    <Text key={index} style={styles.text}>
      {word}
    </Text>
  ));
}

const AVATAR_SIZE = S(32);
const { lg: bubbleRadius } = theme.borderRadius;

/**
 * The column gap stands in for the spaces between words. The name and its mark share nameGroup, a
 * row without a gap, so that the '!' touches the name and cannot wrap away from it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: S(8) },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: palette.neutral[800],
  },
  picture: { width: '100%', height: '100%' },
  online: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: S(9),
    height: S(9),
    borderWidth: 1.5,
    borderRadius: S(4.5),
    borderColor: theme.colors.background,
    backgroundColor: '#22C55E',
  },
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    flexShrink: 1,
    maxWidth: '85%',
    columnGap: S(4),
    rowGap: V(2),
    paddingHorizontal: S(12),
    paddingVertical: V(10),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.border,
    borderRadius: bubbleRadius,
    borderBottomLeftRadius: S(2),
    backgroundColor: theme.colors.botBubble,
  },
  text: { ...typographyTokens.para1, maxWidth: '100%', color: theme.colors.text },
  nameGroup: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    paddingHorizontal: S(4),
    borderRadius: S(4),
    backgroundColor: 'rgba(255, 171, 0, 0.2)',
  },
  name: { ...typographyTokens.para1Demi, fontSize: M(15), color: '#FF9F40' },
});
