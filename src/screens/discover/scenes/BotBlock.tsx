/*
 * Draws the head of a character's scene list: picture, three counts, name and a description that
 * can be unfolded. It holds no state and works from two sources, the bot that came with the route
 * and the query's answer, which may still be absent. Texts and picture fall from the first source
 * to the second and, for the texts, on to a fixed word.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { ExpandableText } from '@/components/text/ExpandableText';
import { Text } from '@/components/text/Text';
import type { RouteBot } from '@/navigation/routes';
import { forText, linesFor, S } from '@/platform/display/scaling';
import type { BotScenes } from '@/services/bots/botScenesQuery';
import { spacing, theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { formatCount } from '@/values/formatCount';

/** Who the scenes belong to. What the server says comes before what the opener knew. */
export function BotBlock({ bot, scenes }: { bot: RouteBot; scenes?: BotScenes }) {
  // Undefined until the scenes are there, and then the fields of `bot` are used. The texts choose
  // with `||`, so an empty string is passed over too. The scene count chooses with `??`: an
  // `n_scenes` of 0 stays 0 and does not give way to the number of items.
  const doc = scenes?.bot_doc;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.avatar}>
          <OptimizedImage
            uri={doc?.avatar || bot.avatar || bot.image}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <Count label="scenes" value={scenes?.n_scenes ?? scenes?.items?.length} />
        <Count label="plays" value={scenes?.n_plays} />
        <Count label="fans" value={scenes?.n_fans} />
      </View>
      <Text numberOfLines={linesFor(1)} style={styles.name}>
        {doc?.name || bot.name || 'Bot'}
      </Text>
      <ExpandableText
        text={doc?.description || bot.description || 'Bot'}
        collapsedLength={65}
        style={styles.description}
        linkStyle={styles.link}
      />
    </View>
  );
}

/**
 * The default steps in for undefined, so a count that is not known reads as a formatted 0 and the
 * three columns keep their places.
 */
function Count({ label, value = 0 }: { label: string; value?: number }) {
  return (
    <View style={styles.count}>
      <Text style={styles.name}>{formatCount(value)}</Text>
      <Text style={styles.description}>{label}</Text>
    </View>
  );
}

const { colors } = theme;

/**
 * The avatar's radius is half its side, 30 to 60, which makes it a circle, and `overflow` cuts the
 * absolutely filled image to that shape. The row may wrap, so counts that no longer fit at their
 * `flexBasis` move to a further line.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.xs, padding: spacing.md, paddingBottom: spacing.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: spacing.sm },
  avatar: {
    width: S(60),
    height: S(60),
    borderRadius: S(30),
    overflow: 'hidden',
    backgroundColor: colors.gray,
  },
  count: { flexGrow: 1, flexBasis: forText(S(60)), alignItems: 'center', gap: spacing.xxs },
  name: { ...typographyTokens.heading3, color: colors.text },
  description: { ...typographyTokens.body3, color: colors.textSecondary },
  link: { fontFamily: FontFamily.basierCircle.semiBold, color: colors.text },
});
