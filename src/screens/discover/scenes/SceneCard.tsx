/*
 * Draws one scene as a card, with the picture on the left and title, age, number of plays and a
 * button on the right. The card and its button run the same `onPress`, so a tap on either starts
 * the scene. Title and age are left out when empty, while the plays and the button are shown
 * regardless.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { useMinute } from '@/platform/lifecycle/clock';
import type { BotScene } from '@/services/bots/botScenesQuery';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { formatCount } from '@/values/formatCount';
import { formatRelativeTime } from '@/values/formatRelativeTime';

interface SceneCardProps {
  /**
   * `image`, `title` and `badge` may be empty: the card then uses the bot's avatar, drops the
   * title line, or labels the button "Play".
   */
  item: BotScene;
  /** Stands in for a scene without a picture. */
  botAvatar: string;
  /**
   * Given to both the card and the button within it, so it should do the same thing whichever of
   * them was touched.
   */
  onPress: () => void;
}

/**
 * The outer `Pressable` has the role "none" and a `tabIndex` of -1, which leaves the inner button
 * as the one control to be announced and focused. That button's spoken label joins its text and
 * the title, as in "Play, First date". Without a title the label is undefined and the visible text
 * has to serve.
 */
export function SceneCard({ item, botAvatar, onPress }: SceneCardProps) {
  // `useMinute` is a hook and must run on every render, so it is called here and not inside the
  // condition that shows the age.
  const age = formatRelativeTime(item.created_on, useMinute());
  // With `||` an empty badge label counts as missing as well.
  const label = item.badge?.label || 'Play';
  const metric = { size: S(12), color: colors.textSecondary };
  return (
    <Pressable
      role="none"
      tabIndex={-1}
      testID={`scene_${item.id}`}
      activeOpacity={0.8}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.picture}>
        <OptimizedImage uri={item.image || botAvatar} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.details}>
        {item.title ? (
          <Text numberOfLines={linesFor(3)} style={styles.title}>
            {item.title}
          </Text>
        ) : null}
        {age ? <MetricRowItem {...metric} name="clock" value={age} label="" /> : null}
        <MetricRowItem {...metric} name="eye" value={formatCount(item.n_plays)} label="Plays" />
        <Pressable
          aria-label={item.title ? `${label}, ${item.title}` : undefined}
          activeOpacity={0.8}
          style={styles.button}
          onPress={onPress}
        >
          <Text numberOfLines={1} style={styles.buttonLabel}>
            {label}
          </Text>
        </Pressable>
      </View>
    </Pressable>
  );
}

/**
 * The icon's props are picked from `Icon` itself, so a name, size or colour that `Icon` does not
 * accept fails to compile here too.
 */
interface MetricRowItemProps extends Pick<ComponentProps<typeof Icon>, 'name' | 'size' | 'color'> {
  value: string | number;
  label: string;
}

/**
 * What remains after `value` and `label` goes to the icon. The trim removes the space left by an
 * empty label: the value "12" with "Plays" gives "12 Plays", while the age with "" gives the age
 * alone.
 */
function MetricRowItem({ value, label, ...icon }: MetricRowItemProps) {
  return (
    <View style={styles.metric}>
      <Icon {...icon} />
      <Text style={styles.metricText}>{`${value} ${label}`.trim()}</Text>
    </View>
  );
}

const { colors } = theme;

/**
 * The picture's height follows from its width: 108 at 9 to 16 makes 192, before scaling. In the
 * details column `marginTop: 'auto'` takes up the free height and so pushes the button to the
 * bottom, however short the title is.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: spacing.md,
    marginVertical: S(6),
    overflow: 'hidden',
    borderWidth: theme.dimensions.borderWidth,
    borderColor: colors.border,
    borderRadius: theme.borderRadius.xl,
    backgroundColor: colors.cardBackground,
  },
  picture: { width: S(108), aspectRatio: 9 / 16, backgroundColor: colors.gray },
  details: { flex: 1, gap: S(6), padding: S(14) },
  title: { ...typographyTokens.body1Strong, marginBottom: spacing.xxs, color: colors.text },
  metric: { flexDirection: 'row', alignItems: 'center', gap: S(6) },
  metricText: { ...typographyTokens.body3, color: colors.textSecondary },
  button: {
    alignSelf: 'flex-end',
    maxWidth: '100%',
    marginTop: 'auto',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderRadius: theme.borderRadius.full,
    backgroundColor: colors.primary,
  },
  buttonLabel: { ...typographyTokens.body3Strong, color: palette.white },
});
